using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>
/// Snow. A brush that has a colour for it draws the same things in winter: plants carry snow or have withered, and what stands
/// outside has a white upper edge.
/// </content>
public partial class Brush
{
    /// <summary>Trees that are not green in summer or autumn stand bare in winter.</summary>
    private static readonly Ramp Twigs = new("7A6078", "A48C9E", "CFC0CC");

    private static readonly SKColor LowSun = Hex("FFD2C6");

    private static readonly SKColor WinterHorizon = Hex("F4D9F0");

    /// <summary>Of the air over far land. The orange of the sun would turn its blue into grey.</summary>
    private static readonly SKColor FarAir = Hex("D6D2FA");

    /// <summary>The colours of the snow that lies here; null in summer.</summary>
    public Ramp? Snow { get; init; }

    public bool IsWinter => Snow != null;

    /// <summary>Another brush for the same canvas and season, with random numbers of its own.</summary>
    public Brush Fresh() => new(Canvas) { Snow = Snow };

    /// <summary>The sky. In winter it has less colour above, and the light of a low sun at the horizon.</summary>
    public void Sky(float top, float bottom, params SKColor[] colors)
    {
        if (Snow is { } snow)
        {
            colors = [.. colors.Select((color, i) =>
                color.Mix(snow[.55f], .4f).Mix(WinterHorizon.Opacity(color.Alpha / 255f), .6f * MathF.Pow((float)i / (colors.Length - 1), 1.6f)))];
        }
        Band(top, bottom, colors);
    }

    /// <summary>In winter, the cool air over far land, densest below the horizon.</summary>
    public void FarLight(float horizon, float bottom)
    {
        if (IsWinter)
            Band(horizon, bottom, FarAir.Opacity(.55f), FarAir.Opacity(0));
    }

    /// <summary>The colour of a plant or of far land, under so much hoarfrost in winter.</summary>
    public SKColor Frosted(SKColor color, float share = .5f) => Snow is { } snow ? color.Mix(snow[.62f], share) : color;

    /// <summary>The leaves of a plant under so much hoarfrost in winter.</summary>
    public Ramp Frosted(Ramp leaves, float share = .5f)
    {
        if (Snow is not { } snow)
            return leaves;
        var plant = leaves.Middle.Red > leaves.Middle.Green ? Twigs : leaves;
        return new(plant.Dark.Mix(snow[.2f], share), plant.Middle.Mix(snow[.6f], share), plant.Light.Mix(snow[1], share));
    }

    /// <summary>Draws something on whose upper edges snow lies in winter.</summary>
    public void Snowy(SKRect bounds, Action draw)
    {
        if (Snow is not { } snow)
        {
            draw();
            return;
        }
        var depth = Math.Clamp(bounds.Height * .034f, 6, 15);
        using var cap = ItemSnow.Filter(depth, snow);
        using var both = SKImageFilter.CreateMerge(null, cap);
        using var paint = new SKPaint { ImageFilter = both };
        Canvas.SaveLayer(SKRect.Inflate(bounds, 0, depth), paint);
        draw();
        Canvas.Restore();
    }

    /// <summary>In winter, covers the upper part of a roof with snow that ends in lobes.</summary>
    public void SnowRoof(SKPath roof, float share = .6f)
    {
        if (Snow is not { } snow)
            return;
        var box = roof.TightBounds;
        var bottom = box.Top + box.Height * share;
        var lobe = Math.Clamp(box.Width / 14, 7, 26);
        using var sheet = Paths.Build(path =>
        {
            path.AddRect(new(box.Left - 9, box.Top - 9, box.Right + 9, bottom));
            for (var x = box.Left; x < box.Right + lobe; x += lobe * Between(1.2f, 1.8f))
                path.AddOval(SKRect.Create(x - lobe, bottom - lobe * .9f, 2 * lobe, lobe * Between(1.2f, 2.2f)));
        });
        Inside(roof, () =>
        {
            At(0, lobe * .3f, 0, 1, () => Fill(sheet, snow[.15f].Opacity(.8f)));
            Fill(sheet, snow[1], snow[.55f], 50);
        });
    }

