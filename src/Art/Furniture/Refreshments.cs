/*
 * Draws tables with food and drinks as Item values: two size numbers and a lambda that paints the
 * piece on an Iso. Points are x and y on the ground and z upward, and calls run roughly from back
 * to front, since later paint covers earlier paint. Pictures on a top or side face count 100 units
 * to one unit of length, with y downward. The private helpers serve single tables, while Glass and
 * Slice are internal and take their place and colour from the caller.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Tables with food, and drinks.</summary>
public static class Refreshments
{
    private static readonly SKColor Juice = Hex("FFA733");

    /// <summary>
    /// The top spans z .8 to .94, so whatever stands on it starts at .94. The legs end at .85,
    /// inside the top, which leaves no gap.
    /// </summary>
    public static readonly Item OrangeJuice = new(2, 2, iso =>
    {
        iso.Legs(.35f, .35f, 1.3f, 1.3f, .85f, .12f, White);
        iso.Box(.15f, .15f, 1.7f, 1.7f, .8f, .14f, White, round: .12f);
        iso.OnTop(.15f, .15f, .94f, 1.7f, () => iso.Rect(30, 0, 110, 170, 0, Hex("FFD9A0")));
        // Continues the runner over the edge. It keeps the 30 to 140 span of the part on top and
        // comes to a point at 85, the middle of a face 170 wide.
        iso.OnLeft(.15f, 1.85f, .94f, 1.7f, () =>
            iso.Fill(Paths.Poly(2, 30, 0, 140, 0, 140, 34, 85, 52, 30, 34), Hex("FFD9A0")));
        Jug(iso, (.75f, .75f, .94f));
        Glass(iso, (1.45f, .65f, .94f), Juice, Coral);
        Glass(iso, (.62f, 1.45f, .94f), Juice, Mint);
        foreach (var (x, y) in new[] { (1.2f, 1.3f), (1.48f, 1.2f) })
            iso.Ball(x, y, 1.06f, .15f, Orange);
        iso.At((1.3f, 1.6f, .96f), () => Slice(iso, 8, Orange));
    });

    /// <summary>A jar with a tap, on a crate.</summary>
    public static readonly Item LemonWater = new(1, 1, iso =>
    {
        iso.Box(.1f, .1f, .8f, .8f, 0, .62f, Wood, round: .05f);
        iso.OnLeft(.1f, .9f, .62f, .8f, () =>
        {
            iso.Rect(0, 27, 80, 5, 0, DarkWood.Opacity(.7f));
            iso.At(40, 30, 0, 1.7f, () => GardenTrees.LemonFruit(iso, 1, -15));
        });
        // The jar comes before its fruit, so the slices and leaves show as if through the glass.
        // It ends at .62 + .95 = 1.57, and the lid starts at 1.55 to hide the rim.
        iso.Drum(.5f, .5f, .34f, .62f, .95f, Hex("C9F1F4"), gloss: true);
        iso.At((.5f, .5f, .75f), () =>
        {
            foreach (var (x, y) in new[] { (-9f, -8f), (9, -17), (-7, -29), (8, -37) })
                Slice(iso, 6.8f, Hex("FFE04F"), x, y);
            iso.Fill(Paths.Blob(-2, -17, -8, -21, -2, -25, 3, -20), Leaf);
            iso.Fill(Paths.Blob(4, -3, 11, -7, 12, -1), Leaf);
        });
        iso.Drum(.5f, .5f, .37f, 1.55f, .12f, White);
        iso.Ball(.5f, .5f, 1.74f, .09f, Sun);
        // The tap lies .32 from the axis along both x and y, about .45 away. That is beyond the
        // jar's radius of .34, so it sits in front of the glass.
        iso.At((.82f, .82f, .85f), () =>
        {
            iso.Shape(Paths.Rect(-5, -3, 11, 6, 2), Sun, .9f);
            iso.Shape(Paths.Rect(-2, -8, 5, 6, 2), Coral, .9f);
        });
    });

    /// <summary>Half a coconut with a straw, on its leaf.</summary>
    public static readonly Item Coconut = new(1, 1, iso =>
    {
        iso.Cast(Foot.Circle(.5f, .5f, .4f).At(0));
        iso.Facing((.5f, .5f, 0), () =>
        {
            iso.Shape(Paths.Blob(-37, 2, -12, -12, 14, -9, 37, 4, 12, 14, -14, 13), Leaf, 1);
            iso.Stroke(Leaf.Light(.7f), 1.6f, -28, 2, 0, 1, 28, 4);
            // The straw is painted before the shell, which then hides its lower end.
            iso.Stroke(Coral, 4.6f, 5, -28, 14, -62, 26, -68);
            iso.Stroke(White, 1.6f, 8, -40, 10, -46);
            iso.Shape(Paths.Blob(-25, -24, -21, -4, 0, 6, 21, -4, 25, -24, 0, -30), Hex("A87150"), 1.3f);
            foreach (var (x, y) in new[] { (-14f, -8f), (-5, -2), (7, -6), (15, -12), (-17, -16) })
                iso.Stroke(Hex("7A4C3A").Opacity(.6f), 1.6f, x, y, x + 5, y + 2);
            iso.Shape(Paths.Oval(0, -26, 25, 10), White, 1.2f);
            iso.Fill(Paths.Oval(0, -25, 18, 6.4f), Hex("D9F3F2"), Hex("F6FFFD"));
            // Repeats the lowest bit of the straw on top of the milk, so that it rises from inside
            // the shell and not from behind it.
            iso.Stroke(Coral, 4.6f, 4, -25, 6, -34);
            iso.Stroke(Wood, 2, -12, -25, -19, -50);
            iso.Shape(Paths.Blob(-38, -44, -28, -57, -12, -60, -2, -50, -20, -45), Pink, 1.1f);
            iso.Stroke(Rose, 1.6f, -20, -58, -20, -46);
            Flowers.Blossom(iso, 17, -20, 6.5f, Sun);
        });
    });

    public static readonly Item FlowerVase = new(2, 2, iso =>
    {
        iso.Drum(1, 1, .45f, 0, .1f, White);
        iso.Bar((1, 1, .1f), (1, 1, .9f), .15f, White);
        iso.Drum(1, 1, .86f, .85f, .12f, White);
        iso.Drum(1, 1, .5f, .97f, .02f, Lilac.Light(.3f));
        // The parts of the vase meet through their tapers: .17 * 1.5 is about .25, the radius at
        // which the next drum starts. Its top, 1.24 + .26 = 1.5, is where the flowers are
        // anchored.
        iso.Drum(1, 1, .17f, .99f, .25f, Sky, taper: 1.5f, gloss: true);
        iso.Drum(1, 1, .25f, 1.24f, .26f, Sky, taper: .6f, gloss: true);
        iso.At((1, 1, 1.5f), () =>
        {
            // List order is paint order, so the white tulip in the middle comes last and stands in
            // front.
            foreach (var (x, y, color) in new[] { (-24f, -27f, Lilac), (25, -25, Lilac), (-12, -42, Rose), (13, -43, Rose), (0, -27, White) })
            {
                iso.Stroke(Pine, 2.2f, 0, 3, x * .4f, y * .5f, x, y);
                iso.Fill(Paths.Blob(x * .3f, y * .3f, x * .9f, y * .35f, x * .6f, y * .6f), Leaf);
                // The x offset doubles as the angle in degrees: the flower at -24 leans 24 degrees
                // to the left, and the one at 0 stands upright.
                iso.At(x, y, x, 1, () => FlowerBeds.Tulip(iso, color));
            }
        });
    });

    /// <summary>Set for coffee and cake.</summary>
    public static readonly Item YellowRound = new(2, 2, iso =>
    {
        // Leg tops move 30 percent toward the centre at 1: a foot at .55 gets its top at 1 + (-.45
        // * .7) = .685. They end at .9, inside the top that spans .85 to 1.
        foreach (var (x, y) in new[] { (.55f, .55f), (1.5f, .5f), (.5f, 1.5f), (1.45f, 1.45f) })
            iso.Bar((x, y, 0), (1 + (x - 1) * .7f, 1 + (y - 1) * .7f, .9f), .1f, Wood);
        iso.Drum(1, 1, .96f, .85f, .15f, Sun);
        iso.Drum(1.05f, .85f, .4f, 1, .04f, White);
        iso.Drum(1.05f, .85f, .3f, 1.04f, .22f, Hex("FFE2EA"));
        // Slightly wider than the cake and starting .02 below its upper edge, so the icing covers
        // the seam.
        iso.Drum(1.05f, .85f, .31f, 1.24f, .07f, Rose);
        iso.At((1.05f, .85f, 1.42f), () => Toppings.Cherry(iso), scale: .5f);
        foreach (var (x, y) in new[] { (.5f, 1.2f), (1.3f, 1.5f) })
        {
            iso.Drum(x, y, .2f, 1, .03f, White);
            iso.Drum(x, y, .11f, 1.03f, .17f, Mint, taper: 1.3f);
            // The cup widens to .11 * 1.3 = .143 at its rim, so a disc of .12 leaves a ring of the
            // cup visible around the coffee.
            iso.Drum(x, y, .12f, 1.19f, .02f, Choco);
        }
    });

    /// <summary>With a cloth that hangs over its edges, and picnic food.</summary>
    public static readonly Item PicnicTable = new(4, 3, iso =>
    {
        // Height of the table's surface. The board hangs below it and the food is placed relative
        // to it, so changing this moves the whole setting.
        const float top = 1.2f;
        iso.Legs(.34f, .34f, 3.32f, 2.32f, top, .17f, Wood);
        iso.Box(.2f, .2f, 3.6f, 2.6f, top - .1f, .1f, White, round: .05f);
        // The cloth is three pieces that meet at the edges of the board: 3.6 by 2.6 becomes 360 by
        // 260 units. The growing shade of 0, .1 and .3 gives the faces different light.
        iso.OnTop(.2f, .2f, top, 3.6f, () => Checks(iso, 360, 260, 0));
        iso.OnLeft(.2f, 2.8f, top, 3.6f, () => Hanging(360, .1f));
        iso.OnRight(3.8f, 2.8f, top, 2.6f, () => Hanging(260, .3f));
        iso.At((1.1f, .9f, top), () => iso.At(0, -25, 0, 1, () => Gates.Basket(iso)));
        iso.Drum(2.7f, .95f, .55f, top, .05f, White);
        iso.Face(Hex("FF6B70"), (2.3f, 1.05f, top + .08f), (3.1f, .7f, top + .08f), (2.85f, 1.05f, top + .7f));
        iso.Bar((2.3f, 1.07f, top + .07f), (3.1f, .72f, top + .07f), .09f, Leaf);
        Glass(iso, (1.05f, 2.05f, top), Pink, Coral);
        Glass(iso, (3.3f, 2, top), Pink, Coral);
        iso.Drum(2, 2.05f, .5f, top, .05f, White);
        // Listed from back to front, so that nearer sandwiches overlap those behind.
        foreach (var (x, y) in new[] { (1.85f, 1.85f), (2.2f, 1.95f), (1.9f, 2.25f) })
            Snack(iso, (x, y, top + .06f));

        void Hanging(float width, float shade)
        {
            // Starts 3 units above the table's edge, so no gap shows at the fold. The checks are
            // drawn 70 high but clipped to this path, which ends at 36. The path serves three
            // calls and is disposed afterwards.
            using var cloth = Paths.Poly(3, 0, -3, width, -3, width, 36, 0, 36);
            iso.Fill(cloth, White.Shade(shade));
            iso.Inside(cloth, () => Checks(iso, width, 70, shade));
            iso.Line(cloth, Blue.Shade(.5f).Opacity(.6f), 1.6f);
        }
    });

    /// <summary>A slab on a boulder, with moss and a cup of berries.</summary>
    public static readonly Item StoneTable = new(3, 2, iso =>
    {
        var stone = Hex("D3CBD6");
        iso.Box(.5f, .5f, .7f, 1, 0, .75f, stone.Shade(.15f), round: .25f);
        iso.Box(1.8f, .5f, .7f, 1, 0, .75f, stone.Shade(.1f), round: .25f);
        // The slab spans .72 to .97. It sinks .03 into the boulders, which end at .75, and the cup
        // stands on .97.
        iso.Prism(Foot.Rect(.08f, .1f, 2.84f, 1.8f, .6f), .72f, .25f, stone, taper: .97f);
        iso.At((.75f, 1.6f, .9f), () => iso.Shape(
            Paths.Fluffy(Paths.Blob(-20, -6, 3, 4, 20, 8, 16, 17, -6, 10, -20, 3), 8, .4f), Hex("9CCB58"), .8f));
        iso.Drum(1.2f, .95f, .3f, .97f, .2f, Wood, taper: 1.25f);
        // Berries whose index divides by three are blue, such as 0, 3 and 6; the others are red.
        iso.Strew((1.2f, .95f, 1.22f), 15, 6, 8, i => iso.Shape(Paths.Oval(0, -1, 5, 5), i % 3 == 0 ? Blue : Red, .7f));
        iso.At((2.2f, 1, 1), () => FlowerBeds.Daisy(iso, 0, -4, 9, White));
        FlowerBeds.Tuft(iso, (1.5f, 1.75f, 0));
    });

    /// <summary>
    /// Builds an upright picture from the foot at (0, 0). The straw goes first, so the glass hides
    /// what lies below its rim at -22. The drink stops at -17 and leaves the top 5 units empty.
    /// </summary>
    internal static void Glass(Iso iso, Point3 foot, SKColor drink, SKColor straw) => iso.Facing(foot, () =>
    {
        iso.Stroke(straw, 2.4f, 1, -14, 6, -32, 11, -34);
        iso.Shape(Paths.Poly(2, -8, -22, 8, -22, 6, 1, -6, 1), Hex("E4F7FA"), 1);
        iso.Fill(Paths.Poly(1.5f, -6.6f, -17, 6.6f, -17, 5, 0, -5, 0), drink.Light(.2f), drink);
        iso.Stroke(SKColors.White.Opacity(.8f), 1.8f, -4, -14, -3, -4);
    });

    /// <summary>
    /// Drawn with a radius of 10 and scaled to the one asked for: 6.8 gives a scale of .68. The x
    /// and y move the centre in the caller's units.
    /// </summary>
    internal static void Slice(Pen pen, float radius, SKColor color, float x = 0, float y = 0) =>
        pen.At(x, y, 0, radius / 10, () =>
        {
            pen.Shape(Paths.Oval(0, 0, 10, 9), color, 1);
            pen.Oval(0, 0, 8, 7, Cream);
            // Six wedges, 60 degrees apart. Their tips stop 1 unit short of the centre, and at 6.4
            // they stay within the cream oval of 8 by 7.
            for (var i = 0; i < 6; i++)
                pen.At(0, 0, i * 60, 1, () => pen.Fill(Paths.Poly(1, 0, -1, 3, -6.4f, -3, -6.4f), color.Light(.15f)));
        });

    /// <summary>
    /// Weaves a check from half transparent strips, 20 wide and repeated after 40. Where a row
    /// crosses a column, the blue covers 1 - .5 * .5 = 75 percent.
    /// </summary>
    private static void Checks(Pen pen, float width, float height, float shade)
    {
        var color = Blue.Shade(shade).Opacity(.5f);
        pen.Rect(0, 0, width, height, 0, White.Shade(shade));
        // Columns are not cut at the width, so beyond its last multiple of 40 the width must leave
        // nothing or at least 20. Both 360 (0 left) and 260 (20 left) do. Rows are cut by the Min
        // below.
        for (var x = 0f; x < width; x += 40)
            pen.Rect(x, 0, 20, height, 0, color);
        for (var y = 0f; y < height; y += 40)
            pen.Rect(0, y, width, MathF.Min(20, height - y), 0, color);
    }

    /// <summary>A sandwich cut into a corner.</summary>
    private static void Snack(Iso iso, Point3 foot) => iso.Facing(foot, () =>
    {
        // The upper face comes first, then the leaf, and the front edge last, which covers part of
        // the leaf so that only a green rim shows.
        iso.Shape(Paths.Poly(3, -15, 0, 13, 3, 4, -17), Hex("F7D7A0"), 1);
        iso.Stroke(Leaf, 3, -12, 2, 12, 5);
        iso.Shape(Paths.Poly(3, -15, 3, 13, 6, 13, 11, -15, 8), Hex("E5AE6B"), 1);
    });

    /// <summary>
    /// The handle is painted first, so the body hides its ends. The juice starts at about -32 while
    /// the rim is near -50, which leaves the neck empty.
    /// </summary>
    private static void Jug(Iso iso, Point3 foot) => iso.Facing(foot, () =>
    {
        iso.Stroke(Hex("BFE6EE"), 4.4f, 14, -36, 26, -32, 25, -14, 14, -10);
        using var jug = Paths.Blob(
            -13, -46, -20, -50, -11, -52, 13, -50, 14, -38, 18, -14, 14, 2, 0, 6, -14, 2, -18, -14, -14, -36);
        iso.Shape(jug, Hex("E4F7FA"), 1.2f);
        iso.Fill(Paths.Blob(
            -13, -32, 0, -30, 13, -32, 15.5f, -14, 12, 0, 0, 3.6f, -12, 0, -15.5f, -14), Juice.Light(.25f), Juice);
        Slice(iso, 8, Orange, 1, -22);
        iso.Stroke(SKColors.White.Opacity(.8f), 2.6f, -11, -28, -12, -10);
    });
}
