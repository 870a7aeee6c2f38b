using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Bunting, baskets, heaps of icons and other things that illustrations share.</content>
public partial class Brush
{
    public void Put(string furniture, float x, float y, float size)
    {
        var item = Furnishings.All[furniture];
        if (IsWinter && item.IsRedrawnInWinter)
            Put(item, x, y, size, () => item.DrawInSnow(Canvas, size));
        else
            Put(item, x, y, size);
    }

    /// <summary>Grass from about the line y down to the lower edge of an illustration.</summary>
    public void Lawn(float y, Ramp ramp, float slope = 0) =>
        Meadow(Below(30, Across(-430, y - slope, -150, y - 10 - slope * .3f, 160, y - 4 + slope * .4f, 430, y + slope)), ramp);

    /// <summary>Two rows of treetops that stand on the line y, the far one in haze.</summary>
    public void Treeline(float y, Ramp ramp, SKColor haze)
    {
        Woods(38, ramp.Behind(haze, .62f), Across(-440, y - 26, -100, y - 12, 200, y - 28, 440, y - 16));
        Woods(27, ramp.Behind(haze, .3f), Across(-440, y + 4, 0, y + 8, 440, y + 2));
    }

    /// <summary>Slanting light from the upper left.</summary>
    public void Sunbeams(float x, float top, SKColor color)
    {
        foreach (var (offset, width) in new[] { (0f, 46f), (90, 22), (160, 60) })
        {
            using var beam = Paths.Poly(0, x + offset, top, x + offset + width, top, x + offset * 1.5f + width * 2 + 200, 0,
                x + offset * 1.5f + 200, 0);
            Blend(beam, isAcross: false, color.Opacity(.4f), color.Opacity(0));
        }
    }

    public void Glints(float x, float y, float rx, float ry, int count, float size) => Scatter(x, y, rx, ry, count, (gx, gy) =>
    {
        Glow(gx, gy, size, White, .5f);
        At(gx, gy, 0, 1, () => Sparkle(size * Between(.5f, 1.1f)));
    });

    /// <summary>Petals or leaves in the air, of which there are none in winter.</summary>
    public void Drift(float x, float y, float rx, float ry, int count, Ramp ramp) =>
        Scatter(x, y, rx, ry, IsWinter ? 0 : count, (px, py) => Dab(px, py, Between(0, 180), Between(9, 15), ramp[Between(.4f, 1)]));

    /// <summary>Flags on a cord along a curve.</summary>
    public void Bunting(float size, params float[] xy)
    {
        SKColor[] colors = [Coral, White, Sun, Mint, Lilac];
        using var cord = Paths.Curve(false, xy);
        using var measure = new SKPathMeasure(cord);
        for (var i = 0; (i + 1) * size * 1.2f < measure.Length + size * .2f; i++)
        {
            measure.GetPositionAndTangent((i + .5f) * size * 1.2f, out var at, out var along);
            using var flag = Paths.Poly(size * .05f, -size / 2, 0, size / 2, 0, 0, size * 1.1f);
            At(at.X, at.Y, float.RadiansToDegrees(MathF.Atan2(along.Y, along.X)), 1, () =>
                Shape(flag, colors[i % colors.Length], size * .055f, .5f));
        }
        Line(cord, DarkWood.Line(), size * .11f);
        Line(cord, Sand, size * .05f);
    }

    /// <summary>Crossing stripes of a colour that is partly transparent.</summary>
    public void Gingham(SKRect area, float width, float height, SKColor color)
    {
        for (var x = area.Left; x < area.Right; x += 2 * width)
            Rect(x, area.Top, width, area.Height, 0, color);
        for (var y = area.Top; y < area.Bottom; y += 2 * height)
            Rect(area.Left, y, area.Width, height, 0, color);
    }

    /// <summary>A checked blanket on the ground around (x, y).</summary>
    public void Blanket(float x, float y, float half, SKColor color) => At(x, y, 0, 1, .3f, () => At(0, 0, -14, 1, () =>
    {
        using var cloth = Paths.Rect(-half, -half * .62f, half * 2, half * 1.24f, 16);
        At(2, 12, 0, 1, () => Soft(cloth, Pine.Shade(.7f).Opacity(.5f), 5));
        Fill(cloth, White);
        Inside(cloth, () => Gingham(cloth.Bounds, half / 6.5f, half / 5.6f, color.Opacity(.45f)));
        Line(cloth, color.Line(), 3);
    }));

    /// <summary>The front of a wicker basket whose rim lies around (x, y).</summary>
    public void Basket(float x, float y, float half, float depth)
    {
        using var body = Paths.Build(path =>
        {
            path.MoveTo(x - half, y);
            path.QuadTo(x, y + half * .3f, x + half, y);
            path.QuadTo(x + half * .96f, y + depth * .8f, x + half * .78f, y + depth);
            path.QuadTo(x, y + depth + half * .26f, x - half * .78f, y + depth);
            path.QuadTo(x - half * .96f, y + depth * .8f, x - half, y);
        });
        Fill(body, Ramp.Bark[.3f]);
        Inside(body, () => Weave(x, y, half, depth));
        Line(body, Ramp.Bark[0], 2.4f);
        using var rim = Paths.Curve(false, x - half, y, x - half * .55f, y + half * .11f, x, y + half * .15f, x + half * .55f,
            y + half * .11f, x + half, y);
        Along(rim, half * .09f, (rx, ry, _) => At(rx, ry, 35, 1, () =>
            Shape(Paths.Oval(0, 0, half * .052f, half * .09f), Wood.Light(.3f), 1.6f)));
    }

