/*
 * Paints headgear as stacks of vector shapes on a pen that the caller supplies. All ties a costume
 * name to a delegate in the Hat or Cap slot, so building the table draws nothing. The methods work
 * back to front: a later patch hides the edges and roots of an earlier one, which makes the order
 * of calls part of the picture. Patch clips a pattern to its shape and draws the seam last, so
 * bands, stripes and stitches can run past the outline. Coordinates are local and y grows
 * downwards, so the top of a hat has negative y.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Hats and caps.</summary>
public static class Hats
{
    /// <summary>
    /// Entries that need a shift, tilt or scale wrap their method in At; the others pass the method
    /// itself and use its coordinates as they stand.
    /// </summary>
    public static readonly Costume[] All =
    [
        new("LittleStrawHat") { Hat = pen => pen.At(0, -2, -6, .85f, () => StrawHat(pen)) },
        new("RedBeret") { Cap = pen => pen.At(-4, 1, -9, 1, () => Beret(pen)) },
        new("IceCreamShopHat") { Cap = pen => pen.At(0, 1, -6, 1, () => PaperHat(pen)) },
        new("PrinceCrown") { Hat = Crown },
        new("WitchHat") { Hat = WitchHat },
        new("NeswboyCap") { Hat = NewsboyCap },
        new("BonnetHat") { Hat = Bonnet },
        new("MultiColorCap") { Hat = PropellerCap },
        new("PinkWinterHat") { Hat = Beanie },
        new("LittleCrochetHat") { Hat = CrochetHat },
        new("PolkaDotBandana") { Hat = Bandana },
    ];

    private static void StrawHat(Pen pen)
    {
        pen.Patch(Paths.Oval(0, 2, 52, 13), Hex("F3CC78"), () => pen.Line(Paths.Oval(0, 1, 42, 9), Hex("D9A653"), 1.2f));
        pen.Patch(Paths.Blob(-28, 0, -26, -22, -13, -32, 13, -32, 26, -22, 28, 0, 0, 6), Hex("F8D88C"), () =>
        {
            pen.Stripes(Hex("D9A653").Opacity(.5f), 1.3f, 6, 0);
            // The band ends at x = 32, beyond the crown's 28, so that the clip cuts it flush with
            // the edge. It comes after the stripes to cover them.
            pen.Stroke(Coral, 8, -32, -5, 0, 1, 32, -5);
        });
        pen.Flower(20, -5, 10, Sun, petals: 9);
    }

    private static void Beret(Pen pen)
    {
        // The stalk starts at y = -20, below the beret's top at -23, so the body drawn next hides
        // its root.
        pen.Stroke(Red.Shade(.4f), 4, 0, -20, 2, -27);
        pen.Patch(Paths.Blob(-38, -6, -26, -19, 2, -23, 30, -17, 40, -4, 26, 4, 0, 6, -28, 3), Red);
        pen.Patch(Paths.Blob(-26, 1, 0, 4, 26, 1, 25, 7, 0, 10, -25, 7), Red.Shade(.25f));
        pen.Bead(20, -6, 3.2f, Sun);
    }

    private static void PaperHat(Pen pen)
    {
        pen.Patch(Paths.Blob(-24, -19, -8, -31, 12, -32, 27, -19, 0, -10), Stone.Light(.4f));
        using var side = Paths.Build(path =>
        {
            path.MoveTo(-31, 2);
            path.QuadTo(-32, -12, -27, -23);
            path.QuadTo(0, -28, 28, -22);
            path.QuadTo(32, -11, 31, 2);
            path.QuadTo(0, 15, -31, 2);
            path.Close();
        });
        pen.Patch(side, White, () =>
        {
            // At the middle this band spans y = 1 to 11, but the side's lower curve ends there at
            // 8.5; the clip trims the band to that edge.
            pen.Line(Sewing.Around(6), Coral, 10);
            pen.Line(Sewing.Around(-2), Mint, 1.6f);
            pen.Soft(Paths.Oval(33, -8, 8, 24), Ink.Opacity(.14f), 3);
        });
        pen.Patch(Paths.Poly(1, -4.5f, -14, 4.5f, -14, 0, -4), Wood);
        pen.Bobble(0, -17, 4.6f, Pink);
    }

    private static void Crown(Pen pen)
    {
        pen.Patch(Sewing.Dome(20, 22), Hex("D9526C"));
        pen.Patch(Paths.Poly(2, -22, 4, -27, -24, -13, -10, 0, -30, 13, -10, 27, -24, 22, 4), Sun);
        foreach (var (x, y, color) in new[] { (-27f, -25f, Sky), (0, -31, Coral), (27, -25, Sky), (0, -9, Coral) })
            pen.Bead(x, y, 3.8f, color);
        // The dots sit lower in the middle, 8 against 6, to follow the sag of the cuff.
        pen.Patch(Sewing.Cuff(21, 8), White, () => BodyMarks.Dots(pen, Night, (-14, 6, 1.3f), (0, 8, 1.3f), (14, 6, 1.3f)));
    }

    private static void WitchHat(Pen pen)
    {
        pen.Patch(Paths.Oval(0, 2, 50, 12), Hex("7A62B4"));
        pen.Patch(Paths.Poly(7, -27, 3, -12, -38, 6, -58, 34, -46, 13, -40, 27, 3, 0, 7), Hex("8D74C8"), () =>
        {
            pen.Stroke(Orange, 8, -30, -4, 0, 1, 30, -4);
            BodyMarks.Dots(pen, Sun, (-8, -18, 1.6f), (9, -24, 2), (-1, -37, 1.6f));
        });
        pen.Patch(Paths.Rect(-5, -5, 10, 10, 2), Sun, () => pen.Rect(-2, -2, 4, 4, 1, Orange.Shade(.3f)));
        pen.At(32, -39, 10, 1, () => pen.Patch(Paths.Star(6.5f, .5f), Sun));
    }

    private static void NewsboyCap(Pen pen)
    {
        var tweed = Hex("7FA08A");
        pen.Patch(Paths.Blob(-36, -2, -27, -18, 0, -25, 30, -19, 42, -3, 30, 7, 0, 7, -28, 6), tweed, () =>
        {
            pen.Lattice(Cream.Opacity(.3f), 1.2f, 8);
            // The seams fan out from one point under the button: x = 20 runs from (2, -24) through
            // (16, -12) to (20, 6).
            foreach (var x in new[] { -26f, -6, 20 })
                pen.Stroke(tweed.Shade(.5f), 1.3f, 2, -24, x * .8f, -12, x, 6);
        });
        pen.Patch(Paths.Blob(-38, 11, -27, 2, -4, 1, 20, 5, 4, 12, -20, 15), tweed.Shade(.35f));
        pen.Bead(2, -25, 4, Choco);
    }

    private static void Bonnet(Pen pen)
    {
        using var face = Paths.Oval(0, 26, 36, 24);
        // Cuts the face opening out of a brim and drops what lies below y = 16, which leaves an
        // arch with two short legs. Both brims go through it, so the white frill and the blue
        // cloth share one opening. It captures face, which must stay undisposed until the last
        // call.
        SKPath Arch(SKPath brim) => brim.Op(face, SKPathOp.Difference).Op(Paths.Rect(-60, -60, 120, 76, 0), SKPathOp.Intersect);
        pen.Patch(Arch(Paths.Petals(0, 12, 47, 18, .14f)), White);
        pen.Patch(Arch(Paths.Oval(0, 12, 39, 39)), Sky.Light(.3f), () =>
        {
            // Nine pleats radiate from (0, 14). The outer ones start inside the face opening, at x
            // = 14 for 80 degrees, and the arch's clip removes that part.
            for (var degrees = -80; degrees <= 80; degrees += 20)
                pen.At(0, 14, degrees, 1, () => pen.Stroke(Blue.Opacity(.6f), 1.2f, 0, -14, 0, -36));
        });
        pen.Patch(Paths.Ribbon(5, -33, 14, -20, 4, 0, 0, 20, 4, 33, 14), Blue);
        pen.At(-35, 14, 20, .5f, () => pen.Bow(Blue));
        pen.Leaf(27, 3, 10, 16, Leaf);
        pen.Flower(31, 8, 9, Pink);
        pen.Flower(20, -1, 6.5f, White);
    }

    private static void PropellerCap(Pen pen)
    {
        // The rod goes first: the dome peaks near y = -24 and covers its foot at -22.
        pen.Stroke(Steel, 2.6f, 0, -22, 0, -33);
        foreach (var (s, color) in new[] { (-1, Red), (1, Blue) })
            pen.Patch(Paths.Blob(0, -34, 12 * s, -39, 21 * s, -35, 12 * s, -31), color);
        pen.Bead(0, -34, 3.2f, Sun);
        pen.Patch(Sewing.Dome(29, 25), Red, () =>
        {
            // Each fill covers everything right of its seam, so the seams must run from left to
            // right. Sun starts at -19 and is overpainted by Leaf from -4 on; the red of the dome
            // remains as the first panel.
            foreach (var (x, color) in new[] { (-19f, Sun), (-4, Leaf), (13, Sky), (25, Lilac) })
                pen.Fill(Paths.Blob(0, -25, 0, -25, x * .8f, -10, x, 12, x, 12, 50, 12, 40, -30), color);
        });
        pen.Patch(Paths.Blob(-40, 11, -27, 3, -4, 3, 18, 7, 0, 13, -24, 16), Blue);
    }

    private static void Beanie(Pen pen)
    {
        // Drawn before the dome, whose top at about y = -32 hides the lower part of the bobble.
        pen.Bobble(2, -38, 10, White);
        pen.Patch(Sewing.Dome(31, 33), Hex("F2709C"), () =>
        {
            pen.Knit(Pink.Opacity(.6f));
            foreach (var x in new[] { -17f, 0, 17 })
                pen.Fill(Sewing.HeartShape(x, -10, 5.5f), White);
        });
        pen.Patch(Sewing.Cuff(30, 12), White, () => pen.Ribs(Pink, -4, 16));
    }

    private static void CrochetHat(Pen pen)
    {
        pen.Patch(Paths.Fluffy(Paths.Oval(0, 4, 33, 8), 9, .36f), Cream, () => pen.PolkaDots(Clay, 1, 6));
        pen.Patch(Sewing.Dome(24, 24), Lilac, () =>
        {
            pen.Stroke(Mint, 6, -26, -11, 0, -8, 26, -11);
            pen.Stroke(Sun, 5, -26, 2, 0, 6, 26, 2);
            // Knitted last so that the stitches also cross the two stripes; on the Beanie the
            // hearts come after the knit and stay plain.
            pen.Knit(White.Opacity(.75f));
        });
        pen.Flower(17, -2, 8.5f, Coral, petals: 6);
    }

    private static void Bandana(Pen pen)
    {
        var navy = Hex("4F74B8");
        // The dots are laid out around the pen's current origin, so on the tails they turn with
        // the cloth.
        void Dots() => pen.PolkaDots(White, 2.2f, 10);
        foreach (var degrees in new[] { -25f, 35 })
            pen.At(35, 10, degrees, 1, () => pen.Patch(Paths.Blob(0, 0, 11, -6, 24, 0, 11, 6), navy, Dots));
        pen.Patch(Paths.Blob(-37, 13, -30, -3, -14, -12, 12, -12, 30, -3, 37, 13, 20, 11, 0, 10, -20, 11), navy, Dots);
        pen.Patch(Paths.Oval(36, 10, 5, 5.5f), navy.Light(.15f));
    }
}
