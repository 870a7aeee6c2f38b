/*
 * Paints the wings to the left and right of the hilltop and supplies the moving details and the
 * grass that belong to them. PaintSide lays down the land, then turns to the cottage or to the
 * river bank, where things are painted from back to front. The details are separate cutouts set to
 * fit that painting: smoke starts in the painted chimney and the washing follows the painted line,
 * so moving one means moving the other. Winter lights the windows and puts a sledge in place of
 * the picnic.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the hilltop: a cottage with its washing on the left, the valley with its river on the right.</content>
internal static partial class BenchHill
{
    /// <summary>
    /// Pairs of x and y from left to right. A smaller y is higher: the crest is at its highest at
    /// (-250, 42) and lowest at (920, 412). Add or remove points as whole pairs, or all later
    /// numbers change their roles.
    /// </summary>
    private static readonly float[] Crest =
    [
        -1640, 60, -1480, 66, -1300, 112, -1120, 168, -930, 176, -740, 138, -580, 98, -430, 70, -250, 42, -60, 62, 130, 128, 290, 205,
        430, 250, 580, 306, 740, 372, 920, 412, 1110, 408, 1290, 350, 1450, 268, 1640, 210,
    ];

    internal static readonly Cutout Smoke = new("Smoke", new(-30, -30, 30, 30), brush =>
    {
        using var puff = Paths.Fluffy(Paths.Oval(0, 0, 17, 13), 14, .5f);
        // The line goes first and the white fill covers its inner half, so about 1.5 of the 3
        // remains as a soft rim.
        brush.Line(puff, Hex("B4C3E0"), 3);
        brush.Fill(puff, SKColors.White, Hex("E6ECF8"));
    });
    internal static readonly Cutout Sheep = new("Sheep", new(-56, -76, 56, 14), brush =>
    {
        // The shadow stays outside the call to Outlined, so that it gets no outline of its own.
        brush.Shadow(4, 0, 40, 8);
        brush.Outlined(new(-54, -74, 54, 12), () => DrawSheep(brush));
    })
    {
        Reaction = Reaction.Hop,
    };

    private static readonly SKColor Plaster = Hex("F3E3C8");

    /// <summary>
    /// Colour, width and height of each cloth. The bounds have to hold the largest: 78 wide reaches
    /// 39 + 5 = 44 to the side, and 92 high reaches 94 down. HidesInSnow is set because
    /// PaintCottageSide hangs lights on the same line in winter.
    /// </summary>
    private static readonly Cutout[] Washing =
    [
        .. new[] { (Coral, 54f, 74f), (White, 78, 92), (Sky, 44, 60), (Sun, 62, 78) }.Select(cloth =>
            new Cutout($"Washing {cloth.Item1}", new(-60, -10, 60, 110), brush =>
                DrawCloth(brush, cloth.Item1, cloth.Item2, cloth.Item3)) { HidesInSnow = true }.Outlined()),
    ];

    /// <summary>
    /// Positions follow the painting. The cottage stands at (-645, 214) and is enlarged by 1.36, so
    /// its chimney spans about -694 to -653 with its top near -218; the smoke starts inside that
    /// mouth. The cloths hang 55 apart from -1066, and the sine lowers them with the sagging line,
    /// to about 201, 205, 205 and 201.
    /// </summary>
    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        .. Cutouts.Spread(6, new(-1700, -200, -700, 380), (x, y, phase) => new(Wind, x, y, Drift(900, -50, 6, phase))),
        .. Cutouts.Spread(4, new(500, -160, 900, 380), (x, y, phase) => new(Wind, x, y, Drift(800, -60, 6, phase))),
        new(SmallAnimals.Hedgehog, -450, 352, SmallAnimals.Walk(130, 32)),
        new(Cutouts.Cloud, -1640, -600, Drift(1200, 0, 120, .6f)) { Size = 1.1f },
        new(Cutouts.Cloud, 480, -620, Drift(1100, 0, 120, .3f)) { Size = .9f },

        // Low enough for the badges in the upper right corner, wherever the window ends.
        new(Balloon(Coral), 650, -215, Bob(16, 9, 0, 2)) { Size = 1.25f },
        new(Balloon(Hex("6FB8E8")), 985, -310, Bob(9, 7, .4f, 2)) { Size = .5f, IsMirrored = true },
        new(Balloon(Sun), 1390, -265, Bob(12, 8, .7f, 2)) { Size = .75f },
        new(Cutouts.Birds, -1000, -220, Drift(420, -130, 30, .5f)),
        .. Cutouts.Spread(4, new(-686, -206, -681, -202), (x, y, phase) => new(Smoke, x, y, Drift(190, -90, 7, phase))),
        .. Washing.Select((cloth, i) => new Detail(cloth, -1066 + i * 55, 196 + MathF.Sin((i + 1) * .63f) * 9,
            Gust(20, -1066 + i * 55)) { Size = .8f }),
        new(Sheep, -1200, 300, Bob(1.5f, 3.1f)) { Size = .9f },
        new(Sheep, -980, 440, Bob(1.5f, 2.7f, .4f)) { Size = 1.05f, IsMirrored = true },
        new(Sheep, -1310, 366, Bob(1.5f, 3.4f, .7f)) { Size = 1.1f },
        new(Sheep, -888, 470, Bob(1, 2.4f, .2f)) { Size = .7f },
        new(Sails, 610, 60, Spin(10)),
        new(Cutouts.Butterfly(Sun), -760, 420, Hover(50, .4f)),
        new(Cutouts.Butterfly(White), 900, 520, Hover(50, .1f)),
    ];

    /// <summary>
    /// Nine tufts on each side, built in pairs that share the same distance from the middle.
    /// </summary>
    private static IEnumerable<Detail> ForegroundOfSides() =>
    [
        .. Enumerable.Range(0, 9).SelectMany(i => Paths.Sides.Select(side =>
        {
            // Distances run from 520 to 520 + 8 * 128 = 1544, which leaves the middle of the
            // picture free.
            var x = side * (520 + i * 128);
            // The remainder staggers the heights and keeps the sign of a negative number: for i =
            // 0 the left tuft gets -1 and stands at 729, the right one gets 1 and stands at 761.
            // Passing x to Gust ties the sway to the place of the tuft.
            return new Detail(
                i % 3 == 1 ? Cutouts.Grass(Ramp.Spring, White, Sun, White) : Cutouts.Grass(Ramp.Summer, Coral, White, Red, White),
                x, 745 - i * 3 + (i * 5 + side) % 4 * 16, Gust(8, x)) { IsMirrored = (i + side) % 2 == 0, Size = 1.1f + i * .03f };
        })),
    ];

    private static void PaintSide(Brush brush, int side)
    {
        // The land is painted with a brush for the whole place, whichever side is asked for, and
        // has to come before the things that stand on it.
        PaintLand(brush.ForWholePlace());
        if (side < 0)
            PaintCottageSide(brush);
        else
            PaintRiverSide(brush);
    }

    /// <summary>
    /// The point given is the foot of the church tower, and the houses are set around it.
    /// </summary>
    internal static void PaintVillage(Brush brush, float x, float y)
    {
        var glass = brush.IsWinter ? Sun : Sky.Shade(.3f);
        // The three houses at the back come first and are smaller, 1.2 to 1.4; the front row at
        // 1.5 to 1.7 then overlaps them. Keep new houses in that order.
        foreach (var (dx, dy, size, roof) in new[]
            { (-96f, -14f, 1.3f, Clay), (-30, -22, 1.2f, Coral), (70, -18, 1.4f, Blue), (-66, 8, 1.6f, Coral), (36, 10, 1.7f, Clay),
                (104, 12, 1.5f, Coral) })
        {
            brush.At(x + dx, y + dy, 0, size, () =>
            {
                using var tiles = Paths.Poly(2, -18, -15, -10, -30, 10, -30, 18, -15);
                brush.Rect(-14, -17, 28, 18, 1, Plaster);
                brush.Rect(-14, -16, 28, 4, 0, Plaster.Shade(.2f));
                brush.Rect(-8, -11, 5, 7, 1, glass);
                brush.Rect(3, -11, 5, 7, 1, glass);
                // The roof follows the wall and reaches down to -15, so it covers the wall's upper
                // edge at -17.
                brush.Fill(tiles, roof.Mix(Haze, .15f));
                brush.SnowRoof(tiles, .45f);
            });
        }
        // The spire's base is 4 wider than the tower on either side and sits at y - 72, 2 below
        // the tower's top at y - 74, so no gap opens between them.
        using var spire = Paths.Poly(2, x - 12, y - 72, x + 4, y - 122, x + 20, y - 72);
        brush.Turned(Paths.Rect(x - 8, y - 74, 24, 74, 1), Ramp.Of(Plaster));
        brush.Turned(spire, Ramp.Of(Coral));
        brush.SnowRoof(spire, .5f);
        brush.Oval(x + 4, y - 56, 6, 6, glass);
        // Last, so that the trees stand in front of the houses and hide where they meet the
        // ground.
        brush.Woods(20, brush.Frosted(Ramp.Summer.Behind(Haze, .25f), .7f), x - 150, y + 20, x - 40, y + 24, x + 80, y + 26, x + 170, y + 18);
    }

    private static void PaintCottageSide(Brush brush)
    {
        brush.Tree(-1320, 156, 400, Ramp.Summer, Ramp.Bark);
        brush.Tree(-990, 206, 330, Ramp.Spring, Ramp.Bark);
        using var path = Paths.Blob(-684, 206, -612, 206, -608, 290, -566, 372, -530, 470, -520, 600, -480, 760, -680, 760, -664, 600,
            -656, 490, -690, 390, -698, 300);
        PaintTrail(brush, path);
        brush.Shadow(-630, 218, 206, 20);
        // Light in front of the two windows. Those lie 72 * 1.36, or about 98, to either side of
        // -645, at -743 and -547; the patches are set 13 further left.
        foreach (var x in new[] { -756, -560 })
            brush.LightOnSnow(x, 262, 150);
        // The cottage is drawn around its doorstep at (0, 0), so that the enlargement leaves its
        // foot at y = 214. The bounds leave room for the eaves, which reach from about -852 to
        // -438.
        brush.Outlined(new(-880, -260, -430, 250), () => brush.At(-645, 214, 0, 1.36f, () => PaintCottage(brush, 0, 0)));
        brush.Bush(-836, 232, 44, Ramp.Summer, Pink, White);
        brush.Bush(-484, 228, 44, Ramp.Summer, Coral, White);
        foreach (var x in new[] { -1096, -868 })
            brush.Outlined(new(x - 20, 160, x + 20, 320), () => brush.Board(x - 6, 180, 12, 122, Ramp.Timber, 5));
        // Runs between the two posts, so its ends share their x values. The fairy lights below and
        // the cloths in DetailsOfSides depend on the same curve.
        brush.Stroke(Cream, 2.4f, -1096, 190, -982, 206, -868, 190);
        if (brush.IsWinter)
            brush.FairyLights(24, -1096, 190, -982, 206, -868, 190);
        PaintPlants(brush);
    }

    internal static void PaintCottage(Brush brush, float x, float y)
    {
        // The chimney comes before the roof, whose ridge at y - 268 hides the chimney's lowest 20.
        brush.Board(x - 36, y - 318, 30, 70, Ramp.Rock);
        using var wall = Paths.Rect(x - 120, y - 130, 240, 130, 4);
        brush.Fill(wall, White, Hex("F6DDBC"));
        brush.Inside(wall, () => brush.Rect(x - 120, y - 20, 240, 20, 0, Ramp.Rock[.55f]));
        using var roof = Paths.Poly(16, x - 152, y - 112, x - 96, y - 268, x + 96, y - 268, x + 152, y - 112);
        brush.Fill(roof, Hex("FFAD8C"), Hex("D9605A"));
        brush.Inside(roof, () =>
        {
            // Tiles are 21 wide, twice the radius of 10.5, so neighbours touch, and odd rows shift
            // by 10 like bricks. Sixteen columns and eight rows reach past the slanted sides and
            // almost to the eaves, and Inside cuts off what sticks out.
            for (var row = 0; row < 8; row++)
            {
                for (var tile = 0; tile < 16; tile++)
                {
                    brush.Line(Paths.Oval(x - 158 + tile * 21 + row % 2 * 10, y - 266 + row * 20, 10.5f, 13), Hex("A8434A").Opacity(.35f),
                        2);
                }
            }
        });
        // Snow has to follow the tiles, or their lines would show through it.
        brush.SnowRoof(roof);
        brush.Icicles(30, x - 140, y - 112, x, y - 111, x + 140, y - 112);
        var glass = brush.IsWinter ? Sun : Sky;
        foreach (var side in Paths.Sides)
        {
            brush.Rect(x + side * 72 - 25, y - 96, 50, 50, 4, DarkWood);
            brush.Fill(Paths.Rect(x + side * 72 - 20, y - 91, 40, 40, 2), glass.Light(.5f), glass);
            brush.Stroke(White, 3, x + side * 72, y - 91, x + side * 72, y - 51);
            brush.Stroke(White, 3, x + side * 72 - 20, y - 71, x + side * 72 + 20, y - 71);
            // Flowers come after the frame, so that they spill over its lower edge at y - 46.
            brush.Scatter(x + side * 72, y - 42, 28, 5, 16, (fx, fy) =>
                brush.Oval(fx, fy, 6, 5, brush.Frosted(brush.OneOf(Leaf, Pine, Coral, Pink, White), .8f)));
        }
        brush.Fill(Brush.Arch(x, y, 24, 92), DarkWood);
        brush.Fill(Brush.Arch(x, y, 19, 86), Hex("7FD3C0"), Hex("4FA59C"));
        brush.Board(x - 34, y - 4, 68, 13, Ramp.Rock);
        brush.Oval(x + 11, y - 38, 3, 3, Sun);
        // Painted after the roof and its snow, so the attic window stays clear. The glass is 5
        // narrower on each side and raised by 3, which leaves a sill of 3 and a rim of 5 above.
        brush.Fill(Brush.Arch(x, y - 182, 20, 44), Cream);
        brush.Fill(Brush.Arch(x, y - 185, 15, 36), glass);
        brush.Scatter(x - 122, y - 70, 16, 70, 30, (fx, fy) =>
            brush.Dab(fx, fy, brush.Between(0, 180), 16, brush.Frosted(Ramp.Summer)[brush.Between(.3f, .9f)]));
        // Blossoms go on top of the leaves, over nearly the same area.
        brush.Scatter(x - 122, y - 74, 16, 64, 9, (fx, fy) => brush.Blossom(fx, fy, 7, Pink));
    }

    private static void PaintRiverSide(Brush brush)
    {
        PaintFence(brush);
        brush.Tree(1440, 330, 440, Ramp.Summer, Ramp.Bark);
        brush.Tree(1570, 300, 380, Ramp.Spring, Ramp.Bark);
        PaintPlants(brush);
        // Comes after fence, trees and plants because it stands in front of them. Picnic and
        // sledge are both drawn around their own (0, 0), so they can trade places here.
        brush.At(654, 530, 0, 1, () =>
        {
            if (brush.IsWinter)
                PaintSledge(brush);
            else
                PaintPicnic(brush);
        });
    }

    /// <summary>A table with a checked cloth, laid for two.</summary>
    private static void PaintPicnic(Brush brush)
    {
        brush.Shadow(8, 2, 170, 18);
        brush.Outlined(new(-190, -190, 190, 16), () =>
        {
            foreach (var side in Paths.Sides)
            {
                brush.Board(side * 152 - 26, -46, 52, 10, Ramp.Timber, 4);
                foreach (var leg in Paths.Sides)
                    brush.Board(side * 152 + leg * 15 - 4, -38, 8, 40, Ramp.Bark);
                // The splayed legs start at -70, behind the cloth painted next, which hangs down
                // to -42 and hides their upper ends.
                brush.Fill(Brush.Tapered(11, 11, side * 70, -70, side * 80, -34, side * 92, 0), Ramp.Timber[.4f]);
            }
            using var top = Paths.Poly(4, -104, -104, 104, -104, 122, -74, -122, -74);
            using var hem = Paths.Rect(-122, -76, 244, 34, 3);
            // The hanging part comes first, so that the table top overlaps its edge by 2. The top
            // gets flatter and paler checks because it is seen at a slant.
            foreach (var (cloth, height, opacity) in new[] { (hem, 8.5f, .6f), (top, 7.5f, .45f) })
            {
                brush.Fill(cloth, White);
                brush.Inside(cloth, () => brush.Gingham(cloth.Bounds, 10, height, Blue.Opacity(opacity)));
            }
            brush.Stroke(Blue.Shade(.3f).Opacity(.5f), 2, -121, -75, 121, -75);
            // Angles run clockwise from the right, so 180 to 360 is the upper half, a handle. The
            // slice of melon below uses 0 to 180, the lower half, and its rind stops 4 degrees
            // short at both ends.
            brush.Line(Paths.Build(path => path.AddArc(new(-84, -156, -28, -100), 180, 180)), Ramp.Bark[.4f], 6);
            brush.Fill(Paths.Blob(-88, -124, -56, -134, -24, -124, -56, -116), Coral);
            brush.Basket(-56, -124, 34, 34);
            brush.Drum(22, -86, 30, 3, Ramp.Of(White));
            brush.Fill(Paths.Build(path => path.AddArc(new(0, -128, 46, -82), 0, 180)), Red, Coral);
            brush.Line(Paths.Build(path => path.AddArc(new(0, -128, 46, -82), 4, 172)), Leaf, 5);
            // Gives three seeds, at 14, 23 and 32.
            for (var x = 14; x < 33; x += 9)
                brush.Oval(x, -96, 1.6f, 2.4f, Night);
            // The straw comes before the glass, which hides its lower end up to -110.
            brush.Stroke(Coral, 3, 84, -96, 90, -128);
            brush.Drum(82, -84, 10, 26, Ramp.Of(Pink), 12);
        });
    }

    /// <summary>With a blanket on it.</summary>
    private static void PaintSledge(Brush brush)
    {
        brush.Shadow(0, 2, 116, 14);
        brush.Outlined(new(-140, -110, 140, 12), () =>
        {
            // The far runner at -12 comes first and is darker; the near one then passes in front
            // of it.
            foreach (var y in new[] { -12, 0 })
                brush.Stroke(y < 0 ? Ramp.Bark[.2f] : Ramp.Bark[.5f], 7, 104, y, 0, y, -78, y, -108, y - 16, -112, y - 44, -94, y - 52);
            foreach (var x in new[] { -60, 10, 80 })
                brush.Board(x, -34, 9, 34, Ramp.Timber);
            // Each slat lies 7 lower and 3 further right than the last, which makes the seat look
            // seen from slightly above.
            for (var i = 0; i < 3; i++)
                brush.Board(-92 + i * 3, -50 + i * 7, 196, 9, Ramp.Timber, 4);
            brush.Fill(Paths.Blob(-30, -48, -22, -62, 30, -66, 78, -60, 82, -34, 76, -20, 30, -24, -26, -22), Red.Light(.2f), Red.Shade(.2f));
            brush.Stroke(Cream, 4, -26, -30, 28, -32, 78, -28);
            brush.Stroke(Cream, 3, -22, -54, 30, -58, 78, -52);
        }, hasSnow: false);
        brush.Stroke(Ramp.Bark[.3f], 3, -94, -52, -150, -14, -176, 4, -150, 10);
    }

    private static void DrawSheep(Brush brush)
    {
        // Gives four legs, at -18, -5, 8 and 21. The wool is painted afterwards and covers their
        // tops.
        for (var x = -18; x < 30; x += 13)
            brush.Rect(x - 3, -18, 6, 18, 3, Choco);
        using var wool = Paths.Fluffy(Paths.Oval(2, -32, 36, 24), 14, .4f);
        brush.Line(wool, Hex("8E7CA4"), 5);
        brush.Fill(wool, SKColors.White, Hex("E6DCEB"));
        brush.Shape(Paths.Blob(-48, -36, -36, -48, -24, -42, -26, -26, -40, -20), Choco.Light(.25f));
        brush.Dab(-30, -44, 20, 18, Choco);
        brush.Oval(-38, -36, 2, 2.6f, Night);
        using var curls = Paths.Fluffy(Paths.Oval(-32, -48, 11, 7), 7, .4f);
        brush.Line(curls, Hex("8E7CA4"), 4);
        brush.Fill(curls, SKColors.White);
    }

    private static void DrawCloth(Brush brush, SKColor color, float width, float height)
    {
        using var cloth = Paths.Blob(-width / 2, 0, 0, 3, width / 2, 0, width / 2 + 5, height * .5f, width / 2, height, 0, height - 5,
            -width / 2 + 3, height + 2, -width / 2 + 6, height * .5f);
        brush.Fill(cloth, color.Light(.3f), color.Shade(.12f));
        brush.Inside(cloth, () =>
        {
            // Stripes are 16 apart and start 8 from the left edge; a cloth 54 wide gets three, at
            // -19, -3 and 13.
            for (var x = -width / 2 + 8; x < width / 2; x += 16)
                brush.Stroke(White.Opacity(.5f), 5, x, 0, x + 4, height * .5f, x, height);
        });
        foreach (var side in Paths.Sides)
            brush.Rect(side * (width / 2 - 6) - 2, -6, 4, 13, 1, DarkWood);
    }

    /// <summary>
    /// Each call makes a new cutout, and the colour is part of its name, so balloons of different
    /// colours stay apart by name.
    /// </summary>
    internal static Cutout Balloon(SKColor color) =>
        new Cutout($"Hot-air balloon {color}", new(-100, -150, 100, 140), brush => DrawBalloon(brush, color)) { Reaction = Reaction.Swing }.Outlined();

    private static void DrawBalloon(Brush brush, SKColor stripes)
    {
        // Lists the right half from top to bottom; Mirror adds the left. It reaches down to 66 and
        // so hides the upper ends of the ropes, which start at 62.
        using var envelope = Paths.Mirror(0, -140, 52, -126, 84, -74, 76, -18, 40, 40, 16, 66, 0, 66);
        foreach (var side in Paths.Sides)
            brush.Stroke(DarkWood, 2.4f, side * 16, 62, side * 14, 98);
        brush.Fill(envelope, Cream);
        brush.Inside(envelope, () =>
        {
            // From wide to narrow, so each shape leaves a strip of the one before visible on both
            // sides. The first, 92, is wider than the envelope's 84 and is cut off by Inside;
            // swapping the order would bury the narrow ones.
            foreach (var (half, color) in new[] { (92f, stripes), (62, Cream), (34, stripes), (11, Cream) })
            {
                brush.Fill(Paths.Mirror(0, -146, half * .62f, -128, half, -74, half * .9f, -18, half * .48f, 40, half * .2f, 70, 0, 70),
                    color.Light(.2f), color.Shade(.14f), 60);
            }

            brush.Wash(-34, -88, 34, 46, White, .6f);
            brush.Wash(60, 0, 50, 90, Hex("8A3F66"), .3f);
        });
        // The basket and then its rim cover the lower ends of the ropes at 98.
        brush.Board(-17, 96, 34, 26, Ramp.Timber, 6);
        brush.Board(-20, 93, 40, 8, Ramp.Bark, 4);
    }
}
