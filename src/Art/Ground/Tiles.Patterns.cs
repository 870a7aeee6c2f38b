/*
 * Fills that draw a repeated motif over a square of 800 units, in cells of 100 or 200. Ceramic and
 * Tartan are strictly regular, Biscuits takes the places of its chips from the random source, and
 * Emblems returns a fill for a given disc colour. Each motif is drawn around its own middle
 * through Pen.At, later shapes lying over earlier ones.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Grounds with a picture on them.</content>
public static partial class Tiles
{
    /// <summary>Four leaves in every cell, and rings around the corners, which close over four tiles.</summary>
    private static void Ceramic(Pen pen, Random random)
    {
        for (var i = 0; i < 64; i++)
        {
            pen.At(i % 8 * 100 + 50, i / 8 * 100 + 50, 0, 1, () =>
            {
                pen.Line(Paths.Rect(-50, -50, 100, 100, 0), Hex("DCE9F2"), 2);
                // The leaves point to the corners at 45, 135, 225 and 315 degrees. They end 36
                // from the middle, short of the rings, which begin about 42 from it.
                for (var turn = 45; turn < 360; turn += 90)
                    pen.At(0, 0, turn, 1, () => pen.Fill(Paths.Blob(5, 0, 20, -9, 36, 0, 20, 9), Hex("AFD2EE")));
                pen.Oval(0, 0, 6, 6, Hex("FFE3AA"));
            });
            // Each cell draws just the ring at its back corner. Going row by row, the other cells
            // that meet there are already done, so no later outline crosses the ring.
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
                // The thin band from 57 to 63 runs along the middle of the wide one, 20 to 100.
                // All are translucent, so crossings look denser: two wide bands at .5 cover three
                // quarters of the ground.
                Band(i * 200 + 20, 80, Hex("E0706C").Opacity(.5f));
                Band(i * 200 + 57, 6, Hex("FFF3E0").Opacity(.75f));
                Band(i * 200 + 148, 14, Hex("7FC09A").Opacity(.55f));

                void Band(float at, float width, SKColor color) =>
                    pen.Rect(turned ? at : 0, turned ? 0 : at, turned ? width : Floor.Length, turned ? Floor.Length : width, 0, color);
            }
        }
    }

    private static void Biscuits(Pen pen, Random random)
    {
        for (var i = 0; i < 16; i++)
        {
            pen.At(i % 4 * 200 + 100, i / 4 * 200 + 100, 0, 1, () =>
            {
                using var edge = Paths.Fluffy(Paths.Rect(-86, -86, 172, 172, 26), 29, .3f);
                // The same outline, moved by (4, 5) and darker, has to come first to show as a
                // shadow.
                pen.At(4, 5, 0, 1, () => pen.Fill(edge, Hex("D29B68")));
                pen.Fill(edge, Hex("EFC48D"));
                pen.Rect(-72, -72, 144, 144, 22, Hex("F5D2A0"));
                for (var chip = 0; chip < 6; chip++)
                {
                    // Three columns and two rows, each chip moved a little. Its middle stays
                    // within 55 across and 43 down, so with its radius it keeps inside the light
                    // face, which ends at 72.
                    var (x, y) = (chip % 3 * 46 - 46 + random.Next(-9, 9), chip / 3 * 62 - 30 + random.Next(-12, 12));
                    pen.Oval(x, y, 11, 10, Hex("A6714F"));
                    pen.Oval(x - 2, y - 3, 5, 4, Hex("C08A66"));
                }
            });
        }
    }

    /// <summary>A blossom of five petals in every slab.</summary>
    private static Action<Pen, Random> Emblems(SKColor disc) => (pen, _) =>
    {
        // One path serves all 80 petals. Its outer edge dips from 54 to 46 in the middle, which
        // makes the notch of the petal.
        using var petal = Paths.Blob(0, -6, 17, -30, 9, -54, 0, -46, -9, -54, -17, -30);
        for (var i = 0; i < 16; i++)
        {
            // The blossom looks the same after 72 degrees, so steps of 30 give twelve different
            // positions before one returns.
            pen.At(i % 4 * 200 + 100, i / 4 * 200 + 100, i * 30, 1, () =>
            {
                pen.Oval(0, 0, 68, 68, disc);
                for (var turn = 0; turn < 360; turn += 72)
                {
                    pen.At(0, 0, turn, 1, () =>
                    {
                        pen.Fill(petal, Hex("FFEFF3"));
                        pen.Stroke(Hex("F9B2C7"), 2.6f, 0, 0, 0, -18);
                    });
                }
                pen.Oval(0, 0, 6, 6, Hex("F9B2C7"));
            });
        }
    };
}
