using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Hard grounds: slabs, bricks and patterns.</content>
public static partial class Tiles
{
    internal static Action<Pen, Random> Bricks(int length, int width, SKColor clay) => (pen, random) =>
    {
        for (var row = 0; row < 800 / width; row++)
        {
            for (var x = row % 2 * length / 2; x < 800; x += length)
                Slab(pen, x, row * width, length, width, width * .16f, clay.Shade(random.Next(4) * .035f));
        }
    };

    /// <summary>Rows of round stones; the last one of a row runs on in the next period.</summary>
    internal static Action<Pen, Random> Cobbles(SKColor stone) => (pen, random) =>
    {
        for (var row = 0; row < 16; row++)
        {
            var start = random.Next(60);
            for (var x = 0; x < 800;)
            {
                var length = 800 - x < 130 ? 800 - x : 55 + random.Next(30);
                Slab(pen, start + x, row * 50, length, 50, 15, stone.Shade(random.Next(4) * .04f));
                x += length;
            }
        }
    };

    private static Action<Pen, Random> Squares(int size, SKColor color) => (pen, random) =>
    {
        for (var i = 0; i < 640000 / size / size; i++)
        {
            var (x, y) = (i % (800 / size) * size, i / (800 / size) * size);
            Slab(pen, x, y, size, size, 9, color.Shade(random.Next(3) * .03f));
        }
    };

