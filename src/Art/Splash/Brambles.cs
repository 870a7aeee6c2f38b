/*
 * Paints a bramble cane through the points given as x, y pairs. Draw strokes the curve and then
 * walks it twice, first for leaves and then for fruit and blossoms, so the second walk lies over
 * the first. DrawBerry needs only a Pen and a position.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The plant after which the game is named.</summary>
public static class Brambles
{
    public static readonly SKColor Berry = Hex("8E3F78");

    /// <summary>A cane along a curve, with leaves on both sides and berries and blossoms in turn.</summary>
    public static void Draw(Brush brush, params float[] xy)
    {
        using var cane = Paths.Curve(false, xy);
        brush.Line(cane, Ramp.Bark[.3f], 9);
        Brush.Along(cane, 26, (x, y, _) =>
        {
            brush.Leaf(x, y, brush.Between(-160, -20), brush.Between(52, 76), Ramp.Summer, brush.Between(.45f, .8f), 1.15f);
            brush.Leaf(x, y, brush.Between(20, 160), brush.Between(52, 76), Ramp.Summer, brush.Between(.35f, .7f), 1.15f);
        });
        var count = 0;
        Brush.Along(cane, 88, (x, y, _) =>
        {
            // The counter lives across the callbacks: stops 0, 2, 4 get a pair of berries, stops
            // 1, 3, 5 a blossom.
            if (count++ % 2 == 1)
            {
                Flowers.Blossom(brush, x, y + 10, 19, White);
                return;
            }
            DrawBerry(brush, x + 20, y + 12, Red);
            DrawBerry(brush, x - 12, y + 26, Berry);
        });
    }

    internal static void DrawBerry(Pen pen, float x, float y, SKColor color)
    {
        pen.Oval(x, y, 22, 25, color.Line());
        // The order matters where the beads overlap: the middle one comes last and lies on top,
        // and the dark oval beneath fills the gaps.
        foreach (var (dx, dy) in new[] { (-7, -14), (7, -14), (-12, -1), (12, -1), (-7, 12), (7, 12), (0, 17), (0, -1) })
        {
            pen.Shape(Paths.Oval(x + dx, y + dy, 8.5f, 8.5f), color, 1);
            pen.Oval(x + dx - 2.5f, y + dy - 3, 2.2f, 2.2f, White.Opacity(.8f));
        }
    }
}
