using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the stage: a big wheel on the left, an ice stall with lamps on the right.</content>
internal static partial class DuskStage
{
    private const float Hub = -270;
    private const float WheelRadius = 235;

    private static readonly (float X, float Y, float ToX, float ToY, float Sag)[] SideStrings =
        [(-1640, -470, -980, -650, 80), (-980, -650, -430, -560, 90), (-1060, -430, -430, -330, 80), (430, -440, 960, -560, 90), (430, -520, 1120, -330, 80), (960, -560, 1640, -430, 90)];

    private static readonly Cutout Wheel = new("Big wheel", new(-260, -260, 260, 260), brush =>
    {
        brush.Outlined(new(-256, -256, 256, 256), () =>
        {
            foreach (var radius in (float[])[WheelRadius, WheelRadius - 26])
                brush.Line(Paths.Oval(0, 0, radius, radius), Hex("F2A0B4"), 6);
            for (var i = 0; i < 12; i++)
                brush.At(0, 0, i * 30, 1, () => brush.Stroke(Hex("F6C7C4"), 4, 0, 0, 0, -WheelRadius));
            brush.Shape(Paths.Oval(0, 0, 26, 26), Sun, 1.4f);
        });
        for (var i = 0; i < 36; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 36);
            brush.Glow(cos * (WheelRadius - 13), sin * (WheelRadius - 13), 15, Bulbs[i % 4], .8f);
            brush.Oval(cos * (WheelRadius - 13), sin * (WheelRadius - 13), 4.4f, 4.4f, White);
        }
    });

    private static readonly Cutout[] Cabins = [.. new[] { Coral, Sun, Hex("7FD3C0"), Lilac }.Select(color =>
        new Cutout($"Cabin {color}", new(-34, -14, 34, 66), brush =>
        {
            brush.Stroke(DarkWood, 4, 0, -6, 0, 8);
            brush.Fill(Paths.Rect(-24, 18, 48, 24, 3), Hex("FFE9A8"));
            brush.Fill(Paths.Blob(-28, 20, 0, 2, 28, 20), color.Light(.2f), color.Shade(.15f));
            brush.Fill(Paths.Rect(-28, 36, 56, 24, 10), color.Light(.2f), color.Shade(.2f));
            brush.Rect(-2, 18, 4, 20, 0, color);
        }).Outlined())];

    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        .. Cutouts.Spread(8, new(-1560, -690, -460, -520), (x, y, phase) => new(Cutouts.Glint, x, y, Twinkle(3.4f, phase)) { Size = .55f }),
        .. Cutouts.Spread(8, new(460, -690, 1560, -520), (x, y, phase) => new(Cutouts.Glint, x, y, Twinkle(3.1f, phase)) { Size = .55f }),
        new(Wheel, -810, Hub, Spin(96)),
        .. Enumerable.Range(0, 12).Select(i => new Detail(Cabins[i % 4], -810, Hub, time =>
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (time / 96 + i / 12f));
            return new(cos * WheelRadius, sin * WheelRadius);
        })),
        .. BulbPoints(SideStrings).Index().Select(bulb =>
            new Detail(Cutouts.Light(Bulbs[bulb.Index % Bulbs.Length]), bulb.Item.X, bulb.Item.Y + 13, Glow(2.4f, bulb.Index * .31f))),
    ];

    private static IEnumerable<Detail> ForegroundOfSides() =>
    [
        .. Cutouts.Spread(8, new(-1500, 180, -460, 560), (x, y, phase) => new(Cutouts.Light(Warm), x, y, Hover(30, phase)) { Size = .3f }),
        .. Cutouts.Spread(8, new(460, 180, 1500, 560), (x, y, phase) => new(Cutouts.Light(Warm), x, y, Hover(30, phase)) { Size = .3f }),
        .. Enumerable.Range(0, 5).SelectMany(i => Paths.Sides.Select(side => new Detail(
            i % 2 == 0 ? Cutouts.Grass(Evening, Pink, Lilac) : Cutouts.Plant(Evening), side * (560 + i * 240), 800 - i * 14, Sway(1.5f, 4 + i * .3f, i * .2f))
            { IsMirrored = side > 0, Size = 1.1f })),
    ];

    private static void PaintSide(Brush brush, int side)
    {
        var (left, right) = (brush.Frame.Left, brush.Frame.Right);
        brush.Band(-704, -60, Hex("5B559F"), Hex("A275B8"), Hex("F59AA4"), Hex("FFC394"), Hex("FFE7AC"));
        brush.Glow(-250, -190, 300, Hex("FFF3C0"), .9f);
        foreach (var (x, y, width) in new[] { (640f, -380f, 380f), (1150, -270, 420), (1400, -460, 340), (-620, -300, 380), (-1200, -400, 420) })
            brush.Streaks(x, y, width, Hex("FFCDB4"), Hex("EBA0AC"));
        Skyline(brush, -120, 130, Hex("E59AA4"), left, right);
        Skyline(brush, -50, 120, Hex("A8709C"), left, right);
        brush.Paving(-10, 36, Cobble, Cobble, Cobble.Behind(Brick[.6f], .25f));
        brush.Tree(400, 10, 400, Evening.Behind(Brick[.6f], .12f), Evening);
        brush.Tree(side * 1290, 20, 470, Evening.Behind(Brick[.6f], .12f), Evening);
        brush.Tree(side * 1500, 40, 520, Evening, Evening);
        if (side < 0)
        {
            foreach (var foot in new[] { -150, 150 })
                brush.Limb(16, 10, Ramp.Of(Hex("C98AA8")), -810 + foot, 26, -810 + foot * .5f, Hub / 2, -810, Hub);
        }
        for (var x = -420 - 80 * 16; x < 1640; x += 80)
        {
            if (x > left && x < right)
                brush.Bush(x, 16, 60, Evening, Pink);
        }
        brush.Rings(0, Foot + 70, 280, 460, 36, 44, Brick.Behind(Cobble[.8f], .4f), Brick.Behind(Cobble[1], .5f));
        brush.Wash(0, 270, 460, 240, Warm, .55f);
        brush.Wash(side * 820, 250, 400, 170, Warm, .5f);
        brush.Band(380, 704, Evening[0].Opacity(0), Evening[0].Opacity(.45f));
        foreach (var x in new[] { 560, 1180 })
        {
            brush.Wash(side * x, 175, 120, 44, Warm, .5f);
            brush.Lamp(side * x, 165, 270, Hex("54487F"));
        }
        PaintLights(brush, SideStrings);
        if (side < 0)
        {
            brush.Shadow(-990, 272, 130, 20, .4f);
            brush.Outlined(new(-1150, -50, -830, 290), () => PaintBooth(brush, -990, 268, 104, Coral));
            PaintTable(brush, -740, 330, Rose);
            PaintTable(brush, -560, 450, Sun.Mix(Clay, .3f));
        }
        else
        {
            brush.Shadow(830, 272, 220, 24, .4f);
            brush.Outlined(new(560, -80, 1100, 300), () => PaintBooth(brush, 820, 268, 190, Hex("6FBFC0")));
            PaintTable(brush, 560, 440, Lilac);
            PaintTable(brush, 900, 400, Rose);
        }
        using var edge = side < 0
            ? Paths.Curve(false, -1640, 540, -1200, 590, -800, 600, -440, 560, -220, 625)
            : Paths.Curve(false, 220, 625, 440, 560, 800, 600, 1200, 590, 1640, 540);
        Brush.Along(edge, 74, (x, y, _) => brush.Bush(x, y + 66, 84, Evening, Pink, Lilac));
        Brush.Along(edge, 30, (x, y, share) => brush.Put(Cutouts.Light(Warm), x, y - 8 + 12 * MathF.Sin(share * 60), .55f));
    }

    private static void PaintTable(Brush brush, float x, float y, SKColor color)
    {
        brush.Shadow(x + 8, y + 2, 60, 16, .35f);
        brush.Outlined(new(x - 150, y - 110, x + 150, y + 40), () =>
        {
            brush.Drum(x, y, 22, 8, Evening);
            brush.Drum(x, y - 6, 6, 54, Evening);
            brush.Drum(x, y - 56, 62, 6, Ramp.Of(Cream));
            brush.Pouf(x - 106, y + 14, 36, color);
            brush.Pouf(x + 106, y + 14, 36, color);
        });
        brush.At(x, y - 64, 0, .8f, () => CandleJar(brush));
    }

    /// <summary>A lit stall with a striped roof and jars on its counter.</summary>
    private static void PaintBooth(Brush brush, float x, float y, float half, SKColor color)
    {
        brush.Fill(Paths.Rect(x - half, y - 230, half * 2, 150, 4), Hex("FFE9B0"), Hex("F5B06F"));
        for (var jar = x - half + 34; jar < x + half - 20; jar += 42)
        {
            brush.Board(jar - 21, y - 158, 42, 6, Ramp.Timber);
            brush.Drum(jar, y - 160, 12, 28, Ramp.Of(brush.OneOf(Rose, Hex("7FD3C0"), Cream, Lilac, Coral)));
        }
        foreach (var edge in Paths.Sides)
            brush.Board(x + edge * (half - 7) - 7, y - 234, 14, 236, Ramp.Timber);
        brush.Fill(Paths.Rect(x - half - 6, y - 96, half * 2 + 12, 98, 6), color.Light(.15f), color.Shade(.3f));
        for (var plank = x - half + 20; plank < x + half; plank += 38)
            brush.Rect(plank, y - 88, 3, 84, 1, color.Shade(.4f).Opacity(.5f));
        brush.Board(x - half - 16, y - 106, half * 2 + 32, 16, Boards);
        brush.At(x, y - 48, 0, .55f, () => brush.Shape(Paths.Star(40, .48f), Sun, 2));
        var stripe = (half * 2 + 50) / 10;
        for (var i = 0; i < 10; i++)
        {
            var (at, tone) = (x - half - 25 + i * stripe, i % 2 == 0 ? color : Cream);
            brush.Oval(at + stripe / 2, y - 226, stripe / 2, 15, tone.Shade(.08f));
            brush.Fill(Paths.Poly(0, at, y - 226, at + stripe, y - 226, x + (at + stripe - x) * .8f, y - 300, x + (at - x) * .8f, y - 300), tone.Light(.2f), tone.Shade(.14f));
        }
        brush.Glow(x, y - 200, half, Hex("FFF0B0"), .5f);
    }
}
