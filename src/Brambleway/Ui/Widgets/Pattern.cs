/*
 * Fills a box with a staggered grid of marks, computed from row and column alone, so the same box
 * gets the same pattern at each painting.
 */
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>Stars, hearts and dots on every page, just visible.</summary>
public static class Pattern
{
    private static readonly SKPath[] Marks =
    [
        Paths.Star(24, .56f), Paths.Build(path => path.AddPath(Icons.HeartPath, SKMatrix.CreateScale(.5f, .5f))),
        Paths.Oval(0, 0, 9, 9),
    ];

    public static void Draw(Pen pen, SKRect box, SKColor ground)
    {
        var color = ground.Shade(.5f).Opacity(.075f);
        for (var row = 0; row * 78 < box.Height + 40; row++)
        {
            for (var column = 0; column * 148 < box.Width + 80; column++)
            {
                var mark = Marks[(row + column * 2) % Marks.Length];
                // Odd rows shift by 74, half a column, and angles run from -24 to 24: row 1,
                // column 2 gives 11 % 7 * 8 - 24 = 8.
                pen.At(
                    box.Left + 30 + column * 148 + row % 2 * 74,
                    box.Top + 40 + row * 78,
                    (row * 5 + column * 3) % 7 * 8 - 24,
                    1,
                    () => pen.Fill(mark, color));
            }
        }
    }
}
