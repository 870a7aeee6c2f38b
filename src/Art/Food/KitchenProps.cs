/*
 * Draws the small things of the kitchen and the outlines that stand in for a missing cream or
 * cone. Each figure pairs a bounding box with a function that paints on a pen, with y growing
 * downwards, so what stands on (0, 0) has negative heights. Later calls paint over earlier ones,
 * and that order is what puts one part in front of another. The public methods paint straight onto
 * the pen they are given, so the shelf here and the cupboards of KitchenRoom can share jars and
 * bowls. HandAround and Missing build the figures that differ only in their paths.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>What stands and hangs around the stations, and the outlines that hint at a missing step.</summary>
public static class KitchenProps
{
    private const float LineWidth = 4.5f;

    /// <summary>A board with jars and a trailing plant; (0, 0) is the middle of its top.</summary>
    public static readonly Figure Shelf = new(new(-520, -260, 520, 220), pen =>
    {
        // The brackets come first, so that the board hides their upper ends, which start at 20
        // while the board's front reaches down to 40.
        foreach (var side in Paths.Sides)
            pen.At(side * 330, 20, 0, 1, () => pen.Shape(Paths.Poly(12, -20, 0, 20, 0, 14, 80, -14, 80), Wood.Shade(.25f), LineWidth));
        pen.Shape(Paths.Poly(8, -450, -18, 450, -18, 472, 12, -472, 12), Wood.Light(.55f), LineWidth, depth: .4f);
        pen.Panel(-474, 6, 948, 34, 14, Wood.Light(.1f), LineWidth, depth: .6f);
        // Everything on the shelf stands at y = 0, inside the top face that runs from -18 to 12.
        // The box must hold the tallest and the lowest of it: the milk's cap starts at -216, and
        // the plant's vine hangs down to 150.
        pen.At(-350, 0, 0, 1, () => Jar(pen, ToppingPiece.Cherry, Coral, 170));
        pen.At(-190, 0, 0, 1, () => Jar(pen, ToppingPiece.GummyBear, Tone.Mint, 130));
        pen.At(-20, 0, 0, 1, () => Milk(pen));
        pen.At(150, 0, 0, 1, () => Bowls(pen, Sky, Sun, Pink));
        pen.At(350, 0, 0, 1, () => Plant(pen));
    });

    /// <summary>Two sauce bottles that stand around (0, 0).</summary>
    public static readonly Figure Bottles = new(new(-130, -330, 130, 60), pen =>
    {
        pen.At(-44, -10, 0, 1, () => Bottle(pen, Hex("9A6247"), Garnishes.ChocolateBar));
        // This bottle stands 46 lower than the other and is painted after it, so it looks nearer
        // where the two overlap.
        pen.At(46, 36, 0, 1, () => Bottle(pen, Rose, Garnishes.Strawberry));
    });

    /// <summary>A mug of little spoons that stands on (0, 0).</summary>
    public static readonly Figure Spoons = new(new(-130, -290, 130, 30), pen => pen.At(0, 0, 0, .9f, () =>
    {
        SKColor[] colors = [Pink, Sky, Sun, Lilac];
        // The far rim, the spoons and the front of the mug are painted in this order, so the
        // spoons seem to stand inside. The oval's lowest point, -130 + 18 = -112, meets the dip in
        // the front's upper edge.
        pen.Shape(Paths.Oval(0, -130, 68, 18), Cream.Shade(.7f), LineWidth);
        for (var i = 0; i < colors.Length; i++)
        {
            // The four spoons fan out from x = -21 at -20 degrees to x = 21 at 19 degrees, and the
            // odd ones have their bowls 8 higher. The union of handle and bowl gives one outline
            // without a line where they meet.
            pen.At(i * 14 - 21, -50, i * 13 - 20, 1, () => pen.Shape(
                Paths.Rect(-7, -160, 14, 150, 6).Op(Paths.Oval(0, -180 - i % 2 * 8, 22, 32), SKPathOp.Union), colors[i], 4));
        }
        pen.Shape(
            Paths.Blob(-68, -130, -50, -118, 0, -112, 50, -118, 68, -130, 66, -90, 58, -10, 0, 8, -58, -10, -66, -90),
            White, LineWidth);
        pen.At(0, -54, 0, .6f, () => Icons.Heart(pen));
    }));

    /// <summary>A knob on which something hangs.</summary>
    public static readonly Figure Peg = new(new(-40, -40, 40, 40), pen =>
    {
        pen.Shape(Paths.Oval(0, 0, 21, 21), Wood, 3.5f);
        pen.Oval(-6, -7, 6, 5, White.Opacity(.7f));
    });

    /// <summary>The player's gloved hand. It comes from below and closes from the right around what stands at (0, 0).</summary>
    public static readonly Figure Hand = HandAround(
        Paths.Blob(10, -66, 84, -76, 150, -24, 186, 90, 214, 206, 150, 240, 78, 240, 48, 150, 0, 84),
        Enumerable.Range(0, 3).Select(i => Paths.Oval(i * 9 - 2, i * 50 - 42, 62 - i * 4, 33)),
        [-40, -16, -14, -12, 12, -15, -30, 35, -4, 39, 22, 36]);

    /// <summary>Around a cup whose right edge is at (0, 0): the thumb is behind it, and the toes reach over its front.</summary>
    public static readonly Figure HandOnCup = HandAround(
        Paths.Blob(10, -66, 84, -80, 150, -28, 186, 90, 214, 206, 150, 240, 78, 240, 48, 150, 4, 84),
        Enumerable.Range(0, 3).Select(i => Paths.Oval(i * 8 - 10, i * 50 - 42, 70 - i * 4, 33)),
        [-50, -17, -20, -13, 14, -17, -40, 34, -10, 38, 22, 34]);

    /// <summary>A string of lamps that hangs from (0, 0). It ends just before the edges of its station, or the next one would show it.</summary>
    public static readonly Figure Lamps = new(new(-671, -20, 671, 220), pen =>
    {
        // Two equal arcs: the height is 0 at x = 0 and at both ends, ±675, and 90 halfway at
        // ±337.5. String and lamps both take their height from here, so the lamps stay on the
        // string when the curve changes.
        static float Sag(float x) => 90 * MathF.Abs(MathF.Sin(x / 675 * MathF.PI));
        // Points every 45 from -675 to 675, a little past the box, which ends at ±671.
        pen.Stroke(DarkWood.Opacity(.8f), 4, [.. Enumerable.Range(-15, 31).SelectMany(i => new[] { i * 45, Sag(i * 45) })]);
        // Ten lamps from -607.5 to 607.5. Half a step of 67.5 is left at each end, so the spacing
        // of 135 carries on into a neighbour that is 1350 away.
        for (var x = -607.5f; x < 675; x += 135)
        {
            pen.Glow(x, Sag(x) + 38, 74, Hex("FFE27A"), .55f);
            pen.Shape(Paths.Oval(x, Sag(x) + 38, 19, 23), Hex("FFEFA8"), 3);
            // The socket ends at 18 below the string and the bulb begins at 15, so it has to be
            // painted after the bulb to cover its top.
            pen.Panel(x - 9, Sag(x) - 2, 18, 20, 4, DarkWood, 0);
        }
        // The end knobs reach out to 656 + 11 = 667, which keeps them whole inside the box.
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Oval(side * 656, 3, 11, 11), Coral, 3);
    });

    /// <summary>A checked towel over a rail, which is at (0, 0). It is no higher than the hint that covers it during the first order.</summary>
    public static readonly Figure Towel = new(new(-120, -30, 120, 190), pen => pen.At(0, 0, 0, .86f, () =>
    {
        pen.Panel(-104, -9, 208, 18, 9, Sun, 4);
        // The back half of the towel hangs to 196 and the front one only to 168, so a strip of it
        // shows below.
        pen.Shape(Paths.Poly(14, -62, -8, 80, -8, 84, 196, -56, 192), Coral.Light(.3f), LineWidth);
        using var cloth = Paths.Poly(16, -80, -18, 70, -18, 73, 162, -85, 168);
        pen.Fill(cloth, White);
        pen.Inside(cloth, () =>
        {
            // One counter places both the upright and the level stripes. Each is 23 wide in a step
            // of 46, and where two half-transparent ones cross the colour doubles, which makes the
            // checks.
            for (var step = -80; step < 180; step += 46)
            {
                pen.Rect(step, -20, 23, 200, 0, Coral.Opacity(.42f));
                pen.Rect(-100, step, 200, 23, 0, Coral.Opacity(.42f));
            }
            pen.Soft(Paths.Rect(24, 20, 16, 170, 8), Ink.Opacity(.18f), 8);
        });
        // The outline follows after the clipped stripes, which would otherwise cover its inner
        // half.
        pen.Line(cloth, Coral.Line(), LineWidth);
    }));

    /// <summary>A child's drawing of an ice cream, taped up at (0, 0).</summary>
    public static readonly Figure Doodle = new(new(-140, -40, 140, 320), pen => pen.At(0, 0, 4, .84f, () =>
    {
        pen.Panel(-96, 0, 200, 270, 8, White, 4, depth: .4f);
        pen.Line(Paths.Poly(6, -36, 140, 46, 136, 6, 240), Orange, 9);
        pen.Stroke(Rose, 10, -46, 128, 10, 132, 54, 116, 0, 106, -36, 98, 4, 88, 36, 78, -8, 66, 12, 40);
        pen.At(-58, 214, -14, .3f, () => Icons.Heart(pen));
        pen.At(68, 204, 14, .34f, () => Icons.Paw(pen));
        // The tape is last because it has to lie across the paper's upper edge at y = 0.
        pen.At(0, 0, -7, 1, () => pen.Rect(-48, -18, 96, 38, 3, Sun.Opacity(.9f)));
    }));

    /// <summary>An oven glove on a hook at (0, 0).</summary>
    public static readonly Figure Glove = new(new(-150, -30, 130, 340), pen => pen.At(0, 0, 7, 1, () =>
    {
        pen.Line(Paths.Oval(0, 28, 15, 32), Cream, 8);
        pen.Shape(Paths.Oval(0, 0, 14, 14), Sun, 4);
        using var glove = Paths.Blob(
            -52, 80, 0, 70, 58, 80, 72, 200, 58, 286, 0, 304, -44, 264, -54, 222, -92, 224, -100, 186, -62, 140);
        pen.Shape(glove, Sun, LineWidth);
        foreach (var (x, y) in new[] { (-20f, 140f), (34, 160), (-6, 206), (38, 240), (-4, 272), (-72, 194) })
            pen.Oval(x, y, 10, 10, White.Opacity(.9f));
        // The cuff covers the lower end of the hanging loop, which reaches to 60, and the open top
        // of the glove.
        pen.Panel(-66, 54, 138, 50, 18, White, LineWidth);
    }));

    /// <summary>The outline of the cream above a mouth at (0, 0).</summary>
    public static readonly Figure MissingCream = Missing(
        new(-210, -440, 210, 40),
        () => Paths.Mirror(0, -400, 40, -330, 90, -280, 86, -240, 140, -190, 130, -140, 180, -80, 160, -10, 0, 10),
        pen => Serving.Cream(pen, Swirl.Vanilla, floors: 3, rim: 5));

    public static readonly Figure Spark = new(new(-30, -30, 30, 30), pen => pen.Sparkle(28));

    /// <summary>White, to be tinted.</summary>
    public static readonly Figure Dollop = new(new(-22, -22, 22, 22), pen => pen.Oval(0, 0, 15, 13, SKColors.White));

    /// <summary>The outline of a cone or cup that stands at (0, 0).</summary>
    public static Figure MissingCone(ConeShape cone)
    {
        // Built first with the cone's own origin at its mouth. Simplify removes overlaps within
        // the grown path, so that the dashes do not run through its inside.
        var missing = Missing(new(-220, -90, 220, cone.Length + 60), () => Paths.Grow(cone.Outline(), 16).Simplify(), cone.Whole);
        var bounds = missing.Bounds;
        // Moves the box by the same amount as the drawing below, so that (0, 0) becomes the foot.
        // With a length of 300, the box from -90 to 360 becomes -390 to 60. SKRect is a struct, so
        // only this copy changes.
        bounds.Offset(0, -cone.Length);
        return new(bounds, pen => pen.At(0, -cone.Length, 0, 1, () => missing.Draw(pen)));
    }

    /// <summary>
    /// Stands on (0, 0) and is 24 higher than the given height because of the lid.
    /// </summary>
    public static void Jar(Pen pen, ToppingPiece piece, SKColor lid, float height)
    {
        using var glass = Paths.Rect(-66, -height, 132, height, 30);
        pen.Fill(glass, Hex("EAF7F7"));
        pen.Inside(glass, () =>
        {
            // Three pieces for each full 44 of height: 170 gives 3 rows and 9 pieces, 130 gives 2
            // rows and 6, and less than 44 gives none. Odd rows are shifted by 10. The product
            // with 47 spreads the angles between -35 and 34 without chance, so a jar looks the
            // same at every drawing. Counting down paints the lower rows over the upper ones.
            for (var i = (int)(height / 44) * 3 - 1; i >= 0; i--)
                pen.At(i % 3 * 40 - 44 + i / 3 % 2 * 10, -26 - i / 3 * 36, i * 47 % 70 - 35, .62f, () => piece.Draw(pen));
        });
        pen.Fill(glass, White.Opacity(.18f));
        pen.Stroke(White.Opacity(.85f), 9, -48, -height + 34, -48, -height * .4f);
        pen.Line(glass, Sky.Line().Opacity(.7f), LineWidth);
        pen.Panel(-56, -height - 24, 112, 32, 12, lid, LineWidth);
    }

    /// <summary>A stack, from the lowest upwards.</summary>
    public static void Bowls(Pen pen, params SKColor[] colors)
    {
        // Each bowl sits 30 above the last and hides its rim. The tilt grows by 3 degrees from -3,
        // so a stack of three leans -3, 0 and 3. Without colours nothing is drawn.
        for (var i = 0; i < colors.Length; i++)
            pen.At(0, -i * 30, i * 3 - 3, 1, () => pen.Shape(Paths.Poly(22, -82, -58, 82, -58, 50, 0, -50, 0), colors[i], LineWidth));
    }

    public static void Mug(Pen pen, SKColor color)
    {
        // The handle is a full ring from 14 to 38; the body, painted over it up to x = 24, leaves
        // only the outer part.
        pen.Line(Paths.Oval(26, -30, 12, 14), color.Shade(.2f), 7);
        pen.Panel(-24, -56, 48, 56, 11, color, 3);
        pen.At(0, -28, 0, .2f, () => Icons.Heart(pen));
    }

    public static void Teapot(Pen pen)
    {
        pen.Line(Paths.Oval(46, -38, 17, 20), Lilac.Shade(.2f), 8);
        pen.Shape(Paths.Poly(6, -36, -22, -70, -62, -60, -66, -30, -46), Lilac, 3);
        pen.Shape(Paths.Oval(0, -36, 48, 36), Lilac.Light(.2f), 3);
        pen.Shape(Paths.Oval(0, -74, 8, 8), Sun, 3);
        // The lid comes after the knob and hides its lower half.
        pen.Panel(-24, -72, 48, 11, 5, Lilac, 3);
        foreach (var x in new[] { -22, 0, 22 })
            pen.Oval(x, -34, 6, 6, White.Opacity(.9f));
    }

    /// <summary>Curled up on a cushion, beside a piece of cheese.</summary>
    public static void SleepingMouse(Pen pen)
    {
        var fur = Hex("D8CEDC");
        pen.Panel(-106, -24, 140, 26, 13, Pink, 3);
        // The tail starts inside the body, which is painted next and covers that end.
        pen.Stroke(Rose, 5, -80, -28, -98, -34, -92, -48);
        pen.Shape(Paths.Blob(-84, -22, -82, -56, -44, -76, -4, -62, 10, -22), fur, 3);
        pen.Shape(Paths.Oval(-26, -64, 14, 15), fur, 3);
        pen.Oval(-26, -62, 8, 9, Pink);
        pen.Shape(Paths.Blob(-36, -28, -28, -54, 0, -56, 26, -30, 6, -20), fur.Light(.3f), 3);
        pen.Oval(24, -31, 5, 4.5f, Rose);
        pen.Stroke(Ink, 3.2f, -8, -38, -2, -33, 5, -37);
        pen.Shape(Paths.Poly(4, 50, 0, 108, 0, 108, -34), Sun, 3);
        pen.Oval(92, -14, 6, 5, Orange);
        pen.Oval(76, -6, 4, 3.5f, Orange);
    }

    /// <summary>The player's arm in its sleeve, which comes from the lower right.</summary>
    private static Figure HandAround(SKPath palm, IEnumerable<SKPath> toes, float[] creases) => new(new(-130, -140, 760, 1440), pen =>
    {
        var (fur, sock) = (Hex("F6B866"), Hex("FFF6E6"));
        pen.At(96, 60, -18, 1, () => Sleeve(pen));
        // Op returns a new path at each step, so the palm stays as it was and can serve the next
        // drawing; do not dispose it here. The union leaves one outline around palm and toes, and
        // the creases below part the toes again.
        var whole = toes.Aggregate(palm, static (path, toe) => path.Op(toe, SKPathOp.Union));
        pen.Fill(whole, fur.Light(.3f), fur.Shade(.15f), 20);
        // The pale fluff and the stripes are larger than the hand and rely on this clip to end at
        // its edge.
        pen.Inside(whole, () =>
        {
            pen.Fill(Paths.Fluffy(Paths.Oval(0, 0, 112, 116), 44, .25f), sock, sock.Mix(fur, .25f));
            foreach (var (x, y) in new[] { (150f, 64f), (166, 122) })
                pen.Stroke(fur.Shade(.5f), 17, x + 50, y - 20, x + 10, y - 2, x - 22, y + 2);
        });
        pen.Line(whole, fur.Line(), LineWidth);
        // Six numbers are one stroke of three points, so the array's length must be a multiple of
        // six. Three toes need two creases, each where neighbours overlap: in Hand the first two
        // toes share the heights -25 to -9, and the first crease runs from -16 to -15.
        foreach (var crease in creases.Chunk(6))
            pen.Stroke(fur.Line(), LineWidth, crease);
        // The cuff hides the joint of hand and sleeve. The sleeve begins at (0, 170) in its own
        // space; turned by -18 degrees and moved by (96, 60), that is about (148, 222). Change
        // these numbers together.
        pen.At(148, 222, -18, 1, () => pen.Panel(-98, -28, 196, 60, 28, Cream, LineWidth, depth: .7f));
    });

    /// <summary>Runs down from the cuff and bends a little at the elbow.</summary>
    private static void Sleeve(Pen pen)
    {
        // The middle line starts at 0 at the cuff, swings out to 46 near y = 830 and returns to
        // about 16 at 1340.
        static float Middle(float y) => 46 * MathF.Sin((y - 170) / 420);
        // Half the width is 80 at the cuff and about 114 near y = 563. The limit of 1.7 stops the
        // sine soon after its peak, so the sleeve does not narrow again, and from 600 on it widens
        // by .09 per unit to about 180 at the end.
        static float HalfWidth(float y) => 80 + 34 * MathF.Sin(MathF.Min((y - 170) / 250, 1.7f)) + MathF.Max(y - 600, 0) * .09f;

        float[] heights = [170, 260, 350, 440, 530, 620, 710, 800, 900, 1010, 1120, 1230, 1340];
        // Down the left edge and back up the right one. With both edges in the same direction the
        // outline would cross itself.
        using var sleeve = Paths.Poly(
            30,
            [
                .. heights.SelectMany(y => new[] { Middle(y) - HalfWidth(y), y }),
                .. heights.Reverse().SelectMany(y => new[] { Middle(y) + HalfWidth(y), y }),
            ]);
        pen.Shape(sleeve, Coral, LineWidth, depth: .7f);
        pen.Inside(sleeve, () =>
        {
            // The stripes reach 180 to each side, more than half the sleeve's width at the last
            // one (about 175 at y = 1284), so the clip trims both ends. Their middle hangs 28
            // lower, which makes the arm look round.
            for (var y = 276; y < 1340; y += 84)
                pen.Stroke(White.Opacity(.85f), 34, Middle(y) - 180, y - 8, Middle(y), y + 20, Middle(y) + 180, y - 8);
            // A fold starts on an edge, and its sign must point inwards: -1 from the right edge,
            // positive from the left. The size of the number stretches it.
            Fold(pen, Middle(262) + HalfWidth(262), 262, -1);
            Fold(pen, Middle(330) - HalfWidth(330), 330, 1);
            Fold(pen, Middle(620) - HalfWidth(620), 620, 1.4f);
        });
        pen.Line(sleeve, Coral.Line(), LineWidth);
    }

    /// <summary>A crease from the edge of the cloth inwards.</summary>
    private static void Fold(Pen pen, float x, float y, float way)
    {
        using var shade = Paths.Blob(x, y - 10, x + way * 60, y + 8, x + way * 92, y + 2, x + way * 56, y + 26, x, y + 22);
        pen.Fill(shade, Coral.Shade(.5f).Opacity(.4f));
        pen.Stroke(Coral.Line().Opacity(.8f), 4, x, y, x + way * 50, y + 14, x + way * 88, y + 4);
    }

    /// <summary>A pale copy of what is missing, with a dashed line around it.</summary>
    private static Figure Missing(SKRect bounds, Func<SKPath> outline, Action<Pen> draw) => new(bounds, pen =>
    {
        // The outline is made anew for each drawing because it is disposed at the end of it; a
        // function that returned a shared path would break the second drawing.
        using var path = outline();
        using var dashes = pen.Paint(White, 9);
        dashes.PathEffect = SKPathEffect.CreateDash([30, 24], 0);
        using var pale = pen.Paint(White.Opacity(.6f));
        pen.Soft(path, White.Opacity(.7f), 12);
        // The layer is blended as a whole at Restore. Painting each part at .6 instead would let
        // the parts show through one another where they overlap. Whatever draw saves on the canvas
        // it must restore itself, or the Restore below would close the wrong level.
        pen.Canvas.SaveLayer(pale);
        draw(pen);
        pen.Canvas.Restore();
        // This line is 15 wide and lies under the dashes of 9, so a faint border shows beside them
        // and in their gaps.
        pen.Line(path, Coral.Line().Opacity(.35f), 15);
        pen.Canvas.DrawPath(path, dashes);
    });

    private static void Milk(Pen pen)
    {
        using var bottle = Paths.Poly(20, -26, -200, 26, -200, 26, -160, 52, -120, 52, 0, -52, 0, -52, -120, -26, -160);
        pen.Shape(bottle, White, LineWidth);
        pen.Inside(bottle, () => pen.Rect(-50, -96, 100, 62, 0, Sky));
        pen.Fill(Paths.Mirror(0, -87, 6, -75, 14, -60, 9, -47, 0, -44), White);
        pen.Panel(-32, -216, 64, 26, 9, Blue, LineWidth);
    }

    private static void Plant(Pen pen)
    {
        // Five leaves fan out from -60 to 60 degrees and shrink from 1.35 in the middle to 1.11
        // outside. They come before the pot, which covers their lower ends.
        for (var i = -2; i <= 2; i++)
            pen.At(i * 8, -84, i * 30, 1.35f - Math.Abs(i) * .12f, () => Garnishes.HerbLeaf(pen, i % 2 == 0 ? Leaf : Pine));
        pen.Shape(Paths.Poly(14, -58, -90, 58, -90, 44, 0, -44, 0), Clay, LineWidth);
        pen.Panel(-64, -100, 128, 30, 10, Clay.Light(.25f), LineWidth);
        pen.Stroke(Pine, 5, 44, -98, 84, -64, 92, 30, 82, 150);
        // Leaves alternate at 180 - 55 and 180 + 55 degrees, to either side of the hanging vine.
        for (var i = 0; i < 6; i++)
            pen.At(88, -56 + i * 38, i % 2 == 0 ? 125 : 235, .55f, () => Garnishes.HerbLeaf(pen, i % 2 == 0 ? Leaf : Pine));
    }

    private static void Bottle(Pen pen, SKColor sauce, Action<Pen> taste)
    {
        pen.Shape(Paths.Poly(7, -8, -300, 8, -300, 22, -226, -22, -226), White, 4);
        pen.Panel(-54, -210, 108, 210, 30, sauce, LineWidth);
        // The cap hides both the foot of the spout and the upper edge of the bottle, so it follows
        // them.
        pen.Panel(-38, -234, 76, 34, 10, White, 4);
        pen.Stroke(White.Opacity(.55f), 10, -36, -184, -36, -158);
        pen.Panel(-42, -136, 84, 92, 18, Cream, 3);
        // The middle of the label, which runs from -136 to -44.
        pen.At(0, -90, 0, .66f, () => taste(pen));
    }
}
