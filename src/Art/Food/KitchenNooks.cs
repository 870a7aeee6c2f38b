/*
 * Defines decorations for a kitchen as static figures, each made of a box (left, top, right,
 * bottom) and a delegate that draws within the same coordinates. The origin is the point of
 * attachment or the middle: standing things rise from it into negative y, hanging things reach
 * down from it, and the clock and the prize lie around it. Roots, cords and joints are painted
 * first and hidden by pots, rims or rails that follow, so the order of the calls matters. Leaves
 * come from Garnishes, signs from Icons, and the books share one helper.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>What fills the wall and the counter between the stations where a window shows more of them.</summary>
public static class KitchenNooks
{
    private const float LineWidth = 4.5f;

    /// <summary>Basil in a pot that stands on (0, 0).</summary>
    public static readonly Figure Basil = new(new(-120, -260, 120, 20), pen =>
    {
        for (var i = 0; i < 9; i++)
        {
            // Three rows of three, from the bottom up, each row narrower and smaller. For i = 5,
            // row 1 and column 2 give a leaf at (28, -138), turned by 44, at size 1.05, in the
            // darker green since 1 + 2 is odd.
            var (row, column) = Math.DivRem(i, 3);
            pen.At((column - 1) * (34 - row * 6), -104 - row * 34, (column - 1) * (46 - row * 6) + row * 4, 1.15f - row * .1f,
                () => Garnishes.HerbLeaf(pen, (row + column) % 2 == 0 ? Leaf : Pine));
        }
        pen.Shape(Paths.Poly(14, -54, -92, 54, -92, 42, 0, -42, 0), White, LineWidth);
        // The rim spans y from -108 to -78, so it hides the lowest roots at -104 as well as the
        // pot's upper edge at -92.
        pen.Panel(-61, -108, 122, 30, 10, Sky, LineWidth);
        pen.At(0, -38, 0, .36f, () => Icons.Heart(pen));
    });

    /// <summary>A round teapot that stands on (0, 0).</summary>
    public static readonly Figure Teapot = new(new(-120, -210, 120, 20), pen =>
    {
        // The handle is an outlined ring made of two strokes: the pink one, 15 wide, leaves (24 -
        // 15) / 2 = 4.5 of the darker one on either side, the same as LineWidth.
        pen.Line(Paths.Oval(52, -76, 30, 36), Pink.Line(), 24);
        pen.Line(Paths.Oval(52, -76, 30, 36), Pink, 15);
        pen.Shape(Paths.Poly(10, -40, -34, -52, -82, -92, -126, -72, -138, -28, -96, -20, -50), Pink, LineWidth);
        using var belly = Paths.Blob(0, -142, 48, -122, 64, -66, 44, -6, 0, 2, -44, -6, -64, -66, -48, -122);
        // Painted after handle and spout, so that the body covers their inner ends.
        pen.Shape(belly, Pink, LineWidth);
        // Clipping keeps the dots within the body, even those close to its edge.
        pen.Inside(belly, () =>
        {
            foreach (var (x, y) in new[] { (-44f, -98f), (-42, -26), (42, -102), (40, -28), (0, -122) })
                pen.Oval(x, y, 8, 8, White.Opacity(.85f));
        });
        pen.At(0, -62, 0, .5f, () => Icons.Paw(pen));
        pen.Shape(Paths.Blob(-42, -132, 0, -162, 42, -132, 0, -124), Pink.Light(.3f), LineWidth);
        pen.Shape(Paths.Oval(0, -166, 13, 13), Sun, 4);
    });

    /// <summary>A cupcake under a glass dome, on a foot that stands on (0, 0).</summary>
    public static readonly Figure CakeStand = new(new(-120, -280, 120, 20), pen =>
    {
        pen.Shape(Paths.Poly(10, -12, -60, 12, -60, 18, -12, 46, 0, -46, 0, -18, -12), Mint, LineWidth);
        pen.Shape(Paths.Poly(10, -44, -126, 44, -126, 32, -70, -32, -70), Sun, 4);
        // The pleats spread upwards like the paper cup: x = 22 runs from 25.3 at the top to 19.8
        // at the bottom.
        for (var x = -22; x <= 22; x += 22)
            pen.Stroke(Sun.Line().Opacity(.5f), 4, x * 1.15f, -120, x * .9f, -76);
        pen.Shape(Paths.Blob(-50, -122, -42, -158, -14, -180, 0, -204, 14, -180, 42, -158, 50, -122, 0, -114), Rose.Light(.35f), LineWidth);
        pen.Stroke(Rose.Line().Opacity(.5f), 4, -34, -148, 0, -138, 36, -152);
        pen.Shape(Paths.Oval(0, -204, 13, 13), Red, 4);
        using var dome = Paths.Blob(-70, -74, -72, -150, -48, -214, 0, -238, 48, -214, 72, -150, 70, -74);
        // The glass is a thin tint over the finished cupcake, so it must come after it; the
        // highlight and the outline follow on top.
        pen.Fill(dome, Sky.Light(.75f).Opacity(.3f));
        pen.Stroke(White.Opacity(.9f), 8, -52, -116, -52, -160, -38, -198);
        pen.Line(dome, Sky.Line().Opacity(.75f), 4);
        pen.Shape(Paths.Oval(0, -246, 12, 12), Mint, 4);
        // The plate reaches from -82 to -58 and comes last, which hides the lower edge of the dome
        // at -74 and the foot of the cupcake at -70.
        pen.Panel(-84, -82, 168, 24, 12, Mint, LineWidth, depth: .6f);
    });

    /// <summary>Cookery books that stand on (0, 0).</summary>
    public static readonly Figure Books = new(new(-110, -230, 110, 20), pen =>
    {
        Book(pen, -46, 0, 48, 186, Lilac, Icons.Heart);
        Book(pen, 2, 0, 44, 160, Sun, Icons.Star);
        // With its middle at -23 and a width of 42, the book's right edge is at -2, so it turns
        // about its lower right corner rather than its middle.
        pen.At(72, 0, -11, 1, () => Book(pen, -23, 0, 42, 176, Coral, Icons.Paw));
    });

    /// <summary>A clock with a cat's ears around (0, 0).</summary>
    public static readonly Figure Clock = new(new(-130, -150, 130, 130), pen =>
    {
        foreach (var side in Paths.Sides)
        {
            // The inner corner of the ear is about 92 from the middle, within the radius of 104,
            // so the disc painted later covers it.
            pen.Shape(Paths.Poly(14, side * 26, -88, side * 76, -134, side * 92, -52), Coral, LineWidth);
            pen.Fill(Paths.Poly(8, side * 50, -92, side * 73, -114, side * 80, -74), Pink);
        }
        pen.Shape(Paths.Oval(0, 0, 104, 104), Coral, LineWidth);
        using var face = Paths.Oval(0, 0, 82, 82);
        pen.Fill(face, White, Cream);
        pen.Line(face, Coral.Line().Opacity(.6f), 4);
        for (var hour = 0; hour < 12; hour++)
        {
            // The angle starts at the top and runs clockwise. As y grows downwards, the cosine is
            // negated: hour 0 lands at (0, -66) and hour 3 at (66, 0).
            var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
            // Every third mark is larger and coloured, which leaves four strong ones.
            var size = hour % 3 == 0 ? 7 : 4;
            pen.Oval(sin * 66, -cos * 66, size, size, hour % 3 == 0 ? Coral : Clay.Opacity(.6f));
        }
        // The thicker hand is about 35 long, the thinner about 51. The hub is painted last, over
        // the point where they meet.
        pen.Stroke(Ink, 9, 0, 0, -26, -24);
        pen.Stroke(Ink, 7, 0, 0, 22, -46);
        pen.Shape(Paths.Oval(0, 0, 10, 10), Sun, 3);
    });

    /// <summary>A calendar page with a marked day; it hangs from (0, 0).</summary>
    public static readonly Figure Calendar = new(new(-120, -30, 120, 250), pen => pen.At(0, 0, -3, 1, () =>
    {
        pen.Panel(-92, 14, 184, 214, 12, White, LineWidth, depth: .4f);
        // Has the same left, top, width and corner as the page, so the two outlines meet exactly
        // along the top.
        using var head = Paths.Rect(-92, 14, 184, 62, 12);
        pen.Shape(head, Mint, LineWidth);
        foreach (var x in new[] { -44f, 44 })
            pen.Panel(x - 6, -2, 12, 34, 6, Steel, 3.5f);
        pen.At(0, 48, 0, .42f, () => Icons.Paw(pen));
        for (var day = 0; day < 15; day++)
        {
            // Five columns, 33 apart, and three rows, 40 apart. Days count from 0, so the marked
            // day 8 is in column 3 of row 1, at (99 - 66, 104 + 40) = (33, 144).
            var (x, y) = (day % 5 * 33 - 66, 104 + day / 5 * 40);
            pen.Panel(x - 11, y - 11, 22, 22, 6, Sand.Light(.3f), 0);
            if (day == 8)
                pen.At(x, y, 8, .36f, () => Icons.Heart(pen));
        }
    }));

    /// <summary>A whisk, a ladle and a spatula on a rail around (0, 0).</summary>
    public static readonly Figure Utensils = new(new(-130, -30, 130, 330), pen =>
    {
        // The hooks start at the height of the rail and end at 28. The tools hang from 26 and
        // cover the lower ends, and the rail, painted last, covers the upper ones.
        foreach (var x in new[] { -70f, 0, 70 })
            pen.Stroke(Steel.Line(), 6, x, 0, x + 8, 18, x, 28);
        pen.At(-70, 26, 3, 1, () =>
        {
            // Three ovals with the same middle and height but half-widths of 32, 19 and 6 look
            // like the wires of a whisk. Their tops at 140 vanish under the handle, which ends at
            // 144.
            for (var wire = 0; wire < 3; wire++)
                pen.Line(Paths.Oval(0, 202, 32 - wire * 13, 62), Steel.Line(), 5);
            pen.Panel(-10, 0, 20, 144, 10, Coral, LineWidth);
        });
        pen.At(0, 26, 0, 1, () =>
        {
            pen.Panel(-7, 0, 14, 190, 7, Steel, LineWidth);
            // The bowl begins at 176 and the rod ends at 190, so the bowl has to come second to
            // hide the rod's end.
            pen.Shape(Paths.Blob(-36, 176, 36, 176, 30, 222, 0, 236, -30, 222), Steel.Light(.35f), LineWidth);
            pen.Panel(-10, 0, 20, 70, 10, Sun, LineWidth);
        });
        pen.At(70, 26, -3, 1, () =>
        {
            pen.Panel(-9, 0, 18, 170, 9, Wood.Light(.2f), LineWidth);
            pen.Panel(-28, 138, 56, 100, 18, Mint, LineWidth);
        });
        pen.Panel(-112, -9, 224, 18, 9, Wood, LineWidth);
    });

    /// <summary>A slate with a cone in chalk; it hangs from (0, 0).</summary>
    public static readonly Figure Slate = new(new(-130, -30, 130, 330), pen =>
    {
        // The cord's ends at 62 lie under the frame, which starts at 56.
        pen.Stroke(DarkWood, 5, -60, 62, 0, 4, 60, 62);
        pen.Shape(Paths.Oval(0, 2, 11, 11), Sun, 3.5f);
        pen.Panel(-102, 56, 204, 252, 18, Wood, LineWidth);
        // The writing surface is set in by 20 on each side: 204 - 40 = 164 wide and 252 - 40 = 212
        // high. A change to the frame has to be repeated here.
        pen.Fill(Paths.Rect(-82, 76, 164, 212, 10), Hex("55706E"), Hex("46605F"));
        var chalk = White.Opacity(.88f);
        pen.Line(Paths.Poly(8, -36, 186, 36, 186, 0, 268), chalk, 6);
        pen.Stroke(chalk, 4, -20, 190, 12, 236);
        pen.Stroke(chalk, 4, 20, 190, -12, 236);
        pen.Line(Paths.Blob(-44, 180, -34, 148, -14, 126, 0, 102, 14, 126, 34, 148, 44, 180, 0, 188), Pink.Light(.2f), 6);
        pen.Stroke(Pink.Light(.2f), 5, -26, 158, 2, 164, 28, 150);
        foreach (var (x, y) in new[] { (-60f, 104f), (58, 116), (-58, 244), (56, 250) })
            pen.At(x, y, 0, 1, () => pen.Fill(Paths.Star(13, .5f), Sun.Opacity(.9f)));
    });

    /// <summary>A prize rosette in a frame around (0, 0).</summary>
    public static readonly Figure Prize = new(new(-130, -150, 130, 150), pen =>
    {
        pen.Panel(-104, -126, 208, 252, 16, Sun, LineWidth);
        pen.Fill(Paths.Rect(-82, -104, 164, 208, 8), White, Cream);
        // The ribbons start at y = 4 to 10, while the rosette reaches down to about -20 + 58 = 38,
        // so their upper ends disappear behind it.
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Poly(4, side * 6, 10, side * 34, 4, side * 48, 84, side * 28, 72, side * 14, 90), Blue, 4);
        pen.Shape(Paths.Petals(0, -20, 58, 12, .14f), Sky, LineWidth);
        pen.Shape(Paths.Oval(0, -20, 37, 37), White, 4);
        pen.At(0, -20, 0, .5f, () => Icons.Paw(pen));
    });

    /// <summary>A trailing plant in a hanging pot; its cords meet at (0, 0).</summary>
    public static readonly Figure HangingPlant = new(new(-130, -20, 130, 400), pen =>
    {
        pen.Stroke(Sand.Line(), 5, -52, 176, 0, 0);
        pen.Stroke(Sand.Line(), 5, 52, 176, 0, 0);
        pen.Shape(Paths.Oval(0, 0, 12, 12), Sun, 3);
        // Leaves fan out from -64 to 64 degrees and shrink from 1.15 in the middle to .95 outside.
        // Testing the remainder against 0 also works for negative i, where -1 % 2 is -1.
        for (var i = -2; i <= 2; i++)
            pen.At(i * 13, 168, i * 32, 1.15f - Math.Abs(i) * .1f, () => Garnishes.HerbLeaf(pen, i % 2 == 0 ? Leaf : Pine));
        pen.Shape(Paths.Blob(-64, 170, 64, 170, 52, 232, 0, 254, -52, 232), Lilac, LineWidth);
        // Spans y from 158 to 184 and so hides the leaf roots at 168, the cord ends at 176 and the
        // starts of the trailing stems at 170.
        pen.Panel(-68, 158, 136, 26, 12, Lilac.Light(.3f), LineWidth);
        foreach (var (x, leaves) in new[] { (-58f, 4), (-22, 2), (54, 5) })
        {
            // The stem's length follows its number of leaves: 4 leaves end it at 180 + 144 = 324,
            // with the last leaf at 208 + 108 = 316, always 8 above the end.
            pen.Stroke(Pine, 5, x, 170, x * 1.2f, 220, x * 1.15f, 180 + leaves * 36);
            // Leaves alternate between the sides; 235 is 360 - 125, the mirrored angle.
            for (var i = 0; i < leaves; i++)
                pen.At(x * 1.17f, 208 + i * 36, i % 2 == 0 ? 125 : 235, .5f, () => Garnishes.HerbLeaf(pen, i % 2 == 0 ? Leaf : Pine));
        }
    });

    /// <summary>
    /// (x, y) is the middle of the book's foot, and the book rises from there. The sign is shrunk
    /// to .3 whatever the book's width, so a much narrower book needs a smaller one.
    /// </summary>
    private static void Book(Pen pen, float x, float y, float width, float height, SKColor color, Action<Pen> sign)
    {
        pen.Panel(x - width / 2, y - height, width, height, 8, color, LineWidth);
        // The bands sit nearly evenly: one starts 22 below the top, the other ends 30 - 7 = 23
        // above the foot. They stop 3 short of each side to leave the outline free.
        foreach (var band in new[] { 22f, height - 30 })
            pen.Rect(x - width / 2 + 3, y - height + band, width - 6, 7, 0, White.Opacity(.7f));
        pen.At(x, y - height / 2, 0, .3f, () => sign(pen));
    }
}
