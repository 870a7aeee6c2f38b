using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <summary>A bronze dog on a cobbled square, between small shops and red maples.</summary>
internal static class AutumnSquare
{
    private static readonly Ramp Cobble = new("C79A8C", "EBCBAE", "FCEBD0");
    private static readonly Ramp Granite = new("9A84A0", "D9C8CB", "FFF3E6");
    private static readonly Ramp Crimson = new("8F2F4F", "DB4A45", "FF9660");
    private static readonly Ramp Bronze = new("4A3230", "B07A3E", "FFDC92");

    private static readonly SKColor LowSun = Hex("FFEFD8");

    private static readonly Cutout Statue = new("Dog statue", new(-190, -560, 190, 60), DrawStatue);
    private static readonly Cutout Pigeon = new Cutout("Pigeon", new(-28, -42, 36, 6), brush => brush.Bird(Hex("C5C4E6"))).Outlined();

    public static Place Place => new("DogStatue", Paint, Statue)
    {
        Spots = new Dictionary<string, Spot>
        {
            ["Milo"] = new(-175, 150, Pose.Proud, Facing.Right) { Light = LowSun },
            ["Skipy"] = new(200, 205, Pose.Offer) { Light = LowSun, BalloonLean = -30 },
            ["Tom"] = new(-195, 385, Pose.Sketch, Facing.Right) { Light = LowSun },
            ["Tabby"] = new(188, 392, Pose.Sun) { Light = LowSun },
        },
        Notice = new(-18, 470),
        Boxes = [new(-160, 478), new(-245, 455), new(235, 482), new(70, 262), new(-235, 235)],
        SunnyGround = new(-424, 100, 424, 560),
        Details =
        [
            new(Cutouts.Glint, 0, -275, Twinkle(2.6f, .2f)) { Size = 1.3f },
            new(Pigeon, 22, -354, Sway(7, 1.9f)),
            new(Pigeon, -25, 232, Sway(14, 1.1f)) { Turn = -14 },
            new(Pigeon, -70, 250, Sway(12, 1.5f, .4f)) { Turn = 10, IsMirrored = true, Size = .9f },
            .. Cutouts.Spread(7, new(-420, -520, 200, -100), (x, y, phase) =>
                new(Cutouts.Leaf(Ramp.Maple), x, y, Flutter(170, 680, 13, phase))),
            .. Cutouts.Spread(6, new(-250, -480, 420, 0), (x, y, phase) =>
                new(Cutouts.Leaf(Ramp.Amber), x, y, Flutter(-90, 600, 11, phase))),
        ],
        Foreground =
        [
            new(Cutouts.Bough(Ramp.Amber), -450, -640, Sway(1.6f, 5)) { Turn = 12 },
            new(Cutouts.Bough(Crimson), 460, -620, Sway(1.8f, 4.3f, .3f)) { IsMirrored = true, Turn = -14 },
            new(Cutouts.Bough(Crimson), -450, 670, Sway(1.4f, 4.6f, .5f)) { Turn = -24 },
            new(Cutouts.Bough(Ramp.Maple), 460, 680, Sway(1.4f, 5.2f, .7f)) { IsMirrored = true, Turn = 20 },
        ],
    };

    private static void Paint(Brush brush)
    {
        brush.Band(-704, -100, Hex("8FCDEB"), Hex("D8EBE6"), Hex("FFEBC2"), Hex("FFD9A0"));
        brush.Cloud(-20, -350, 340, 2);
        PaintStreet(brush);
        brush.Paving(-132, 34, Cobble, Cobble, Cobble, Cobble.Behind(Rose, .14f), Cobble.Behind(Lilac, .16f));
        brush.Board(-430, -140, 860, 12, Granite);
        brush.Rings(50, 92, 288, 316, 28, 30, new Ramp("A95C58", "DB8A72", "F6B896"));
        brush.Rings(50, 92, 120, 288, 42, 46, Ramp.Sandstone, Ramp.Sandstone, Ramp.Sandstone.Behind(Clay, .22f));
        brush.Dapple(-300, 30, 190, 70, Hex("8A4468").Opacity(.2f));
        brush.Dapple(330, 480, 190, 100, Hex("8A4468").Opacity(.17f));
        Litter(brush, 0, 260, 460, 420, 240);
        brush.Tree(350, -70, 430, Ramp.Amber, Ramp.Bark);
        brush.Tree(-315, -30, 490, Ramp.Maple, Ramp.Bark);
        Litter(brush, -315, -14, 140, 34, 190);
        Litter(brush, 345, -58, 110, 24, 120);
        brush.Lamp(-160, -50, 190, Hex("4F7F80"));
        brush.At(270, -12, 0, .66f, () => brush.Bench(new("2F6F70", "54A39A", "A9DCC4"), new("54486F", "74688F", "A79CC0"), Orange));
        brush.Shadow(110, 100, 200, 52);
        brush.Put(Statue, 50, 92);
        PaintCorners(brush);
        brush.Wash(-260, -200, 520, 620, Hex("FFE2A0"), .2f);
    }

