/*
 * Paints a tennis ball, its caption and the court it bounces on, in the manner of a printed comic.
 * Backdrop works from far to near: sky and dots, park, court, lines, then the dotted way of the
 * ball. Ball draws around (0, 0) and is used again, much smaller, for the lost balls in
 * PaintSideline. Brush methods paint the greenery, pen methods the rest.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A tennis ball as the star of a comic.</summary>
public static class BallPoster
{
    public static readonly SKColor Navy = Hex("2C3F8F");

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(Hex("2A55BE"), Hex("4AA6EE"), Hex("D8F3FA"), White);
        // The dots shrink towards the horizon, from 17 in the first row to 1.5 in the last. From
        // row 28 on the radius would be negative, so more rows need a smaller step than .62.
        for (var row = 0; row < 26; row++)
        {
            var shift = row % 2 * 25;
            var y = -1200 + row * 40;
            var radius = 17 - row * .62f;
            // The callback gets an index, not a position, so both 50s must change together, and
            // the shift of 25 with them.
            pen.Repeat(50, column => pen.Dot(column * 50 + shift, y, radius, Navy.Opacity(.2f)));
        }
        pen.Landscape(380, PaintPark);
        pen.Beside(side => pen.Landscape(380, brush => PaintGrounds(brush, side)));
        pen.Glow(-110, -260, 400, White, .85f);
        pen.Floor(380, Hex("F28C5B"), Hex("D9604A"));
        pen.Sprinkle(400, 1200, 260, (x, y, i) => pen.Oval(x, y, 5, 3, (i % 2 == 0 ? Cream : Red).Opacity(.3f)));
        pen.Strip(372, 14, White);
        // Starts at 386, the lower edge of the strip. These lines and those of PaintSideline
        // double their x on the way to 1230, so they share one vanishing point at (0, -458).
        foreach (var side in Paths.Sides)
            pen.Stroke(White, 16, side * 400, 386, side * 800, 1230);
        pen.Beside(side => PaintSideline(pen, side));
        Bounces(pen);
        pen.Shadow(210, 548, 150, 20, .4f);
    }

    public static void Ball(PosterPen pen) => pen.At(0, 0, -24, 1, () => pen.Disc(0, 0, 250, Hex("C8E83C"), () =>
    {
        PosterPen.Spread(new(-250, -250, 250, 250), 70, (x, y, i) => pen.Stroke(Leaf.Opacity(.35f), 4, x, y, x + 10, y + i % 3 * 6 - 6));
        foreach (var side in Paths.Sides)
        {
            // The ovals reach inwards to 100 on each side. Stroking one path at 36 and then at 24
            // leaves an edge of 6 along the white seam.
            using var seam = Paths.Oval(side * 330, 0, 230, 250);
            pen.Line(seam, Leaf, 36);
            pen.Line(seam, White, 24);
        }
        pen.Glow(-30, -130, 130, White, .55f);
    }));

    public static void Caption(PosterPen pen)
    {
        // The shadow is the same board, 14 to the right and about 20 lower, painted first.
        pen.Flat(Paths.Poly(8, -470, -74, 510, -74, 482, 112, -498, 112), Navy);
        pen.Solid(Paths.Poly(8, -484, -92, 496, -92, 468, 92, -512, 92), Sun.Light(.3f));
    }

    /// <summary>The dotted way of the ball, which comes from the left and has just bounced.</summary>
    private static void Bounces(PosterPen pen)
    {
        pen.Shadow(-400, 470, 96, 17, .4f);
        // The gap between -44 and 44 stays free for the dotted way, which comes down and leaves
        // there.
        foreach (var turn in (float[])[-72, -44, 44, 72])
            pen.At(-400, 456, turn, 1, () => pen.Stroke(White, 13, 0, -58, 0, -94));
        Dotted(pen, -1330, 440, -1262, 205, -1157, -5, -1017, -130, -867, -170, -717, -130, -577, -5, -472, 205, -404, 430);
        Dotted(pen, -386, 360, -350, 210, -290, 70, -200, -60);
    }

    /// <summary>The outer line of the court, and balls that nobody has brought back.</summary>
    private static void PaintSideline(PosterPen pen, int side)
    {
        pen.Stroke(White, 16, side * 900, 386, side * 1800, 1230);
        foreach (var (x, y, size) in new[] { (760f, 520f, .16f), (1480, 470, .13f), (1400, 800, .24f), (2050, 620, .19f) })
        {
            pen.Shadow(side * x, y + size * 240, size * 260, size * 50, .4f);
            // The position also serves as the angle, which turns the seams differently: 760 comes
            // to 40 degrees, before Ball's own -24.
            pen.At(side * x, y, side * x, size, () => Ball(pen));
        }
    }

    private static void Dotted(PosterPen pen, params float[] xy)
    {
        using var way = Paths.Curve(false, xy);
        Brush.Along(way, 66, (x, y, _) =>
        {
            pen.Dot(x, y, 19, Navy);
            pen.Dot(x, y, 13, White);
        });
    }

    private static void PaintGrounds(Brush brush, int side)
    {
        brush.Cloud(side * 640, -300, 230, side < 0 ? 0 : 3);
        brush.Cloud(side * 1080, -420, 200, 1);
        brush.Tree(side * 560, -40, 250, Ramp.Summer, Ramp.Bark);
        brush.Tree(side * 1160, -30, 330, side < 0 ? Ramp.Blossom : Ramp.Spring, Ramp.Bark);
        brush.Tree(side * 1480, -36, 280, Ramp.Summer, Ramp.Bark);
        // The remainder varies the sizes without chance: 460 gives 36, 690 gives 30 and 1010 gives
        // 42, alike on both sides.
        foreach (var x in (float[])[460, 690, 1010, 1330])
            brush.Bush(side * x, -16, 30 + x % 3 * 6, Ramp.Summer, White, Pink);
        brush.Flowers(side * 900, -30, 520, 18, 44, 8, White, Sun, Pink);
        brush.At(side * 850, -8, 0, 1.5f, () => brush.Bench(Ramp.Timber, Ramp.Of(Steel), Coral));
    }

    private static void PaintPark(Brush brush)
    {
        var haze = Hex("D8F3FA");
        brush.Cloud(284, -384, 170, 1);
        brush.Treeline(-96, Ramp.Summer, haze);
        brush.Lawn(-94, Ramp.Lawn);
        brush.Tree(-326, -30, 280, Ramp.Spring, Ramp.Bark);
        brush.Tree(340, -34, 290, Ramp.Blossom, Ramp.Bark);
        brush.Bush(-210, -16, 38, Ramp.Summer, White, Sun);
        brush.Flowers(0, -30, 380, 18, 30, 8, White, Sun, Pink);
    }
}
