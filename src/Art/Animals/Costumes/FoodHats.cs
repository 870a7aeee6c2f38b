/*
 * Supplies the food hats as named entries, each with one callback that draws the whole hat. The
 * hats are built around the origin, with negative y pointing up from the head. Parts that stick
 * out, such as stems and wafers, are painted first so that the body of the hat hides their lower
 * ends. Rims and cuffs mostly come last, to cover the lower edge.
 */
using static Art.Tone;

namespace Art;

/// <summary>Hats in the shape of something to eat.</summary>
public static class FoodHats
{
    public static readonly Costume[] All =
    [
        new("CheeseHeadBand") { Hat = Cheese },
        new("StrawberryIcecreamHat") { Hat = StrawberryScoop },
        new("MeltingIcecream") { Hat = DroppedCone, IsLowInMiddle = true },
        new("PeanutHat") { Hat = Peanut },
        new("AcornHat") { Hat = Acorn },
        new("MelonHat") { Hat = Melon },
        new("WatermelonHat") { Hat = Watermelon },
    ];

    private static void Cheese(Pen pen)
    {
        pen.Headband(Coral);
        // The paler top and the front share the edge from (-25, -17) to (24, -25). Change those
        // points in both shapes, or a gap opens.
        pen.Patch(Paths.Poly(2, -25, -17, 9, -38, 24, -25), Sun.Light(.5f), () => pen.Oval(8, -29, 4.5f, 2.2f, Sun.Shade(.15f)));
        pen.Patch(Paths.Poly(2, -25, -17, 24, -25, 24, -3, -25, -2), Sun, () =>
            BodyMarks.Dots(pen, Hex("E89B32"), (-15, -10, 3), (-2, -4, 4.2f), (7, -15, 4), (23, -11, 4.6f), (-5, -16, 1.8f)));
    }

    private static void StrawberryScoop(Pen pen)
    {
        pen.Patch(Paths.Rect(8, -50, 7, 32, 2), Wood, () => pen.Stripes(Choco, 2.4f, 7, 0));
        pen.Patch(Sewing.Dome(27, 27), Pink, () =>
        {
            // The turn is derived from x, so the sprinkles look scattered but stay the same at
            // every drawing: x -15 gives -135 degrees, x 9 gives 81.
            foreach (var (x, y, color) in new[] { (-15f, -9f, White), (-4, -15, Sky), (9, -12, Sun), (17, -5, White), (-2, -5, Red) })
                pen.At(x, y, x * 9, 1, () => pen.Stroke(color, 2.2f, -2, 0, 2, 0));
        });
        pen.Patch(Paths.Fluffy(Paths.Rect(-30, 0, 60, 9, 4.5f), 11, .34f), Pink.Light(.3f));
        pen.At(-4, -31, -14, 1, () =>
        {
            pen.Patch(Paths.Mirror(0, -10, 9, -8, 10, 1, 4, 10, 0, 12), Red, () => pen.PolkaDots(Cream, .9f, 6));
            // The upright leaf comes last, to lie over the two at its sides.
            foreach (var degrees in new[] { -70f, 70, 0 })
                pen.Leaf(0, -8, degrees, 10, Leaf);
        });
    }

    private static void DroppedCone(Pen pen)
    {
        // The cone stands on its opening, with the tip at -46. It is painted before the scoop,
        // which then covers the rim.
        pen.At(5, -17, 17, 1, () =>
        {
            pen.Patch(Paths.Poly(3, -16, 0, 0, -46, 16, 0), Hex("F0BC72"), () => pen.Lattice(Hex("C98A48"), 1.2f, 9));
            pen.Patch(Paths.Rect(-18, -7, 36, 8, 3), Hex("F6CF8E"));
        });
        using var scoop = Paths.Blob(
            -33, 5, -24, -9, -12, -19, 8, -20, 23, -10, 33, 4, 32, 17, 26, 18, 24, 9, 17, 8, 14, 13, 8, 12, 5, 7, -2, 9, -4, 21, -11, 21,
            -13, 9, -20, 8, -23, 14, -30, 13);
        pen.Patch(scoop, Mint, () => BodyMarks.Dots(pen, Choco, (-18, 0, 1.8f), (-3, -9, 2), (12, -3, 1.8f), (24, 2, 1.5f), (-6, 3, 1.4f)));
        pen.Gleam(-20, -7, -12, -13);
    }

