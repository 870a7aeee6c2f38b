/*
 * Fills of wooden boards on a square of 800 units. Planks and Boardwalk return a fill for their
 * colours and draw through Board, which adds grain and nails to a Slab; Parquet lays plain slabs.
 * The shade of each board comes from the random source.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Boards.</content>
public static partial class Tiles
{
    /// <summary>Boards of four cells; the joints of neighbouring rows are two cells apart.</summary>
    private static Action<Pen, Random> Planks(SKColor wood) => (pen, random) =>
    {
        for (var row = 0; row < 16; row++)
        {
            // Two boards fill a row of 800. Odd rows begin at 200, so their second board ends at
            // 1000 and needs the next period to complete it.
            for (var i = 0; i < 2; i++)
                Board(pen, row % 2 * 200 + 400 * i, row * 50, 400, 50, wood.Shade(random.Next(4) * .035f));
        }
    };

    private static void Parquet(Pen pen, Random random)
    {
        for (var i = 0; i < 64; i++)
        {
            var (x, y) = (i % 8 * 100, i / 8 * 100);
            for (var strip = 0; strip < 3; strip++)
            {
                var shift = strip * 100 / 3f;
                // i + i / 8 is even where column and row are both even or both odd, which gives a
                // chessboard of two woods and two directions.
                var wood = Hex((i + i / 8) % 2 == 0 ? "E2B07F" : "D6A070").Shade(random.Next(3) * .03f);
                if ((i + i / 8) % 2 == 0)
                    Slab(pen, x, y + shift, 100, 100 / 3f, 3, wood);
                else
                    Slab(pen, x + shift, y, 100 / 3f, 100, 3, wood);
            }
        }
    }

    /// <summary>Boards that lie apart in the grass, two to a cell and a half.</summary>
    private static Action<Pen, Random> Boardwalk(SKColor wood, SKColor shade) => (pen, random) =>
    {
        for (var row = 0; row < 8; row++)
        {
            for (var i = 0; i < 4; i++)
            {
                // A board of 184 by 60 in a place of 200 by 100 leaves 16 of grass at the ends and
                // 40 between rows.
                var (x, y) = (i * 200 + 8, row * 100 + 20);
                pen.Rect(x + 3, y + 6, 184, 62, 10, shade);
                Board(pen, x, y, 184, 60, wood.Shade(random.Next(3) * .04f));
            }
        }
    };

    private static void Board(Pen pen, float x, float y, float length, float width, SKColor wood)
    {
        Slab(pen, x, y, length, width, 4, wood);
        var grain = wood.Shade(.16f);
        // The grain begins at 30, clear of the nail at 10, and bends by a tenth of the width.
        pen.Stroke(grain, 1.8f, x + 30, y + width * .4f, x + length * .4f, y + width * .5f, x + length * .7f, y + width * .4f);
        foreach (var end in new[] { x + 10, x + length - 12 })
            pen.Oval(end, y + width / 2, 2.8f, 2.8f, wood.Shade(.35f));
    }
}
