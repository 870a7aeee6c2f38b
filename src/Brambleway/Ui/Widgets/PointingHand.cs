using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The pointing glove of guides. The tip of its finger is its pivot: its position is what it points at.</summary>
public sealed class PointingHand : Drawing
{
    /// <summary>What the tilted hand covers behind its finger, as distances from the fingertip towards the cuff.</summary>
    public static readonly Area Palm = new(35, 35, 220, 195);

    private const float Margin = 70;
    private const float Side = 330;

    private static readonly SKColor Shade = Tone.Hex("DCD3EC");

    public PointingHand()
        : base("PointingHand False", Side, Side, (pen, _) => Paint(pen, isPressing: false)) =>
        Pivot = new(Margin / Side, 1 - Margin / Side);

    /// <summary>A pressing hand touches its pivot; a released one hovers beside it.</summary>
    public bool IsPressing
    {
        set => Change($"PointingHand {value}", (pen, _) => Paint(pen, value));
    }

    private static void Paint(Pen pen, bool isPressing)
    {
        var lift = isPressing ? 0 : 16;
        pen.At(Margin + lift * .6f, Margin + lift, -18, isPressing ? 1.28f : 1.36f, () =>
        {
            using var glove = Glove();
            using var cuff = Paths.Rect(-12, 128, 76, 25, 12.5f);
            using var sleeve = Paths.Poly(10, -7, 140, 59, 140, 64, 180, -12, 180);
            using var whole = Union(new(glove), new(cuff), new(sleeve));
            pen.Soft(whole, Tone.Ink.Opacity(.55f), 9 + lift / 3f);
            pen.Line(whole, Theme.Paper, 13);
            Part(pen, sleeve, Theme.Close.Light(.12f), Theme.Close.Shade(.25f));
            Part(pen, glove, SKColors.White, Shade);
            Creases(pen);
            Part(pen, cuff, SKColors.White, Shade);
            pen.Oval(26, 166, 5, 5, Tone.Sun);
        });
    }

    private static SKPath Glove() => Union(
        Paths.Blob(0, -5, 13, 2, 16, 24, 17, 60, 12, 92, -14, 92, -16, 56, -16, 22, -13, 2),
        Paths.Rect(12, 42, 28, 52, 14),
        Paths.Rect(34, 49, 26, 50, 13),
        Paths.Rect(54, 59, 23, 46, 11.5f),
        Paths.Blob(-15, 68, 30, 62, 72, 76, 76, 102, 62, 128, 48, 138, 6, 138, -12, 118),
        Paths.Blob(4, 132, -22, 116, -38, 94, -50, 76, -44, 63, -29, 66, -14, 84, 6, 96));

    /// <summary>The base colour shows as a shaded rim along the lower right edge.</summary>
    private static void Part(Pen pen, SKPath path, SKColor light, SKColor shade)
    {
        pen.Fill(path, shade);
        pen.Inside(path, () => pen.At(-7, -6, 0, 1, () => pen.Fill(path, light)));
        pen.Line(path, Tone.Ink, 4.5f);
    }

    private static void Creases(Pen pen)
    {
        pen.Stroke(Tone.Ink, 3.6f, 16, 48, 17, 60, 16, 72);
        pen.Stroke(Tone.Ink, 3.6f, 38, 52, 39, 63, 38, 74);
        pen.Stroke(Tone.Ink, 3.6f, 58, 61, 58, 70, 57, 79);
        pen.Stroke(Tone.Ink, 3.6f, -16, 78, -15, 87, -11, 95);
        for (var stitch = -1; stitch <= 1; stitch++)
            pen.Stroke(Shade.Shade(.25f), 3.4f, 30 + stitch * 16, 95, 29 + stitch * 14.5f, 106, 28 + stitch * 12, 116);
    }

    private static SKPath Union(params SKPath[] parts) => parts.Aggregate((whole, part) =>
    {
        using (whole)
        using (part)
            return whole.Op(part, SKPathOp.Union);
    });
}
