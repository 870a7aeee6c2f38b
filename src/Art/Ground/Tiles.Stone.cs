/*
 * Fills for hard grounds, most of them built from Slab, which draws one stone with its joint and
 * its lit edges. Some methods return a fill for given sizes or colours, others are fills
 * themselves. Where a row is shifted, its last stone passes the end of the period, and the next
 * period has to show the rest. Tones come from the random source in drawing order, so another draw
 * in between changes all that follow.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Hard grounds: slabs, bricks and cement.</content>
public static partial class Tiles
{
    private static Action<Pen, Random> Bricks(int length, int width, SKColor clay) => (pen, random) =>
    {
        // Whole numbers: the length and width of a brick should divide Floor.Length, or the rows
        // end short or the seam does not fit.
        for (var row = 0; row < Floor.Length / width; row++)
        {
            // Odd rows begin half a brick in, so their last brick ends half a brick beyond the
            // period.
            for (var x = row % 2 * length / 2; x < Floor.Length; x += length)
                Slab(pen, x, row * width, length, width, width * .16f, clay.Shade(random.Next(4) * .035f));
        }
    };

    /// <summary>Rows of round stones; the last one of a row runs on in the next period.</summary>
    internal static Action<Pen, Random> Cobbles(SKColor stone) => (pen, random) =>
    {
        for (var row = 0; row < 16; row++)
        {
            // Shifts the whole row, so that the joints at the seam do not line up from row to row.
            var start = random.Next(60);
            for (var x = 0; x < Floor.Length;)
            {
                // Stones are 55 to 84 long. With less than 130 left, one stone takes it all;
                // otherwise at least 130 - 84 = 46 remains, so no sliver arises and the row is
                // exactly one period long.
                var length = Floor.Length - x < 130 ? Floor.Length - x : 55 + random.Next(30);
                Slab(pen, start + x, row * 50, length, 50, 15, stone.Shade(random.Next(4) * .04f));
                x += length;
            }
        }
    };

    private static Action<Pen, Random> Squares(int size, SKColor color) => (pen, random) =>
    {
        for (var i = 0; i < Floor.Length * Floor.Length / size / size; i++)
        {
            // The remainder gives the column and the quotient the row, which holds only if size
            // divides Floor.Length.
            var (x, y) = (i % (Floor.Length / size) * size, i / (Floor.Length / size) * size);
            Slab(pen, x, y, size, size, 9, color.Shade(random.Next(3) * .03f));
        }
    };

    private static Action<Pen, Random> Marble(SKColor stone) => (pen, random) =>
    {
        // The slabs come first, since they would cover the veins.
        Squares(200, stone)(pen, random);
        Scatter(random, 4, (x, y, i) => pen.At(x, y, i * 40, 1, () =>
            pen.Stroke(Hex("EBDCC4"), 3, -50, 8, -20, -6, 6, 4, 40, -14)));
    };

    private static Action<Pen, Random> Honeycomb(SKColor color) => (pen, random) =>
    {
        for (var row = 0; row < 10; row++)
        {
            for (var i = 0; i < 8; i++)
            {
                var tone = color.Light(random.Next(3) * .16f);
                // The stones are 100 high but the rows only 80 apart, so the points reach into the
                // notches of the row before, which is shifted by 50. Stones 92 wide at a distance
                // of 100 leave a gap of 8. Ten rows, an even number, keep the shift alternating
                // across the seam.
                pen.At(i * 100 + row % 2 * 50 + 50, row * 80 + 40, 0, 1, () =>
                    pen.Fill(Paths.Poly(7, 0, -50, 46, -25, 46, 25, 0, 50, -46, 25, -46, -25), tone));
            }
        }
    };

    private static void Terrazzo(Pen pen, Random random)
    {
        SKColor[] chips = [Hex("F7B9AC"), Hex("A9DCCB"), Hex("F8D58F"), Hex("BFD3F0"), Hex("D9C3DE"), Hex("E3D2C0")];
        // Four sizes from .7 to 1.36 and six colours pair up anew for twelve chips, and the turn
        // goes on changing.
        Scatter(random, 13, (x, y, i) => pen.At(x, y, i * 47, .7f + i % 4 * .22f, () =>
            pen.Fill(Paths.Poly(4, -14, -5, -2, -12, 14, -4, 9, 10, -9, 9), chips[i % chips.Length])));
    }

    /// <summary>One smooth face, in which fine gravel shows, and a few cracks.</summary>
    private static void Plaster(Pen pen, Random random)
    {
        // The light grains are those with i % 3 == 0, and so also the smallest, of radius 3.
        Scatter(random, 12, (x, y, i) => pen.Oval(x, y, 3 + i % 3, 3 + i % 3, Hex(i % 3 == 0 ? "F4F0F1" : "D6CDD8")));
        Scatter(random, 2, (x, y, i) => pen.At(x, y, i * 47, 1, () =>
            pen.Stroke(Hex("CFC6D1"), 2.6f, -70, 10, -34, -4, -12, 8, 26, -6, 60, 8)));
    }

    /// <summary>Cement with paw prints.</summary>
    private static void WetPaws(Pen pen, Random random)
    {
        for (var i = 0; i < 7; i++)
        {
            // The track moves 84 right and 62 up with each step, a heading of about 54 degrees
            // from straight up, hence the turn below. Odd steps are set 54 lower, which parts left
            // paws from right.
            var (x, y) = (110 + i * 84, 560 - i * 62 + i % 2 * 54);
            // The light print goes under the dark one and shows as a rim at one side, so the paw
            // looks pressed in.
            pen.At(x + 2.5f, y + 2.5f, 54, .44f, () => Motifs.Paw(pen, White.Opacity(.8f)));
            pen.At(x, y, 54, .44f, () => Motifs.Paw(pen, Hex("CBC2CD")));
        }
    }

    /// <summary>Dark polished stone with glitter.</summary>
    private static void Stardust(Pen pen, Random random) => Scatter(random, 6, (x, y, i) => Upright(pen, x, y, () =>
    {
        if (i % 3 == 0)
            pen.At(0, 0, 0, 1, () => pen.Sparkle(4.6f));
        else
            pen.Oval(0, 0, 1.1f, 1.1f, Hex("CFC6EC"));
    }));

    /// <summary>Large plates with the holes of their moulds.</summary>
    private static void Concrete(Pen pen, Random random)
    {
        for (var i = 0; i < 8; i++)
        {
            // Two plates to a row, odd rows shifted by half a plate; their second plate runs from
            // 600 to 1000.
            var (x, y) = (i % 2 * 400 + i / 2 % 2 * 200, i / 2 * 200);
            Slab(pen, x, y, 400, 200, 5, Hex("D6D0DB").Shade(random.Next(3) * .03f));
            foreach (var (left, top) in new[] { (40, 40), (360, 40), (40, 160), (360, 160) })
                pen.Oval(x + left, y + top, 6, 6, Hex("B4ADBF"));
        }
    }

    /// <summary>One long stone or two short ones, so that none is cut where the grass ends.</summary>
    private static Action<Pen, Random> SteppingStones(SKColor shade) => (pen, _) =>
    {
        // Of its own, since the same stones are drawn with and without grass.
        var random = new Random(49);
        for (var i = 0; i < 32; i++)
        {
            var (left, top) = (i % 4 * 200 + 10, i / 4 * 100 + 10);
            // Long and short places alternate like a chessboard. A cut of 62 to 111 leaves 100 to
            // 51 for the second stone after the gap of 18, so both always fill the same 180.
            var cut = (i + i / 4) % 2 == 0 ? 180 : 62 + random.Next(50);
            Step(left, top, cut);
            if (cut < 180)
                Step(left + cut + 18, top, 180 - cut - 18);
        }

        void Step(int x, int y, int length)
        {
            pen.Rect(x + 3, y + 6, length, 78, 28, shade);
            Slab(pen, x, y, length, 78, 26, Hex("EFE8E1").Shade(random.Next(3) * .04f));
        }
    };

    /// <summary>A stone that fills its place up to the joint, lit along two edges.</summary>
    private static void Slab(Pen pen, float x, float y, float width, float height, float round, SKColor color)
    {
        const float joint = 2;
        // Callers pass the full place. Taking 2 off each side leaves 4 between neighbours.
        x = x + joint;
        y = y + joint;
        width = width - 2 * joint;
        height = height - 2 * joint;
        // Three layers, each covering part of the last: the dark one stays visible at the far ends
        // of x and y, the light one at the near ends, 2.5 wide each. Their order makes the relief.
        pen.Rect(x, y, width, height, round, color.Shade(.22f));
        pen.Rect(x, y, width - 2.5f, height - 2.5f, round, color.Light(.6f));
        pen.Rect(x + 2.5f, y + 2.5f, width - 5, height - 5, round, color);
    }
}
