using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A tennis ball as the star of a comic.</summary>
public static class BallPoster
{
    public static readonly SKColor Navy = Hex("2C3F8F");

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(Hex("3F8FE8"), Hex("58C2F5"), Hex("3F8FE8"));
        pen.Beams(0, 0, 16, White.Opacity(.2f));
        for (var row = 0; row < 26; row++)
        {
            for (var column = -12; column <= 12; column++)
                pen.Dot(column * 50 + row % 2 * 25, -1200 + row * 40, 17 - row * .62f, Navy.Opacity(.2f));
        }
        pen.At(0, 20, 8, 1, 1.08f, () =>
        {
            pen.Solid(Paths.Star(640, .72f, 13), Coral);
            pen.Flat(Paths.Star(540, .74f, 13), Sun);
            pen.Glow(0, 0, 420, White, .8f);
        });
        pen.Landscape(1.4f, brush =>
        {
            for (var x = -400; x < 440; x += 115)
                brush.Bush(x, 320, 84, Ramp.Summer, White);
        });
        pen.Floor(430, Hex("F28C5B"), Hex("D9604A"));
        pen.Bar(0, 422, 1200, 16, 0, White);
        foreach (var side in Paths.Sides)
            pen.Stroke(White, 16, side * 380, 434, side * 800, 1230);
        pen.Shadow(-330, 556, 130, 18, .3f);
    }

    /// <summary>(0, 0) is where it touches the ground.</summary>
    public static void Ball(PosterPen pen) => pen.At(0, -250, -24, 1, () => pen.Disc(0, 0, 250, Hex("C8E83C"), () =>
    {
        PosterPen.Spread(new(-250, -250, 250, 250), 70, (x, y, i) => pen.Stroke(Leaf.Opacity(.35f), 4, x, y, x + 10, y + i % 3 * 6 - 6));
        foreach (var side in Paths.Sides)
        {
            pen.Stroke(Leaf, 36, side * 210, -190, side * 128, -100, side * 100, 0, side * 128, 100, side * 210, 190);
            pen.Stroke(White, 24, side * 210, -190, side * 128, -100, side * 100, 0, side * 128, 100, side * 210, 190);
        }
        pen.Glow(-30, -130, 130, White, .55f);
    }));

    public static void Caption(PosterPen pen)
    {
        pen.Flat(Paths.Poly(8, -470, -74, 510, -74, 482, 112, -498, 112), Navy);
        pen.Solid(Paths.Poly(8, -484, -92, 496, -92, 468, 92, -512, 92), Sun.Light(.3f));
    }
}