    /// <summary>Snow on open ground: low drifts, lighter at their crests.</summary>
    public void Drifts(SKPath shape)
    {
        if (Snow is not { } snow)
            return;
        // Over the whole width of the place, so that its pictures continue each other. Each place has another trail and other drifts.
        const float far = -320;
        Inside(shape, () => Seeded((int)shape.TightBounds.Top, () =>
        {
            Band(far, Frame.Bottom, snow[.85f], snow[.74f], snow[.66f], snow[.56f]);
            for (var y = far; y < Frame.Bottom + 30; y += 16 + (y - far) * .05f)
            {
                var half = 60 + (y - far) * .26f;
                for (var x = -Place.Reach - half * Between(0, 1.4f); x < Place.Reach; x += half * Between(1.5f, 3.2f))
                    Drift(x, y + Between(-10, 10), half * Between(.7f, 1.3f), half * Between(.1f, .17f), snow);
            }
            Sunlight(snow);
            LongDrift(snow);
            var (start, way) = (Between(-700, 700), OneOf(-1, 1));
            Tracks(snow[.15f].Opacity(.45f), start, 330, start + way * 170, 372, start + way * 260, 430, start + way * 470, 466, start + way * 620, 560);
        }));
    }

    /// <summary>Warm patches, and blue shade near the viewer.</summary>
    private void Sunlight(Ramp snow)
    {
        for (var x = -Place.Reach - 300; x < Place.Reach; x += 430)
        {
            var left = x + Between(-90, 90);
            Wash(left + 330, 190, 230, 64, LowSun.Light(.35f), .6f);
            Wash(left + 520, 430, 300, 80, LowSun.Light(.45f), .5f);
        }
        Band(430, Frame.Bottom, snow[.2f].Opacity(0), snow[.16f].Opacity(.5f));
    }

    /// <summary>A drift over the whole width, with the sun on its crest and shade behind it.</summary>
    private void LongDrift(Ramp snow)
    {
        var points = new List<float>();
        for (var x = -Place.Reach - 60; x < Place.Reach + 400; x += 330)
            points.AddRange([x, Between(300, 355)]);
        float[] crest = [.. points];
        At(0, 26, 0, 1, () => Soft(Tapered(52, 52, crest), snow[.1f].Opacity(.34f), 14));
        Soft(Tapered(15, 15, crest), SKColors.White.Opacity(.8f), 5);
    }

    /// <summary>Warm light of a lamp or a window on the snow at (x, y).</summary>
    public void LightOnSnow(float x, float y, float radius)
    {
        if (!IsWinter)
            return;
        Wash(x, y, radius, radius * .36f, Hex("FFC97A"), .6f);
        Wash(x, y, radius * .5f, radius * .18f, Hex("FFF0C4"), .8f);
    }

    /// <summary>A low wave of snow whose foot fades into the ground.</summary>
    private void Drift(float x, float y, float half, float height, Ramp snow)
    {
        if (Canvas.QuickReject(new SKRect(x - half, y - height, x + half, y + height)))
            return;
        using var wave = Paths.Blob(x - half, y + height * .5f, x - half * .45f, y - height * .55f, x + half * .1f, y - height, x + half * .6f,
            y - height * .3f, x + half, y + height * .5f, x, y + height);
        Fill(wave, snow[1], snow[.6f].Opacity(0));
    }

    /// <summary>The prints of paws along a curve, larger towards the viewer.</summary>
    private void Tracks(SKColor color, params float[] xy)
    {
        var step = 0;
        Along(Paths.Curve(false, xy), 25, (x, y, _) =>
        {
            var size = .4f + y * .0016f;
            At(x + Between(-4, 4), y + (step++ % 2 == 0 ? -6 : 6) + Between(-2, 2), 0, size, size * (Flatness + .2f), () =>
            {
                Oval(0, 0, 6, 5.4f, color);
                foreach (var toe in new[] { -5, 0, 5 })
                    Oval(MathF.Sign(xy[^2] - xy[0]) * (6.5f - MathF.Abs(toe) * .3f), toe, 2.3f, 2.2f, color);
            });
        });
    }

    /// <summary>In winter, lays snow on a stepping stone and around its foot.</summary>
    public void SnowOnStone(float x, float y, float radius)
    {
        if (Snow is not { } snow)
            return;
        At(x, y, 0, radius, () =>
        {
            using var bank = Paths.Blob(-1.16f, .02f, -.88f, .2f, -.4f, .3f, .1f, .33f, .6f, .25f, 1.14f, .04f, 1.12f, .34f, .4f, .58f, -.4f, .58f, -1.1f, .34f);
            Fill(bank, snow[1], snow[.7f]);
            using var cap = Paths.Blob(-.84f, -.08f, -.5f, -.3f, .1f, -.37f, .66f, -.24f, .82f, -.02f, .4f, .02f, .08f, .14f, -.4f, .06f);
            At(0, .05f, 0, 1, () => Fill(cap, snow[.3f]));
            Fill(cap, snow[1]);
        });
    }

