/*
 * Draws woven strands in a darker, half-clear shade of the given colour. Box draws its solid and
 * then weaves its two near sides, while Around adds strands alone and expects the caller to have
 * drawn the drum.
 */
using SkiaSharp;

namespace Art;

/// <summary>The weave of baskets and garden sofas, over solids of the same size.</summary>
public static class Wicker
{
    public static void Box(Iso iso, float x, float y, float width, float depth, float z, float height, SKColor color)
    {
        iso.Box(x, y, width, depth, z, height, color, round: .1f);
        iso.OnLeft(x, y + depth, z + height, width, () => Weave(iso, width * 100, height * 100, color));
        iso.OnRight(x + width, y + depth, z + height, depth, () => Weave(iso, depth * 100, height * 100, color));
    }

    /// <summary>The near half of a drum.</summary>
    public static void Around(Iso iso, float x, float y, float radius, float z, float height, SKColor color)
    {
        const int columns = 15;
        // Whole rows only: a height of .85 gives 6, and one below .13 gives none, so Point is not
        // reached with zero rows.
        var rows = (int)(height / .13f);
        for (var row = 0; row < rows; row++)
        {
            // Odd rows start one column later, which gives the over-and-under pattern. The middle
            // point below hangs 1.5 lower to bend the strand.
            for (var i = row % 2; i < columns; i += 2)
            {
                var (from, to) = (Point(i, row + .35f), Point(i + 1, row + .35f));
                iso.Stroke(
                    color.Shade(.65f).Opacity(.5f), 2.6f, from.X, from.Y, (from.X + to.X) / 2,
                    (from.Y + to.Y) / 2 + 1.5f, to.X, to.Y);
            }
        }

        SKPoint Point(float column, float row)
        {
            // The columns spread from -42 to 132 degrees, and row 0 is at the top.
            var (sin, cos) = MathF.SinCos((-42 + 174 * column / columns) * MathF.PI / 180);
            return iso.Point(x + radius * cos, y + radius * sin, z + height * (rows - row) / rows);
        }
    }

    private static void Weave(Pen pen, float width, float height, SKColor color)
    {
        for (var (row, y) = (0, 9f); y < height - 4; row++, y += 15)
        {
            // Stitches are 14 long, so stopping 18 before the edge leaves at least 4 units free.
            for (var x = 10f + row % 2 * 15; x < width - 18; x += 30)
                pen.Stroke(color.Shade(.65f).Opacity(.5f), 5, x, y, x + 7, y + 2.5f, x + 14, y);
        }
    }
}
