/*
 * Draws a glow and 14 rays around the middle, long ones ending in a star and short ones in a white
 * dot by turns. Lengths are written for a size of 200 and scaled to the real one.
 */
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>One burst of a firework.</summary>
public sealed class Burst(SKColor color, float size = 200) : Drawing($"Burst {color}", size, size, (pen, box) =>
{
    pen.Glow(box.MidX, box.MidY, size / 2, color, .5f);
    pen.At(box.MidX, box.MidY, 0, size / 200, () =>
    {
        for (var i = 0; i < 14; i++)
        {
            var far = i % 2 == 0 ? 90 : 66;
            // Each ray is drawn straight up and turned into place, about 25.7 degrees after the
            // last.
            pen.At(0, 0, i * 360f / 14, 1, () =>
            {
                pen.Stroke(color.Light(.3f), 6, 0, -far * .45f, 0, -far + 12);
                if (far == 90)
                    pen.At(0, -far, 0, .16f, () => Icons.Star(pen, color.Light(.4f)));
                else
                    pen.Oval(0, -far, 5, 5, SKColors.White);
            });
        }
    });
});
