/*
 * Draws a hilltop scene and describes it to the game as a Place. Paint makes the still picture
 * from back to front: sky, valley and hill first, then trail, fence, trunk, plants and bench, so
 * the order of its calls decides what covers what. Parts that move, such as the treetop, the sails
 * and the pinwheel, are Cutouts that Place lists as details at fixed points, and those points have
 * to agree with the still picture. A few steps ask the brush whether it is winter and draw
 * something else.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <summary>A bench under a leaning tree on a windy hilltop, high above the fields.</summary>
internal static partial class BenchHill
{
    private const float FieldFrost = .95f;

    private static readonly SKColor Haze = Hex("CDEBF2");

    private static readonly Cutout Trunk = new Cutout("Leaning trunk", new(-90, -440, 290, 30), DrawTrunk).Outlined();
    private static readonly Cutout Bench = new("Hill bench", new(-160, -160, 160, 30), brush =>
        brush.Bench(new("D2564F", "FB8672", "FFC8A8"), new("C9B8C4", "FFF3E4", "FFFFFF"), Sun));

    /// <summary>
    /// Kept apart from the trunk so that it can sway by itself. Paint puts the trunk's foot at
    /// (-210, 122) and Place puts this at (-110, -230), 100 to the right and 352 up, where it hides
    /// the ends of the limbs.
    /// </summary>
    private static readonly Cutout Treetop = new Cutout("Leaning treetop", new(-250, -270, 360, 110), DrawTreetop) { Reaction = Reaction.Swell }.Outlined();
    internal static readonly Cutout Sails = new("Windmill sails", new(-56, -56, 56, 56), DrawSails) { Reaction = Reaction.Spin };
    private static readonly Cutout Pinwheel = new Cutout("Pinwheel", new(-30, -30, 30, 30), DrawPinwheel) { Reaction = Reaction.Spin }.Outlined();

    private static readonly Cutout Wind = new("Wind", new(-130, -56, 110, 30), brush =>
    {
        Breath(4.4f, .85f, -125, 6, -60, -5, 10, 5, 60, 4, 86, -16, 78, -40, 56, -42, 46, -26, 58, -17, 66, -24);
        Breath(3.2f, .65f, -70, 20, -20, 13, 40, 20, 84, 14);

        // A line that is thin at both ends and thickest in the middle: with a width of 4.4 it goes
        // from .4 to 4.8 and back to .4, since the sine is 0, 1 and 0 at shares 0, .5 and 1.
        void Breath(float width, float opacity, params float[] xy) =>
            brush.Fill(Brush.Band(120, share => .4f + width * MathF.Sin(share * MathF.PI), xy), White.Opacity(opacity));
    });

    private static readonly Cutout Landmark = new("Bench landmark", new(-340, -640, 340, 60), brush =>
    {
        brush.Put(Trunk, -150, -30);
        brush.Put(Treetop, -50, -350);
        brush.Put(Bench, 50, 30, 1.3f);
    });

    /// <summary>
    /// Builds a new Place at each call. Some positions repeat those of the still picture and have
    /// to change with them: the sails at (36, -66) are 70 above the foot of the windmill in
    /// PaintValley, and the pinwheel at (-232, 232) sits on the upper end of the stick in Paint.
    /// </summary>
    public static Place Place => new("WindBlowBench", Paint, Landmark)
    {
        Spots = new Dictionary<string, Spot>
        {
            ["Goldie"] = new(-85, 180, Pose.Breeze) { KeepsPose = true },
            ["Cheese"] = new(150, 205, Pose.FlyKite, Facing.Right) { Side = new(-560, 404) },
        },
        Notice = new(168, 480),
        WideNotice = new(-385, 478),
        Boxes = [new(-164, 350), new(-60, 358), new(46, 336), new(102, 267), new(216, 273)],
        SunnyGround = new(-424, 200, 424, 560),
        Side = PaintSide,
        SideDetails = [.. DetailsOfSides()],
        SideForeground = [.. ForegroundOfSides()],
        Snowmen = [(318, 400, .95f, Coral)],
        Details =
        [
            new(Cutouts.Cloud, -480, -560, Drift(960, 0, 90, .72f)),
            new(Cutouts.Cloud, -480, -470, Drift(960, 0, 120, .1f)) { Size = .7f },
            new(Cutouts.Birds, 60, -150, Drift(420, -150, 26, .3f)),
            new(Sails, 36, -66, Spin(9)),
            new(Treetop, -110, -230, Gust(1.6f, -110)),
            .. Cutouts.Spread(3, new(-520, -160, -380, 330), (x, y, phase) => new(Wind, x, y, Drift(900, -70, 6, phase))),
            new(Pinwheel, -232, 232, Spin(.9f)),
            new(Cutouts.Butterfly(Sun), 230, 430, Hover(44, .2f)),
            new(Cutouts.Butterfly(White), -230, 330, Hover(36, .7f)) { Size = .8f },
        ],
        Foreground =
        [
            .. Cutouts.Spread(9, new(-260, -360, 60, -60), (x, y, phase) =>
                new(Cutouts.Leaf(Ramp.Spring), x, y, Flutter(560, 190, 6, phase))),
            .. new (float X, float Y)[] { (-150, 735), (150, 740) }.Select(at =>
                new Detail(Cutouts.Grass(Ramp.Spring, White, Sun, White), at.X, at.Y,
                    Gust(9, at.X)) { IsMirrored = at.X > 0 }),
            .. new (float X, float Y)[] { (-390, 715), (-270, 745), (280, 745), (390, 715) }.Select(at =>
                new Detail(Cutouts.Grass(Ramp.Summer, Coral, White, Red, White), at.X, at.Y,
                    Gust(8, at.X)) { Size = 1.2f }),
        ],
    };

    private static void Paint(Brush brush)
    {
        PaintLand(brush.ForWholePlace());
        // A closed outline, about 170 wide at the bench, 110 further down and 240 at the lower
        // edge. It is disposed of when this method ends, so nothing may keep it for later.
        using var trail = Paths.Blob(
            -110, 252, -30, 236, 58, 250, 42, 305, 36, 360, 74, 445, 130, 560, 90, 730, -150, 730, -50, 580, -40, 470, -76, 380,
                -98, 305);
        PaintTrail(brush, trail);
        brush.Dapple(-30, 178, 250, 62, Hex("2C7A6B").Opacity(.3f));
        PaintFence(brush);
        brush.Put(Trunk, -210, 122);
        if (brush.IsWinter)
            brush.Heap(-212, 140, 92, 26);
        brush.Scatter(-210, 134, 66, 6, 22, (x, y) => brush.Tuft(x, y, 19, Ramp.Lawn[brush.Between(.1f, .45f)], .3f));
        PaintPlants(brush);
        brush.Put(Bench, -50, 240);
        // The stick of the pinwheel: a white line over a wider one of timber, which leaves (5 -
        // 2.6) / 2 = 1.2 of timber as an edge on each side.
        brush.Stroke(Ramp.Timber[0], 5, -238, 318, -232, 232);
        brush.Stroke(White, 2.6f, -238, 318, -232, 232);
    }

    /// <summary>The sky, the valley and the bare hill over the whole width.</summary>
    private static void PaintLand(Brush brush)
    {
        brush.Sky(-704, 40, Hex("58B2F0"), Hex("86CFF6"), Hex("BFE9F8"), Hex("FFF6DE"));
        brush.Glow(-360, -600, 380, SKColors.White, .7f);
        foreach (var (x, y, width, shape) in new[]
        {
            (-1330f, -60f, 560f, 1), (-860, -70, 420, 2), (-330, -70, 340, 0), (290, -75, 520, 2), (820, -60, 380, 0), (1340, -70, 620, 1),
        })
        {
            brush.Cloud(x, y, width, shape);
        }
        PaintValley(brush);
        brush.FarLight(-20, 200);
        // A veil over the valley only: it comes before the woods and the meadow of the hill, which
        // stay clear of it.
        brush.Band(-60, 420, brush.Frosted(Haze, .8f).Opacity(.3f), brush.Frosted(Haze, .8f).Opacity(.2f));
        using var hill = Brush.Below(710, Crest);
        // The odd places in Crest are y values, so a point (x, y) becomes (x, y + 12). The trees
        // thus stand a little behind the edge, and the meadow painted next covers their feet.
        brush.Woods(24, Ramp.Summer.Behind(Haze, .12f), [.. Crest.Select((value, i) => i % 2 == 0 ? value : value + 12)]);
        brush.Meadow(hill, Ramp.Lawn, wind: .3f);
        Brush.Along(Paths.Curve(false, Crest), 7, (x, y, _) =>
            brush.Tuft(x, y + 5, brush.Between(9, 17), Ramp.Lawn[brush.Between(.65f, .9f)], .35f));
    }

    /// <summary>
    /// Goes from far to near: mountains, downs, fields, water, buildings. Each layer hides the
    /// lower edge of what lies behind it, so the order has to stay.
    /// </summary>
    private static void PaintValley(Brush brush)
    {
        var peaks = new Ramp("7E9FD8", "9DBDE8", "BBD6F2");
        foreach (var (x, width, height) in new[]
        {
            (-1450f, 300f, 130f), (-1130, 260, 100), (-800, 280, 125), (-540, 200, 80), (-250, 260, 110), (640, 230, 90), (330, 240, 105),
            (70, 220, 80), (930, 300, 150), (1230, 250, 105), (1520, 280, 140),
        })
        {
            brush.Mountain(x, -40, width, height, peaks, Haze);
        }
        float[] downs = [-1640, -70, -1300, -40, -1000, -64, -700, -38, -430, -50, -200, -58, 0, -36, 200, -52, 430, -34, 700, -58, 1000,
            -38, 1300, -66, 1640, -40];
        brush.Fill(Brush.Below(200, downs), brush.Frosted(Hex("A9D9C0"), FieldFrost), brush.Frosted(Hex("BFE3A8"), FieldFrost));
        brush.Woods(9, Ramp.Summer.Behind(Haze, .6f), -1640, -34, -1300, -44, -1000, -40, -700, -40, -430, -34, -250, -42, -60, -26, 110,
            -30, 430, -36, 700, -40, 1000, -40, 1300, -44, 1640, -34);
        using var fields = Brush.Below(460, -1640, -16, -1200, -4, -800, -20, -430, -10, -150, -22, 60, -8, 240, 6, 430, -14, 800, -4,
            1200, -20, 1640, -8);
        brush.Fill(fields, brush.Frosted(Hex("C3E59A"), FieldFrost));
        brush.Inside(fields, () => PaintFields(brush, -1700, 1640, 430));
        // Widens as it comes nearer: 4 at the far end, about 46 halfway, as .5 to the power of .75
        // is about .59, and 74 at the near end.
        using var river = Brush.Band(90, share => 4 + 70 * MathF.Pow(share, .75f), 60, -6, 130, 22, 100, 44, 230, 78, 330, 96, 440, 142, 600, 190, 800,
            208, 960, 250, 1180, 262, 1640, 250);
        using var lake = Paths.Blob(980, 262, 1120, 212, 1330, 206, 1560, 228, 1700, 290, 1400, 350, 1120, 330);
        foreach (var water in new[] { river, lake })
            brush.Fill(water, brush.Frosted(Hex("D3F4FA"), .9f), brush.Frosted(Hex("74C8EC"), .75f));
        brush.Inside(lake, () => brush.Wavelets(new(980, 210, 1640, 350), 60, White.Opacity(.6f)));
        PaintWindmill(brush, 36, 4);
        // Each house is placed by the middle of its foot. The eaves at y - 13 lie 2 below the top
        // of the wall at y - 15, so no gap shows under the roof.
        foreach (var (x, y, roof) in new[] { (300f, 44f, Coral), (334, 52, Clay), (366, 40, Blue), (82, 8, Clay), (-380, 16, Coral) })
        {
            brush.Rect(x - 12, y - 15, 24, 16, 1, Cream);
            brush.Rect(x - 2, y - 9, 5, 7, 1, Sky.Shade(.3f));
            brush.Fill(Paths.Poly(2, x - 16, y - 13, x - 9, y - 26, x + 9, y - 26, x + 16, y - 13), brush.Frosted(roof.Mix(Haze, .2f), .8f));
        }
        PaintVillage(brush, 1000, 160);
        PaintWindmill(brush, 610, 130);
    }

    /// <summary>
    /// The strips run past end and bottom, so the caller has to clip them to the fields.
    /// </summary>
    private static void PaintFields(Brush brush, float left, float end, float bottom)
    {
        SKColor[] crops = [Hex("F3E596"), Hex("B4DE86"), Hex("D5EC9A"), Hex("9FD488"), Hex("F6DC8A"), Hex("CDBDF0")];
        // Nearer rows are deeper by a factor of 1.3: they start at y -24, -6, 17.4 and 47.8, with
        // depths of 18, 23.4, 30.4 and 39.5. y has to move on by the old depth before the depth
        // grows, or gaps would open between the lower rows.
        for (var (y, depth) = (-24f, 18f); y < bottom; y += depth, depth *= 1.3f)
        {
            for (var x = left + brush.Between(0, 60); x < end; x += depth * 5)
            {
                var right = x + depth * 5;
                var skew = depth * 1.2f;
                // Each strip reaches 8 into the next row and 4 into its right neighbour. Those are
                // painted later and cover the excess, so no seam stays open.
                brush.Fill(Paths.Poly(3, x, y + 4, right + 4, y - 3, right + skew, y + depth + 8, x + skew - 4, y + depth + 8),
                    brush.Frosted(brush.OneOf(crops), FieldFrost));
                brush.Woods(depth * .2f + 1, Ramp.Summer.Behind(Haze, .42f), x, y + 5, x + depth * brush.Between(1, 5), y + 1);
            }
        }
    }

    /// <summary>
    /// x and y are the middle of the foot. The sails are not drawn here, because they turn: they
    /// are a detail of their own, whose hub belongs 70 above the foot.
    /// </summary>
    internal static void PaintWindmill(Brush brush, float x, float y)
    {
        brush.Shadow(x + 8, y, 26, 5, .2f);
        brush.Turned(Paths.Poly(3, x - 19, y, x - 11, y - 68, x + 11, y - 68, x + 19, y), Ramp.Of(Cream));
        brush.Turned(Paths.Poly(6, x - 17, y - 64, x, y - 92, x + 17, y - 64), Ramp.Of(Coral));
        brush.Rect(x - 5, y - 16, 9, 16, 4, DarkWood);
    }

    private static void PaintTrail(Brush brush, SKPath trail)
    {
        if (brush.IsWinter)
        {
            PaintSnowyTrail(brush, trail);
            return;
        }
        brush.Soft(trail, brush.Frosted(Ramp.Lawn[1], .9f), 12);
        brush.Fill(trail, brush.Frosted(Hex("FAE9BC")), brush.Frosted(Hex("EBC993")));
        brush.Inside(trail, () => brush.Scatter(trail.Bounds.MidX, 480, 130, 260, 90, (x, y) =>
            brush.Oval(x, y, brush.Between(2, 8), brush.Between(1.4f, 3.4f), brush.OneOf(Hex("DDB683"), Hex("FFF5D8")))));
        // The line is 5 wide and follows the outline, so the clip leaves its inner half, 2.5, as a
        // darker rim.
        brush.Inside(trail, () => brush.Line(trail, Hex("CFA871").Opacity(.55f), 5));
        // Both functions follow y to suggest nearness: from y 250 to 730 the first rises from 12
        // to about 19.7, while the tone falls from .58 to about .2, before its random share.
        brush.GrassEdge(trail, 9, y => 8 + y * .016f, y => Ramp.Lawn[.78f - y * .0008f + brush.Between(-.1f, .12f)]);
    }

    /// <summary>Trodden out between uneven banks, and partly snowed in again.</summary>
    private static void PaintSnowyTrail(Brush brush, SKPath trail)
    {
        var bounds = trail.Bounds;
        brush.Soft(trail, Hex("7F90BE").Opacity(.25f), 12);
        brush.Fill(trail, Hex("DCDDEA"), Hex("E3D8CF"));
        brush.Inside(trail, () =>
        {
            brush.Scatter(bounds.MidX, bounds.MidY, bounds.Width / 2, bounds.Height / 2, 70, (x, y) =>
                brush.Oval(x, y, brush.Between(3, 9), brush.Between(1.6f, 3.6f), brush.OneOf(Hex("C9B7A6"), Hex("F4EEE8"))));
            brush.Soft(trail, Hex("6F82B8").Opacity(.55f), 7, width: 26);
            brush.Scatter(bounds.MidX, bounds.MidY, bounds.Width / 2, bounds.Height / 2, 16, (x, y) =>
                brush.Soft(Paths.Oval(x, y, brush.Between(30, 60), brush.Between(8, 16)), Ramp.Snow[1], 4));
        });

        // The upper end is open, towards the door or the bench, and begins under loose snow, from which the banks rise slowly.
        brush.Soft(Paths.Oval(bounds.MidX, bounds.Top + 14, bounds.Width * .48f, 27), Ramp.Snow[.85f], 9);
        // The first bank lies up to 5 lower, so that its edge shows as shade below the white one
        // drawn over it.
        PaintBank(5, Ramp.Snow[.3f]);
        PaintBank(0, Ramp.Snow[1]);
        brush.SnowBank(trail, 11, Growth);

        // How far the bank has risen: 0 until 18 below the top of the trail, .5 at 43, which is
        // the root of 25 / 100, and 1 from 118 on. The clamp keeps the root from negative numbers
        // and the bank from growing further.
        float Growth(float y) => MathF.Sqrt(Math.Clamp((y - bounds.Top - 18) / 100, 0, 1));

        void PaintBank(float down, SKColor color) => Brush.Along(trail, 2, (x, y, _) =>
            brush.Oval(x, y + down * Growth(y), 9.5f * Growth(y), 9.5f * Growth(y), color));
    }

    /// <summary>
    /// Shared gets the middle and the reach to each side: 510 minus and plus 320 is 190 to 830, the
    /// same span as the outlined box. Change both together.
    /// </summary>
    private static void PaintFence(Brush brush) => brush.Shared(510, 320, () => brush.Outlined(new(190, 90, 830, 470), () =>
    {
        // Two rails, at heights 44 and 21; the next height would be -2, which ends the loop. The
        // boards come later and so stand in front.
        for (var height = 44; height > 0; height -= 23)
        {
            brush.Limb(9, 10, Ramp.Timber, 225, 212 - height, 320, 254 - height, 430, 292 - height, 560, 342 - height, 690, 398 - height, 800,
                432 - height);
        }
        foreach (var (x, y) in new[] { (238f, 222f), (320, 255), (402, 288), (484, 318), (568, 350), (648, 386), (726, 416), (800, 438) })
            brush.At(x, y, brush.Between(-2, 6), 1, () => brush.Board(-7, -62, 15, 64, Ramp.Timber, 5));
    }));

    /// <summary>What grows over the whole width, from back to front. Each picture draws what it shows.</summary>
    private static void PaintPlants(Brush brush)
    {
        brush.Shared(-330, 100, () => brush.Bush(-330, 150, 78, Ramp.Summer, White, Pink));
        Flowers(-205, 142, 60, 10, 10, 6, White, Sun);
        Flowers(290, 270, 120, 22, 22, 6.5f, White, White, Sun);
        Flowers(135, 292, 60, 14, 12, 7, Sun, White);
        Lupins(-345, 232, 60, 8, 105, Ramp.Violet, Ramp.Blossom);
        Lupins(-1440, 330, 80, 9, 110, Ramp.Violet, Ramp.Blossom);
        Rock(-205, 300, 30);
        Rock(-170, 312, 15);
        Flowers(-800, 330, 80, 24, 26, 7, White, Sun, White);
        Flowers(-178, 395, 64, 22, 16, 8, White, White, Sun);
        // In winter the snowman that Place lists stands here, at (318, 400), so the rock makes way
        // for him.
        if (!brush.IsWinter)
            Rock(320, 385, 44, Ramp.Spring);
        Lupins(1290, 430, 56, 8, 110, Ramp.Violet, Ramp.Blossom);
        Flowers(366, 450, 86, 50, 26, 9, Coral, Red, Coral, White);
        Flowers(-1330, 470, 170, 50, 50, 9, Sky, White, Lilac);
        Rock(1190, 486, 30, Ramp.Spring);
        Flowers(960, 500, 100, 34, 36, 8, White, Sun, White);
        Flowers(-1060, 510, 130, 40, 44, 9, Coral, White, Red, White);
        Lupins(-780, 520, 50, 8, 120, Ramp.Blossom, Ramp.Violet);
        Flowers(1330, 520, 170, 44, 56, 9, Coral, Red, White);
        Flowers(-230, 540, 150, 45, 30, 10, Sky, White, Lilac);
        Lupins(310, 545, 40, 6, 120, Ramp.Blossom, Ramp.Violet);
        Lupins(900, 560, 40, 6, 120, Ramp.Blossom, Ramp.Violet);
        Rock(1010, 560, 34, Ramp.Spring);
        Rock(-1240, 560, 46, Ramp.Spring);
        Rock(-1180, 575, 22);
        Flowers(210, 570, 80, 30, 12, 10, Sun, White);
        Flowers(-600, 570, 190, 40, 46, 10, Sun, White, White);
        Flowers(700, 590, 190, 34, 50, 10, Sky, Lilac, White);

        // The reach has room for whole flowers at the rim: a patch with an rx of 60 and a size of
        // 6 gets 60 + 18 = 78.
        void Flowers(float x, float y, float rx, float ry, int count, float size, params SKColor[] colors) =>
            brush.Shared(x, rx + 3 * size, () => brush.Flowers(x, y, rx, ry, count, size, colors));

        void Lupins(float x, float y, float spread, int count, float height, params Ramp[] ramps) =>
            brush.Shared(x, spread + height * .5f, () => brush.Lupins(x, y, spread, count, height, ramps));

        void Rock(float x, float y, float radius, Ramp? moss = null) =>
            brush.Shared(x, 1.5f * radius, () => brush.Rock(x, y, radius, Ramp.Rock, moss));
    }

    /// <summary>
    /// Limbs and roots come first and the thick trunk after them, so that it hides the places where
    /// they start.
    /// </summary>
    private static void DrawTrunk(Brush brush)
    {
        brush.Limb(26, 8, Ramp.Bark, 14, -170, -20, -260, -10, -370);
        brush.Limb(32, 12, Ramp.Bark, 44, -220, 130, -300, 280, -352);
        brush.Limb(30, 7, Ramp.Bark, -8, -50, -30, -8, -66, 8);
        brush.Limb(30, 7, Ramp.Bark, 10, -50, 34, -8, 70, 10);
        brush.Limb(72, 30, Ramp.Bark, 0, 2, 2, -90, 36, -210, 100, -330, 130, -410);
        brush.Oval(14, -128, 10, 15, Ramp.Bark[.85f]);
        brush.Oval(15, -127, 6.5f, 11, Ramp.Bark[0].Shade(.5f));
    }

    private static void DrawTreetop(Brush brush)
    {
        brush.Crown(255, -22, 92, 46, Ramp.Summer, 12);
        brush.Crown(-125, 10, 88, 56, Ramp.Summer, 12);
        brush.Crown(165, -88, 120, 62, Ramp.Summer, 13);
        brush.Crown(35, -175, 118, 76, Ramp.Spring, 14);
        brush.Crown(-55, -88, 118, 72, Ramp.Spring, 14);
        brush.Crown(85, -52, 112, 58, Ramp.Spring, 13);
    }

    /// <summary>
    /// Drawn round the hub, the point that the cutout turns about. The far corner of a sail is at
    /// (13, -52), about 53.6 from the hub, so it stays within the bounds of 56 at any angle.
    /// </summary>
    private static void DrawSails(Brush brush)
    {
        for (var i = 0; i < 4; i++)
        {
            brush.At(0, 0, i * 90, 1, () =>
            {
                brush.Panel(0, -52, 13, 40, 1, White, 1);
                brush.Stroke(DarkWood, 2.2f, 0, 0, 0, -53);
            });
        }
        brush.Oval(0, 0, 4, 4, DarkWood);
    }

    private static void DrawPinwheel(Brush brush)
    {
        // The index gives the turn: Coral is at 0 degrees, Sun at 90, Sky at 180 and White at 270.
        foreach (var (i, color) in new[] { Coral, Sun, Sky, White }.Index())
            brush.At(0, 0, i * 90, 1, () => brush.Shape(Paths.Poly(2, 0, 0, 0, -26, 15, -12), color));
        brush.Oval(0, 0, 3, 3, Cream);
    }
}