    private static void PaintStreet(Brush brush)
    {
        var glass = Hex("8FB6D9");
        (float Width, int Floors, string Wall, string Roof)[] houses =
        [
            (140, 3, "F9D9A8", "C9665A"), (128, 4, "F7C4B4", "7F8FC4"), (140, 3, "CFE6D2", "D9775C"),
            (150, 2, "FFF0D2", "6FAFA8"), (134, 4, "D9CDF0", "C9665A"), (170, 3, "FBD9A0", "8F7FB8"),
        ];
        brush.Woods(62, Ramp.Amber.Behind(Cream, .45f), -430, -300, 0, -290, 430, -310);
        var x = -430f;
        foreach (var (width, floors, wall, roof) in houses)
        {
            brush.House(x, -138, width, floors, Hex(wall), Hex(roof), glass);
            x += width;
        }
        brush.Band(-560, -138, Cream.Opacity(0), Hex("FFE6BE").Opacity(.3f));
    }

    private static void PaintCorners(Brush brush)
    {
        brush.At(83, 0, 0, 1, () => PaintLeafPile(brush));
        brush.Pot(-325, 270, 34, Sun, Orange);
        brush.Pot(345, 240, 32, Rose, Lilac);
        brush.Outlined(new(-424, 150, 424, 470), () =>
        {
            Pumpkin(brush, -322, 322, 32, Orange);
            Pumpkin(brush, -278, 338, 20, Cream);
            Pumpkin(brush, 300, 258, 22, Orange);
        });
    }

    private static void PaintLeafPile(Brush brush)
    {
        brush.Shadow(135, 408, 125, 24);
        brush.Fill(Paths.Blob(5, 408, 50, 365, 120, 346, 195, 365, 238, 408, 120, 428), Ramp.Maple[.2f]);
        Litter(brush, 120, 394, 120, 42, 300);
        Litter(brush, 120, 410, 150, 56, 70);
    }

    private static void Litter(Brush brush, float x, float y, float rx, float ry, int count) =>
        brush.Scatter(x, y, rx, ry, count, (lx, ly) =>
        brush.At(lx, ly, 0, 1, .7f, () => brush.Leaf(
            0, 0, brush.Between(0, 360), 17 + ly * .014f, brush.OneOf(Ramp.Maple, Ramp.Amber, Ramp.Amber, Crimson),
                brush.Between(.45f, .75f), 1.2f)));

    private static void Pumpkin(Brush brush, float x, float y, float radius, SKColor color)
    {
        foreach (var rib in new[] { -.55f, .55f, -.26f, .26f, 0 })
            brush.Shape(Paths.Oval(x + rib * radius, y - radius * .7f, radius * .48f, radius * .74f), color, .8f);
        brush.Stroke(Pine, radius * .2f, x, y - radius * 1.36f, x + 1, y - radius * 1.6f, x + radius * .2f, y - radius * 1.7f);
    }

    private static void DrawStatue(Brush brush)
    {
        brush.Outlined(new(-170, -230, 170, 60), () =>
        {
            brush.Drum(0, 0, 138, 18, Granite);
            brush.Drum(0, -18, 114, 18, Granite);
            brush.Drum(0, -36, 88, 16, Granite, 82);
            brush.Drum(0, -52, 74, 112, Granite);
            brush.Drum(0, -160, 80, 16, Granite, 96);
            brush.Drum(0, -176, 96, 10, Granite);
            brush.Panel(-44, -106, 80, 54, 8, Bronze[.72f], 1.6f);
            brush.At(-4, -79, 0, .42f, () => Icons.Paw(brush, Bronze[.25f]));
        });
        foreach (var (x, y, color) in new[] { (-108f, 4f, Sun), (-58, 26, Coral), (62, 26, White), (110, 4, Orange) })
            brush.Pot(x, y, 15, color);
        brush.At(-2, -184, 0, 1, () => DrawDog(brush));
    }

