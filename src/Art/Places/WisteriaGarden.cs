/*
 * Describes and paints a gazebo overgrown with wisteria in a garden. Place gathers it all: Paint
 * draws the still backdrop, the Gazebo cutout is set into it, and the lists of spots, details and
 * foreground put animals and moving cutouts on top. Paint works from back to front, from
 * PaintMorning through the gazebo to the beds and the picnic, and PaintMorning and PaintBeds also
 * serve the side pictures. The gazebo is drawn in coordinates of its own with Foot as its offset,
 * whereas spots and details use scene coordinates, so a change in one usually needs a matching
 * change in the other.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <summary>Tea in a white gazebo that is overgrown with wisteria, on a hazy morning.</summary>
internal static partial class WisteriaGarden
{
    /// <summary>Where the gazebo stands.</summary>
    private const float Foot = 120;

    /// <summary>
    /// The cutouts read these ramps inside their paint callbacks and not in the field initializers.
    /// Keep it that way, because C# sets no order for static initializers across the parts of a
    /// partial class.
    /// </summary>
    private static readonly Ramp Paintwork = new("B9A8CF", "F5EEF4", "FFFFFF");
    private static readonly Ramp Roof = new("3F8F9C", "7CCDC2", "D3F5E0");
    private static readonly Ramp Foliage = new("3C7F78", "6DB97C", "CBEB9A");
    private static readonly Ramp Hydrangea = new("6C86D9", "9FC0F7", "E4F0FF");
    private static readonly SKColor Haze = Hex("F1E4F5");
    private static readonly SKColor UnderRoof = Hex("F6ECF8");

    /// <summary>
    /// Its origin is at the level where Paint places it, so a height h in the Draw methods appears
    /// at Foot + h in the scene.
    /// </summary>
    private static readonly Cutout Gazebo = new("Gazebo", new(-320, -650, 320, 160), DrawGazebo);
    private static readonly Cutout Petal = new("Wisteria petal", new(-9, -7, 9, 7), brush =>
        brush.Dab(-7, 0, 0, 14, Ramp.Violet[.75f], 1.3f))
    { HidesInSnow = true };

    /// <summary>In winter there are icicles in its place.</summary>
    private static readonly Cutout Raceme = new("Wisteria", new(-46, -26, 46, 130), brush =>
    {
        // The season is decided within the cutout, so that every place that uses it, swaying or
        // painted in, changes along without a check of its own.
        if (brush.IsWinter)
        {
            brush.Icicles(86, -20, 0, 0, 4, 20, 0);
            brush.Clump(0, -4, 26, Foliage, 9);
            return;
        }
        brush.Spike(0, 8, -112, 36, Ramp.Violet);
        // The leaves come after the blossom and cover the point from which it hangs.
        foreach (var degrees in new[] { 20, 160, 60, 125, -30, 215 })
            brush.Leaf(0, 0, degrees, 28, Foliage, brush.Between(.45f, .8f), .8f);
    })
    {
        Reaction = Reaction.Swing,
    };

    /// <summary>
    /// Each read builds a new Place. Some numbers follow the gazebo's drawing plus Foot: CoCo and
    /// BonBon sit 14 above their poufs (-30 + 120 - 14 = 76), and the steam starts at the rims of
    /// the cups. The 17 racemes trace the eave with Across running from -1 to 1: the outermost hang
    /// at y = -232 with size 1, the middle one at -202 with size .5, and odd ones are .16 larger.
    /// Brandy's place at the side is the seat of the swing, hence SwingTop + SwingReach and
    /// RideSwing.
    /// </summary>
    public static Place Place => new("Gazebo", Paint, Gazebo)
    {
        Spots = new Dictionary<string, Spot>
        {
            ["CoCo"] = new(-128, 76, Pose.PourTea, Facing.Right) { Light = UnderRoof },
            ["BonBon"] = new(132, 92, Pose.Drink) { Light = UnderRoof },
            ["Brandy"] = new(-20, 276, Pose.Read, Facing.Right) { Side = new(640, SwingTop + SwingReach, RideSwing) },
            ["PiBi"] = new(140, 364, Pose.Steal) { BalloonLean = -30 },
        },
        Notice = new(-208, 492),
        WideNotice = new(468, 466),
        Boxes = [new(-212, 322), new(-132, 312), new(-96, 364), new(-52, 314), new(-26, 364)],
        SunnyGround = new(-424, 300, 424, 600),
        Side = PaintSide,
        SideDetails = [.. DetailsOfSides()],
        SideForeground = [.. ForegroundOfSides()],
        Snowmen = [(676, 430, 1.1f, Lilac), (772, 456, .75f, Rose)],
        Details =
        [
            new(Songbird, -208, 198),
            new(Cutouts.Steam, -30, 36, Drift(3, -18, 2.6f)),
            new(Cutouts.Steam, 32, 23, Drift(-3, -18, 3.1f, .5f)),
            .. Enumerable.Range(0, 17).Select(i => (Index: i, Across: i / 8f - 1)).Select(at => new Detail(
                Raceme, 268 * at.Across, Foot - 352 + 30 * (1 - at.Across * at.Across), Sway(3, 3.3f, at.Index * .17f))
                {
                    Size = .5f + .5f * at.Across * at.Across + at.Index % 2 * .16f,
                    IsMirrored = at.Index % 3 == 0,
                }),
            new(Cutouts.Butterfly(White), -250, 330, Hover(40, .3f)),
            new(Cutouts.Butterfly(Sun), 280, 200, Hover(34, .8f)) { Size = .8f },
        ],
        Foreground =
        [
            .. Cutouts.Spread(12, new(-380, -560, 320, -120), (x, y, phase) => new(Petal, x, y, Flutter(90, 640, 14, phase))),
            .. new[] { -410, -350, -290, -225, 235, 300, 355, 410 }.Select(x =>
                new Detail(Raceme, x, -800 + MathF.Abs(x) * .42f, Sway(2, 4.4f, x * .004f + 2)) { Size = 1.7f, IsNarrowOnly = true }),
            new(Cutouts.Fern(Foliage), -350, 735, Sway(1.5f, 4.4f)),
            new(Cutouts.Fern(Foliage), 340, 745, Sway(1.5f, 5.1f, .4f)) { IsMirrored = true },
            new(Cutouts.Grass(Foliage, Pink, White, Lilac), 150, 790, Sway(2, 4.1f, .6f)),
        ],
    };

    private static void Paint(Brush brush)
    {
        PaintMorning(brush);
        // Shadow and path have to precede the gazebo, which would otherwise be covered by them.
        brush.Shadow(40, Foot + 40, 310, 90);
        foreach (var (x, y, radius) in new[]
            { (-30f, 320f, 58f), (-92, 376, 52), (-70, 444, 58), (-118, 516, 62), (-50, 590, 70), (-90, 680, 78) })
        {
            SteppingStone(brush, x, y, radius);
        }
        brush.Put(Gazebo, 0, Foot);
        PaintBeds(brush);
        Hydrangeas(brush, -205, 250, 64, Ramp.Blossom, Ramp.Blossom);
        Hydrangeas(brush, 208, 250, 62, Hydrangea, Hydrangea);
        brush.Flowers(-330, 500, 34, 40, 10, 8.5f, White, Pink);
        brush.Flowers(200, 545, 130, 34, 22, 9, White, Lilac, Sun);
        Hydrangeas(brush, -270, 625, 96, Ramp.Violet, Hydrangea);
        Hydrangeas(brush, 170, 680, 100, Ramp.Blossom, Hydrangea);
        // PaintPicnic has coordinates of its own; this shift puts the cloth at about -37 to 280
        // across and 304 to 410 down.
        brush.At(-45, -38, 0, 1, () => PaintPicnic(brush));
        brush.Wash(-300, -330, 480, 520, Hex("FFF6D8"), .26f);
    }

    /// <summary>Sky, trees, hedge and lawn.</summary>
    private static void PaintMorning(Brush brush)
    {
        // Layers run from far to near, each hiding the foot of the one behind it. Both Paint and
        // PaintSide start with this, so the points span -1640 to 1640, wider than the middle
        // picture alone.
        brush.Sky(-704, -60, Hex("B9C8F5"), Hex("E3DAF7"), Hex("FFEFE6"), Hex("FFF8DC"));
        foreach (var (x, y, width, shape) in new[] { (-690f, -380f, 400f, 0), (700, -390, 440, 2), (-1240, -420, 480, 1),
            (1270, -410, 480, 0) })
        {
            brush.Cloud(x, y, width, shape);
        }

        // A second, translucent gradient over the clouds. It is clear at both ends and thickest in
        // the lower part, so the haze gathers above the horizon.
        brush.Sky(-704, -60, Haze.Opacity(0), Haze.Opacity(.45f), Haze.Opacity(.8f), Haze.Opacity(0));
        // Pairs of x and y from left to right. The ridge is filled with them and the first row of
        // woods uses them again, so the trees stay on the hills when a point is moved.
        float[] hills = [-1640, -380, -1000, -300, -640, -370, -430, -330, -200, -250, 100, -230, 430, -340, 700, -370, 1000, -290, 1640,
            -390];
        brush.Fill(Brush.Below(-60, hills), brush.Frosted(Foliage.Behind(Haze, .75f)[.5f], .9f), brush.Frosted(Hex("FFF6DC"), .9f));
        // The rows come nearer from one call to the next: the haze mixed into their green falls
        // from .72 to .62 to .48, so the nearest is the clearest.
        brush.Seeded(10, () =>
        {
            brush.Woods(80, Foliage.Behind(Haze, .72f), hills);
            brush.Woods(70, Foliage.Behind(Hex("FFF6DC"), .62f), -1640, -170, -900, -190, -430, -170, 0, -130, 430, -170, 900, -190, 1640,
                -170);
            brush.Woods(46, Foliage.Behind(Hex("FFF6DC"), .48f), -1640, -74, 1640, -74);
        });
        foreach (var (x, height, isPink) in new[]
            { (-350f, 470f, true), (365, 450, false), (-690, 430, false), (-996, 330, false), (-1322, 410, true), (996, 330, true),
                (1322, 410, false) })
        {
            // The trunks start at y = -60, and the meadow, whose edge lies slightly higher, is
            // painted later and hides their feet.
            brush.Shared(x, height * .45f, () => brush.Tree(x, -60, height, (isPink ? Ramp.Blossom : Foliage).Behind(Haze, .1f),
                Ramp.Bark.Behind(Haze, .2f)));
        }
        foreach (var x in new[] { -620, 480 })
            brush.Sunbeams(x, -704, Hex("FFF8DC"));
        brush.Meadow(Brush.Below(710, -1640, -62, -900, -80, -430, -72, 0, -84, 430, -72, 900, -80, 1640, -62),
            new("58A878", "9AD67E", "E0F2AE"));
        // The hedge stands on the edge of the meadow and conceals the line where it meets the
        // woods.
        brush.Row(84, 80, x => brush.Bush(x, -50 + brush.Between(-8, 8), 62, Foliage.Behind(Haze, .12f), Pink, White));
        // Lupins, leaf shade and warm light on the grass belong to the green season only; what
        // lies above is painted in winter too.
        if (brush.IsWinter)
            return;
        brush.Row(64, 60, x => brush.Lupins(x, -12, 28, 5, 70, brush.OneOf(Ramp.Violet, Hydrangea, Ramp.Blossom)));
        foreach (var (x, y, reach) in new[] { (-1180f, 40f, 190f), (-560, 26, 180), (-270, 40, 170), (450, 36, 180), (1110, 30, 150) })
            brush.Shared(x, reach, () => brush.Dapple(x, y, reach, 30, Foliage[0].Opacity(.3f)));
        brush.Wash(40, 330, 420, 120, Hex("FFF6B8"), .35f);
    }

    /// <summary>The flowers where backdrop and sides meet.</summary>
    private static void PaintBeds(Brush brush) => brush.Seeded(11, () =>
    {
        // Painted by Paint as well as PaintSide. The fixed seed repeats the random choices, so
        // flowers that reach across the border look the same in both pictures.
        Hydrangeas(brush, -335, 190, 92, Hydrangea, Ramp.Violet);
        Hydrangeas(brush, 340, 195, 90, Ramp.Blossom, Ramp.Violet);
        brush.Lupins(-368, 380, 70, 10, 130, Ramp.Violet, Ramp.Blossom, Hydrangea);
        brush.Flowers(306, 322, 34, 28, 10, 8, White, Sun);
        brush.Scatter(0, 400, 480, 200, brush.IsWinter ? 0 : 150, (x, y) =>
            brush.Dab(x, y, brush.Between(-40, 40), 9, Ramp.Violet[brush.Between(.55f, 1)], 1.1f));
    });

    private static void SteppingStone(Brush brush, float x, float y, float radius)
    {
        // Seven corners, each at a random .88 to 1.05 of the radius. The path is built once, so
        // the dark copy and the stone itself have the same outline.
        using var stone = Paths.Around(0, 0, Enumerable.Range(0, 7).Select(i => (i * 360f / 7, radius * brush.Between(.88f, 1.05f))));
        // The last number before the callback flattens the round outline to lie on the ground. The
        // dark copy is shifted by (2, 6) and shows as the stone's edge.
        brush.At(x + 2, y + 6, 0, 1, .42f, () => brush.Fill(stone, Ramp.Rock[.12f]));
        brush.At(x, y, 0, 1, .4f, () => brush.Fill(stone, Ramp.Rock[1], Ramp.Rock[.68f], 60));
        // The tufts follow the front rim, lower towards the middle. For a radius of 58 they stand
        // at about (-49, 15), (-17, 25) and (44, 17) from the centre.
        foreach (var across in new[] { -.85f, -.3f, .75f })
            brush.Tuft(x + radius * across, y + radius * (.52f - .3f * MathF.Abs(across)), 13, Foliage[.5f]);
        brush.SnowOnStone(x, y, radius);
    }

    /// <summary>
    /// Each flower head picks one of the ramps at random, so a bush of one colour needs just one
    /// ramp, or the same one twice. In winter the ramps are ignored and the bush carries red
    /// berries instead.
    /// </summary>
    private static void Hydrangeas(Brush brush, float x, float y, float radius, params Ramp[] ramps)
    {
        if (brush.IsWinter)
        {
            brush.Bush(x, y, radius, Foliage, Red);
            return;
        }
        brush.Bush(x, y, radius, Foliage);
        // The number of heads grows with the bush and is cut to a whole number: a radius of 92
        // gives 11 and 64 gives 8, while below 8 there would be none.
        brush.Scatter(x, y - radius * .62f, radius * .8f, radius * .48f, (int)(radius / 8), (bx, by) =>
        {
            var ramp = brush.OneOf(ramps);
            brush.Oval(bx, by + 1, 19, 17, ramp[.1f]);
            // Scattering round (0, 0) yields offsets within the head, which also set the tone:
            // light falls from the upper left. At (-10, -10) the tone is .94 and at (10, 10) it is
            // .22, before the random .08 either way.
            brush.Scatter(0, 0, 15, 13, 18, (fx, fy) =>
                brush.Fill(Paths.Petals(bx + fx, by + fy, 5.6f, 4, .5f),
                    ramp[.58f - fx * .012f - fy * .024f + brush.Between(-.08f, .08f)]));
        });
    }

    private static void PaintPicnic(Brush brush) => brush.Outlined(new(30, 270, 340, 470), () =>
    {
        using var cloth = Paths.Poly(8, 85, 348, 285, 342, 325, 440, 58, 448);
        brush.Fill(cloth, White);
        // The stripes are longer than the cloth, and Inside trims them to its edge.
        brush.Inside(cloth, () =>
        {
            for (var i = 0; i < 7; i++)
            {
                // The distance between stripes widens from 32 at the back to 42 at the front,
                // which lays the cloth flat. Where both directions cross, the two translucent
                // layers add up to a darker check.
                brush.Stroke(Rose.Opacity(.4f), 17, 90 + i * 32, 340, 66 + i * 42, 450);
                brush.Stroke(Rose.Opacity(.4f), 11, 50, 354 + i * 22, 330, 348 + i * 22);
            }
        });
        brush.Drum(108, 412, 16, 16, Paintwork, 5);
        brush.Drum(108, 397, 38, 4, Paintwork);
        Cake(brush, 108, 392, 29);
        brush.Board(252, 362, 52, 34, Ramp.Timber, 8);
        brush.Stroke(Ramp.Timber[.3f], 4, 256, 364, 264, 336, 292, 336, 300, 364);
        brush.Scatter(278, 360, 18, 4, 5, (x, y) => brush.Shape(Paths.Oval(x, y, 7, 7), Red, .8f));
    });

    private static void Cake(Brush brush, float x, float y, float radius)
    {
        // Each layer starts where the one below ends, at .4 and then .54 of the radius, and the
        // top is at .84. For the picnic's 29 that is 11.6, 15.7 and 24.4; change one height and
        // the later offsets must follow.
        brush.Drum(x, y, radius, radius * .4f, Ramp.Of(Sand));
        brush.Drum(x, y - radius * .4f, radius, radius * .14f, Ramp.Of(Rose));
        brush.Drum(x, y - radius * .54f, radius, radius * .3f, Ramp.Of(White));
        brush.Scatter(x, y - radius * .95f, radius * .75f, radius * .22f, 5, (bx, by) =>
            brush.Shape(Paths.Oval(bx, by, radius * .16f, radius * .19f), Red, .6f));
    }

    private static void DrawGazebo(Brush brush)
    {
        brush.Outlined(new(-300, -650, 300, 160), () =>
        {
            // The order gives the depth: the interior first, then the front posts, whose tops at
            // -356 the roof covers, and the steps last, in front of the base.
            DrawInside(brush);
            foreach (var side in Paths.Sides)
            {
                Post(brush, side * 232, -6, 350, 24);
                brush.Stroke(Paintwork[.8f], 7, side * 228, -240, side * 205, -296, side * 140, -322);
            }
            DrawRoof(brush);
            // From the lowest and widest step up, so that each overlaps the one below. The half
            // widths are 116, 104 and 92, and the treads lie at 114, 87 and 60.
            for (var step = 2; step >= 0; step--)
            {
                var half = 92 + step * 12;
                var y = 60 + step * 27;
                brush.Board(-half, y + 12, 2 * half, 17, Paintwork.Behind(Lilac, .25f));
                brush.Board(-half - 4, y, 2 * half + 8, 15, Ramp.Timber.Behind(Cream, .35f));
            }
        });
        // Centred on the lamp that DrawInside hangs at -222. Glow, vines and lights follow after
        // Outlined, so they lie over the finished building.
        brush.Glow(0, -222, brush.IsWinter ? 190 : 56, Hex("FFEBB0"), .6f);
        foreach (var side in Paths.Sides)
            Vine(brush, side);
        if (brush.IsWinter)
            brush.FairyLights(26, -232, -300, -120, -268, 0, -258, 120, -268, 232, -300);
    }

    private static void DrawInside(Brush brush)
    {
        using var ceiling = Paths.Oval(0, -345, 250, 62);
        brush.Drum(0, 18, 258, 42, Paintwork);
        // With y running down, angles between 0 and pi are the front half of the ellipse. Equal
        // steps in angle crowd the slats towards the sides, as on a round base.
        for (var angle = .12f; angle < 3.1f; angle += .085f)
            brush.Rect(256 * MathF.Cos(angle) - 2.5f, -14 + 98 * MathF.Sin(angle), 5, 24, 2, Paintwork[0].Opacity(.6f));
        using var floor = Paths.Oval(0, -26, 250, 92);
        // The boards are straight and wider than the floor, so they are clipped to its oval.
        brush.Inside(floor, () =>
        {
            for (var y = -120; y < 70; y += 17)
                brush.Board(-260, y, 520, 17, Ramp.Timber.Behind(Cream, .35f), 0);
            brush.Wash(0, -90, 330, 110, Hex("7A5CA8"), .36f);
        });
        // Angles from pi to 2 pi are the rear half, so this railing stands behind the table.
        for (var angle = 3.3f; angle < 6.15f; angle += .075f)
            brush.Board(238 * MathF.Cos(angle) - 3, -84 + 86 * MathF.Sin(angle), 6, 58, Paintwork, 2);
        // Follows the tops of the balusters, with the same radii of 238 and 86, and is painted
        // after them to cover their ends.
        using var rail = Paths.Build(path => path.AddArc(new(-238, -172, 238, 0), 184, 172));
        brush.Line(rail, Paintwork[.1f], 11);
        brush.Line(rail, Paintwork[.9f], 8);
        foreach (var side in Paths.Sides)
            Post(brush, side * 62, -112, 230, 14);
        // Comes after the rear posts, whose tops at -342 vanish behind it, and before the lamp
        // that hangs from it.
        brush.Fill(ceiling, Paintwork[0].Shade(.3f), Paintwork[.15f]);
        brush.Stroke(DarkWood, 2, 0, -300, 0, -240);
        brush.Shape(Paths.Oval(0, -222, 20, 19), Hex("FFE9A0"), 1.4f);
        brush.Line(Paths.Oval(0, -222, 9, 19), Sun, 1.4f);
        brush.Board(-8, -245, 16, 7, Roof);
        brush.Board(-8, -205, 16, 6, Roof);
        DrawTable(brush);
    }

    private static void DrawTable(Brush brush)
    {
        // The seats of CoCo and BonBon; their spots in Place have to move with the poufs.
        foreach (var side in Paths.Sides)
            brush.Pouf(side * 130, side < 0 ? -30 : -14, 58, side < 0 ? Pink : Sun.Light(.3f));
        brush.Shadow(3, -18, 36, 9, .4f);
        brush.Drum(0, -20, 26, 44, Paintwork, 6);
        brush.Drum(0, -58, 66, 30, Ramp.Of(Hex("FFE3EC")), 62);
        // Scallops on the front half of the cloth's edge only, as the rear half is out of sight.
        for (var angle = .15f; angle < 3.1f; angle += .2f)
            brush.Oval(64 * MathF.Cos(angle), -58 + 25 * MathF.Sin(angle), 6.5f, 5.5f, White);
        brush.Drum(0, -96, 9, 18, Ramp.Of(Sky), 6);
        brush.Flowers(0, -112, 7, 2, 4, 7, Coral, Sun, White);
        // The two cups. Their rims at y - 15 are where the steam in Place begins: -72 - 15 + 120 =
        // 33, against 36 there.
        foreach (var (x, y) in new[] { (-30, -72), (32, -84) })
        {
            brush.Drum(x, y, 16, 2, Paintwork);
            brush.Drum(x, y - 2, 7, 13, Ramp.Of(Mint), 11);
            brush.Oval(x, y - 15, 8.5f, 2.8f, Clay);
        }
    }

    private static void Post(Brush brush, float x, float y, float height, float width)
    {
        // Here x is the middle and y the foot. The block added below is 1.5 times as wide as the
        // post and reaches a tenth of the width beneath the foot.
        brush.Turned(Paths.Rect(x - width / 2, y - height, width, height, 3), Paintwork);
        brush.Board(x - width * .75f, y - width * 1.2f, width * 1.5f, width * 1.3f, Paintwork);
    }

    private static void DrawRoof(Brush brush)
    {
        // The last curve returns to the starting point and sags to -326 in the middle, which is
        // the eave that the racemes follow.
        using var roof = Paths.Build(path =>
        {
            path.MoveTo(-284, -356);
            path.CubicTo(-200, -385, -190, -500, -30, -526);
            path.LineTo(30, -526);
            path.CubicTo(190, -500, 200, -385, 284, -356);
            path.QuadTo(0, -296, -284, -356);
        });
        brush.Stroke(Paintwork[.8f], 20, -272, -348, -140, -326, 0, -319, 140, -326, 272, -348);
        brush.Inside(roof, () =>
        {
            brush.Fill(roof, Roof[.2f]);
            // The rows go from the eave upwards, so each overlaps the one below. Odd rows are
            // shifted by 14, half the distance between tiles.
            for (var row = 0; row < 14; row++)
            {
                for (var x = -290f + row % 2 * 14; x < 300; x += 28)
                {
                    // The square of x lifts the rows towards the corners, in line with the eave: 0
                    // in the middle and about 29 at x = 284.
                    var y = -338 - row * 17 - x * x * .00036f;
                    // Lighter to the left and towards the top: in row 0 the tone is .76 at x =
                    // -200 and .24 at x = 200, before the random part.
                    var tone = .5f - x * .0013f + row * .018f + brush.Between(-.07f, .07f);
                    brush.Oval(x, y + 2, 14.5f, 15, Roof[tone - .35f]);
                    brush.Oval(x, y, 13.6f, 14.5f, Roof[tone]);
                }
            }
        });
        brush.SnowRoof(roof, .58f);
        // Closes the flat top of the roof, 60 wide, and carries the golden tip.
        brush.Drum(0, -522, 38, 12, Paintwork, 26);
        brush.At(0, -532, 0, 1, () => brush.Turned(Paths.Mirror(0, -58, 4, -40, 14, -24, 6, -9, 12, 0, 0, 4), Ramp.Of(Sun)));
    }

    private static void Vine(Brush brush, int side)
    {
        // Pairs of x and y that swing from one side of the front post at 232 to the other, so the
        // stem seems to wind round it. The leaves use the same points and stay on the stem.
        float[] stem = [side * 246, 2, side * 220, -52, side * 245, -108, side * 221, -164, side * 244, -220, side * 222, -276, side * 240, -340];
        brush.Limb(5, 3.5f, Foliage, stem);
        Brush.Along(Paths.Curve(false, stem), 22, (x, y, _) =>
            brush.Leaf(x, y, brush.Between(0, 360), 17, Foliage, brush.Between(.4f, .8f)));
        brush.Crown(side * 225, -372, 82, 40, Foliage, 11);
        brush.Crown(side * 110, -345, 76, 24, Foliage, 10);
        // These racemes are part of the still picture and do not sway; the moving ones are listed
        // in Place.
        brush.Scatter(side * 200, -398, 84, 30, 9, (x, y) => brush.Put(Raceme, x, y, brush.Between(.4f, .55f)));
    }
}
