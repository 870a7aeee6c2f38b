using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Clouds, hills, stones, paving and water.</content>
public partial class Brush
{
    /// <summary>One of the <see cref="Clouds"/>, resting on y.</summary>
    public void Cloud(float x, float y, float width, int shape) =>
        At(x, y - width * .19f, 0, width / 700, () => Clouds.Draw(this, shape));

    /// <summary>Long, thin clouds of an evening sky.</summary>
    public void Streaks(float x, float y, float width, SKColor light, SKColor shade) => Scatter(x, y, width * .3f, width * .09f, 7, (sx, sy) =>
    {
        var (length, thick) = (width * Between(.35f, .7f), Between(12, 20));
        Fill(Paths.Rect(sx - length / 2, sy, length, thick, thick / 2), shade, light);
    });

    /// <summary>A peak on the line y, with a lit and a shaded side, and snow if a colour is given for it.</summary>
    public void Mountain(float x, float y, float width, float height, Ramp ramp, SKColor haze, SKColor? snow = null) => At(x, y, 0, width, height, () =>
    {
        using var peak = Paths.Poly(.05f, -1.1f, .1f, -.55f, -.42f, -.4f, -.48f, 0, -1.03f, .25f, -.7f, .4f, -.66f, 1.1f, .1f);
        Fill(peak, ramp[.7f]);
        Inside(peak, () =>
        {
            // In winter, a little darker than the clouds behind it
            if ((snow ?? Snow?[.6f]) is { } cap)
            {
                Fill(Paths.Poly(.02f, -.5f, -.6f, 0, -1.2f, .5f, -.7f, .2f, -.58f, .1f, -.7f, -.02f, -.52f, -.12f, -.68f, -.26f,
                    -.54f), cap);
            }
            if (Snow is { } season)
                Line(peak, season[.2f], .05f);
            Fill(Paths.Poly(.02f, 0, -1.1f, -.04f, -.78f, .1f, -.6f, .02f, -.42f, .24f, -.2f, .16f, .2f, 1.4f, .2f),
                ramp[0].Opacity(.42f));
            Blend(Paths.Rect(-1.2f, -.6f, 2.4f, .7f, 0), isAcross: false, haze.Opacity(0), haze.Opacity(.85f));
        });
    });

    /// <summary>A row of far treetops along a curve.</summary>
    public void Woods(float size, Ramp ramp, params float[] xy)
    {
        ramp = Frosted(ramp, .85f);
        using var row = Paths.Curve(false, xy);

        // Between small treetops there is more wood, and not the sky.
        At(0, -size * .4f, 0, 1, () => Line(row, ramp[.35f], size * .75f));
        Along(row, size * .75f, (x, y, _) =>
        {
            var radius = size * Between(.55f, 1);
            var tone = Between(-.12f, .12f);
            var middle = y - radius * Between(.4f, 1);
            if (Canvas.QuickReject(new SKRect(x - 2 * radius, middle - 2 * radius, x + 2 * radius, middle + 2 * radius)))
                return;
            Fill(Paths.Fluffy(Paths.Oval(x, middle, radius * .85f, radius * .9f), radius * .6f, .35f), ramp[.7f + tone],
                ramp[.15f + tone], 65);
            if (Snow is { } snow)
                Fill(Paths.Fluffy(Paths.Oval(x, middle - radius * .42f, radius * .56f, radius * .3f), radius * .4f, .3f), snow[1], snow[.8f].Opacity(0));
        });
    }

    /// <summary>A boulder that lies on (x, y), with moss if a colour is given for it.</summary>
    public void Rock(float x, float y, float radius, Ramp ramp, Ramp? moss = null)
    {
        Shadow(x + radius * .15f, y, radius * 1.1f, radius * .26f);
        var (left, right) = (Between(.6f, .9f), Between(.65f, 1));
        At(x, y, 0, radius, () =>
        {
            using var stone = Paths.Poly(.3f, -1.05f, .05f, -.85f, -left, -.1f, -1.1f, .7f, -right, 1.08f, 0, .1f, .2f);
            Line(stone, ramp[0].Shade(.4f), 2.2f / radius);
            Fill(stone, ramp[.6f], ramp[.08f], 50);
            Inside(stone, () =>
            {
                Fill(Paths.Poly(.2f, -1.1f, -.4f, -.6f, -1.3f, .75f, -1, .35f, -.5f, -.3f, -.36f), ramp[1], ramp[.68f], 60);
                if (Snow is { } snow)
                    Fill(Paths.Oval(-.15f, -.98f, .92f, .5f), snow[1], snow[.65f]);
                else if (moss is { } green)
                    Fill(Paths.Fluffy(Paths.Oval(-.2f, -1, .75f, .42f), .26f), green[.95f], green[.4f]);
            });
        });
    }