    /// <summary>Lumps of snow that have been swept to an edge. The growth is the share of their size that they have at a height.</summary>
    public void SnowBank(SKPath edge, float size, Func<float, float>? growth = null)
    {
        if (Snow is not { } snow)
            return;
        foreach (var (down, color) in new[] { (size * .35f, snow[.3f]), (0, snow[1]) })
        {
            Seeded(2, () => Along(edge, size * .9f, (x, y, _) =>
            {
                var lump = size * Between(.55f, 1.25f) * (growth?.Invoke(y) ?? 1);
                Oval(x + size * Between(-.3f, .3f), y + down - lump * .3f, lump, lump * .6f, color);
            }));
        }
    }

    /// <summary>A heap of snow that somebody has shovelled together.</summary>
    public void Heap(float x, float y, float half, float height)
    {
        if (Snow is not { } snow)
            return;
        Shadow(x + half * .1f, y, half * 1.05f, half * .16f);
        using var heap = Paths.Blob(x - half, y, x - half * .72f, y - height * .55f, x - half * .2f, y - height, x + half * .3f, y - height * .85f,
            x + half * .75f, y - height * .5f, x + half, y, x, y + half * .12f);
        Line(heap, snow[.1f], 2);
        Fill(heap, snow[1], snow[.4f], 65);
        Inside(heap, () => Wash(x - half * .3f, y - height * .75f, half * .6f, height * .4f, SKColors.White, .9f));
    }

