/*
 * Draws the park's small plants and stones as items of 2 by 2, along with mushrooms and tufts that
 * can be set anywhere. Tulips, lavender and daisies are built alike: Foliage lays the shadow and
 * the green cushion, then one flower is painted at each place from Spots. Both walk the same
 * places, so every flower rises from its own clump. Sunflowers use the cushion too, but stand at
 * four places of their own. Colours that change in winter are chosen while drawing.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Small things that grow or lie in the park.</summary>
public static class Wilds
{
    /// <summary>
    /// Internal because Waters.Stones draws with it too.
    /// </summary>
    internal static readonly SKColor Rock = Hex("E2D8DA");

    private static readonly SKColor Granite = Hex("B4B0B9");

    public static readonly Item Boulders = new(2, 2, iso =>
    {
        iso.Ball(.75f, .8f, .2f, .78f, Granite, squash: .58f);
        iso.Ball(1.45f, 1.15f, .12f, .48f, Granite.Shade(.1f), squash: .6f);
        iso.Ball(.7f, 1.6f, .08f, .26f, Granite, squash: .6f);
        Tuft(iso, 1.75f, 1.7f);
        Tuft(iso, .2f, 1.2f);
    });

    public static readonly Item Stump = new(2, 2, iso =>
    {
        iso.Drum(1, 1, .52f, 0, .5f, Hex("B98463"), taper: .88f);
        // Lies at .5, the top of the drum, which tapers to .52 * .88 = .46 and so leaves a rim of
        // bark round the wood of .4.
        iso.Lying(1, 1, .5f, () =>
        {
            iso.Oval(0, 0, 40, 40, Hex("F3D4A6"));
            iso.Line(Paths.Oval(0, 0, 27, 27), Hex("D9AC78"), 4);
            iso.Line(Paths.Oval(0, 0, 13, 13), Hex("D9AC78"), 4);
        });
        Mushroom(iso, 1.65f, 1.3f, 1.1f);
        Mushroom(iso, 1.45f, 1.65f, .8f);
        Tuft(iso, .35f, 1.4f);
    });

    public static readonly Item Tulips = FlowerBed(Coral, Sun, Rose);
    public static readonly Item Lavender = new(2, 2, iso =>
    {
        // The whole cushion is painted before the first flower, or later clumps would cover stems
        // behind them.
        Foliage(iso, Hex("6FA98A"));
        foreach (var (x, y) in Spots())
        {
            iso.At((x, y, 0), () =>
            {
                foreach (var lean in new[] { -5, 0, 5 })
                {
                    iso.Stroke(Hex("8CC474"), 2, 0, 0, lean, -14);
                    // The bloom starts where the stem ends and leans on outwards, from -5 to -7 at
                    // the left.
                    iso.Stroke(Hex("B49AE8"), 4.6f, lean, -14, lean * 1.4f, -25);
                }
            });
        }
    });

    public static readonly Item Daisies = new(2, 2, iso =>
    {
        Foliage(iso, Hex("6DB465"));
        foreach (var (x, y) in Spots())
        {
            iso.At((x, y, 0), () =>
            {
                iso.Stroke(Hex("7DBB62"), 2, 0, 0, 0, -12);
                Flowers.Blossom(iso, 0, -15, 6, White);
            });
        }
    });

    public static readonly Item Sunflowers = new(2, 2, iso =>
    {
        Foliage(iso, Hex("58A35A"));
        // Listed from back to front by x + y: 1.4, 1.6, 2.4 and 2.6.
        foreach (var (x, y, height) in new[] { (.9f, .5f, 50), (.5f, 1.1f, 40), (1.5f, .9f, 44), (1.1f, 1.5f, 34) })
        {
            iso.At((x, y, 0), () =>
            {
                // The heights are whole numbers, so height / 2 drops a half if one is odd. The
                // stem ends at (-2, -height), where the petals are centred.
                iso.Stroke(Hex("6FB455"), 3, 0, 0, 1, -height / 2, -2, -height);
                iso.Fill(Paths.Blob(0, -12, 9, -22, 16, -20, 10, -11), Hex("8FCE68"));
                iso.Fill(Paths.Blob(0, -18, -9, -28, -16, -25, -10, -17), Hex("79BC5B"));
                iso.Fill(Paths.Petals(-2, -height, 12.5f, 11, .3f), Sun);
                iso.Oval(-2.5f, -height, 5.8f, 5.4f, Choco);
            });
        }
    });

    public static readonly Item Ferns = new(2, 2, iso =>
    {
        foreach (var (x, y, size) in new[] { (.7f, .7f, 1.1f), (1.4f, .9f, .9f), (.9f, 1.5f, 1) })
        {
            iso.At((x, y, 0), () =>
            {
                // Order matters: the dark fronds lie at the back and the lightest, upright one is
                // painted last.
                foreach (var (lean, green) in new[] { (-9, "4FA866"), (10, "4FA866"), (-27, "7BC56F"), (27, "62B56B"), (-18, "8FD27C"), (18, "7BC56F"), (0, "9ADA82") })
                {
                    // Fronds that lean further are lower: the tip is at -34 for 0 and at -12.4 for
                    // 27.
                    var tip = -34 + MathF.Abs(lean) * .8f;
                    iso.Fill(Paths.Blob(-2, 2, lean * .35f - 5, tip * .75f, lean, tip, lean * .7f + 5, tip * .4f, 3, 2), Hex(green));
                }
            }, scale: size);
        }
    }, Flat: true);

    public static void Mushroom(Iso iso, float x, float y, float size) => iso.At((x, y, 0), () =>
    {
        iso.Panel(-3.5f, -10, 7, 11, 3, Cream, 0);
        // The cap covers the top of the stem, so it follows it, and the spots follow the cap.
        iso.Shape(Paths.Blob(-11, -9, -7, -18, 0, -21, 7, -18, 11, -9, 0, -7), Coral, .8f);
        iso.Oval(-4, -14, 2, 1.7f, White);
        iso.Oval(4, -13, 1.7f, 1.5f, White);
        iso.Oval(0, -18, 1.5f, 1.2f, White);
    }, scale: size);

    /// <summary>
    /// The origin is where the tuft stands; one zigzag stroke makes its blades.
    /// </summary>
    public static void Tuft(Iso iso, float x, float y) => iso.At((x, y, 0), () =>
        iso.Stroke(iso.IsWinter ? Hex("BFA38E") : Hex("86C555"), 2.4f, -7, -7, -3, 0, 0, -10, 3, 0, 8, -6));

    private static Item FlowerBed(params SKColor[] colors) => new(2, 2, iso =>
    {
        Foliage(iso, Hex("5FAE62"));
        // Starts again at each drawing, so a flower keeps its colour when the bed is redrawn.
        var i = 0;
        foreach (var (x, y) in Spots())
        {
            // Cycles through the colours, which gives the tulips' three colours four flowers each
            // on 12 places. At least one colour is needed, as % 0 throws.
            var color = colors[i++ % colors.Length];
            iso.At((x, y, 0), () =>
            {
                iso.Stroke(Hex("7DBB62"), 2.4f, 0, 0, 0, -14);
                iso.Fill(Paths.Blob(0, -1, 6, -9, 9, -14, 3, -9), Hex("8FCE68"));
                iso.Fill(Paths.Poly(2, -7.5f, -29, -3, -24, 0, -31, 3, -24, 7.5f, -29, 6, -15, -6, -15), color.Shade(.12f));
                iso.Fill(Paths.Blob(-4.5f, -24, 0, -29, 1.5f, -22, 0, -16, -4, -17), color.Light(.35f));
            });
        }
    });

    /// <summary>A low cushion of leaves from which flowers grow, with its shadow.</summary>
    private static void Foliage(Iso iso, SKColor green)
    {
        // One shadow for the whole cushion, spanned between a circle on the ground and a smaller
        // one at .5.
        iso.Cast([.. Foot.Circle(1, 1.05f, .95f).At(0), .. Foot.Circle(1, 1.05f, .7f).At(.5f)]);
        foreach (var (x, y) in Spots())
        {
            iso.At((x, y, 0), () =>
            {
                iso.Fill(Paths.Blob(-17, 4, -13, -7, 0, -12, 13, -7, 17, 4, 0, 8), green.Shade(.18f));
                // Leaves that lean left are lighter, as if lit from that side.
                foreach (var lean in new[] { -14, -6, 5, 13 })
                    iso.Fill(Paths.Blob(lean * .3f - 3, 3, lean * .8f - 3, -8, lean, -17, lean * .7f + 4, -6), lean < 0 ? green.Light(.3f) : green);
            });
        }
    }

    /// <summary>Places in a loose bed, from back to front.</summary>
    private static IEnumerable<(float X, float Y)> Spots()
    {
        for (var i = 0; i < 12; i++)
        {
            var (row, place) = (i / 4, i % 4);
            // Odd rows shift right by .12 and odd places forward by .14, which breaks up the grid.
            // For i = 5, row 1 and place 1, the result is (.89, 1.11). The largest values are 1.73
            // and 1.63, inside the 2 by 2 item.
            yield return (.35f + place * .42f + row % 2 * .12f, .45f + row * .52f + place % 2 * .14f);
        }
    }
}