    /// <summary>Paving stones in rings around (x, y), from one radius to another.</summary>
    public void Rings(float x, float y, float from, float to, float ring, float stone, params Ramp[] ramps) => At(x, y, 0, 1, Flatness, () =>
    {
        Oval(0, 0, to + 2, to + 2, ramps[0][.22f]);
        for (var inner = from; inner + ring <= to + 1; inner += ring)
        {
            var count = (int)(MathF.Tau * (inner + ring / 2) / stone);
            var start = Between(0, 1);
            for (var i = 0; i < count; i++)
            {
                var (a, b) = (start + MathF.Tau * i / count + 1.5f / inner, start + MathF.Tau * (i + 1) / count - 1.5f / inner);
                var (near, far) = (inner + 2, inner + ring - 2);
                Slab(OneOf(ramps), 7, [.. Polar(a, near), .. Polar(b, near), .. Polar(b, far), .. Polar(a, far)]);
            }
        }

        static float[] Polar(float angle, float radius) => [MathF.Cos(angle) * radius, MathF.Sin(angle) * radius];
    });

    /// <summary>Rows of paving stones from y to the lower edge of the place; they grow towards the viewer.</summary>
    public void Paving(float y, float size, params Ramp[] ramps)
    {
        const float depth = 330;
        Band(y, Frame.Bottom, ramps[0][.35f], ramps[0][.15f]);
        for (var top = y; top < Frame.Bottom;)
        {
            var width = size * (.7f + (top - y) / depth);
            var bottom = top + width * (.3f + (top - y) / 5000);
            var spread = 1 + (bottom - top) / (.7f * depth + top - y);

            // Also counts the stones outside the frame, so that the pictures of a place continue each other.
            for (var left = -Place.Reach - Between(0, width); left < Place.Reach;)
            {
                var right = left + width * Between(.75f, 1.35f);
                var (up, down) = (top + Between(1, 2.4f), bottom - Between(1, 2.2f));
                Slab(OneOf(ramps), width * .17f, left + 1.5f, up, right - 1.5f, up, right * spread - Between(1, 3), down,
                    left * spread + Between(1, 3), down);
                left = right;
            }
            top = bottom;
        }
    }

    /// <summary>A wall of bricks inside a shape.</summary>
    public void Bricks(SKPath shape, float width, Ramp ramp) => Inside(shape, () =>
    {
        var box = shape.TightBounds;
        var height = width * .45f;
        Fill(shape, ramp[.15f]);
        for (var row = 0; row * height < box.Height; row++)
        {
            for (var x = box.Left - row % 2 * width / 2; x < box.Right; x += width)
                Rect(x + 1, box.Top + row * height + 1, width - 2, height - 2, 2.5f, ramp[Between(.35f, .75f)]);
        }
    });

    /// <summary>Short strokes of light on water, longer towards the viewer.</summary>
    public void Wavelets(SKRect box, int count, SKColor color)
    {
        for (var i = 0; i < count; i++)
        {
            var near = MathF.Pow(Between(0, 1), 1.5f);
            var length = Between(14, 44) * (.5f + near * 1.2f);
            Dab(Between(box.Left - 30, box.Right), box.Top + near * box.Height, 0, length, color, .13f);
        }
    }

    /// <summary>A ring on the water.</summary>
    public void Ripple(float x, float y, float radius, float opacity = .7f) =>
        Line(Paths.Oval(x, y, radius, radius * Flatness * .85f), White.Opacity(opacity), 2);

    private void Slab(Ramp ramp, float round, params float[] corners)
    {
        var tone = Between(.5f, .8f);
        using var slab = Paths.Poly(round, corners);
        if (!Canvas.QuickReject(slab))
            Fill(slab, ramp[tone + .12f], ramp[tone - .08f]);
    }
}
