using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The decorations of the café. Each fills a box of 100 around (0, 0); those that stand have their foot at y = 46.</summary>
public static class Decorations
{
    private const float LineWidth = 2.2f;

    public static void FishBowl(Pen pen)
    {
        using var ball = Paths.Oval(0, 5, 46, 43);
        using var glass = ball.Op(Paths.Rect(-50, -30, 100, 76, 0), SKPathOp.Intersect);
        pen.Fill(glass, Hex("F0FBFF"), Hex("D3F0FA"));
        pen.Inside(glass, () =>
        {
            pen.Fill(Paths.Rect(-50, -13, 100, 62, 0), Water.Light(.3f), Hex("54B9E8"));
            pen.Oval(0, -13, 42, 6, Water.Light(.65f));
            pen.Stroke(Pine, 5, -22, 38, -27, 26, -21, 15, -26, 3);
            pen.Stroke(Leaf, 4.5f, -15, 38, -12, 29, -15, 20);
            SKColor[] pebbles = [Pink, Sand, White];
            for (var i = 0; i < 9; i++)
                pen.Shape(Paths.Oval(-32 + i * 8, 41 - i % 2 * 4, 6.5f, 5), pebbles[i % 3], .8f);
        });
        pen.Shape(Paths.Poly(4, 18, 12, 35, 0, 32, 12, 35, 24), Coral, 1.6f);
        pen.Shape(Paths.Oval(8, 12, 15, 11.5f), Orange, 1.6f);
        pen.Oval(1, 9, 2.4f, 2.8f, Ink);
        pen.Stroke(White, 2.4f, 13, 4, 15, 12, 13, 20);
        pen.Line(Paths.Oval(-9, -1, 2.6f, 2.6f), White, 1.3f);
        pen.Line(glass, Sky.Line(), LineWidth * pen.OutlineScale);
        pen.Stroke(White.Opacity(.85f), 4, -29, -17, -37, -3, -38, 11);
        pen.Shape(Paths.Oval(0, -32, 33, 7), Hex("E4F6FC"), LineWidth);
        pen.Oval(0, -32, 26, 3.4f, Hex("B5DFF0"));
    }

    public static void MySock(Pen pen) => pen.At(2, 2, 8, 1, () =>
    {
        using var sock = Paths.Poly(17, -12, -44, 25, -44, 27, 24, -18, 48, -42, 38, -38, 16, -12, 4);
        pen.Shape(sock, White);
        pen.Inside(sock, () =>
        {
            for (var i = 0; i < 3; i++)
                pen.Stroke(Red, 7, -18, -22 + i * 15, 6, -19 + i * 15, 30, -22 + i * 15);
            pen.Shape(Paths.Oval(25, 26, 15, 15), Sun, 1.2f);
            pen.Shape(Paths.Oval(-38, 34, 17, 22), Sun, 1.2f);
            pen.Panel(-14, 20, 14, 12, 2, Sky, 1);
        });
        pen.Line(sock, Red.Line(), LineWidth * pen.OutlineScale);
        pen.Panel(-15, -46, 43, 16, 5, Sun, LineWidth);
        for (var x = -7; x < 24; x += 7)
            pen.Stroke(Sun.Shade(.4f), 1.3f, x, -42, x, -34);
    });

    public static void SmallCactus(Pen pen)
    {
        Pot(pen, Clay, () =>
        {
            pen.Shape(Paths.Ribbon(13, -8, -6, -25, -10, -28, -27), Pine.Light(.15f), LineWidth);
            pen.Shape(Paths.Ribbon(13, 8, -14, 24, -18, 27, -34), Pine.Light(.15f), LineWidth);
            pen.Panel(-16, -47, 32, 62, 16, Leaf, LineWidth);
            Spines(pen, -7, -38, 8, -34, -27, -22, 26, -28, -9, -3, 9, -2);
            pen.At(0, -21, 0, .62f, () => Face(pen));
            Gloss(pen, 3, -10, -33, -8, -39, -3, -42);
        });
        pen.Stroke(Cream, 2.4f, -17, 31, -9, 36, 0, 31, 9, 36, 17, 31);
    }

    public static void BloomingCactus(Pen pen)
    {
        Pot(pen, Sky, () =>
        {
            pen.Shape(Paths.Oval(0, -9, 30, 26), Pine.Light(.2f), LineWidth);
            foreach (var x in new[] { -17, -6, 6, 17 })
                pen.Stroke(Pine.Shade(.25f), 1.6f, x * .4f, -32, x * 1.15f, -12, x, 10);
            Spines(pen, -24, -14, -12, -22, 0, -10, 13, -19, 24, -9, -12, -2, 12, 0);
            foreach (var (x, y, radius) in new[] { (-17f, -31f, 9f), (7, -36, 14) })
            {
                pen.Shape(Paths.Petals(x, y, radius, 6, .42f), Rose, 1.6f);
                pen.Oval(x, y, radius * .3f, radius * .3f, Sun);
            }
        });
        foreach (var x in new[] { -13, 0, 13 })
            pen.Oval(x, 33, 3.4f, 3.4f, White);
    }

