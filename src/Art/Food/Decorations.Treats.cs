/*
 * Draws the mug, the sandwich and the plate of cookies as part of the Decorations class, whose
 * Speckle, Gloss, LineWidth and Baked they use. Each is built from the back to the front or from
 * the bottom up, since later shapes hide the edges of earlier ones. Plate serves two of them,
 * Bread makes both slices of the sandwich, and Biscuit draws one cookie seen from straight above,
 * which Cookie then flattens.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>What looks good enough to eat.</summary>
public static partial class Decorations
{
    private static readonly SKColor Toast = Hex("E9AC5E");

    public static void Mug(Pen pen)
    {
        // The handle comes first, so that the wall covers the part of the ring that lies within
        // the mug.
        pen.Lit(Paths.Ring(27, 14, 19, 10.5f), Sun.Shade(.06f), LineWidth);
        using var wall = Paths.Poly(15, -39, -20, 27, -20, 23.5f, 46, -35.5f, 46);
        pen.Lit(wall, Sun, LineWidth);
        pen.Inside(wall, () =>
        {
            Speckle(pen, wall.Bounds, Clay, 30);
            pen.Stroke(White.Opacity(.85f), 2, -40, 38, -6, 42, 30, 38);
            pen.Soft(Paths.Oval(-6, -12, 35, 10), DarkWood.Opacity(.45f), 2);
        });
        pen.Oval(-6, 25, 10, 8, White);
        foreach (var (x, y) in new[] { (-18, 15), (-10, 10), (-2, 10), (6, 15) })
            pen.Oval(x, y, 3.5f, 4.4f, White);
        Gloss(pen, 3.4f, -32.5f, 0, -31.5f, 16, -29.5f, 30);
        // The rim and the drink cover the open upper edge of the wall, and what sticks out of the
        // drink follows after them.
        pen.Lit(Paths.Oval(-6, -16, 33, 9.5f), Cream, LineWidth);
        pen.Shape(Paths.Oval(-6, -15.5f, 28, 6.6f), Choco);
        pen.At(12, -31, 28, .42f, () => ToppingPiece.WaferStick.Draw(pen));
        pen.At(-7, -16, 0, .132f, () => Serving.Cream(pen, Swirl.Vanilla, floors: 1, rim: 6));
        pen.At(-21, -22, -16, 1, () => pen.Panel(-4.5f, -4, 9, 8, 2.6f, Pink, 1));
    }

    public static void Sandwich(Pen pen)
    {
        // From here the layers go upwards: the lower slice takes y = 19 to 36, the fillings the
        // gap above it, and the upper slice -14 to 1. Each layer overlaps the one below, so no gap
        // shows between them.
        Plate(pen, Sky.Light(.3f), 34, 49, 13);
        Bread(pen, 19, 17);
        pen.Lit(Paths.Fluffy(Paths.Oval(0, 17, 40, 4.5f), 9, .5f), Leaf, LineWidth);
        foreach (var x in new[] { -37, -12, 13 })
            pen.Panel(x, 7, 24, 8, 4, Red, 1.1f);
        pen.Shape(Paths.Fluffy(Paths.Oval(0, 5, 38, 3), 12, .35f), Pink, 1.1f);
        pen.Lit(Paths.Poly(2, -40, -2, 40, -2, 39, 4, 18, 4, 7, 15, -6, 4, -24, 4, -30, 9, -35, 4, -40, 3), Sun, LineWidth);
        Bread(pen, -14, 15);
        // The upper face of the bread, drawn as a trapezium that narrows towards the back. It
        // starts at y = -11, inside the upper slice, so the two join.
        using var toast = Paths.Poly(9, -30, -30, 30, -30, 40, -11, -40, -11);
        pen.Lit(toast, Toast, LineWidth);
        using var crumb = Paths.Poly(7, -26.5f, -27, 26.5f, -27, 34, -14, -34, -14);
        pen.Soft(crumb, Cream.Opacity(.8f), 1.2f);
        pen.Inside(crumb, () =>
        {
            for (var x = -36; x < 36; x += 12)
                pen.Soft(Paths.Curve(false, x, -12, x + 14, -29), DarkWood.Opacity(.5f), .5f, 2);
        });
        pen.Stroke(DarkWood, 2, 4, -20, 6, -47);
        pen.Lit(Paths.Oval(4.5f, -24, 6, 5), Grass.Shade(.2f), LineWidth);
        pen.Oval(7, -24.5f, 1.8f, 2, Red);
        pen.Lit(Paths.Poly(2, 6, -49, 27, -43, 6, -35), Coral, LineWidth);
        pen.At(12, -42.5f, 0, .07f, () => Icons.Heart(pen, White));
    }

    public static void Cookie(Pen pen)
    {
        Plate(pen, Pink, 22, 52, 25);
        // From the lowest cookie to the topmost. Each throws its shadow on what is drawn already,
        // and the different turns keep the three from looking alike.
        foreach (var (x, y, turn) in new[] { (-3f, 21f, 0f), (3, 8, 130), (-1, -5, -7) })
        {
            pen.Soft(Paths.Oval(x + 2, y + 7, 38, 21), DarkWood.Shade(.6f).Opacity(.4f), 1.6f);
            pen.At(x, y, 0, .98f, .56f, () => Biscuit(pen, turn));
        }
    }

    private static void Biscuit(Pen pen, float turn)
    {
        // The darker oval below the top becomes the side of the cookie. It reaches 46 down and the
        // top's oval 34; flattened by .56, the difference shows as a thickness of nearly 7.
        pen.Shape(Paths.Oval(0, 10, 37, 36), Baked.Shade(.3f), LineWidth);
        using var top = Paths.Fluffy(Paths.Oval(0, -1, 36, 35), 26, .14f);
        pen.Lit(top, Baked, LineWidth);
        // The turn affects the crumbs and chips, but not the light on the top or its side, which
        // should be the same on each cookie.
        pen.Inside(top, () => pen.At(0, 0, turn, 1, () =>
        {
            pen.Soft(Paths.Oval(0, 0, 22, 20), Cream.Opacity(.45f), 8);
            Speckle(pen, new(-34, -34, 34, 34), DarkWood, 40);
            pen.Stroke(DarkWood.Opacity(.5f), 1.3f, -12, 8, -6, 12, -3, 10, 4, 14);
            pen.Stroke(DarkWood.Opacity(.5f), 1.3f, 10, -12, 16, -12, 19, -17);
            foreach (var (x, y) in new[] { (-17, -18), (4, -24), (-25, 4), (-3, -4), (22, -3), (-11, 22), (13, 20), (-30, -12), (29, 14) })
            {
                // Uses the position as a source of varied angles: a chip at x = -17 is turned by
                // -153 degrees, one at x = 4 by 36.
                pen.At(x, y, x * 9, 1, () =>
                {
                    pen.Panel(-5, -4.6f, 10, 9.2f, 3.6f, Choco.Shade(.5f), 0);
                    pen.Stroke(Cream.Opacity(.6f), 1.5f, -2.4f, -2, 1, -2.4f);
                });
            }
        }));
    }

    private static void Plate(Pen pen, SKColor color, float y, float rx, float ry)
    {
        pen.Lit(Paths.Oval(0, y, rx, ry), color, LineWidth);
        pen.Line(Paths.Oval(0, y - .5f, rx * .92f, ry * .88f), White.Opacity(.8f), 1.2f);
        using var hollow = Paths.Oval(0, y - 1, rx * .78f, ry * .7f);
        pen.Fill(hollow, color.Shade(.15f), color.Light(.8f));
    }

    /// <summary>The cut side of a slice: crumb between two toasted edges.</summary>
    private static void Bread(Pen pen, float top, float height)
    {
        // The slice goes down from top by height. The crumb inside leaves a crust of 2.5 at the
        // sides and 2.6 above and below.
        using var slice = Paths.Rect(-39, top, 78, height, 6);
        pen.Shape(slice, Toast);
        using var crumb = Paths.Rect(-36.5f, top + 2.6f, 73, height - 5.2f, 4);
        pen.Fill(crumb, White, Cream.Mix(Toast, .25f));
        pen.Inside(crumb, () => Speckle(pen, crumb.Bounds, DarkWood, 46));
        // Drawn last because the fill and the grains would otherwise cover the inner half of the
        // outline.
        pen.Line(slice, Toast.Line(), LineWidth * pen.OutlineScale);
    }
}
