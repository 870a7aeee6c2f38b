/*
 * Draws small icons as layered vector shapes around (0, 0), straight onto the pen that the caller
 * passes in. A method places parts in paint order, so what comes later covers what came before,
 * and several icons depend on that to hide loose ends. Nothing is kept between calls except the
 * shared line width. Weather icons end with Cloud, the bonus hearts go through BonusHeart, and
 * Thought takes another drawing as a delegate and sets it inside its bubble.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Icons that show what a guest feels, each in a box of 100.</summary>
public static class Emotes
{
    private const float LineWidth = 3;

    public static void Storm(Pen pen)
    {
        // The flat top of the bolt lies at y = 0, while the oval under the cloud reaches down to
        // -16 + 20 = 4. Drawing the cloud afterwards therefore hides that edge.
        pen.Shape(Paths.Poly(2, -4, 0, 16, 0, 6, 20, 18, 20, -10, 50, -3, 28, -15, 28), Sun, LineWidth);
        Cloud(pen, Hex("9C8BC4"));
    }

    public static void Rain(Pen pen)
    {
        // A drop's tip is 62 above its middle, so at .28 the outer drops start near 26 - 17 = 9,
        // just under the cloud.
        foreach (var (x, y) in new[] { (-24, 26), (0, 36), (24, 26) })
            pen.At(x, y, 10, .28f, () => Drop(pen));
        Cloud(pen, Hex("A9C0E4"));
    }

    public static void Drop(Pen pen)
    {
        pen.Shape(Paths.Poly(40, 0, -62, 44, 22, 0, 54, -44, 22), Water, LineWidth);
        pen.Stroke(White, 6, -15, 6, -14, 20, -6, 28);
    }

    public static void FishBone(Pen pen) => pen.At(0, 0, -14, 1, () =>
    {
        // Ribs shorten towards the tail: x = -4 gives a half-height of 20, x = 22 gives 13.5. The
        // spine comes next and covers the bends where they meet it.
        foreach (var x in new[] { -4, 9, 22 })
            pen.Shape(Paths.Ribbon(7, x + 5, -19 + x / 4f, x, 0, x + 5, 19 - x / 4f), Cream, 2.2f);
        pen.Shape(Paths.Ribbon(7, -16, 0, 34, 0), Cream, 2.2f);
        pen.Shape(Paths.Poly(4, 30, 0, 49, -17, 49, 17), Cream, LineWidth);
        pen.Shape(Paths.Poly(11, -54, 0, -14, -27, -14, 27), Cream, LineWidth);
        pen.Stroke(Ink, 2.6f, -31, -6, -23, 2);
        pen.Stroke(Ink, 2.6f, -23, -6, -31, 2);
    });

    public static void Fish(Pen pen)
    {
        pen.Shape(Paths.Poly(6, 16, 0, 48, -24, 42, 0, 48, 24), Blue, LineWidth);
        pen.Shape(Paths.Oval(-10, 0, 36, 24), Sky, LineWidth);
        pen.Oval(-28, -5, 4, 4.6f, Ink);
        pen.Stroke(White, 3.4f, -12, -13, -7, 0, -12, 13);
    }

    public static void Ellipsis(Pen pen)
    {
        foreach (var x in new[] { -34, 0, 34 })
            pen.Shape(Paths.Oval(x, 4, 11, 11), Lilac.Shade(.3f), LineWidth);
    }

    /// <summary>A thought bubble around a sign; its trail leads to the lower left.</summary>
    public static void Thought(Pen pen, Action<Pen> sign)
    {
        // One path serves the shadow, the filling and the outline, and lives until the method
        // ends.
        using var cloud = Paths.Fluffy(Paths.Oval(0, -2, 37, 31), 22, .3f);
        pen.At(1, 2.5f, 0, 1, () => pen.Soft(cloud, Ink.Opacity(.2f), 2));
        // The bubble stands last, so it is painted over the trail if they touch.
        foreach (var part in new[] { Paths.Oval(-17, 47.5f, 3.3f, 2.9f), Paths.Oval(-11, 39, 5.6f, 4.8f), cloud })
        {
            pen.Fill(part, SKColors.White, Cream);
            pen.Line(part, Ink.Opacity(.8f), 1.4f);
        }
        pen.At(0, -2, 0, .52f, () => sign(pen));
    }

    public static void Question(Pen pen)
    {
        pen.Shape(Paths.Ribbon(17, -21, -22, -12, -37, 10, -38, 21, -21, 3, -3, 0, 11), Orange, LineWidth);
        pen.Shape(Paths.Oval(0, 37, 10.5f, 10.5f), Orange, LineWidth);
    }

    public static void Note(Pen pen)
    {
        using var stems = Paths.Poly(3, -19, 28, -19, -34, 39, -46, 39, 18, 29, 18, 29, -24, -9, -16, -9, 28);
        // Union makes one outline, with no lines where heads and stems meet. The right edges
        // agree: -26 + 17 = -9 for the left head and stem, 22 + 17 = 39 for the right.
        pen.Shape(stems.Op(Paths.Oval(-26, 29, 17, 14), SKPathOp.Union).Op(Paths.Oval(22, 19, 17, 14), SKPathOp.Union), Lilac, LineWidth);
    }

    public static void Ball(Pen pen)
    {
        using var ball = Paths.Oval(0, 0, 38, 38);
        pen.Shape(ball, Hex("D7EE5A"));
        // The seams are ovals larger than what should show, so they are clipped to the ball. The
        // outline follows afterwards to cover their cut ends.
        pen.Inside(ball, () =>
        {
            foreach (var side in Paths.Sides)
                pen.Line(Paths.Oval(side * 42, side * 10, 30, 34), White, 5);
        });
        pen.Line(ball, Leaf.Line(), LineWidth);
    }

    public static void Bone(Pen pen) => pen.At(0, 0, -24, 1, () =>
    {
        var bone = Paths.Rect(-32, -10, 64, 20, 4);
        // Each knob is merged into the path so far, which leaves a single outline around the
        // finished bone.
        foreach (var (x, y) in new[] { (-33, -11), (-33, 11), (33, -11), (33, 11) })
            bone = bone.Op(Paths.Oval(x, y, 14, 14), SKPathOp.Union);
        pen.Shape(bone, Cream, LineWidth);
    });

    public static void Crown(Pen pen)
    {
        pen.Shape(Paths.Poly(5, -36, 32, -44, -22, -20, 0, 0, -34, 20, 0, 44, -22, 36, 32), Sun, LineWidth);
        foreach (var (x, y) in new[] { (-43, -23), (0, -35), (43, -23) })
            pen.Shape(Paths.Oval(x, y, 7, 7), White, 2.2f);
        pen.At(0, 13, 0, .26f, () => Heart(pen));
    }

    public static void Star(Pen pen) => pen.Shape(Paths.Star(46, .55f), Sun, LineWidth);

    public static void Heart(Pen pen) => Icons.Heart(pen, Hex("FF6F96"));

    public static void EmptyHeart(Pen pen) => Icons.Heart(pen, Hex("F3E6D8"));

    public static void CatnipHeart(Pen pen) => BonusHeart(pen, Leaf, Sprig);

    public static void DogSnackHeart(Pen pen) => BonusHeart(pen, Orange, Bone);

    public static void EmptyCatnipHeart(Pen pen) => MissingBonusHeart(pen, Leaf, Sprig);

    public static void EmptyDogSnackHeart(Pen pen) => MissingBonusHeart(pen, Orange, Bone);

    /// <summary>A plus sign tells that the marked topping would have added a heart.</summary>
    private static void MissingBonusHeart(Pen pen, SKColor color, Action<Pen> mark)
    {
        // Only the heart is paled; the mark keeps its own colours. The badge comes last, over the
        // heart's lower right.
        BonusHeart(pen, color.Light(.72f), mark);
        pen.Shape(Paths.Oval(36, 26, 19, 19), Leaf, 3.5f);
        pen.At(36, 26, 0, .34f, () => Icons.Plus(pen));
    }

    private static void BonusHeart(Pen pen, SKColor color, Action<Pen> mark)
    {
        Icons.Heart(pen, color);
        pen.At(0, 0, 0, .48f, () => mark(pen));
    }

    private static void Sprig(Pen pen)
    {
        // The leaves turn about their shared root at (0, 30). The upright one is last, so it lies
        // in front.
        foreach (var turn in new[] { -55, 55, 0 })
            pen.At(0, 30, turn, 1, () => pen.Shape(Paths.Mirror(0, -66, 16, -38, 12, -14, 0, 0), Cream, LineWidth));
    }

    private static void Cloud(Pen pen, SKColor color) => pen.Shape(Paths.Fluffy(Paths.Oval(0, -16, 38, 20), 26, .5f), color, LineWidth);
}
