/*
 * Paints a festive lawn and, separately, the strings of bunting over it. Lawn works from back to
 * front: clouds, two ranges of hills through PaintHills, woods, the grass or snow, then trees and
 * flowers at both sides. Places across depend on the width of the box and heights are fixed
 * distances from its bottom, so a wider box spreads the scene without raising it.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The lawn on which animals celebrate, and the bunting above it; each as wide as the window.</summary>
public static class AwardLawn
{
    /// <summary>The light of the evening.</summary>
    public static readonly SKColor LowSun = Hex("FFCB7A");

    public static void Lawn(Pen pen, SKRect box, SKColor light, Ramp? snow)
    {
        var brush = new Brush(pen.Canvas) { Frame = box, Snow = snow };
        // The upper edge of the lawn, from which the clouds, hills, woods and trees are measured;
        // y grows downwards, so a cloud at 500 lies 810 above the bottom of the box.
        var (top, middle) = (box.Bottom - 310, box.MidX);
        foreach (var (x, y, width, shape) in new[]
            { (-.42f, 500f, 240f, 3), (-.27f, 730, 380, 1), (.22f, 540, 230, 0), (.37f, 770, 440, 2) })
        {
            brush.Cloud(middle + x * box.Width, top - y, width, shape);
        }
        PaintHills(brush, top, Ramp.Spring.Behind(light, .75f),
            -.55f, 260, -.42f, 330, -.27f, 230, -.12f, 320, .1f, 200, .25f, 360, .4f, 250, .55f, 330);
        PaintHills(brush, top, Ramp.Summer.Behind(light, .6f), -.55f, 190, -.36f, 110, -.2f, 200, 0, 80, .17f, 130, .33f, 210, .55f, 120);
        brush.Woods(44, Ramp.Summer.Behind(light, .45f), box.Left - 40, top + 6, middle, top + 60, box.Right + 40, top + 6);
        using var lawn = Brush.Below(box.Bottom + 20, box.Left - 40, top, middle, top + 90, box.Right + 40, top);
        if (snow is { } white)
            brush.Fill(lawn, white[1], white[.5f]);
        else
            brush.Meadow(lawn, Ramp.Lawn.Behind(light, .15f));
        foreach (var side in Paths.Sides)
        {
            brush.Tree(middle + side * (box.Width / 2 - 480), top + 40, 400, Ramp.Spring.Behind(light, .2f), Ramp.Bark);
            brush.Tree(middle + side * (box.Width / 2 - 110), top + 70, 620, Ramp.Blossom.Behind(light, .1f), Ramp.Bark);
            // Sunlight and flowers belong to the green lawn; on snow, the side is finished once
            // its trees stand.
            if (snow != null)
                continue;
            brush.Wash(middle + side * box.Width * .34f, box.Bottom - 120, box.Width * .16f, 70, Sun.Light(.4f), .55f);
            brush.Flowers(middle + side * box.Width * .33f, box.Bottom - 50, box.Width * .17f, 40, 34, 13, White, Sun, Pink);
        }
    }

    public static void Bunting(Pen pen, SKRect box)
    {
        var brush = new Brush(pen.Canvas);
        foreach (var side in Paths.Sides)
        {
            var (edge, inner) = (box.MidX + side * (box.Width / 2 + 20), box.MidX + side * box.Width * .14f);
            var between = (edge + inner) / 2;
            // Both strings list their points from left to right. In a box 1000 wide from x = 0,
            // the left one runs over -20, 170 and 360, the right one over 640, 830 and 1020.
            brush.Bunting(74, side < 0 ? [edge, 90, between, 210, inner, -10] : [inner, -10, between, 210, edge, 90]);
        }
    }

    /// <summary>A range along points whose x is a share of the window's width, and whose y is a height over the lawn.</summary>
    private static void PaintHills(Brush brush, float foot, Ramp ramp, params float[] crest)
    {
        ramp = brush.Frosted(ramp, share: .9f);
        var (middle, width) = (brush.Frame.MidX, brush.Frame.Width);
        // Takes the crest in pairs: with a middle of 500, a width of 1000 and a foot of 600, the
        // pair -.42, 330 becomes the point (80, 270). Reads the width from the brush, whose Frame
        // has to be set before.
        float[] points = [.. crest.Select((value, i) => i % 2 == 0 ? middle + value * width : foot - value)];
        brush.Fill(Brush.Below(foot + 90, points), ramp[.7f], ramp[1]);
    }
}
