/*
 * Draws root vegetables, either growing in rows or piled in a slatted box. Patch and Crate set the
 * scene and call back an action that draws the plants, so the vegetables need not know where they
 * stand. iso.At first moves the origin to a point of the scene, and the figures then use local
 * units in which y grows downwards. What is drawn later covers what is there, so the order of
 * calls matters.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The kitchen garden.</summary>
public static class Harvest
{

    public static readonly Item Carrots = new(2, 2, iso => Patch(iso, () => PlantedCarrot(iso)));

    public static readonly Item Turnips = new(2, 2, iso => Patch(iso, () =>
        iso.At(0, -1, 0, .78f, () => Turnip(iso))));

    public static readonly Item BoxOfCarrots = new(2, 2, iso =>
    {
        // The turn stays between 70 and 109 (i = 1 gives 37 + 70 = 107), so the carrots lie nearly
        // flat but not parallel.
        Crate(iso, () => Heap(iso, i =>
            iso.At(13, 0, i * 37 % 40 + 70, .95f, () => Carrot(iso))));
        // It lies on the ground before the crate, whose front is at y = 1.7, and so must be drawn
        // after it.
        iso.At((1.5f, 1.86f, .02f), () => Carrot(iso), turn: 78, scale: .9f);
    });

    public static readonly Item BoxOfTurnips = new(2, 2, iso =>
    {
        Crate(iso, () => Heap(iso, i => iso.At(0, 0, i * 47 % 60 - 30, 1.05f, () => Turnip(iso))));
        iso.At((1.62f, 1.8f, .1f), () => Turnip(iso), turn: 40, scale: .85f);
    });

    internal static void PlantedCarrot(Pen pen)
    {
        pen.Shape(Paths.Blob(-7, 3, -7, -5, 0, -8, 7, -5, 7, 3, 0, 5), Orange, 1);
        Fern(pen, -6, 1);
    }

    /// <summary>Its tip is at (0, 32) and its leaves begin at (0, 0).</summary>
    internal static void Carrot(Pen pen)
    {
        Fern(pen, 1, .8f);
        pen.Shape(Paths.Blob(-8, 3, -3, -2, 3, -2, 8, 3, 5, 17, 0, 33, -5, 17), Orange, 1.1f);
        pen.Stroke(Orange.Shade(.4f), 1.4f, -6, 9, -1, 10);
        pen.Stroke(Orange.Shade(.4f), 1.4f, 2, 17, 5, 16);
        pen.Stroke(SKColors.White.Opacity(.5f), 1.8f, -4, 3, -3, 13);
    }

    internal static void Turnip(Pen pen)
    {
        foreach (var (x, y) in new[] { (-9f, -27f), (9, -28), (0, -33) })
        {
            pen.Stroke(Leaf.Shade(.2f), 2.6f, 0, -8, x * .5f, -16, x, y + 4);
            pen.Shape(Paths.Blob(x - 1, y + 12, x - 6, y, x, y - 8, x + 6, y), Leaf, .9f);
        }
        using var root = Paths.Blob(0, 15, -5, 11, -15, 4, -14, -7, 0, -11, 14, -7, 15, 4, 5, 11);
        pen.Shape(root, White, 1.1f);
        // The coloured band is wider than the root, 20 against 15 to each side, and is cut off at
        // the root's edge; the line below then goes over the edge it has covered.
        pen.Inside(root, () => pen.Fill(
            Paths.Blob(-20, -2, -9, 1, 0, -2, 10, 1, 20, -2, 20, -20, -20, -20), Hex("D58BC9"), Hex("E9AEDB")));
        pen.Line(root, Hex("D58BC9").Line().Opacity(.6f), .9f);
    }

    /// <summary>A box of slats; what lies in it is drawn before its front.</summary>
    internal static void Crate(Iso iso, Action content)
    {
        iso.Box(.3f, .3f, 1.4f, 1.4f, 0, .75f, Wood.Shade(.35f), round: .03f);
        content();
        Front(.3f, 1.7f, 1.4f, iso.OnLeft);
        Front(1.7f, 1.7f, 1.4f, iso.OnRight);

        void Front(float x, float y, float width, Action<float, float, float, float, Action> face) =>
            face(x, y, .8f, width, () =>
            {
                for (var i = 0; i < 3; i++)
                {
                    // x tells the two faces apart: the left one starts at .3, the right one at
                    // 1.7, which makes it .2 darker.
                    var slat = Wood.Light(.25f).Shade(i * .07f + (x > 1 ? .2f : 0));
                    iso.Panel(-3, 2 + 27 * i, 100 * width + 6, 23, 3, slat, 1.2f, .5f);
                }
                iso.Rect(1, 2, 13, 76, 2, Wood.Shade(x > 1 ? .4f : .2f));
                iso.Rect(100 * width - 14, 2, 13, 76, 2, Wood.Shade(x > 1 ? .4f : .2f));
            });
    }

    private static void Heap(Iso iso, Action<int> draw)
    {
        for (var i = 0; i < 10; i++)
        {
            // Whole-number division gives the row: i = 7 stands at x = .55 + 2 * .32 = 1.19 and y
            // = .55 + 1 * .42 = .97. The tenth starts a fourth row, and the fifth is raised to
            // round the heap.
            var (x, y) = (.55f + i / 3 * .32f, .55f + i % 3 * .42f);
            iso.At((x, y, .85f + (i == 4 ? .15f : 0)), () => draw(i));
        }
    }

    private static void Patch(Iso iso, Action plant)
    {
        iso.Box(.08f, .08f, 1.84f, 1.84f, 0, .08f, FlowerBeds.Soil.Light(.1f), round: .25f);
        for (var i = 0; i < 3; i++)
            iso.Prism(Foot.Rect(.18f, .2f + .58f * i, 1.64f, .42f, .2f), .06f, .1f, FlowerBeds.Soil, taper: .92f, soft: .15f);
        // The rows at y = .4, .98 and 1.56 run along the middle of the three ridges, so both steps
        // of .58 must stay equal.
        for (var i = 0; i < 9; i++)
            iso.At((.42f + i % 3 * .58f, .4f + i / 3 * .58f, .22f), plant);
    }

    /// <summary>The leaves of a carrot.</summary>
    private static void Fern(Pen pen, float y, float size) => pen.At(0, y, 0, size, () =>
    {
        foreach (var (lean, length) in new[] { (-34f, 21f), (34, 21), (0, 27) })
        {
            pen.At(0, 0, lean, 1, () =>
            {
                using var plume = Paths.Fluffy(
                    Paths.Blob(0, 2, -5, -length * .5f, 0, -length, 5, -length * .5f), 6, .6f);
                pen.Shape(plume, Leaf.Light(lean == 0 ? .15f : 0), .8f);
                pen.Stroke(Leaf.Shade(.35f).Opacity(.6f), 1.2f, 0, 0, 0, 4 - length);
            });
        }
    });
}
