/*
 * Paints the outer parts of an autumn scene and lists the moving cut-outs that belong to them.
 * PaintSide takes -1 for the left and 1 for the right, multiplies shared positions by it and then
 * hands over to PaintCafes or PaintMarket. Those place smaller painters with brush.At, and each of
 * these draws around its own (0, 0) on the ground, with y growing downwards. What is painted later
 * covers what came before, so the order of calls is also the order of depth. DetailsOfSides and
 * ForegroundOfSides return cut-outs at fixed positions, which have to be kept in step with the
 * painted things by hand.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the statue: a clock tower and a café on the left, the harvest market on the right.</content>
internal static partial class AutumnSquare
{
    /// <summary>From the tower's foot to the middle of its clock.</summary>
    private const float ClockHeight = 262;

    private static readonly Ramp Iron = Ramp.Of(Hex("4F7F80"));
    /// <summary>
    /// The box leaves room around the drawing, whose points run from about -26 to 42 across and
    /// from -64 to 0 down; a larger squirrel needs a larger box.
    /// </summary>
    internal static readonly Cutout Squirrel = new Cutout("Squirrel", new(-40, -70, 50, 8), DrawSquirrel) { Reaction = Reaction.Hop }.Outlined();

    /// <summary>Between the houses, where the panels in the upper left corner never cover its clock.</summary>
    private static readonly SKPoint Tower = new(-566, -134);

    /// <summary>
    /// Uses the same DrawClock as the painted tower, so a change to the face shows in both. The
    /// face has a radius of 40, which leaves 4 units to the edge of the box.
    /// </summary>
    private static readonly Cutout Clock = new("Tower clock", new(-44, -44, 44, 44), DrawClock) { Reaction = Reaction.Spin };

    /// <summary>
    /// Positions are in the scene's units and are not derived from the painters. The first steam,
    /// for instance, starts at x = -662 because the café at -640 has its cup at -22; whoever moves
    /// that café must move the steam too.
    /// </summary>
    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        new(SmallAnimals.Mouse, 420, 448, SmallAnimals.Walk(250, 15)),
        new(Pigeon, -520, 262, Sway(14, 1.2f)) { Turn = -12 },
        new(Pigeon, -470, 280, Sway(12, 1.6f, .4f)) { IsMirrored = true, Size = .9f },
        new(Pigeon, -598, 88, Sway(10, 1.3f, .7f)) { Size = .8f },
        new(Pigeon, 893, 452, Sway(13, 1.4f, .2f)) { IsMirrored = true },
        new(Squirrel, 906, 262, Bob(1.4f, 1.1f, 0, 2)) { Size = 1.1f },
        .. Cutouts.Spread(3, new(-662, 66, -660, 68), (x, y, phase) => new(Cutouts.Steam, x, y, Drift(3, -22, 2.8f, phase))),
        .. Cutouts.Spread(3, new(-968, 138, -966, 140), (x, y, phase) => new(Cutouts.Steam, x, y, Drift(-3, -22, 3.1f, phase))),
        .. Cutouts.Spread(9, new(-1500, -560, -500, -100), (x, y, phase) =>
            new(Cutouts.Leaf(Ramp.Maple), x, y, Flutter(170, 680, 13, phase))),
        .. Cutouts.Spread(9, new(480, -560, 1560, -100), (x, y, phase) =>
            new(Cutouts.Leaf(Ramp.Amber), x, y, Flutter(-90, 640, 12, phase))),
    ];

    /// <summary>
    /// Each further tuft stands 8 units higher and sways with slightly different numbers, so that
    /// neighbours do not move in step. Tufts on the right are mirrored.
    /// </summary>
    private static IEnumerable<Detail> ForegroundOfSides() =>
        Place.AtSides(560, 240, (i, x) =>
            new(Cutouts.Grass(Ramp.Maple, Cream, Sun, Cream), x, 786 - i * 8, Sway(2, 4 + i * .3f, i * .2f)) { IsMirrored = x > 0 });

    private static void PaintSide(Brush brush, int side)
    {
        // The background comes first: street, then gate or tower, then the ground, which covers
        // both wherever they overlap.
        PaintStreet(brush);
        if (side > 0)
            PaintParkGate(brush, 990, -136);
        else
            PaintClockTower(brush, Tower.X, Tower.Y);
        PaintGround(brush);
        Litter(brush, side * 990, 260, 540, 420, 140);
        // The f on the first pair makes the whole array one of floats; the other pairs are
        // converted to it.
        foreach (var (x, y) in new[] { (640f, 540f), (800, 110), (900, 470), (1180, 420), (1340, 250) })
            Litter(brush, side * x, y, 110, 22, 65);
        brush.Tree(side * 1350, -20, 470, side < 0 ? Ramp.Amber : Ramp.Maple, Ramp.Bark);
        // Stands further out and lower than the tree before it, so it is painted second and its
        // crown may overlap the other.
        brush.Tree(side * 1530, 20, 560, Crimson, Ramp.Bark);
        Litter(brush, side * 1300, 0, 150, 34, 190);
        if (side < 0)
            PaintCafes(brush);
        else
            PaintMarket(brush);
        // Only x is multiplied by side, so the row of bushes is mirrored: it climbs from y = 690
        // near the middle to 530 at the outer end. It follows the cafés or the market because it
        // stands in front of them.
        using var edge = Paths.Curve(false, side * 470, 690, side * 600, 610, side * 900, 574, side * 1200, 560, side * 1640, 530);
        Brush.Along(edge, 58, (x, y, _) => brush.Bush(x, y + 66, 66, brush.OneOf(Ramp.Amber, Ramp.Maple, Ramp.Summer), Cream, Orange, Sun));
        // Comes last so that it tints everything below it. Its position is not multiplied by side,
        // so it is the same for both sides.
        brush.Wash(-260, -200, 520, 620, Hex("FFE2A0"), .2f);
    }

    /// <summary>
    /// The point is the middle of the tower's foot; all heights are subtracted from y.
    /// </summary>
    private static void PaintClockTower(Brush brush, float x, float y)
    {
        brush.Turned(Paths.Rect(x - 54, y - 318, 108, 318, 3), Ramp.Sandstone);
        for (var stone = 0; stone < 14; stone++)
        {
            foreach (var side in Paths.Sides)
            {
                // Wide and narrow corner stones alternate. A wide one reaches 42 + 12 = 54 from
                // the middle, just to the edge of the wall, and the top one starts 22 + 13 * 22 =
                // 308 up, below the wall's end at 318.
                var half = stone % 2 == 0 ? 12 : 8;
                brush.Rect(x + side * 42 - half, y - 22 - stone * 22, 2 * half, 18, 3, Ramp.Sandstone[.72f].Opacity(.55f));
            }
        }
        brush.Board(x - 64, y - 330, 128, 18, Ramp.Sandstone);
        brush.Board(x - 60, y - 214, 120, 11, Ramp.Sandstone);
        using var roof = Paths.Poly(4, x - 66, y - 328, x, y - 440, x + 66, y - 328);
        brush.Turned(roof, new("4E8C86", "7CC4B4", "D0F0DC"));
        // The rows of tiles are drawn wider than the roof, 70 to each side instead of 66, and are
        // cut off at its slopes. Each row hangs 6 units lower in the middle.
        brush.Inside(roof, () =>
        {
            for (var row = 1; row < 7; row++)
                brush.Stroke(Hex("4E8C86").Opacity(.4f), 2, x - 70, y - 328 - row * 16, x, y - 322 - row * 16, x + 70, y - 328 - row * 16);
        });
        brush.SnowRoof(roof, .55f);
        brush.Oval(x, y - 441, 7, 7, Sun);
        // The face covers heights 222 to 302, which fits between the ledge that ends at 214 and
        // the one that starts at 312.
        brush.At(x, y - ClockHeight, 0, 1, () => DrawClock(brush));
        // Window and door are each two arches, the larger first, so that its rim remains as a
        // frame around the smaller. The window pane is warm yellow in winter and a shaded blue
        // otherwise.
        brush.Fill(Brush.Arch(x, y - 130, 19, 64), Cream);
        brush.Fill(Brush.Arch(x, y - 133, 14, 56), brush.IsWinter ? Hex("FFD98A") : Hex("8FB6D9").Shade(.2f));
        brush.Fill(Brush.Arch(x, y, 26, 88), Ramp.Sandstone[.15f]);
        brush.Fill(Brush.Arch(x, y, 20, 80), Hex("6FAFA8"), Hex("4E8C86"));
    }

    private static void DrawClock(Brush brush)
    {
        brush.Shape(Paths.Oval(0, 0, 40, 40), Sun, 1.6f);
        brush.Oval(0, 0, 33, 33, White);
        // Each mark is drawn at twelve o'clock and turned by 30 degrees per hour. It starts at a
        // radius of 30 and runs inwards, 8 units at every third hour and 4 at the others.
        for (var hour = 0; hour < 12; hour++)
            brush.At(0, 0, hour * 30, 1, () => brush.Rect(-1.5f, -30, 3, hour % 3 == 0 ? 8 : 4, 0, DarkWood));
        // The thick hand is about 19 long and the thin one about 27, so both stay on the white
        // face with its radius of 33.
        brush.Stroke(Night, 4, 0, 0, -12, -15);
        brush.Stroke(Night, 3, 0, 0, 6, -26);
    }

    /// <summary>Between the houses, a way leads to the hills.</summary>
    private static void PaintParkGate(Brush brush, float x, float y)
    {
        // Cuts the view to the gate's opening. The hills and woods run to 152 on each side, past
        // the cut at 140, so their ends do not show.
        brush.Inside(Paths.Rect(x - 140, y - 230, 280, 236, 0), () =>
        {
            brush.Fill(Brush.Below(y + 4, x - 152, y - 130, x - 60, y - 168, x + 40, y - 150, x + 152, y - 178),
                brush.Frosted(Hex("F6DFA0"), .9f), brush.Frosted(Hex("EFC27E"), .9f));
            // The far woods are mixed with 40% of cream and the near ones below with only 20%,
            // which makes the distance look hazy.
            brush.Woods(26, Ramp.Maple.Behind(Cream, .4f), x - 152, y - 122, x - 40, y - 150, x + 152, y - 160);
            using var way = Paths.Blob(x + 36, y - 156, x + 52, y - 128, x + 34, y - 98, x + 24, y - 66, x + 44, y - 32, x + 92, y + 8, x, y + 40,
                x - 92, y + 8, x - 52, y - 32, x - 34, y - 66, x + 4, y - 98, x + 38, y - 128);
            brush.Fill(way, brush.Frosted(Hex("FFF0CE"), .6f));
            brush.Line(way, brush.Frosted(Hex("E8B878"), .6f), 3);
            foreach (var side in Paths.Sides)
                brush.Woods(34, Ramp.Amber.Behind(Cream, .2f), x + side * 150, y - 46, x + side * 66, y - 40);
        });
        foreach (var side in Paths.Sides)
        {
            // The pillars cover 95 to 129 on each side, so they hide most of the straight edges of
            // the view, which lie at 140 minus what sticks out.
            brush.Board(x + side * 112 - 17, y - 150, 34, 152, Granite);
            brush.Board(x + side * 112 - 22, y - 158, 44, 14, Granite);
            brush.Pot(x + side * 112, y - 158, 15, Orange, Sun);
        }
        // The upper half of an oval: from (x - 96, y - 148) over y - 226 to (x + 96, y - 148), so
        // both ends meet the inner edges of the pillars near their tops.
        using var arch = Paths.Build(path => path.AddArc(new(x - 96, y - 226, x + 96, y - 70), 180, 180));
        // The dark line is 9 wide and the one over it 6, which leaves a rim of 1.5 on each side.
        brush.Line(arch, Hex("40302F"), 9);
        brush.Line(arch, Hex("4F7F80"), 6);
        Brush.Along(arch, 15, (lx, ly, _) => brush.Leaf(lx, ly, brush.Between(0, 360), 24, brush.OneOf(Crimson, Ramp.Maple, Ramp.Amber)));
    }

    private static void PaintCafes(Brush brush)
    {
        brush.Lamp(-886, -30, 200, Hex("4F7F80"));
        brush.At(-640, 168, 0, 1, () => PaintCafe(brush, Coral));
        brush.At(-986, 240, 0, .9f, () => PaintCafe(brush, Hex("7FD3C0")));
        brush.At(-1330, 210, 0, 1, () => PaintCafe(brush, Sun));
        brush.At(-812, 312, 0, 1, () => PaintMenuBoard(brush));
        brush.Pot(-466, 190, 30, Coral, Sun);
        PaintHarvest(brush, -990, 470, -1, Rose, Lilac, White);
        brush.At(-560, 470, 0, 1, () => PaintRake(brush));
    }

    /// <summary>A table under a parasol, with two chairs, a pot of cocoa and a plate of buns.</summary>
    private static void PaintCafe(Brush brush, SKColor color)
    {
        brush.Shadow(26, 4, 140, 28, .3f);
        brush.Outlined(new(-170, -300, 170, 40), () =>
        {
            // PaintChair faces left, which is right for the chair on the right; a side of -1
            // mirrors the other, so both face the table. They come before the table top, which may
            // then overlap them.
            foreach (var side in Paths.Sides)
                brush.At(side * 98, -4, 0, side, 1, () => PaintChair(brush, color));
            brush.Drum(0, 4, 30, 8, Granite);
            brush.Drum(0, -4, 7, 62, Iron);
            brush.Parasol(color);
            brush.Drum(0, -68, 66, 6, Ramp.Of(White));
            // The visible pole runs from the hem down to the table top at -74, so it is 123 long,
            // or 69 in winter, when the hem is lower.
            var hem = brush.IsWinter ? -143 : -197;
            brush.Turned(Paths.Rect(-4, hem, 8, -74 - hem, 3), Ramp.Timber);
            // Each drum stands on the one below: the table ends at -68 - 6 = -74, the saucer at
            // -78 and the cup at -90.
            brush.Drum(-22, -74, 13, 4, Ramp.Of(color));
            brush.Drum(-22, -78, 8, 12, Ramp.Of(White));
            brush.Drum(30, -72, 19, 3, Ramp.Of(White));
            foreach (var (x, y) in new[] { (22f, -77f), (38, -77), (30, -84) })
                brush.Shape(Paths.Oval(x, y, 9, 6.5f), Clay.Light(.2f), .8f);
        });
    }

    /// <summary>A chair that faces to the left.</summary>
    private static void PaintChair(Brush brush, SKColor color)
    {
        // The first two legs end at -8 and are the far ones; the near ones reach down to 2.
        foreach (var (x, foot) in new[] { (-12, -8), (26, -8), (-24, 2), (13, 2) })
            brush.Turned(Paths.Rect(x - 3, -44, 6, 44 + foot, 2), Iron);
        using var frame = Paths.Curve(false, 4, -52, 12, -100, 27, -114, 37, -98, 33, -46);
        brush.Line(frame, Ramp.Timber[.35f], 7);
        using var slat = Paths.Curve(false, 18, -52, 23, -84, 25, -112);
        brush.Line(slat, Ramp.Timber[.55f], 5);
        // The seat covers the lower ends of the back and the tops of the legs, so it must follow
        // them. It ends at -48, where the cushion starts.
        brush.Drum(1, -42, 33, 6, Ramp.Timber);
        brush.Drum(0, -48, 28, 5, Ramp.Of(color));
    }

    private static void PaintMenuBoard(Brush brush)
    {
        brush.Shadow(8, 2, 42, 9);
        brush.Outlined(new(-50, -110, 50, 10), () =>
        {
            brush.Board(-34, -96, 68, 96, Ramp.Timber, 5);
            // Leaves 7 units of the wooden board at the top and sides and 17 at the bottom.
            brush.Rect(-27, -89, 54, 72, 3, Hex("4E6A6C"));
            brush.At(0, -68, 0, .28f, () => Icons.Paw(brush, Cream));
            foreach (var (y, length) in new[] { (-48, 34f), (-39, 26), (-30, 32) })
                brush.Rect(-length / 2, y, length, 3, 1.5f, Cream.Opacity(.85f));
        });
    }

    private static void PaintMarket(Brush brush)
    {
        brush.Lamp(520, -40, 200, Hex("4F7F80"));
        // The stalls share one painter and differ in their colours and in the method that fills
        // the crates.
        brush.At(645, 178, 0, .95f, () => PaintStall(brush, Orange, Coral, PaintFruit));
        brush.At(1304, 200, 0, .88f, () => PaintStall(brush, Hex("6FAFA8"), Sun, PaintBread));
        brush.At(1004, 236, 0, 1, () => PaintCart(brush));
        brush.Pot(470, 210, 28, White, Coral);
        PaintHarvest(brush, 700, 486, 1, Sun, Orange, White);
        brush.At(1010, 450, 0, 1, () => PaintApples(brush));
    }

    /// <summary>Eight crates under a striped awning; the action fills one, given its number and the middle of its upper edge.</summary>
    private static void PaintStall(Brush brush, SKColor color, SKColor flowers, Action<Brush, int, float, float> fill)
    {
        brush.Shadow(20, 4, 190, 24, .3f);
        brush.Outlined(new(-220, -320, 220, 20), () =>
        {
            foreach (var side in Paths.Sides)
                brush.Board(side * 164 - 6, -240, 12, 242, Ramp.Timber);
            brush.Fill(Paths.Rect(-160, -228, 320, 226, 0), Hex("C98F7A"), Hex("7D4C58"));
            brush.Board(-162, -20, 324, 22, Ramp.Bark);
            brush.Board(-150, -168, 300, 8, Ramp.Timber);
            // Gives eight jars, from -130 to 129, all within the shelf, which reaches 150 to each
            // side.
            for (var jar = -130; jar < 150; jar += 37)
            {
                brush.Drum(jar, -170, 11, 22, Ramp.Of(brush.OneOf(Red, Orange, Hex("9A5FB0"), Sun)));
                brush.Drum(jar, -190, 12, 5, Ramp.Of(Cream));
            }
            for (var i = 0; i < 8; i++)
            {
                // Four crates to a row, 84 apart, in two rows. Crate 5 has the remainder 1 and the
                // quotient 1, so it lies at -164 + 84 = -80 and -116 + 56 = -60.
                var (left, top) = (-164 + i % 4 * 84, -116 + i / 4 * 56);
                // The wares come before the front of their crate, which then hides their lower
                // part and makes them look as if they lay inside.
                fill(brush, i, left + 38, top);
                brush.Board(left, top + 8, 76, 34, Ramp.Timber, 3);
            }
            for (var i = 0; i < 8; i++)
            {
                // Eight stripes of 48 fill the awning from -192 to 192. The oval goes first, so
                // only its lower half shows below the stripe as a scallop. Multiplying by .86
                // narrows the upper edge to about 165, which the snow's outline below repeats.
                var at = -192 + i * 48f;
                var tone = i % 2 == 0 ? color : Cream;
                brush.Oval(at + 24, -226, 24, 14, tone.Shade(.1f));
                brush.Fill(Paths.Poly(0, at, -226, at + 48, -226, (at + 48) * .86f, -296, at * .86f, -296), tone.Light(.2f),
                    tone.Shade(.14f));
            }
            brush.SnowRoof(Paths.Poly(0, -192, -226, -165, -296, 165, -296, 192, -226), .5f);
            if (brush.IsWinter)
                brush.FairyLights(24, -158, -212, 0, -204, 158, -212);
        });
        brush.Pot(196, 14, 20, flowers, White);
    }

    private static void PaintFruit(Brush brush, int crate, float x, float y)
    {
        // One colour for each of the eight crates; a ninth crate would run past the end of the
        // array.
        var color = new[] { Red, Sun, Hex("9A5FB0"), Orange, Leaf, Coral, Clay, Hex("C9D86A") }[crate];
        brush.Scatter(x, y, 30, 9, 16, (fx, fy) => brush.Shape(Paths.Oval(fx, fy, 10, 10), color, .6f));
    }

    /// <summary>Baguettes that stand in the crate, round loaves or rolls.</summary>
    private static void PaintBread(Brush brush, int crate, float x, float y)
    {
        // The remainder picks both crust and shape: crates 0, 3 and 6 hold baguettes, 1, 4 and 7
        // round loaves, 2 and 5 rolls. Crates above each other differ by 4 and so never hold the
        // same kind.
        var crust = new[] { Hex("E9B06A"), Hex("C98852"), Hex("F2C98C") }[crate % 3];
        switch (crate % 3)
        {
            case 0:
                for (var i = -3; i <= 3; i++)
                {
                    // Seven baguettes fan out from -15 to 15 degrees. They turn around y + 8, the
                    // upper edge of the crate's front, which hides the 8 units below it.
                    brush.At(x + i * 9, y + 8, i * 5, 1, () =>
                    {
                        brush.Shape(Paths.Rect(-6, -42, 12, 50, 6), crust, 1);
                        foreach (var cut in new[] { -34, -24, -14 })
                            brush.Stroke(crust.Light(.6f), 2.4f, -3, cut + 3, 3, cut - 2);
                    });
                }
                break;
            case 1:
                // The third loaf lies lower and comes last, so it overlaps the two behind it.
                foreach (var (dx, dy) in new[] { (-18f, -6f), (18, -6), (0, 2) })
                {
                    brush.Shape(Paths.Oval(x + dx, y + dy, 21, 15), crust, 1);
                    brush.Stroke(crust.Light(.6f), 2.6f, x + dx - 9, y + dy - 4, x + dx, y + dy - 7, x + dx + 9, y + dy - 4);
                }
                break;
            default:
                brush.Scatter(x, y, 28, 8, 9, (rx, ry) => brush.Shape(Paths.Oval(rx, ry, 12, 9), crust, .8f));
                break;
        }
    }

    /// <summary>A hand cart of pumpkins.</summary>
    private static void PaintCart(Brush brush)
    {
        brush.Shadow(12, 4, 118, 18, .3f);
        brush.Outlined(new(-134, -170, 134, 14), () =>
        {
            brush.Fill(Brush.Tapered(9, 7, -60, -46, -100, -62, -128, -74), Ramp.Timber[.4f]);
            // The higher pumpkins are listed first, so the lower ones overlap them.
            foreach (var (x, y, radius, color) in new[]
                { (-36f, -84f, 28f, Clay), (50, -84, 26, Cream), (8, -98, 27, Orange), (-62, -70, 25, Orange), (74, -70, 25, Clay),
                    (-18, -68, 30, Sun), (34, -66, 30, Orange) })
            {
                Pumpkin(brush, x, y, radius, color);
            }
            // Two planks from -78 to -32 hide the lower part of the load; the posts after them
            // cover both ends.
            for (var row = 0; row < 2; row++)
                brush.Board(-92, -78 + row * 23, 196, 23, Ramp.Timber);
            foreach (var x in new[] { -92, 92 })
                brush.Board(x, -82, 12, 54, Ramp.Bark);
            brush.Board(-86, -30, 8, 32, Ramp.Bark);
            brush.Line(Paths.Oval(44, -32, 31, 31), Ramp.Bark[.2f], 11);
            brush.Line(Paths.Oval(44, -32, 31, 31), Ramp.Timber[.45f], 7);
            // Each bar runs through the hub, so four turns make eight spokes. The hub comes last
            // and covers the crossing.
            for (var turn = 0; turn < 180; turn += 45)
                brush.At(44, -32, turn, 1, () => brush.Rect(-29, -2, 58, 4, 1, Ramp.Timber[.3f]));
            brush.Shape(Paths.Oval(44, -32, 7, 7), Ramp.Bark[.5f], 1);
        });
    }

    /// <summary>Pumpkins around a pot of flowers.</summary>
    private static void PaintHarvest(Brush brush, float x, float y, int side, params SKColor[] blossoms) => brush.At(x, y, 0, side, 1, () =>
    {
        // With a side of -1 the whole group is mirrored, so the largest pumpkin at 62 lies on the
        // left. The pumpkins follow the pot and stand in front of it.
        brush.Shadow(10, 4, 110, 16);
        brush.Pot(0, -6, 36, blossoms);
        brush.Outlined(new(-130, -90, 130, 20), () =>
        {
            Pumpkin(brush, 62, 4, 34, Orange);
            Pumpkin(brush, -60, 2, 30, Clay);
            Pumpkin(brush, -98, 8, 19, Cream);
            Pumpkin(brush, 106, 10, 19, Sun);
        });
    });

    /// <summary>A heap of leaves that somebody has swept together; the rake stands in it. In winter there is a snowman.</summary>
    private static void PaintRake(Brush brush)
    {
        // Nothing of the heap or the rake is painted in winter.
        if (brush.IsWinter)
            return;
        brush.Shadow(4, 10, 104, 18);
        // A dark base, so that no ground shows between the leaves strewn over it.
        brush.Fill(Paths.Blob(-92, 8, -52, -30, 0, -46, 50, -30, 92, 8, 0, 22), Ramp.Maple[.2f]);
        Litter(brush, 0, -6, 84, 30, 190);
        Litter(brush, 0, 6, 104, 20, 90);
        // The box is in the heap's units, outside the turn. Turned by 76 degrees, the handle's far
        // end at (60, -176) lands near (181, -10), still inside the box.
        brush.Outlined(new(-60, -90, 210, 50), () => brush.At(-4, -26, 76, 1, () =>
        {
            brush.Fill(Brush.Tapered(7, 6, 12, -20, 36, -98, 60, -176), Ramp.Timber[.6f]);
            // The 17 degrees match the slope of the handle, which moves 48 across over 156 of
            // height. The nine tines start at one point and spread to 28 on each side.
            brush.At(10, -24, 17, 1, () =>
            {
                for (var tooth = -4; tooth <= 4; tooth++)
                    brush.Stroke(Iron[.4f], 3, 0, -22, tooth * 5, -2, tooth * 7, 20);
            });
        }));
    }

    private static void PaintApples(Brush brush)
    {
        brush.Shadow(8, 8, 84, 14);
        foreach (var (x, y, half) in new[] { (-34f, -46f, 40f), (44, -34, 32) })
        {
            // Each basket has an outline of its own, so the second stands out where it overlaps
            // the first. Handle, apples and basket follow in this order, so that the basket hides
            // the ends of the handle and the lower apples.
            brush.Outlined(new(x - half - 14, y - half - 40, x + half + 14, y + 60), () =>
            {
                using var handle = Paths.Build(path => path.AddArc(new(x - half * .9f, y - half, x + half * .9f, y + half), 180, 180));
                brush.Line(handle, Ramp.Bark[.2f], 8);
                brush.Line(handle, Ramp.Timber[.5f], 5);
                brush.Scatter(x, y - 2, half * .8f, 9, 13, (ax, ay) =>
                    brush.Shape(Paths.Oval(ax, ay, 10, 10), x < 0 ? Red : Hex("C9D86A"), .8f));
                brush.Basket(x, y, half, half * 1.05f);
            });
        }
        brush.Outlined(new(-120, -20, 120, 30), () =>
        {
            // The apple at 76 lies 8 units lower than the others and is listed last, so it lies in
            // front of its neighbour at 92.
            foreach (var x in new[] { -92, 92, 76 })
                brush.Shape(Paths.Oval(x, x == 76 ? 12 : 4, 10, 10), Red, .8f);
        });
    }

    /// <summary>With an acorn in its paws, looking to the left.</summary>
    private static void DrawSquirrel(Brush brush)
    {
        var fur = Hex("D9774A");
        // The parts go from back to front: tail, body, ear, head, then the acorn. The ear precedes
        // the head, which hides its base.
        brush.Shape(Paths.Blob(6, -4, 30, -8, 42, -30, 34, -54, 18, -64, 8, -56, 20, -44, 18, -26, 8, -18), fur.Light(.15f), .8f);
        brush.Stroke(Cream.Opacity(.7f), 5, 30, -22, 32, -40, 22, -56);
        brush.Shape(Paths.Blob(-10, -28, 8, -30, 16, -14, 12, 0, -8, 0, -14, -12), fur, .8f);
        brush.Oval(-7, -13, 6, 10, Cream);
        brush.Shape(Paths.Poly(2, -8, -48, -6, -60, 2, -49), fur);
        brush.Shape(Paths.Blob(-24, -38, -14, -50, 2, -46, 4, -34, -8, -27, -20, -30), fur, .8f);
        brush.Oval(-11, -40, 2.4f, 3, Night);
        brush.Oval(-24, -37, 2.2f, 1.8f, Night);
        brush.Shape(Paths.Oval(-18, -19, 5.5f, 7), Ramp.Timber[.6f], .8f);
        brush.Oval(-18, -24, 6.5f, 3.4f, DarkWood);
        brush.Dab(-4, -22, 165, 14, fur.Shade(.2f), .7f);
    }
}
