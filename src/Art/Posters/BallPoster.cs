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
        for (var row = 0; row < 26; row++)
        {
            for (var column = -12; column <= 12; column++)
                pen.Dot(column * 50 + row % 2 * 25, -1200 + row * 40, 17 - row * .62f, Navy.Opacity(.2f));
        }
        pen.Landscape(380, PaintPark);
        pen.Glow(-110, -260, 400, White, .85f);
        pen.Floor(380, Hex("F28C5B"), Hex("D9604A"));
        PosterPen.Spread(new(-560, 400, 560, 1200), 260, (x, y, i) => pen.Oval(x, y, 5, 3, (i % 2 == 0 ? Cream : Red).Opacity(.3f)));
        pen.Bar(0, 372, 1200, 14, 0, White);
        foreach (var side in Paths.Sides)
            pen.Stroke(White, 16, side * 400, 386, side * 800, 1230);
        Bounces(pen);
        pen.Shadow(210, 548, 150, 20, .4f);
    }

    public static void Ball(PosterPen pen) => pen.At(0, 0, -24, 1, () => pen.Disc(0, 0, 250, Hex("C8E83C"), () =>
    {
        PosterPen.Spread(new(-250, -250, 250, 250), 70, (x, y, i) => pen.Stroke(Leaf.Opacity(.35f), 4, x, y, x + 10, y + i % 3 * 6 - 6));
        foreach (var side in Paths.Sides)
        {
            using var seam = Paths.Oval(side * 330, 0, 230, 250);
            pen.Line(seam, Leaf, 36);
            pen.Line(seam, White, 24);
        }
        pen.Glow(-30, -130, 130, White, .55f);
    }));

    public static void Caption(PosterPen pen)
    {
        pen.Flat(Paths.Poly(8, -470, -74, 510, -74, 482, 112, -498, 112), Navy);
        pen.Solid(Paths.Poly(8, -484, -92, 496, -92, 468, 92, -512, 92), Sun.Light(.3f));
    }

    /// <summary>The dotted way of the ball, which comes from the left and has just bounced.</summary>
    private static void Bounces(PosterPen pen)
    {
        pen.Shadow(-400, 470, 96, 17, .4f);
        foreach (var turn in (float[])[-72, -44, 44, 72])
            pen.At(-400, 456, turn, 1, () => pen.Stroke(White, 13, 0, -58, 0, -94));
        using var fall = Paths.Curve(false, -580, -30, -500, 110, -440, 280, -404, 430);
        using var rise = Paths.Curve(false, -386, 360, -350, 210, -290, 70, -200, -60);
        foreach (var way in new[] { fall, rise })
        {
            Brush.Along(way, 66, (x, y, _) =>
            {
                pen.Dot(x, y, 19, Navy);
                pen.Dot(x, y, 13, White);
            });
        }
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
