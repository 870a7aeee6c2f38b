using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A hamster wheel as a fitness machine.</summary>
public static class GymPoster
{
    /// <summary>The rungs run from this radius at the front to <see cref="BackRadius"/>.</summary>
    public const float FrontRadius = 400;

    public const float BackRadius = 322;

    /// <summary>The wheel is seen from a little above, so its back is higher.</summary>
    public const float BackRise = 34;

    /// <summary>Where the other wheels stand, and their size as a share of the first.</summary>
    public const float NeighbourAt = 1180;

    public const float NeighbourSize = .68f;

    public static readonly SKColor Navy = Hex("27345F");
    public static readonly SKColor Lime = Hex("CFF35C");

    private static readonly SKColor Teal = Hex("25B5A8");

    public static void Backdrop(PosterPen pen)
    {
        pen.At(0, 0, 0, 2.4f, () =>
            new Brush(pen.Canvas).Bricks(Paths.Rect(-BrickReach(pen), -510, 2 * BrickReach(pen), 720, 0), 56, new("F08A48", "FFA850", "FFCB72")));
        pen.Glow(0, -100, 760, Sun.Light(.6f), .7f);
        pen.At(0, 0, -8, 1, () =>
        {
            pen.Bar(0, -900, 5200, 290, 0, Navy);
            pen.Bar(0, -596, 5200, 22, 0, Lime);
            pen.Bar(0, -936, 5200, 22, 0, White);
        });
        WallBars(pen);
        pen.Floor(500, Hex("3B4D86"), Navy);
        pen.Strip(494, 14, White);
        pen.Sprinkle(530, 1200, 200, (x, y, i) => pen.Oval(x, y, 5, 3, (i % 3 == 0 ? Lime : Sky).Opacity(.2f)));
        pen.Beside(side =>
        {
            pen.At(side * NeighbourAt, 566 * (1 - NeighbourSize), 0, NeighbourSize, () => Stand(pen));
            Dumbbell(pen, side * 810, 620);
            Dumbbell(pen, side * 1640, 600);
        });
        Stand(pen);
        pen.Tube(Steel, 18, 492, 540, 492, -330);
        pen.Block(484, 526, 110, 40, 20, Steel);
        pen.Block(410, -480, 260, 160, 30, Steel);
        pen.Block(410, -458, 216, 116, 14, Navy);
        Dumbbell(pen, -452, 592);
    }

    /// <summary>The band on which the corgi runs; (0, 0) is the middle of the front rim, as in all parts of the wheel.</summary>
    public static void Band(PosterPen pen)
    {
        using var band = Paths.Oval(0, 0, 430, 430).Op(Paths.Oval(0, -BackRise, BackRadius, BackRadius), SKPathOp.Difference);
        pen.Dot(0, -BackRise, BackRadius, Cream.Opacity(.55f));
        pen.Fill(band, Teal.Shade(.75f), Teal.Light(.3f));
    }

    /// <summary>From the front rim at (0, 0) to the back rim at (0, -100).</summary>
    public static void Rung(PosterPen pen)
    {
        pen.Stroke(Teal.Line(), 20, 0, 0, 0, -100);
        pen.Stroke(Teal.Light(.65f), 10, 0, 0, 0, -100);
    }

    /// <summary>The back rim with its spokes, around (0, 0).</summary>
    public static void Back(PosterPen pen)
    {
        for (var i = 0; i < 10; i++)
        {
            pen.At(0, 0, i * 36, 1, () =>
            {
                pen.Bar(0, -310, 16, 310, 8, Teal.Shade(.35f));
                pen.Bar(-1, -310, 7, 310, 3, White);
            });
        }
        pen.Disc(0, 0, 40, Teal);
        pen.Solid(Paths.Ring(0, 0, BackRadius + 10, BackRadius - 20), Teal.Shade(.12f));
    }

    /// <summary>The shade of the running corgi, which lies along the band.</summary>
    public static void Shade(PosterPen pen)
    {
        using var shade = Paths.Ribbon(26, -190, 284, -100, 330, 0, 346, 100, 330, 190, 284);
        pen.Soft(shade, Navy.Opacity(.5f), 7);
    }

    public static void Front(PosterPen pen)
    {
        pen.Solid(Paths.Ring(0, 0, 456, 392), Teal);
        for (var i = 0; i < 20; i++)
            pen.At(0, 0, i * 18, 1, () => pen.Bar(0, -434, 56, 20, 10, i % 2 == 0 ? Lime : White));
    }

    /// <summary>Streaks behind the running corgi, which bend with the wheel.</summary>
    public static void Speed(PosterPen pen)
    {
        foreach (var (radius, from, to) in new[] { (284f, -22f, 26f), (240, -10, 30), (196, -26, 10) })
        {
            var curve = Enumerable.Range(0, 5).SelectMany(i =>
            {
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(float.Lerp(from, to, i / 4f)));
                return new[] { radius * cos, radius * sin };
            });
            pen.Flat(Fur.Tube([.. curve], .5f, 4, 7, 8), White);
        }
    }

    public static void Sweat(PosterPen pen) => pen.Solid(Paths.Mirror(0, -34, 10, -8, 19, 12, 12, 28, 0, 31), Water);

    /// <summary>Its weights are two slices of cheese.</summary>
    public static void Dumbbell(PosterPen pen, float x, float y)
    {
        pen.Shadow(x, y + 62, 110, 12, .5f);
        pen.Tube(Steel, 16, x - 96, y, x + 96, y);
        foreach (var side in Paths.Sides)
        {
            pen.Block(x + side * 58, y - 58, 50, 116, 16, Sun);
            pen.Dot(x + side * 58 - 5, y - 24, 10, Orange);
            pen.Dot(x + side * 58 + 6, y + 22, 8, Orange);
        }
    }

    /// <summary>In units of the bricks, which are drawn at 2.4 times their size.</summary>
    private static float BrickReach(PosterPen pen) => pen.Reach / 2.4f + 6;

    private static void Stand(PosterPen pen)
    {
        pen.Shadow(0, 566, 460, 26, .6f);
        foreach (var side in Paths.Sides)
            pen.Tube(Steel, 44, 0, 0, side * 290, 530);
        pen.Block(0, 516, 680, 50, 25, Steel);
    }

    private static void WallBars(PosterPen pen)
    {
        pen.Beside(side =>
        {
            for (var y = -310; y < 460; y += 110)
                pen.Tube(Wood, 20, side * 1640, y, side * 2500, y);
            pen.Block(side * 1640, -370, 40, 880, 12, DarkWood.Light(.3f));
        });
        for (var y = -420; y < 460; y += 110)
            pen.Tube(Wood, 20, -610, y, -340, y);
        pen.Block(-614, -480, 40, 990, 12, DarkWood.Light(.3f));
        pen.Block(-336, -480, 40, 990, 12, DarkWood.Light(.3f));
        pen.Block(-470, -438, 130, 230, 14, White, () =>
        {
            pen.Bar(-470, -270, 140, 18, 0, Coral);
            pen.Bar(-470, -242, 140, 8, 0, Coral);
        });
    }
}
