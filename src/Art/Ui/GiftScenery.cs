/*
 * Paints a backdrop into the caller's box from back to front: sky, beams, glow, two trees, the
 * ground, and then snowflakes or flowers. Each layer covers the ones before it, so the order of
 * the calls makes the depth. Everything but the final outline is clipped to the frame, which lets
 * beams, trees and ground overrun the box.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A small sunny scene in which a gift is shown: a sky with beams over a lawn, or over snow.</summary>
public static class GiftScenery
{
    /// <param name="lawn">The share of the height that the ground takes.</param>
    public static void Draw(Pen pen, SKRect box, SKColor sky, bool isWinter = false, float lawn = .3f)
    {
        var brush = new Brush(pen.Canvas);
        var horizon = box.Bottom - box.Height * lawn;
        // The scale is 1 for a box 220 high and 2 for one of 440. Trees and margins follow it,
        // while the frame's corner, the flakes and the blossoms keep their size.
        var size = box.Height / 220;
        using var frame = Paths.Rect(box.Left, box.Top, box.Width, box.Height, 26);
        brush.Inside(frame, () =>
        {
            brush.Fill(frame, sky.Light(.2f), sky.Light(.85f));
            // The extra 15 degrees put the beams at 15, 45, 75 and so on, so none stands upright.
            // Each is drawn one unit long and scaled by the box's width.
            for (var turn = 0; turn < 360; turn += 30)
                brush.At(box.MidX, box.MidY, turn + 15, box.Width, () => brush.Fill(Paths.Poly(0, 0, 0, -.12f, -1, .12f, -1), White.Opacity(.26f)));
            brush.Glow(box.MidX, box.MidY, box.Height * .55f, White, .8f);
            using var ground = Brush.Below(box.Bottom, box.Left - 4, horizon + 10 * size, box.MidX, horizon - 4, box.Right + 4, horizon + 10 * size);
            foreach (var x in (float[])[box.Left + 10 * size, box.Right - 10 * size])
            {
                if (isWinter)
                    brush.Fir(x, horizon + 18 * size, 110 * size, Ramp.Fir.Behind(White, .45f));
                else
                    brush.Crown(x, horizon - 4 * size, 40 * size, 28 * size, Ramp.Spring.Behind(Cream, .3f), 8);
            }
            // Comes after the trees, since it has to hide their feet: a fir's y is 18 below the
            // horizon, the ground's edge there only 10.
            brush.Fill(ground, isWinter ? White : Ramp.Lawn[.9f], isWinter ? Hex("D3E5FA") : Ramp.Lawn[.5f]);
            if (isWinter && lawn > .5f)
            {
                // Of the firs behind so much snow hardly anything can be seen.
                foreach (var side in Paths.Sides)
                {
                    // Measured from the top, unlike the trees above. With a height of 220 and a
                    // lawn of .6 the horizon is at 88, so the y of 92 lies just on the snow.
                    brush.Fir(box.MidX + side * (box.Width / 2 - 26 * size), box.Top + 92 * size, 76 * size, Ramp.Fir.Behind(White, .3f));
                    brush.Fir(box.MidX + side * (box.Width / 2 - 8 * size), box.Top + 132 * size, 100 * size, Ramp.Fir.Behind(White, .2f));
                }
            }
            if (isWinter)
                brush.Scatter(box.MidX, box.Top + box.Height * .3f, box.Width * .55f, box.Height * .3f, 16, (x, y) => brush.Oval(x, y, 3.5f, 3.5f, White));
            else
                brush.Flowers(box.MidX, box.Bottom - 8 * size, box.Width * .5f, 8 * size, (int)(box.Width / 30), 5.5f, White, White, Pink);
        });
        brush.Line(frame, sky.Shade(.3f).Opacity(.6f), 2.5f);
    }
}
