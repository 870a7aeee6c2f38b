using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Clouds about 700 wide around (0, 0) for transitions, and the soft cloud shadows of the park.</summary>
public static class Clouds
{
    /// <summary>Puffs from back to front: x, y, radius.</summary>
    private static readonly (float X, float Y, float Radius)[][] Shapes =
    [
        [
            (-80, -88, 96), (50, -74, 84), (-180, -26, 82), (150, -28, 78), (-262, 34, 60), (240, 28, 66), (-318, 70, 36),
            (312, 72, 34), (-150, 54, 74), (-30, 58, 84), (92, 60, 76), (190, 66, 56),
        ],
        [
            (72, -96, 100), (-46, -56, 84), (178, -44, 76), (-146, 4, 72), (258, 22, 58), (-228, 46, 50), (-290, 74, 30),
            (316, 68, 34), (-90, 60, 66), (20, 58, 82), (132, 62, 72), (222, 72, 44),
        ],
        [
            (-140, -66, 90), (-30, -40, 74), (96, -78, 92), (-236, 2, 72), (196, -16, 72), (-300, 58, 42), (274, 44, 52),
            (332, 78, 26), (-180, 62, 62), (-66, 58, 76), (56, 60, 78), (164, 66, 60),
        ],
        [
            (-16, -56, 84), (-112, -14, 68), (84, -16, 74), (-188, 40, 46), (168, 38, 52), (-236, 74, 26), (226, 74, 28),
            (-66, 62, 60), (34, 62, 66), (118, 70, 44),
        ],
    ];

    public static int Count => Shapes.Length;

    /// <summary>In three flat tones, as leaves are; the light comes from the upper left.</summary>
    public static void Draw(Pen pen, int shape) => Draw(pen, shape, Hex("D3C5F0"));

    /// <summary>With the colour of its lower edge, and perhaps one that tints the white above that.</summary>
    public static void Draw(Pen pen, int shape, SKColor shade, SKColor? glow = null)
    {
        using var outline = Outline(Shapes[shape]);
        pen.Line(outline, shade.Shade(.12f).Opacity(.55f), 5);
        pen.Fill(outline, shade.Mix(White, .36f), shade);
        pen.Inside(outline, () =>
        {
            pen.At(0, -16, 0, 1, () => pen.Fill(outline, shade.Mix(White, .68f)));
            pen.At(0, -36, 0, 1, () => pen.Fill(outline, SKColors.White));
            foreach (var (x, y, radius) in Shapes[shape].Take(3))
                Fold(pen, x, y, radius, shade.Mix(White, .62f));
            if (glow is { } tint)
                pen.At(0, -36, 0, 1, () => pen.Fill(outline, tint.Opacity(0), tint));
        });
    }

    public static void DrawShadow(Pen pen, int shape)
    {
        using var outline = Outline(Shapes[shape]);
        pen.At(0, 0, 0, 1, Grid.Flatness, () => pen.Soft(outline, Hex("5F6E86").Opacity(.06f), 26));
    }

    /// <summary>The crease between an upper puff and the one in front of it.</summary>
    private static void Fold(Pen pen, float x, float y, float radius, SKColor shade)
    {
        using var puff = Paths.Oval(x, y, radius * .86f, radius * .86f);
        using var lit = Paths.Oval(x - radius * .1f, y - radius * .13f, radius * .86f, radius * .86f);
        pen.Fill(puff, shade);
        pen.Inside(puff, () => pen.Fill(lit, SKColors.White));
    }

    private static SKPath Outline((float X, float Y, float Radius)[] puffs)
    {
        var outline = Paths.Oval(0, 30, 215, 62);
        foreach (var (x, y, radius) in puffs)
        {
            using var puff = Paths.Oval(x, y, radius, radius);
            using var before = outline;
            outline = before.Op(puff, SKPathOp.Union);
        }
        return outline;
    }
}
