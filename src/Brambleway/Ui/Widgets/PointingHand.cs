using System.Numerics;
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>The pointing paw of guides. The tip of its toe is its pivot.</summary>
public sealed class PointingHand : Drawing
{
    /// <summary>
    /// From the touched point to the tip, both across and upwards: the tip touches the ring around that point, and the toes don't hide
    /// what lies in it.
    /// </summary>
    private const float Distance = 38;

    private const float Margin = 70;
    private const float Side = 330;

    private static readonly SKColor Fur = Tone.Hex("F59A5B");

    public PointingHand()
        : base("PointingHand False", Side, Side, (pen, _) => Paint(pen, isPressing: false))
    {
        Pivot = new(Margin / Side, 1 - Margin / Side);
        Pose = HandPose.Steep;
    }

    public HandPose Pose
    {
        get;
        set
        {
            field = value;
            AnchoredPosition = Vector2.Transform(new(Distance, -Distance), Matrix3x2.CreateRotation(float.DegreesToRadians(value.Turn)));
        }
    }

    /// <summary>A pressing hand touches its pivot; a released one hovers beside it.</summary>
    public bool IsPressing
    {
        set => Change($"PointingHand {value}", (pen, _) => Paint(pen, value));
    }

    private static void Paint(Pen pen, bool isPressing)
    {
        var lift = isPressing ? 0 : 16;
        pen.At(Margin + lift * .6f, Margin + lift, -22, isPressing ? 1.16f : 1.22f, () =>
        {
            using var arm = Paths.Poly(14, -28, 56, 28, 56, 33, 142, -33, 142);
            using var paw = Union(
                Paths.Oval(0, 18, 17, 23), Paths.Oval(-26, 38, 16, 19), Paths.Oval(26, 38, 16, 19), Paths.Oval(0, 58, 41, 32));
            using var cuff = Paths.Rect(-39, 128, 78, 28, 14);
            using var whole = Union(new(arm), new(paw), new(cuff));
            pen.Soft(whole, Tone.Ink.Opacity(.55f), 9 + lift / 3f);
            pen.Line(whole, Theme.Paper, 14);
            Part(pen, arm, Fur, Fur.Shade(.25f));
            foreach (var y in (float[])[99, 115])
                pen.Stroke(Fur.Shade(.5f), 6, -25, y, -14, y + 3, -2, y + 2);
            Part(pen, paw, SKColors.White, Theme.Hollow);
            Part(pen, cuff, Tone.Mint, Tone.Mint.Shade(.3f));
            Pads(pen);
        });
    }

    private static void Pads(Pen pen)
    {
        pen.Oval(0, 17, 8.5f, 11.5f, Tone.Rose);
        foreach (var side in Paths.Sides)
            pen.Oval(side * 25, 37, 7.5f, 9.5f, Tone.Rose);
        pen.Fill(Paths.Mirror(0, 43, 11, 49, 20, 64, 13, 73, 0, 71), Tone.Pink, Tone.Rose);
        pen.Oval(-5, 52, 4, 2.6f, SKColors.White.Opacity(.8f));
    }

    /// <summary>The base colour shows as a shaded rim along the lower right edge.</summary>
    private static void Part(Pen pen, SKPath path, SKColor light, SKColor shade)
    {
        pen.Fill(path, shade);
        pen.Inside(path, () => pen.At(-7, -6, 0, 1, () => pen.Fill(path, light)));
        pen.Line(path, Tone.Ink, 4.5f);
    }

    private static SKPath Union(params SKPath[] parts) => parts.Aggregate((whole, part) =>
    {
        using (whole)
        using (part)
            return whole.Op(part, SKPathOp.Union);
    });
}
