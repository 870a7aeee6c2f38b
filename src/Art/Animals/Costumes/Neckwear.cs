/*
 * Draws what an animal wears around its neck. In All, a Neckband or Neck delegate paints the band,
 * usually with Collar or Beads, and Chest paints what hangs at the front. The Chest drawings are
 * laid out around (0, 0), the knot or fastening, and grow downwards with positive y. Within a
 * method, fringes, limbs and loops come before the knot or body that covers their inner ends, so
 * reordering the calls would expose them.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Scarves, bows, necklaces and what hangs from them.</summary>
public static class Neckwear
{
    public static readonly Costume[] All =
    [
        new("RedScarf") { Neckband = pen => pen.Collar(Red, 13), Chest = KnottedScarf },
        new("YellowScarf") { Neckband = pen => pen.Collar(Sun, 9), Chest = Neckerchief },
        new("PinkMuffler") { Neck = pen => pen.Collar(Rose, 18, () => pen.Knit(Pink)), Chest = MufflerEnds },
        new("RedRibbon") { Neckband = pen => pen.Collar(White, 7), Chest = LaceBow },
        new("ChristmasBowTie1") { Neckband = pen => pen.Collar(White, 7), Chest = RedBowTie },
        new("ChristmasBowTie2") { Neckband = pen => pen.Collar(Red, 6), Chest = GreenBowTie },
        new("CollarBell") { Neckband = pen => pen.Collar(Red, 8, () => pen.PolkaDots(Sun, 1, 8)), Chest = Bell },
        new("LittlePearlNecklace") { Neckband = pen => Beads(pen, White, 3.5f), Chest = pen => pen.Heart(0, 9, 8, Rose) },
        new("GoldNecklace") { Neckband = pen => Beads(pen, Sun, 3.2f), Chest = Pendant },
        new("IamSorryNote") { Neckband = pen => pen.Collar(Wood, 3), Chest = pen => pen.At(0, 2, -6, 1, () => Note(pen)) },
        new("TeddyBear") { Neckband = pen => pen.Collar(Sky, 6), Chest = pen => pen.At(0, 7, -10, 1.1f, () => Teddy(pen)) },
    ];

    private static void KnottedScarf(Pen pen)
    {
        pen.Patch(Paths.Poly(4, 8, 0, 20, -2, 26, 22, 12, 25), Red.Shade(.12f), () => pen.Stroke(Cream, 2.5f, 10, 18, 26, 15));
        // The knot covers the top of the scarf's end, which starts at (8, 0).
        pen.Patch(Paths.Oval(13, 0, 7, 7), Red.Light(.1f));
    }

    private static void Neckerchief(Pen pen) => pen.Patch(Paths.Poly(4, -24, -7, 0, -3, 24, -7, 0, 24), Sun, () =>
    {
        // The top side of this triangle, at y = -12, lies above the cloth's edge at -7 and is
        // clipped, so only the two slanting sides show as a border.
        pen.Line(Paths.Poly(3, -23, -12, 23, -12, 0, 17), White, 1.4f);
        pen.At(0, 4, 0, 1, () => pen.Fill(Paths.Star(5, .5f), Orange));
    });

    private static void MufflerEnds(Pen pen)
    {
        // The longer end comes second and so lies over the shorter one.
        foreach (var (x, degrees, length) in new[] { (17f, -20f, 20f), (9, 4, 27) })
        {
            pen.At(x, -2, degrees, 1, () =>
            {
                foreach (var fringe in new[] { -5f, 0, 5 })
                    pen.Stroke(White, 2.6f, fringe, length, fringe, length + 5);
                // Covers the upper ends of the fringe. The stripes are counted from length - 3, so
                // the lowest one keeps the same distance from the fringe on both ends.
                pen.Patch(Paths.Rect(-7.5f, 0, 15, length, 3), Rose, () => pen.Stripes(White, 3, 9, length - 3));
            });
        }
    }

    private static void LaceBow(Pen pen)
    {
        pen.Patch(Paths.Fluffy(Paths.Oval(0, 2, 23, 12), 7, .4f), White);
        pen.Bow(Hex("E5404F"));
    }

    /// <summary>
    /// Draws just the two wings, which meet in a joint from y = -2 to 4. The caller must cover it
    /// afterwards: RedBowTie with a knot from -4 to 6, GreenBowTie with three beads.
    /// </summary>
    private static void BowTie(Pen pen, SKColor color, Action pattern)
    {
        foreach (var s in Paths.Sides)
            pen.Patch(Paths.Poly(4, 0, -2, 21 * s, -10, 21 * s, 13, 0, 4), color, pattern);
    }

    private static void RedBowTie(Pen pen)
    {
        BowTie(pen, Red, () => pen.PolkaDots(White, 1.5f, 7));
        pen.Patch(Paths.Rect(-4.5f, -4, 9, 10, 3), Sun);
    }

    private static void GreenBowTie(Pen pen)
    {
        BowTie(pen, Pine, () => pen.Lattice(Sun.Opacity(.7f), 1.1f, 9));
        foreach (var (x, y) in new[] { (-3f, 3f), (3, 3), (0, -2) })
            pen.Bead(x, y, 3.4f, Red);
    }

    private static void Bell(Pen pen)
    {
        pen.Bead(0, 7, 9.5f, Sun);
        pen.Stroke(Sun.Line(), 1.2f, -9, 5, 0, 7, 9, 5);
        // The slit stops at y = 16, just inside the bell's lower edge at 16.5.
        pen.Stroke(Ink, 1.5f, 0, 11, 0, 16);
        pen.Oval(0, 11, 2, 2, Ink);
    }

    private static void Beads(Pen pen, SKColor color, float radius)
    {
        // Nine beads hang on a parabola, from (0, 10) in the middle to (22.4, -2) at the ends.
        // They are 5.6 apart in x, less than their diameter of 7 or 6.4, so in the middle each
        // overlaps the one before it.
        for (var i = -4; i <= 4; i++)
            pen.Bead(i * 5.6f, 10 - i * i * .75f, radius, color);
    }

    private static void Pendant(Pen pen)
    {
        pen.Patch(Paths.Petals(0, 11, 11, 10, .25f), Sun);
        pen.Bead(0, 11, 5.6f, Sky);
    }

    /// <summary>A sad face, a scribbled apology and a paw print for a signature.</summary>
    private static void Note(Pen pen)
    {
        pen.Patch(Paths.Rect(-23, -2, 46, 30, 2.5f), White);
        pen.Line(Paths.Oval(-11, 13, 8, 8), Blue, 1.4f);
        BodyMarks.Dots(pen, Blue, (-14, 11, 1.1f), (-8, 11, 1.1f));
        pen.Stroke(Blue, 1.3f, -14, 17, -11, 15, -8, 17);
        foreach (var y in new[] { 7f, 13 })
            pen.Stroke(Night, 1.3f, 2, y, 5, y - 2, 7, y + 1, 11, y - 2, 14, y + 1, 18, y - 1);
        // The scale of .11 shrinks the paw motif to the size of a signature.
        pen.At(13, 21, 15, .11f, () => Motifs.Paw(pen, Coral));
        foreach (var s in Paths.Sides)
            pen.Stroke(Wood, 2, 17 * s, 1, 19 * s, -8);
    }

    private static void Teddy(Pen pen)
    {
        var plush = Hex("EDBF84");
        // Ears, arms and legs go first so that the belly and head hide where they join. The small
        // bow at the end covers the neck, where the head ends at y = 11 and overlaps the belly.
        foreach (var s in Paths.Sides)
        {
            pen.Patch(Paths.Oval(9 * s, -7, 4.6f, 4.6f), plush, () => pen.Oval(9 * s, -7, 2.2f, 2.2f, Pink));
            pen.Patch(Paths.Ribbon(6.5f, 5 * s, 12, 13 * s, 15), plush);
            pen.Patch(Paths.Ribbon(7, 4 * s, 21, 8 * s, 27), plush);
        }
        pen.Patch(Paths.Oval(0, 17, 8.5f, 9), plush);
        pen.Patch(Paths.Oval(0, 1, 11.5f, 10), plush, () => pen.Oval(0, 4.5f, 5, 4, Cream));
        BodyMarks.Dots(pen, Night, (-5, 0, 1.4f), (5, 0, 1.4f), (0, 3.4f, 1.6f));
        pen.At(0, 12, 0, .34f, () => pen.Bow(Red));
    }
}
