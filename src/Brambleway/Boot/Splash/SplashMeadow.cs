using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>The meadow behind the posts, stretched to the window's height.</summary>
public static class SplashMeadow
{
    public static readonly SKColor Sky = Tone.Hex("74C9F6");
    private static readonly SKColor Haze = Tone.Hex("E9F8F0");

    /// <summary>Over the lower edge.</summary>
    private const float Horizon = 900;

    public static void Paint(Pen pen, SKRect box)
    {
        var brush = new Brush(pen.Canvas);
        using var all = Bodies.Round(box, 0);
        brush.Inside(all, () =>
        {
            brush.Fill(Paths.Rect(box.Left, box.Top, box.Width, box.Height - Horizon + 60, 0), Sky, Haze);
            brush.Wash(box.MidX, box.Top + 260, 700, 330, Tone.White, .55f);
            foreach (var (shape, x, y, width) in new[] { (0, 450f, 520f, 400f), (1, -460, 580, 360), (3, -400, 90, 260), (2, 430, 70, 300) })
                brush.Cloud(box.MidX + x, box.Top + y, width, shape);
            brush.At(box.MidX, box.Bottom, 0, 1, () => DrawLand(brush));
        });
    }

    /// <summary>The origin is the middle of the lower edge.</summary>
    private static void DrawLand(Brush brush)
    {
        brush.Woods(70, Ramp.Summer.Behind(Haze, .4f), -620, -Horizon, 0, 20 - Horizon, 620, -Horizon);
        brush.Blend(Paths.Rect(-620, -Horizon, 1240, Horizon, 0), isAcross: false, Ramp.Lawn[.95f], Ramp.Lawn[.7f], Ramp.Lawn[.35f]);
        brush.Tree(-520, -620, 620, Ramp.Blossom, Ramp.Bark);
        brush.Tree(530, -600, 580, Ramp.Spring, Ramp.Bark);
        brush.Scatter(0, -250, 760, 330, 240, (x, y) => brush.Tuft(x, y, brush.Between(16, 28), Ramp.Lawn[brush.OneOf(.2f, .95f)]));
        brush.Flowers(0, -330, 640, 90, 44, 9, Tone.White, Tone.Sun, Tone.Pink);
        using var path = Paths.Curve(false, -620, -250, -300, -205, 0, -196, 300, -205, 620, -250);
        brush.Line(path, Tone.Hex("DDB67E"), 150);
        brush.Line(path, Tone.Hex("F8E2B2"), 138);
        Brush.Along(path, 34, (x, y, _) => brush.Oval(x, y + brush.Between(-56, 56), brush.Between(4, 11), 4, Tone.Hex("E6C48E")));
        foreach (var side in Paths.Sides)
        {
            brush.Bush(side * 500, -350, 105, Ramp.Summer, side < 0 ? Tone.White : Tone.Pink);
            brush.Lupins(side * 500, -40, 60, 5, 150, Ramp.Violet, Ramp.Blossom);
            brush.Bush(side * 490, 40, 130, Ramp.Summer, side < 0 ? Tone.Pink : Tone.White);
        }
    }
}
