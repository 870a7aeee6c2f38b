using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the pond: a tea house among bamboo on the left, more water with a heron on the right.</content>
internal static partial class WillowPond
{
    private static readonly Cutout Heron = new Cutout("Heron", new(-70, -200, 70, 16), brush =>
    {
        foreach (var x in new[] { -6, 10 })
            brush.Stroke(Slate[.2f], 4, x, -70, x + 3, -36, x, 0);
        brush.Shape(Paths.Blob(-30, -92, 0, -112, 34, -98, 62, -58, 20, -66, -16, -70), Hex("C9DCE8"));
        brush.Dab(0, -94, 28, 60, Slate[.35f], .5f);
        brush.Stroke(Slate[.4f], 15, -20, -90, -38, -118, -18, -146, -28, -172);
        brush.Stroke(Hex("EAF4F6"), 12, -20, -90, -38, -118, -18, -146, -28, -172);
        brush.Oval(-31, -174, 11, 8, Hex("EAF4F6"));
        brush.Fill(Paths.Poly(1, -38, -180, -68, -168, -38, -170), Orange);
        brush.Dab(-32, -180, 10, 34, Slate[0], .2f);
        brush.Oval(-34, -176, 1.8f, 2, Night);
    }).Outlined();

    private static readonly Cutout PaperLamp = new("Paper lamp", new(-40, -10, 40, 80), brush =>
    {
        brush.Glow(0, 36, 38, Hex("FFD98A"), .7f);
        brush.Outlined(new(-30, -8, 30, 74), () =>
        {
            brush.Stroke(DarkWood, 3, 0, -6, 0, 12);
            brush.Fill(Paths.Oval(0, 36, 22, 25), Hex("FFF0B4"), Coral);
            foreach (var y in new[] { 24, 36, 48 })
                brush.Stroke(Red.Opacity(.4f), 1.6f, -20, y, 0, y + 3, 20, y);
            brush.Rect(-9, 9, 18, 6, 2, DarkWood);
            brush.Rect(-9, 58, 18, 6, 2, DarkWood);
        });
    });

