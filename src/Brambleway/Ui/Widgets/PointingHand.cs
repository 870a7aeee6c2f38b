using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>The pointing hand of guides. The tip of its finger is its pivot: its position is what it points at.</summary>
public sealed class PointingHand : Drawing
{
    private const float HandWidth = 150;
    private const float HandHeight = 190;
    private const float Tip = 62;

    /// <summary>The hand comes from below at an angle; 0 points up, below 0 to the left.</summary>
    public PointingHand(float angle = -28)
        : base($"PointingHand {angle}", HandWidth + Tip, HandHeight + Tip, (pen, _) => Paint(pen, angle))
    {
        Pivot = new(Tip / (HandWidth + Tip), 1 - Tip / (HandHeight + Tip));
        Add(new Pulse());
    }

    private static void Paint(Pen pen, float angle) => pen.At(Tip, Tip, 0, 1, () =>
    {
        foreach (var (radius, opacity) in new[] { (58f, .35f), (36f, .7f) })
        {
            using var ring = Paths.Oval(0, 0, radius, radius);
            pen.Line(ring, SKColors.White.Opacity(opacity), 8);
        }
        pen.At(0, 0, angle, 1.15f, () => Hand(pen));
    });

    private static void Hand(Pen pen)
    {
        using var finger = Paths.Rect(-15, -4, 30, 84, 15);
        using var fist = Paths.Rect(-22, 48, 82, 66, 28);
        using var thumb = Paths.Blob(-16, 96, -48, 66, -40, 48, -24, 54, -6, 76);
        using var two = finger.Op(fist, SKPathOp.Union);
        using var hand = two.Op(thumb, SKPathOp.Union);
        pen.Shadow(hand, .35f, 14);
        pen.Panel(-14, 106, 62, 34, 10, Theme.Close, 4.5f);
        pen.Shape(hand, Theme.Paper, 4.5f, .8f);
        pen.Stroke(Tone.Ink.Opacity(.55f), 4, 16, 56, 17, 74);
        pen.Stroke(Tone.Ink.Opacity(.55f), 4, 36, 54, 37, 72);
    }
}
