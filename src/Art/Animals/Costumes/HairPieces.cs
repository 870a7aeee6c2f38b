/*
 * Supplies the head jewellery, pins, bows and bands as named entries, using the hat slot or the
 * slots of the two ears. Callbacks draw around the origin of the frame they are given, and many
 * shift or turn it first so that a group of parts moves as one. Headbands are usually painted
 * after what stands on them, to hide the feet. The two twin bows share one method and differ in
 * colours, pattern, tilt and size.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Pins, bows, bands and jewellery for the head.</summary>
public static class HairPieces
{
    public static readonly Costume[] All =
    [
        new("FlowerHeadWreath") { Hat = Wreath },
        new("GoldTiara") { Hat = Tiara },
        new("GoldEarrings") { NearEar = Earring, FarEar = Earring },
        new("Sprout") { Hat = Sprout },
        new("Leaf") { Hat = MapleLeaf },
        new("LeafPin") { NearEar = LeafPin },
        new("WhiteFlowerPin") { NearEar = Daisy },
        new("PinkFlowerPin") { FarEar = CherryBlossom },
        new("BlueRibbon")
        {
            Hat = pen => pen.At(-3, -9, -8, 1.45f, () => TwinBow(pen, Blue, Pink, () => pen.PolkaDots(White, 1.4f, 7))),
            IsLowInMiddle = true,
        },
        new("CoupleItemWithYogy")
        {
            Hat = pen => pen.At(-3, -9, 8, 1.2f, () => TwinBow(pen, Rose, Sky, () => pen.Lattice(White.Opacity(.45f), 2.4f, 8))),
            IsLowInMiddle = true,
        },
        new("BearEarsHeadband") { Hat = BearEars, IsLowInMiddle = true },
        new("Unicorn") { Hat = UnicornHorn, IsLowInMiddle = true },
        new("InCaseOfHardToFind") { Hat = Flag },
        new("FinshingNod") { Hat = FishingRod },
    ];

    private static void Wreath(Pen pen)
    {
        pen.Headband(Pine);
        foreach (var (x, y, degrees) in new[] { (-32f, 4f, -115f), (-22, -4, -30), (-7, -8, -20), (7, -8, 20), (22, -4, 30), (32, 4, 115) })
            pen.Leaf(x, y, degrees, 14, Leaf);
        // Flowers go from the sides to the middle, so the white one ends up on top.
        foreach (var (x, y, color) in new[] { (-29f, 3f, Rose), (29, 3, Coral), (-15, -3, Sun), (15, -3, Lilac), (0, -6, White) })
            pen.Flower(x, y, 9.5f, color);
    }

    private static void Tiara(Pen pen)
    {
        // The tallest point comes last, in front of its neighbours.
        foreach (var (x, height) in new[] { (-19f, 11f), (19, 11), (-11, 18), (11, 18), (0, 28) })
        {
            // The factor 1.15 leans the tips outwards: x 19 ends at 21.85, while the middle one
            // stays upright. The bead below repeats the factor to sit on the tip.
            pen.Patch(Paths.Poly(4, x * .8f - 4, 2, x - 7, height * -.4f, x * 1.15f, -height, x + 7, height * -.4f, x * .8f + 4, 2), Sun);
            pen.Bead(x * 1.15f, -height, 2.6f, White);
        }
        // The band covers the feet of the points, which end at y 2.
        pen.Patch(Paths.Ribbon(5, -24, 5, -12, 2, 0, 1, 12, 2, 24, 5), Sun);
        pen.Patch(Paths.Poly(1, 0, -18, 5, -10, 0, -2, -5, -10), Sky, () => pen.Gleam(-2, -10, 0, -14));
        foreach (var s in Paths.Sides)
            pen.Bead(12 * s, -6, 2.4f, Rose);
    }

    /// <summary>
    /// The origin moves to the stud, so ring and drop are placed by how far they hang below it.
    /// </summary>
    private static void Earring(Pen pen) => pen.At(22, 6, -12, 1, () =>
    {
        pen.Patch(Paths.Ring(0, 10, 9, 5), Sun);
        pen.Bead(0, 0, 3.8f, Sun);
        pen.Patch(Paths.Mirror(0, 17, 4.6f, 26, 3, 30, 0, 31), Sky, () => pen.Gleam(-1.5f, 25, -1.5f, 26));
    });

    private static void Sprout(Pen pen)
    {
        pen.Patch(Paths.Ribbon(4, 0, -3, 2, -14, 0, -25), Grass);
        pen.Leaf(0, -23, -68, 26, Leaf);
        pen.Leaf(0, -23, 52, 31, Grass);
        // The soil is painted after the stem and hides its foot.
        pen.Patch(Paths.Fluffy(Paths.Oval(0, -3, 10, 4), 7, .25f), Choco);
        pen.Bead(18, -34, 2.8f, Water);
    }

    private static void MapleLeaf(Pen pen) => pen.At(2, -3, -22, 1, () =>
    {
        // The outline is symmetrical about the tip at (0, -38), so a change on the left needs its
        // mirror on the right.
        using var leaf = Paths.Poly(
            2, 0, 6, -17, 8, -13, 1, -27, -10, -21, -12, -23, -23, -9, -16, -10, -29, -5, -27, 0, -38, 5, -27, 10, -29, 9, -16, 23, -23,
            21, -12, 27, -10, 13, 1, 17, 8);
        pen.Patch(leaf, Leaf, () => pen.Glow(0, -34, 26, Sun, .8f));
        // All veins leave from (0, 3), where the stalk also starts.
        foreach (var (x, y) in new[] { (-17f, -15f), (0, -28), (17, -15) })
            pen.Stroke(Pine.Shade(.2f), 1.4f, 0, 3, x, y);
        pen.Stroke(Pine.Shade(.2f), 2.6f, 0, 3, 0, 10, 3, 15);
    });

    private static void LeafPin(Pen pen)
    {
        pen.Patch(Paths.Ribbon(4, -22, 8, 4, 6), Sun);
        pen.Leaf(-8, 6, -35, 28, Grass);
        pen.Leaf(-8, 6, 30, 34, Leaf);
        pen.Bead(-12, 7, 4.2f, Red);
        pen.Bead(-5, 8, 4.8f, Red);
    }

    private static void Daisy(Pen pen)
    {
        pen.Leaf(2, 0, 110, 24, Leaf);
        // Steps of 40 degrees give nine petals. Stopping before 360 keeps the first from being
        // drawn twice.
        for (var degrees = 0; degrees < 360; degrees += 40)
            pen.At(2, -1, degrees, 1, () => pen.Patch(Paths.Oval(0, -9.5f, 3.8f, 6.5f), White));
        // Petals reach in to 3 from the middle, so the heart of 5.2 covers their inner ends.
        pen.Bead(2, -1, 5.2f, Sun);
    }

    private static void CherryBlossom(Pen pen)
    {
        pen.Flower(16, 12, 7.5f, Rose);
        // Steps of 72 degrees give five petals, each a heart pointing to the middle.
        for (var degrees = 0; degrees < 360; degrees += 72)
            pen.At(1, -1, degrees, 1, () => pen.Heart(0, -8, 7.4f, Pink));
        pen.Flower(1, -1, 5, Rose);
    }

    /// <summary>Two friends wear the same bow, each in a colour of its own.</summary>
    private static void TwinBow(Pen pen, SKColor color, SKColor heart, Action pattern)
    {
        pen.Bow(color, pattern);
        pen.Heart(0, 0, 6, heart);
    }

    private static void BearEars(Pen pen)
    {
        foreach (var s in Paths.Sides)
            pen.Patch(Paths.Fluffy(Paths.Oval(27 * s, -14, 15, 15), 9, .14f), Choco, () => pen.Oval(26 * s, -12, 8, 8, Sand));
        // The band follows the ears so that it passes in front of them.
        pen.Headband(Choco);
        pen.At(-15, -3, -18, .42f, () => pen.Bow(Sun));
    }

    private static void UnicornHorn(Pen pen)
    {
        // Locks run from the longest to the shortest, so each lies over the one outside it. Their
        // ends rise with x, from 16.4 at 22 to 12.8 at 4.
        foreach (var (x, color) in new[] { (22f, Sky), (13, Lilac), (4, Pink) })
            pen.Patch(Fur.Tube([2, -7, x, -2, x + 3, 12 + x * .2f], 6, 7, 2), color);
        pen.At(-4, 0, -8, 1, () => pen.Patch(Paths.Poly(2.5f, -10, 2, 0, -52, 10, 2), Cream, () =>
        {
            // Each stripe starts 10 above the last and climbs 8 from left to right, which suggests
            // a twist. They overrun the horn on both sides and are trimmed by it. The fifth runs
            // from -42 to -50, just below the tip at -52.
            foreach (var (i, color) in new[] { Pink, Sun, Mint, Lilac, Pink }.Index())
                pen.Stroke(color, 5.5f, -12, -2 - i * 10, 12, -10 - i * 10);
        }));
        pen.Flower(-17, 3, 7.5f, Lilac);
        pen.Flower(-4, 4, 8.5f, Rose);
        pen.At(14, -38, 12, 1, () => pen.Patch(Paths.Star(6.5f, .5f), Sun));
    }

    private static void Flag(Pen pen)
    {
        pen.Patch(Paths.Ribbon(3.4f, 0, -4, 2, -58), Wood);
        pen.Patch(Paths.Blob(3, -57, 3, -57, 20, -57, 46, -42, 46, -42, 22, -33, 3, -28, 3, -28), Red);
        // This short stroke and the dot beneath it form an exclamation mark.
        pen.Stroke(White, 4, 15, -51, 15, -44);
        pen.Oval(15, -38, 2.3f, 2.3f, White);
        pen.Bead(2, -60, 4, Sun);
        // The band comes after the pole and covers its foot.
        pen.Headband(Red);
        pen.Bead(0, -6, 5.5f, Sun);
    }

    /// <summary>The fish hangs just out of the wearer's reach.</summary>
    private static void FishingRod(Pen pen)
    {
        // The line is painted first so that rod and fish hide its ends: it starts at the rod's tip
        // and stops 2 inside the fish, whose top is at -8. Float, tail, body and line all hang at
        // x -64, so move them together.
        pen.Stroke(White, 1, -64, -38, -64, -6);
        pen.Patch(Fur.Tube([10, -4, -8, -30, -36, -44, -64, -39], 3.2f, 2.2f, 1.4f), Wood);
        pen.Headband(Blue);
        pen.Bead(4, -11, 6, Steel);
        pen.Bead(-64, -23, 3.8f, Red);
        // The tail starts at 14 and the body, painted over it, reaches 18, so they overlap.
        pen.Patch(Paths.Poly(2, -64, 14, -56, 27, -64, 24, -72, 27), Blue);
        pen.Patch(Paths.Oval(-64, 5, 8, 13), Sky, () => pen.Stroke(Blue, 1.4f, -72, 3, -64, 6, -56, 3));
        pen.Oval(-66, -1, 1.7f, 1.7f, Night);
    }
}
