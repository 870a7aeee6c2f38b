using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>The pointing glove of guides. The tip of its finger is its pivot: its position is what it points at.</summary>
public sealed class PointingHand : Drawing
{
    /// <summary>From the tip to the end of the cuff.</summary>
    public const float Reach = 230;

    private const float Margin = 70;
    private const float Side = Margin + Reach + 30;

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
        var lift = isPressing ? 0 : 12;
        pen.At(Margin + lift / 2f, Margin + lift, -12, isPressing ? 1.3f : 1.38f, () => Glove(pen, isPressing ? 8 : 0));
    }

    private static void Glove(Pen pen, float bend) => pen.At(0, -bend, 0, 1, () =>
    {
        using var glove = Union(
            Paths.Rect(-16, bend - 6, 32, 96, 16),
            Paths.Rect(12, 40, 27, 50, 13.5f),
            Paths.Rect(33, 46, 25, 50, 12.5f),
            Paths.Rect(52, 55, 22, 48, 11),
            Paths.Rect(-18, 62, 90, 66, 30),
            Paths.Blob(-4, 120, -34, 100, -52, 72, -42, 59, -26, 66, -8, 84));
        pen.Shadow(glove, .35f, 14 - bend);
        pen.Shape(glove, Theme.Paper, 4.5f, .8f);
        var crease = Tone.Ink.Opacity(.5f);
        pen.Stroke(crease, 3.5f, 15, 48, 15, 68);
        pen.Stroke(crease, 3.5f, 36, 52, 36, 70);
        pen.Stroke(crease, 3.5f, 55, 60, 54, 75);
        pen.Panel(-10, 118, 76, 30, 13, Theme.Close, 4.5f);
    });

    private static SKPath Union(params SKPath[] parts) => parts.Aggregate((whole, part) =>
    {
        using (whole)
        using (part)
            return whole.Op(part, SKPathOp.Union);
    });
}
