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
    private static readonly Ramp Bronze = new("5A3A36", "A8703F", "F2C879");

    private static readonly SKPoint Nose = new(-28.2f, -74.4f);

    private static readonly Cutout Statue = new("Dog statue", new(-190, -560, 190, 60), DrawStatue);
    private static readonly Cutout Pigeon = new Cutout("Pigeon", new(-28, -42, 36, 6), brush => brush.Bird(Hex("C5C4E6"))).Outlined();

    public static Place Place => new("DogStatue", Paint, Statue)
    {
        Spots = new Dictionary<string, Spot>
        {
            ["Milo"] = new(-175, 150, Pose.Proud, Facing.Right),
            ["Skipy"] = new(200, 205, Pose.Offer),
            ["Tom"] = new(-175, 385, Pose.Sketch, Facing.Right),
            ["Tabby"] = new(160, 392, Pose.Sun),
        },
        Notice = new(-14, 470),
        Boxes = [new(-160, 478), new(-245, 455), new(235, 482), new(70, 262), new(-235, 235)],
        SunnyGround = new(-424, 100, 424, 560),
        Details =
        [
            new(Cutouts.Glint, -24, -256, Twinkle(2.6f, .2f)) { Size = 1.3f },
            new(Pigeon, 20, -358, Sway(7, 1.9f)),
            new(Pigeon, -25, 232, Sway(14, 1.1f)) { Turn = -14 },
            new(Pigeon, -70, 250, Sway(12, 1.5f, .4f)) { Turn = 10, IsMirrored = true, Size = .9f },
        ],
        Foreground =
        [
            .. Cutouts.Spread(7, new(-420, -520, 200, -100), (x, y, phase) =>
                new(Cutouts.Leaf(Ramp.Maple), x, y, Flutter(170, 680, 13, phase))),
            .. Cutouts.Spread(6, new(-250, -480, 420, 0), (x, y, phase) =>
                new(Cutouts.Leaf(Ramp.Amber), x, y, Flutter(-90, 600, 11, phase))),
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
        brush.At(55, 0, 0, 1, () => PaintLeafPile(brush));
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
        brush.At(-12, -186, 0, 2.15f, () => DrawDog(brush));
    }

    /// <summary>A dog of the rig, cast in bronze; passers-by have rubbed its nose to gold.</summary>
    private static void DrawDog(Brush brush)
    {
        var bounds = new SKRect(-88, -170, 88, 16);
        using var bronze = BronzeFilter();
        using var metal = new SKPaint { ColorFilter = bronze };
        using var sheen = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        using var highlights = HighlightFilter();
        using var polish = new SKPaint { ImageFilter = highlights };
        var dog = new Animal(Breeds.Get("Goldie"), Pose.Sit);
        brush.Canvas.SaveLayer(bounds, null);
        brush.Canvas.SaveLayer(bounds, metal);
        dog.Draw(brush);
        brush.Canvas.Restore();
        brush.Canvas.SaveLayer(bounds, sheen);
        brush.Wash(48, -70, 50, 80, Bronze[0], .45f);
        brush.Wash(24, -2, 56, 16, Hex("4FA892"), .5f);
        brush.Canvas.SaveLayer(bounds, polish);
        dog.Draw(brush);
        brush.Canvas.Restore();
        brush.Glow(Nose.X, Nose.Y, 17, Hex("FFE27A"), .95f);
        brush.Canvas.Restore();
        brush.Canvas.Restore();
        brush.Shape(Paths.Oval(Nose.X, Nose.Y, 6.4f, 5), Sun, .8f);
    }

    /// <summary>A bright edge on the upper left of each part: the light fur, less a shifted copy of itself.</summary>
    private static SKImageFilter HighlightFilter()
    {
        using var lightFur = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, .88f, 0, 0, 0, 0, .55f, 8, 0, 0, 0, -5.4f]);
        using var fur = SKImageFilter.CreateColorFilter(lightFur);
        using var shifted = SKImageFilter.CreateOffset(2.2f, 2.6f, fur);
        return SKImageFilter.CreateBlendMode(SKBlendMode.DstOut, fur, shifted);
    }

    /// <summary>Maps the brightness of the fur to the colours of the metal.</summary>
    private static SKColorFilter BronzeFilter()
    {
        var (dark, light) = (Hex("2E1A1C"), Hex("DB9448"));
        return SKColorFilter.CreateColorMatrix([.. Row(dark.Red, light.Red), .. Row(dark.Green, light.Green),
            .. Row(dark.Blue, light.Blue), 0, 0, 0, 1, 0]);

        static float[] Row(float from, float to) =>
            [(to - from) / 255 * .3f, (to - from) / 255 * .55f, (to - from) / 255 * .15f, 0, from / 255];
    }
}
