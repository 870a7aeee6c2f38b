/*
 * Draws the trash can from separate parts, so that the lid can be turned on its own and the heap
 * added only when needed. Can and Heap use the can's coordinates, while the lid has its (0, 0) at
 * its left end and must be placed at Hinge. Sign and FullSign show how they fit together: can
 * first, then any heap, then the lid.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The kitchen's trash can. It stands on (0, 0).</summary>
public static class TrashBin
{
    private const float LineWidth = 5;

    /// <summary>Where the lid is hinged.</summary>
    public static readonly SKPoint Hinge = new(-132, -286);

    /// <summary>Turns around (0, 0).</summary>
    public static readonly Figure Lid = new(new(-24, -100, 290, 44), pen =>
    {
        // The knob comes first, because the lid's upper edge, at -56, has to cover its lower part.
        pen.Shape(Paths.Oval(132, -66, 26, 19), Sun, 4);
        pen.Shape(Paths.Blob(6, -4, 44, -42, 132, -56, 220, -42, 258, -4, 132, 10), Lilac.Light(.4f), LineWidth);
        pen.Shape(Paths.Ribbon(28, 4, -2, 60, 11, 132, 15, 204, 11, 260, -2), Lilac.Light(.2f), 4);
        pen.Stroke(White.Opacity(.8f), 8, 48, -24, 72, -36, 102, -41);
    });

    /// <summary>What sticks out of a full can.</summary>
    public static readonly Figure Heap = new(new(-150, -440, 190, -240), pen =>
    {
        // Pieces are set around y = -280, near the can's opening at -284, so Heap must be drawn
        // after Can or the opening would paint over their lower ends.
        pen.At(50, -280, 222, .32f, () => ConeShape.Waffle.Whole(pen));
        pen.At(-8, -282, 0, .3f, () => Serving.Cream(pen, Swirl.Strawberry, floors: 2, rim: 10));
        pen.At(82, -268, 16, .27f, () => Serving.Cream(pen, Swirl.Vanilla, floors: 2, rim: 10));
    });

    /// <summary>
    /// The flag changes the face alone: a full can has green cheeks, squeezed eyes and a wavy
    /// mouth. The bounds stay the same, so both versions can be swapped in place.
    /// </summary>
    public static Figure Can(bool isFull) => new(new(-160, -330, 160, 40), pen =>
    {
        pen.Soft(Paths.Oval(8, -4, 124, 22), Hex("6B3F2E").Opacity(.26f), 7);
        using var can = Paths.Blob(
            -128, -284, -124, -230, -108, -60, -98, -16, 0, 4, 98, -16, 108, -60, 124, -230, 128, -284, 0, -280);
        pen.Shape(can, Lilac, LineWidth);
        pen.Stroke(White.Opacity(.55f), 12, -102, -232, -94, -150);
        pen.Shape(Paths.Oval(0, -284, 130, 28), Lilac.Light(.5f), LineWidth);
        pen.Oval(0, -283, 112, 18, Lilac.Shade(1).Mix(Night, .5f));
        foreach (var side in Paths.Sides)
        {
            pen.Soft(Paths.Oval(side * 72, -168, 20, 11), (isFull ? Leaf : Rose).Opacity(.8f), 4);
            if (isFull)
            {
                // Two strokes meet at side * 34, so the tips of the closed eyes point towards the
                // middle of the face.
                pen.Stroke(Night, 7, side * 58, -206, side * 34, -194);
                pen.Stroke(Night, 7, side * 58, -184, side * 34, -194);
                continue;
            }
            pen.Oval(side * 45, -194, 12, 15, Night);
            // The -4 is not multiplied by side, so both eyes have their glint on the left, as from
            // one light.
            pen.Oval(side * 45 - 4, -199, 4.5f, 5, White);
        }
        if (isFull)
            pen.Stroke(Night, 6, -20, -166, -10, -174, 0, -165, 10, -174, 20, -166);
        else
            pen.Stroke(Night, 6, -16, -178, 0, -166, 16, -178);
    });

    /// <summary>The plate for the count, around (0, 0).</summary>
    public static Figure Tag(bool isFull) =>
        new(new(-104, -50, 104, 50), pen => pen.Panel(-90, -38, 180, 76, 36, isFull ? Red : White, 4, depth: .5f));

    /// <summary>A sign, 100 high.</summary>
    public static void Sign(Pen pen) => pen.At(0, 48, 0, .26f, () =>
    {
        // The knob reaches 286 + 85 = 371 above the ground; times .26 and moved down by 48 its top
        // is near -48, which centres the sign.
        Can(isFull: false).Draw(pen);
        pen.At(Hinge.X, Hinge.Y, 0, 1, () => Lid.Draw(pen));
    });

    /// <summary>
    /// Smaller than Sign because the heap's bounds go up to -440: times .22 plus 48 that is about
    /// -49, so the sign still fits in 100.
    /// </summary>
    public static void FullSign(Pen pen) => pen.At(0, 48, 0, .22f, () =>
    {
        Can(isFull: true).Draw(pen);
        Heap.Draw(pen);
        // Turned around the hinge, so the left end stays on the can while the rest of the lid
        // makes way for the heap.
        pen.At(Hinge.X, Hinge.Y, -24, 1, () => Lid.Draw(pen));
    });
}
