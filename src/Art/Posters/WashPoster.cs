using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A bubble bath beside its bottle of shampoo.</summary>
public static class WashPoster
{
    public static readonly SKColor Tile = Hex("FFC9D6");
    public static readonly SKColor Deep = Hex("2F6FB5");

    /// <summary>Keeps the ears of the dog dry.</summary>
    public static readonly Costume Cap = new("ShowerCap") { Hat = PaintCap };

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(White, White);
        for (var row = 0; row < 14; row++)
        {
            for (var column = -4; column <= 4; column++)
                pen.Bar(column * 140, -1300 + row * 140, 132, 132, 14, (row + column) % 2 == 0 ? Tile : Tile.Light(.4f));
        }
        pen.Glow(0, -100, 600, White, .7f);
        pen.Floor(640, Hex("8FDDE8"), Hex("5BB7DA"));
        for (var i = -6; i <= 6; i++)
            pen.Stroke(White.Opacity(.6f), 5, i * 140, 644, i * 260, 1230);
        foreach (var y in (float[])[700, 790, 920, 1100])
            pen.Bar(0, y, 1200, 5, 0, White.Opacity(.6f));
        pen.Block(0, 616, 1200, 30, 0, White);
        pen.Shadow(0, 770, 480, 30);
        Shower(pen);
        pen.Foam(0, -740, 430, 125, 130);
        PosterPen.Spread(new(-540, -1150, 540, -420), 9, (x, y, i) => pen.Bubble(x, y, 16 + i % 3 * 12));
        for (var i = 0; i < 4; i++)
            pen.At(-500 + i % 2 * 50, 900 - i * 56, 20, .5f - i * .04f, () => Icons.Paw(pen, Choco));
    }

    /// <summary>What stands behind the dog; (0, 0) is the middle of the tub's rim.</summary>
    public static void Bottle(PosterPen pen)
    {
        pen.At(345, 20, 5, 1, () =>
        {
            pen.Tube(White, 30, 0, -500, 0, -590);
            pen.Solid(Paths.Poly(16, -120, -600, -100, -636, 50, -636, 50, -590, -90, -590, -100, -570), Sun);
            pen.Block(0, -540, 110, 70, 14, Sun);
            pen.Block(0, -480, 260, 500, 84, Blue, () => pen.Bar(-98, -420, 18, 300, 9, White.Opacity(.5f)));
            pen.Solid(Paths.Petals(8, -270, 100, 12, .14f), White);
            pen.At(8, -270, 0, 1.15f, () => Icons.Paw(pen, Rose));
        });
        pen.Foam(-60, -10, 390, 90, 100);
    }

    public static void Tub(PosterPen pen)
    {
        foreach (var side in Paths.Sides)
            pen.Solid(Paths.Blob(side * 270, 390, side * 370, 370, side * 372, 450, side * 408, 496, side * 330, 500), Sun);
        pen.Solid(Paths.Poly(190, -510, -150, 510, -150, 450, 440, -450, 440).Op(Paths.Rect(-600, 30, 1200, 500, 0), SKPathOp.Intersect), Mint);
        pen.Block(0, 0, 1060, 70, 35, White);
        pen.Foam(-414, 16, 92, 52, 62);
        pen.Foam(330, 22, 150, 46, 64);
    }

    /// <summary>What the shower leaves on the cap, which is at (0, 0).</summary>
    public static void Splash(PosterPen pen) => pen.Drops();

    public static void Duck(PosterPen pen)
    {
        pen.Solid(Paths.Blob(-80, -84, -40, -64, 40, -70, 70, -30, 40, 4, -50, 0), Sun);
        pen.Solid(Paths.Oval(76, -92, 26, 13), Orange);
        pen.Disc(28, -102, 42, Sun);
        pen.Dot(42, -110, 7, Ink);
        pen.Stroke(Sun.Line(), 5, -40, -40, -12, -22, 16, -38);
    }

    public static void Bubble(PosterPen pen) => pen.Bubble(0, 0, 56);

    private static void PaintCap(Pen pen)
    {
        using var puff = Paths.Blob(-30, 0, -45, -16, -38, -36, -16, -47, 10, -48, 34, -38, 45, -18, 30, 0);
        pen.Shape(puff, Sky, depth: .8f);
        pen.Inside(puff, () =>
        {
            foreach (var (x, y) in new[] { (-30f, -20f), (-14, -36), (-6, -16), (12, -32), (20, -14), (34, -26) })
                pen.Oval(x, y, 4, 4, White);
            for (var x = -26; x <= 26; x += 9)
                pen.Stroke(Sky.Shade(.45f), 1.3f, x, 0, x * 1.12f, -5, x * 1.2f, -9);
        });
        using var frill = Paths.Fluffy(Paths.Blob(-35, 1, -18, -4, 0, -5, 18, -4, 35, 1, 18, 5, 0, 4, -18, 5), 8, .34f);
        pen.Shape(frill, White, Costume.LineWidth);
        pen.Stroke(Rose, 2.6f, -31, 1, -16, -.5f, 0, -1, 16, -.5f, 31, 1);
    }

    private static void Shower(PosterPen pen)
    {
        pen.Tube(Sun, 26, -478, 300, -478, -100, -478, -440, -440, -550, -340, -570, -280, -520);
        pen.At(-262, -496, -28, 1, () =>
        {
            for (var i = -3; i <= 3; i++)
            {
                for (var y = 70 + Math.Abs(i) % 2 * 34; y < 230; y += 68)
                    pen.Stroke(Sky, 10, i * (20 + y * .07f), y, i * (22 + y * .07f), y + 30);
            }
            pen.Solid(Paths.Poly(30, -30, -44, 30, -44, 100, 44, -100, 44), Sun);
            pen.Block(0, 26, 190, 26, 13, White);
        });
    }
}
