using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The trellis behind the ladder of decor rewards, and the bramble that climbs it.</summary>
public static class Trellis
{
    public const float FrameWidth = 16;

    public static readonly SKColor Sky = Hex("C4E8F7");

    private const float Mesh = 96;

    public static void Lattice(Pen pen, SKRect box, Ramp? snow) => pen.Inside(Paths.Rect(box.Left, box.Top, box.Width, box.Height, 24), () =>
    {
        pen.Fill(Paths.Rect(box.Left, box.Top, box.Width, box.Height, 0), Sky, snow == null ? Hex("E2F3CB") : Hex("EAF1FB"));
        foreach (var side in Paths.Sides)
        {
            for (var x = box.Left - box.Height; x < box.Right + box.Height; x += Mesh)
            {
                pen.Stroke(Pine.Opacity(.08f), 10, x, box.Top + 5, x + side * box.Height, box.Bottom + 5);
                pen.Stroke(White.Opacity(.6f), 9, x, box.Top, x + side * box.Height, box.Bottom);
            }
        }
    });

    /// <summary>Lies over the rungs, which scroll away behind it.</summary>
    public static void Frame(Pen pen, SKRect box)
    {
        using var edge = Paths.Rect(box.Left + FrameWidth / 2, box.Top + FrameWidth / 2, box.Width - FrameWidth, box.Height - FrameWidth, 22);
        pen.Inside(edge, () => pen.Soft(Paths.Rect(box.Left, box.Top, box.Width, FrameWidth + 12, 0), Ink.Opacity(.3f), 8));
        pen.Line(edge, Wood.Line(), FrameWidth + 8);
        pen.Line(edge, Wood, FrameWidth);
        pen.At(-1, -3, 0, 1, () => pen.Line(edge, Wood.Light(.5f), 4));
    }

    /// <summary>One rung's length of cane: in leaf and fruit as far as the player has come, a young shoot above. It flowers in summer.</summary>
    public static void Cane(Pen pen, SKRect box, Ramp? snow, bool isGrown, int seed)
    {
        var brush = new Brush(pen.Canvas, seed);
        var sway = seed % 2 == 0 ? 30 : -30;
        using var cane = Paths.Build(path =>
        {
            path.MoveTo(box.MidX, box.Bottom);
            path.CubicTo(box.MidX + sway * 2.4f, box.MidY + 20, box.MidX - sway * 2.4f, box.MidY - 20, box.MidX, box.Top);
        });
        var (stem, width) = isGrown ? (Pine, 13) : (Ramp.Spring[.7f], 7);
        brush.Line(cane, stem.Line(), width + 5);
        brush.Line(cane, stem, width);
        var side = 1;
        Brush.Along(cane, isGrown ? 29 : 38, (x, y, _) =>
        {
            side = -side;
            var (ramp, length) = isGrown ? (Ramp.Summer, brush.Between(62, 80)) : (Ramp.Spring, brush.Between(36, 46));
            // The topmost leaves hang down, or they would cover the number of the next rung.
            var spread = y < box.Top + 50 ? brush.Between(96, 116) : brush.Between(52, 84);
            brush.Leaf(x, y, -90 + side * spread, length, ramp, brush.Between(.45f, .85f), 1.15f);
        });
        if (!isGrown)
            return;
        brush.At(box.MidX + sway * 1.5f, box.Top + 34, 0, .72f, () => Brambles.DrawBerry(brush, 0, 0, seed % 3 == 0 ? Red : Brambles.Berry));
        if (snow == null)
            Flowers.Blossom(brush, box.MidX - sway * 1.5f, box.Top + 28, 17, White);
    }

    /// <summary>The pot at the foot of the ladder.</summary>
    public static void Pot(Pen pen, SKRect box, Ramp? snow)
    {
        var brush = new Brush(pen.Canvas) { Snow = snow };
        using var ground = Brush.Below(box.Bottom + 20, box.Left - 20, box.Bottom - 60, box.MidX, box.Bottom - 74, box.Right + 40, box.Bottom - 56);
        if (snow is { } white)
        {
            brush.Fill(ground, white[1], white[.6f]);
            foreach (var (x, radius) in new[] { (.36f, 26f), (.62f, 34), (.9f, 28) })
                brush.Bush(box.Left + x * box.Width, box.Bottom - 16, radius, Ramp.Summer, Red);
        }
        else
        {
            brush.Meadow(ground, Ramp.Lawn);
            brush.Flowers(box.MidX + 100, box.Bottom - 30, box.Width * .38f, 20, 30, 9, White, Sun, Pink);
        }
        brush.Pot(box.Left + 100, box.Bottom - 14, 42, White, Pink);
    }
}
