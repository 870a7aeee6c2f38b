/*
 * Draws snow with a Pen, in white with a bluish edge where it needs one. Ball and Crystal are
 * drawn around (0, 0), so the caller has to place and scale them, while Drift fits its outline to
 * the box it is given.
 */
using SkiaSharp;

namespace Art;

/// <summary>Falling snow, in a box of 100, and snow that lies on plates.</summary>
public static class Snowflakes
{
    private static readonly SKColor Edge = Tone.Hex("A9C8F2");

    public static void Ball(Pen pen) => pen.Oval(0, 0, 26, 26, SKColors.White);

    /// <summary>
    /// One arm with its barb points up and is repeated at every 60 degrees. It ends at 44 of the 50
    /// units from the middle to the box's edge, which leaves room for half the stroke, 5.5.
    /// </summary>
    public static void Crystal(Pen pen)
    {
        for (var turn = 0; turn < 360; turn += 60)
        {
            pen.At(0, 0, turn, 1, () =>
            {
                pen.Stroke(SKColors.White, 11, 0, 0, 0, -44);
                pen.Stroke(SKColors.White, 11, -14, -38, 0, -24, 14, -38);
            });
        }
    }

    /// <summary>Snow that lies on the upper edge of something and hangs over it in lobes.</summary>
    public static void Drift(Pen pen, SKRect box)
    {
        // The number of lobes: 5 for a box of 500 by 40, and at least 2.
        var count = Math.Max(2, (int)(box.Width / box.Height / 2.4f));
        var height = box.Height;
        var left = box.Left + 26;
        var step = (box.Width - 52) / count;
        var top = Enumerable.Range(0, count + 1).SelectMany(i => new[]
        {
            left + i * step, box.Top + height * (i == 0 || i == count ? .4f : .06f + .14f * MathF.Sin(i * 1.7f)),
        });
        // Reversed, so that the outline runs on from the right end back to the left instead of
        // crossing itself. Odd points hang down as lobes, even ones are the notches between them.
        var bottom = Enumerable.Range(0, 2 * count + 1).Reverse().SelectMany(i => new[]
        {
            left + i * step / 2, box.Top + height * (i % 2 == 0 ? .8f : 1 + .14f * MathF.Sin(i * 2.6f)),
        });
        using var drift = Paths.Blob([.. top, box.Right - 4, box.Bottom + height * .25f, .. bottom, box.Left + 4, box.Bottom + height * .25f]);
        pen.At(0, 5, 0, 1, () => pen.Soft(drift, Edge.Shade(.2f).Opacity(.5f), 3));
        pen.Fill(drift, SKColors.White, Edge.Light(.7f));
        pen.Line(drift, Edge.Shade(.12f), 3);
    }
}
