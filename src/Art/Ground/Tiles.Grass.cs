/*
 * Paints soft grounds onto a square of Floor.Length units, 100 to a cell, seen straight from
 * above. Most painters hand a small drawing to Scatter, which chooses the places and a number for
 * varying colour, size or turn. What should stand up, such as tufts and seedlings, goes through
 * Upright, which undoes the slant of the floor. Chance comes from the Random passed in, so the
 * order of the calls is part of the pattern.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Soft grounds: grass, earth and petals.</content>
public static partial class Tiles
{
    /// <summary>Mown in lanes of four cells with soft edges, faintly also across them, and a few longer tufts.</summary>
    private static Action<Pen, Random> Lawn(SKColor grass) => (pen, random) =>
    {
        var lane = grass.Light(.15f);
        pen.Rect(0, 0, Floor.Length, 400, 0, lane);
        // Ovals along both edges of the lighter lane soften them. They are 50 apart and 60 wide,
        // so they overlap without gaps. For i = 5 the place is (125, 400).
        for (var i = 0; i < 32; i++)
            pen.Oval(25 + i / 2 * 50, i % 2 * 400, 30, 15, lane);
        pen.Rect(0, 0, 400, Floor.Length, 0, grass.Light(.6f).Opacity(.1f));
        Scatter(random, 8, (x, y, i) => Upright(pen, x, y, () =>
            pen.Stroke((i % 2 == 0 ? grass.Light(.5f) : grass.Shade(.08f)).Opacity(.8f), 2, -5, -2, 0, 0, 5, -2)));
        Scatter(random, 4, (x, y, i) => Upright(pen, x, y, () => Tuft(pen, grass.Shade(.16f), i % 3 == 0 ? 1.2f : .9f)));
    };

    /// <summary>
    /// The foot is at (0, 0) and the blades go up to negative y, as Upright expects.
    /// </summary>
    private static void Tuft(Pen pen, SKColor grass, float size) => pen.At(0, 0, 0, size, () =>
    {
        pen.Stroke(grass.Light(.2f), 2.2f, -2, 0, -4, -4, -8, -6);
        pen.Stroke(grass, 2.2f, 0, 0, 0, -5, -2, -10);
        pen.Stroke(grass, 2.2f, 2, 0, 4, -4, 8, -7);
    });

    /// <summary>A small meadow on every tile; none of its flowers is cut off by the next one.</summary>
    private static void Daisies(Pen pen, Random random)
    {
        // 16 tiles with 9 places each. Within its tile of 200 a place is at least 24 and at most 2
        // * 58 + 59 = 175, so a flower of 11 stays inside.
        for (var i = 0; i < 144; i++)
        {
            var (tile, place) = (i / 9, i % 9);
            var x = tile % 4 * 200 + place % 3 * 58 + random.Next(24, 60);
            var y = tile / 4 * 200 + place / 3 * 58 + random.Next(24, 60);
            // Of four successive values one gives a tuft, two give flowers and one leaves the
            // place empty. For i = 31, tile 3 and place 4 add up to 7, and nothing grows there.
            if ((place + tile) % 4 == 0)
                Upright(pen, x, y, () => Tuft(pen, Summer.Shade(.2f), 1.2f));
            else if ((place + tile) % 4 < 3)
                Flowers.Blossom(pen, x, y, 11, ((i + tile) % 7) switch { 1 => Hex("FFC9D8"), 4 => Hex("FFE792"), _ => White });
        }
    }

    private static void Clover(Pen pen, Random random) => Scatter(random, 8, (x, y, i) =>
    {
        for (var leaf = 0; leaf < 3; leaf++)
        {
            // The leaves are a third of a turn apart. Adding i, in radians, turns each clover
            // differently.
            var (sin, cos) = MathF.SinCos(leaf * MathF.Tau / 3 + i);
            pen.Oval(x + cos * 8, y + sin * 8, 7.5f, 7.5f, Hex(i % 3 == 0 ? "9AD886" : "76BA66"));
        }
    });

    private static void FallenLeaves(Pen pen, Random random) => Scatter(random, 8, (x, y, i) =>
        pen.At(x, y, i * 77, 1, () =>
        {
            var color = (i % 4) switch { 0 => Hex("F5A860"), 1 => Hex("EE8E66"), 2 => Hex("F7C765"), _ => Hex("D9A55C") };
            pen.Fill(Paths.Blob(-13, 0, 0, -8, 14, 0, 0, 8), color);
            // Starts at -17, outside the leaf, which begins at -13: the stalk and the vein in one
            // stroke.
            pen.Stroke(color.Shade(.3f), 1.6f, -17, 0, 8, 0);
        }));

    private static void Plumes(Pen pen, Random random) => Scatter(random, 9, (x, y, i) => Upright(pen, x, y, () =>
    {
        var color = i % 3 == 0 ? Hex("FFE3EC") : Hex("EFA6C4");
        pen.Stroke(color, 2.6f, -2, 0, -5, -7);
        pen.Stroke(color, 2.6f, 0, 0, 0, -10);
        pen.Stroke(color, 2.6f, 2, 0, 6, -7);
    }));

    /// <summary>Furrows with seedlings; a row of flowers follows every third of greens.</summary>
    private static void Beds(Pen pen, Random random)
    {
        for (var row = 0; row < 8; row++)
        {
            pen.Rect(0, row * 100 + 14, Floor.Length, 66, 0, Hex("B98662"));
            // Twelve units shorter than the dark strip below it, which stays visible as the
            // furrow's shaded side.
            pen.Rect(0, row * 100 + 14, Floor.Length, 54, 0, Hex("D6AA83"));
            for (var i = 0; i < 8; i++)
            {
                var x = i * 100 + 50 + random.Next(-8, 8);
                // Rows 3 and 7 bloom; the others pass null, and Seedling then draws a third leaf
                // in place of the flower.
                Upright(pen, x, row * 100 + 42, () => Seedling(pen, row % 4 == 3 ? Rose.Light(.3f) : null));
            }
        }
    }

    private static void Seedling(Pen pen, SKColor? blossom)
    {
        pen.Fill(Paths.Blob(0, 0, -10, -4, -12, -11, -4, -9), Hex("8FCE68"));
        pen.Fill(Paths.Blob(0, 0, 10, -4, 12, -11, 4, -9), Hex("79BC5B"));
        if (blossom is { } petals)
            Flowers.Blossom(pen, 0, -11, 4.6f, petals);
        else
            pen.Fill(Paths.Blob(0, -2, -4, -9, 0, -16, 4, -9), Hex("A5DD7B"));
    }

    /// <summary>Pale patches, pebbles and a little grass.</summary>
    private static void Earth(Pen pen, Random random)
    {
        // The negative scale mirrors every other patch, so that the single outline doesn't look
        // repeated.
        Scatter(random, 3, (x, y, i) => Upright(pen, x, y, () => pen.At(0, 0, 0, i % 2 == 0 ? 1 : -.8f, .9f, () =>
        {
            using var patch = Paths.Blob(-62, 2, -40, -13, -8, -12, 20, -19, 56, -8, 60, 6, 26, 11, -4, 17, -44, 13);
            pen.Fill(patch, Hex(i % 3 == 0 ? "E6C9A1" : "EFD7B3"));
        })));
        Scatter(random, 8, (x, y, i) =>
        {
            var size = 4.5f + i % 4 * 1.8f;
            // The shadow, 2 units to the right and down. It comes first, so that the pebble covers
            // all but its rim.
            pen.Oval(x + 2, y + 2, size, size, Hex("CFA67C"));
            pen.Oval(x, y, size, size, i % 3 == 0 ? Hex("FBEBD3") : Hex("DDBB92"));
        });
        Scatter(random, 2, (x, y, _) => Upright(pen, x, y, () => Tuft(pen, Hex("A9C46C"), 1)));
    }

    /// <summary>Grains and small stones, too fine to show where one piece of a path meets the next.</summary>
    internal static void Gravel(Pen pen, Random random)
    {
        // Only round shapes that lie flat, so Upright isn't needed.
        Scatter(random, 16, (x, y, i) => pen.Oval(x, y, 3 + i % 3, 3 + i % 3, Hex(i % 2 == 0 ? "E3BD88" : "FAE7BF")));
        Scatter(random, 5, (x, y, i) =>
        {
            pen.Oval(x + 2, y + 2, 6 + i % 4, 6 + i % 4, Hex("D4A878"));
            pen.Oval(x, y, 6 + i % 4, 6 + i % 4, Hex("FCEDD0"));
        });
    }

    /// <summary>
    /// The number of petals is the square of rows.
    /// </summary>
    private static Action<Pen, Random> Petals(int rows) => (pen, random) => Scatter(random, rows, (x, y, i) =>
        pen.At(x, y, i * 67, 1, () =>
        {
            var color = (i % 3) switch { 0 => Hex("FFA3C1"), 1 => Hex("FFE0E9"), _ => Hex("FFC2D5") };
            pen.Fill(Paths.Blob(-12, 0, 0, -9, 13, -4, 10, 5, 0, 8), color);
        }));

    private static void Blossoms(Pen pen, Random random) => Scatter(random, 6, (x, y, i) =>
        Flowers.Blossom(pen, x, y, 11, i % 2 == 0 ? White : Hex("FFEAF0")));

    /// <summary>Spreads things evenly, each somewhere in a square of its own.</summary>
    private static void Scatter(Random random, int rows, Action<float, float, int> draw)
    {
        var step = (float)Floor.Length / rows;
        for (var i = 0; i < rows * rows; i++)
        {
            // i % rows is the column and i / rows, a whole number, the row. The place keeps a
            // tenth of the square free on all sides, so neighbours are at least a fifth of a step
            // apart.
            var (x, y) = (i % rows + .1f + .8f * random.NextSingle(), i / rows + .1f + .8f * random.NextSingle());
            // The last value is not the index but a mixed number, so that choices such as i % 3
            // don't line up in columns. With 8 rows, i = 13 gives 91 % 12 + 1 = 8. Values can
            // repeat.
            draw(x * step, y * step, i * 7 % 12 + i / rows);
        }
    }

    /// <summary>Draws what stands on the ground instead of lying on it.</summary>
    private static void Upright(Pen pen, float x, float y, Action draw)
    {
        const float across = 100 / Grid.CellWidth;
        const float down = 100 / Grid.CellHeight;
        pen.Canvas.Save();
        // Sends the drawing's right to larger x and smaller y of the floor, and its down to larger
        // x and y: the floor's diagonals, which appear level and vertical in the slanted view. (0,
        // 0) lands on (x, y), so things have to be drawn from their foot.
        pen.Canvas.Concat(new SKMatrix(across, down, x, -across, down, y, 0, 0, 1));
        draw();
        pen.Canvas.Restore();
    }
}
