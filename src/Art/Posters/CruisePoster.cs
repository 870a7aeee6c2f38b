using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>An ocean liner among the reeds of a very small pond.</summary>
public static class CruisePoster
{
    public static readonly SKColor Navy = Hex("27508F");

    private static readonly SKColor Pond = Hex("3FB6D8");

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(Hex("6CC6F2"), Hex("BDEBFA"), Hex("FFF6DA"), Hex("FFF6DA"));
        pen.Glow(-380, -460, 300, White);
        pen.Cloud(-400, -440, 260);
        pen.Mountain(20, 60, 520, 520, Hex("A9C4EE"));
        pen.Hill(Leaf.Light(.3f), -640, 0, -300, -30, 150, 20, 640, -30);
        pen.Tree(-520, 110, 380, Pink, White);
        pen.Tree(530, 110, 420, Leaf, Sun);
        pen.Floor(150, Water.Light(.3f), Pond, Navy);
        PosterPen.Spread(new(-560, 170, 560, 460), 22, (x, y, i) => pen.Bar(x, y, 60 + i % 3 * 30, 8, 4, White.Opacity(.6f)));
        foreach (var side in Paths.Sides)
            pen.Solid(Paths.Poly(6, side * 380, -810, side * 548, -810, side * 500, -730, side * 548, -650, side * 380, -650), Red);
        pen.Block(0, -870, 880, 200, 16, Navy);
        pen.Border(0, -852, 844, 164, 8, White);
    }

    /// <summary>What stands on the deck behind the passenger; (0, 0) is the middle of the rail.</summary>
    public static void Deck(PosterPen pen)
    {
        pen.Solid(Paths.Poly(12, 210, -190, 236, -500, 386, -500, 380, -190), Red, () =>
        {
            pen.Bar(300, -510, 240, 64, 0, Navy);
            pen.Bar(300, -390, 240, 50, 0, White);
        });
        pen.Block(240, -210, 400, 230, 30, White);
        pen.Block(240, -232, 440, 40, 20, Sun);
        foreach (var x in (float[])[230, 350])
            Porthole(pen, x, -104, 40);
    }

    public static void Hull(PosterPen pen)
    {
        pen.Solid(Paths.Poly(36, -530, 10, 490, 10, 450, 340, -370, 340), Navy, () =>
        {
            pen.Bar(0, 10, 1200, 86, 0, White);
            pen.Bar(0, 226, 1200, 130, 0, Red);
        });
        pen.Block(-18, 0, 1030, 36, 18, Wood);
        foreach (var x in (float[])[-320, -180, -40, 100])
            Porthole(pen, x, 160, 36);
        pen.At(310, 130, 20, 1, () => pen.Solid(Paths.Ring(0, 0, 92, 48), White, () =>
        {
            pen.Bar(0, -100, 56, 200, 0, Coral);
            pen.Bar(0, -28, 200, 56, 0, Coral);
        }));
    }

    /// <summary>The water in front of the ship, from its surface down.</summary>
    public static void Waves(PosterPen pen)
    {
        for (var row = 0; row < 3; row++)
        {
            var y = row * 70f;
            float[] crest = [.. Enumerable.Range(-10, 19).SelectMany(i => (float[])[i * 84f + row * 50, y + (i % 2 == 0 ? -16 : 16)])];
            pen.Flat(Brush.Below(800, crest), Pond.Mix(Navy, row * .3f));
            pen.At(0, -6, 0, 1, () => pen.Stroke(Navy, 9, crest));
            pen.Stroke(White.Opacity(1 - row * .35f), 10, crest);
        }
    }

    /// <summary>Grows from (0, 0).</summary>
    public static void Reeds(PosterPen pen)
    {
        pen.Solid(Paths.Blob(0, 0, 30, -160, 96, -300, 56, -150, 30, 0), Leaf);
        pen.Solid(Paths.Blob(-10, 0, -50, -200, -60, -380, -14, -200, 16, 0), Pine);
        pen.Tube(Leaf, 10, 6, 0, 8, -280, 22, -520);
        pen.Tube(Choco, 44, 12, -370, 19, -470);
        pen.Solid(Paths.Oval(20, 6, 110, 28), Leaf);
        pen.At(70, -18, 0, .9f, () => Icons.Flower(pen));
    }

    public static void Smoke(PosterPen pen) => pen.Foam(0, 0, 44, 34, 40);

    public static void Fish(PosterPen pen)
    {
        pen.Solid(Paths.Poly(10, 40, 0, 104, -46, 92, 0, 104, 46), Coral);
        pen.Solid(Paths.Oval(-10, 0, 72, 46), Orange);
        pen.Dot(-46, -10, 8, Ink);
        pen.Stroke(Orange.Line(), 5, -14, -24, -4, 0, -14, 24);
    }

    private static void Porthole(PosterPen pen, float x, float y, float radius)
    {
        pen.Disc(x, y, radius, Sun);
        pen.Dot(x, y, radius * .68f, Sky);
        pen.Dot(x - radius * .2f, y - radius * .22f, radius * .2f, White);
    }
}