    /// <summary>A peanut in its shell, tilted on a headband, with a smile and two leaves.</summary>
    private static void Peanut(Pen pen)
    {
        var (shell, grain) = (Hex("EFC382"), Hex("C08A48"));
        pen.Headband(Pine);
        pen.Leaf(-6, -4, -62, 20, Leaf);
        pen.Leaf(6, -4, 74, 18, Leaf);
        pen.At(0, -2, 16, 1, () =>
        {
            pen.Patch(Paths.Mirror(0, -54, 10, -50, 13, -40, 9, -29, 15, -18, 14, -5, 0, 2), shell, () =>
            {
                // The grain is held to y -34 and below, which leaves the upper half of the shell
                // plain for the face around -42.
                pen.Inside(Paths.Rect(-20, -34, 40, 40, 0), () => pen.Lattice(grain.Opacity(.7f), .9f, 7));
                pen.Stroke(grain, 1.1f, -6, -49, -2, -51, 3, -50);
            });
            BodyMarks.Dots(pen, Night, (-4.5f, -42, 1.4f), (4.5f, -42, 1.4f));
            pen.Stroke(Night, 1.1f, -2.5f, -38.5f, 0, -37, 2.5f, -38.5f);
        });
    }

    private static void Acorn(Pen pen)
    {
        pen.Leaf(3, -28, 72, 24, Orange);
        pen.Patch(Paths.Ribbon(6, 0, -20, 1, -31, -4, -39), Choco);
        // Each scale is one small curve about the origin, repeated over the cap and trimmed by the
        // dome.
        pen.Patch(Sewing.Dome(32, 25), DarkWood, () =>
            pen.Repeat(9, () => pen.Stroke(Wood, 1.5f, -4, -2, -2.5f, 1.5f, 0, 3, 2.5f, 1.5f, 4, -2)));
        pen.Patch(Sewing.Cuff(31, 7), Wood);
    }

    private static void Melon(Pen pen)
    {
        // The stalk starts at -28, so the dome painted next hides its foot.
        pen.Patch(Paths.Ribbon(4.5f, 0, -28, 0, -41).With(Paths.Ribbon(4.5f, -12, -44, 0, -42, 13, -41)), Pine);
        pen.Patch(Sewing.Dome(40, 33), Hex("B5D982"), () => pen.Lattice(Cream, 1.5f, 11));
        pen.Patch(Sewing.Cuff(38, 8), Hex("FFB877"));
    }

    private static void Watermelon(Pen pen)
    {
        pen.Stroke(Pine, 2.6f, 0, -30, 1, -40, 8, -45, 12, -40, 8, -37);
        pen.Patch(Sewing.Dome(40, 33), Hex("6CC468"), () =>
        {
            // The factors on x spread each stripe from crown to rim, and the shifts of 2 make it
            // waver. For x 30 it passes 4.5, 16, 23, 26.5, 32 and 30.
            foreach (var x in new[] { -30f, -11, 11, 30 })
                pen.Stroke(Hex("2F7A4C"), 5, x * .15f, -34, x * .6f - 2, -25, x * .7f + 2, -18, x * .95f - 2, -10, x + 2, -2, x, 6);
        });
        // The upper edge is straight at y 4. The lower edge alternates between deep and shallow
        // points, which makes the bitten zigzag.
        using var flesh = Paths.Poly(2, -40, 4, 40, 4, 39, 17, 29, 13, 20, 20, 10, 15, 0, 21, -10, 15, -20, 20, -29, 13, -39, 17);
        pen.Patch(flesh, Red, () =>
            BodyMarks.Dots(pen, Night, (-20, 14, 1.5f), (0, 15, 1.5f), (20, 14, 1.5f), (-35, 11, 1.4f), (35, 11, 1.4f)));
        // The pale rind goes last, over the join between skin and flesh.
        pen.Patch(Sewing.Cuff(39, 4.5f), Cream);
    }
}