    /// <summary>Lie over the seam, where the banks of the two paintings meet.</summary>
    private static readonly Cutout Stones = new("Pond stones", new(-80, -60, 80, 20), brush =>
    {
        brush.Rock(-24, -4, 30, Slate, Moss);
        brush.Rock(26, 2, 22, Slate, Moss);
    });

    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        new(Stones, 420, 236),
        new(Carp(Orange), 720, 130, Circle(130, 34, 21)),
        new(Carp(White), 720, 130, Circle(130, 34, 21, .5f)),
        .. Cutouts.Spread(5, new(540, 60, 980, 230), (x, y, phase) => new(Cutouts.Ripple, x, y, Ripple(4, phase)) { Size = .9f }),
        new(Heron, 900, 150, Sway(2, 4)) { Size = 1.15f },
        new(Dragonfly, 640, 40, Hover(60, .5f)),
        new(PaperLamp, -1010, -142, Sway(4, 3.6f)),
        new(PaperLamp, -630, -142, Sway(4, 3.9f, .4f)),
        new(Frog, 560, 322, Bob(1.4f, 1.1f)) { IsMirrored = true },
    ];

    private static IEnumerable<Detail> ForegroundOfSides() =>
    [
        new(Beams, -1200, -720, Glow(7)) { Size = 2.2f },
        new(Beams, 700, -720, Glow(6, .4f)) { Size = 2.2f },
        .. Cutouts.Spread(9, new(-1400, -300, -460, 520), (x, y, phase) => new(Cutouts.Light(Hex("EEFFA8")), x, y, Hover(34, phase)) { Size = .36f }),
        .. Cutouts.Spread(9, new(460, -300, 1400, 520), (x, y, phase) => new(Cutouts.Light(Hex("EEFFA8")), x, y, Hover(34, phase)) { Size = .36f }),
        .. new[] { -1560, -1440, 1380, 1490, 1590, 1150, 1010 }.Select((x, i) => new Detail(Strands, x, -740 + i % 2 * 30, Sway(1.6f, 5.6f, i * .2f)) { Size = 1.5f, IsMirrored = i % 2 == 0 }),
        .. Enumerable.Range(0, 5).SelectMany(i => Paths.Sides.Select(side => new Detail(
            i % 2 == 0 ? Cutouts.Grass(Deep, Lilac, White) : Cutouts.Plant(Deep), side * (580 + i * 230), 790 - i * 8, Sway(1.7f, 4 + i * .3f, i * .2f))
            { IsMirrored = side > 0, Size = 1.1f })),
    ];

    private static void PaintSide(Brush brush, int side)
    {
        PaintForest(brush, brush.Frame.Left, brush.Frame.Right);
        brush.Meadow(Brush.Below(710, -1640, -300, -900, -280, -430, -290, -100, -280, 200, -270, 430, -285, 900, -276, 1640, -300), Moss);
        if (side < 0)
            PaintTeaHouse(brush);
        else
            PaintCove(brush);
        // What the backdrop cuts off
        brush.Bush(-370, -130, 84, Deep.Behind(Moss[.6f], .4f), Pink, Rose);
        brush.Ferns(384, -66, 90, Deep);
        brush.Ferns(-335, 320, 115, Willow);
        brush.Ferns(355, 420, 120, Willow);
        Irises(brush, 350, 30);
        Irises(brush, -350, 300);
        brush.Dapple(side * 900, 480, 500, 120, Deep[0].Opacity(.24f));
        foreach (var (x, y, length) in new[] { (470f, 420f, 110f), (1180, 330, 130), (700, 640, 140), (1080, 650, 140), (1420, 560, 150) })
            brush.Ferns(side * x, y, length, Willow);
        brush.Flowers(side * 820, 500, 200, 40, 40, 8, White, Sky, Pink);
        brush.Flowers(side * 1290, 480, 170, 40, 40, 8, White, Lilac);
        brush.Rock(side * 1000, 560, 44, Slate, Moss);
    }

    private static void PaintTeaHouse(Brush brush)
    {
        for (var i = 0; i < 34; i++)
        {
            var (x, tone) = (-1620 + i * 36 + brush.Between(-10, 10), brush.Between(.3f, .8f));
            if (x is > -1060 and < -580)
                continue;
            var lean = brush.Between(-20, 20);
            brush.Turned(Brush.Tapered(17, 11, x, -150 + i % 3 * 30, x + lean * .4f, -430, x + lean, -720), Willow.Behind(Deep[.5f], .35f));
            for (var y = -180; y > -700; y -= 74)
                brush.Rect(x - 9 + lean * -(y + 150) / 570f, y, 18, 3.4f, 1, Deep[.3f]);
            for (var leaf = 0; leaf < 7; leaf++)
                brush.Dab(x + lean * .6f, brush.Between(-690, -330), brush.Between(20, 160), 46, Willow[tone], .3f);
        }
        brush.Shadow(-800, 74, 290, 26, .4f);
        brush.Outlined(new(-1130, -430, -510, 90), () =>
        {
            foreach (var x in new[] { -1000, -880, -760, -640 })
                brush.Board(x - 9, 20, 18, 52, Ramp.Bark);
            brush.Board(-1050, 8, 460, 22, Ramp.Timber);
            brush.Fill(Paths.Rect(-990, -160, 340, 170, 2), Cream, Hex("E8D2A8"));
            for (var x = -990; x <= -650; x += 68)
                brush.Board(x - 6, -160, 12, 170, Ramp.Bark);
            brush.Board(-996, -70, 352, 8, Ramp.Bark);
            brush.Fill(Paths.Rect(-854, -128, 68, 138, 0), Hex("FFE9A8"), Hex("F5C87F"));
            brush.Shape(Paths.Oval(-922, -92, 27, 27), DarkWood, 1);
            brush.Oval(-922, -92, 21, 21, Hex("FFE9A8"));
            brush.Stroke(DarkWood, 3, -922, -113, -922, -71);
            brush.Stroke(DarkWood, 3, -943, -92, -901, -92);
            using var roof = Paths.Build(path =>
            {
                path.MoveTo(-1090, -144);
                path.QuadTo(-1000, -176, -940, -290);
                path.LineTo(-700, -290);
                path.QuadTo(-640, -176, -550, -144);
                path.QuadTo(-820, -172, -1090, -144);
                path.Close();
            });
            brush.Fill(roof, Slate[.5f], Deep[.3f]);
            brush.Inside(roof, () =>
            {
                for (var x = -270; x <= 270; x += 22)
                    brush.Stroke(Slate[.75f].Opacity(.6f), 4, -820 + x * .45f, -292, -820 + x * .7f, -210, -820 + x, -140);
            });
            brush.Board(-960, -304, 280, 20, Ramp.Of(Slate[.4f]), 8);
            brush.Shape(Paths.Oval(-820, -308, 12, 12), Sun, 1);
        });
        foreach (var (x, y, radius) in new[] { (-820f, 110f, 44f), (-790, 168, 50), (-830, 236, 56), (-770, 312, 62), (-690, 380, 60), (-590, 430, 60), (-490, 470, 56) })
        {
            brush.Oval(x + 2, y + 7, radius, radius * .4f, Slate[0].Opacity(.6f));
            brush.Oval(x, y, radius, radius * .4f, Slate[.8f]);
            brush.Oval(x - radius * .2f, y - radius * .06f, radius * .6f, radius * .2f, Slate[1]);
        }
        brush.Bush(-560, 30, 66, Deep.Behind(Moss[.6f], .4f), Pink, Rose);
        brush.Bush(-1110, 60, 80, Deep.Behind(Moss[.6f], .4f), Pink, White);
        brush.Outlined(new(-720, 120, -560, 320), () => Lantern(brush, -640, 300));
        Irises(brush, -980, 260);
        Irises(brush, -1230, 300);
    }

    private static void PaintCove(Brush brush)
    {
        brush.Tree(1250, -40, 520, new("8F2F4F", "E25A55", "FF9E78"), Ramp.Bark);
        brush.Tree(1500, 10, 560, Willow, Ramp.Bark);
        using var pond = Paths.Blob(150, -110, 210, -10, 400, 40, 560, -4, 760, -30, 960, 0, 1090, 80, 1060, 190, 880, 262, 640, 288, 470, 222, 330, 240, 170, 262, 40, 305);
        PaintWater(brush, pond);
        foreach (var (x, y, radius) in new[] { (560f, 100f, 34f), (620, 208, 40), (680, 180, 26), (820, 40, 30), (1000, 130, 40), (950, 196, 28), (770, 240, 34) })
            LilyPad(brush, x, y, radius);
        Lotus(brush, 632, 204, 1.2f);
        Lotus(brush, 1002, 126, 1.3f);
        Lotus(brush, 826, 36, .9f);
        foreach (var (x, y, radius) in new[] { (520f, 18f, 30f), (1096, 110, 40), (1050, 214, 30), (700, 292, 34), (748, 300, 20), (540, 270, 26) })
            brush.Rock(x, y, radius, Slate, Moss);
        Irises(brush, 1130, 190);
        Irises(brush, 700, -20);
        brush.Outlined(new(1140, 120, 1320, 340), () => Lantern(brush, 1230, 320));
        brush.Bush(1000, -40, 70, Deep.Behind(Moss[.6f], .4f), Pink, Rose);
        brush.Bush(620, -70, 60, Deep.Behind(Moss[.6f], .4f), White, Rose);
    }
}
