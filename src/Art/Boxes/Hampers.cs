/*
 * Draws closed and opened boxes by painting flat layers from back to front, so the order of the
 * calls decides what lies inside, in front or behind. A box with contents paints its back parts
 * first, then Heap, then the front that covers the lower ends of the things. The two lists of
 * skins keep the same order, so that one index gives the same box closed and opened; a new skin
 * needs an entry at the same place in both.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The icons of the boxes that are opened with a spin, each about 100 wide around (0, 0).</summary>
public static class Hampers
{
    private const float Line = 1.6f;

    /// <summary>What a picnic box can look like.</summary>
    public static IReadOnlyList<Action<Pen>> PicnicSkins { get; } =
    [
        Picnic, static pen => Bundle(pen, Sky), static pen => Present(pen, Rose, Cream),
        static pen => Bundle(pen, Coral), static pen => Present(pen, Sun, Lilac),
    ];

    /// <summary>The same boxes once something has been taken out of them.</summary>
    public static IReadOnlyList<Action<Pen>> OpenedPicnicSkins { get; } =
    [
        OpenedPicnic, static pen => OpenedBundle(pen, Sky), static pen => OpenedPresent(pen, Rose, Cream),
        static pen => OpenedBundle(pen, Coral), static pen => OpenedPresent(pen, Sun, Lilac),
    ];

    /// <summary>
    /// The handle is painted twice, 8 wide in a dark tone and 5 wide in a light one, which leaves
    /// an outline of 1.5 on both sides. The basket comes after the heap and the cloth after the
    /// basket, as each has to overlap the one before.
    /// </summary>
    public static void Picnic(Pen pen)
    {
        Shadow(pen);
        using var handle = Paths.Curve(false, -33, 2, -28, -30, 0, -45, 28, -30, 33, 2);
        pen.Line(handle, Wood.Line(), 8);
        pen.Line(handle, Wood.Light(.15f), 5);
        Heap(pen, (Currency.Flyer, -21, -12, -18, .4f), (Icons.Chair, 2, -14, 4, .48f), (Currency.Coin, 25, -6, 14, .3f));
        pen.At(0, 0, 0, .3f, () => new Brush(pen.Canvas).Basket(0, -4, 146, 126));
        Cloth(pen, Coral);
        pen.At(22, -26, 35, .34f, () => Icons.Bow(pen, Coral, 4.5f));
    }

    /// <summary>An empty parcel. Its flaps stand out on both sides, so that it looks opened also where it is small.</summary>
    public static void EmptyParcel(Pen pen)
    {
        // More than twice the width of the other boxes' outlines, so that the parcel stays
        // readable where it is small.
        const float line = 3.4f;
        pen.Shape(Paths.Poly(3, -30, 4, -22, -14, 22, -14, 30, 4), Coral.Shade(1).Mix(Ink, .45f), line);
        // The flaps reach out to x = 54 on both sides, 22 beyond the box. The front is painted
        // after them and covers their hinges.
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Poly(4, side * 30, 4, side * 54, -6, side * 46, -26, side * 22, -14), Coral.Light(.35f), line);
        pen.Panel(-32, 2, 64, 38, 6, Coral, line);
        pen.Rect(-7, 4, 14, 34, 0, Sun);
        // The wide stroke in the line colour leaves a rim of 1.75 around the narrower one on top.
        foreach (var (color, width) in new[] { (Sun.Line(), 9f), (Sun, 5.5f) })
            pen.Stroke(color, width, 20, 44, 32, 37, 42, 44, 54, 38);
    }

    /// <summary>
    /// The largest clover comes last, because later things lie in front of earlier ones.
    /// </summary>
    public static void Clover(Pen pen) => OpenGift(
        pen, Hex("8FDCC2"), Sun, Currency.Clover,
        (Currency.Clover, -22, -8, -24, .34f), (Currency.Clover, 18, -9, 20, .34f), (Currency.Clover, -3, -19, -4, .46f));

    public static void Costume(Pen pen) => OpenGift(
        pen, Lilac, Rose, Icons.Costume,
        (Currency.SilverYarn, -22, -6, -24, .32f), (Icons.Crown, -2, -16, -6, .42f), (Currency.GoldYarn, 20, -5, 20, .32f));

    /// <summary>A spotted cloth, knotted at the top.</summary>
    private static void Bundle(Pen pen, SKColor cloth)
    {
        Shadow(pen);
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Blob(0, -14, side * 8, -32, side * 28, -38, side * 22, -20), cloth.Light(.15f), Line);
        using var body = Paths.Mirror(0, -18, 14, -13, 34, 6, 39, 28, 26, 42, 0, 44);
        pen.Shape(body, cloth, Line);
        pen.Inside(body, () =>
        {
            for (var row = 0; row < 4; row++)
            {
                // Odd rows start 9 further right, half the distance between two spots, so that the
                // spots are staggered. They run past the cloth, and the clip trims them to its
                // outline.
                for (var x = -36 + row % 2 * 9; x < 40; x += 18)
                    pen.Oval(x, row * 12, 3.4f, 3.2f, White);
            }
        });
        // The folds start at y = -10 beneath the knot, which is painted next and hides their upper
        // ends.
        foreach (var side in Paths.Sides)
            pen.Stroke(cloth.Shade(.45f), Line, side * 4, -10, side * 13, 0, side * 17, 12);
        pen.Shape(Paths.Oval(0, -15, 9, 7), cloth.Light(.15f), Line);
    }

    private static void Present(Pen pen, SKColor paper, SKColor ribbon)
    {
        Shadow(pen);
        pen.Panel(-31, 4, 62, 40, 5, paper, Line);
        // The shade that the lid casts: it reaches down to y = 16 while the lid ends at 12, so a
        // strip of 4 stays visible. The ribbon has to follow it, or the shade would cross it.
        pen.Rect(-30, 8, 60, 8, 0, paper.Shade(.35f));
        pen.Panel(-6, 6, 12, 38, 1, ribbon, Line);
        pen.Panel(-35, -14, 70, 26, 6, paper.Light(.25f), Line);
        pen.Stroke(paper.Shade(.3f), Line, -33, 1, 33, 1);
        pen.Panel(-6, -14, 12, 26, 1, ribbon, Line);
        pen.At(0, -8, 0, .62f, () => Icons.Bow(pen, ribbon, 2.8f));
    }

    /// <summary>The cloth is folded back, and its bow is gone.</summary>
    private static void OpenedPicnic(Pen pen)
    {
        Shadow(pen);
        using var handle = Paths.Curve(false, -37, 2, -48, -14, -30, -25, 10, -25, 33, 2);
        pen.Line(handle, Wood.Line(), 8);
        pen.Line(handle, Wood.Light(.15f), 5);
        // The dark inside of the basket. It goes before the coin, and the basket's front goes
        // after both.
        pen.Fill(Paths.Oval(0, -2, 39, 10), Ramp.Bark[.1f]);
        Heap(pen, (Currency.Coin, -14, -4, 14, .27f));
        pen.At(0, 0, 0, .3f, () => new Brush(pen.Canvas).Basket(0, -4, 146, 126));
        pen.At(30, 10, 24, .8f, () => Cloth(pen, Coral));
    }

    private static void OpenedBundle(Pen pen, SKColor cloth)
    {
        Shadow(pen);
        using var spread = Paths.Blob(-46, 38, -50, 22, -30, 16, -18, -2, 0, 10, 20, -4, 30, 14, 50, 20, 45, 38, 22, 46, 0, 40, -24, 47);
        pen.Shape(spread, cloth, Line);
        pen.Inside(spread, () =>
        {
            for (var row = 0; row < 5; row++)
            {
                for (var x = -46 + row % 2 * 9; x < 50; x += 18)
                    pen.Oval(x, row * 11 + 2, 3.4f, 3.2f, White);
            }
        });
        // A translucent dark hollow makes the flat cloth look sunken where the things lie.
        pen.Fill(Paths.Oval(0, 24, 29, 11), cloth.Shade(.5f).Opacity(.55f));
        Heap(pen, (Currency.Flyer, -9, 14, -14, .34f), (Currency.Coin, 14, 20, 10, .27f));
    }

    private static void OpenedPresent(Pen pen, SKColor paper, SKColor ribbon)
    {
        Shadow(pen);
        // The lid leans against the right side. It is painted before the box, whose edge at x = 25
        // overlaps it.
        pen.At(34, 20, 64, 1, () =>
        {
            pen.Panel(-33, -9, 66, 18, 5, paper.Light(.25f), Line);
            pen.Panel(-6, -9, 12, 18, 1, ribbon, Line);
        });
        // The dark inner wall starts 8 above the front, which leaves a gap for the things to stick
        // out of.
        pen.Panel(-37, -4, 62, 16, 4, paper.Shade(.75f), Line);
        Heap(pen, (Currency.Coin, -16, -4, -10, .27f), (Currency.Flyer, 8, -6, 14, .32f));
        pen.Panel(-39, 4, 64, 40, 5, paper, Line);
        pen.Panel(-13, 5, 12, 38, 1, ribbon, Line);
    }

    /// <summary>
    /// The contents have the order that Heap expects: drawing, x, y, turn in degrees and size. The
    /// emblem is drawn again, small, on the flower at the front.
    /// </summary>
    private static void OpenGift(
        Pen pen, SKColor color, SKColor ribbon, Action<Pen> emblem, params (Action<Pen>, float, float, float, float)[] contents)
    {
        Shadow(pen);
        pen.At(17, -24, 28, 1, () =>
        {
            pen.Panel(-35, -7, 70, 14, 4, color.Light(.15f), Line);
            pen.Panel(-6, -7, 12, 14, 1, ribbon, Line);
            pen.At(0, 1, 0, .46f, () => Icons.Bow(pen, ribbon, 3.6f));
        });
        pen.Panel(-36, -5, 68, 14, 4, color.Shade(.7f), Line);
        pen.Glow(-2, -6, 34, Cream, .9f);
        Heap(pen, contents);
        using var body = Paths.Rect(-38, 2, 72, 41, 5);
        // Only filled here; the outline follows after the dots, so that they can't cover it.
        pen.Shape(body, color);
        pen.Inside(body, () =>
        {
            // Three rows of six dots, the middle row shifted by half a step. For i = 7 the column
            // is 1 and the row is 1, which gives (-14, 24). The last dot of that row lies on the
            // right edge at x = 34 and is cut in half.
            for (var i = 0; i < 18; i++)
                pen.Oval(-32 + i % 6 * 12 + i / 6 % 2 * 6, 12 + i / 6 * 12, 2, 2, White.Opacity(.7f));
        });
        pen.Line(body, color.Line(), Line);
        pen.Panel(-9, 2, 14, 41, 1, ribbon, Line);
        pen.Shape(Paths.Petals(-2, 23, 13, 12, .1f), White, 1.2f, .5f);
        pen.At(-2, 23, 0, .19f, () => emblem(pen));
    }

    private static void Cloth(Pen pen, SKColor color)
    {
        using var cloth = Paths.Poly(3, -36, -2, 12, -2, 8, 8, -14, 30, -34, 8);
        pen.Fill(cloth, White);
        // The clip is set before the turn, so the stripes run diagonally while the cloth keeps its
        // shape. Stripes of 5 repeat every 10 in both directions; where two cross, their opacities
        // of .6 add up to .84, which makes the darker squares of the check.
        pen.Inside(cloth, () => pen.At(-14, 30, 45, 1, () =>
        {
            for (var at = -54; at < 6; at += 10)
            {
                pen.Rect(at, -60, 5, 70, 0, color.Opacity(.6f));
                pen.Rect(-60, at, 70, 5, 0, color.Opacity(.6f));
            }
        }));
        pen.Line(cloth, color.Line(), Line);
    }

    /// <summary>
    /// Things are painted in the order given, so a later one covers an earlier one.
    /// </summary>
    private static void Heap(Pen pen, params (Action<Pen> Draw, float X, float Y, float Turn, float Size)[] things)
    {
        foreach (var thing in things)
            pen.At(thing.X, thing.Y, thing.Turn, thing.Size, () => thing.Draw(pen));
    }

    /// <summary>
    /// Has to be called first, as it would otherwise darken the box. Its middle at y = 43 sets the
    /// ground on which the boxes stand.
    /// </summary>
    private static void Shadow(Pen pen) => pen.Soft(Paths.Oval(1, 43, 42, 5), Hex("5A2F48").Opacity(.3f), 2);
}
