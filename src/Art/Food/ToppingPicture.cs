/*
 * Composes the shop's topping pictures: a filled dish with a single piece beside it. Each picture
 * holds a hue and a drawing action; most actions go through Heap, which builds a bowl or basket of
 * pieces, while the wafer sticks bring their own glass. Both end in Compose, which adds glow and
 * shadow, scales the scene and outlines dish and piece separately. Heap gets the look of the dish
 * from a painter such as Bowl, GlassBowl or Basket, called with the wall's path.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A topping in the shop: a heap in a dish, and one piece beside it. The drawing is 165 wide and 100 high around (0, 0).</summary>
public sealed record ToppingPicture(SKColor Hue, Action<Pen> Draw)
{
    /// <summary>
    /// Width divided by height; Compose stretches the round glow by it, from 50 to 82.5 on each
    /// side.
    /// </summary>
    public const float Breadth = 1.65f;

    private const float LineWidth = 4;

    /// <summary>Where the pieces of a heap lie, from the back to the front.</summary>
    private static readonly (float X, float Y, float Turn)[] Places =
    [
        (6, -98, 8), (-66, -62, -20), (66, -66, 24), (0, -56, -6), (-112, -20, -34), (112, -20, 30), (2, -14, 4), (-42, -18, 12),
        (44, -16, -14),
    ];

    public static readonly ToppingPicture Chocolate = new(Pink, pen => Heap(pen, 1.05f, Rose, Bowl, ToppingPiece.Chocolate));
    public static readonly ToppingPicture Cherries = new(Mint, pen => Heap(pen, 1.4f, Glassware.Clear, GlassBowl, ToppingPiece.Cherry));
    public static readonly ToppingPicture Strawberries = new(Grass, pen => Heap(pen, 1.05f, Wood, Basket, ToppingPiece.Strawberry));
    public static readonly ToppingPicture Pretzels = new(Orange.Light(.4f), pen => Heap(pen, 1.3f, Wood, Basket, ToppingPiece.Pretzel));
    /// <summary>
    /// The array itself becomes the pieces argument, so the nine places run through its four
    /// colours in turn: places 0, 4 and 8 get the first.
    /// </summary>
    public static readonly ToppingPicture GummyBears =
        new(Lilac, pen => Heap(pen, 1.1f, Glassware.Clear, GlassBowl, ToppingPiece.GummyBears));

    public static readonly ToppingPicture WaferSticks = new(Sun, pen => Compose(
        pen,
        () =>
        {
            // From back to front: rim, glass, sticks, then the front of the glass over their lower
            // ends.
            pen.Shape(Paths.Oval(0, -36, 116, 22), Glassware.Clear, LineWidth);
            using var glass = Paths.Poly(24, -116, -36, 116, -36, 92, 92, -92, 92);
            pen.Fill(glass, Glassware.Clear);
            // An upright stick is 96 * 2.35, or about 226, long; centred at y = -48 it ends near
            // 65, above the glass's bottom at 92.
            foreach (var (x, turn) in new[] { (-46f, -30f), (50, 32), (-12, -10), (22, 14), (-52, -19), (58, 22), (4, 2) })
                pen.At(x, -48, turn, 2.35f, () => ToppingPiece.WaferStick.Draw(pen));
            Glassware.Front(pen, glass);
            pen.Stroke(White.Opacity(.9f), 11, -92, -10, -78, 58);
        },
        () => pen.At(110, 72, 82, 2.1f, () => ToppingPiece.WaferStick.Draw(pen))));

    /// <summary>
    /// Order carries the illusion: the far rim, a dark mound that fills the gaps between pieces,
    /// the pieces, then the wall that hides their lower parts. The first piece given is also the
    /// one that stands beside the dish.
    /// </summary>
    private static void Heap(
        Pen pen, float size, SKColor paint, Action<Pen, SKPath> front, params ToppingPiece[] pieces) => Compose(
        pen,
        () =>
        {
            pen.Shape(Paths.Oval(0, 0, 170, 34), paint.Light(.5f), LineWidth);
            pen.Fill(Paths.Mirror(0, -92, 54, -62, 104, -14, 130, 14, 0, 30), DarkWood.Shade(.5f));
            Pieces(0);
            using var wall = Paths.Blob(-170, 0, -90, 27, 0, 33, 90, 27, 170, 0, 146, 54, 84, 88, 0, 92, -84, 88, -146, 54);
            pen.Fill(wall, paint);

            // Only glass lets these be seen.
            pen.Inside(wall, () => Pieces(66));
            // Has to come after the second layer of pieces, because an opaque painter hides them
            // again by covering the whole wall.
            front(pen, wall);

            void Pieces(float down)
            {
                // Places go from back to front and must stay in that order for the overlaps to
                // look right. Pieces repeat when there are fewer of them than places.
                foreach (var (i, (x, y, turn)) in Places.Index())
                    pen.At(x, y + down, turn, size, () => pieces[i % pieces.Length].Draw(pen));
            }
        },
        () => pen.At(158, 46, 20, size, () => pieces[0].Draw(pen)));

    private static void Compose(Pen pen, Action dish, Action beside)
    {
        // Lengths inside the scaled part are divided by this to keep their final size: an outline
        // of 1.25 / .36, about 3.5, comes out as 1.25.
        const float scale = .36f;
        // In the units of the dish, before scaling; a wider or higher dish needs larger bounds.
        var bounds = new SKRect(-260, -190, 260, 130);
        pen.At(0, 0, 0, Breadth, 1, () => pen.Glow(0, 0, 50, White, .9f));
        pen.At(0, 13, 0, scale, () =>
        {
            pen.Soft(Paths.Oval(10, 86, 190, 14), Ink.Opacity(.25f), 8);
            // Moved 32 left to balance the piece at the right. That piece is outlined in a pass of
            // its own, so its edge stays visible where it overlaps the dish.
            pen.At(-32, 0, 0, 1, () => Finish.Outlined(pen.Canvas, 1.25f / scale, bounds, dish));
            Finish.Outlined(pen.Canvas, 1.25f / scale, bounds, beside);
        });
    }

    private static void Bowl(Pen pen, SKPath wall)
    {
        pen.Shape(wall, Rose, LineWidth);
        // The stripe runs out to x = 170 on both sides, and the clip trims its ends to the bowl.
        pen.Inside(wall, () => pen.Stroke(White.Opacity(.75f), 10, -170, 24, -90, 48, 0, 54, 90, 48, 170, 24));
    }

    private static void GlassBowl(Pen pen, SKPath wall)
    {
        Glassware.Front(pen, wall);
        pen.Stroke(White.Opacity(.9f), 10, -142, 30, -122, 56, -90, 72);
    }

    private static void Basket(Pen pen, SKPath wall)
    {
        pen.Fill(wall, Wood.Shade(.3f));
        pen.Inside(wall, () =>
        {
            for (var row = 0; row < 3; row++)
            {
                // Odd rows shift by 18, half the spacing, like bricks. Subtracting x * x * .0007
                // raises the outer strips, by about 23 at x = 180, so that rows follow the curve
                // of the rim. At 38 wide and 36 apart they overlap by 2.
                for (var x = -180 + row % 2 * 18; x <= 180; x += 36)
                    pen.Panel(x - 19, 24 + row * 22 - x * x * .0007f, 38, 20, 9, Wood.Light(.25f), 3);
            }
        });
        pen.Line(wall, Wood.Line(), LineWidth);
        using var rim = Paths.Curve(false, -170, 2, -90, 27, 0, 33, 90, 27, 170, 2);
        // The same curve drawn 24 and then 16 wide leaves a dark border of 4 on each side.
        pen.Line(rim, Wood.Line(), 24);
        pen.Line(rim, Wood.Light(.35f), 16);
    }
}
