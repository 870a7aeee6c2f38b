/*
 * Draws the decorations with fixed coordinates around (0, 0), one public method for each, which
 * takes just the pen and leaves place and size to the caller. Most follow one pattern: fill a
 * shape, draw its details clipped to it, then go over the outline again. Pot, Photo, Backing and
 * Face hold what several decorations have in common, while Gloss, Speckle and Spines add small
 * surface details. Nothing is random or stored between calls, so a decoration comes out the same
 * each time.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The decorations of the café. Each fills a box of 100 around (0, 0); those that stand have their foot at y = 46.</summary>
public static partial class Decorations
{
    private const float LineWidth = 1.35f;

    /// <summary>Of what the store also shows without an outline around it.</summary>
    private const float BoldLine = 2.2f;

    /// <summary>
    /// Used for the cookies as well as for the cone of the sticker.
    /// </summary>
    private static readonly SKColor Baked = Hex("EDB265");

    public static void FishBowl(Pen pen)
    {
        using var ball = Paths.Oval(0, 5, 46, 43);
        // Cuts the ball off at y = -30, where the rim goes, and at y = 46, which gives the bowl a
        // flat foot to stand on.
        using var glass = ball.Op(Paths.Rect(-50, -30, 100, 76, 0), SKPathOp.Intersect);
        pen.Fill(glass, Hex("F0FBFF"), Hex("D3F0FA"));
        pen.Inside(glass, () =>
        {
            pen.Fill(Paths.Rect(-50, -13, 100, 62, 0), Water.Light(.3f), Hex("54B9E8"));
            pen.Soft(Paths.Poly(0, -24, -13, -8, -13, 2, 48, -30, 48), White.Opacity(.3f), 2);
            pen.Oval(0, -13, 42, 6, Water.Light(.65f));
            pen.Stroke(Pine, 5, -22, 38, -27, 26, -21, 15, -26, 3);
            pen.Stroke(Pine.Light(.5f), 1.3f, -23, 36, -27.5f, 26, -22, 15, -26.5f, 4);
            pen.Stroke(Leaf, 4.5f, -15, 38, -12, 29, -15, 20);
            SKColor[] pebbles = [Pink, Sand, White];
            // Nine pebbles from x = -32 to 32. Odd ones lie 4 units higher, and the three colours
            // take turns.
            for (var i = 0; i < 9; i++)
                pen.Lit(Paths.Oval(-32 + i * 8, 41 - i % 2 * 4, 6.5f, 5), pebbles[i % 3], .8f);
            pen.Soft(glass, Blue.Shade(.4f).Opacity(.35f), 3, 7);
        });
        pen.Lit(Paths.Poly(4, 18, 12, 35, 0, 32, 12, 35, 24), Coral, 1.4f);
        pen.Lit(Paths.Blob(0, 2, 8, -4, 16, 2), Coral, 1.4f);
        pen.Lit(Paths.Oval(8, 12, 15, 11.5f), Orange, 1.4f);
        pen.Oval(1, 9, 2.6f, 3, Ink);
        pen.Oval(.2f, 7.8f, 1, 1.1f, White);
        pen.Soft(Paths.Oval(1, 15.5f, 2.6f, 1.7f), Coral, .5f);
        pen.Stroke(White, 2.4f, 10, 4, 12, 12, 10, 20);
        pen.Stroke(Coral, 1.4f, 16, 9, 18, 12, 16, 15);
        foreach (var (x, y, radius) in new[] { (-9f, -1f, 2.6f), (-5, -7, 1.6f) })
            pen.Line(Paths.Oval(x, y, radius, radius), White, 1.2f);
        // The outline follows the water and the fish, so that nothing in the bowl paints over it.
        // The highlights come later still, as they lie on the glass.
        pen.Line(glass, Sky.Line(), BoldLine * pen.OutlineScale);
        pen.Stroke(White.Opacity(.85f), 4, -29, -17, -37, -3, -38, 11);
        pen.Stroke(White.Opacity(.6f), 2.6f, 39, 10, 37, 20, 32, 29);
        // The rim is 33 to either side, wider than the cut of the ball at about 27, and so hides
        // its straight edge.
        pen.Lit(Paths.Oval(0, -32, 33, 7), Hex("E4F6FC"), BoldLine);
        pen.Oval(0, -32, 26, 3.4f, Hex("B5DFF0"));
    }

    /// <summary>
    /// The sock is drawn upright and then turned by 8 degrees as a whole, so all coordinates inside
    /// are those of the upright sock.
    /// </summary>
    public static void MySock(Pen pen) => pen.At(2, 2, 8, 1, () =>
    {
        using var sock = Paths.Poly(17, -12, -44, 25, -44, 27, 24, -18, 48, -42, 38, -38, 16, -12, 4);
        pen.Shape(sock, White);
        // Stripes, heel, toe and knitting reach beyond the sock on purpose, and the clip gives
        // them its edge.
        pen.Inside(sock, () =>
        {
            for (var i = 0; i < 3; i++)
                pen.Stroke(Red, 7, -18, -22 + i * 15, 6, -19 + i * 15, 30, -22 + i * 15);
            pen.Shape(Paths.Oval(25, 26, 15, 15), Sun, 1.2f);
            pen.Shape(Paths.Oval(-38, 34, 17, 22), Sun, 1.2f);

            // The knitting
            for (var x = -40; x < 30; x += 5)
                pen.Stroke(Red.Shade(.5f).Opacity(.14f), 1.1f, x, -44, x, 50);
            pen.Soft(Paths.Curve(false, -9, 8, 2, 12, 9, 20), Red.Shade(.6f).Opacity(.35f), 1, 2.4f);
            pen.Soft(Paths.Curve(false, -8, -30, -8, 2, -30, 18), White.Opacity(.6f), 1.5f, 4);
            pen.Panel(-14, 20, 14, 12, 2, Sky, 1);
            pen.At(-7, 26, 0, .07f, () => Icons.Heart(pen, White));
        });
        // The pattern has covered the inner half of the first outline, so it is drawn again. The
        // cuff comes after it and hides the upper end of the sock, with 3 units to spare on each
        // side.
        pen.Line(sock, Red.Line(), BoldLine * pen.OutlineScale);
        pen.Lit(Paths.Rect(-15, -46, 43, 16, 5), Sun, BoldLine);
        for (var x = -9; x < 26; x += 5)
            pen.Stroke(Sun.Shade(.4f), 1.2f, x, -42, x, -34);
    });

    public static void SmallCactus(Pen pen)
    {
        Pot(pen, Clay, () =>
        {
            // Both arms begin inside the stem, which is drawn after them and hides where they
            // join.
            pen.Lit(Paths.Ribbon(13, -8, -6, -25, -10, -28, -27), Leaf.Mix(Pine, .4f), LineWidth);
            pen.Lit(Paths.Ribbon(13, 8, -14, 24, -18, 27, -34), Leaf.Mix(Pine, .4f), LineWidth);
            // The stem reaches down to y = 15. Pot draws its rim from 9 to 22 afterwards, so the
            // lower end vanishes in the pot.
            using var stem = Paths.Rect(-16, -47, 32, 62, 16);
            pen.Lit(stem, Leaf, LineWidth);
            pen.Inside(stem, () =>
            {
                foreach (var x in new[] { -11, 11 })
                    pen.Soft(Paths.Curve(false, x * .7f, -44, x, -30, x, 14), Pine.Opacity(.4f), .7f, 1.8f);
            });
            Spines(pen, -8, -37, 5, -40, -27, -22, -29, -12, 26, -28, 23, -20, -9, -3, 9, -2, 0, 3);
            pen.At(0, -21, 0, .62f, () => Face(pen));
            Gloss(pen, 2.6f, -11, -32, -9, -38, -5, -42);
        });
        pen.Stroke(Cream, 2, -17, 31, -9, 36, 0, 31, 9, 36, 17, 31);
        // The dots sit in the hollows of the zigzag: the outer two above its low points at x = -9
        // and 9, the middle one below the peak at x = 0.
        foreach (var x in new[] { -9, 0, 9 })
            pen.Oval(x, x == 0 ? 37.5f : 29.5f, 1.3f, 1.3f, Cream);
    }

    public static void BloomingCactus(Pen pen)
    {
        Pot(pen, Sky, () =>
        {
            using var ball = Paths.Oval(0, -9, 30, 26);
            pen.Lit(ball, Leaf.Mix(Pine, .6f), LineWidth);
            pen.Inside(ball, () =>
            {
                foreach (var x in new[] { -22, -9, 9, 22 })
                {
                    // The factors bend the ribs around the ball: the one at x = 22 starts at 6.6
                    // near the crown, swings out to 24.2 and ends at 19.8.
                    using var rib = Paths.Curve(false, x * .3f, -35, x * 1.1f, -12, x * .9f, 16);
                    pen.Soft(rib, Pine.Shade(.5f).Opacity(.5f), .6f, 1.8f);
                    // The same rib again, 2.2 to the right and lighter, makes the dark one look
                    // like a groove.
                    pen.At(2.2f, 0, 0, 1, () => pen.Soft(rib, Grass.Light(.4f).Opacity(.6f), .8f, 2));
                }
            });
            Spines(pen, -25, -12, -15, -21, -15, -5, 0, -17, 0, -3, 15, -19, 15, -5, 25, -11);
            foreach (var (x, y, size) in new[] { (-17f, -30f, .68f), (8, -35, 1) })
                pen.At(x, y, 0, size, () => Blossom(pen));
        });
        // The hearts are painted on the pot, so they wait until Pot has drawn its wall.
        foreach (var x in new[] { -13, 0, 13 })
            pen.At(x, 34, 0, .055f, () => Icons.Heart(pen, White));
    }

    public static void ToffeePhoto(Pen pen) => Photo(pen, "Toffee", Rose, Sun.Light(.6f), Icons.Heart);

    public static void DoDoPhoto(Pen pen) => Photo(pen, "DoDo", Blue, Mint.Light(.4f), Icons.Star);

    /// <summary>
    /// Built from the dish upwards. The wax must follow the stick, whose upper edge it covers, and
    /// the flame must follow the wick, of which it leaves the part from y = -11 to -17 in sight.
    /// </summary>
    public static void Candle(Pen pen)
    {
        pen.Lit(Paths.Ring(35, 28, 11, 6), Sun.Shade(.08f), LineWidth);
        pen.Lit(Paths.Oval(0, 36, 37, 11), Sun, LineWidth);
        pen.Fill(Paths.Oval(0, 35, 29, 7), Sun.Shade(.35f), Sun.Light(.3f));
        using var stick = Paths.Rect(-18, -12, 36, 50, 9);
        pen.Lit(stick, Lilac, LineWidth);
        pen.Inside(stick, () =>
        {
            pen.Soft(Paths.Oval(0, 0, 20, 18), Pink.Light(.6f).Opacity(.75f), 5);
            // The turn is taken from x, so the stars lean differently: by -55 degrees at x = -11
            // and by 5 at x = 1.
            foreach (var (x, y) in new[] { (-11, 17), (11, 14), (1, 22), (-7, 30), (11, 29) })
                pen.At(x, y, x * 5, .05f, () => Icons.Star(pen, Cream));
        });
        // The shadow of the wax on the stick, which has to be there before the wax is laid over
        // it.
        pen.Soft(Paths.Oval(1, 1, 17, 6), Lilac.Shade(.8f).Opacity(.5f), 2);
        pen.Lit(
            Paths.Blob(
                -18, -12, 0, -17, 18, -12, 18.5f, 4, 14, 6, 11, -1, 7, 2, 5, 13, 1, 12, -1, 1, -7, 0, -10, 8, -14, 9, -18.5f, 2),
            Cream,
            LineWidth);
        pen.Oval(0, -11.5f, 13, 2.6f, Sun.Light(.3f));
        Gloss(pen, 2, -14, -6, -14, 3);
        Gloss(pen, 2.4f, -30, 36, -25, 40, -14, 43);
        pen.Stroke(Ink, 1.8f, 0, -11, 0, -20);
        using var flame = Paths.Blob(2, -49, 9, -35, 9, -24, 0, -17, -9, -24, -7, -36);
        pen.Fill(flame, Coral, Sun);
        // Fill gives no outline, so it is added here, with its width multiplied by the pen's
        // OutlineScale like the others that are drawn by hand.
        pen.Line(flame, Orange.Line(), LineWidth * pen.OutlineScale);
        pen.Soft(Paths.Blob(1, -41, 5.5f, -30, 4.5f, -22, 0, -19, -4.5f, -22, -4.5f, -31), Sun.Light(.6f), 1);
        pen.Soft(Paths.Oval(0, -24.5f, 2.6f, 4), White, .8f);
    }

    public static void SunSticker(Pen pen)
    {
        using var rays = Paths.Star(45, .72f, 10);
        Backing(pen, rays);
        pen.Fill(rays, Sun.Mix(Orange, .6f), Coral.Mix(Orange, .7f));
        pen.Inside(rays, () =>
        {
            // Ten steps of 36 degrees make a full circle. The number matches the 10 given to Star,
            // and both must change together to keep a streak on each ray.
            for (var i = 0; i < 10; i++)
                pen.At(0, 0, i * 36, 1, () => pen.Soft(Paths.Poly(2, -5, -24, 5, -24, 0, -42), Sun.Light(.3f), .5f));
        });
        pen.Lit(Paths.Oval(0, 0, 27, 27), Sun, LineWidth);
        Gloss(pen, 3, -21, -7, -17, -15, -9, -20.5f);
        Face(pen);
    }

    public static void IceCreamSticker(Pen pen) => pen.At(0, 0, 14, 1, () =>
    {
        using var cone = Paths.Poly(6, -21, -2, 21, -2, 0, 48);
        using var scoop = Paths.Blob(
            0, -40, 20, -32, 26, -14, 27, 0, 20, 5, 14, 1, 8, 4, 3, 12, -3, 10, -6, 2, -14, 3, -21, 6, -27, 0, -26, -14, -20, -32);
        // Cone and scoop are joined before the backing is drawn, so the white border runs around
        // the whole and not between the two.
        Backing(pen, cone.Op(scoop, SKPathOp.Union));
        pen.Shape(cone, Baked);
        pen.Inside(cone, () =>
        {
            // Lines from the top edge lean 26 units to either side on their way down and cross to
            // form the waffle pattern. They start outside the cone so that its sides are filled
            // too, and the clip trims them.
            for (var x = -40; x <= 40; x += 10)
            {
                foreach (var side in Paths.Sides)
                    pen.Stroke(DarkWood.Opacity(.55f), 1.3f, x, 0, x + side * 26, 48);
            }
            // The scoop's shadow on the cone. It belongs to the cone's clip and must come before
            // the scoop, which covers its upper part.
            pen.Soft(Paths.Oval(0, 2, 24, 8), DarkWood.Shade(.6f).Opacity(.5f), 2);
        });
        pen.Line(cone, Baked.Line(), LineWidth * pen.OutlineScale);
        pen.Lit(scoop, Mint, LineWidth);
        // The index both turns a sprinkle, by 50 degrees more than the one before, and is passed
        // on to Sprinkle.
        foreach (var (i, (x, y)) in new[] { (-17, -24), (-7, -33), (6, -34), (17, -26), (21, -9), (-21, -6), (0, -2) }.Index())
            pen.At(x, y, i * 50, .13f, () => ToppingPiece.Sprinkle(pen, i));
        pen.At(0, -16, 0, .85f, () => Face(pen));
    });

    private static void Backing(Pen pen, SKPath shape)
    {
        // Strokes lie half on either side of the edge, so the white border shows 5 units wide with
        // a thin darker rim outside. The inner half must be painted over, which is why callers
        // draw the backing first.
        pen.Line(shape, Sand.Line(), 10 + LineWidth);
        pen.Line(shape, White, 10);
    }

    /// <summary>
    /// The face is centred on (0, 0), and callers move and shrink it to fit.
    /// </summary>
    private static void Face(Pen pen)
    {
        foreach (var side in Paths.Sides)
        {
            pen.Oval(side * 10, -3, 3, 3.8f, Ink);
            // The offset of -1 isn't multiplied by side, so both eyes catch the light on their
            // left.
            pen.Oval(side * 10 - 1, -4.4f, 1.1f, 1.3f, White);
            pen.Oval(side * 17, 5, 4.6f, 3, Coral.Opacity(.6f));
        }
        pen.Stroke(Ink, 2.2f, -5, 5, 0, 9, 5, 5);
    }

    /// <summary>Light on a smooth surface.</summary>
    private static void Gloss(Pen pen, float width, params float[] xy) => pen.Stroke(White.Opacity(.65f), width, xy);

    /// <summary>Evenly scattered dark and light grains.</summary>
    private static void Speckle(Pen pen, SKRect area, SKColor color, int count)
    {
        const float goldenRatio = .618034f;
        for (var i = 0; i < count; i++)
        {
            // Multiples of the golden ratio, taken modulo 1, spread x evenly without visible
            // columns: 0, .618, .236, .854 and so on. Meanwhile y goes down in equal steps. This
            // needs no random numbers, and a count of 0 draws nothing.
            var (x, y) = (area.Left + i * goldenRatio % 1 * area.Width, area.Top + (i + .5f) / count * area.Height);
            // Four sizes in turn, from .5 to .95. As the colours repeat after three grains, the
            // same pair of size and colour returns after twelve.
            var radius = .5f + i % 4 * .15f;
            pen.Oval(x, y, radius, radius, (i % 3 == 0 ? White : color).Opacity(.5f));
        }
    }

    private static void Blossom(Pen pen)
    {
        // Six petals, drawn pointing upwards and turned in steps of 60 degrees. Their inner ends
        // meet in the middle, where the yellow disc hides them.
        for (var i = 0; i < 6; i++)
        {
            pen.At(0, 0, i * 60, 1, () =>
            {
                pen.Lit(Paths.Mirror(0, -15, 5, -13, 6.5f, -7, 0, 1), Rose, LineWidth);
                pen.Stroke(Coral.Shade(.2f).Opacity(.6f), 1, 0, -4, 0, -9);
            });
        }
        pen.Shape(Paths.Oval(0, 0, 4.6f, 4.6f), Sun, 1);
    }

    private static void Pot(Pen pen, SKColor color, Action plant)
    {
        pen.Shape(Paths.Oval(0, 9, 28, 7), Choco, LineWidth);
        // The plant is drawn between the soil and the wall of the pot, so that it rises from the
        // soil and its lower end disappears behind the rim.
        plant();
        using var wall = Paths.Poly(8, -26, 14, 26, 14, 20, 46, -20, 46);
        pen.Lit(wall, color, LineWidth);
        pen.Inside(wall, () =>
        {
            Speckle(pen, wall.Bounds, color.Shade(.6f), 26);
            pen.Soft(Paths.Rect(-30, 16, 60, 10, 4), color.Shade(1).Opacity(.5f), 1.6f);
        });
        pen.Lit(Paths.Rect(-30, 9, 60, 13, 5), color.Light(.2f), LineWidth);
        Gloss(pen, 2.6f, -24, 13.5f, -10, 13.5f);
        Gloss(pen, 2.6f, -19.5f, 29, -17.5f, 39);
    }

    /// <summary>
    /// Takes pairs of x and y and draws a small V with its tip just below each point. The number of
    /// values must be even: an odd one would make the last pass read past the end of the array.
    /// </summary>
    private static void Spines(Pen pen, params float[] xy)
    {
        for (var i = 0; i < xy.Length; i += 2)
            pen.Stroke(Cream, 1.1f, xy[i] - 1.8f, xy[i + 1] - 1.8f, xy[i], xy[i + 1] + 1, xy[i] + 1.8f, xy[i + 1] - 1.8f);
    }

    private static void Photo(Pen pen, string breed, SKColor frame, SKColor backdrop, Action<Pen, SKColor> charm)
    {
        // The stay behind the frame
        pen.Shape(Paths.Poly(3, 30, -10, 38, -10, 53, 40, 44, 42), frame.Shade(.3f), LineWidth);
        pen.Lit(Paths.Rect(-40, -47, 80, 93, 8), frame, LineWidth);
        // Lines across the corners where the strips of the frame meet. The -.5 is there because
        // the frame, from y = -47 to 46, has its middle at -.5.
        foreach (var x in Paths.Sides)
        {
            foreach (var y in Paths.Sides)
                pen.Stroke(frame.Shade(.6f).Opacity(.6f), 1, x * 37, y * 43 - .5f, x * 30, y * 36 - .5f);
        }
        pen.Lit(Paths.Rect(-32.5f, -39.5f, 65, 78, 5), White, .8f);
        using var picture = Paths.Rect(-28, -35, 56, 69, 3);
        pen.Fill(picture, backdrop.Light(.6f), backdrop);
        // The name must be one that Breeds.Get knows, and the pose and facing make the animal look
        // out of the picture.
        var sitter = new Animal(Breeds.Get(breed), Pose.Sit) { Facing = Facing.Front };
        pen.Inside(picture, () =>
        {
            foreach (var (x, y, radius) in new[] { (-20, -24, 9), (19, -28, 6), (23, -4, 10), (-24, 8, 7) })
                pen.Oval(x, y, radius, radius, White.Opacity(.4f));
            // The inner shift brings the animal's head to the origin, and the outer call scales it
            // by .54 and sets it at (0, -4). In this order the head lands there for each breed,
            // whatever its size; the clip cuts off the rest of the body.
            pen.At(0, -4, 0, .54f, () => pen.At(-sitter.Puppet.Head.X, -sitter.Puppet.Head.Y, 0, 1, () => sitter.Draw(pen)));
            // A slanting gleam over the sitter, as on glass, so it has to be drawn after the
            // animal.
            pen.Fill(Paths.Poly(0, 10, -36, 24, -36, -8, 36, -22, 36), White.Opacity(.16f));
        });
        pen.Line(picture, frame.Line().Opacity(.5f), 1);
        // The charms sit on the lower corners of the frame, outside the clip, and cover the corner
        // lines there.
        foreach (var side in Paths.Sides)
            pen.At(side * 33, 39, 0, .15f, () => charm(pen, Sun));
    }
}
