using SkiaSharp;

namespace Art;

/// <summary>Falling snow, in a box of 100. A blue edge keeps it visible over light ground.</summary>
public static class Snowflakes
{
    private static readonly SKColor Edge = Tone.Hex("A9C8F2");
    private static readonly SKColor Ice = Tone.Hex("E6F2FF");

    public static void Ball(Pen pen)
    {
        pen.Glow(0, 6, 50, Edge.Shade(.1f), .75f);
        pen.Soft(Paths.Oval(0, 0, 29, 29), SKColors.White, 5);
    }

    /// <summary>A flake so near that it is out of focus.</summary>
    public static void Blur(Pen pen)
    {
        pen.Soft(Paths.Oval(0, 0, 38, 38), Ice.Opacity(.62f), 3.5f);
        pen.Glow(0, 0, 40, SKColors.White, .9f);
    }

    public static void Crystal(Pen pen)
    {
        pen.Glow(0, 0, 56, Edge, .5f);
        Arms(pen, Edge.Shade(.1f).Opacity(.8f), 7.5f);
        Arms(pen, SKColors.White, 4.5f);
        pen.Fill(Paths.Star(15, .6f, points: 6), SKColors.White);
    }

    /// <summary>The glint of a flake that melts.</summary>
    public static void Glint(Pen pen)
    {
        pen.Glow(0, 0, 44, Edge.Light(.6f), .8f);
        pen.Sparkle(50);
    }

    /// <summary>Frost as on a window pane. Its ferns and crystals grow from the middle to the right.</summary>
    public static void Frost(Pen pen)
    {
        pen.At(0, 0, 0, .42f, 1, () => pen.Glow(0, 0, 60, Ice));
        foreach (var (y, turn, length) in new[] { (-34f, -40f, 10f), (-16, -34, 15), (6, 22, 17), (30, 44, 12) })
            pen.At(0, y, turn, 1, () => Fern(pen, length));
        foreach (var (x, y, size) in new[] { (5f, -4f, .2f), (17, -7, .07f), (4, 22, .11f), (13, -38, .06f) })
            pen.At(x, y, x * 9, size, () => Arms(pen, SKColors.White.Opacity(.9f), 3 + .25f / size));
        var brush = new Brush(pen.Canvas);
        brush.Scatter(0, 0, 20, 54, 90, (x, y) => brush.Oval(x, y, .38f, .38f, SKColors.White.Opacity(.85f)));
    }

    /// <summary>Snow that lies on the upper edge of something and hangs over it in lobes.</summary>
    public static void Drift(Pen pen, SKRect box)
    {
        var (count, height) = (Math.Max(2, (int)(box.Width / 62)), box.Height);
        var (left, step) = (box.Left + 26, (box.Width - 52) / count);
        var top = Enumerable.Range(0, count + 1).SelectMany(i => new[]
        {
            left + i * step, box.Top + height * (i == 0 || i == count ? .46f : .14f + .13f * MathF.Sin(i * 1.7f)),
        });
        var bottom = Enumerable.Range(0, count + 1).Reverse().SelectMany(i => new[]
        {
            left + i * step, box.Top + height * (i == 0 || i == count ? 1.05f : .82f + .17f * MathF.Sin(i * 2.6f)),
        });
        using var drift = Paths.Blob([.. top, box.Right - 4, box.Bottom + height * .25f, .. bottom, box.Left + 4, box.Bottom + height * .25f]);
        pen.At(0, 5, 0, 1, () => pen.Soft(drift, Edge.Shade(.2f).Opacity(.5f), 3));
        pen.Fill(drift, SKColors.White, Edge.Light(.7f));
        pen.Line(drift, Edge.Shade(.12f), 3);
    }

    private static void Fern(Pen pen, float length)
    {
        var ice = SKColors.White.Opacity(.85f);
        pen.Stroke(ice, .55f, 0, 0, length, 0);
        for (var x = 2f; x < length - 1; x += 2.3f)
        {
            var reach = (length - x) * .2f + .7f;
            foreach (var side in Paths.Sides)
                pen.Stroke(ice, .42f, x, 0, x + reach * .4f, side * reach * .6f, x + reach, side * reach);
        }
    }

    private static void Arms(Pen pen, SKColor color, float width)
    {
        for (var turn = 0; turn < 360; turn += 60)
        {
            pen.At(0, 0, turn, 1, () =>
            {
                pen.Stroke(color, width, 0, 0, 0, -44);
                foreach (var side in Paths.Sides)
                {
                    pen.Stroke(color, width - 1, 0, -20, side * 11, -29);
                    pen.Stroke(color, width - 1.5f, 0, -32, side * 7, -38);
                }
            });
        }
    }
}
