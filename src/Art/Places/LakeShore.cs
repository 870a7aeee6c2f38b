/*
 * Describes the lake as a Place and paints its middle picture. Place hands over Paint for that
 * picture, PaintSide for the ones beside it, and the lists of cutouts and spots that are put on
 * top. Both painters start with PaintLand, and the left side also calls PaintJetty and
 * PaintPlants, so changes to these show in more than one picture. Within a method, what comes
 * later covers what came before. Coordinates have y growing downwards, with the horizon at -290.
 * Winter isn't a separate scene: the methods ask brush.IsWinter and swap water for ice or leave
 * things out.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <summary>A mountain lake with a lighthouse, seen from a beach with a jetty.</summary>
internal static partial class LakeShore
{
    /// <summary>
    /// Height at which the water meets the far shore. Sky, mountains, water, ice and the mirrored
    /// shore are measured from it, but the hills in PaintFarShore and the cutouts have fixed
    /// heights.
    /// </summary>
    private const float Horizon = -290;

    /// <summary>Left of the counters in the upper right corner of the screen, which would hide its roof.</summary>
    private const float Tower = 176;

    /// <summary>
    /// Tones of the water from dark to light, also used for the waterfall and for water in buckets.
    /// </summary>
    private static readonly Ramp Lake = new("2F8FD0", "55C3E8", "C5F3F2");
    private static readonly Ramp Hull = new("C9504F", "F7806E", "FFC0A0");
    /// <summary>
    /// Colour into which distant mountains and trees fade; the wood and the cliff at the sides use
    /// it too.
    /// </summary>
    private static readonly SKColor Haze = Hex("D2EEF7");
    /// <summary>
    /// Shared by both halves of the boat and the two who sit in it. With a movement of their own,
    /// they would drift apart.
    /// </summary>
    private static readonly Movement Swell = Bob(3, 3.6f);
    /// <summary>
    /// One movement for the swimmer's normal spot and the one in wide windows.
    /// </summary>
    private static readonly Movement Paddling = Bob(2, 2.2f);

    /// <summary>Where the swimmer is in landscape windows.</summary>
    private static readonly SKPoint IceHole = new(540, 372);

    /// <summary>
    /// Has no outline as a whole, because DrawLighthouse outlines only the buildings and leaves
    /// island and foam without.
    /// </summary>
    private static readonly Cutout Lighthouse = new("Lighthouse", new(-190, -400, 190, 50), DrawLighthouse);
    /// <summary>
    /// The boat comes in two halves, so that its passengers can sit between the far side and the
    /// near one.
    /// </summary>
    private static readonly Cutout BoatBack = new Cutout("Boat back", new(-150, -60, 150, 30), DrawBoatBack).Outlined();
    /// <summary>
    /// Not outlined here: DrawBoatFront gives the hull an outline itself and keeps it off the
    /// reflections and the foam.
    /// </summary>
    private static readonly Cutout BoatFront = new("Boat front", new(-170, -56, 170, 70), DrawBoatFront);
    /// <summary>
    /// Duck and duckling share one drawing and differ in colour here and in size where they are
    /// placed.
    /// </summary>
    private static readonly Cutout Duck = new Cutout("Duck", new(-26, -40, 30, 8), brush => DrawDuck(brush, White)) { Reaction = Reaction.Hop }.Outlined();
    private static readonly Cutout Duckling = new Cutout("Duckling", new(-26, -40, 30, 8), brush => DrawDuck(brush, Sun)) { Reaction = Reaction.Hop }.Outlined();
    private static readonly Cutout Reeds = new("Reeds", new(-120, -290, 140, 10), DrawReeds);

    /// <summary>
    /// Drawn small, for the far water; the landmark enlarges it 2.6 times.
    /// </summary>
    private static readonly Cutout Sailboat = new("Sailboat", new(-30, -66, 30, 10), brush =>
    {
        brush.Fill(Paths.Poly(2, 1, -62, 25, -9, 1, -9), White);
        brush.Fill(Paths.Poly(2, -2, -52, -22, -9, -2, -9), Sun);
        brush.Fill(Paths.Poly(3, -26, -7, 27, -7, 18, 3, -18, 3), Coral);
        brush.Dab(-28, 5, 0, 56, White.Opacity(.7f), .1f);
    })
    {
        // On ice there is no place for a sailing boat, so it disappears in winter. The landmark
        // leaves it out in the same way.
        Reaction = Reaction.Rock,
        HidesInSnow = true,
    };

    /// <summary>
    /// A small emblem of the place, composed of its cutouts. In winter, a snowman fills the spot of
    /// the boat, which is hidden then.
    /// </summary>
    private static readonly Cutout Landmark = new("Lake landmark", new(-330, -400, 330, 130), brush =>
    {
        brush.Put(Lighthouse, 80, 10);
        if (brush.IsWinter)
            brush.Snowman(-205, 5, 1.5f, Coral);
        else
            brush.Put(Sailboat, -170, 50, 2.6f);
    });

    /// <summary>
    /// Builds a new Place with new lists on every read. The boat is tied together by numbers: its
    /// back stands in Details and its front in Foreground, both at (150, 160) and with Swell, and
    /// the spots at (98, 168) and (205, 168) lie between them. FloatingBox is an index from 0, so 4
    /// means the box at (312, 30), under which a ripple lies at (312, 59). A new box in front of it
    /// would shift that index.
    /// </summary>
    public static Place Place => new("Lake", Paint, Landmark)
    {
        Spots = new Dictionary<string, Spot>
        {
            ["Toffee"] = new(-150, 22, Pose.Fish, Facing.Right) { KeepsPose = true },
            ["Oreo"] = new(98, 168, Pose.Row) { KeepsPose = true, Movement = Swell, BalloonLean = 12 },
            ["Marshmallow"] = new(205, 168, Pose.Ride) { KeepsPose = true, Movement = Swell, BalloonLean = -12 },
            ["Corgi"] = new(150, 440, Pose.Paddle)
            {
                KeepsPose = true,
                Movement = Paddling,
                Side = new(IceHole.X, IceHole.Y, Paddling),
            },
            ["Dexter"] = new(-66, 388, Pose.SkimStone, Facing.Right) { BalloonLean = 40 },
        },
        Notice = new(-204, 510),
        WideNotice = new(-500, 528),
        Boxes = [new(-262, 236), new(-268, 306), new(-180, 300), new(-250, -10), new(312, 30)],
        FloatingBox = 4,
        SunnyGround = new(-424, -100, 424, 560),
        Side = PaintSide,
        SideDetails = [.. DetailsOfSides()],
        SideForeground = [.. ForegroundOfSides()],
        Painted =
        [
            new(Lighthouse with { Reaction = Reaction.Swell, ClickBounds = new(-60, -380, 60, -20) }, Tower, -125)
            {
                // The glow belongs into the lamp, which DrawLighthouse paints from -310 to -270.
                // With the lighthouse standing at -125, that is -435 to -395, and -418 lies within
                // it.
                Carried = [new(Cutouts.Light(Sun), Tower, -418, Glow(3)) { Size = 1.8f }],
            },
        ],
        Snowmen = [(-740, 300, 1.1f, Blue), (-1300, 350, 1.25f, Coral), (780, 184, 1.05f, Coral), (664, 206, .85f, Mint)],
        Details =
        [
            new(Cutouts.Cloud, -480, -640, Drift(960, 0, 110, .3f)) { Size = .9f },
            new(Cutouts.Birds, -260, -380, Drift(420, -130, 28, .3f)),
            new(Sailboat, -420, -232, Drift(180, 0, 60, .5f)),
            .. Cutouts.Spread(16, new(-380, -270, 60, -60), (x, y, phase) =>
                new(Cutouts.Glint, x, y, Twinkle(2.3f, phase)) { Size = .7f }),
            .. Cutouts.Spread(9, new(-40, -40, 400, 520), (x, y, phase) => new(Cutouts.Glint, x, y, Twinkle(2.9f, phase))),
            new(Duck, 226, 272, Bob(2, 2.4f, 0, 3)),
            new(Duckling, 264, 284, Bob(2, 2.4f, .2f, 5)) { Size = .55f },
            new(Duckling, 292, 292, Bob(2, 2.4f, .4f, 5)) { Size = .55f },
            new(Cutouts.Ripple, 150, 205, Ripple(3.6f)) { Size = 3 },
            new(Cutouts.Ripple, 312, 59, Ripple(4.1f, .5f)) { Size = 1.4f },
            new(BoatBack, 150, 160, Swell),
        ],
        Foreground =
        [
            new(BoatFront, 150, 160, Swell),
            new(Reeds, 370, 720, Sway(2, 4.2f)) { IsMirrored = true, Size = 1.15f },
            new(Reeds, 230, 790, Sway(2.4f, 3.7f, .3f)),
            new(Cutouts.Grass(Ramp.Summer, Pink, White, Sun), -380, 715, Sway(2, 4.6f, .6f)) { Size = 1.2f },
            new(Cutouts.Grass(Ramp.Spring, White, Pink), -220, 770, Sway(2, 3.9f, .1f)),
        ],
    };

    /// <summary>
    /// Paints the middle picture from back to front: land, reflection and lighthouse, then beach,
    /// jetty and plants.
    /// </summary>
    private static void Paint(Brush brush)
    {
        PaintLand(brush.ForWholePlace());

        // Only water reflects the tower, and not ice.
        var reflection = brush.IsWinter ? 0 : 1;
        // The loop runs in winter too, but with an opacity of 0.
        for (var i = 0; i < 9; i++)
        {
            // Nine strokes from the island downwards, each 3 shorter and a little fainter. i / 2 %
            // 2 changes the colour after two rows, so white and coral alternate like the bands of
            // the tower: rows 0 and 1 are white, 2 and 3 coral.
            brush.Dab(Tower - 30 + brush.Between(-8, 8) + i, -82 + i * 11, 0, 66 - i * 3,
                (i / 2 % 2 == 0 ? White : Coral).Opacity(reflection * (.5f - i * .04f)), .2f);
        }
        // The same cutout and position as the entry under Painted in Place; the two must agree, or
        // the tower would jump when it reacts.
        brush.Put(Lighthouse, Tower, -125);
        PaintBeach(brush);
        // The jetty stands in front of the sand, and the plants in front of the jetty.
        PaintJetty(brush);
        PaintPlants(brush);
    }

    /// <summary>The sky, the lake with its far shore, and the bare beach over the whole width.</summary>
    private static void PaintLand(Brush brush)
    {
        // Ends at the horizon, where PaintWater takes over.
        brush.Sky(-704, Horizon, Hex("5DB4F2"), Hex("9ADAF8"), Hex("EAF8F0"));
        foreach (var (x, y, width, shape) in new[]
            { (-1320f, -400f, 560f, 2), (-760, -380, 480, 1), (250, -375, 440, 2), (800, -380, 480, 0), (1320, -400, 560, 1) })
        {
            brush.Cloud(x, y, width, shape);
        }
        // Must precede the water, which covers whatever reaches below the horizon.
        PaintFarShore(brush, White);
        PaintWater(brush);
        // Mirrors the far shore in the water or ice, limited to the 200 units below the horizon.
        brush.Inside(Paths.Rect(brush.Frame.Left, Horizon, brush.Frame.Width, 200, 0), () =>
        {
            // Blurs more along the height than the width, as ripples do with a reflection.
            using var blur = SKImageFilter.CreateBlur(2, 7);
            using var faint = new SKPaint { Color = White.Opacity(.3f), ImageFilter = blur };
            // The layer collects the whole shore first, and blur and 30 percent opacity apply once
            // at Restore. Applied to each shape, they would let the mountains show through one
            // another.
            brush.Canvas.SaveLayer(new(brush.Frame.Left, Horizon, brush.Frame.Right, Horizon + 200), faint);
            // The scale of -.7 flips and flattens the shore, and the shift of 1.7 times the
            // horizon keeps the waterline in place: 1.7 * -290 + .7 * 290 = -290. A point 245
            // above it lands 171.5 below, still inside the clip.
            brush.At(0, Horizon * 1.7f, 0, 1, -.7f, () => PaintFarShore(brush.ForWholePlace(), Hex("B5CBF0")));
            // Puts the layer on the canvas; it must stay paired with SaveLayer and come before the
            // paint and its filter are disposed.
            brush.Canvas.Restore();
        });
        brush.Wash(-180, -170, 260, 130, White, .45f);
        if (brush.IsWinter)
        {
            // Comes after the ice and its reflections, into which the pools are cut.
            PaintOpenWater(brush);
        }
        else
        {
            // Two passes, dark and then light, give the waves both sides. They start 3 below the
            // horizon, which keeps the shoreline clear.
            foreach (var color in new[] { Lake[0].Opacity(.3f), White.Opacity(.55f) })
                brush.Wavelets(new(brush.Frame.Left, Horizon + 3, brush.Frame.Right, 700), 980, color);
        }
        // Covers the water up to the shore, so everything on the lake's surface has to be finished
        // by now.
        PaintSand(brush);
        brush.Meadow(Brush.Below(730, Bank), Ramp.Lawn);
        // Tufts along the upper edge of the meadow hide its smooth outline.
        Brush.Along(Paths.Curve(false, Bank), 8, (x, y, _) =>
            brush.Tuft(x, y + 6, brush.Between(12, 24), Ramp.Lawn[brush.Between(.3f, .8f)]));
    }

    /// <summary>A shadow on snow or ice.</summary>
    private static SKColor SnowShade => Hex("7F90BE").Opacity(.3f);

    private static void PaintWater(Brush brush)
    {
        if (brush.IsWinter)
        {
            // Seeded with a fixed number, as the pools are, which ties the random marks in the ice
            // to that number.
            brush.Seeded(12, () => brush.Ice(Paths.Rect(brush.Frame.Left, Horizon, brush.Frame.Width, 704 - Horizon, 0), Hex("E6F6FB"), Hex("B4DDF0"), 80));
            brush.FarLight(Horizon, -40);
        }
        else
        {
            // Light at the horizon, darkest in the middle and lighter again near the beach.
            brush.Band(Horizon, 704, Lake[.85f], Lake[.42f], Lake[.25f], Lake[.42f], Lake[.55f]);
        }
    }

    /// <summary>The boat has a pool in the ice. In landscape windows, the swimmer has a small one of its own.</summary>
    private static void PaintOpenWater(Brush brush)
    {
        // Spans about -86 to 378 and -50 to 516, which takes in the boat, the ducks, the floating
        // box and the swimmer's spot at (150, 440). If one of these moves, it needs water here.
        brush.Seeded(5, () => PaintPool(
            brush,
            [
                -86, 44, -78, 2, -40, -30, 22, -44, 96, -34, 150, -50, 240, -46, 326, -30, 366, 30, 378, 132, 366, 220, 376, 292, 330, 352,
                322, 420, 262, 474, 186, 486, 128, 516, 66, 462, 36, 388, -10, 330, -22, 250, -66, 186, -76, 112,
            ],
            [(302, 96, 26), (286, 372, 36), (84, 424, 30), (6, 262, 28), (326, 262, 20), (112, -12, 18)]));
        var (x, y) = (IceHole.X, IceHole.Y);
        // The points are offsets from IceHole, so the small pool follows the swimmer. It is
        // painted in each picture, as part of the land.
        brush.Seeded(6, () => PaintPool(
            brush,
            [
                x - 108, y - 6, x - 74, y - 34, x - 22, y - 40, x + 30, y - 54, x + 84, y - 36, x + 116, y - 2, x + 88, y + 26, x + 40, y + 34,
                x - 14, y + 46, x - 70, y + 30,
            ],
            [(x + 78, y + 4, 15)]));
    }

    /// <summary>Snow and broken ice lie around the water, and floes in it. On the far side, the edge of the ice shows.</summary>
    private static void PaintPool(Brush brush, float[] edge, (float X, float Y, float Size)[] floes)
    {
        // How much of the ice's edge is visible on the far side of the water.
        const float thickness = 9;
        using var pool = Paths.Poly(7, edge);
        // A wide, soft rim and then the snow bank go under the pool, so that only their outer
        // parts remain.
        brush.Soft(pool, Hex("8FC0DA").Opacity(.4f), 12, width: 30);
        brush.SnowBank(pool, 8);
        brush.Fill(pool, Hex("E4F2F9"), Hex("94BFD8"));
        // The water is moved down by the thickness while the clip stays in place. A strip of 9
        // along the far edge keeps the pale fill from before and looks like the side of the ice;
        // on the near side the water runs up to the edge.
        brush.Inside(pool, () => brush.At(0, thickness, 0, 1, () =>
        {
            brush.Blend(pool, isAcross: false, Hex("A8D6E8"), Hex("6DB3D2"), Hex("4A95BF"), Hex("3D84B0"));
            brush.Soft(pool, Hex("2F6F9C").Opacity(.5f), 7, width: 12);
            brush.Wash(pool.Bounds.MidX, pool.Bounds.Top + 30, pool.Bounds.Width * .4f, 34, White, .5f);
            // The number of waves follows the height: the boat's pool, about 566 high, gets some
            // 62 of them.
            brush.Wavelets(pool.Bounds, (int)(pool.Bounds.Height / 9), White.Opacity(.4f));
            // Drawn inside the shifted group, so a floe listed at y = 96 appears at 105.
            foreach (var (x, y, size) in floes)
                PaintFloe(brush, x, y, size);
        }));
    }

    private static void PaintFloe(Brush brush, float x, float y, float size)
    {
        // All corners scale with the size: a floe is twice as wide as its size and about .7 of it
        // high.
        using var floe = Paths.Poly(3, x - size, y, x - size * .5f, y - size * .3f, x + size * .2f, y - size * .36f, x + size * .7f, y - size * .2f,
            x + size, y + size * .08f, x + size * .3f, y + size * .34f, x - size * .6f, y + size * .26f);
        // Three copies of one shape, stacked from below: a soft shadow 9 lower, the side 4 lower
        // and the top in place.
        brush.At(0, 9, 0, 1, () => brush.Soft(floe, Hex("2F6F9C").Opacity(.4f), 3));
        brush.At(0, 4, 0, 1, () => brush.Fill(floe, Hex("A5CFE3")));
        brush.Fill(floe, SKColors.White, Hex("DDF0F8"));
    }

    /// <summary>
    /// Called twice by PaintLand, upright and mirrored. The colour of the snow is a parameter
    /// because the reflection needs a duller one.
    /// </summary>
    private static void PaintFarShore(Brush brush, SKColor peakSnow)
    {
        var peaks = new Ramp("6482CC", "8DA8E0", "B5CBF0");
        // The rear mountains use the same tones, mixed with haze, so that they recede.
        var far = peaks.Behind(Haze, .12f);
        // The feet are at -300, 10 above the horizon. The hills painted next reach up to at least
        // -318 and hide them. Order matters here too: the large mountain at -170 comes last and
        // stands in front.
        brush.Mountain(-560, Horizon - 10, 230, 140, far, Haze);
        brush.Mountain(-860, Horizon - 10, 300, 200, peaks, Haze, peakSnow);
        brush.Mountain(-1180, Horizon - 10, 250, 150, far, Haze);
        brush.Mountain(-1470, Horizon - 10, 320, 225, peaks, Haze, peakSnow);
        brush.Mountain(90, Horizon - 10, 240, 170, far, Haze);
        brush.Mountain(980, Horizon - 10, 330, 230, far, Haze, peakSnow);
        brush.Mountain(680, Horizon - 10, 260, 140, peaks, Haze);
        brush.Mountain(400, Horizon - 10, 220, 150, peaks, Haze);
        brush.Mountain(1400, Horizon - 10, 340, 190, peaks, Haze);
        brush.Mountain(-170, Horizon - 10, 320, 245, peaks, Haze, peakSnow);
        brush.Fill(Brush.Below(Horizon, -1640, -350, -1300, -392, -1000, -340, -700, -350, -430, -385, -300, -365, -120, -318, 60, -322,
            250, -345, 430, -335, 650, -362, 900, -340, 1200, -380, 1640, -350), brush.Frosted(Hex("93CFA4"), .85f),
            brush.Frosted(Hex("B7E09A"), .85f));
        // Random steps of 7 to 16 leave no even rhythm. The row fills only the brush's own frame.
        for (var x = brush.Frame.Left; x < brush.Frame.Right; x += brush.Between(7, 16))
        {
            // The sine lets the height of the wood swell by up to 40 and sink again about every
            // 785 units.
            brush.Fir(x, Horizon + 1, brush.Between(22, 38) + 40 * MathF.Abs(MathF.Sin((x + 20) * .004f)),
                Ramp.Fir.Behind(Haze, brush.Between(.25f, .5f)));
        }
        // A strip of beach across the horizon. In the upright picture, the water painted
        // afterwards hides its lower half.
        brush.Rect(brush.Frame.Left, Horizon - 2, brush.Frame.Width, 4, 0, Sand);
    }

    private static void PaintSand(Brush brush)
    {
        using var line = Paths.Curve(false, Shore);
        // The land between the shore and y = 730. The jetty builds the same shape to find out
        // where the ground is.
        using var sand = Brush.Below(730, Shore);
        if (!brush.IsWinter)
        {
            // Bright shallow water that widens from 60 to 300 towards the viewer. Half of it lies
            // on land and is covered by the sand.
            brush.Soft(Brush.Tapered(60, 300, Shore), Hex("A9F2E2").Opacity(.85f), 30);
            // A second, fainter line of foam, moved away from the beach to the upper right.
            brush.At(20, -22, 0, 1, () => brush.Line(line, White.Opacity(.45f), 3));
        }
        // The share runs from 0 to 1 along the shore, so the foam is twice as wide at the near end
        // as at the far one. The sand then covers its inner part.
        Brush.Along(line, 14, (x, y, share) =>
            brush.Oval(x + 4, y - 4, brush.Between(7, 12) * (1 + share), brush.Between(4, 7) * (1 + share * .7f), White));
        brush.Fill(sand, Hex("FFF3D0"), Hex("F4D6A0"));
        brush.Drifts(sand);
        // The rest is wet sand and grains, which snow would hide.
        if (brush.IsWinter)
            return;
        brush.Inside(sand, () =>
        {
            // Wet sand along the water. The clip leaves only the half of the band that lies on
            // land.
            brush.Soft(Brush.Tapered(20, 80, Shore), Hex("E2BE8C").Opacity(.8f), 5);
            foreach (var (x, y, reach, count) in new[] { (-1000f, 290f, 640f, 700), (-160, 470, 320, 330) })
            {
                // Grains are strewn in two areas, one for the left beach and one for the middle,
                // and the clip drops those that fall on water.
                brush.Scatter(x, y, reach, 310, count, (grainX, grainY) =>
                    brush.Oval(grainX, grainY, brush.Between(1, 4), brush.Between(.8f, 2), brush.OneOf(Hex("DDB683"), White)));
            }
        });
    }

    /// <summary>
    /// Small things that only the middle picture has, unlike the plants, which the left side paints
    /// as well.
    /// </summary>
    private static void PaintBeach(Brush brush)
    {
        // Paw prints, flattened and turned to lie on the ground; left out in winter, as is the
        // starfish below.
        if (!brush.IsWinter)
            brush.Scatter(-90, 490, 30, 70, 7, (x, y) => brush.At(x, y, 20, .17f, .12f, () => Icons.Paw(brush, Hex("D9B07C"))));
        foreach (var (x, y, radius) in new[] { (-225f, 385f, 11f), (-207, 394, 8), (-238, 398, 9), (75, 585, 26), (112, 606, 15) })
            brush.Rock(x, y, radius, Ramp.Rock);
        brush.Outlined(new(-370, 230, 30, 620), () =>
        {
            if (!brush.IsWinter)
                brush.At(-20, 575, 14, 1, .75f, () => brush.Shape(Paths.Star(20, .48f), Coral));
            // The bucket is wider at the top, 22 against 17. It is 32 high and stands at 289, so
            // its rim and the water in it lie at 257.
            brush.Drum(-334, 289, 17, 32, Ramp.Of(Sun), 22);
            brush.Oval(-334, 257, 18, 6, Lake[.5f]);
            brush.Stroke(White, 2.4f, -355, 258, -346, 280, -322, 280, -313, 258);
        });
    }

    /// <summary>The stones and flowers of the beach over the whole width. Each picture draws what it shows.</summary>
    private static void PaintPlants(Brush brush)
    {
        // Shared takes a centre and a reach to the sides, which tell whether a picture shows the
        // thing. Twice the radius leaves room around the rock.
        foreach (var (x, y, radius) in new[] { (-375f, 225f, 46f), (-470, 232, 40), (-320, 245, 26) })
            brush.Shared(x, 2 * radius, () => brush.Rock(x, y, radius, Ramp.Rock));
        brush.Shared(-1010, 80, () => brush.Rock(-1010, 540, 44, Ramp.Rock, Ramp.Spring));
        foreach (var (x, y, reach, count, colors) in new (float, float, float, int, SKColor[])[]
        {
            (-328, 488, 38, 14, [White, Pink, Sun]), (-748, 488, 92, 34, [White, Pink, Sun]), (-900, 570, 180, 50, [White, Sky, White]),
            (-1320, 570, 190, 50, [Pink, Coral, White]),
        })
        {
            // The extra 30 covers flowers that stick out over the edge of their bed.
            brush.Shared(x, reach + 30, () => brush.Flowers(x, y, reach, 50, count, 8.5f, colors));
        }
    }

    /// <summary>
    /// The reach of 360 around -400 gives -760 to -40, which takes in the whole outlined frame of
    /// the jetty.
    /// </summary>
    private static void PaintJetty(Brush brush) => brush.Shared(-400, 360, () =>
    {
        using var shade = Paths.Poly(18, -700, 64, -104, 64, -84, 108, -700, 110);
        using var sand = Brush.Below(730, Shore);
        // The shadow minus the sand, so that it falls on the water or ice alone.
        brush.Soft(shade.Op(sand, SKPathOp.Difference), brush.IsWinter ? SnowShade : Lake[0].Opacity(.45f), 8);
        // No ripples on ice. The post at -640 is missing because it stands on the beach.
        foreach (var x in brush.IsWinter ? [] : new[] { -500, -370, -240, -112 })
            brush.Ripple(x, 102, 26);
        brush.Outlined(new(-760, -150, -60, 140), () =>
        {
            // The rear posts go first, so that the deck hides their fronts. Receding moves them to
            // the right of the front ones they belong to.
            foreach (var x in new[] { -640, -500, -370, -240 })
                brush.Drum(Receding(x), -16, 10, 40, Ramp.Bark);
            brush.Board(-722, 40, 628, 24, Ramp.Bark);
            brush.Icicles(30, -716, 64, -420, 64, -98, 64);
            // Receding pulls x towards -130 by 18 percent: the corner at -722 becomes about -615
            // on the far edge, and the one at -94 about -100. The deck narrows as it recedes.
            using var deck = Paths.Poly(3, -722, 42, Receding(-722), -24, Receding(-94), -24, -94, 42);
            brush.Fill(deck, Ramp.Timber[1], Ramp.Timber[.72f]);
            // The joints lie 28 apart on the near edge and run towards the same point as the sides
            // of the deck.
            for (var x = -694; x < -110; x += 28)
                brush.Stroke(Ramp.Timber[.3f].Opacity(.7f), 2, x, 42, Receding(x), -22);
            brush.Rect(-722, 38, 628, 7, 3, Ramp.Timber[.9f]);
            // The front posts rise to 22, above the deck's edge at 42. The one at -112 ends at 50,
            // below it, and leaves the end of the jetty free for the angler.
            foreach (var x in new[] { -640, -500, -370, -240, -112 })
                brush.Drum(x, 100, 12, x == -112 ? 50 : 78, Ramp.Bark);
            brush.Drum(-305, 46, 9, 44, Ramp.Bark);
            brush.Line(Paths.Oval(-305, 66, 19, 19), White, 12);
            brush.Stroke(Ramp.Timber[.9f], 3, -314, 50, -314, 18, -296, 18, -296, 50);
            // Four red bands of 14 degrees, a quarter turn apart and starting at 35. Their square
            // must match the ring's centre and radius: -324 to -286 is -305 plus or minus 19.
            for (var i = 0; i < 4; i++)
                brush.Line(Paths.Build(path => path.AddArc(new(-324, 47, -286, 85), i * 90 + 35, 14)), Red, 12);
            brush.Drum(-275, 12, 15, 28, Ramp.Of(Steel), 19);
            brush.Oval(-275, -16, 15, 5, Lake[.4f]);
            brush.Leaf(-275, -16, -70, 20, Ramp.Of(Orange));
            // The gull sits on the rear post at -370, whose top is at -16 - 40 = -56. The negative
            // scale turns it round.
            brush.At(Receding(-370) + 2, -56, 0, -1, 1, () => brush.Bird(White));
        });

        // Where the joint between two planks that begins at x meets the far edge of the deck
        static float Receding(float x) => -130 + (x + 130) * .82f;
    });

    private static void DrawLighthouse(Brush brush)
    {
        // Foam around the island goes first, and the island covers its inner part.
        brush.Fill(Paths.Fluffy(Paths.Oval(0, 16, 160, 22), 26, .2f), White.Opacity(.8f));
        using var island = Paths.Blob(-140, 10, -90, -36, 10, -52, 110, -34, 150, 10, 0, 28);
        brush.Fill(island, Ramp.Lawn[.8f], Ramp.Lawn[.3f]);
        brush.SnowRoof(island, 1);
        // The trees come before the buildings and so stand behind the tower.
        brush.Fir(104, -24, 128, Ramp.Fir);
        brush.Fir(135, -4, 88, Ramp.Fir);
        brush.Outlined(new(-120, -390, 70, 10), () =>
        {
            brush.Board(-98, -66, 70, 44, Ramp.Of(Cream));
            brush.Shape(Paths.Poly(4, -108, -62, -92, -94, -24, -94, -24, -62), Blue, 1);
            brush.Rect(-82, -54, 16, 17, 3, Sky);
            // Five bands of 47, each with a top radius equal to the foot of the next: 44 to 40.4,
            // then 40.4 to 36.8. The sides therefore run straight. The tower ends at -259, just
            // above the foot of the balcony.
            for (var band = 0; band < 5; band++)
                brush.Drum(0, -24 - band * 47, 44 - band * 3.6f, 47, band % 2 == 0 ? Ramp.Of(White) : Hull, 40.4f - band * 3.6f);
            brush.Fill(Brush.Arch(-4, -8, 11, 34), DarkWood);
            brush.Fill(Brush.Arch(-3, -112, 6, 19), Blue.Shade(.3f));
            brush.Fill(Brush.Arch(-3, -208, 5, 17), Blue.Shade(.3f));
            brush.Drum(0, -256, 30, 12, Ramp.Of(Blue), 40);
            // The lamp room, 40 high. The glow that Place adds is set to this spot.
            brush.Drum(0, -270, 21, 40, new("F5B544", "FFE58F", "FFFDE8"));
            // Seven railing posts. The outer ones sit up to 9 higher, which bends the row round
            // the front of the balcony.
            for (var x = -36; x <= 36; x += 12)
                brush.Stroke(Blue.Shade(.4f), 2, x, -256 - MathF.Abs(x) * .25f, x, -272 - MathF.Abs(x) * .25f);
            brush.Turned(Paths.Poly(6, -34, -304, 0, -346, 34, -304, 0, -298), Hull);
            brush.Oval(0, -346, 5, 5, Sun);
        });
        // Rocks at the waterline come last, to hide the island's lower edge.
        foreach (var (x, y, radius) in new[]
            { (-128f, 14f, 26f), (130, 20, 26), (-84, 26, 22), (84, 30, 24), (-34, 32, 17), (36, 34, 15) })
        {
            brush.Rock(x, y, radius, Ramp.Rock);
        }
        brush.Bush(54, -8, 26, Ramp.Spring, Pink);
    }

    /// <summary>
    /// The far side and the floor of the boat, whose near edge is later covered by DrawBoatFront at
    /// the same position.
    /// </summary>
    private static void DrawBoatBack(Brush brush)
    {
        using var inside = Paths.Blob(-140, -32, -70, -42, 40, -42, 128, -28, 120, 4, 0, 14, -100, 0);
        brush.Fill(inside, Ramp.Timber[.35f], Ramp.Timber[0]);
        brush.Line(inside, Cream, 7);
    }

    private static void DrawBoatFront(Brush brush)
    {
        // One curve for the upper edge of the hull, the stripe, the seam and the rail. The hull
        // also has to return to its first point, (-144, -34).
        float[] gunwale = [-144, -34, -90, -12, 0, -4, 80, -8, 132, -26];
        using var hull = Paths.Build(path =>
        {
            path.AddPath(Paths.Curve(false, gunwale));
            path.QuadTo(132, 30, 96, 38);
            path.QuadTo(0, 52, -82, 38);
            path.QuadTo(-130, 20, -144, -34);
        });
        // Reflections below the hull, kept outside the outlined group and painted first, so the
        // hull covers their upper parts.
        foreach (var (x, y, length) in new[] { (-104f, 48f, 190f), (-70, 56, 170), (-84, 63, 90), (20, 63, 60) })
            brush.Dab(x, y, 0, length, Hull[.35f].Opacity(.4f), .09f);
        brush.Outlined(new(-160, -50, 150, 66), () =>
        {
            brush.Fill(hull, Hull[.75f], Hull[.25f]);
            brush.Inside(hull, () =>
            {
                // Copies of the gunwale, 19 and 35 lower, cut off where the hull ends.
                brush.At(0, 19, 0, 1, () => brush.Stroke(White, 7, gunwale));
                brush.At(0, 35, 0, 1, () => brush.Stroke(Hull[0], 1.4f, gunwale));
            });
            brush.Stroke(Cream, 9, gunwale);
        });
        // Flecks of foam along the waterline, placed on a parabola by their middle: the one at
        // -116 has its middle at -103 and lies at 33.6, the one at -6 at 40.6. They follow the
        // curve of the hull's bottom.
        foreach (var (x, length) in new[] { (-116f, 26f), (-82, 44), (-30, 16), (-6, 58), (62, 14), (84, 34) })
            brush.Dab(x, 41 - (x + length / 2) * (x + length / 2) * .0007f, 0, length, White.Opacity(.9f), .12f);
        // Last, because the oar hangs over the near side.
        DrawOar(brush);
    }

    /// <summary>The end of its blade is under water.</summary>
    private static void DrawOar(Brush brush)
    {
        // The clip ends at y = 46, the surface of the water. The oar is drawn straight down and
        // turned by 45 degrees, so its tip would reach 54, and the lowest part of the blade is cut
        // away.
        brush.Inside(Paths.Rect(-170, -50, 170, 96, 0), () => brush.Outlined(new(-170, -40, -40, 70), () => brush.At(-60, -22, 45, 1, () =>
        {
            brush.Stroke(Ramp.Timber[.45f], 6, 0, 0, 0, 66);
            brush.Shape(Paths.Poly(5, -4, 56, 4, 56, 10, 70, 10, 108, -10, 108, -10, 70), Ramp.Timber[.72f]);
            brush.Rect(-10, 84, 20, 7, 0, Hull[.5f]);
        })));
        // A ring on the water where the blade goes in, at about (-128, 46). It lies outside the
        // clip, which would halve it.
        brush.Line(Paths.Oval(-126, 46, 17, 4.5f), White.Opacity(.85f), 2);
    }

    private static void DrawDuck(Brush brush, SKColor color)
    {
        brush.Shape(Paths.Blob(-16, -10, -2, -16, 14, -15, 25, -21, 20, -4, 2, 2, -13, 0), color);
        // The beak goes before the head, which covers its root.
        brush.Fill(Paths.Poly(2, -16, -28, -25, -23, -15, -20), Orange);
        brush.Shape(Paths.Oval(-8, -25, 10, 10), color);
        brush.Oval(-11, -27, 1.8f, 2.1f, Night);
        // The wing takes a darker shade of the body's colour, so it suits ducks and ducklings
        // alike.
        brush.Stroke(color.Shade(.4f), 1.4f, -2, -8, 6, -4, 14, -9);
    }

    private static void DrawReeds(Brush brush)
    {
        // In winter, the reeds turn brown instead of disappearing.
        var leaves = brush.IsWinter ? Ramp.Timber : Ramp.Summer;
        for (var i = 0; i < 26; i++)
        {
            var x = brush.Between(-60, 60);
            // Later blades are shorter, by up to 50, and lighter, so the clump has dark, tall ones
            // at the back and bright ones in front.
            brush.Blade(x, 8, brush.Between(150, 250) - i * 2, x * .6f + brush.Between(-20, 30), 13,
                leaves[.1f + i * .018f + brush.Between(0, .2f)]);
            // Lets only blades 3, 9, 15 and 21 go on to a stalk. As these are drawn in between,
            // later blades partly cover them.
            if (i % 6 != 3)
                continue;
            var stalk = -60 + i * 6;
            // Stalks fan out: 3 gives -42, which stands at x = -25 and leans 9 degrees to the
            // left, while 21 gives 66, at 40 and 14.5 degrees to the right. i * 7 % 4 is 1 or 3
            // here, so the sizes alternate between .88 and 1.08. The tallest reaches about 283,
            // just inside the frame of Reeds.
            brush.At(stalk * .6f, 0, stalk * .22f, .78f + i * 7 % 4 * .1f, () =>
            {
                brush.Stroke(leaves[.5f], 3.4f, 0, 0, 0, -262);
                // The brown head ends 16 below the tip of the stalk.
                brush.Turned(Paths.Rect(-8, -246, 16, 56, 8), Ramp.Bark);
            });
        }
    }
}
