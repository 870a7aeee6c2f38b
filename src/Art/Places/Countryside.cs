/*
 * Draws one still image of sky, hills and meadow, from back to front, for the space at both sides
 * of the game. Render is the way in: it hands a new brush to Paint, which lays the sky and clouds,
 * then calls PaintHills and PaintMeadow, and ends with a pale veil over everything. Trees, woods
 * and flowers keep away from the middle, which the game hides.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The hazy landscape beside the game in a wide window. The game covers its middle, so that part is empty.</summary>
public static class Countryside
{
    private static readonly SKRect Bounds = new(-1250, -704, 1250, 704);
    private static readonly SKColor Haze = Hex("E4F3EC");

    /// <summary>
    /// Draws everything anew at each call, so a caller does well to keep the image. At this scale
    /// the 2500 units of width become 1925. The pivot that Finish.Render also returns is of no use
    /// here and is dropped.
    /// </summary>
    public static SKImage Render() => Finish.Render(Bounds, scale: .77f, canvas => Paint(new Brush(canvas))).Image;

    private static void Paint(Brush brush)
    {
        using var all = Paths.Rect(Bounds.Left, Bounds.Top, Bounds.Width, Bounds.Height, 0);
        // The last colour comes three times, so that the blend ends early and the lower part of
        // the sky stays even.
        brush.Blend(all, isAcross: false, Hex("8CCDF3"), Hex("C2E8F7"), Hex("FFF6DE"), Hex("FFF6DE"), Hex("FFF6DE"));
        brush.Glow(-900, -560, 520, SKColors.White, .7f);
        foreach (var (x, y, width, shape) in new[] { (-760f, -430f, 330f, 0), (930, -470, 280, 1), (-1060, -130, 460, 2), (700, -130, 520, 2) })
            brush.Cloud(x, y, width, shape);
        PaintHills(brush);
        PaintMeadow(brush);

        // A veil keeps the eye on the game.
        brush.Fill(all, Cream.Opacity(.24f));
    }

    private static void PaintHills(Brush brush)
    {
        var peaks = new Ramp("8FADDE", "A9C6EB", "C4DCF3");
        foreach (var (x, width, height) in new[] { (-1080f, 330f, 130f), (-640, 380, 190), (620, 300, 120), (1040, 400, 200) })
            brush.Mountain(x, -20, width, height, peaks, Haze);
        // The hills run to 1260 on both sides, 10 beyond the bounds, so that no sky shows at the
        // edge of the image.
        brush.Fill(Brush.Below(704, -1260, -40, -900, -70, -500, -20, 0, -40, 500, -60, 900, -25, 1260, -55), Hex("B5DFC0"), Hex("B9E29A"));
        brush.Woods(15, Ramp.Summer.Behind(Haze, .55f), -1260, -14, -950, -40, -700, -20, -380, 6);
        brush.Woods(15, Ramp.Summer.Behind(Haze, .55f), 380, -30, 640, -26, 900, 2, 1260, -24);
        brush.Fill(Brush.Below(704, -1260, 90, -900, 30, -500, 70, 0, 90, 500, 40, 900, 70, 1260, 30), Hex("CFEBA0"), Hex("9FD67C"));
        foreach (var (x, y, height) in new[] { (-520f, 110f, 150f), (-610, 96, 110), (-1190, 120, 150), (520, 84, 130), (1170, 80, 150), (1090, 96, 110) })
            brush.Fir(x, y, height, Ramp.Fir.Behind(Haze, .35f));
    }

    private static void PaintMeadow(Brush brush)
    {
        using var meadow = Brush.Below(710, -1260, 170, -900, 200, -450, 250, 0, 260, 450, 240, 900, 180, 1260, 200);
        brush.Blend(meadow, isAcross: false, Ramp.Lawn[.8f], Ramp.Lawn[.55f], Ramp.Lawn[.3f]);
        // side is a factor: below zero it puts things on the left, above zero on the right. The
        // path starts at 380 from the middle, and the tufts at 820 - 430 = 390.
        foreach (var side in Paths.Sides)
        {
            brush.Fill(Brush.Tapered(120, 190, side * 380, 400, side * 620, 430, side * 900, 540, side * 1300, 560), Hex("FAE9BC"), Hex("F0D5A4"));
            brush.Scatter(side * 820, 300, 430, 60, 70, (x, y) => brush.Tuft(x, y, brush.Between(10, 18), Ramp.Lawn[brush.Between(.2f, .5f)]));
            brush.Flowers(side * 620, 630, 240, 50, 44, 11, White, White, Sun, side < 0 ? Pink : Sky);
            brush.Flowers(side * 640, 320, 150, 24, 22, 7, White, Sun);
        }
        brush.At(-960, 340, 0, 1, () => PaintTree(brush, Ramp.Spring));
        brush.At(960, 330, 0, .92f, () => PaintTree(brush, Ramp.Blossom));
        brush.Bush(-1170, 400, 100, Ramp.Summer, White, Pink);
        brush.Bush(1190, 390, 90, Ramp.Summer, White, Sun);
        brush.At(-730, 350, 0, .9f, () => brush.Bench(new("D2564F", "FB8672", "FFC8A8"), new("C9B8C4", "FFF3E4", "FFFFFF"), Sun));
        brush.Lamp(600, 340, 330, Hex("5E8C84"));
        // Rooted at y 720, below the lower edge at 704, so that the feet of the stems are out of
        // sight.
        brush.Lupins(-1130, 720, 110, 12, 150, Ramp.Violet, Ramp.Blossom);
        brush.Lupins(1130, 720, 110, 12, 150, Ramp.Blossom, Ramp.Violet);
    }

    private static void PaintTree(Brush brush, Ramp leaves)
    {
        brush.Shadow(40, 0, 210, 34, .18f);
        brush.Limb(30, 10, Ramp.Bark, 0, -130, -70, -220, -140, -300);
        brush.Limb(32, 10, Ramp.Bark, 4, -150, 80, -240, 150, -310);
        foreach (var side in Paths.Sides)
            brush.Limb(28, 7, Ramp.Bark, side * 8, -50, side * 30, -8, side * 62, 6);
        // The trunk hides where the limbs and roots start. The crowns follow, and the last of
        // them, in the middle, covers the trunk's upper end at (10, -380).
        brush.Limb(64, 30, Ramp.Bark, 0, 0, -4, -130, 10, -380);
        foreach (var (x, y, rx, ry) in new[] { (-160f, -330f, 105f, 66f), (170, -335, 105, 66), (5, -520, 130, 80), (-105, -430, 125, 76), (115, -435, 125, 76), (0, -360, 125, 68) })
            brush.Crown(x, y, rx, ry, leaves, 13);
    }
}