    private static Action<Pen, Random> Marble(SKColor stone) => (pen, random) =>
    {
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
                pen.At(i * 100 + row % 2 * 50 + 50, row * 80 + 40, 0, 1, () =>
                    pen.Fill(Paths.Poly(7, 0, -50, 46, -25, 46, 25, 0, 50, -46, 25, -46, -25), tone));
            }
        }
    };

    /// <summary>Four leaves in every cell, and rings around the corners, which close over four tiles.</summary>
    private static void Ceramic(Pen pen, Random random)
    {
        for (var i = 0; i < 64; i++)
        {
            pen.At(i % 8 * 100 + 50, i / 8 * 100 + 50, 0, 1, () =>
            {
                pen.Line(Paths.Rect(-50, -50, 100, 100, 0), Hex("DCE9F2"), 2);
                for (var turn = 45; turn < 360; turn += 90)
                    pen.At(0, 0, turn, 1, () => pen.Fill(Paths.Blob(5, 0, 20, -9, 36, 0, 20, 9), Hex("AFD2EE")));
                pen.Oval(0, 0, 6, 6, Hex("FFE3AA"));
            });
            pen.Line(Paths.Oval(i % 8 * 100, i / 8 * 100, 26, 26), Hex("C8E1F4"), 6);
            pen.Oval(i % 8 * 100, i / 8 * 100, 9, 9, Hex("9FC7E9"));
        }
    }

    private static void Tartan(Pen pen, Random random)
    {
        for (var i = 0; i < 4; i++)
        {
            foreach (var turned in new[] { false, true })
            {
                Band(i * 200 + 20, 80, Hex("E0706C").Opacity(.5f));
                Band(i * 200 + 57, 6, Hex("FFF3E0").Opacity(.75f));
                Band(i * 200 + 148, 14, Hex("7FC09A").Opacity(.55f));

                void Band(float at, float width, SKColor color) =>
                    pen.Rect(turned ? at : 0, turned ? 0 : at, turned ? width : 800, turned ? 800 : width, 0, color);
            }
        }
    }

    private static void Terrazzo(Pen pen, Random random)
    {
        SKColor[] chips = [Hex("F7B9AC"), Hex("A9DCCB"), Hex("F8D58F"), Hex("BFD3F0"), Hex("D9C3DE"), Hex("E3D2C0")];
        Scatter(random, 13, (x, y, i) => pen.At(x, y, i * 47, .7f + i % 4 * .22f, () =>
            pen.Fill(Paths.Poly(4, -14, -5, -2, -12, 14, -4, 9, 10, -9, 9), chips[i % chips.Length])));
    }

    /// <summary>One smooth face with clouds of the trowel.</summary>
    private static void Plaster(Pen pen, Random random) => Scatter(random, 5, (x, y, i) =>
        pen.At(x, y, i * 31, 1, () =>
        {
            using var cloud = Paths.Oval(0, 0, 80, 44);
            pen.Soft(cloud, i % 2 == 0 ? White.Opacity(.3f) : Hex("CFC6D2").Opacity(.22f), 20);
        }));

    /// <summary>Large plates with the holes of their moulds.</summary>
    private static void Concrete(Pen pen, Random random)
    {
        for (var i = 0; i < 8; i++)
        {
            var (x, y) = (i % 2 * 400 + i / 2 % 2 * 200, i / 2 * 200);
            Slab(pen, x, y, 400, 200, 5, Hex("D6D0DB").Shade(random.Next(3) * .03f));
            foreach (var (left, top) in new[] { (40, 40), (360, 40), (40, 160), (360, 160) })
                pen.Oval(x + left, y + top, 6, 6, Hex("B4ADBF"));
        }
    }

    /// <summary>One long stone or two short ones, so that none is cut where the grass ends.</summary>
    private static void SteppingStones(Pen pen, Random random)
    {
        for (var i = 0; i < 32; i++)
        {
            var (left, top) = (i % 4 * 200 + 10, i / 4 * 100 + 10);
            var cut = (i + i / 4) % 2 == 0 ? 180 : 62 + random.Next(50);
            Step(left, top, cut);
            if (cut < 180)
                Step(left + cut + 18, top, 180 - cut - 18);
        }

        void Step(int x, int y, int length)
        {
            pen.Rect(x + 3, y + 6, length, 78, 28, Summer.Shade(.3f));
            Slab(pen, x, y, length, 78, 26, Hex("EFE8E1").Shade(random.Next(3) * .04f));
        }
    }

    private static void Biscuits(Pen pen, Random random)
    {
        for (var i = 0; i < 16; i++)
        {
            pen.At(i % 4 * 200 + 100, i / 4 * 200 + 100, 0, 1, () =>
            {
                using var edge = Paths.Fluffy(Paths.Rect(-86, -86, 172, 172, 26), 29, .3f);
                pen.At(4, 5, 0, 1, () => pen.Fill(edge, Hex("D29B68")));
                pen.Fill(edge, Hex("EFC48D"));
                pen.Rect(-72, -72, 144, 144, 22, Hex("F5D2A0"));
                for (var chip = 0; chip < 6; chip++)
                {
                    var (x, y) = (chip % 3 * 46 - 46 + random.Next(-9, 9), chip / 3 * 62 - 30 + random.Next(-12, 12));
                    pen.Oval(x, y, 11, 10, Hex("A6714F"));
                    pen.Oval(x - 2, y - 3, 5, 4, Hex("C08A66"));
                }
            });
        }
    }

    /// <summary>A blossom of five petals in every slab.</summary>
    private static void Emblems(Pen pen, Random random)
    {
        for (var i = 0; i < 80; i++)
        {
            pen.At(i / 5 % 4 * 200 + 100, i / 20 * 200 + 100, i % 5 * 72 + i / 5 * 30, 1, () =>
                pen.Fill(Paths.Blob(0, -4, 13, -24, 7, -42, 0, -36, -7, -42, -13, -24), Hex("FFE7ED")));
        }
    }

    /// <summary>A stone that fills its place up to the joint, lit along two edges.</summary>
    private static void Slab(Pen pen, float x, float y, float width, float height, float round, SKColor color)
    {
        const float joint = 2;
        (x, y, width, height) = (x + joint, y + joint, width - 2 * joint, height - 2 * joint);
        pen.Rect(x, y, width, height, round, color.Shade(.22f));
        pen.Rect(x, y, width - 2.5f, height - 2.5f, round, color.Light(.6f));
        pen.Rect(x + 2.5f, y + 2.5f, width - 5, height - 5, round, color);
    }
}
