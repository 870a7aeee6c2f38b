/*
 * Paints a town square around a bronze dog and describes it as a Place: who stands where, what
 * moves and what answers a click. Paint works from far to near, with street, ground, statue and
 * corners in turn, so later layers cover earlier ones. Positions are plain numbers with y growing
 * downwards, and things that belong together, such as the statue, its rings of paving and the
 * pigeon on its head, hold matching numbers and have to be moved together. The brush knows whether
 * it is winter, when fallen leaves vanish, pumpkins turn into baubles and the leaf heap becomes a
 * blanket.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <summary>A bronze dog on a cobbled square, between small shops and red maples.</summary>
internal static partial class AutumnSquare
{
    /// <summary>
    /// The ramps here list their colours from dark to light and are read with a number from 0 to 1:
    /// Cast takes Bronze[1] for the lit face and Bronze[0] for the deepest shade.
    /// </summary>
    private static readonly Ramp Cobble = new("C79A8C", "EBCBAE", "FCEBD0");
    private static readonly Ramp Granite = new("9A84A0", "D9C8CB", "FFF3E6");
    private static readonly Ramp Crimson = new("8F2F4F", "DB4A45", "FF9660");

    private static readonly Ramp Bronze = new("8E5C48", "BE804C", "EDB878");
    /// <summary>
    /// Shared by the outlines, the engraved lines and the eyes of the dog.
    /// </summary>
    private static readonly SKColor BronzeLine = Hex("74493C");

    /// <summary>Where somebody has cleared the paving of snow.</summary>
    private static readonly (float X, float Y, float Rx, float Ry)[] Swept =
    [
        (20, 290, 130, 90), (0, 400, 270, 66), (10, 590, 140, 150), (-380, 180, 130, 42), (-640, 200, 250, 74), (-1020, 280, 210, 56),
        (430, 190, 140, 44), (660, 220, 260, 66), (1040, 260, 200, 46),
    ];

    /// <summary>In winter, baubles lie in place of the pumpkins.</summary>
    private static readonly Dictionary<SKColor, SKColor> BaubleColors = new() { [Cream] = Sky, [Clay] = Pine, [Orange] = Red };

    /// <summary>
    /// Given to the four characters in Spots, so that they stand in the same light.
    /// </summary>
    private static readonly SKColor LowSun = Hex("FFEFD8");

    /// <summary>
    /// Houses from left to right. X is the left edge, and a house starts where its neighbour ends:
    /// -1700 + 150 = -1550. Two gaps break the row, from -680 to -570 and from 856 to 1136.
    /// Changing one width means shifting the neighbours, or the row overlaps or opens up.
    /// </summary>
    private static readonly (float X, float Width, int Floors, string Wall, string Roof)[] Street =
    [
        (-1700, 150, 4, "F9D9A8", "8F7FB8"), (-1550, 150, 3, "CFE6D2", "C9665A"), (-1400, 150, 2, "F7C4B4", "6FAFA8"),
        (-1250, 150, 4, "FFF0D2", "D9775C"), (-1100, 140, 3, "D9CDF0", "7F8FC4"), (-960, 140, 2, "FBD9A0", "6FAFA8"),
        (-820, 140, 4, "CFE6D2", "C9665A"), (-570, 140, 2, "F7C4B4", "8F7FB8"),
        (-430, 140, 3, "F9D9A8", "C9665A"), (-290, 128, 4, "F7C4B4", "7F8FC4"), (-162, 140, 3, "CFE6D2", "D9775C"),
        (-22, 150, 2, "FFF0D2", "6FAFA8"), (128, 134, 4, "D9CDF0", "C9665A"), (262, 170, 3, "FBD9A0", "8F7FB8"),
        (432, 146, 2, "CFE6D2", "C9665A"), (578, 138, 4, "FFF0D2", "7F8FC4"), (716, 140, 3, "F7C4B4", "6FAFA8"),
        (1136, 140, 3, "D9CDF0", "D9775C"), (1276, 150, 4, "F9D9A8", "C9665A"), (1426, 160, 2, "CFE6D2", "7F8FC4"),
        (1586, 150, 3, "FBD9A0", "6FAFA8"),
    ];

    /// <summary>
    /// The origin lies on the ground in the middle of the plinth, so the statue reaches up into
    /// negative y. Paint and the Painted list both place it at (50, 92); the two have to agree, or
    /// the clickable statue would part from the painted one.
    /// </summary>
    private static readonly Cutout Statue = new("Dog statue", new(-190, -560, 190, 60), DrawStatue);
    private static readonly Cutout Pigeon = new Cutout("Pigeon", new(-28, -42, 36, 6), brush => brush.Bird(Hex("C5C4E6"))) { Reaction = Reaction.Flutter }.Outlined();

    /// <summary>
    /// An expression body, so each read builds a new Place with new lists of details; a caller that
    /// wants to keep one has to hold on to it.
    /// </summary>
    public static Place Place => new("DogStatue", Paint, Statue)
    {
        Spots = new Dictionary<string, Spot>
        {
            ["Milo"] = new(-175, 150, Pose.Proud, Facing.Right) { Light = LowSun },
            ["Skipy"] = new(200, 205, Pose.Offer) { Light = LowSun, BalloonLean = -30, Side = new(640, 300) },
            ["Tom"] = new(-195, 385, Pose.Sketch, Facing.Right) { Light = LowSun, BalloonLean = -30, Side = new(-730, 425) },
            ["Tabby"] = new(188, 392, Pose.Sun) { Light = LowSun },
        },
        Notice = new(-45, 450),
        WideNotice = new(448, 480),
        Boxes = [new(-50, 192), new(60, 208), new(112, 328), new(256, 334), new(-235, 235)],
        SunnyGround = new(-424, 100, 424, 560),
        Side = PaintSide,
        SideDetails = [.. DetailsOfSides()],
        SideForeground = [.. ForegroundOfSides()],
        Painted =
        [
            new(Statue with { Reaction = Reaction.Swell, ClickBounds = new(-110, -450, 150, 20) }, 50, 92)
            {
                // These positions count from the square's origin, not the statue's. The dog's own
                // origin falls at (50 - 2, 92 - 184) = (48, -92), so the top of its head at (-24,
                // -262) comes to (24, -354), where the pigeon stands, and the highlight on its
                // nose at (-50, -182) comes to (-2, -274), where the glint sits.
                Carried = [new(Cutouts.Glint, 0, -275, Twinkle(2.6f, .2f)) { Size = 1.3f }, new(Pigeon, 22, -354, Sway(7, 1.9f))],
            },
            new(Clock, Tower.X, Tower.Y - ClockHeight),
        ],
        Snowmen = [(-560, 470, 1.15f, Hex("4E9C98"))],
        Details =
        [
            new(Pigeon, -25, 232, Sway(14, 1.1f)) { Turn = -14 },
            new(Pigeon, -70, 250, Sway(12, 1.5f, .4f)) { Turn = 10, IsMirrored = true, Size = .9f },
            .. Cutouts.Spread(7, new(-420, -520, 200, -100), (x, y, phase) =>
                new(Cutouts.Leaf(Ramp.Maple), x, y, Flutter(170, 680, 13, phase))),
            .. Cutouts.Spread(6, new(-250, -480, 420, 0), (x, y, phase) =>
                new(Cutouts.Leaf(Ramp.Amber), x, y, Flutter(-90, 600, 11, phase))),
        ],
        Foreground =
        [
            new(Cutouts.Bough(Ramp.Amber), -450, -640, Sway(1.6f, 5)) { Turn = 12, IsNarrowOnly = true },
            new(Cutouts.Bough(Crimson), 460, -620, Sway(1.8f, 4.3f, .3f)) { IsMirrored = true, Turn = -14, IsNarrowOnly = true },
            new(Cutouts.Bough(Crimson), -450, 670, Sway(1.4f, 4.6f, .5f)) { Turn = -24, IsNarrowOnly = true },
            new(Cutouts.Bough(Ramp.Maple), 460, 680, Sway(1.4f, 5.2f, .7f)) { IsMirrored = true, Turn = 20, IsNarrowOnly = true },
        ],
    };

    /// <summary>
    /// The order is the depth of the picture: the shadow has to come before the statue that stands
    /// on it, and the wash comes last so that its warm tint falls on statue and corners too.
    /// </summary>
    private static void Paint(Brush brush)
    {
        PaintStreet(brush);
        PaintGround(brush);
        brush.Lamp(-160, -50, 190, Hex("4F7F80"));
        brush.At(270, -12, 0, .66f, () => brush.Bench(new("2F6F70", "54A39A", "A9DCC4"), new("54486F", "74688F", "A79CC0"), Orange));
        brush.Shadow(110, 100, 200, 52);
        brush.Put(Statue, 50, 92);
        PaintCorners(brush);
        brush.Wash(-260, -200, 520, 620, Hex("FFE2A0"), .2f);
    }

    private static void PaintStreet(Brush brush)
    {
        brush.Sky(-704, -100, Hex("8FCDEB"), Hex("D8EBE6"), Hex("FFEBC2"), Hex("FFD9A0"));
        brush.Cloud(-20, -350, 340, 2);
        brush.Cloud(-800, -380, 460, 1);
        brush.Cloud(860, -390, 480, 0);
        brush.Cloud(-1330, -410, 520, 0);
        brush.Cloud(1400, -420, 520, 1);
        // Woods come after the clouds and before the houses, so that roofs hide the foot of the
        // trees. The numbers after the ramp are pairs of x and y along the row.
        brush.Seeded(1, () => brush.Woods(62, Ramp.Amber.Behind(Cream, .45f), -1640, -330, -1100, -290, -430, -300, 0, -290, 430, -310,
            900, -300, 1640, -330));
        // Houses stand on y = -138, a little below the edge where the granite kerb of PaintGround
        // begins, so the kerb covers their feet.
        foreach (var (x, width, floors, wall, roof) in Street)
            brush.Shared(x, width + 10, () => brush.House(x, -138, width, floors, Hex(wall), Hex(roof), Hex("8FB6D9")));
        brush.Band(-560, -138, Cream.Opacity(0), Hex("FFE6BE").Opacity(.3f));
    }

    /// <summary>The paving and what stands or lies on it where backdrop and sides meet.</summary>
    private static void PaintGround(Brush brush) => brush.Seeded(2, () =>
    {
        // The paving starts at -132 and the houses end at -138. The board painted next spans -140
        // to -128 and hides that seam, so it has to follow the paving.
        brush.Paving(-132, 34, Cobble, Cobble, Cobble, Cobble.Behind(Rose, .14f), Cobble.Behind(Lilac, .16f));
        brush.Board(-1640, -140, 3280, 12, Granite);
        // Both rings are centred on the statue at (50, 92) and meet at radius 288: this one runs
        // from there out to 316, the next one from 120 up to it.
        brush.Rings(50, 92, 288, 316, 28, 30, new Ramp("A95C58", "DB8A72", "F6B896"));
        brush.Rings(50, 92, 120, 288, 42, 46, Ramp.Sandstone, Ramp.Sandstone, Ramp.Sandstone.Behind(Clay, .22f));
        // The ellipses are left free of snow. The first, 330 wide to either side, clears the whole
        // outer ring of 316; the rest come from Swept.
        brush.SnowSheet(new(brush.Frame.Left, -140, brush.Frame.Right, 710), [(50, 92, 330, 128), .. Swept]);
        for (var x = -1500; x < Place.Reach; x += 230)
            brush.LightOnSnow(x, -98, 150);
        brush.SnowBank(Paths.Curve(false, -Place.Reach, -132, 0, -132, Place.Reach, -132), 15);
        brush.Dapple(-300, 30, 190, 70, Hex("8A4468").Opacity(.2f));
        Litter(brush, 0, 260, 460, 420, 90);
        // The f on the first pair makes the whole array one of floats; the other pairs are
        // converted to match.
        foreach (var (x, y) in new[] { (-330f, 478f), (-210, 190), (290, 210), (400, 560) })
            Litter(brush, x, y, 92, 20, 55);
        // The trees are painted over the scattered leaves, and the two calls to Litter after them
        // strew more around the trunks, so that leaves also lie in front of the bark.
        brush.Tree(350, -70, 430, Ramp.Amber, Ramp.Bark);
        brush.Tree(-315, -30, 490, Ramp.Maple, Ramp.Bark);
        Litter(brush, -315, -14, 140, 34, 190);
        Litter(brush, 345, -58, 110, 24, 120);
        if (brush.IsWinter)
            PaintTreeLights(brush);
    });

    /// <summary>In the two trees of the middle.</summary>
    private static void PaintTreeLights(Brush brush)
    {
        // The x values are those of the two trees in PaintGround. The size follows their heights:
        // 430 / 490 is about .88.
        foreach (var (x, y, size) in new[] { (-315f, -350f, 1f), (350, -350, .88f) })
        {
            for (var row = 0; row < 4; row++)
            {
                // Rows are 62 apart and start 96 above the given y. For the left tree that gives
                // -446, -384, -322 and -260.
                var top = y - 96 * size + row * 62 * size;
                // Half the width of the crown at each row, widest at the third. The table is read
                // by row, so it needs as many entries as the loop has turns.
                var half = size * new[] { 96, 156, 172, 120 }[row];
                brush.FairyLights(34, x - half, top - 14, x - half * .3f, top + 24, x + half * .4f, top + 20, x + half, top - 22);
            }
        }
    }

    private static void PaintCorners(Brush brush)
    {
        // Shifted by 83, the heap's middle at 120 comes to 203 and the winter blanket's 108 to
        // 191, both close to Tabby's spot at (188, 392).
        brush.At(83, 0, 0, 1, () => PaintLeafPile(brush));
        brush.Pot(-325, 270, 34, Sun, Orange);
        brush.Pot(345, 240, 32, Rose, Lilac);
        // The three share one outline, and the small pumpkin follows the large one beside it
        // because it lies nearer and overlaps it.
        brush.Outlined(new(-424, 150, 424, 470), () =>
        {
            Pumpkin(brush, -266, 300, 30, Orange);
            Pumpkin(brush, -232, 318, 19, Cream);
            Pumpkin(brush, 300, 258, 22, Orange);
        });
    }

    /// <summary>In winter there is a warm blanket in its place.</summary>
    private static void PaintLeafPile(Brush brush)
    {
        if (brush.IsWinter)
        {
            brush.Blanket(108, 400, 132, Red);
            return;
        }
        brush.Shadow(135, 408, 125, 24);
        // A dark shape first, so that gaps between the 300 leaves look like depth. The last, wider
        // scatter of 70 breaks up the smooth rim.
        brush.Fill(Paths.Blob(5, 408, 50, 365, 120, 346, 195, 365, 238, 408, 120, 428), Ramp.Maple[.2f]);
        Litter(brush, 120, 394, 120, 42, 300);
        Litter(brush, 120, 410, 150, 56, 70);
    }

    /// <summary>
    /// In winter the count becomes 0, so callers need not ask for the season themselves. Leaves
    /// grow towards the viewer: 12 + 400 * .025 = 22 near the front, and never under 9, a floor
    /// that takes hold above y = -120. The .7 flattens them onto the ground, and Amber is listed
    /// twice to turn up more often.
    /// </summary>
    private static void Litter(Brush brush, float x, float y, float rx, float ry, int count) =>
        brush.Scatter(x, y, rx, ry, brush.IsWinter ? 0 : count, (lx, ly) =>
        brush.At(lx, ly, 0, 1, .7f, () => brush.Leaf(
            0, 0, brush.Between(0, 360), MathF.Max(9, 12 + ly * .025f), brush.OneOf(Ramp.Maple, Ramp.Amber, Ramp.Amber, Crimson),
                brush.Between(.45f, .75f), 1.2f)));

    /// <summary>A pumpkin; in winter a bauble.</summary>
    private static void Pumpkin(Brush brush, float x, float y, float radius, SKColor color)
    {
        if (brush.IsWinter)
        {
            // A colour without an entry keeps its own, so a new pumpkin colour needs no change
            // here.
            var paint = BaubleColors.GetValueOrDefault(color, color);
            // With radius 30 at y = 300 the ball is centred on 276 with a radius of 25.5, so it
            // rests at about 301.5, level with the pumpkin it replaces.
            brush.Fill(Paths.Oval(x, y - radius * .8f, radius * .85f, radius * .85f), new(x - radius * .3f, y - radius * 1.1f), radius * 1.4f,
                paint.Light(.6f), paint, paint.Shade(.4f));
            brush.Oval(x - radius * .3f, y - radius * 1.15f, radius * .2f, radius * .14f, White);
            brush.Panel(x - radius * .17f, y - radius * 1.8f, radius * .34f, radius * .24f, 2, Sun, 1);
            return;
        }
        // Outer ribs come first and the middle one last, so that each inner rib overlaps its outer
        // neighbours.
        foreach (var rib in new[] { -.55f, .55f, -.26f, .26f, 0 })
            brush.Shape(Paths.Oval(x + rib * radius, y - radius * .7f, radius * .48f, radius * .74f), color, .8f);
        brush.Stroke(Pine, radius * .2f, x, y - radius * 1.36f, x + 1, y - radius * 1.6f, x + radius * .2f, y - radius * 1.7f);
    }

    private static void DrawStatue(Brush brush)
    {
        brush.Outlined(new(-170, -230, 170, 60), () =>
        {
            // The drums are stacked from the ground up, each starting at or just below the top of
            // the last: 0, -18, -36 and -52, then -160 and -176. The top lies at -186, and the dog
            // is set down at -184 so that no gap shows. A changed height has to be carried on
            // upwards.
            brush.Drum(0, 0, 138, 18, Granite);
            brush.Drum(0, -18, 114, 18, Granite);
            brush.Drum(0, -36, 88, 16, Granite, 82);
            brush.Drum(0, -52, 74, 112, Granite);
            brush.Drum(0, -160, 80, 16, Granite, 96);
            brush.Drum(0, -176, 96, 10, Granite);
            brush.Panel(-44, -106, 80, 54, 8, Bronze[.9f], 1.6f);
            brush.At(-4, -79, 0, .42f, () => Icons.Paw(brush, Bronze[.1f]));
        });
        foreach (var (x, y, color) in new[] { (-108f, 4f, Sun), (-58, 26, Coral), (62, 26, White), (110, 4, Orange) })
            brush.Pot(x, y, 15, color);
        // The bounds hold the whole dog, from the ear at -122 to the tail at 180 and up to -262 at
        // the head.
        brush.At(-2, -184, 0, 1, () => brush.Snowy(new(-130, -275, 195, 8), () => DrawDog(brush)));
    }

    /// <summary>A sitting dog, 265 high; passers-by have rubbed its nose to gold.</summary>
    private static void DrawDog(Brush brush)
    {
        // From here on the parts go from back to front: tail, body, haunch, hind paw, forelegs,
        // chest and finally the head, each covering the joint of the one before.
        brush.Soft(Paths.Oval(26, -1, 88, 12), Hex("4A3358").Opacity(.5f), 2);
        DrawTail(brush);
        Cast(brush, Paths.Blob(-44, -150, -66, -100, -60, -50, -30, -10, 40, -4, 82, -12, 90, -50, 66, -100, 40, -150));
        Cast(brush, Paths.Blob(70, -82, 28, -72, 14, -34, 34, -8, 76, -8, 94, -40));
        Cast(brush, Paths.Blob(0, -12, 16, -25, 48, -22, 60, -6, 40, 3, 8, 3));
        // The leg at -14 comes first, since the one at -50 stands in front: they overlap between
        // -36 and -32.
        foreach (var x in new[] { -14, -50 })
        {
            Cast(brush, Paths.Blob(
                x - 17, -96, x - 17, -40, x - 22, -14, x - 18, 3, x, 6, x + 18, 3, x + 18, -16, x + 15, -40, x + 18, -96));
            foreach (var toe in new[] { -6, 6 })
                Engrave(brush, x + toe, -9, x + toe - 1, 4);
        }
        // The leading 9 is no coordinate; the pairs start after it. The ragged fur hides the upper
        // ends of the forelegs at -96, so it has to follow them.
        Cast(brush, Paths.Poly(9, -70, -140, -76, -102, -60, -96, -54, -72, -38, -80, -30, -52, -14, -76, 0, -70, 4, -94, 14, -100, 18, -140));
        Gleam(brush, 40, -70, 50, -76, 62, -76);
        Engrave(brush, -44, -106, -40, -94, -34, -88);
        Engrave(brush, -16, -104, -14, -94, -9, -88);
        DrawHead(brush);
    }

    /// <summary>A raised plume, curled at its tip, with three soft notches in its outer edge.</summary>
    private static void DrawTail(Brush brush)
    {
        Cast(brush, Paths.Blob(
            48, -6, 92, -4, 126, -14, 146, -34, 148, -46, 164, -58, 174, -82, 170, -98, 180, -116, 180, -142, 168, -154, 166, -174, 148, -192,
            124, -194, 108, -180, 112, -166, 124, -158, 126, -138, 112, -104, 88, -70, 60, -48));
        // The three lines begin at the notches of the outline above, (148, -46), (170, -98) and
        // (168, -154). When a notch moves, its line has to move along.
        Engrave(brush, 148, -46, 132, -44, 116, -34);
        Engrave(brush, 170, -98, 154, -90, 138, -72);
        Engrave(brush, 168, -154, 156, -140, 148, -120);
    }

    private static void DrawHead(Brush brush)
    {
        Cast(brush, Paths.Blob(-24, -262, -66, -248, -92, -208, -92, -166, -66, -134, -22, -122, 24, -132, 52, -164, 50, -212, 20, -250));
        Cast(brush, Paths.Blob(-40, -184, -66, -176, -76, -154, -62, -136, -38, -130, -14, -137, -2, -156, -14, -177));
        // Two strokes that meet at (-41, -150) to form the mouth, under the nose that is painted
        // later.
        Engrave(brush, -40, -162, -41, -150, -56, -145, -62, -151);
        Engrave(brush, -41, -150, -28, -143, -18, -150);
        foreach (var (x, y) in new[] { (-64f, -197f), (-4, -198) })
        {
            brush.Fill(Paths.Oval(x, y, 10, 13), BronzeLine);
            brush.Fill(Paths.Oval(x - 3, y - 4, 3.2f, 3.8f), Bronze[1].Light(.5f));
            brush.Stroke(BronzeLine, 3, x - 8, y - 23, x, y - 25, x + 8, y - 23);
        }
        // The ears follow the skull and eyes because they hang in front of the head; their
        // engraved folds in turn need the ears beneath them.
        Cast(brush, Paths.Poly(
            9, -62, -250, -92, -240, -114, -204, -122, -158, -112, -136, -108, -146, -98, -118, -90, -136, -80, -128, -80, -170, -74, -206, -56,
            -234));
        Cast(brush, Paths.Poly(
            9, 12, -254, 46, -246, 72, -212, 90, -164, 84, -138, 76, -150, 68, -118, 58, -138, 46, -128, 46, -168, 36, -206, 6, -234));
        Gleam(brush, -46, -240, -30, -250, -10, -250);
        Gleam(brush, -104, -206, -98, -222, -88, -232);
        Engrave(brush, -94, -200, -102, -176, -100, -152);
        Engrave(brush, 58, -200, 67, -176, 66, -152);
        brush.Glow(-42, -172, 34, Hex("FFD75E"), .5f);
        brush.Shape(Paths.Blob(-61, -181, -42, -190, -23, -181, -32, -166, -42, -161, -52, -166), Hex("FFC93C"), 1.8f);
        brush.At(-50, -182, -12, 1, () => brush.Oval(0, 0, 6, 3, SKColors.White));
    }

    /// <summary>A piece of the statue in three tones, lit from the upper left.</summary>
    private static void Cast(Brush brush, SKPath part)
    {
        // The width of the shading is a fifth of the shorter side, so small parts get thin
        // shadows. A part of 80 by 50 gets 10: the middle tone is found by a shift of 10 left and
        // 11 up, the dark one by 4 and 4.4.
        var depth = MathF.Min(part.Bounds.Width, part.Bounds.Height) * .2f;
        brush.Fill(part, Bronze[1], Bronze[.8f], 60);
        brush.Inside(part, () =>
        {
            brush.Fill(LowerRight(depth), Bronze[.5f]);
            // The narrower dark edge goes on top of the middle tone; the other way round it would
            // vanish.
            brush.Fill(LowerRight(depth * .4f), Bronze[0]);
        });
        brush.Line(part, BronzeLine, 2);

        // Takes the part minus a copy of itself moved up and to the left, which leaves a crescent
        // along the lower right edge.
        SKPath LowerRight(float distance)
        {
            // A copy, because Transform changes a path in place and the part is still needed for
            // the second crescent and for the outline.
            using var lit = new SKPath(part);
            lit.Transform(SKMatrix.CreateTranslation(-distance, -distance * 1.1f));
            return part.Op(lit, SKPathOp.Difference);
        }
    }

    private static void Gleam(Brush brush, params float[] xy) => brush.Stroke(Hex("F3D9A0"), 5, xy);

    /// <summary>
    /// Takes pairs of x and y. The line narrows from 3 to .8, so the first point is the deep end of
    /// the groove.
    /// </summary>
    private static void Engrave(Brush brush, params float[] xy) => brush.Fill(Brush.Tapered(3, .8f, xy), BronzeLine);
}
