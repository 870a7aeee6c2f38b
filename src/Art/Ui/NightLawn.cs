using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The park under stars, on which the part-timer presents the takings of the night.</summary>
public static class NightLawn
{
    public static void Draw(Pen pen, SKRect box)
    {
        var (brush, horizon, haze) = (new Brush(pen.Canvas), box.Bottom - 170, Hex("6F79C4"));
        using var frame = Paths.Rect(box.Left, box.Top, box.Width, box.Height, 32);
        brush.Inside(frame, () =>
        {
            brush.Blend(frame, isAcross: false, Hex("3B4690"), Hex("5561B4"), Hex("B98FCB"), Hex("FFD0B0"), Hex("FFD0B0"));
            brush.Scatter(box.MidX, box.Top + 230, box.Width * .56f, 70, 26, (x, y) =>
                brush.At(x, y, 0, 1, () => brush.Sparkle(brush.Between(3, 8))));
            brush.Woods(38, Ramp.Summer.Behind(haze, .5f), box.Left, horizon - 10, box.MidX, horizon + 6, box.Right, horizon - 14);
            using var lawn = Brush.Below(box.Bottom, box.Left, horizon + 26, box.MidX, horizon + 4, box.Right, horizon + 22);
            brush.Fill(lawn, Ramp.Lawn[.6f], Ramp.Lawn[.1f]);
            brush.Wash(box.Right - 260, box.Bottom - 150, 300, 220, Sun.Light(.5f), .75f);
            brush.Flowers(box.MidX, box.Bottom - 26, box.Width / 2, 16, 22, 8, White, Sun, Pink);
            brush.Shadow(box.Left + 220, box.Bottom - 42, 120, 18);
        });
        brush.Line(frame, haze.Line(), 4);
    }
}
