/*
 * Draws garden things for water, washing and grilling, each as an Item whose lambda paints the
 * parts in the order in which they cover one another. Duckling, Shirt, Sock and Dress are small
 * figures in local units that sit or hang at the origin, with y growing downwards. Towel and the
 * clothes line paint on an upright face that measures 100 units for a cell. KeepSnowOff takes
 * shapes of its own, apart from the drawn ones, so these have to follow when a piece is moved or
 * resized.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The barbecue, the bucket, the laundry racks and the inflatable pool.</summary>
public static class Household
{
    public static readonly Item Barbecue = new(2, 2, iso =>
    {
        iso.Bar((.6f, .6f, .9f), (.4f, .4f, 0), .1f, Steel);
        iso.Bar((1.3f, .6f, .9f), (1.6f, .45f, 0), .1f, Steel);
        iso.Bar((1, 1.35f, .9f), (1, 1.7f, 0), .1f, Steel);
        iso.Ball(1, 1, .95f, .78f, Red, squash: .75f);
        iso.Drum(1, 1, .78f, 1.08f, .1f, Red, gloss: true);
        iso.Drum(1, 1, .68f, 1.18f, .01f, Night.Light(.1f));
        var fire = iso.Point(1, 1, 1.2f);
        // The glow ends in the colour of the disc beneath it, so its edge does not show.
        iso.Fill(Paths.Oval(fire.X, fire.Y, 34, 19), new(fire.X, fire.Y), 36, Sun, Orange, Night.Light(.1f));
        iso.At((1, 1, 1.22f), () =>
        {
            for (var i = -3; i <= 3; i++)
            {
                // Half the length of a bar, taken from a circle of radius 4 so that the grate fits
                // the round kettle: 16.8 for i = 0 and about 10.4 for i = 3. At i = 4 it would be
                // below zero.
                var reach = MathF.Sqrt(16 - i * i) * 4.7f - 2;
                iso.Stroke(Steel, 1.6f, i * 10 - 6, -reach, i * 10 + 6, reach);
            }
            foreach (var (x, y) in new[] { (-13f, -7f), (-1, 0), (11, 7) })
            {
                iso.Shape(
                    Paths.Blob(x - 13, y + 2, x - 8, y - 5, x + 10, y - 7, x + 13, y - 2, x + 8, y + 3, x - 8, y + 6),
                    Hex("D9694B"), 1);
                iso.Stroke(Hex("FFC49A"), 1.6f, x - 4, y - 3, x - 1, y + 2);
                iso.Stroke(Hex("FFC49A"), 1.6f, x + 4, y - 5, x + 7, y);
            }
        });
        iso.Box(1.55f, 1.15f, .42f, .7f, 1, .06f, Wood, round: .05f);
        iso.At((1.76f, 1.5f, 1.07f), () => iso.Shape(Paths.Blob(-5, 0, -4, -13, 0, -19, 4, -13, 5, 0), Sun, 1));
    })
    {
        Frames = Item.Loop(4, Smoke),
    };

    /// <summary>With a rubber duck in it.</summary>
    public static readonly Item Bucket = new(1, 1, iso =>
    {
        iso.Drum(.5f, .5f, .3f, 0, .68f, Sky, taper: 1.32f, gloss: true);
        iso.Drum(.5f, .5f, .43f, .62f, .09f, Sky.Light(.4f));
        iso.Water(Foot.Circle(.5f, .5f, .36f), .71f, .05f, Sky, Water);
        iso.Strew((.4f, .6f, .78f), 15, 6, 8, i => iso.Shape(Paths.Oval(0, -2, 5 + i % 3, 5 + i % 3), White, .7f, .5f));
        iso.At((.66f, .4f, .8f), () => Duckling(iso));
        iso.At((.5f, .5f, .6f), () => iso.Stroke(Hex("F4F0EC").Shade(.2f), 3, -24, -3, -18, 17, 0, 24, 18, 17, 24, -3));
    });

    /// <summary>With towels on its bars.</summary>
    public static readonly Item FoldingRack = new(3, 2, iso =>
    {
        foreach (var x in new[] { .2f, 2.8f })
        {
            // The two bars of a side cross, and their tops at y = 1.5 and .5 meet the last and the
            // first rail.
            iso.Bar((x, .25f, 0), (x, 1.5f, 1.6f), .08f, White);
            iso.Bar((x, 1.75f, 0), (x, .5f, 1.6f), .08f, White);
        }
        SKColor[] colors = [Sky, Cream, Pink, Sun, Mint];
        for (var i = 0; i < 4; i++)
        {
            var y = .5f + i * .335f;
            iso.Bar((.2f, y, 1.6f), (2.8f, y, 1.6f), .05f, White);
            // Even towels cover .4 to 1.5 and odd ones 1.45 to 2.6, so that those behind can still
            // be seen. The fifth colour serves only as the stripe of the last towel.
            var (from, width) = i % 2 == 0 ? (.4f, 1.1f) : (1.45f, 1.15f);
            Towel(iso, from, y, 1.62f, width, .75f + i % 3 * .1f, colors[i], colors[(i + 1) % 5]);
        }
        iso.Bar((.2f, .5f, 1.6f), (.2f, 1.5f, 1.6f), .07f, White);
        iso.Bar((2.8f, .5f, 1.6f), (2.8f, 1.5f, 1.6f), .07f, White);
    })
    {
        // None on the legs
        SnowFrom = .25f,
    };

    /// <summary>A line with small clothes on it.</summary>
    public static readonly Item ClothesLine = new(5, 1, iso =>
    {
        foreach (var x in new[] { .3f, 4.7f })
        {
            iso.Bar((x, .5f, 0), (x, .5f, 2.6f), .13f, Wood);
            iso.Bar((x, .1f, 2.45f), (x, .9f, 2.45f), .1f, Wood);
        }
        Point3 left = (.3f, .5f, 2.42f), right = (4.7f, .5f, 2.42f);
        iso.Rope(left, right, .15f, 2, Cream.Shade(.35f));
        iso.OnLeft(.5f, .5f, 2.3f, 4, () =>
        {
            iso.KeepSnowOff(Paths.Rect(5, 12, 358, 80, 0));
            Shirt(iso, 55, 0, Coral);
            Sock(iso, 128, 6, Mint);
            Sock(iso, 160, 8, Mint);
            Dress(iso, 226, 4, Sun);
            iso.Panel(276, 4, 82, 92, 5, Sky, 1.6f);
            for (var i = 0; i < 6; i++)
                iso.Oval(294 + i % 3 * 23, 32 + i / 3 * 34, 6, 6, White);
            // The pegs are placed by hand to match the clothes: 35 and 75 are 20 to each side of
            // the shirt at 55, and 214 and 238 are 12 to each side of the dress at 226. Move them
            // together.
            foreach (var x in new[] { 35, 75, 128, 160, 214, 238, 284, 350 })
                iso.Panel(x - 3, -7, 7, 15, 2, DarkWood, 1);
        });
    });

    public static readonly Item InflatablePool = new(4, 4, iso =>
    {
        iso.Prism(Foot.Circle(2, 2, 1.9f), 0, .42f, Hex("FFC94F"), soft: .35f);
        // This ring and the next start .04 below the top of the one under them, which leaves no
        // gap: .38 against .42, then .76 against .8.
        iso.Prism(Foot.Circle(2, 2, 1.88f), .38f, .42f, White, soft: .35f);
        iso.Prism(Foot.Circle(2, 2, 1.86f), .76f, .4f, Hex("FF9EB8"), soft: .35f);
        iso.Water(Foot.Circle(2, 2, 1.42f), 1.14f, .2f, Hex("FF9EB8"), Water);
        Scenery.Duck(iso, 2.5f, 1.6f, 1.05f, Sun);
        iso.Ball(1.3f, 2.2f, 1.1f, .34f, White);
        iso.At((1.3f, 2.2f, 1.1f), () =>
        {
            foreach (var (turn, color) in new[] { (0f, Coral), (120, Sky), (240, Mint) })
                iso.At(-2, -3, turn, 1, () => iso.Fill(Paths.Blob(0, 0, 9, -9, 15, -3, 12, 5), color));
        });
    });

    internal static void Duckling(Pen pen)
    {
        pen.KeepSnowOff(Paths.Oval(-2, -10, 13, 13));
        pen.Shape(Paths.Blob(-8, 2, -9, -8, 0, -12, 9, -6, 13, -9, 10, 3), Sun, 1);
        pen.Shape(Paths.Oval(-4, -15, 8, 7.6f), Sun, 1);
        pen.Fill(Paths.Poly(1.5f, -10, -16, -18, -13, -10, -11), Orange);
        pen.Oval(-6, -17, 1.5f, 1.9f, Night);
    }

    internal static void Shirt(Pen pen, float x, float y, SKColor color) => pen.At(x, y, 0, 1, () =>
    {
        pen.Shape(Paths.Poly(
            5, -24, 0, 24, 0, 46, 26, 31, 40, 24, 31, 24, 84, -24, 84, -24, 31, -31, 40, -46, 26), color, 1.6f);
        pen.Shape(Paths.Blob(-11, 0, 11, 0, 0, 11), color.Shade(.35f), 1);
        // A motif is about 100 wide, so .36 makes it fit the 48 units of the chest.
        pen.At(0, 52, 0, .36f, () => Motifs.Paw(pen, White));
    });

    internal static void Sock(Pen pen, float x, float y, SKColor color) => pen.At(x, y, 0, 1, () =>
    {
        pen.Shape(Paths.Poly(5, -9, 0, 9, 0, 9, 40, 20, 50, 15, 60, -9, 58), color, 1.4f);
        pen.Rect(-8, 8, 16, 6, 0, White);
        pen.Rect(-8, 20, 16, 6, 0, White);
    });

    private static void Smoke(Iso iso, float time) => iso.At((1, 1, 1.5f), () =>
    {
        for (var i = 0; i < 4; i++)
        {
            // The four puffs are a quarter of the way apart, so at time 1 a puff has risen to
            // where the next one was at time 0, and the loop shows no jump in height: puff 1 goes
            // from .25 to .5. The last one is by then quite transparent.
            var rise = (i + time) / 4;
            var x = 7 * MathF.Sin(i * 2.2f + time * 2);
            iso.Oval(x, -8 - 62 * rise, 5 + 7 * rise, 4 + 6 * rise, SKColors.White.Opacity(.75f * (1 - rise)));
        }
    });

    private static void Towel(
        Iso iso, float x, float y, float z, float width, float length, SKColor color, SKColor stripe) =>
        iso.OnLeft(x, y + .03f, z, width, () =>
        {
            // The upper edge is left out of the area, so snow can lie where the towel hangs over
            // its bar. For a towel of 1.1 by .75 the area is 102 by 64 and ends at 72, the lower
            // edge of the panel.
            iso.KeepSnowOff(Paths.Rect(4, 8, 100 * width - 8, 100 * length - 11, 0));
            iso.Panel(0, -3, 100 * width, 100 * length, 4, color, 1.2f, .8f);
            iso.Rect(2, 100 * length - 26, 100 * width - 4, 8, 0, stripe);
            iso.Rect(2, 100 * length - 14, 100 * width - 4, 3, 0, stripe);
        });

    private static void Dress(Pen pen, float x, float y, SKColor color) => pen.At(x, y, 0, 1, () =>
    {
        pen.Shape(Paths.Poly(5, -18, -4, -8, 6, 8, 6, 18, -4, 17, 32, 40, 84, -40, 84, -17, 32), color, 1.6f);
        pen.Stroke(White, 5, -17, 33, 0, 36, 17, 33);
        pen.Stroke(White, 4, -36, 74, 0, 77, 36, 74);
    });
}
