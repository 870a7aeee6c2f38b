/*
 * Supplies costumes for the face: glasses for the eyes, blush for the cheeks, and things held in
 * the mouth. Each entry stores callbacks that draw when given a pen. The glasses differ only in
 * frame colour, lens shape and optional tint, and share one method for the rest. The mouth pieces
 * are laid out around the origin, with a small turn added by the entry where they should slant.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Glasses, make-up, and what is carried in the mouth.</summary>
public static class FacePieces
{
    public static readonly Costume[] All =
    [
        new("RoundGlasses") { Eyes = pen => Glasses(pen, Sun, s => Paths.Oval(20 * s, 0, 14, 14)) },
        new("SquareGlasses") { Eyes = pen => Glasses(pen, Hex("4FD0C8"), s => Paths.Rect(21 * s - 15, -11, 30, 23, 4)) },
        new("HeartSunglasses") { Eyes = pen => Glasses(pen, Red, s => Sewing.HeartShape(21 * s, 1, 17), Hex("A8386A")) },
        new("PinkSunglasses")
        {
            Eyes = pen => Glasses(
                pen, Rose, s => Paths.Blob(7 * s, -7, 20 * s, -10, 37 * s, -13, 34 * s, 3, 22 * s, 11, 10 * s, 6), Hex("7A4B7E")),
        },
        new("PinkBlush") { Face = Blush },
        new("TreeBranch") { Mouth = pen => pen.At(0, 0, 3, 1, () => Stick(pen)) },
        new("Dango") { Mouth = pen => pen.At(0, 0, 6, 1, () => Dumplings(pen)) },
        new("AFlower") { Mouth = Tulip },
    ];

    /// <summary>
    /// The lens function is called for each side and pass, and each path is disposed after use, so
    /// it must return a new path every time.
    /// </summary>
    private static void Glasses(Pen pen, SKColor frame, Func<int, SKPath> lensOf, SKColor? tint = null)
    {
        // A darker line below makes a pale frame stand out from fur and paper.
        foreach (var (color, wider) in new[] { (frame.Line(), 1.8f), (frame, 0) })
        {
            pen.Stroke(color, 2.8f + wider, -8, -2, 0, -5, 8, -2);
            foreach (var s in Paths.Sides)
            {
                pen.Stroke(color, 2.8f + wider, 35 * s, -4, 43 * s, -7);
                using var lens = lensOf(s);
                // The tint belongs to the wider first pass only. It is thus laid once, beneath
                // both outlines.
                if (wider > 0 && tint is { } glass)
                    pen.Shape(lens, glass);
                pen.Line(lens, color, 3.2f + wider);
            }
        }
        // Clear lenses get no gleam.
        if (tint == null)
            return;
        foreach (var s in Paths.Sides)
            pen.Gleam(20 * s - 8, 0, 20 * s - 4, -5);
    }

    private static void Blush(Pen pen)
    {
        foreach (var s in Paths.Sides)
        {
            pen.Shape(Sewing.HeartShape(31 * s, 2, 9.5f), Hex("FF8FAB"));
            foreach (var x in new[] { -4f, 0, 4 })
                pen.Stroke(White, 1.3f, 31 * s + x + 1, -1, 31 * s + x - 1, 3);
        }
    }

    private static void Stick(Pen pen)
    {
        pen.Leaf(51, -10, 40, 18, Leaf);
        pen.Leaf(40, 4, 140, 14, Grass);
        // Four points share three thicknesses, so the thicknesses are spread along the tube rather
        // than matched to points. The side twig is joined on to give both a single outline.
        using var stick = Fur.Tube([-50, 2, -20, 0, 16, 1, 54, 3], 4.6f, 4, 3).With(Fur.Tube([34, 2, 44, -3, 51, -11], 3, 1.8f));
        pen.Patch(stick, DarkWood, () =>
        {
            pen.Stroke(Choco, 1.2f, -38, 1, -22, -1);
            pen.Stroke(Choco, 1.2f, 4, 2, 22, 2);
        });
        pen.Patch(Paths.Oval(-52, 2, 2.8f, 4.4f), Sand);
    }

    private static void Dumplings(Pen pen)
    {
        pen.Patch(Paths.Ribbon(3, -14, 0, 76, 0), Sand);
        // Centres are 18 apart, less than twice 10.5, so each dumpling overlaps the one before it.
        foreach (var (x, color) in new[] { (25f, Hex("A9D67F")), (43, White), (61, Pink) })
            pen.Bead(x, 0, 10.5f, color);
    }

    private static void Tulip(Pen pen)
    {
        pen.Leaf(22, 0, 115, 20, Leaf);
        pen.Patch(Paths.Ribbon(3, -22, 3, 0, 0, 24, -1, 44, -9), Pine);
        // The origin moves to the tip of the stem, so the flower can be drawn upright and leaned
        // by 55 degrees as a whole.
        pen.At(44, -9, 55, 1, () =>
        {
            pen.Patch(Paths.Mirror(0, -25, 7, -16, 6, -4, 0, 0), Red.Shade(.15f));
            foreach (var s in Paths.Sides)
                pen.Patch(Paths.Blob(-2 * s, 1, 9 * s, -2, 13 * s, -12, 11 * s, -24, 2 * s, -15), Coral);
        });
    }
}
