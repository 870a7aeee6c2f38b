using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the gazebo: a rose gate with a bird bath on the left, a swing under wisteria on the right.</content>
internal static partial class WisteriaGarden
{
    private static readonly Cutout Swing = new("Garden swing", new(-130, -20, 130, 330), brush => brush.Outlined(new(-126, -16, 126, 326), () =>
    {
        foreach (var side in Paths.Sides)
        {
            brush.Stroke(Ramp.Timber[.4f], 6, side * 92, -8, side * 96, 250);
            Brush.Along(Paths.Curve(false, side * 92, 0, side * 96, 246), 34, (x, y, _) => brush.Leaf(x, y, side * 70 + brush.Between(-60, 60), 26, Foliage));
        }
        for (var i = 0; i < 3; i++)
            brush.Board(-100, 176 + i * 22, 200, 17, Paintwork, 6);
        brush.Board(-110, 246, 220, 18, Paintwork, 6);
        brush.Panel(-72, 196, 54, 50, 12, Pink, 1.2f);
        brush.Panel(20, 200, 50, 46, 12, Hex("B9E6D8"), 1.2f);
    }));

    private static readonly Cutout Songbird = new Cutout("Songbird", new(-28, -42, 36, 6), brush => brush.Bird(Hex("8FB8F0"))).Outlined();

    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        new(Swing, 830, -96, Sway(5, 4.6f)),
        .. Enumerable.Range(0, 15).Select(i => new Detail(Raceme, 590 + i * 34, -178 + i % 3 * 8, Sway(3, 3.4f, i * .17f)) { Size = .8f + i % 2 * .3f, IsMirrored = i % 3 == 0 }),
        new(Songbird, -652, 154, Sway(9, 1.5f)),
        new(Songbird, -588, 150, Sway(9, 1.9f, .4f)) { IsMirrored = true, Size = .9f },
        new(Cutouts.Butterfly(White), -800, 330, Hover(50, .3f)),
        new(Cutouts.Butterfly(Sun), 620, 330, Hover(50, .8f)),
    ];

    private static IEnumerable<Detail> ForegroundOfSides() =>
    [
        .. Cutouts.Spread(9, new(-1500, -560, -480, -120), (x, y, phase) => new(Petal, x, y, Flutter(90, 640, 14, phase))),
        .. Cutouts.Spread(9, new(480, -560, 1500, -120), (x, y, phase) => new(Petal, x, y, Flutter(90, 640, 14, phase))),
        .. Enumerable.Range(0, 5).SelectMany(i => Paths.Sides.Select(side => new Detail(
            i % 2 == 0 ? Cutouts.Grass(Foliage, Pink, White, Lilac) : Cutouts.Plant(Foliage), side * (560 + i * 230), 790 - i * 8, Sway(1.7f, 4 + i * .3f, i * .2f))
            { IsMirrored = side > 0, Size = 1.1f })),
    ];

    private static void PaintSide(Brush brush, int side)
    {
        var (left, right) = (brush.Frame.Left, brush.Frame.Right);
        brush.Band(-704, -60, Hex("B9C8F5"), Hex("E3DAF7"), Hex("FFEFE6"), Hex("FFF8DC"));
        brush.Woods(80, Foliage.Behind(Haze, .72f), side * 340, -312, side * 640, -380, side * 1000, -290, side * 1640, -400);
        brush.Woods(70, Foliage.Behind(Hex("FFF6DC"), .62f), side * 340, -162, side * 900, -190, side * 1640, -170);
        brush.Woods(46, Foliage.Behind(Hex("FFF6DC"), .48f), side * 340, -70, side * 1640, -74);
        foreach (var (x, height, isPink) in new[] { (-350f, 470f, true), (365, 450, false), (-640, 420, false), (-1080, 500, true), (-1420, 520, false), (1180, 500, true), (1460, 540, false) })
            brush.Tree(x, -60, height, (isPink ? Ramp.Blossom : Foliage).Behind(Haze, .26f), Ramp.Bark.Behind(Haze, .4f));
        brush.Meadow(Brush.Below(710, -1640, -62, -900, -84, -430, -70, 0, -84, 430, -70, 900, -84, 1640, -62), new("58A878", "9AD67E", "E0F2AE"));
        for (var x = -410 - 84 * 15; x < 1640; x += 84)
        {
            if (x > left - 60 && x < right + 60)
                brush.Bush(x, -50 + brush.Between(-8, 8), 62, Foliage.Behind(Haze, .28f), Pink, White);
        }
        if (side < 0)
            PaintRoseGate(brush);
        else
            PaintPergola(brush);
        // What the backdrop cuts off
        Hydrangeas(brush, -335, 190, 92, Hydrangea, Ramp.Violet);
        Hydrangeas(brush, 340, 195, 90, Ramp.Blossom, Ramp.Violet);
        brush.Lupins(-340, 380, 70, 10, 130, Ramp.Violet, Ramp.Blossom, Hydrangea);
        brush.Flowers(365, 340, 50, 34, 12, 8, White, Sun);
        Hydrangeas(brush, side * 480, 240, 84, Hydrangea, Ramp.Violet);
        Hydrangeas(brush, side * 1180, 210, 96, Ramp.Blossom, Hydrangea);
        Hydrangeas(brush, side * 1330, 250, 110, Ramp.Violet, Hydrangea);
        Hydrangeas(brush, side * 1510, 300, 120, Hydrangea, Ramp.Blossom);
        brush.Lupins(side * 1040, 420, 80, 11, 130, Ramp.Violet, Ramp.Blossom, Hydrangea);
        brush.Lupins(side * 560, 470, 60, 8, 130, Ramp.Violet, Hydrangea);
        brush.Scatter(side * 900, 400, 660, 240, 190, (x, y) => brush.Dab(x, y, brush.Between(-40, 40), 9, Ramp.Violet[brush.Between(.55f, 1)], 1.1f));
        brush.Flowers(side * 780, 520, 190, 44, 44, 8.5f, White, Pink, Sun);
        brush.Flowers(side * 1280, 500, 190, 54, 50, 9, White, Lilac);
        Hydrangeas(brush, side * 620, 660, 100, Ramp.Blossom, Hydrangea);
        Hydrangeas(brush, side * 960, 690, 110, Ramp.Violet, Hydrangea);
        Hydrangeas(brush, side * 1330, 680, 120, Hydrangea, Ramp.Blossom);
        brush.Wash(-300, -330, 480, 520, Hex("FFF6D8"), .26f);
    }

    private static void PaintRoseGate(Brush brush)
    {
        foreach (var (x, y, radius) in new[] { (-905f, 44f, 30f), (-900, 92, 40), (-860, 150, 48), (-880, 220, 54), (-820, 300, 60), (-850, 390, 66), (-790, 490, 72), (-830, 600, 80) })
            SteppingStone(brush, x, y, radius);
        brush.Outlined(new(-1120, -330, -700, 60), () =>
        {
            foreach (var side in Paths.Sides)
            {
                Post(brush, -905 + side * 100, 30, 230, 20);
                for (var x = 0; x < 4; x++)
                    brush.Board(-905 + side * (134 + x * 20) - 6, -54, 12, 88, Paintwork, 5);
                brush.Board(-905 + (side < 0 ? -210 : 110), -36, 100, 9, Paintwork);
                brush.Board(-905 + (side < 0 ? -210 : 110), 4, 100, 9, Paintwork);
            }
            using var arch = Paths.Build(path => path.AddArc(new(-1005, -300, -805, -100), 180, 180));
            brush.Line(arch, Paintwork[.1f], 17);
            brush.Line(arch, Paintwork[.9f], 12);
        });
        using var vine = Paths.Build(path =>
        {
            path.MoveTo(-1005, 20);
            path.LineTo(-1005, -200);
            path.ArcTo(new SKRect(-1005, -300, -805, -100), 180, 180, false);
            path.LineTo(-805, 10);
        });
        Brush.Along(vine, 8, (x, y, _) => brush.Leaf(x + brush.Between(-12, 12), y, brush.Between(0, 360), 26, Foliage, brush.Between(.2f, .8f)));
        Brush.Along(vine, 17, (x, y, _) => brush.Flower(x + brush.Between(-16, 16), y + brush.Between(-10, 10), brush.Between(9, 14), brush.OneOf(Pink, Rose, White)));
        brush.Shadow(-610, 254, 74, 14);
        brush.Outlined(new(-710, 130, -520, 270), () =>
        {
            brush.Drum(-620, 250, 46, 12, Ramp.Sandstone);
            brush.Drum(-620, 238, 17, 70, Ramp.Sandstone);
            brush.Drum(-620, 182, 36, 24, Ramp.Sandstone, 80);
        });
        brush.Oval(-620, 158, 68, 24, Hex("7CCFE6"));
        brush.Ripple(-630, 158, 30);
    }

    private static void PaintPergola(Brush brush)
    {
        brush.Shadow(850, 220, 270, 30);
        brush.Outlined(new(540, -250, 1120, 240), () =>
        {
            for (var x = 600; x < 1100; x += 460)
            {
                Post(brush, x - 20, 130, 330, 15);
                Post(brush, x, 216, 400, 20);
            }
            brush.Board(560, -214, 540, 18, Paintwork);
            for (var x = 580; x < 1090; x += 46)
                brush.Board(x, -236, 12, 44, Paintwork, 4);
            brush.Board(550, -190, 560, 22, Paintwork);
        });
        brush.Crown(700, -232, 160, 46, Foliage, 13);
        brush.Crown(950, -236, 170, 50, Foliage, 13);
    }
}
