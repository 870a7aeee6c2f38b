/*
 * Describes the fountain's place and paints its middle picture. Place gathers the spots, moving
 * details and cutouts and hands over Paint for the background, PaintSide for the sides and
 * Landmark for the small view. The numbers in Jets are measured from the fountain's foot and feed
 * the painted streams, the landmark's broad ones and the flying drops and ripples, which add Foot
 * to get the place's coordinates. DrawBasins builds the stone from the ground up with Tier and
 * Water, and its rim heights have to agree with Jets. The painters work back to front, so their
 * order decides what covers what.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <summary>A fountain of three tiers in a clipped garden at noon, with a rainbow in its spray.</summary>
internal static partial class FountainCourt
{
    /// <summary>Where the lowest basin stands.</summary>
    private const float Foot = 170;

    private static readonly Ramp Stone = Ramp.Sandstone;
    /// <summary>
    /// Ramps run from dark at 0 to light at 1, so Pool[.2f] is deep water and Pool[.75f] a pale
    /// drop.
    /// </summary>
    private static readonly Ramp Pool = new("2FA6CF", "62D3EA", "D2FAF8");
    private static readonly Ramp Tile = new("D9A08A", "F8DDBA", "FFF6E0");

    /// <summary>Where somebody has cleared the paving of snow.</summary>
    private static readonly (float X, float Y, float Rx, float Ry)[] Swept =
        [(0, Foot + 10, 440, 180), (0, 430, 300, 90), (-600, 380, 330, 46), (-1040, 400, 260, 44), (620, 400, 330, 46), (1060, 400, 260, 44)];

    /// <summary>From a point on a rim to the water below, over so much height.</summary>
    private static readonly (float X, float Y, float ToX, float ToY, float Height)[] Jets =
    [
        (0, -402, -62, -316, 72), (0, -402, 62, -316, 72), (0, -402, -26, -304, 84), (0, -402, 26, -304, 84),
        (-74, -312, -112, -182, 26), (74, -312, 112, -182, 26), (-34, -290, -52, -156, 18), (34, -290, 52, -156, 18),
        (-142, -182, -194, -42, 30), (142, -182, 194, -42, 30), (-102, -146, -138, 2, 22), (102, -146, 138, 2, 22),
        (-38, -132, -52, 22, 14), (38, -132, 52, 22, 14),
    ];

    /// <summary>
    /// The jets are painted over the finished stone, since they fall in front of it. The bounds
    /// leave room above the finial, as the highest jets climb to about -444.
    /// </summary>
    private static readonly Cutout Fountain = new("Fountain", new(-270, -520, 270, 110), brush =>
    {
        DrawBasins(brush);
        foreach (var (x, y, toX, toY, height) in Jets)
            Jet(brush, new(x, y), new(toX, toY), height);
    });

    /// <summary>With few broad jets, since it is seen much smaller.</summary>
    private static readonly Cutout Landmark = new("Fountain landmark", new(-270, -520, 270, 110), DrawBasins)
    {
        Loose = brush =>
        {
            // Picks by position in Jets the outer pair of each level: the top, the two bowls and
            // the lowest spouts. Adding or reordering jets there changes this choice.
            foreach (var (x, y, toX, toY, height) in Jets.Where((_, i) => i is 0 or 1 or 4 or 5 or 8 or 9 or 12 or 13))
            {
                // Start, raised middle and end. For the first jet these are (0, -402), (-31, -431)
                // and (-62, -316), the same peak in the middle that Jet gives it.
                float[] stream = [x, y, (x + toX) / 2, (y + toY) / 2 - height, toX, toY];
                brush.Fill(Brush.Tapered(10, 17, stream), Pool[.75f]);
                brush.Fill(Brush.Tapered(4, 6, stream), SKColors.White);
                brush.Oval(toX, toY, 18, 7, SKColors.White);
            }
        },
    };

    /// <summary>
    /// Drawn round zero, because Arc moves it. It has no HidesInSnow, as the fountain runs in
    /// winter; the sprinkler sets it on a copy.
    /// </summary>
    private static readonly Cutout Drop = new("Drop", new(-6, -8, 6, 8), brush =>
    {
        brush.Oval(0, 0, 3.6f, 5.4f, Pool[.75f]);
        brush.Oval(-.5f, -.8f, 2.6f, 4, SKColors.White);
    });

    /// <summary>The water runs all winter, so that it doesn't freeze.</summary>
    private static readonly Cutout Splash = Cutouts.Ripple with { HidesInSnow = false };

    private static readonly Cutout Dove = new Cutout("Dove", new(-28, -42, 36, 6), brush => brush.Bird(White)) { Reaction = Reaction.Flutter }.Outlined();

    /// <summary>
    /// Built anew at each read. As a property it runs after the static fields are set; a field
    /// standing here would read Rainbow, further down, while it is still null.
    /// </summary>
    public static Place Place => new("Fountain", Paint, Landmark)
    {
        Spots = new Dictionary<string, Spot>
        {
            ["Curry"] = new(-150, 201, Pose.Sleep, Facing.Right) { Side = new(-645, 316) },
            ["DoDo"] = new(160, 185, Pose.BiteJet),
            ["Nugget"] = new(-185, 418, Pose.TossCoin, Facing.Right),
            ["Buddy"] = new(185, 404, Pose.ShakeDry) { BalloonLean = 34 },
        },
        Notice = new(0, 438),
        WideNotice = new(505, 440),
        Boxes = [new(15, 266), new(-235, 350), new(250, 330), new(-60, 266), new(-290, 400)],
        SunnyGround = new(-424, 100, 424, 560),
        Side = PaintSide,
        SideDetails = [.. DetailsOfSides()],
        SideForeground = [.. ForegroundOfSides()],
        Painted =
        [
            new(Fountain with { Reaction = Reaction.Swell, ClickBounds = new(-230, -420, 230, 70) }, 0, Foot)
            {
                // Index comes before Skip, so the ripples keep their jets' numbers in Jets. The
                // first four jets fall into the top bowl and get no ripple. The 14 jets have 3
                // drops each, a third of the way apart, and .13 per jet shifts the groups.
                // Example: jet 8 starts at y -182 + 170 = -12 and ends 140 lower, at 128, where
                // its ripple lies.
                Carried =
                [
                    .. Jets.Index().Skip(4).Select(jet =>
                        new Detail(Splash, jet.Item.ToX, Foot + jet.Item.ToY, Ripple(1.3f, jet.Index * .37f)) { Size = .42f }),
                    .. Jets.Index().SelectMany(jet => Enumerable.Range(0, 3).Select(i => new Detail(
                        Drop, jet.Item.X, Foot + jet.Item.Y,
                        Arc(jet.Item.ToX - jet.Item.X, jet.Item.ToY - jet.Item.Y, jet.Item.Height, .95f, i / 3f + jet.Index * .13f)))),
                    new(Dove, -122, -22, Sway(8, 1.7f)) { IsMirrored = true },
                ],
            },
            new(Wheelbarrow, -990, 380), new(WateringCan, -774, 398) { Size = .95f },
        ],
        Details =
        [
            new(Rainbow, 0, -130),
            new(Cutouts.Cloud, -480, -500, Drift(960, 0, 100, .2f)),
            .. Cutouts.Spread(7, new(-190, -200, 190, 190), (x, y, phase) =>
                new(Cutouts.Glint, x, y, Twinkle(2.2f, phase)) { Size = .8f }),
            new(Cutouts.Butterfly(Sky), -270, 400, Hover(40, .1f)),
            new(Cutouts.Butterfly(Sun), 260, -60, Hover(36, .6f)) { Size = .8f },
        ],
        Foreground =
        [
            new(Cutouts.Bough(Ramp.Summer, Rose, Hex("F06AA8"), Pink), -460, -640, Sway(1.6f, 5)) { Turn = 16, IsNarrowOnly = true },
            new(Cutouts.Fern(Ramp.Summer), -340, 730, Sway(1.5f, 4.4f)),
            new(Cutouts.Fern(Ramp.Summer), 350, 735, Sway(1.5f, 5.1f, .4f)) { IsMirrored = true },
            new(Cutouts.Grass(Ramp.Summer, Coral, Sun, Rose), -180, 775, Sway(2, 3.7f, .2f)),
            new(Cutouts.Grass(Ramp.Summer, Coral, Sun, Rose), 180, 785, Sway(2, 4.1f, .6f)) { IsMirrored = true },
        ],
    };

    /// <summary>Fades before it reaches the cypresses.</summary>
    private static readonly Cutout Rainbow = new("Rainbow", new(-170, -300, 170, -130), brush =>
    {
        // Red is outermost. Bands are 12 wide but only 11 apart, so neighbours overlap by 1 and
        // leave no gap. Radii go from 290 to 235.
        foreach (var (i, color) in new[]
            { Hex("FF7F8F"), Hex("FFB060"), Hex("FFF080"), Hex("8FEFA0"), Hex("7FC8FF"), Hex("C49BFF") }.Index())
        {
            var radius = 290 - i * 11f;
            using var arc = Paths.Build(path => path.AddArc(new(-radius, -radius, radius, radius), 180, 180));
            // Turns the stroked arc into an outline that can be filled with the gradient.
            using var band = Paths.Build(path => brush.Paint(color, 12).GetFillPath(arc, path));
            var (clear, full) = (color.Opacity(0), color.Opacity(.62f));
            using var paint = new SKPaint { IsAntialias = true };
            // Full colour holds from x -83 to 83 and fades to nothing at 166 on both sides. Clamp
            // keeps the rest of the half circle clear, so the narrow bounds cut nothing visible.
            paint.Shader = SKShader.CreateLinearGradient(
                new(-166, 0), new(166, 0), [clear, full, full, clear], [0, .25f, .75f, 1], SKShaderTileMode.Clamp);
            brush.Canvas.DrawPath(band, paint);
        }
    })
    {
        HidesInSnow = true,
    };

    /// <summary>
    /// The shadow has to precede the fountain, and the puddle follows the paving it lies on. The
    /// fountain stands at the same point as its cutout in Place.Painted.
    /// </summary>
    private static void Paint(Brush brush)
    {
        PaintGarden(brush);
        PaintPaving(brush);
        brush.Shadow(26, Foot + 20, 262, 92);
        brush.Put(Fountain, 0, Foot);
        // Moves the puddle up 16, to y 386 to 430, under the spot of the pose ShakeDry at (185,
        // 404).
        brush.At(0, -16, 0, 1, () => PaintPuddle(brush));
        PaintTubs(brush);
        PaintFlowerBed(brush);
    }

    /// <summary>
    /// Used for the middle and the sides alike, so its shapes span -1640 to 1640. The seed belongs
    /// to this block and keeps its random choices apart from what is painted before it.
    /// </summary>
    private static void PaintPaving(Brush brush) => brush.Seeded(3, () =>
    {
        // The plain tile is listed three times, so that the clay one is the exception.
        Ramp[] tiles = [Tile, Tile, Tile, Tile.Behind(Clay, .2f)];
        // The outer rings are clipped to the ground below a gently curved far edge; without the
        // clip they would run over the lawn.
        brush.Inside(Brush.Below(710, -1640, 236, -1100, 214, -430, 200, 430, 200, 1100, 214, 1640, 236), () =>
            brush.Rings(0, Foot + 10, 530, 1930, 70, 76, tiles));
        brush.Rings(0, Foot + 10, 230, 530, 50, 62, tiles);
        // Painted over the innermost part of the rings before, as a coloured band round the basin.
        // The three calls share a centre at y 180, so their joints follow one another.
        brush.Rings(0, Foot + 10, 230, 330, 25, 26, new Ramp("7FB4CC", "A9DCE6", "E6FAF6"),
            new Ramp("7FA4CC", "8FC3E8", "D5EEFA"), Tile);
        // Snow comes last, to cover the tiles everywhere but in the swept ovals.
        brush.SnowSheet(new(brush.Frame.Left, 180, brush.Frame.Right, 710), Swept);
    });

    /// <summary>Orange trees and flowers beside the basin.</summary>
    private static void PaintTubs(Brush brush)
    {
        foreach (var side in Paths.Sides)
        {
            // The 90 to either side covers 228 to 408, which holds the tree's box of 242 to 394
            // and both pots. Widen it if something is added further out.
            brush.Shared(side * 318, 90, () =>
            {
                brush.Shadow(side * 318 + 12, 74, 40, 10);
                brush.Outlined(new(side * 318 - 76, -140, side * 318 + 76, 84), () => Topiary(brush, side * 318, 70));
                brush.Pot(side * 345, 300, 40, side > 0 ? [Coral, Red, Pink] : [Lilac, White, Sky]);
                brush.Pot(side * 288, 340, 24, side > 0 ? [White, Sun] : [Rose, Pink]);
            });
        }
    }

    /// <summary>
    /// Pairs of x and y go round the edge. The larger soft shape under the water is the wet paving
    /// about it.
    /// </summary>
    private static void PaintPuddle(Brush brush)
    {
        using var puddle = Paths.Blob(
            112, 420, 128, 409, 156, 411, 170, 402, 214, 402, 236, 409, 262, 410, 270, 421, 248, 430, 236, 440, 196, 437,
            168, 446, 142, 436, 124, 434);
        brush.Soft(Paths.Grow(puddle, 7), Hex("9A6F78").Opacity(.3f), 3);
        brush.Fill(puddle, Pool[.85f].Opacity(.75f), Pool[.4f].Opacity(.6f));
        brush.Line(puddle, White.Opacity(.75f), 1.6f);
        brush.Inside(puddle, () => brush.Wavelets(new(120, 412, 250, 440), 9, White.Opacity(.8f)));
        // Stray drops beside the puddle, flattened to .45 of their width because they lie on the
        // ground.
        foreach (var (x, y, radius) in new[] { (92f, 432f, 6f), (282, 432, 5), (108, 446, 3.5f), (262, 446, 4) })
            brush.Oval(x, y, radius, radius * .45f, Pool[.7f].Opacity(.7f));
    }

    /// <summary>
    /// The near edge of the paving: lowest in the middle at 558, highest at 446 beside it. The
    /// points mirror each other, and meadow, kerb and bushes follow this one list, so they move
    /// together.
    /// </summary>
    private static void PaintFlowerBed(Brush brush)
    {
        float[] edge = [-1640, 480, -1250, 500, -900, 480, -640, 446, -440, 470, -230, 535, 0, 558, 230, 535, 440, 470, 640, 446, 900,
            480, 1250, 500, 1640, 480];
        brush.Meadow(Brush.Below(710, edge), Ramp.Summer.Behind(Ramp.Lawn[.5f], .5f));
        // Stones 34 wide at every 34 units, centred on their points, make an unbroken kerb.
        Brush.Along(Paths.Curve(false, edge), 34, (x, y, _) => brush.Shared(x, 20, () => brush.Board(x - 17, y - 9, 34, 18, Stone, 6)));
        // The bushes are 56 below the edge with a radius of 40, so their tops begin below the
        // kerb.
        Brush.Along(Paths.Curve(false, edge), 62, (x, y, _) =>
            brush.Shared(x, 60, () => brush.Bush(x, y + 56, 40, Ramp.Summer, brush.OneOf(Rose, Coral, Lilac), White)));
        // Follows the frame, so the picture being painted gets its whole width filled. The cast
        // comes before the division: a width of 1000 gives 83 flowers.
        brush.Flowers(brush.Frame.MidX, 665, brush.Frame.Width / 2, 36, (int)brush.Frame.Width / 12, 11, Sun, Coral, White, Pink);
    }

    /// <summary>Sky, cypresses, hedge, balustrade and lawn.</summary>
    private static void PaintGarden(Brush brush)
    {
        // Also the sky's lowest colour. Blended into woods, cypresses and hedge, in smaller shares
        // the nearer they are, it makes them recede.
        var haze = Hex("C9F0FA");
        brush.Sky(-704, -150, Hex("3FA6F0"), Hex("74C8F7"), haze);
        foreach (var (x, y, width, shape) in new[]
            { (230f, -300f, 400f, 0), (-260, -300, 320, 1), (-780, -300, 460, 2), (780, -300, 460, 1), (-1330, -280, 540, 0),
                (1330, -280, 540, 2) })
        {
            brush.Cloud(x, y, width, shape);
        }
        // Half haze, as the woods are the farthest thing on the ground.
        brush.Seeded(4, () => brush.Woods(48, Ramp.Summer.Behind(haze, .5f), -1640, -250, -1050, -290, -700, -240, -430, -270, 0, -240,
            430, -275, 700, -240, 1050, -290, 1640, -250));
        // Taller trees count as nearer and get less haze: a height of 250 takes .25, one of 460
        // only .04.
        foreach (var (x, height) in new[] { (190f, 250f), (278, 330), (378, 375), (520, 330), (610, 400), (985, 350), (1064, 425), (1230, 380),
            (1370, 450), (1500, 380), (1590, 460) })
        {
            foreach (var side in Paths.Sides)
                brush.Shared(side * x, 60, () => Cypress(brush, side * x, -170, height, Ramp.Fir.Behind(haze, .5f - height * .001f)));
        }
        // The hedge is painted after the cypresses and hides their feet at -170.
        var hedge = Ramp.Summer.Behind(haze, .14f);
        brush.Rect(brush.Frame.Left, -190, brush.Frame.Width, 70, 0, hedge[.1f]);
        brush.Row(70, 66, x => brush.Crown(x, -185, 62, 62, hedge, 8));
        // Begins at -130, so it overlaps the hedge's foot at -120 and leaves no sky between them.
        brush.Meadow(Brush.Below(260, -1640, -130, 1640, -130), Ramp.Lawn);
        // Balusters come after the lower board and before the rail. They reach -172, and the rail
        // from -180 to -168 covers their tips.
        brush.Snowy(new(brush.Frame.Left, -190, brush.Frame.Right, -110), () =>
        {
            brush.Board(-1640, -128, 3280, 14, Stone);
            brush.Row(24, 12, x => brush.At(x, -128, 0, 1, () => brush.Turned(Paths.Mirror(0, -44, 5, -42, 3.5f, -30, 8, -13, 4.5f, -2, 0, 0),
                Stone)));
            brush.Board(-1640, -180, 3280, 12, Stone);
        });
        // Nine posts on either side, from 220 to 1580, each with a pot on its top at -190.
        for (var i = 0; i < 9; i++)
        {
            foreach (var x in new[] { -220 - i * 170, 220 + i * 170 })
            {
                brush.Shared(x, 40, () =>
                {
                    brush.Board(x - 16, -190, 32, 78, Stone);
                    brush.Pot(x, -190, 17, Rose, White);
                });
            }
        }
        // These bushes stand on the lawn in front of the balustrade.
        brush.Row(66, 56, x => brush.Bush(x, -46, 44, Ramp.Summer, brush.OneOf(Rose, Coral, Pink), White));
        foreach (var side in Paths.Sides)
            brush.Shared(side * 310, 160, () => brush.Flowers(side * 310, 2, 130, 26, 44, 6.5f, Sun, Coral, Lilac, White));
    }

    /// <summary>
    /// Fifteen clumps from the foot to .98 of the height, the upper ones over the lower and a
    /// little lighter.
    /// </summary>
    private static void Cypress(Brush brush, float x, float y, float height, Ramp ramp)
    {
        for (var share = 0f; share < 1; share += .07f)
        {
            // For a height of 400 the size falls from about 50 at the foot to 9 at the top. The
            // 1.02 under the root keeps it above zero there, so that the tree doesn't end in
            // nothing.
            brush.Clump(x + brush.Between(-3, 3), y - height * share,
                height * .125f * MathF.Sqrt(1.02f - share * share) * (1 - share * .3f), ramp, 8, share * .15f - .05f);
        }
    }

    /// <summary>
    /// The trunk starts inside the tub, which is painted over its foot, and ends inside the crown.
    /// The fruit comes last and is red instead of orange in winter.
    /// </summary>
    private static void Topiary(Brush brush, float x, float y)
    {
        brush.Limb(8, 6, Ramp.Bark, x, y - 30, x + 2, y - 70, x, y - 120);
        brush.Board(x - 26, y - 42, 52, 46, Ramp.Of(Sky.Mix(Blue, .5f)), 5);
        brush.Board(x - 30, y - 48, 60, 10, Ramp.Of(White));
        brush.Crown(x, y - 138, 54, 50, Ramp.Spring, 9);
        brush.Scatter(x, y - 135, 42, 36, 8, (fx, fy) => brush.Shape(Paths.Oval(fx, fy, 7, 7), brush.IsWinter ? Red : Orange, .8f));
    }

    /// <summary>
    /// Zero is the middle of the foot, and up is negative. A drum's y is its lower edge, so the rim
    /// at -34 with a height of 10 ends at -44, where the water starts.
    /// </summary>
    private static void DrawBasins(Brush brush) => brush.Outlined(new(-270, -420, 270, 110), () =>
    {
        brush.Drum(0, 4, 256, 12, Stone);
        brush.Drum(0, -6, 240, 32, Stone);
        // Fifteen flowers round the front half only, since the sine stays positive between .2 and
        // 3. They grow from about 5 at the ends to 8 in the middle, as if nearer.
        for (var angle = .2f; angle < 3; angle += .196f)
        {
            brush.Shape(Paths.Petals(240 * MathF.Cos(angle), -15 + 240 * Brush.Flatness * MathF.Sin(angle),
                4 + 4 * MathF.Sin(angle), 6, .3f), Sky, .8f);
        }
        brush.Drum(0, -34, 252, 10, Stone);
        Water(brush, -44, 214);
        // Golden ovals seen through the water: they follow it, and the wash and the stem's base
        // then go over them.
        brush.Scatter(0, -8, 150, 26, 12, (x, y) => brush.Oval(x, y, 5.5f, 2.8f, Sun.Mix(Pool[.7f], .2f)));
        brush.Wash(16, -34, 130, 40, brush.Frosted(Pool[0], .25f), .6f);
        brush.Drum(0, -36, 56, 18, Stone, 48);
        // Each tier stands on the rim height of what is below it: -52 is about the top of the
        // base, -182 the first rim, and -312 carries the finial. If these move, the starts and
        // ends in Jets have to move too.
        Tier(brush, -52, -182, 146);
        Tier(brush, -182, -312, 78);
        brush.At(0, -312, 0, 1, () => brush.Turned(Paths.Mirror(0, -92, 8, -82, 19, -60, 9, -36, 8, -20, 18, -3, 0, 4), Stone));
    });

    /// <summary>A stream that widens, breaks up into drops and ends in a splash.</summary>
    private static void Jet(Brush brush, SKPoint from, SKPoint to, float height)
    {
        // Nine points from share 0 to .8. The stream stops there, and the drops below, which start
        // at .55, carry on to the end.
        float[] stream = [.. Enumerable.Range(0, 9).Select(i => Point(i * .1f)).SelectMany(point => new[] { point.X, point.Y })];
        brush.Fill(Brush.Tapered(4, 13, stream), Pool[.55f].Opacity(.85f), Pool[.7f].Opacity(.35f));
        brush.At(-1, -1, 0, 1, () => brush.Fill(Brush.Tapered(2.6f, 3, stream), SKColors.White, SKColors.White.Opacity(.5f)));
        for (var share = .55f; share < 1; share += .02f)
        {
            var drop = Point(share);
            var radius = brush.Between(1.1f, 2.6f);
            // The scatter widens along the way, from about 4 to either side where it starts to 8
            // at the end.
            brush.Oval(drop.X + brush.Between(-8, 8) * share, drop.Y, radius, radius * 1.7f, brush.OneOf(SKColors.White, Pool[.8f]));
        }
        brush.Line(Paths.Oval(to.X, to.Y, 17, 5.5f), SKColors.White.Opacity(.7f), 1.6f);
        brush.Wash(to.X, to.Y - 4, 20, 12, SKColors.White, .7f);
        // Five dabs from -150 to -30 degrees fan upwards from the landing point.
        for (var degrees = -150; degrees < 0; degrees += 30)
            brush.Dab(to.X, to.Y, degrees, brush.Between(9, 16), SKColors.White, .22f);

        // A straight line with a parabola on it, which is zero at both ends and full height in the
        // middle. From (-142, -182) to (-194, -42) with height 30, the middle is (-168, -112 -
        // 30), so y is -142.
        SKPoint Point(float share) =>
            new(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) - 4 * height * share * (1 - share));
    }

    /// <summary>A fluted bowl on a stem.</summary>
    private static void Tier(Brush brush, float foot, float rim, float radius)
    {
        // Rim lies above foot and so is the smaller number; swapped, the height would be negative
        // and turn the stem upside down.
        var height = foot - rim;
        var stem = 12 + radius * .12f;
        brush.At(0, foot, 0, 1, () => brush.Turned(
            Paths.Mirror(0, -height, stem * .7f, -height * .6f, stem * 1.15f, -height * .3f, stem * .75f, -height * .12f,
                stem * 1.3f, 0, 0, 9), Stone));
        // A radius of 146 gives a depth of about 83, one of 78 about 55, so the small bowl is
        // deeper for its width.
        var depth = radius * .42f + 22;
        // From 0 through 180 degrees is the lower half, as y grows downwards. The bowl is 4
        // narrower than the rim, which then juts out over it.
        using var bowl = Paths.Build(path => path.AddArc(new(-radius + 4, rim - depth, radius - 4, rim + depth), 0, 180));
        brush.Turned(bowl, Stone);
        brush.Inside(bowl, () =>
        {
            // Ten flutes that draw together from their place on the rim to .3 of it at the bottom;
            // the clip ends them at the bowl's curve.
            for (var across = -.9f; across < 1; across += .2f)
            {
                brush.Stroke(Stone[0].Opacity(.55f), 1.8f, across * radius, rim, across * radius * .85f, rim + depth * .62f,
                    across * radius * .3f, rim + depth);
            }
        });
        // Covers the bowl's cut top. Its upper edge is at rim - 1, the height given to Water, and
        // the water's radius leaves a lip of 13.
        brush.Drum(0, rim + 8, radius, 9, Stone);
        Water(brush, rim - 1, radius - 13);
        // Eleven points along the front of the rim, where the sine is positive; the first argument
        // grows with the bowl.
        brush.Icicles(radius * .34f, [.. Enumerable.Range(0, 11).SelectMany(i => new[]
        {
            radius * MathF.Cos(i * .3f + .07f), rim + 9 + radius * Brush.Flatness * MathF.Sin(i * .3f + .07f),
        })]);
    }

    /// <summary>
    /// The surface is as wide as the hole but lies lower, by about 13 for a radius of 214. Clipped
    /// to the hole, it leaves a crescent of dark stone at the back, which gives the basin its
    /// depth.
    /// </summary>
    private static void Water(Brush brush, float y, float radius)
    {
        using var hole = Paths.Oval(0, y, radius, radius * Brush.Flatness * .93f);
        brush.Fill(hole, Stone[.25f]);
        brush.Inside(hole, () =>
        {
            using var level = Paths.Oval(0, y + 4 + radius * .04f, radius, radius * Brush.Flatness * .93f);
            brush.Fill(level, brush.Frosted(Pool[.2f], .25f), brush.Frosted(Pool[.7f], .25f));
            brush.Line(level, White.Opacity(.8f), 2.4f);
            // One wavelet for 4 units of radius, so 53 in the large basin and 16 in the top bowl.
            brush.Wavelets(level.Bounds, (int)(radius / 4), White.Opacity(.55f));
        });
    }
}
