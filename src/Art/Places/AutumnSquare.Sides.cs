using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the statue: a clock tower and a café on the left, the harvest market on the right.</content>
internal static partial class AutumnSquare
{
    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        new(Pigeon, -660, 330, Sway(14, 1.2f)) { Turn = -12 },
        new(Pigeon, -610, 352, Sway(12, 1.6f, .4f)) { IsMirrored = true, Size = .9f },
        new(Pigeon, 620, 380, Sway(13, 1.4f, .2f)) { IsMirrored = true },
        .. Cutouts.Spread(9, new(-1500, -560, -500, -100), (x, y, phase) => new(Cutouts.Leaf(Ramp.Maple), x, y, Flutter(170, 680, 13, phase))),
        .. Cutouts.Spread(9, new(480, -560, 1560, -100), (x, y, phase) => new(Cutouts.Leaf(Ramp.Amber), x, y, Flutter(-90, 640, 12, phase))),
    ];

    private static IEnumerable<Detail> ForegroundOfSides() =>
    [
        new(Cutouts.Bough(Ramp.Amber), -1620, -600, Sway(1.6f, 5)) { Turn = 12, Size = 1.4f },
        new(Cutouts.Bough(Crimson), 1620, -580, Sway(1.8f, 4.3f, .3f)) { IsMirrored = true, Turn = -14, Size = 1.4f },
        .. Enumerable.Range(0, 4).SelectMany(i => Paths.Sides.Select(side => new Detail(
            Cutouts.Plant(i % 2 == 0 ? Ramp.Maple : Ramp.Amber), side * (620 + i * 300), 810 - i * 12, Sway(1.5f, 4 + i * .3f, i * .2f)) { IsMirrored = side > 0 })),
    ];

    private static void PaintSide(Brush brush, int side)
    {
        brush.Band(-704, -100, Hex("8FCDEB"), Hex("D8EBE6"), Hex("FFEBC2"), Hex("FFD9A0"));
        brush.Cloud(side * 700, -380, 420, side < 0 ? 1 : 0);
        brush.Cloud(side * 1300, -420, 520, side < 0 ? 0 : 1);
        brush.Woods(62, Ramp.Amber.Behind(Cream, .45f), side * 380, -305, side * 800, -320, side * 1200, -290, side * 1640, -330);
        if (side < 0)
            PaintClockTower(brush, -905, -138);
        (float X, float Width, int Floors, string Wall, string Roof)[] houses = side < 0
            ? [(-1640, 150, 3, "F9D9A8", "8F7FB8"), (-1490, 140, 4, "CFE6D2", "C9665A"), (-1350, 150, 2, "F7C4B4", "6FAFA8"), (-1200, 136, 3, "FFF0D2", "D9775C"),
                (-1064, 96, 2, "D9CDF0", "7F8FC4"), (-842, 130, 2, "FBD9A0", "6FAFA8"), (-712, 140, 4, "CFE6D2", "C9665A"), (-572, 142, 3, "F7C4B4", "8F7FB8"), (-430, 140, 3, "F9D9A8", "C9665A")]
            : [(262, 170, 3, "FBD9A0", "8F7FB8"), (432, 146, 2, "CFE6D2", "C9665A"), (578, 132, 4, "FFF0D2", "7F8FC4"), (1010, 150, 3, "F7C4B4", "6FAFA8"),
                (1160, 140, 4, "F9D9A8", "C9665A"), (1300, 160, 2, "D9CDF0", "D9775C"), (1460, 180, 3, "FBD9A0", "6FAFA8")];
        foreach (var (x, width, floors, wall, roof) in houses)
            brush.House(x, -138, width, floors, Hex(wall), Hex(roof), Hex("8FB6D9"));
        brush.Band(-560, -138, Cream.Opacity(0), Hex("FFE6BE").Opacity(.3f));
        if (side > 0)
            PaintParkGate(brush, 860, -136);
        brush.Paving(-132, 34, Cobble, Cobble, Cobble, Cobble.Behind(Rose, .14f), Cobble.Behind(Lilac, .16f));
        brush.Board(brush.Frame.Left, -140, brush.Frame.Width, 12, Granite);
        brush.Dapple(-300, 30, 190, 70, Hex("8A4468").Opacity(.2f));
        brush.Dapple(330, 480, 190, 100, Hex("8A4468").Opacity(.17f));
        Litter(brush, side * 860, 260, 700, 420, 420);
        brush.Tree(350, -70, 430, Ramp.Amber, Ramp.Bark);
        brush.Tree(-315, -30, 490, Ramp.Maple, Ramp.Bark);
        brush.Tree(side * 1250, -20, 540, side < 0 ? Ramp.Amber : Ramp.Maple, Ramp.Bark);
        brush.Tree(side * 1500, 20, 560, Crimson, Ramp.Bark);
        Litter(brush, -315, -14, 140, 34, 190);
        Litter(brush, 345, -58, 110, 24, 120);
        Litter(brush, side * 1250, 0, 150, 34, 190);
        brush.Lamp(side * 560, -40, 200, Hex("4F7F80"));
        brush.Lamp(side * 1040, -30, 210, Hex("4F7F80"));
        if (side < 0)
        {
            PaintCafe(brush, -640, 150, Coral);
            PaintCafe(brush, -930, 210, Hex("7FD3C0"));
            PaintCafe(brush, -1260, 190, Sun);
        }
        else
        {
            PaintMarket(brush, 740, 170, Orange, Coral);
            PaintMarket(brush, 1190, 200, Hex("6FAFA8"), Sun);
        }
        brush.Pot(side * 500, 470, 36, Sun, Orange);
        brush.Outlined(new(side < 0 ? -1300 : 560, 330, side < 0 ? -560 : 1300, 560), () =>
        {
            foreach (var (x, y, radius, color) in new[] { (640f, 500f, 34f, Orange), (694, 516, 22, Cream), (1010, 470, 30, Orange), (1060, 488, 38, Clay), (1110, 480, 20, Cream) })
                Pumpkin(brush, side * x, y, radius, color);
        });
        brush.Wash(-260, -200, 520, 620, Hex("FFE2A0"), .2f);
    }

    private static void PaintClockTower(Brush brush, float x, float y)
    {
        brush.Turned(Paths.Rect(x - 58, y - 400, 116, 400, 3), Ramp.Sandstone);
        brush.Board(x - 68, y - 412, 136, 18, Ramp.Sandstone);
        brush.Board(x - 64, y - 290, 128, 12, Ramp.Sandstone);
        brush.Turned(Paths.Poly(4, x - 70, y - 410, x, y - 545, x + 70, y - 410), new("4E8C86", "7CC4B4", "D0F0DC"));
        brush.Oval(x, y - 546, 7, 7, Sun);
        brush.Shape(Paths.Oval(x, y - 345, 40, 40), Sun, 1.6f);
        brush.Oval(x, y - 345, 33, 33, White);
        for (var hour = 0; hour < 12; hour++)
            brush.At(x, y - 345, hour * 30, 1, () => brush.Rect(-1.5f, -30, 3, hour % 3 == 0 ? 8 : 4, 0, DarkWood));
        brush.Stroke(Night, 4, x, y - 345, x - 12, y - 360);
        brush.Stroke(Night, 3, x, y - 345, x + 6, y - 371);
        brush.Fill(Brush.Arch(x, y - 200, 18, 60), Hex("8FB6D9").Shade(.2f));
    }

    /// <summary>Between the houses, a way leads to the hills.</summary>
    private static void PaintParkGate(Brush brush, float x, float y)
    {
        brush.Fill(Brush.Below(y + 4, x - 152, y - 130, x - 60, y - 168, x + 40, y - 150, x + 152, y - 178), Hex("F6DFA0"), Hex("EFC27E"));
        brush.Woods(26, Ramp.Maple.Behind(Cream, .4f), x - 152, y - 122, x - 40, y - 150, x + 152, y - 160);
        brush.Woods(34, Ramp.Amber.Behind(Cream, .2f), x - 150, y - 50, x, y - 70, x + 150, y - 46);
        brush.Fill(Brush.Tapered(16, 90, x + 30, y - 110, x - 20, y - 70, x, y + 4), Hex("FFF0CE"));
        foreach (var side in Paths.Sides)
            brush.Board(x + side * 96 - 17, y - 150, 34, 152, Granite);
        using var arch = Paths.Build(path => path.AddArc(new(x - 96, y - 220, x + 96, y - 70), 180, 180));
        brush.Line(arch, Hex("40302F"), 9);
        brush.Line(arch, Hex("4F7F80"), 6);
        Brush.Along(arch, 16, (lx, ly, _) => brush.Leaf(lx, ly, brush.Between(0, 360), 24, brush.OneOf(Crimson, Ramp.Maple, Ramp.Amber)));
    }

    private static void PaintCafe(Brush brush, float x, float y, SKColor color)
    {
        brush.Shadow(x + 30, y + 4, 130, 26, .3f);
        brush.Outlined(new(x - 170, y - 300, x + 170, y + 40), () =>
        {
            foreach (var side in Paths.Sides)
            {
                brush.Board(x + side * 104 - (side < 0 ? 34 : -26), y - 92, 8, 94, Ramp.Bark);
                brush.Board(x + side * 104 - 34, y - 44, 68, 12, Ramp.Of(color), 5);
                brush.Board(x + side * 104 - 30, y - 34, 7, 36, Ramp.Bark);
                brush.Board(x + side * 104 + 23, y - 34, 7, 36, Ramp.Bark);
            }
            brush.Board(x - 4, y - 230, 8, 232, Ramp.Timber);
            brush.Drum(x, y + 4, 26, 8, Granite);
            brush.Drum(x, y - 66, 64, 7, Ramp.Of(Cream));
            brush.Drum(x - 26, y - 72, 10, 13, Ramp.Of(White));
            brush.Drum(x + 24, y - 76, 10, 13, Ramp.Of(color));
            for (var i = 0; i < 6; i++)
            {
                var (left, right) = (-150 + i * 50f, -100 + i * 50f);
                brush.Fill(Paths.Poly(2, x + left, y - 212, x + right, y - 212, x + right * .06f, y - 290, x + left * .06f, y - 290), (i % 2 == 0 ? color : Cream).Light(.2f), (i % 2 == 0 ? color : Cream).Shade(.14f));
                brush.Oval(x + left + 25, y - 212, 25, 10, (i % 2 == 0 ? color : Cream).Shade(.1f));
            }
        });
    }

    private static void PaintMarket(Brush brush, float x, float y, SKColor color, SKColor second)
    {
        brush.Shadow(x + 20, y + 4, 190, 24, .3f);
        brush.Outlined(new(x - 220, y - 320, x + 220, y + 20), () =>
        {
            foreach (var side in Paths.Sides)
                brush.Board(x + side * 160 - 6, y - 240, 12, 242, Ramp.Timber);
            brush.Fill(Paths.Rect(x - 160, y - 228, 320, 140, 0), Hex("C98F7A"), Hex("A86B68"));
            for (var tier = 0; tier < 2; tier++)
            {
                for (var crate = 0; crate < 4; crate++)
                {
                    var (left, top) = (x - 164 + crate * 84, y - 116 + tier * 56);
                    var fruit = brush.OneOf(Red, Orange, Leaf, Sun, Hex("9A5FB0"), Coral);
                    brush.Scatter(left + 38, top, 30, 9, 16, (fx, fy) => brush.Shape(Paths.Oval(fx, fy, 10, 10), fruit, .6f));
                    brush.Board(left, top + 8, 76, 34, Ramp.Timber, 3);
                }
            }
            for (var i = 0; i < 8; i++)
            {
                var (at, tone) = (x - 192 + i * 48f, i % 2 == 0 ? color : Cream);
                brush.Oval(at + 24, y - 226, 24, 14, tone.Shade(.1f));
                brush.Fill(Paths.Poly(0, at, y - 226, at + 48, y - 226, x + (at + 48 - x) * .86f, y - 296, x + (at - x) * .86f, y - 296), tone.Light(.2f), tone.Shade(.14f));
            }
            brush.Bunting(17, x - 158, y - 206, x, y - 188, x + 158, y - 206);
        });
        brush.Pot(x - 196, y + 14, 22, second, White);
    }
}
