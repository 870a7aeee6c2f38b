using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>A summer's day behind the posts, as high as the window wants it.</summary>
public static class SplashMeadow
{
    public static readonly SKColor Sky = Tone.Hex("8ED8F8");
    private static readonly SKColor Haze = Tone.Hex("E9F8F0");
    private static readonly SKColor Hill = Tone.Hex("BFE58E");

    /// <summary>Trees on the hills: the place from the left, the height over the lower edge, the size.</summary>
    private static readonly (Item Tree, float X, float Up, float Size)[] Trees =
    [
        (Art.Trees.Cherry(2), 96, 560, 1.7f),
        (Art.Trees.Fir(Tone.Pine), 1040, 590, 1.5f),
        (Art.Trees.Apple(5), 1010, 430, 1.8f),
        (Art.Trees.Bush(Tone.Leaf, Tone.Rose, seed: 7), 90, 370, 1.7f),
        (Art.Trees.Bush(Tone.Leaf, Tone.White, seed: 3), 1050, 210, 1.6f),
    ];

    public static void Paint(Pen pen, SKRect box)
    {
        using var all = Bodies.Round(box, 0);
        pen.Fill(all, Sky, Haze);
        pen.Inside(all, () =>
        {
            pen.Glow(box.Width * .16f, 120, 760, Tone.Hex("FFF6C8"), .8f);
            foreach (var (shape, x, y, size) in new[] { (0, 930f, 380f, .5f), (1, 150, 470, .42f), (2, 1010, 960, .4f), (3, 60, 1080, .5f) })
                pen.At(x, y, 0, size, () => Clouds.Draw(pen, shape));
            Hills(pen, box);
            foreach (var (tree, x, up, size) in Trees)
                Plant(pen, tree, x, box.Bottom - up, size);
        });
    }

    private static void Hills(Pen pen, SKRect box)
    {
        foreach (var (x, up, width, height, shade) in new[] { (180f, 640f, 760f, 520f, .1f), (960, 600, 700, 520, .05f), (560, 360, 1100, 420, 0) })
        {
            using var hill = Paths.Oval(x, box.Bottom - up + height, width, height);
            pen.Fill(hill, Hill.Light(.25f), Hill.Shade(shade + .12f));
        }
        using var path = Paths.Rect(-40, box.Bottom - 176, box.Width + 80, 60, 30);
        pen.Fill(path, Tone.Hex("FBE9C4"), Tone.Hex("EFD3A0"));
    }

    private static void Plant(Pen pen, Item tree, float x, float y, float size)
    {
        using var recording = new Recording(tree);
        pen.At(x, y, 0, size, () =>
        {
            recording.DrawShadow(pen.Canvas);
            recording.DrawBody(pen.Canvas);
        });
    }
}