    /// <summary>A sitting dog, 265 high; passers-by have rubbed its nose to gold.</summary>
    private static void DrawDog(Brush brush)
    {
        brush.Soft(Paths.Oval(30, -2, 92, 17), Hex("4A3358").Opacity(.5f), 4);
        Cast(brush, Paths.Blob(62, -12, 104, -14, 126, -46, 120, -100, 142, -136, 160, -84, 150, -30, 116, 2, 74, 4));
        Cast(brush, Paths.Blob(-44, -150, -66, -100, -60, -50, -30, -10, 40, -4, 82, -12, 90, -50, 66, -100, 40, -150));
        Patina(brush, 36, -78, 14, -50, 14, -20, 40, -14);
        Cast(brush, Paths.Blob(70, -82, 28, -72, 14, -34, 34, -8, 76, -8, 94, -40));
        Cast(brush, Paths.Blob(0, -12, 16, -25, 48, -22, 60, -6, 40, 3, 8, 3));
        Patina(brush, 8, -70, 6, -30, 6, -4);
        foreach (var x in new[] { -14, -50 })
        {
            Cast(brush, Paths.Blob(
                x - 17, -96, x - 17, -40, x - 22, -14, x - 18, 3, x, 6, x + 18, 3, x + 18, -16, x + 15, -40, x + 18, -96));
            foreach (var toe in new[] { -6, 6 })
                brush.Stroke(Bronze[0], 1.8f, x + toe, -5, x + toe - 1, 4);
        }
        Patina(brush, -60, -84, -32, -56, 0, -76);
        Cast(brush, Paths.Blob(-68, -134, -72, -100, -54, -74, -34, -62, -12, -74, 12, -100, 16, -134));
        Sheen(brush, -46, -98, 13, 20, -16);
        Sheen(brush, 44, -58, 20, 10, -36);
        Sheen(brush, 140, -106, 6, 17, 12);
        DrawHead(brush);
    }

    private static void DrawHead(Brush brush)
    {
        Patina(brush, -62, -124, -26, -113, 10, -126);
        Cast(brush, Paths.Blob(-24, -262, -66, -248, -92, -208, -92, -166, -66, -134, -22, -122, 24, -132, 52, -164, 50, -212, 20, -250));
        Sheen(brush, -46, -234, 30, 13, -24);
        Cast(brush, Paths.Blob(-40, -184, -66, -176, -76, -154, -62, -136, -38, -130, -14, -137, -2, -156, -14, -177));
        brush.Stroke(Bronze[0], 3, -40, -162, -41, -150, -56, -145, -62, -151);
        brush.Stroke(Bronze[0], 3, -41, -150, -28, -143, -18, -150);
        foreach (var (x, y) in new[] { (-64f, -197f), (-4, -198) })
        {
            using var socket = Paths.Oval(x, y, 11, 14);
            brush.Fill(socket, Bronze[0], Bronze[.2f]);
            brush.Fill(Paths.Oval(x + .5f, y + 2.5f, 8.5f, 10), Bronze[.66f], Bronze[.3f], 60);
            brush.Stroke(Bronze[.12f], 3.4f, x - 11, y - 22, x, y - 27, x + 11, y - 23);
        }
        Patina(brush, -84, -140, -78, -180, -66, -226);
        Patina(brush, 46, -140, 39, -184, 14, -228);
        Cast(brush, Paths.Blob(-74, -246, -98, -232, -116, -186, -114, -142, -96, -126, -82, -148, -82, -196, -62, -230));
        Cast(brush, Paths.Blob(22, -252, 52, -240, 78, -196, 88, -146, 72, -122, 50, -136, 42, -186, 10, -232));
        Sheen(brush, -100, -184, 6, 24, 8);
        Sheen(brush, 52, -208, 7, 22, -24);
        brush.Glow(-42, -176, 26, Hex("FFE27A"), .7f);
        brush.Shape(Paths.Blob(-58, -180, -42, -187, -26, -180, -34, -167, -42, -163, -50, -167), Sun, 1.4f);
        brush.Oval(-48, -180, 5, 2.6f, White);
    }

    /// <summary>A rounded piece of the statue in three tones, lit from the upper left.</summary>
    private static void Cast(Brush brush, SKPath part)
    {
        using var lit = new SKPath(part);
        lit.Transform(SKMatrix.CreateTranslation(-7, -8));
        brush.Fill(part, Bronze[.76f], Bronze[.36f], 62);
        brush.Inside(part, () => brush.Soft(part.Op(lit, SKPathOp.Difference), Bronze[.06f].Opacity(.85f), 3));
        brush.Line(part, Bronze[0].Shade(.3f), 2.2f);
    }

    private static void Sheen(Brush brush, float x, float y, float rx, float ry, float degrees) => brush.At(x, y, degrees, 1, () =>
    {
        brush.Soft(Paths.Oval(0, 0, rx * 1.15f, ry * 1.15f), Bronze[.95f].Opacity(.8f), 4);
        brush.Soft(Paths.Oval(0, 0, rx * .55f, ry * .5f), Cream.Opacity(.75f), 2.5f);
    });

    /// <summary>Verdigris in a crease.</summary>
    private static void Patina(Brush brush, params float[] xy) =>
        brush.Soft(Brush.Tapered(9, 5, xy), Hex("5FB8A0").Opacity(.75f), 2.5f);
}
