/*
 * Paints an evening park from back to front: sky, stars, woods, trees, lanterns, lawn, lamp and
 * pools of light. A snow ramp is handed to the brush, replaces the meadow by a pale fill and
 * leaves out flowers and lupins. Sizes are fixed and do not scale with the box.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The park under stars, on which the part-timer presents the takings of the night.</summary>
public static class NightLawn
{
    public static void Draw(Pen pen, SKRect box, Ramp? snow = null)
    {
        var brush = new Brush(pen.Canvas) { Snow = snow };
        // The ground hangs on the lower edge, the stars and lanterns on the upper one, so a higher
        // box only gains sky between them.
        var horizon = box.Bottom - 170;
        var haze = Hex("6F79C4");
        using var frame = Paths.Rect(box.Left, box.Top, box.Width, box.Height, 32);
        brush.Inside(frame, () =>
        {
            brush.Blend(frame, isAcross: false, Hex("3B4690"), Hex("5561B4"), Hex("B98FCB"), Hex("FFD0B0"), Hex("FFD0B0"));
            brush.Scatter(box.MidX, box.Top + 230, box.Width * .56f, 70, 26, (x, y) =>
                brush.At(x, y, 0, 1, () => brush.Sparkle(brush.Between(3, 8))));
            // The haze's share goes down from .5 for the woods to .4 for the tree, which sets them
            // one behind the other. The lawn is painted later and covers their feet.
            brush.Woods(38, Ramp.Summer.Behind(haze, .5f), box.Left, horizon - 10, box.MidX, horizon + 6, box.Right, horizon - 14);
            brush.Tree(box.Left + 6, horizon + 40, 350, Ramp.Summer.Behind(haze, .4f), Ramp.Bark.Behind(haze, .4f));
            brush.Fir(box.Right - 140, horizon + 24, 170, Ramp.Fir.Behind(haze, .4f));
            brush.Fir(box.MidX - 10, horizon + 20, 130, Ramp.Fir.Behind(haze, .5f));
            Lanterns(brush, box.Left - 10, box.Top + 160, box.MidX, box.Top + 200, box.Right + 10, box.Top + 160);
            using var lawn = Brush.Below(box.Bottom, box.Left, horizon + 26, box.MidX, horizon + 4, box.Right, horizon + 22);
            if (snow != null)
                brush.Fill(lawn, Hex("E3E4FA"), Hex("A9B4E6"));
            else
                brush.Meadow(lawn, Ramp.Lawn.Behind(Hex("2F7F7A"), .4f));
            brush.Lamp(box.Right - 50, horizon + 70, 300, Hex("3F5F74"));
            brush.Wash(box.Left + 220, box.Bottom - 60, 220, 70, Sun.Light(.5f), .6f);
            brush.Wash(box.Right - 260, box.Bottom - 150, 300, 220, Sun.Light(.5f), .75f);
            if (snow == null)
            {
                brush.Flowers(box.MidX, box.Bottom - 26, box.Width / 2, 16, 22, 8, White, Sun, Pink);
                brush.Lupins(box.Left + 20, box.Bottom + 14, 44, 6, 110, Ramp.Violet, Ramp.Blossom);
            }
            // Has the same x as the first pool of light, 220 from the left; move both together.
            brush.Shadow(box.Left + 220, box.Bottom - 42, 120, 18);
        });
        brush.Line(frame, haze.Line(), 4);
    }

    private static void Lanterns(Brush brush, params float[] xy)
    {
        using var wire = Paths.Curve(false, xy);
        brush.Line(wire, Hex("2E3370"), 3);
        // Captured by the lambda and raised once per lantern, so the colours go Sun, Pink, Mint
        // and start again.
        var count = 0;
        Brush.Along(wire, 70, (x, y, _) =>
        {
            var color = (count++ % 3) switch { 0 => Sun, 1 => Pink, _ => Mint };
            brush.Glow(x, y + 14, 38, color, .7f);
            brush.Shape(Paths.Oval(x, y + 14, 9, 12), color.Light(.5f));
            // Drawn last, as the cap has to cover the lantern's top: it ends at y + 5, and the
            // oval begins at y + 2. The wire's slope is ignored, so lanterns hang upright.
            brush.Rect(x - 5, y - 2, 10, 7, 2, Hex("2E3370"));
        });
    }
}
