/*
 * Draws the cash register and what lies around it: tip jar, candy, flowers and coins. The register
 * is split into three figures, each with its own (0, 0), so that the drawer can be placed apart
 * from the case and the body. A figure pairs its bounds with a drawing action; within an action
 * later calls paint over earlier ones, so the order of the lines is the order of depth. JarSign
 * and the coin methods draw straight to a pen instead, and Jar reuses JarSign at a larger scale.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The cash register, the tip jar and the gifts that guests leave.</summary>
public static class Till
{
    private const float LineWidth = 4.5f;

    private static readonly SKColor Paint = Hex("7CC4EE");
    private static readonly SKColor Glass = Hex("E6F7FB");

    /// <summary>The keys and the display, whose middle is at (0, -258). It stands on <see cref="Base"/>.</summary>
    public static readonly Figure Body = new(new(-210, -340, 220, 20), pen =>
    {
        // The receipt comes first because its lower edge, at y = -190, has to vanish behind the
        // body, which starts at -196.
        pen.Shape(Paths.Poly(8, 112, -190, 166, -190, 176, -286, 162, -278, 150, -290, 137, -279, 122, -288), White, 3);
        // Each printed line starts 2 and ends 5 further left than the one above, which keeps the
        // text on the slanting paper.
        for (var i = 0; i < 3; i++)
            pen.Stroke(Sand.Line().Opacity(.5f), 4, 131 - i * 2, -260 + i * 17, 160 - i * 5, -259 + i * 17);
        // The post runs from -222 to -172, so the display (down to -206) and the body (from -196),
        // both drawn later, cover its two ends.
        pen.Panel(-24, -222, 48, 50, 8, Steel, LineWidth);
        pen.Panel(-108, -314, 216, 108, 30, Paint, LineWidth);
        pen.Rect(-90, -297, 180, 76, 18, Hex("3F5B66"));
        pen.Fill(Paths.Poly(12, -90, -297, -20, -297, -58, -221, -90, -221), White.Opacity(.08f));
        pen.Shape(Paths.Poly(28, -158, -196, 176, -196, 200, 0, -192, 0), Paint, LineWidth);
        pen.Shape(Paths.Poly(20, -140, -176, 158, -176, 178, -32, -168, -32), Cream, 3, .5f);
        for (var i = 0; i < 12; i++)
        {
            // Twelve keys in three rows of four. Key 8 is row 2, column 0 and lands at (-122,
            // -64). The spacing grows by 3 per row while the row starts 9 further left, so the
            // last column stays at x = 55 in each row and only the left side widens with the case.
            var (row, column) = (i / 4, i % 4);
            var color = i switch { 3 => Sun, 8 => Mint, _ => White };
            Key(pen, -104 - row * 9 + column * (53 + row * 3), -150 + row * 43, 21, color);
        }
        // The darker panel reaches down to -42 and the one drawn over it only to -55; the strip
        // left between them gives the big key its thickness.
        pen.Panel(98, -160, 56, 118, 20, Coral.Shade(.4f), 3);
        pen.Panel(98, -167, 56, 112, 20, Coral, 3);
        pen.At(126, -110, 0, .36f, () => Icons.Heart(pen, White));
    });

    /// <summary>The case that holds the drawer; it hangs from (0, 0).</summary>
    public static readonly Figure Base = new(new(-240, -24, 250, 150), pen =>
    {
        // The added -24 with a width of 56 centres the feet around x = 4, which is also the middle
        // of the case (-206 to 214) and of the drawer. Keep the three in step when moving one.
        foreach (var side in Paths.Sides)
            pen.Panel(side * 160 - 24, 90, 56, 34, 12, Paint.Shade(.7f), LineWidth);
        pen.Panel(-206, -12, 420, 122, 26, Paint.Shade(.2f), LineWidth);
        pen.Rect(-180, 20, 368, 74, 14, Paint.Shade(1).Mix(Night, .45f));
    });

    /// <summary>The middle of the drawer's front is at (4, 40); the tray above it shows when the drawer is out.</summary>
    public static readonly Figure Drawer = new(new(-220, -150, 228, 100), pen =>
    {
        // The tray goes first, since the front panel, starting at y = -4, must hide its lower edge
        // at y = 10.
        pen.Shape(Paths.Poly(12, -176, -136, 184, -136, 204, 10, -196, 10), Paint.Shade(.35f), LineWidth);
        for (var i = 0; i < 3; i++)
        {
            // Compartment middles are -112, 4 and 120; at 104 wide they leave walls of 12 between
            // them.
            var x = -112 + i * 116;
            pen.Rect(x - 52, -122, 104, 122, 12, Paint.Shade(1).Mix(Night, .35f));
            // The coins zigzag: k % 2 * 2 - 1 gives -1, 1, -1, 1, so they lie 17 left and right in
            // turn, each 23 lower and over the one before.
            for (var k = 0; k < 4; k++)
                pen.At(x + (k % 2 * 2 - 1) * 17, -90 + k * 23, k * 20, .6f, .48f, () => Currency.Coin(pen));
        }
        pen.Panel(-204, -4, 416, 90, 22, Paint.Light(.2f), LineWidth);
        pen.Panel(-44, 26, 96, 28, 14, Sun, 3.5f);
    });

    /// <summary>Stands on (0, 0).</summary>
    public static readonly Figure Jar = new(new(-100, -230, 100, 10), pen => pen.At(0, -104, 0, 2.2f, () => JarSign(pen)));

    /// <summary>
    /// The shadow stays at ground level, y = 2, while the candy is centred 50 above it.
    /// </summary>
    public static readonly Figure Candy = new(new(-80, -140, 80, 24), pen =>
    {
        pen.Soft(Paths.Oval(-16, 2, 40, 8), Ink.Opacity(.3f), 3);
        pen.At(0, -50, 10, 1.3f, () => Currency.Candy(pen));
    });

    /// <summary>The tip jar in a box of 100.</summary>
    public static void JarSign(Pen pen)
    {
        // One path serves as fill, clip, glaze and outline, so the coins cannot stick out of the
        // shape that is seen. Its lowest point, 47, times Jar's 2.2 is about 103, which is why Jar
        // moves it up by 104 to stand on 0.
        using var glass = Paths.Poly(17, -24, -36, 24, -36, 38, -22, 38, 47, -38, 47, -38, -22);
        pen.Fill(glass, Glass, Hex("BFE5F2"));
        pen.Inside(glass, () =>
        {
            foreach (var (x, y) in new[] { (-4, -6), (17, 2), (-20, 5), (0, 12), (24, 22), (-24, 24), (12, 35), (-10, 35) })
                pen.At(x, y, x * 3, .3f, .26f, () => Currency.Coin(pen));
            // A thin second coat of glass over the coins makes them look as if they were inside;
            // the outline has to follow it to stay crisp.
            pen.Fill(glass, Glass.Opacity(.16f));
        });
        pen.Line(glass, Sky.Line(), 2.4f * pen.OutlineScale);
        pen.Stroke(White.Opacity(.9f), 4, -27, -18, -31, -8, -31, 8);
        pen.Panel(-26, -39, 52, 11, 5, Coral, 2);
        pen.Shape(Paths.Oval(0, -41, 29, 7.5f), Glass, 2.2f);
        pen.Oval(0, -41, 22, 4, Hex("9FCFE2"));
        pen.Shape(Paths.Oval(3, 17, 17, 15), White, 1.6f);
        pen.At(3, 17.5f, 0, .22f, () => Icons.Heart(pen, Rose));
    }

    /// <summary>A bunch of one to three flowers, lying on (0, 0).</summary>
    public static Figure Flowers(int count) => new(new(-130, -210, 130, 24), pen =>
    {
        // One colour for each flower, in order, so count may be at most 3; a higher one fails on
        // the index when the figure is drawn. With 0 only the wrapping is left.
        SKColor[] colors = [Rose, Sun, Lilac];
        for (var i = 0; i < count; i++)
        {
            var color = colors[i];
            // The fan is symmetrical: two flowers turn by -15 and 15, three by -30, 0 and 30. The
            // turning point, (0, -40), lies under the paper drawn afterwards, which hides where
            // the stems cross.
            pen.At(0, -40, (i - (count - 1) / 2f) * 30, 1, () =>
            {
                pen.Shape(Paths.Ribbon(9, 0, 24, 2, -40, 0, -100), Pine, 2.5f);
                pen.Shape(Paths.Blob(2, -34, 18, -62, 36, -66, 26, -42), Leaf, 2.5f);
                pen.Shape(Paths.Petals(0, -116, 42, 6, .42f), color, 3.5f);
                pen.Shape(Paths.Oval(0, -116, 13, 13), color == Sun ? Orange : Cream, 2.5f);
            });
        }
        pen.Soft(Paths.Oval(6, 6, 42, 9), Ink.Opacity(.25f), 2);
        pen.Shape(Paths.Mirror(0, -62, 20, -62, 17, -48, 34, -24, 26, 4, 0, 8), Cream, 3.5f);
        pen.Stroke(Coral, 8, -28, -26, 0, -19, 28, -26);
    });

    public static void TwoCoins(Pen pen) => Coins(pen, .76f, (-14, -10), (14, 10));

    public static void FiveCoins(Pen pen) => Coins(pen, .54f, (-16, -22), (18, -20), (-28, 14), (28, 16), (0, 22));

    /// <summary>
    /// Places are offsets from (0, 0), listed from back to front, as a later coin covers an earlier
    /// one.
    /// </summary>
    private static void Coins(Pen pen, float size, params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places)
            pen.At(x, y, 0, size, () => Currency.Coin(pen));
    }

    /// <summary>
    /// The darker oval 7 lower is the side of the key and must be drawn before its top. Both are
    /// flattened to .76 of the radius.
    /// </summary>
    private static void Key(Pen pen, float x, float y, float radius, SKColor color)
    {
        pen.Shape(Paths.Oval(x, y + 7, radius, radius * .76f), color.Shade(.5f), 3);
        pen.Shape(Paths.Oval(x, y, radius, radius * .76f), color, 3, .6f);
    }
}
