using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the fountain: a glass house on the left, clipped animals on the right.</content>
internal static partial class FountainCourt
{
    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        new(Cutouts.Cloud, -1640, -560, Drift(1100, 0, 120, .6f)),
        new(Cutouts.Cloud, 480, -540, Drift(1100, 0, 120, .3f)) { Size = 1.2f },
        new(Dove, 736, -28, Sway(8, 2.1f)),
        new(Cutouts.Butterfly(Sky), -620, 330, Hover(50, .1f)),
        new(Cutouts.Butterfly(Sun), 700, 300, Hover(50, .5f)),
        new(Cutouts.Butterfly(White), 1050, 230, Hover(50, .8f)),
    ];

    private static IEnumerable<Detail> ForegroundOfSides() =>
    [
        .. Enumerable.Range(0, 5).SelectMany(i => Paths.Sides.Select(side => new Detail(
            i % 2 == 0 ? Cutouts.Grass(Ramp.Summer, Coral, Sun, Rose) : Cutouts.Plant(Ramp.Summer), side * (560 + i * 230), 790 - i * 8, Sway(1.7f, 4 + i * .3f, i * .2f))
            { IsMirrored = side > 0, Size = 1.1f })),
        new(Cutouts.Bough(Ramp.Summer, Rose, Hex("F06AA8"), Pink), 1620, -560, Sway(1.6f, 5)) { IsMirrored = true, Size = 1.4f },
        new(Cutouts.Bough(Ramp.Summer, White, Pink), -1620, -520, Sway(1.6f, 5.4f)) { Size = 1.4f },
    ];

    private static void PaintSide(Brush brush, int side)
    {
        var (left, right, haze) = (brush.Frame.Left, brush.Frame.Right, Hex("C9F0FA"));
        brush.Band(-704, -150, Hex("3FA6F0"), Hex("74C8F7"), haze);
        brush.Cloud(230, -300, 400, 0);
        brush.Cloud(-260, -300, 320, 1);
        brush.Cloud(side * 780, -300, 460, side < 0 ? 2 : 1);
        brush.Cloud(side * 1330, -280, 540, side < 0 ? 0 : 2);
        brush.Woods(48, Ramp.Summer.Behind(haze, .5f), side * 360, -272, side * 700, -240, side * 1050, -290, side * 1640, -250);
        foreach (var (x, height) in new[] { (375f, 378f), (520, 330), (610, 400), (1130, 420), (1220, 350), (1370, 450), (1500, 380), (1590, 460) })
            Cypress(brush, side * x, -170, height, Ramp.Fir.Behind(haze, .5f - height * .001f));
        for (var x = -420 - 70 * 18; x < 1640; x += 70)
        {
            if (x > left - 60 && x < right + 60)
                brush.Crown(x, -185, 62, 62, Ramp.Summer.Behind(haze, .14f), 8);
        }
        brush.Meadow(Brush.Below(260, -1640, -130, 1640, -130), Ramp.Lawn);
        brush.Board(left, -128, right - left, 14, Stone);
        for (var x = -420 - 24 * 50; x < 1640; x += 24)
        {
            if (x > left && x < right)
                brush.At(x, -128, 0, 1, () => brush.Turned(Paths.Mirror(0, -44, 5, -42, 3.5f, -30, 8, -13, 4.5f, -2, 0, 0), Stone));
        }
        brush.Board(left, -180, right - left, 12, Stone);
        for (var x = 390; x < 1640; x += 170)
        {
            brush.Board(side * x - 16, -190, 32, 78, Stone);
            brush.Pot(side * x, -190, 17, Rose, White);
        }
        for (var x = -400 - 66 * 19; x < 1640; x += 66)
        {
            if (x > left - 50 && x < right + 50 && MathF.Abs(x) < 560 + 66)
                brush.Bush(x, -66 + MathF.Abs(x) * .05f, 44, Ramp.Summer, brush.OneOf(Rose, Coral, Pink), White);
        }
        if (side < 0)
            PaintGlassHouse(brush);
        brush.Flowers(side * 310, 2, 130, 26, 44, 6.5f, Sun, Coral, Lilac, White);
        brush.Flowers(side * 480, 2, 130, 26, 44, 6.5f, Sun, Coral, Lilac, White);
        Ramp[] tiles = [Tile, Tile, Tile, Tile.Behind(Clay, .2f)];
        brush.Inside(Brush.Below(710, -1640, 236, -1100, 214, -430, 200, 430, 200, 1100, 214, 1640, 236), () =>
            brush.Rings(0, Foot + 10, 530, 1930, 70, 76, tiles));
        brush.Rings(0, Foot + 10, 230, 530, 50, 62, tiles);
        for (var x = 560; x < 1640; x += 62)
            brush.Bush(side * x, 226 + (x - 560) * .03f, 36, Ramp.Spring, White, Pink);
        if (side > 0)
            PaintClippedAnimals(brush);
        foreach (var (x, y, radius) in new[] { (690f, 360f, 44f), (760, 392, 26), (1060, 350, 40) })
            brush.Pot(side * x, y, radius, side > 0 ? [Coral, Sun, Pink] : [Lilac, White, Rose]);
        brush.At(side * 890, 372, 0, .85f, () => brush.Bench(Ramp.Of(Hex("8FC3E8")), Ramp.Of(White), Coral));
        float[] edge = side < 0 ? [-1640, 480, -1250, 500, -900, 470, -640, 436, -440, 470, -230, 535] : [230, 535, 440, 470, 640, 436, 900, 470, 1250, 500, 1640, 480];
        brush.Meadow(Brush.Below(710, edge), Ramp.Summer.Behind(Ramp.Lawn[.5f], .5f));
        Brush.Along(Paths.Curve(false, edge), 34, (x, y, _) => brush.Board(x - 17, y - 9, 34, 18, Stone, 6));
        Brush.Along(Paths.Curve(false, edge), 62, (x, y, _) => brush.Bush(x, y + 56, 40, Ramp.Summer, brush.OneOf(Rose, Coral, Lilac), White));
        brush.Flowers(side * 1000, 640, 620, 46, 130, 11, Sun, Coral, White, Pink);
    }

    private static void PaintGlassHouse(Brush brush)
    {
        const float x = -850, y = 130;
        var iron = Ramp.Of(White);
        brush.Shadow(x + 20, y, 250, 20);
        brush.Outlined(new(x - 270, y - 420, x + 270, y + 20), () =>
        {
            using var glass = Paths.Build(path =>
            {
                path.MoveTo(x - 230, y);
                path.LineTo(x - 230, y - 190);
                path.QuadTo(x - 200, y - 300, x - 70, y - 318);
                path.QuadTo(x, y - 420, x + 70, y - 318);
                path.QuadTo(x + 200, y - 300, x + 230, y - 190);
                path.LineTo(x + 230, y);
                path.Close();
            });
            brush.Fill(glass, Hex("E8FBFF"), Hex("9ADCE6"));
            brush.Inside(glass, () =>
            {
                foreach (var (dx, height, ramp) in new[] { (-170f, 190f, Ramp.Spring), (-100, 150, Ramp.Summer), (100, 170, Ramp.Summer), (172, 200, Ramp.Spring) })
                {
                    brush.Limb(9, 6, Ramp.Bark, x + dx, y, x + dx + 4, y - height * .6f);
                    brush.Crown(x + dx, y - height, 52, 58, ramp, 10);
                    brush.Scatter(x + dx, y - height, 40, 44, 9, (fx, fy) => brush.Oval(fx, fy, 7, 7, Orange));
                }
                brush.Wash(x - 90, y - 210, 90, 180, SKColors.White, .4f);
                for (var rib = -230; rib <= 230; rib += 46)
                    brush.Stroke(White, 4.5f, x + rib, y, x + rib, y - 190, x + rib * .66f, y - 310, x + rib * .2f, y - 390);
                for (var height = 96; height < 300; height += 86)
                    brush.Stroke(White, 5, x - 240, y - height, x + 240, y - height);
            });
            brush.Line(glass, iron[.35f], 9);
            brush.Line(glass, White, 6);
            brush.Fill(Brush.Arch(x, y, 46, 150), White);
            brush.Fill(Brush.Arch(x, y, 37, 140), Hex("B5ECEC"), Hex("6FC4C8"));
            brush.Stroke(White, 5, x, y, x, y - 140);
            brush.Board(x - 240, y - 22, 190, 24, Stone);
            brush.Board(x + 50, y - 22, 190, 24, Stone);
            brush.Oval(x, y - 394, 9, 12, Sun);
        });
    }

    /// <summary>A cat, a dog and a hare of box.</summary>
    private static void PaintClippedAnimals(Brush brush)
    {
        foreach (var (x, y, size, kind) in new[] { (640f, 96f, .95f, 0), (880, 130, 1.25f, 1), (1110, 100, 1f, 2), (1390, 130, 1.2f, 0) })
        {
            brush.Shadow(x + 20, y, 90 * size, 18 * size);
            brush.At(x, y, 0, size, () => brush.Outlined(new(-130, -330, 130, 20), () =>
            {
                brush.Drum(0, 4, 74, 20, Stone);
                brush.Crown(0, -78, 66, 74, Ramp.Spring, 9);
                foreach (var side in Paths.Sides)
                {
                    brush.Crown(side * 30, -26, 24, 20, Ramp.Spring, 8);
                    if (kind == 0)
                        brush.Fill(Paths.Fluffy(Paths.Poly(6, side * 14, -212, side * 46, -262, side * 54, -196), 8, .4f), Ramp.Spring[.8f], Ramp.Spring[.3f]);
                    else if (kind == 1)
                        brush.Crown(side * 62, -186, 22, 42, Ramp.Summer, 9);
                    else
                        brush.Crown(side * 24, -262, 16, 50, Ramp.Spring, 8);
                }
                brush.Crown(0, -182, 56, 48, Ramp.Spring, 9);
                brush.Stroke(Coral, 9, -34, -138, 0, -130, 34, -138);
                brush.Shape(Paths.Petals(0, -128, 11, 5, .4f), Sun, 1);
            }));
        }
    }
}