    public static void Mug(Pen pen)
    {
        pen.Shape(Paths.Ring(27, 14, 20, 10), Sun.Shade(.08f), LineWidth);
        pen.Shape(Paths.Poly(15, -39, -22, 27, -22, 24, 46, -36, 46), Sun, LineWidth);
        pen.Shape(Paths.Oval(-6, -16, 33, 10), Cream, LineWidth);
        pen.Oval(-6, -15, 27, 6.4f, Choco);
        pen.Shape(Paths.Blob(-25, -14, -22, -21, -13, -21, -9, -27, 0, -25, 3, -20, 12, -20, 13, -13, -6, -10), White, 1.4f);
        pen.At(-15, -20, -14, 1, () => pen.Panel(-5, -4, 10, 8, 3, Pink, 1.2f));
        pen.At(4, -19, 18, 1, () => pen.Panel(-5, -4, 10, 8, 3, White, 1.2f));
        Gloss(pen, 4, -32, -4, -31, 14, -29, 32);
        pen.Oval(-6, 26, 10, 8, White);
        foreach (var (x, y) in new[] { (-18, 16), (-10, 11), (-2, 11), (6, 16) })
            pen.Oval(x, y, 3.5f, 4.4f, White);
        pen.Stroke(White, 4.4f, -20, -31, -23, -37, -18, -43, -21, -48);
        pen.Stroke(White, 4.4f, 8, -29, 4, -36, 9, -43);
    }

    public static void Sandwich(Pen pen)
    {
        pen.Shape(Paths.Oval(0, 34, 49, 13), Sky.Light(.5f), LineWidth);
        pen.Line(Paths.Oval(0, 33, 41, 8.5f), White.Opacity(.8f), 2);
        pen.Panel(-38, 18, 76, 19, 8, Hex("F0BE78"), LineWidth);
        pen.Shape(Paths.Fluffy(Paths.Oval(0, 16, 40, 5), 12, .5f), Leaf, 1.6f);
        pen.Panel(-37, 3, 38, 11, 5, Red, 1.6f);
        pen.Panel(0, 3, 38, 11, 5, Red, 1.6f);
        pen.Shape(Paths.Poly(2, -40, -2, 40, -2, 38, 5, 14, 5, 2, 18, -12, 5, -38, 5), Sun, 1.6f);
        pen.Panel(-39, -20, 78, 21, 9, Hex("F0BE78"), LineWidth);
        pen.Shape(Paths.Poly(9, -30, -28, 31, -28, 40, -11, -40, -11), Cream, LineWidth);
        foreach (var (x, y) in new[] { (-24, -17), (-12, -22), (-9, -15), (17, -22), (21, -15), (30, -17) })
            pen.At(x, y, x * 3, 1, () => pen.Oval(0, 0, 2.6f, 1.5f, Hex("DDA25C")));
        Gloss(pen, 3.4f, -35, -7, -32, -4, -18, -4);
        pen.Stroke(DarkWood, 2.4f, 4, -19, 6, -47);
        pen.Shape(Paths.Poly(2, 6, -49, 27, -43, 6, -35), Coral, 1.6f);
    }

    public static void ToffeePhoto(Pen pen) => Photo(pen, "Toffee", Rose, Sun.Light(.6f));

    public static void DoDoPhoto(Pen pen) => Photo(pen, "DoDo", Blue, Mint.Light(.4f));

    public static void Cookie(Pen pen)
    {
        pen.Shape(Paths.Oval(0, 22, 52, 25), Pink, LineWidth);
        pen.Oval(0, 21, 42, 18, Pink.Light(.5f));
        Gloss(pen, 3, -46, 20, -42, 32, -30, 39);
        pen.At(-2, 19, 0, 1, .56f, () => Biscuit(pen));
        pen.At(3, 3, -7, .95f, .56f, () => Biscuit(pen));
    }

    public static void Candle(Pen pen)
    {
        pen.Shape(Paths.Ring(35, 28, 11, 6), Sun.Shade(.12f), 1.8f);
        pen.Shape(Paths.Oval(0, 36, 36, 11), Sun, LineWidth);
        pen.Panel(-18, -12, 36, 51, 9, Lilac, LineWidth);
        pen.Shape(Paths.Blob(-18, -12, 0, -17, 18, -12, 18, 2, 11, 0, 7, 13, 1, 1, -7, -1, -13, 7, -19, 0), Cream, 1.6f);
        Gloss(pen, 3.4f, -12, 14, -12, 30);
        Gloss(pen, 2.6f, -29, 36, -24, 40, -14, 43);
        pen.Stroke(Ink, 2, 0, -11, 0, -20);
        pen.Shape(Paths.Blob(2, -49, 9, -35, 9, -24, 0, -18, -9, -24, -7, -36), Orange, 1.4f);
        pen.Oval(0, -27, 4.4f, 7, Sun.Light(.6f));
    }

