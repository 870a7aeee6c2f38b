/*
 * Draws flower beds, single flowers and a rock as Items whose lambdas paint from back to front,
 * later shapes covering earlier ones. Planted Items ask iso.IsWinter while drawing and swap blooms
 * or soil for winter plants and snow, except where a flower is meant to stay. Rows numbers and
 * places the plants of the two long beds, and Single sets up stem, leaves and bloom for the
 * sunflower and the pink tulip. Blooms draw around an origin that the caller has moved to the top
 * of the stem. Within this class White is an Item, so the colour must be written Tone.White.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Flower beds, single flowers and rocks.</summary>
public static class FlowerBeds
{
    internal static readonly SKColor Soil = Hex("A9745B");

    /// <summary>
    /// Rows numbers its plants so that i % 3 is the row, hence a whole row shares one of these
    /// colours.
    /// </summary>
    private static readonly SKColor[] Hellebores = [Hex("F2B8CB"), Hex("FFF4E2"), Hex("C5779F")];

    /// <summary>Daisies behind a little fence.</summary>
    public static readonly Item White = new(4, 2, iso =>
    {
        iso.Box(.1f, .1f, 3.8f, 1.8f, 0, .16f, Earth(iso), round: .2f);
        Rows(iso, 7, i =>
        {
            if (iso.IsWinter)
            {
                // Heights are 21, 25 and 29 from the back row to the front. As there are three
                // rows, i % 2 alternates both along and across them, so neighbours get -4 and 4 in
                // turn.
                Flowers.Snowdrop(iso, 21 + i % 3 * 4, i % 2 * 8 - 4);
                return;
            }
            Stem(iso, 24 + i % 3 * 5);
            // The height repeats that of the stem above, 24, 29 or 34 by row; change both
            // together, or the heads leave their stalks.
            Daisy(iso, 0, -24 - i % 3 * 5, 8.5f, Tone.White);
        });
        Pickets(iso);
    });

    /// <summary>Tulips in the sun, and a bee.</summary>
    public static readonly Item Yellow = new(4, 2, iso =>
    {
        iso.Box(.1f, .1f, 3.8f, 1.8f, 0, .16f, Earth(iso), round: .8f);
        Rows(iso, 6, i =>
        {
            if (iso.IsWinter)
            {
                Flowers.Hellebore(iso, 17 + i % 2 * 5, Hellebores[i % 3]);
                return;
            }
            Stem(iso, 30 + i % 2 * 6);
            // The origin lies 3 above the stem's end, and the bloom reaches 8 below its origin, so
            // it covers the tip of the stalk. Orange goes to the back row, where i % 3 is 0.
            iso.At(0, -33 - i % 2 * 6, 0, 1, () => Tulip(iso, i % 3 == 0 ? Orange : Sun));
            // Plant 13 is in the fifth column, middle row. Another number of columns or rows would
            // move the bee or lose it; in winter the return above leaves it out.
            if (i == 13)
                iso.At(4, -50, 0, 1, () => Bee(iso));
        });
        // Stones along the right side, then the front. They come after the plants because they lie
        // nearer to the viewer.
        for (var i = 0; i < 4; i++)
            iso.Ball(3.82f, .5f + .3f * i, .1f, .18f, Stone.Light(i % 3 * .2f), squash: .8f);
        for (var i = 0; i < 11; i++)
            iso.Ball(.4f + .32f * i, 1.82f, .1f, .18f, Stone.Light(i % 3 * .2f), squash: .8f);
    });

    /// <summary>A bedstead planted with flowers.</summary>
    public static readonly Item Bed = new(4, 2, iso =>
    {
        var frame = Tone.White;
        iso.Box(.1f, .15f, .18f, 1.7f, 0, 1.25f, frame, round: .08f);
        iso.Box(.25f, .2f, 3.5f, 1.6f, .18f, .32f, frame, round: .05f);
        iso.Cushion(.32f, .35f, .8f, 1.3f, .48f, .26f, Cream);
        // The soil lies on the frame, whose top is at .18 + .32 = .5, and begins at 1.15 to leave
        // the head of the bed to the cushion.
        iso.Box(1.15f, .28f, 2.55f, 1.44f, .5f, .06f, Earth(iso), round: .05f);
        SKColor[] colors = [Rose, Sun, Lilac];
        for (var x = 0; x < 6; x++)
        {
            // Chosen by column, so four flowers in a line share a colour and the six columns show
            // rose, sun and lilac twice.
            var color = colors[x % 3];
            for (var y = 0; y < 4; y++)
            {
                iso.At((1.36f + x * .43f, .45f + y * .37f, .58f), () =>
                {
                    if (iso.IsWinter)
                    {
                        Flowers.SnowyTuft(iso, 12);
                        return;
                    }
                    iso.Oval(0, 1, 9, 5, Leaf);
                    Flowers.Blossom(iso, 0, -6, 6.4f, color);
                });
            }
        }
        // The foot of the bed stands in front of the flowers and so is drawn after them.
        iso.Box(3.7f, .15f, .18f, 1.7f, 0, .85f, frame, round: .08f);
        foreach (var (x, y, z) in new[]
            { (.19f, .2f, 1.3f), (.19f, 1.8f, 1.3f), (3.79f, .2f, .9f), (3.79f, 1.8f, .9f) })
        {
            // The knobs sit .05 above the boards: 1.3 over the head of 1.25, and .9 over the foot
            // of .85.
            iso.Ball(x, y, z, .13f, Sun);
        }
    });

    public static readonly Item Lilyturf = new(1, 1, iso =>
    {
        iso.Cast(Foot.Circle(.5f, .5f, .4f).At(0));
        iso.At((.5f, .5f, 0), () =>
        {
            for (var i = 0; i < 15; i++)
            {
                // As 7 and 15 share no factor, i * 7 % 15 takes each value from 0 to 14 once. The
                // blades fan evenly from -36.4 to 36.4 but are drawn in mixed order (-36.4, 0,
                // 36.4, -5.2 and so on), so left and right overlap by turns.
                var lean = (i * 7 % 15 - 7) * 5.2f;
                // Lowers the tips of leaning blades: an upright one ends at -16, the outermost at
                // about -1.4.
                var droop = MathF.Abs(lean) * .2f;
                var blade = Hex("5FB25D").Light(i % 4 * .16f);
                iso.Stroke(blade, 4, lean * .12f, 4, lean * .55f, droop - 24, lean, 2 * droop - 16);
            }
            foreach (var (x, height) in new[] { (-15f, 43f), (14, 46), (-2, 56), (24, 35) })
            {
                iso.Stroke(Pine, 2, x * .2f, 0, x * .7f, -height * .5f, x, -height);
                for (var i = 0; i < 9; i++)
                {
                    // Nine florets from the top of the stalk downwards, left and right by turns.
                    // The sideways step shrinks from 3 to about 1.3, and the tint fades from .24
                    // to 0; in winter the snow colour is used without a tint.
                    iso.Oval(
                        x + (i % 2 * 6 - 3) * (1 - i * .07f), -height - 6 + i * 3.2f, 3.6f, 3.1f,
                        iso.IsWinter ? GroundSnow.Snow : (i % 3 == 0 ? Lilac : Hex("9B7FE0")).Light((8 - i) * .03f));
                }
            }
        });
    });

    /// <summary>A sunflower. It blooms in snow, too, or nobody would know it.</summary>
    public static readonly Item SingleYellow = new(1, 1, iso => Single(iso, 62, inWinter: null, () =>
    {
        // Applies around the centre of the bloom, because Single has moved the origin there before
        // calling this.
        iso.KeepSnowOff(Paths.Oval(0, 0, 24, 24));
        for (var i = 0; i < 13; i++)
        {
            // Thirteen steps of 27.7 degrees make 360.1, a full turn without a visible gap.
            iso.At(0, 0, i * 27.7f, 1, () =>
                iso.Shape(Paths.Blob(0, -9, -5.4f, -16, 0, -25, 5.4f, -16), i % 2 == 0 ? Sun : Hex("FFB938"), .8f));
        }

        // Drawn after the petals, to cover their inner ends at 9 from the centre.
        iso.Shape(Paths.Oval(0, 0, 11.5f, 11), Hex("9A6245"), 1);
        foreach (var (x, y) in new[] { (-4f, -3f), (3, -5), (5, 2), (-2, 4), (0, -1) })
            iso.Oval(x, y, 1.4f, 1.3f, Hex("E2A76B"));
    }));

    public static readonly Item SingleWhite = new(1, 1, iso =>
    {
        if (iso.IsWinter)
        {
            // The outer two are set lower than the middle one, by .3 of their distance from the
            // centre, so they seem nearer.
            foreach (var (x, height) in new[] { (-13f, 27f), (12, 30), (-1, 37) })
                iso.At((.5f, .5f, 0), () => iso.At(x, MathF.Abs(x) * .3f, 0, 1.15f, () => Flowers.Snowdrop(iso, height, x < 0 ? -4 : 4)));
            return;
        }
        Tuft(iso, (.5f, .5f, 0));
        iso.At((.5f, .5f, 0), () =>
        {
            foreach (var (x, height, radius) in new[] { (-17f, 30f, 11f), (17, 34, 12), (0, 50, 14) })
            {
                // The stalk ends at (x, -height), the very centre of its daisy. The tallest comes
                // last and stands in front.
                iso.Stroke(Leaf.Shade(.25f), 2.8f, x * .2f, 0, x * .7f, -height * .5f, x, -height);
                Daisy(iso, x, -height, radius, Tone.White);
            }
        });
    });

    /// <summary>A tulip as large as a dog's head.</summary>
    public static readonly Item SinglePink = new(1, 1, iso => Single(iso, 44, Hex("E79DBA"), () =>
        iso.At(0, 0, 0, 2.1f, () => Tulip(iso, Rose.Light(.1f)))));

    /// <summary>A mossy rock with a small creature on top.</summary>
    public static readonly Item Rock = new(2, 2, iso =>
    {
        iso.Cast(Foot.Circle(1, 1, .8f).At(0));
        iso.Cast(Foot.Circle(1, 1, .55f).At(.9f));
        iso.At((1, 1, 0), () =>
        {
            Boulder(iso, Hex("D3CBD6"));
            // The moss follows the upper left of the boulder in the same pen units, so a change to
            // Boulder's outline needs one here as well.
            using var moss = Paths.Blob(-40, -30, -24, -47, 4, -53, 26, -46, 14, -36, 4, -24, -8, -34, -22, -22);
            iso.Shape(Paths.Fluffy(moss, 9, .4f), Hex("9CCB58"), .8f);
            Flowers.Blossom(iso, -17, -39, 4.6f, Tone.White);
            iso.At(9, -44, 12, 1, () => Ladybird(iso));
            iso.At(31, 19, 0, .42f, () => Boulder(iso, Hex("E3DCE2")));
        });
        Tuft(iso, (.6f, 1.7f, 0));
    });

    /// <summary>
    /// Drawn for a radius of 10 and scaled from there. Nine petals, 40 degrees apart, reach 6.6 +
    /// 4.8 = 11.4, so a radius of 8.5 gives tips at about 9.7. The heart comes last and covers
    /// where they meet.
    /// </summary>
    internal static void Daisy(Iso iso, float x, float y, float radius, SKColor color) =>
        iso.At(x, y, 0, radius / 10, () =>
        {
            for (var i = 0; i < 9; i++)
                iso.At(0, 0, i * 40, 1, () => iso.Shape(Paths.Oval(0, -6.6f, 2.9f, 4.8f), color, .6f, .6f));
            iso.Shape(Paths.Oval(0, 0, 4, 3.7f), Sun, .6f);
        });

    internal static void Tulip(Iso iso, SKColor color)
    {
        // The oval spans -11 to 9 in height and 9 to either side, which takes in the points of the
        // bloom below.
        iso.KeepSnowOff(Paths.Oval(0, -1, 9, 10));
        iso.Shape(Paths.Blob(0, 8, -8, 3, -9, -9, -4, -5, 0, -11, 4, -5, 9, -9, 8, 3), color, 1);
        iso.Stroke(color.Shade(.5f).Opacity(.5f), 1.1f, -4, -4, -3, 4, 0, 7);
        iso.Stroke(color.Shade(.5f).Opacity(.5f), 1.1f, 4, -4, 3, 4, 0, 7);
    }

    internal static void Tuft(Iso iso, Point3 foot) => iso.At(foot, () =>
    {
        // The outer blades are darker, by .01 for each unit of distance from the middle.
        foreach (var (x, y) in new[] { (-14f, -9f), (-7, -16), (0, -11), (8, -17), (15, -8) })
            iso.Stroke(Leaf.Shade(MathF.Abs(x) * .01f), 3.4f, x * .3f, 2, x, y);
    });

    /// <summary>About 100 wide; light falls on its top, and its right side lies in the shade.</summary>
    private static void Boulder(Pen pen, SKColor stone)
    {
        pen.Shape(
            Paths.Poly(13, -52, 6, -46, -26, -24, -48, 10, -54, 38, -40, 54, -8, 44, 17, 8, 27, -36, 21), stone, 1.4f);
        pen.Fill(Paths.Poly(6, -43, -25, -23, -45, 9, -51, 34, -39, 15, -27, -16, -20), stone.Light(.55f));
        pen.Fill(Paths.Poly(6, 18, -25, 37, -36, 51, -8, 42, 15, 13, 24, 7, -2), stone.Shade(.32f));
    }

    /// <summary>One large flower; in winter there are small hellebores of the given colour, if any.</summary>
    private static void Single(Iso iso, float height, SKColor? inWinter, Action bloom)
    {
        // With a null colour the test fails even in winter, and the large flower is drawn as in
        // summer; the sunflower relies on this.
        if (iso.IsWinter && inWinter is { } hellebores)
        {
            foreach (var (x, y, stalk) in new[] { (1f, -5f, 27f), (-14, 0, 19), (13, 3, 17) })
                iso.At((.5f, .5f, 0), () => iso.At(x, y, 0, 1.15f, () => Flowers.Hellebore(iso, stalk, hellebores)));
            return;
        }
        Tuft(iso, (.5f, .5f, 0));
        iso.At((.5f, .5f, 0), () =>
        {
            iso.Stroke(Leaf.Shade(.3f), 5, 0, 2, 2, -height * .5f, 0, -height);
            // The leaves' points are fractions of the height, so they climb with the stalk while
            // their width stays the same.
            iso.Shape(
                Paths.Blob(1, -height * .2f, -12, -height * .5f, -26, -height * .45f, -14, -height * .22f), Leaf, 1);
            iso.Shape(Paths.Blob(1, -height * .3f, 13, -height * .62f, 27, -height * .55f, 15, -height * .3f), Leaf, 1);
            // The bloom draws around the tip of the stalk and needn't know the height.
            iso.At(0, -height, 0, 1, bloom);
        });
    }

    /// <summary>Three rows of plants from back to front; each gets its number.</summary>
    private static void Rows(Iso iso, int columns, Action<int> plant)
    {
        // The plant callbacks count on three rows when they use i % 3 as the row, so this can't
        // change alone.
        const int rows = 3;
        for (var i = 0; i < columns * rows; i++)
        {
            // Numbers run down a column before moving to the next: with three rows, plant 13 is in
            // column 4, row 1.
            var (x, y) = (i / rows, i % rows);
            // There must be at least two columns, as the width is divided by columns - 1. With
            // seven, x runs from .45 to 3.55, and the middle row is shifted by .12. The height of
            // .14 sinks the stems slightly into beds that are .16 high.
            iso.At((.45f + x * 3.1f / (columns - 1) + y % 2 * .12f, .4f + y * 1.15f / (rows - 1), .14f), () => plant(i));
        }
    }

    /// <summary>
    /// Read at drawing time, so the same Item shows soil or snow depending on the season.
    /// </summary>
    private static SKColor Earth(Iso iso) => iso.IsWinter ? GroundSnow.Snow : Soil;

    private static void Stem(Pen pen, float height)
    {
        // Height changes the stalk alone; the two leaves stay near the ground, so short and tall
        // plants share the same foot.
        pen.Stroke(Leaf.Shade(.25f), 2.6f, 0, 0, 1, -height);
        pen.Fill(Paths.Blob(0, -2, -6, -10, -11, -9, -7, -3), Leaf);
        pen.Fill(Paths.Blob(0, -3, 6, -12, 11, -11, 7, -4), Leaf.Light(.2f));
    }

    private static void Pickets(Iso iso)
    {
        // Five pickets close the right side; the rail and the ten after it run along the front,
        // the pickets over the rail.
        for (var i = 0; i < 5; i++)
            iso.Box(3.88f, .1f + .36f * i, .08f, .24f, 0, .42f, Tone.White, round: .03f);
        iso.Box(.05f, 1.9f, 3.9f, .06f, .16f, .08f, Tone.White, round: .02f);
        for (var i = 0; i < 10; i++)
            iso.Box(.06f + .39f * i, 1.9f, .26f, .08f, 0, .42f, Tone.White, round: .03f);
    }

    private static void Bee(Iso iso)
    {
        // The wings come first, so the body covers where they join.
        iso.Oval(3, -9, 5, 7, SKColors.White.Opacity(.85f));
        iso.Oval(-3, -8, 4, 6, SKColors.White.Opacity(.85f));
        iso.Shape(Paths.Oval(0, 0, 9, 6.5f), Sun, 1);
        iso.Stroke(Night, 2.4f, 0, -5, 0, 5);
        // Shorter than the middle stripe, because the body is only about 5.4 high on either side
        // at this point.
        iso.Stroke(Night, 2.4f, 5, -4, 5, 4);
        iso.Oval(-5, -1, 1.3f, 1.6f, Night);
    }

    private static void Ladybird(Pen pen)
    {
        // The head is drawn before the shell, which covers its rear half.
        pen.Oval(-6, 0, 3.4f, 3.4f, Night);
        pen.Shape(Paths.Blob(-6, 3, -4, -5, 3, -6, 8, 3), Red, .9f);
        foreach (var (x, y) in new[] { (-1f, -2f), (3, 0) })
            pen.Oval(x, y, 1.2f, 1.2f, Night);
    }
}
