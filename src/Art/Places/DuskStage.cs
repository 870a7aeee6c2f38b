/*
 * Paints a brick stage on a square at dusk and describes the whole scene in the Place property.
 * Paint draws the still picture from back to front; the glints, bulb glows and swaying plants
 * listed in Place are cutouts that move over it. DrawStage and its helpers work around the foot of
 * the stage at (0, 0), and Paint puts the result at y Foot. PaintEvening, PaintSquare, PaintLights
 * and PaintHedge also serve PaintSide, so a change to them, to Swept or to the colours shows in
 * the wings too.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <summary>A brick stage under strings of lights, above the roofs of the town at dusk.</summary>
internal static partial class DuskStage
{
    /// <summary>Where somebody has cleared the paving of snow.</summary>
    private static readonly (float X, float Y, float Rx, float Ry)[] Swept =
    [
        (0, 180, 480, 130), (0, 420, 330, 110), (-640, 250, 260, 50), (-1000, 270, 200, 46), (-566, 470, 190, 40), (-996, 410, 190, 36),
        (650, 250, 260, 50), (1010, 250, 200, 46), (566, 450, 190, 40), (996, 404, 190, 36),
    ];

    /// <summary>The back edge of the stage.</summary>
    private const float Foot = 70;

    /// <summary>
    /// In this and the next three ramps the colours run from dark to light.
    /// </summary>
    private static readonly Ramp Brick = new("7E4460", "C96C62", "F7A97E");
    private static readonly Ramp Cobble = new("6F5688", "A983A0", "DDB0AE");
    private static readonly Ramp Evening = new("2B3A63", "41677A", "86A583");
    private static readonly Ramp Boards = new("A85F50", "EBA36C", "FFDFA0");
    private static readonly SKColor Warm = Hex("FFD27F");
    /// <summary>
    /// Every second bulb has the same warm colour. PaintLights and the glows go by Bulbs.Length,
    /// but Wheel goes by a plain 4, so the array needs at least four.
    /// </summary>
    private static readonly SKColor[] Bulbs = [Hex("FFE9A0"), Hex("FFB9C4"), Hex("FFE9A0"), Hex("B9F0E0")];

    /// <summary>From left to right, with the sag of the middle.</summary>
    private static readonly (float X, float Y, float ToX, float ToY, float Sag)[] Strings =
    [
        (-430, -560, 430, -440, 90), (-430, -330, 430, -520, 80), (-318, -168, -150, -205, 26), (150, -205, 318, -168, 26),
    ];

    /// <summary>
    /// For the three on the stage; Dusk is for the one who stands on the paving.
    /// </summary>
    private static readonly SKColor LampLight = Hex("FFE6CC");
    private static readonly SKColor Dusk = Hex("F0D2E6");

    /// <summary>Warm light that falls on the stage and on the animals there.</summary>
    private static readonly Cutout StageLight = new("Stage light", new(-250, -240, 250, 110), brush =>
    {
        // Each beam starts 120 to 150 out on one side and lands 40 to 190 out on the other, so the
        // two cross.
        foreach (var side in Paths.Sides)
            brush.Soft(Paths.Poly(0, side * 120, -200, side * 150, -200, side * -40, 76, side * -190, 60), Warm.Opacity(.16f), 12);
        brush.Wash(0, 10, 240, 90, Warm, .14f);
    });

    /// <summary>
    /// Handed to the Place constructor and also put down by Paint, so both use the same cutout.
    /// </summary>
    private static readonly Cutout Stage = new("Brick stage", new(-310, -380, 310, 200), DrawStage);

    /// <summary>
    /// Each read builds a new Place with new lists, while Stage and StageLight are static and
    /// shared. The bulb glows in Details repeat the index, colour and 13 down of PaintLights; if
    /// one changes, the glow no longer lies on its bulb.
    /// </summary>
    public static Place Place => new("Busking", Paint, Stage)
    {
        Spots = new Dictionary<string, Spot>
        {
            ["Dinky"] = new(-150, 150, Pose.Guitar, Facing.Right) { Light = LampLight },
            ["Peanut"] = new(0, 118, Pose.Drum, Facing.Front) { Light = LampLight },
            ["Pepper"] = new(155, 150, Pose.Trumpet) { Light = LampLight },
            ["ShaSha"] = new(-120, 405, Pose.Sway, Facing.Right) { Light = Dusk, BalloonLean = 20, Side = new(-465, 458) },
        },
        Notice = new(185, 490),
        WideNotice = new(348, 505),
        Boxes = [new(-48, 300), new(-28, 364), new(62, 364), new(-235, 285), new(150, 285)],
        WinterSnow = new("7B74B6", "C0B2DE", "FFF1F4"),
        Side = PaintSide,
        SideDetails = [.. DetailsOfSides()],
        SideForeground = [.. ForegroundOfSides()],
        Details =
        [
            .. Cutouts.Spread(9, new(-360, -690, 380, -470), (x, y, phase) =>
                new(Cutouts.Glint, x, y, Twinkle(3.4f, phase)) { Size = .55f }),
            new(SmallAnimals.Listener(SmallAnimals.Hedgehog), -238, 352, Sway(5, 1.2f)) { Size = 1.15f },
            .. BulbPoints(Strings).Index().Select(bulb =>
                new Detail(Cutouts.Light(Bulbs[bulb.Index % Bulbs.Length]), bulb.Item.X, bulb.Item.Y + 13,
                    Glow(2.4f, bulb.Index * .31f))),
        ],
        Foreground =
        [
            new(StageLight, 0, 60, Glow(5)),
            .. Cutouts.Spread(9, new(-380, 180, 380, 600), (x, y, phase) =>
                new(Cutouts.Light(Warm), x, y, Hover(30, phase)) { Size = .3f }),
            new(Cutouts.Fern(Evening), -350, 720, Sway(1.3f, 5)) { Size = 1.1f },
            new(Cutouts.Fern(Evening), 350, 735, Sway(1.3f, 5.7f, .4f)) { IsMirrored = true },
            new(Cutouts.Grass(Evening, Pink, Lilac), -140, 800, Sway(2, 4.1f, .6f)),
            new(Cutouts.Grass(Evening, Pink, Lilac), 170, 810, Sway(2, 3.6f, .1f)) { IsMirrored = true },
        ],
    };

    private static void Paint(Brush brush)
    {
        PaintEvening(brush);
        PaintSquare(brush);
        brush.Shadow(0, Foot + 110, 290, 90, .35f);
        brush.Put(Stage, 0, Foot);
        // The lamps share x -318 and 318 with the outer ends of the two short wires in Strings;
        // move them together.
        foreach (var side in Paths.Sides)
        {
            brush.Wash(side * 318, 175, 120, 44, Warm, .5f);
            brush.Lamp(side * 318, 165, 270, Hex("54487F"));
        }
        // Follows the stage and the lamps, because the wires pass in front of them.
        PaintLights(brush, Strings);
        PaintAudience(brush);
    }

    /// <summary>The sky and the town below it.</summary>
    private static void PaintEvening(Brush brush)
    {
        brush.Sky(-704, -60, Hex("5B559F"), Hex("A275B8"), Hex("F59AA4"), Hex("FFC394"), Hex("FFE7AC"));
        brush.Glow(-250, -190, 300, Hex("FFF3C0"), .9f);
        brush.Oval(-262, -232, 46, 46, Hex("FFF8D8"));
        brush.Seeded(5, () =>
        {
            brush.Streaks(240, -330, 380, Hex("FFDDB8"), Hex("FBAFA8"));
            brush.Streaks(-240, -410, 340, Hex("FFBDB0"), Hex("DB92B4"));
            // These lie 700 or more from the middle and fill the sky of the wings.
            foreach (var (x, y, width) in new[] { (760f, -420f, 380f), (1150, -290, 420), (1400, -460, 340), (-700, -480, 380),
                (-1200, -330, 420) })
            {
                brush.Streaks(x, y, width, Hex("FFCDB4"), Hex("EBA0AC"));
            }
        });
        // Taking a circle, shifted 13 right and 8 up, out of another leaves a crescent open to the
        // upper right.
        brush.Fill(Paths.Oval(-215, -575, 26, 26).Op(Paths.Oval(-202, -583, 23, 23), SKPathOp.Difference), Hex("FFF3CE"));
        // The far row is paler and goes first; the near one stands 70 lower and covers its feet.
        Skyline(brush, -120, 130, Hex("E59AA4"));
        Skyline(brush, -50, 120, Hex("A8709C"));
    }

    /// <summary>The paving, and the trees and hedge behind it.</summary>
    private static void PaintSquare(Brush brush)
    {
        brush.Seeded(6, () => brush.Paving(-10, 36, Cobble, Cobble, Cobble.Behind(Brick[.6f], .25f)));
        brush.Shared(856, 150, () => brush.Tree(856, 10, 320, Evening.Behind(Brick[.6f], .12f), Evening));
        brush.Row(80, 80, x => brush.Bush(x, 16, 60, Evening, Pink));
        // The sheet spans the brush's own frame rather than a fixed width, so it serves the middle
        // and the wings alike. It lies over the paving, except in the ellipses of Swept.
        brush.Seeded(8, () => brush.SnowSheet(new(brush.Frame.Left, 0, brush.Frame.Right, 710), Swept));
        // Painted after the snow, so that the brick rings round the stage stay clear of it.
        brush.Seeded(7, () => brush.Rings(0, Foot + 70, 280, 460, 36, 44, Brick.Behind(Cobble[.8f], .4f), Brick.Behind(Cobble[1], .5f)));
        brush.Wash(0, 270, 460, 240, Warm, .55f);
        brush.Band(380, 704, Evening[0].Opacity(0), Evening[0].Opacity(.45f));
    }

    /// <summary>
    /// Row calls this for each house, with y as the ground line. The walls go on 90 below it, to be
    /// covered by what is painted later. With y -50 and height 120, the walls end between -104 and
    /// -170.
    /// </summary>
    private static void Skyline(Brush brush, float y, float height, SKColor color) => brush.Row(58, 80, x =>
    {
        var width = brush.Between(58, 80);
        var top = y - height * brush.Between(.45f, 1);
        brush.Fill(Paths.Poly(1, x, y + 90, x, top, x + width / 2, top - brush.OneOf(6, 26, 34), x + width, top, x + width,
            y + 90), color, color.Light(.12f));
        // The chimney's foot is 2 above the walls, which is inside even the lowest roof: with a
        // peak of 6, the roof is still 3.8 high at .68 of the width.
        brush.Rect(x + width * .68f, top - 26, 8, 24, 1, color);
        for (var i = 0; i < 6; i++)
        {
            // i % 2 gives the column and i / 2, in whole numbers, the row: i = 3 is the right
            // window of the second row. One colour in three is that of an unlit window.
            brush.Rect(x + width * (.22f + i % 2 * .38f), top + 10 + i / 2 * 24, 9, 13, 3,
                brush.OneOf(Hex("FFE9A8"), Warm, color.Shade(.2f)));
        }
    });

    /// <summary>
    /// Joins the bulbs of all wires into one sequence, so their index, and with it the colour, runs
    /// on from wire to wire. PaintLights and the glows each go through it and get the same points.
    /// </summary>
    private static IEnumerable<SKPoint> BulbPoints((float X, float Y, float ToX, float ToY, float Sag)[] strings) =>
        strings.SelectMany(wire =>
    {
        // About one bulb per 52 of width, rounded down: 860 gives 16. A wire shorter than 52 gets
        // none, and one that runs 52 or more from right to left would make Range throw.
        var count = (int)((wire.ToX - wire.X) / 52);
        // The half step keeps bulbs off the wire's ends. The last term is 0 at both ends and
        // equals Sag in the middle: (-430, -560) to (430, -440) with 90 hangs at -500 + 90 = -410.
        return Enumerable.Range(0, count).Select(i => (i + .5f) / count).Select(share => new SKPoint(
            wire.X + (wire.ToX - wire.X) * share, wire.Y + (wire.ToY - wire.Y) * share + 4 * wire.Sag * share * (1 - share)));
    });

    private static void PaintLights(Brush brush, (float X, float Y, float ToX, float ToY, float Sag)[] strings)
    {
        foreach (var (x, y, toX, toY, sag) in strings)
        {
            using var wire = Paths.Build(path =>
            {
                path.MoveTo(x, y);
                // A quadratic curve goes only half as far as its control point, hence 2 * sag.
                // This gives the same 4 * sag * share * (1 - share) as in BulbPoints, so the bulbs
                // lie on the wire.
                path.QuadTo((x + toX) / 2, (y + toY) / 2 + 2 * sag, toX, toY);
            });
            brush.Line(wire, Hex("54406F"), 2.2f);
            brush.Shape(Paths.Ring(toX, toY, 7, 3), Sun, 1.4f);
            brush.Shape(Paths.Ring(x, y, 7, 3), Sun, 1.4f);
        }
        foreach (var (i, at) in BulbPoints(strings).Index())
        {
            // The socket reaches 7 below the wire and the bulb starts at 13 - 8.5 = 4.5, so the
            // two overlap.
            brush.Rect(at.X - 3, at.Y, 6, 7, 1, Hex("54406F"));
            brush.Oval(at.X, at.Y + 13, 7, 8.5f, Bulbs[i % Bulbs.Length]);
        }
    }

    private static void PaintAudience(Brush brush)
    {
        brush.Pot(-345, 300, 32, Pink, Lilac);
        brush.Pot(350, 250, 34, Coral, Pink);
        PaintHedge(brush);
        brush.Outlined(new(-424, 210, 424, 560), () =>
        {
            brush.Drum(-120, 412, 84, 3, Ramp.Of(Hex("6FBFC0")));
            // The rug is 3 high on a base of 412, so its border lies on the surface at 409.
            brush.Line(Paths.Oval(-120, 409, 70, 26), Cream, 3);
            brush.Pouf(-232, 364, 42, Sun.Mix(Clay, .3f));
            brush.Pouf(-225, 474, 40, Lilac);
            brush.At(42, 300, -5, 1, () => GuitarCase(brush));
        }, hasSnow: false);
        // Within each group y grows, so a nearer jar covers those behind it.
        foreach (var (x, y, size) in new[]
        {
            (-258f, 262f, 1f), (-232, 274, .75f), (244, 258, 1), (272, 270, .8f), (226, 274, .65f),
        })
        {
            brush.At(x, y, 0, size, () => CandleJar(brush));
        }
    }

    /// <summary>
    /// Stands on (0, 0), so callers place and scale it with At. The wash, flame and glow stay out
    /// of the outlined part and get no outline.
    /// </summary>
    private static void CandleJar(Brush brush)
    {
        brush.Wash(0, 0, 60, 23, Warm, .7f);
        brush.Outlined(new(-20, -44, 20, 10), () =>
        {
            brush.Drum(0, 0, 14, 30, new("B98A9A", "FFE0A6", "FFF6DA"));
            // Painted over the glass so that the candle shows through. Its top is at -2 - 13 =
            // -15, where the flame starts.
            brush.Drum(0, -2, 9, 13, new("F0A050", "FFF0C8", "FFFBE0"));
            brush.Line(Paths.Oval(0, -31, 14, 5), White, 2);
            brush.Stroke(White.Opacity(.8f), 2.4f, -9, -24, -9.5f, -14, -9, -5);
        });
        brush.Dab(0, -14, -90, 14, Orange, .8f);
        brush.Dab(0, -15, -90, 9, White, .8f);
        brush.Glow(0, -20, 42, Warm, .55f);
    }

    private static void PaintHedge(Brush brush)
    {
        using var edge = Paths.Curve(false, -1640, 540, -1200, 590, -800, 600, -440, 560, -220, 625, 0, 645, 220, 625, 440, 560, 800, 600,
            1200, 590, 1640, 540);
        // The bushes hang 66 below the edge, so the curve marks the top of the hedge and not its
        // middle.
        Brush.Along(edge, 74, (x, y, _) => brush.Shared(x, 100, () => brush.Bush(x, y + 66, 84, Evening, Pink, Lilac)));
        // The sine moves the lights between 20 above the edge and 4 below it. It looks irregular,
        // yet comes out the same each time, with no random numbers used.
        Brush.Along(edge, 30, (x, y, share) => brush.Put(Cutouts.Light(Warm), x, y - 8 + 12 * MathF.Sin(share * 130), .55f));
    }

    /// <summary>An open case with coins in it; lid and tray meet along a straight hinge.</summary>
    private static void GuitarCase(Brush brush)
    {
        var (leather, lining) = (Ramp.Of(Hex("A83A58")), Hex("F2909A"));
        using var lid = Paths.Poly(9, -68, -10, -74, -50, -20, -54, 4, -38, 72, -36, 72, -10);
        using var tray = Paths.Poly(9, -70, -12, 74, -12, 78, 6, 8, 8, -16, 24, -78, 22);
        using var inside = Paths.Poly(7, -62, -7, 67, -7, 69, 1, 5, 2, -20, 16, -68, 15);
        brush.Fill(lid, leather[.7f], leather[.3f]);
        brush.Fill(Paths.Poly(7, -60, -12, -65, -43, -23, -47, 0, -31, 65, -29, 65, -12), lining, lining.Shade(.35f));
        // The same tray, 7 lower and nearly black; what stays visible under the next fill gives
        // the case its thickness.
        brush.At(0, 7, 0, 1, () => brush.Fill(tray, leather[.1f]));
        brush.Fill(tray, leather[.75f], leather[.45f]);
        brush.Fill(inside, lining.Shade(.6f), lining.Shade(.3f));
        // Covers the seam between the lid, which ends at -10, and the tray, which begins at -12.
        brush.Stroke(leather[0], 2.4f, -68, -11, 0, -11, 72, -11);
        // The clip keeps coins scattered past the rim from lying on the leather.
        brush.Inside(inside, () => brush.Scatter(-32, 5, 32, 8, 14, (x, y) => brush.Shape(Paths.Oval(x, y, 6.5f, 4.2f), Sun, .8f)));
        foreach (var x in new[] { -52, -34 })
            brush.Board(x, 21, 8, 9, Ramp.Of(Sun), 2);
    }

    private static void DrawStage(Brush brush)
    {
        brush.Outlined(new(-300, -350, 300, 200), () =>
        {
            DrawShell(brush);
            // DrawFloor draws a whole oval, whose back half would cover the shell. The clip at -2
            // leaves the front half only.
            brush.Inside(Paths.Rect(-300, -2, 600, 220, 0), () => DrawFloor(brush));
            DrawMicrophone(brush, 80, 108);
            foreach (var side in Paths.Sides)
            {
                brush.Board(side * 212 - 27, -46, 54, 78, new("43395F", "655588", "9A86B4"), 6);
                foreach (var (y, radius) in new[] { (-26, 9), (6, 17) })
                {
                    brush.Shape(Paths.Oval(side * 212, y, radius, radius), Hex("E9CFC0"), 1.4f);
                    brush.Oval(side * 212, y, radius * .4f, radius * .4f, Night);
                }
            }
        });
        // Greenery climbs the left of the arch, from 185 degrees near its side to 257 near the
        // top. The centre (0, -50) and radius 262 are those of the outer arch in DrawShell.
        for (var angle = 185; angle < 262; angle += 9)
        {
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            brush.Clump(262 * cos + brush.Between(-8, 8), -50 + 262 * sin, brush.Between(18, 30),
                Evening.Behind(Ramp.Summer[.6f], .4f), 11);
            brush.Flower(262 * cos + brush.Between(-18, 18), -50 + 262 * sin, 7, Pink);
        }
        brush.Wash(0, 10, 250, 150, Warm, .3f);
    }

    private static void DrawMicrophone(Brush brush, float x, float y)
    {
        var steel = new Ramp("655588", "B9B0D4", "FFFFFF");
        brush.Drum(x, y, 17, 4, steel);
        brush.Turned(Paths.Rect(x - 2, y - 70, 4, 68, 2), steel);
        brush.Turned(Paths.Rect(x - 9, y - 94, 18, 27, 9), steel);
        // Three lines across the head, at 76, 81 and 86 above the foot.
        for (var line = 76; line < 90; line += 5)
            brush.Stroke(steel[0], 1.2f, x - 6, y - line, x + 6, y - line);
    }

    private static void DrawShell(Brush brush)
    {
        // An arch 268 high and 218 to each side has its round part centred at -50, as has the
        // outer one with 312 and 262. The stones below rely on that shared centre.
        using var niche = Brush.Arch(0, 0, 218, 268);
        brush.Bricks(Brush.Arch(0, 0, 262, 312), 36, Brick);
        brush.Bricks(niche, 36, Brick);
        brush.Inside(niche, () =>
        {
            brush.Glow(0, -40, 290, Hex("FFDC90"), .92f);
            // Turns a stroke along the edge of the niche into a shape and fills it softly. The
            // clip drops the outer half, which leaves a shadow inside the edge.
            brush.Soft(Paths.Build(path => brush.Paint(Night, 44).GetFillPath(niche, path)), Brick[0].Opacity(.7f), 12);
            using var cord = Paths.Curve(false, -212, -204, -190, -190, -100, -160, 0, -150, 100, -160, 190, -190, 212, -204);
            brush.Line(cord, Cream.Line(), 2.4f);
            // The flags follow a shorter curve than the cord, which keeps them off its ends. They
            // lean 22 degrees at the left and -22 at the right, along with its sag. The colour
            // index goes from 0 to 11 before % 4.
            Brush.Along(Paths.Curve(false, -190, -190, -100, -160, 0, -150, 100, -160, 190, -190), 35, (x, y, share) =>
                brush.At(x, y, (.5f - share) * 44, 1, () =>
                    brush.Shape(Paths.Poly(2, -15, 0, 15, 0, 0, 32), new[] { Mint, Cream, Rose, Sky }[(int)(share * 11.5f) % 4], 1)));
        });
        // The stones fill radius 216 to 264 and so hide the edges of both arches. 7.5 is exact in
        // a float, so the loop does reach 90 and angle % 15 picks exactly every second stone.
        for (var angle = -90f; angle <= 90; angle += 7.5f)
            brush.At(0, -50, angle, 1, () => brush.Board(-15, -264, 30, 48, Brick.Behind(Cream, angle % 15 == 0 ? .4f : .12f)));
        brush.Shape(Paths.Oval(0, -296, 34, 34), Cream, 2);
        brush.At(0, -296, 0, .5f, () => Icons.Music(brush));
    }

    private static void DrawFloor(Brush brush)
    {
        // The oval reaches 176 and the floor on top only 140, so 36 of brick shows at the front.
        brush.Bricks(Paths.Rect(-276, 0, 552, 44, 0).Op(Paths.Oval(0, 40, 276, 136), SKPathOp.Union), 32, Brick);
        using var top = Paths.Oval(0, 2, 280, 138);
        brush.Inside(top, () =>
        {
            for (var y = -2; y < 140; y += 18)
            {
                // The start moves 16 further left with each row, so the joints don't line up: y 16
                // gives 2, y 34 gives 18, y 52 gives 34. Boards that run over the edge are cut by
                // the clip.
                for (var x = -290 - y * 7 % 110; x < 290; x += 150)
                    brush.Board(x, y, 150, 18, Boards, 0);
            }
        });
        brush.Line(top, Ramp.Sandstone[.6f], 9);
        // Ten lights along the front edge. The last angle, 2.838, lies as far from a half turn as
        // the first does from 0, so the row is even on both sides.
        for (var angle = .3f; angle < 3; angle += .282f)
        {
            var (x, y) = (278 * MathF.Cos(angle), 2 + 138 * MathF.Sin(angle));
            brush.Glow(x, y, 20, White, .6f);
            brush.Shape(Paths.Oval(x, y, 6.5f, 6.5f), Hex("FFF3B8"), .8f);
        }
    }
}