    /// <summary>A mound of copies of one icon, each of about the given width, that rises from the line y.</summary>
    public void Mound(Action<Pen> sign, float x, float y, float half, float height, float size)
    {
        Shadow(x, y + size * .3f, half, size * .2f);
        using var filter = SKColorFilter.CreateBlendMode(Hex("AC9CAE"), SKBlendMode.Modulate);
        using var shaded = new SKPaint { ColorFilter = filter };
        Canvas.SaveLayer(shaded);
        Stack(sign, x, y, half * .82f, height - size * .3f, size, spacing: .7f);
        Canvas.Restore();
        Stack(sign, x, y, half, height, size, spacing: 1.05f);
        using var light = new SKPaint { BlendMode = SKBlendMode.Overlay };
        Canvas.SaveLayer(light);
        Wash(x - half * .2f, y - height * .7f, half, height + size, Hex("FFFFD8"), .5f);
        Canvas.Restore();
    }

    /// <summary>A tree stump that stands on (x, y).</summary>
    public void Stump(float x, float y, float radius, float height)
    {
        var top = radius * .9f;
        Drum(x, y, radius, height, Ramp.Bark, top);
        for (var angle = .2f; angle < 3; angle += Between(.12f, .24f))
        {
            var (sin, cos) = MathF.SinCos(angle);
            Stroke(Ramp.Bark[0].Opacity(.5f), 2, x + cos * top, y - height * .8f + sin * top * Flatness, x + cos * radius * .98f,
                y - height * Between(.05f, .4f) + sin * radius * Flatness);
        }
        Fill(Paths.Oval(x, y - height, top * .92f, top * .92f * Flatness), Ramp.Timber[1], Ramp.Timber[.65f]);
        foreach (var share in (float[])[.72f, .5f, .26f])
            Line(Paths.Oval(x, y - height, top * share, top * share * Flatness), DarkWood.Opacity(.35f), 1.6f);
    }

    /// <summary>Icons scattered on the ground.</summary>
    public void Spill(Action<Pen> sign, float x, float y, float rx, int count, float size) => Scatter(x, y, rx, 13, count, (sx, sy) =>
    {
        Shadow(sx + 3, sy + size * .2f, size * .45f, size * .17f, .35f);
        At(sx, sy, 0, 1, .7f, () => At(0, 0, Between(-80, 80), size / 100, () => sign(this)));
    });

    /// <summary>Grass and flowers that reach into the picture over its lower edge.</summary>
    public void Verge(float x, float reach, Ramp ramp, params SKColor[] blossoms)
    {
        Scatter(x, 12, reach, 6, (int)(reach / 5), (tx, ty) => Tuft(tx, ty, Between(30, 62), ramp[Between(.05f, .6f)]));
        Flowers(x, 6, reach, 14, (int)(reach / 9), 13, blossoms);
    }

    /// <summary>Continues a curve that is as wide as an illustration to the edges of a wider picture, in gentle waves.</summary>
    private float[] Across(params float[] xy)
    {
        var (left, right) = (xy[0], xy[^2]);
        if (Frame.Left > left || Frame.Right < right)
            return xy;
        return
        [
            Frame.Left - 40, xy[1], (Frame.Left + left) / 2, xy[1] - 14, .. xy,
            (Frame.Right + right) / 2, xy[^1] - 14, Frame.Right + 40, xy[^1],
        ];
    }

    /// <summary>Rows of icons from the top of a mound down; the spacing is a share of their size.</summary>
    private void Stack(Action<Pen> sign, float x, float y, float half, float height, float size, float spacing)
    {
        var rows = (int)MathF.Ceiling(height / (size * spacing * .66f));
        for (var row = rows; row >= 0; row--)
        {
            var up = height * row / rows;
            var reach = half * MathF.Pow(1 - up / (height + 2), .62f);
            var count = (int)(reach * 2 / (size * spacing)) + 1;
            foreach (var i in Enumerable.Range(0, count).OrderBy(_ => Between(0, 1)))
            {
                var across = (i + .5f) / count * 2 - 1;
                var (sx, sy) = (x + across * reach + Between(-4, 4), y - up - across * across * size * .2f + Between(-5, 5));
                At(sx, sy, Between(-30, 30), size / 100 * Between(.88f, 1.12f), () => sign(this));
            }
        }
    }

    private void Weave(float x, float y, float half, float depth)
    {
        var (width, height) = (half / 4.2f, half / 11);
        for (var row = 0; row * height < depth + height; row++)
        {
            for (var left = -half - row % 2 * width / 2; left < half; left += width)
            {
                var across = (left + width / 2) / half;
                var tone = .62f - across * .26f - row * height / depth * .25f + Between(-.06f, .06f);
                At(x + left + width / 2, y + row * height + half * .15f * (1 - across * across), -across * 16, 1, () =>
                    Fill(Paths.Rect(-width / 2 + .6f, 0, width - 1.2f, height - 1, height / 2),
                        Ramp.Timber[tone + .25f], Ramp.Timber[tone - .15f]));
            }
        }
    }
}