    public static void SunSticker(Pen pen)
    {
        using var rays = Paths.Star(45, .72f, 10);
        Backing(pen, rays);
        pen.Shape(rays, Orange);
        pen.Shape(Paths.Oval(0, 0, 27, 27), Sun, 1.4f);
        Face(pen);
    }

    public static void IceCreamSticker(Pen pen) => pen.At(0, 0, 14, 1, () =>
    {
        using var cone = Paths.Poly(6, -21, -2, 21, -2, 0, 48);
        using var scoop = Paths.Blob(0, -40, 20, -32, 26, -14, 28, 0, 14, 3, 0, 6, -14, 3, -28, 0, -26, -14, -20, -32);
        Backing(pen, cone.Op(scoop, SKPathOp.Union));
        pen.Shape(cone, Hex("EDB265"), 1.4f);
        pen.Stroke(DarkWood.Opacity(.6f), 1.6f, -12, 9, 6, 27);
        pen.Stroke(DarkWood.Opacity(.6f), 1.6f, 12, 9, -6, 27);
        pen.Shape(scoop, Mint, 1.4f);
        pen.At(0, -16, 0, .85f, () => Face(pen));
    });

    private static void Biscuit(Pen pen)
    {
        pen.Shape(Paths.Oval(0, 10, 37, 36), Hex("D2924A"), LineWidth);
        pen.Shape(Paths.Fluffy(Paths.Oval(0, -1, 36, 35), 26, .14f), Hex("EDB265"), LineWidth * .6f);
        foreach (var (x, y) in new[] { (-17, -18), (6, -23), (-24, 5), (-2, -3), (20, 0), (-9, 21), (13, 21) })
            pen.At(x, y, x * 9, 1, () => pen.Panel(-5, -4.4f, 10, 8.8f, 3.4f, Choco.Shade(.2f), 0));
    }

    private static void Backing(Pen pen, SKPath shape)
    {
        pen.Line(shape, Sand.Line(), 13);
        pen.Line(shape, White, 10);
    }

    private static void Face(Pen pen)
    {
        foreach (var side in Paths.Sides)
        {
            pen.Oval(side * 10, -3, 3, 3.8f, Ink);
            pen.Oval(side * 17, 5, 4.6f, 3, Coral.Opacity(.6f));
        }
        pen.Stroke(Ink, 2.2f, -5, 5, 0, 9, 5, 5);
    }

    /// <summary>Light on a smooth surface.</summary>
    private static void Gloss(Pen pen, float width, params float[] xy) => pen.Stroke(White.Opacity(.65f), width, xy);

    private static void Pot(Pen pen, SKColor color, Action plant)
    {
        pen.Shape(Paths.Oval(0, 9, 28, 7), Choco, LineWidth);
        plant();
        pen.Shape(Paths.Poly(8, -26, 14, 26, 14, 20, 46, -20, 46), color, LineWidth);
        pen.Panel(-30, 9, 60, 14, 6, color.Light(.2f), LineWidth);
        Gloss(pen, 3, -24, 13.5f, -10, 13.5f);
        Gloss(pen, 3, -19, 28, -17, 38);
    }

    private static void Spines(Pen pen, params float[] xy)
    {
        for (var i = 0; i < xy.Length; i += 2)
            pen.Stroke(Cream, 1.5f, xy[i] - 2, xy[i + 1] - 2, xy[i], xy[i + 1] + 1, xy[i] + 2, xy[i + 1] - 2);
    }

    private static void Photo(Pen pen, string breed, SKColor frame, SKColor backdrop)
    {
        // The stay behind the frame
        pen.Shape(Paths.Poly(3, 30, -10, 38, -10, 53, 40, 44, 42), frame.Shade(.4f), 1.6f);
        pen.Panel(-40, -47, 80, 93, 10, frame, LineWidth);
        using var picture = Paths.Rect(-31, -38, 62, 75, 5);
        pen.Fill(picture, backdrop.Light(.4f), backdrop);
        var sitter = new Animal(Breeds.Get(breed), Pose.Sit) { Facing = Facing.Front };
        pen.Inside(picture, () => pen.At(0, -4, 0, .56f, () => pen.At(-sitter.Puppet.Head.X, -sitter.Puppet.Head.Y, 0, 1, () => sitter.Draw(pen))));
        pen.Line(picture, White, 3);
        Gloss(pen, 3.2f, -35.5f, 20, -35.5f, -34, -34, -42, -26, -42.5f, 6, -42.5f);
    }
}