    /// <summary>
    /// Covers the ground in one sheet of snow, apart from what has been cleared: ovals given by their middle, width and height.
    /// </summary>
    public void SnowSheet(SKRect area, params (float X, float Y, float Rx, float Ry)[] cleared)
    {
        if (Snow is not { } snow)
            return;
        GroundSnow.Draw(Canvas, area, pen =>
        {
            var sheet = new Brush(pen.Canvas) { Snow = Snow, Frame = Frame };
            sheet.Drifts(Paths.Rect(area.Left, area.Top, area.Width, area.Height, 0));
            using var none = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
            foreach (var (x, y, rx, ry) in cleared)
            {
                pen.Canvas.DrawOval(x, y, rx, ry, none);
                for (var i = 0; i < 12; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + sheet.Between(-.2f, .2f));
                    pen.Canvas.DrawOval(x + cos * rx, y + sin * ry, rx * sheet.Between(.1f, .28f), ry * sheet.Between(.1f, .24f), none);
                }
            }
        }, snow[.3f]);
    }

    /// <summary>Ice with a few cracks and blown snow.</summary>
    public void Ice(SKPath shape, SKColor light, SKColor deep, int cracks)
    {
        var box = SKRect.Intersect(shape.TightBounds, Frame);
        Blend(shape, isAcross: false, light, deep, light);
        Inside(shape, () =>
        {
            for (var i = 0; i < box.Width * box.Height / 9000; i++)
            {
                var (x, y) = (Between(box.Left, box.Right), Between(box.Top, box.Bottom));
                At(x, y, -28, 1, () => Rect(0, 0, Between(20, 90), Between(2, 7), 2, SKColors.White.Opacity(Between(.15f, .4f))));
            }
            for (var i = 0; i < cracks; i++)
                Crack(Between(box.Left, box.Right), Between(box.Top, box.Bottom), Between(50, 130));
            for (var i = 0; i < box.Width * box.Height / 26000; i++)
                Wash(Between(box.Left, box.Right), Between(box.Top, box.Bottom), Between(40, 130), Between(6, 18), SKColors.White, .75f);
        });
    }

    /// <summary>The curves that skates leave on ice.</summary>
    public void SkateMarks(float x, float y, float rx, float ry, int count)
    {
        for (var i = 0; i < count; i++)
        {
            At(x + Between(-rx, rx), y + Between(-ry, ry), Between(-15, 15), rx / 170, rx / 170 * .38f, () =>
                Line(Paths.Build(path => path.AddArc(new(-90, -90, 90, 90), Between(0, 360), Between(120, 260))),
                    SKColors.White.Opacity(.75f), 2.4f * 170 / rx));
        }
    }

    /// <summary>A white crack with two branches and a blue shade below it.</summary>
    private void Crack(float x, float y, float length)
    {
        var turn = Between(-25, 25);
        foreach (var (color, down) in new[] { (SKColors.White.Opacity(.9f), 0f), (Hex("5E9CC8").Opacity(.45f), 1.8f) })
        {
            At(x, y + down, turn, 1, () =>
            {
                Fill(Tapered(2.6f, .5f, 0, 0, length * .3f, -length * .06f, length * .55f, length * .05f, length, -length * .04f), color);
                Fill(Tapered(2, .4f, length * .3f, -length * .06f, length * .46f, -length * .17f, length * .6f, -length * .2f), color);
                Fill(Tapered(2, .4f, length * .55f, length * .05f, length * .66f, length * .15f, length * .86f, length * .19f), color);
            });
        }
    }

    /// <summary>Icicles that hang from a curve.</summary>
    public void Icicles(float length, params float[] xy)
    {
        if (!IsWinter)
            return;
        Along(Paths.Curve(false, xy), length * .42f, (x, y, _) =>
        {
            var (height, half) = (length * Between(.35f, 1), length * .13f);
            using var icicle = Paths.Poly(1, x - half, y - 2, x + half, y - 2, x + half * .35f, y + height * .55f, x, y + height);
            Fill(icicle, SKColors.White, Hex("A9D4F2"));
            Line(icicle, Hex("7FA9D6").Opacity(.7f), 1);
        });
    }

    /// <summary>What a flower is in summer is a red berry in winter.</summary>
    public void Blossom(float x, float y, float radius, SKColor color)
    {
        if (!IsWinter)
            Flower(x, y, radius, color);
        else if (Between(0, 1) < .6f)
            Shape(Paths.Oval(x, y, radius * .55f, radius * .55f), Red, .8f);
    }

    /// <summary>Withered grass that looks out of the snow, where flowers grow in summer.</summary>
    private void DryTufts(float x, float y, float rx, float ry, int count, float size) => Scatter(x, y, rx, ry, count, (sx, sy) =>
    {
        var height = size * Between(1.1f, 1.7f);
        var lean = size * Between(-.3f, .3f);
        for (var i = -1; i <= 1; i++)
            Blade(sx + i * size * .3f, sy, height * (1 - .25f * MathF.Abs(i)), lean + i * size * .5f, size * .34f, DryGrass);
    });

    /// <summary>A snowman with a scarf and a hat, as high as a sitting animal.</summary>
    public void Snowman(float x, float y, float size, SKColor scarf) => At(x, y, 0, size, () =>
    {
        BareSnowman(scarf);
        SnowmansHat(scarf);
    });

    /// <summary>Without its hat, on (0, 0).</summary>
    public void BareSnowman(SKColor scarf)
    {
        var snow = Ramp.Snow;
        Shadow(10, 0, 52, 11);
        Outlined(new(-80, -170, 80, 12), () =>
        {
            foreach (var side in Paths.Sides)
            {
                Stroke(Ramp.Bark[.3f], 4, side * 26, -66, side * 50, -82, side * 64, -100);
                Stroke(Ramp.Bark[.3f], 3, side * 52, -84, side * 66, -84);
            }
            foreach (var (cy, r) in new[] { (-28f, 40f), (-78, 30), (-116, 23) })
                Fill(Paths.Oval(0, cy, r, r * .92f), new(-r * .35f, cy - r * .4f), r * 1.6f, SKColors.White, snow[.8f], snow[.35f]);
            foreach (var side in Paths.Sides)
            {
                Oval(side * 8 - 3, -121, 2.6f, 3.2f, Night);
                Oval(side * 13 - 3, -112, 4, 2.6f, Pink);
            }
            Fill(Paths.Poly(2, -4, -117, -4, -110, -26, -111), Orange);
            Stroke(Night, 1.8f, -9, -105, -3, -102, 4, -105);
            foreach (var cy in new[] { -84, -68, -40 })
                Oval(-3, cy, 3, 3.2f, Night);
            Stroke(scarf.Shade(.25f), 13, -22, -96, 0, -91, 22, -96);
            Stroke(scarf, 10, -22, -97, 0, -92, 22, -97);
            At(14, -92, -12, 1, () => Panel(-6, 0, 13, 34, 4, scarf, 1));
        }, hasSnow: false);
    }

    public void SnowmansHat(SKColor color) => Outlined(new(-40, -170, 40, -120), () =>
    {
        Shape(Paths.Oval(0, -135, 25, 7), color.Shade(.15f), 1);
        Panel(-16, -160, 32, 26, 5, color.Shade(.1f), 1);
        Rect(-16, -143, 32, 6, 1, Cream);
    }, hasSnow: false);

    /// <summary>Lights of many colours on a cord along a curve; they are lit.</summary>
    public void FairyLights(float distance, params float[] xy)
    {
        SKColor[] colors = [Hex("FFE08A"), Hex("FF9A9A"), Hex("FFE08A"), Hex("A8E8C8")];
        using var cord = Paths.Curve(false, xy);
        Line(cord, Pine.Shade(.6f), 2.4f);
        var i = 0;
        Along(cord, distance, (x, y, _) =>
        {
            var color = colors[i++ % colors.Length];
            Glow(x, y + 5, 18, color, .8f);
            Oval(x, y + 5, 4.2f, 5.4f, color.Light(.4f));
        });
    }
}
