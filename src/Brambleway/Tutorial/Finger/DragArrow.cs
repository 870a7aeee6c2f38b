/*
 * Draws an arrow along a drag. Show sets length and angle from the offset, and Paint fits the
 * outline and its chevrons to the resulting box.
 */
using System.Numerics;
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>The path of a drag: a band that widens from its start to an arrowhead.</summary>
public sealed class DragArrow : Drawing
{
    public const float Thickness = 124;

    private const float HeadLength = 96;

    public DragArrow()
        : base(nameof(DragArrow), 0, Thickness, Paint)
    {
        // Rotation turns around the middle of the left end, so the start stays in place.
        Pivot = new(0, .5f);
        Active = false;
    }

    /// <summary>Shows the arrow from its own position to this offset.</summary>
    public void Show(Vector2 way)
    {
        Width = way.Length();
        // An offset of (0, 100) gives 90 degrees.
        Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        Active = true;
    }

    private static void Paint(Pen pen, SKRect box)
    {
        var y = box.MidY;
        var neck = box.Right - HeadLength;
        using var arrow = Paths.Poly(
            11, 0, y - 15, neck, y - 29, neck, box.Top, box.Right + 12, y, neck, box.Bottom, neck, y + 29, 0, y + 15);
        pen.Soft(arrow, Tone.Ink.Opacity(.5f), 14);
        pen.Line(arrow, Theme.Free.Line(), 20);
        pen.Line(arrow, Theme.Paper, 12);
        pen.Fill(arrow, Theme.Sunny, Theme.Free, angle: 0);
        // Chevrons run back from the head and shrink towards the start. With box.Right at 400 the
        // neck is at 304 and they lie at 290, 228, 166 and 104; at 200 or less there are none.
        for (var x = neck - 14; x > 90; x -= 62)
        {
            var size = 8 + 8 * x / neck;
            pen.Stroke(Theme.Paper, 7, x - size, y - size, x, y);
            pen.Stroke(Theme.Paper, 7, x - size, y + size, x, y);
        }
    }
}
