/*
 * Paints a pond with a waterfall, a willow and a red bridge, and offers it through Place, which
 * joins the backdrop painter with a landmark picture, figure spots and moving details. Paint works
 * from back to front, so the order of its calls decides what covers what. Small pictures are
 * cutouts drawn around their own origin, each with a box that has to hold the drawing; Place and
 * Paint then set them at pond coordinates, where y grows downwards. The painting methods share the
 * colour ramps and ask brush.IsWinter where snow or ice changes the picture.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <summary>A carp pond with a red bridge, in the teal shade of a willow.</summary>
internal static partial class WillowPond
{
    /// <summary>
    /// The three colours of a ramp run from dark to light. An index picks a tone between them, so
    /// [0] serves shadows and [1] highlights throughout the drawing code.
    /// </summary>
    private static readonly Ramp Moss = new("2F7A68", "5FB070", "BFE383");
    private static readonly Ramp Willow = new("3A9078", "86CC7E", "E2F59A");
    private static readonly Ramp Deep = new("17505A", "2B7C70", "62B287");
    private static readonly Ramp Pond = new("1F7C8C", "45B9B4", "B4F0DA");
    private static readonly Ramp Lacquer = new("A83A48", "EE5D55", "FFA483");
    private static readonly Ramp Slate = new("4F7488", "93AEB4", "DCE8DA");
    /// <summary>
    /// The forest layers are mixed towards this colour to look distant; the share of it is the haze
    /// in PaintForest.
    /// </summary>
    private static readonly SKColor Mist = Hex("B5EBD2");
    /// <summary>
    /// Tints the figures placed under the willow. The one on the bridge has a brighter light of its
    /// own.
    /// </summary>
    private static readonly SKColor Shade = Hex("DDF2E6");

    /// <summary>
    /// The box is tight at the top: the highest knobs belong to the back rail at x = ±76 and reach
    /// about -194, against a limit of -210. Taller posts need a taller box.
    /// </summary>
    private static readonly Cutout Bridge = new Cutout("Red bridge", new(-260, -210, 260, 50), DrawBridge).Outlined();
    /// <summary>
    /// DrawStrands makes twigs up to 370 long that end at most 45 to the side, which leaves room
    /// for leaves within 400 and ±70.
    /// </summary>
    private static readonly Cutout Strands = new("Willow strands", new(-70, -20, 70, 400), DrawStrands) { Reaction = Reaction.Swing };
    private static readonly Cutout Foliage = new("Willow foliage", new(-360, -120, 416, 220), DrawFoliage);
    private static readonly Cutout Frog = new Cutout("Frog", new(-30, -44, 30, 8), DrawFrog) { Reaction = Reaction.Hop, HidesInSnow = true }.Outlined();
    private static readonly Cutout Streak = new("Falling water", new(-5, -18, 5, 18), brush =>
        brush.Dab(0, -16, 90, 32, SKColors.White, .25f))
    { HidesInSnow = true };

    /// <summary>
    /// The with expression changes a copy, so the cutout that Cutouts.Light returned stays as it
    /// was.
    /// </summary>
    private static readonly Cutout Firefly = Cutouts.Light(Hex("EEFFA8")) with { HidesInSnow = true, IsInsect = true };

    private static readonly Cutout Dragonfly = new("Dragonfly", new(-26, -20, 26, 16), brush =>
    {
        // The angles pair up above and below the body. The wings come first so that the body
        // covers their roots.
        foreach (var degrees in new[] { -70, -115, 70, 115 })
            brush.Dab(-6, 0, degrees, 17, White.Opacity(.8f), .6f);
        brush.Fill(Brush.Tapered(5, 2, -12, 0, 4, 0, 22, -2), Coral);
        brush.Oval(-13, 0, 3.6f, 3.6f, Red);
    })
    {
        HidesInSnow = true,
        IsInsect = true,
    };

    private static readonly Cutout Beams = new("Sunbeams", new(-20, -20, 330, 470), brush =>
    {
        // Each beam leans to the right and doubles its width on the way down: the first is 20 wide
        // at the top (0 to 20) and 40 at the bottom (130 to 170). The last ends at about 313,
        // inside the box of 330.
        foreach (var (x, width) in new[] { (0f, 20f), (42, 9), (72, 26), (122, 12) })
        {
            // The gradient is fully transparent at 440 while the shape goes on to 460, so the beam
            // fades out before its lower edge could show.
            using var shader =
                SKShader.CreateLinearGradient(default, new(0, 440), [Cream.Opacity(.5f), Cream.Opacity(0)], SKShaderTileMode.Clamp);
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3);
            using var paint = new SKPaint { Shader = shader, MaskFilter = blur };
            brush.Canvas.DrawPath(Paths.Poly(0, x, 0, x + width, 0, x * 1.3f + 130 + width * 2, 460, x * 1.3f + 130, 460), paint);
        }
    });

    private static readonly Cutout Landmark = new("Pond landmark", new(-330, -420, 330, 140), brush =>
    {
        foreach (var toX in new[] { 158, 256 })
            brush.Limb(26, 4, Ramp.Bark, 206, -140, (206 + toX) / 2, -108, toX, -92);
        brush.Limb(56, 28, Ramp.Bark, 206, -98, 210, -180, 170, -300);
        brush.Fill(Paths.Fluffy(Paths.Oval(206, -84, 74, 13), 16), brush.Frosted(Ramp.Lawn[.95f], 1), brush.Frosted(Ramp.Lawn[.35f], .9f));
        foreach (var (x, length, tone) in new[]
        {
            (14f, 150f, .3f), (42, 205, .5f), (70, 170, .4f), (98, 225, .55f), (126, 165, .35f), (154, 200, .45f), (232, 190, .4f),
            (256, 220, .55f), (278, 160, .35f),
        })
        {
            // Strands spread away from x = 140, the middle of the crown. At x = 14 this is about
            // -20, so the strand starts at 34 under the crown and ends at -6.
            var outwards = (x - 140) * .16f;
            // The width is 19 at share 0 and shrinks to a point at share 1. A share beyond 1 would
            // put a negative number under the root and give NaN.
            using var strand = Brush.Band(
                30, share => 19 * MathF.Sqrt(1 - share * share), x - outwards, -325, x + outwards * .6f, -325 + length * .45f, x + outwards,
                -325 + length);
            brush.Fill(strand, brush.Frosted(Willow)[tone - .2f], brush.Frosted(Willow)[tone + .3f]);
        }
        // Drawn after the strands, because it has to cover their upper ends at y = -325.
        brush.Crown(140, -320, 160, 76, Willow, 16);
        brush.Put(Bridge, -20, 20);
        if (brush.IsWinter)
            return;
        LilyPad(brush, -60, 80, 40);
        Lotus(brush, 70, 86, 1.4f);
    });

    /// <summary>
    /// Each read builds a new Place with new lists and new carp, while the static cutouts are
    /// shared. The streaks start between y = -350 and -336 and drift 110 down, to about the foot of
    /// the fall at -228. The orange and white carp have the same centre and circle, so the extra .5
    /// is what keeps them apart. Strands smaller than 1 are mirrored for variety, and Foliage
    /// follows them in Details because it must cover their tops.
    /// </summary>
    public static Place Place => new("Pond", Paint, Landmark)
    {
        Spots = new Dictionary<string, Spot>
        {
            ["JinDo"] = new(-40, -158, Pose.Watch, Facing.Front) { KeepsPose = true, Light = Hex("F2F9F2"), BalloonLean = -25 },
            ["Chou"] = new(-205, 215, Pose.Shelter, Facing.Right) { InSnow = Pose.ShelterFromSnow, Light = Shade, BalloonLift = 42, Side = new(-470, 190) },
            ["Leo"] = new(-140, 404, Pose.Crouch, Facing.Right) { Light = Shade },
            ["Molly"] = new(212, 312, Pose.Sniff) { Light = Shade, Side = new(690, 360) },
        },
        Notice = new(190, 490),
        WideNotice = new(345, 500),
        Boxes = [new(-228, 376), new(-228, 292), new(-22, 344), new(46, 364), new(104, 326)],
        Side = PaintSide,
        SideDetails = [.. DetailsOfSides()],
        SideForeground = [.. ForegroundOfSides()],
        Details =
        [
            .. Cutouts.Spread(7, new(-172, -350, -118, -336), (x, y, phase) => new(Streak, x, y, Drift(0, 110, .8f, phase))),
            new(Cutouts.Ripple, -145, -228, Ripple(1.6f)),
            new(Carp(Orange), 60, 88, Circle(110, 36, 19)),
            new(Carp(White), 60, 88, Circle(110, 36, 19, .5f)),
            new(Carp(Sun), 50, 180, Circle(-70, 14, 15, .7f)) { Size = .75f },
            .. Cutouts.Spread(4, new(-90, 40, 240, 230), (x, y, phase) => new(Cutouts.Ripple, x, y, Ripple(4, phase)) { Size = .8f }),
            new(Frog, -8, 412, Bob(1.4f, .9f)),
            new(Dragonfly, 200, 70, Hover(56, .3f)),
            .. new (float X, float Y, float Size)[]
            {
                (-50, -640, .75f), (10, -610, .9f), (65, -600, .75f), (105, -620, 1.15f), (155, -575, .95f), (442, -570, 1.1f),
                (475, -560, 1.3f), (530, -610, 1),
            }.Select(at =>
                new Detail(Strands, at.X, at.Y, Sway(1.8f, 5.5f, at.X * .002f + 1)) { Size = at.Size, IsMirrored = at.Size < 1 }),
            new(Foliage, 210, -598),
        ],
        Foreground =
        [
            new(Beams, -420, -720, Glow(7)) { Size = 2.2f },
            .. Cutouts.Spread(12, new(-340, -380, 340, 520), (x, y, phase) =>
                new(Firefly, x, y, Hover(34, phase)) { Size = .36f }),
            new(Strands, -400, -760, Sway(1.5f, 6, .3f)) { Size = 1.5f, IsNarrowOnly = true },
            new(Cutouts.Fern(Deep), -345, 715, Sway(1.3f, 5)) { Size = 1.1f },
            new(Cutouts.Fern(Deep), 350, 730, Sway(1.3f, 5.7f, .4f)) { IsMirrored = true, Size = 1.1f },
            new(Cutouts.Grass(Deep, Lilac, White), -90, 800, Sway(2, 4.1f, .6f)),
        ],
    };

    private static void Paint(Brush brush)
    {
        PaintLand(brush);
        PaintWaterfall(brush);
        PaintBanks(brush);
        // Darkens the water beneath the bridge, so it has to come before the bridge itself. On ice
        // the tone is much weaker.
        brush.Wash(-40, 16, 250, 44, Pond[0], brush.IsWinter ? .3f : .75f);
        brush.Put(Bridge, -40, -10);
        PaintShore(brush);
    }

    private static void PaintLand(Brush brush)
    {
        PaintForest(brush);
        // The upper edge lies between y = -300 and -270. The sky reaches down to -260, so no gap
        // opens between them, and the meadow goes over the forest to bed the trees in.
        brush.Meadow(Brush.Below(710, -1640, -300, -900, -280, -430, -290, -100, -280, 200, -270, 430, -285, 900, -276, 1640, -300), Moss);
        // The water gets a seed of its own, as PaintBanks does, to keep its random shapes
        // independent of how many random values the forest uses.
        brush.Seeded(8, () => PaintWater(brush));
    }

    private static void PaintForest(Brush brush)
    {
        brush.Sky(-704, -260, Hex("3E9488"), Hex("8AD4B8"), Hex("DDF6CE"));
        // The far layer comes first, with more haze and thinner trunks. Width also sets the
        // spacing and the crowns: the upper row sits at y = -616 for width 14 and at -664 for
        // width 26, so the nearer trees stand taller.
        foreach (var (haze, width) in new[] { (.72f, 14f), (.45f, 26f) })
        {
            brush.Row(width * 4.7f, width + 40, x =>
            {
                var foot = x + width * brush.Between(-1.2f, 1.2f);
                // The trunk runs up to y = -710, past the top of the sky at -704, so its upper end
                // is not seen.
                brush.Fill(Brush.Tapered(width, width * .6f, foot, -270, foot + brush.Between(-12, 12), -480,
                    foot + brush.Between(-24, 24), -710), brush.Frosted(Deep[.35f].Mix(Mist, haze), .45f));
            });
            brush.Row(150, 200, x =>
            {
                brush.Crown(x + brush.Between(-30, 30), -560 - width * 4, 120, 76, Deep.Behind(Mist, haze - .2f), 13);
                brush.Crown(x + brush.Between(-20, 20), -335 + width * 1.4f, 115, 56, Deep.Behind(Mist, haze - .15f), 11);
            });
        }
    }

    private static void PaintWater(Brush brush)
    {
        using var pond = Paths.Blob(
            -230, -235, -60, -245, 90, -205, 150, -110, 210, -10, 400, 40, 560, 0, 760, -26, 950, 0, 1056, 80, 1030, 190, 880, 262, 640,
                288,
            480, 232, 330, 240, 170, 262, 40, 305, -80, 262, -115, 150, -230, 90, -270, 10, -220, -90);
        brush.Soft(Paths.Grow(pond, 26), brush.Frosted(Moss[0], .8f), 8);
        brush.Fill(Paths.Grow(pond, 19), brush.Frosted(Hex("B9BE8E"), .8f), brush.Frosted(Hex("D8CE9C"), .8f));
        Brush.Along(Paths.Grow(pond, 9), 15, (x, y, _) =>
            brush.Oval(x, y + brush.Between(-4, 4), brush.Between(3, 8), brush.Between(2, 5), Slate[brush.Between(.4f, 1)]));
        // This base colour stays visible as a thin inner bank along the far shore, because the
        // surface is drawn 6 lower while still clipped to the unmoved outline. Clipping inside the
        // shift would lose that edge.
        brush.Fill(pond, Hex("6F9C88"));
        brush.Inside(pond, () => brush.At(0, 6, 0, 1, () =>
        {
            if (brush.IsWinter)
            {
                brush.Ice(pond, Hex("EAF6FC"), Hex("B9DDF0"), 14);
                brush.Line(pond, SKColors.White.Opacity(.8f), 12);
                foreach (var (x, y) in new[] { (760f, 120f), (80, 160) })
                    brush.SkateMarks(x, y, 170, 50, 9);
                // Leaves only the surface callback; the tufts around the shore are still painted
                // in winter.
                return;
            }
            brush.Blend(pond, isAcross: false, Pond[.7f], Pond[.3f], Pond[.42f], Pond[.62f]);
            brush.Wash(10, 130, 200, 90, Pond[1], .5f);
            brush.Wash(800, 150, 200, 80, Pond[1], .35f);
            // Runs twice, at x = 60 and x = 700, once for each broad part of the pond.
            for (var x = 60; x <= 700; x += 640)
            {
                brush.Scatter(x, 235, 220, 50, 50, (sx, sy) =>
                    brush.Oval(sx, sy, brush.Between(5, 12), brush.Between(3, 6), Pond[brush.OneOf(.2f, .9f)].Opacity(.3f)));
            }
            brush.Dapple(320, 70, 170, 60, Pond[0].Opacity(.45f));
            brush.Wavelets(pond.Bounds, 130, Pond[1].Opacity(.5f));
            brush.Line(pond, Pond[1].Opacity(.7f), 3);
        }));
        Brush.Along(Paths.Grow(pond, 21), 13, (x, y, _) => brush.Tuft(x, y + 5, brush.Between(8, 17), Moss[brush.Between(.3f, .8f)]));
        if (brush.IsWinter)
            return;
        foreach (var (x, y, radius) in new[]
        {
            (250f, 110f, 36f), (300, 150, 28), (215, 170, 24), (345, 105, 22), (-150, 70, 27), (-95, 52, 18), (130, 228, 26),
                (-30, 232, 22),
            (470, 92, 26), (500, 190, 34), (550, 206, 24), (790, 30, 30), (835, 44, 20), (1006, 60, 34), (976, 40, 20), (770, 246, 28),
        })
        {
            LilyPad(brush, x, y, radius);
        }
        // Each flower sits within a few units of a pad from the list above, such as (262, 108) on
        // the pad at (250, 110), so move the two together. The separate loop puts flowers over all
        // pads.
        foreach (var (x, y, size) in new[] { (262f, 108f, 1.1f), (-152, 68, .8f), (136, 226, .75f), (506, 186, 1.1f), (796, 26, .9f),
            (1010, 56, 1f) })
        {
            Lotus(brush, x, y, size);
        }
    }

    /// <summary>The willow, and the plants on the banks where backdrop and sides meet.</summary>
    private static void PaintBanks(Brush brush) => brush.Seeded(9, () =>
    {
        brush.Shared(300, 300, () => PaintTrunk(brush));
        // Comes after the trunk to cover its cut top at y = -660 and the ends of the boughs at
        // -600.
        brush.Crown(230, -668, 290, 130, Willow, 15);
        brush.Ferns(384, -66, 90, Deep);
        // Follows the ground line under the roots, so that the tufts hide where the bark meets the
        // grass.
        using var foot = Paths.Curve(false, 212, -90, 276, -72, 350, -66, 424, -80);
        Brush.Along(foot, 11, (x, y, _) => brush.Tuft(x, y + 6, brush.Between(14, 27), Moss[brush.Between(.2f, .7f)]));
        brush.Heap(250, -76, 48, 17);
        brush.Heap(322, -62, 60, 19);
        brush.Bush(-370, -130, 84, Deep.Behind(Moss[.6f], .4f), Pink, Rose);
        brush.Ferns(-335, 320, 115, Willow);
        brush.Ferns(355, 420, 120, Willow);
        Irises(brush, 400, 26);
        Irises(brush, -350, 300);
        foreach (var (x, y, radius) in new[] { (305f, 268f, 34f), (350, 256, 24), (450, 246, 26), (225, 8, 26), (478, 18, 24) })
            brush.Rock(x, y, radius, Slate, Moss);
    });

    /// <summary>The willow's trunk, which widens into its roots, and the boughs that carry the crown.</summary>
    private static void PaintTrunk(Brush brush)
    {
        var bark = Ramp.Bark.Behind(Deep[.3f], .2f);
        brush.Shadow(340, -82, 120, 15);
        brush.Outlined(new(-20, -704, 580, -40), () =>
        {
            // Both boughs begin inside the trunk outline and are drawn before it, so the trunk
            // covers the joints.
            brush.Limb(42, 16, bark, 316, -290, 300, -390, 264, -490, 220, -600);
            brush.Limb(34, 16, bark, 318, -270, 336, -370, 354, -460, 372, -600);
            using var trunk = Paths.Blob(
                250, -660, 286, -540, 302, -420, 290, -320, 280, -220, 274, -156, 254, -112, 216, -88, 244, -80, 270, -84, 294, -66, 322, -74,
                348, -62, 370, -76, 396, -70, 424, -82, 382, -106, 354, -152, 340, -220, 340, -320, 346, -420, 328, -540, 296, -660);
            brush.Fill(trunk, bark[.45f]);
            // Clipping to the trunk lets the broad soft strokes run past its edge. The dark one on
            // the right and the light one on the left make it look round.
            brush.Inside(trunk, () =>
            {
                brush.Soft(Brush.Tapered(60, 22, 392, -70, 350, -170, 336, -320, 342, -420, 306, -660), bark[.05f], 7);
                brush.Soft(Brush.Tapered(26, 14, 240, -100, 284, -170, 296, -320, 312, -420, 268, -660), bark[.9f], 6);
                // The folds start spread over the roots and close in on the trunk's middle at 318.
                // The one from x = 268 passes 290.5 at y = -130 and ends at 292.
                foreach (var (x, top) in new[] { (268f, -200f), (322, -180), (371, -210) })
                    brush.Soft(Brush.Tapered(20, 2, x, -70, 318 + (x - 318) * .55f, -130, 312 + (x - 318) * .4f, top), bark[0].Opacity(.6f), 3);
                foreach (var (x, top) in new[] { (248f, -330f), (292, -250), (308, -410), (346, -300), (390, -260) })
                    brush.Stroke(bark[0].Opacity(.4f), 1.8f, x, -78, 316 + (x - 318) * .45f, -150, 312 + (x - 318) * .3f, top);
            });
        });
    }

    private static void PaintWaterfall(Brush brush)
    {
        brush.Rock(-212, -322, 74, Slate.Behind(Deep[.4f], .3f), Moss);
        brush.Rock(-80, -318, 68, Slate.Behind(Deep[.4f], .3f), Moss);
        PaintCascade(brush, -366, -300, 22);
        // The lower step starts at -312, above the upper step's end at -300, and is drawn second,
        // so its lip covers that end.
        PaintCascade(brush, -312, -228, 38);
        // These rocks come after the water because they frame it: the lower sheet is about 46 wide
        // to each side of x = -145, and the large rocks overlap its edges.
        foreach (var (x, y, radius) in new[]
        {
            (-228f, -305f, 58f), (-66, -300, 52), (-232, -232, 54), (-62, -238, 44), (-300, -240, 36), (2, -232, 26),
            (-192, -292, 24), (-100, -290, 22),
        })
        {
            brush.Rock(x, y, radius, Slate, Moss);
        }
        if (brush.IsWinter)
        {
            brush.SnowBank(Paths.Curve(false, -182, -230, -145, -224, -108, -230), 11);
        }
        else
        {
            brush.Wash(-145, -240, 86, 44, White, .6f);
            brush.Scatter(-145, -230, 46, 8, 26, (x, y) => brush.Oval(x, y, brush.Between(6, 12), brush.Between(5, 9), brush.OneOf(White, Pond[1])));
            brush.Scatter(-145, -252, 58, 20, 22, (x, y) => brush.Oval(x, y, 1.8f, 2.2f, White));
        }
        brush.Ferns(-290, -275, 80, Moss);
        brush.Ferns(110, -225, 70, Deep);
    }

    /// <summary>One step of the waterfall: a sheet that curves over its lip and whitens as it falls. In winter it is a curtain of icicles.</summary>
    private static void PaintCascade(Brush brush, float top, float bottom, float half) => brush.At(-145, 0, 0, 1, () =>
    {
        // Only one half of the outline is given and then mirrored. The surrounding At moves the
        // origin to x = -145, which makes 0 the middle of the fall.
        using var sheet = Paths.Mirror(0, top, half * .7f, top + 2, half, top + 22, half * 1.2f, bottom - 6, 0, bottom);
        if (brush.IsWinter)
        {
            brush.Fill(sheet, Hex("D8EFF8"), Hex("8FC4E2"));
            for (var x = -half; x <= half; x += 6)
            {
                brush.Fill(Brush.Tapered(brush.Between(7, 11), 1.5f, x * .8f, top + brush.Between(4, 16), x, (top + bottom) / 2, x * 1.1f, bottom - brush.Between(0, 26)),
                    SKColors.White, Hex("A9D4F2"));
            }
            brush.SnowBank(Paths.Curve(false, -half * .75f, top + 8, 0, top + 5, half * .75f, top + 8), 6);
            return;
        }
        brush.Blend(sheet, isAcross: false, Pond[.45f], Pond[.9f], Pond[.6f], Pond[1]);
        // The number of streaks grows with the width: 14 for a half width of 22 and 23 for 38.
        for (var i = 0; i < half * .6f; i++)
        {
            var x = brush.Between(-half, half) * .85f;
            // Starting at least 40 above the foot keeps the end range below valid, since start +
            // 30 is then at most bottom - 10. A step must be more than 45 high for this range to
            // hold; the two in use are 66 and 84.
            var start = brush.Between(top + 5, bottom - 40);
            brush.Fill(Brush.Tapered(.5f, brush.Between(2, 5), x, start, x * 1.1f, start + 16, x * 1.2f, brush.Between(start + 30, bottom)),
                brush.OneOf(White, White, Pond[.45f]).Opacity(.7f));
        }
        brush.Scatter(0, bottom - 3, half, 3, 12, (x, y) => brush.Oval(x, y, brush.Between(4, 8), 4, White));
    });

    private static void PaintShore(Brush brush)
    {
        brush.Dapple(0, 500, 420, 120, Deep[0].Opacity(.24f));
        brush.Wash(-20, 390, 260, 80, brush.Frosted(Moss[1], 1), .45f);
        Lantern(brush, -322, 140);
        foreach (var (x, y, radius) in new[] { (-245f, 108f, 26f), (-98, 262, 24), (-62, 290, 16), (-8, 432, 24) })
            brush.Rock(x, y, radius, Slate, Moss);
        brush.Flowers(76, 360, 28, 8, 6, 8, Pink, White);
        brush.Flowers(90, 575, 150, 26, 24, 8, White, Sky);
        brush.Ferns(-130, 640, 135, Willow.Behind(Moss[.5f], .4f));
        brush.Ferns(170, 680, 140, Willow.Behind(Moss[.5f], .4f));
        brush.Flowers(-190, 540, 90, 30, 12, 8, White, Pink);
        brush.Outlined(new(-260, 320, 360, 560), () =>
        {
            foreach (var (x, y, size) in new[]
                { (312f, 372f, 1.1f), (288, 386, .7f), (-128, 470, .9f), (-106, 480, .6f) })
            {
                brush.At(x, y, brush.Between(-8, 8), size, () => Toadstool(brush));
            }
        });
    }

    private static void Irises(Brush brush, float x, float y)
    {
        var reed = brush.IsWinter ? Ramp.Timber : Willow;
        // Blades lean outwards in proportion to their distance from the middle, up to about 25 at
        // the edge, which opens the clump like a fan.
        brush.Scatter(x, y, 42, 9, 22, (bx, by) =>
            brush.Blade(bx, by, brush.Between(55, 100), (bx - x) * .6f, 9, reed[brush.Between(0, .6f)]));
        brush.Scatter(x, y + 6, 46, 7, 12, (tx, ty) => brush.Tuft(tx, ty, brush.Between(12, 20), Moss[brush.Between(.2f, .6f)]));
        // A count of 0 drops the flowers in winter, while the reeds remain in a timber colour.
        brush.Scatter(x, y - 82, 50, 20, brush.IsWinter ? 0 : 6, (fx, fy) =>
        {
            // Negative angles point up. Those two petals get the lighter tone .7, and the three
            // hanging ones the darker .25.
            foreach (var degrees in new[] { 30, 150, 90, -65, -115 })
                brush.Dab(fx, fy, degrees, 17, Ramp.Violet[degrees < 0 ? .7f : .25f], 1.2f);
            brush.Dab(fx, fy, 90, 8, Sun);
        });
    }

    private static void Toadstool(Brush brush)
    {
        if (brush.IsWinter)
            return;
        // The origin is the foot of the stem, so callers can place, tilt and scale it on the
        // ground. The cap comes second and overlaps the stem's top.
        brush.Panel(-5, -20, 10, 20, 4, Cream, 0);
        brush.Shape(Paths.Mirror(0, -36, 13, -31, 20, -18, 0, -15), Red);
        foreach (var (x, y) in new[] { (-9, -24), (2, -30), (10, -22) })
            brush.Oval(x, y, 3, 2.4f, White);
    }

    private static void Lantern(Brush brush, float x, float y)
    {
        brush.LightOnSnow(x, y + 10, 150);
        brush.Outlined(new(x - 78, y - 200, x + 72, y + 20), () =>
        {
            // The pieces are stacked upwards from the foot at y, each overlapping the one below.
            // The post, for example, ends at y - 64 and the plate above it starts at y - 60, so no
            // gap shows.
            brush.Drum(x, y, 32, 12, Slate);
            brush.Drum(x, y - 12, 14, 52, Slate);
            brush.Drum(x, y - 60, 22, 12, Slate, 34);
            brush.Board(x - 22, y - 110, 44, 40, Slate);
            brush.Rect(x - 12, y - 103, 24, 26, 5, Hex("FFE9A0"));
            brush.Turned(Paths.Poly(7, x - 52, y - 104, x - 22, y - 124, x, y - 150, x + 22, y - 124, x + 52, y - 104), Slate);
            if (!brush.IsWinter)
                brush.Fill(Paths.Fluffy(Paths.Oval(x - 12, y - 124, 17, 7), 9), Moss[.9f], Moss[.5f]);
            brush.Shape(Paths.Oval(x, y - 151, 8, 9), Slate[.7f], 1);
        });
        // Centred on the window, which spans y - 103 to y - 77. It stays outside the outlined
        // group so that the light itself gets no outline.
        if (brush.IsWinter)
            brush.Glow(x, y - 90, 60, Hex("FFE08A"), .8f);
    }

    /// <summary>
    /// The vertical scale of .5 flattens a round pad, as if seen at a slant. The shadow's offset of
    /// 9 is halved as well.
    /// </summary>
    private static void LilyPad(Brush brush, float x, float y, float radius) => brush.At(x, y, 0, 1, .5f, () =>
    {
        using var pad = Paths.Build(path =>
        {
            path.MoveTo(0, 0);
            // The sweep of 332 degrees leaves a notch of 28. Passing false joins the arc to the
            // centre point; true would start a new contour, and Close would no longer return to
            // the centre. The random angle is drawn once, so shadow, leaf and line share the same
            // notch.
            path.ArcTo(new SKRect(-radius, -radius, radius, radius), brush.Between(20, 160), 332, false);
            path.Close();
        });
        brush.At(3, 9, 0, 1, () => brush.Fill(pad, Pond[0].Opacity(.6f)));
        brush.Fill(pad, Willow[.85f], Willow[.4f], 60);
        brush.Line(pad, Willow[.1f], 1.6f);
    });

    private static void Lotus(Brush brush, float x, float y, float size) => brush.At(x, y, 0, size, () =>
    {
        // The order runs from the flat outer petals to the upright one at -90, which therefore
        // lies in front.
        foreach (var degrees in new[] { -172, -8, -145, -35, -116, -64, -90 })
            brush.Leaf(0, 0, degrees, 28, Ramp.Blossom, .75f, 1.05f);
        brush.Oval(0, -6, 7, 5, Sun);
    });

    /// <summary>
    /// The fish faces right, with its nose at x = 32. The colour is part of the name, so carp of
    /// different colours have different names.
    /// </summary>
    private static Cutout Carp(SKColor color) => new($"Carp {color}", new(-48, -24, 40, 30), brush =>
    {
        using var body = Paths.Blob(32, 0, 20, -10, -4, -9, -28, 0, -4, 9, 20, 10);
        brush.At(2, 9, 0, 1, () => brush.Soft(body, Pond[0].Opacity(.5f), 3));
        foreach (var (x, y, degrees) in new[] { (-24, 0, 155), (-24, 0, 205), (14, -7, 235), (14, 7, 125) })
            brush.Dab(x, y, degrees, x < 0 ? 22 : 15, color.Light(.5f).Opacity(.8f));
        brush.Fill(body, color.Light(.3f), color);
        // Only a carp whose colour equals White gets red patches, since white ones would not show
        // on it. The clip keeps them within the body.
        brush.Inside(body, () => brush.Scatter(2, 0, 24, 6, 3, (x, y) => brush.Oval(x, y, 7, 6, color == White ? Red : White)));
        foreach (var side in Paths.Sides)
            brush.Oval(24, side * 5, 1.5f, 1.5f, Night);
    })
    {
        Reaction = Reaction.Hop,
        HidesInSnow = true,
    };

    private static void DrawBridge(Brush brush)
    {
        // The far rail is raised by 34 and mixed with a dark green, and comes first so that the
        // planks and the near rail cover it.
        Rail(-34, Lacquer.Behind(Deep[.3f], .22f));
        // Lays 24 planks from -228 to 228. The tilt of x * .13 approximates the slope of the arch:
        // about -30 degrees at the left end, where the curve itself has about -31, and 0 in the
        // middle.
        for (var x = -228f; x < 228; x += 19)
            brush.At(x + 9, Rise(x + 9), x * .13f, 1, () => brush.Board(-10, -36, 20, 38, Ramp.Timber, 1));
        using var beam = Curve(4);
        // The light line is 8 narrower and 3 higher than this dark one, which leaves a rim of 1
        // above and 7 below, like a shaded underside.
        brush.Line(beam, Lacquer[.1f], 22);
        brush.At(0, -3, 0, 1, () => brush.Line(beam, Lacquer[.55f], 14));
        Rail(0, Lacquer);
        brush.Board(-70, -148, 140, 80, Lacquer, 4);
        brush.Line(Paths.Rect(-58, -130, 116, 50, 8), Sun, 2.4f);
        // The sign reuses the swimming carp's drawing, so a change to Carp shows here too.
        brush.At(2, -107, 0, .85f, () => Carp(Sun).Draw(brush));

        // A parabola for the deck: -68 in the middle and 4 at x = ±230. Planks, beam, rails and
        // posts all take their height from it and stay aligned when it changes.
        static float Rise(float x) => -72 * (1 - x * x / (230 * 230)) + 4;

        static SKPath Curve(float y) =>
            Paths.Curve(false, [.. Enumerable.Range(-4, 9).SelectMany(i => new[] { i * 57f, Rise(i * 57) + y })]);

        void Rail(float y, Ramp ramp)
        {
            foreach (var (height, width) in new[] { (38, 7), (76, 11) })
            {
                brush.Line(Curve(y - height), ramp[.15f], width);
                brush.Line(Curve(y - height - 1.5f), ramp[.65f], width - 4);
            }
            // The gap between -76 and 76 leaves room for the sign board, whose edges at ±70 just
            // meet the inner posts.
            foreach (var x in new[] { -222, -150, -76, 76, 150, 222 })
            {
                brush.Board(x - 7, Rise(x) + y - 86, 14, 92, ramp);
                brush.Shape(Paths.Oval(x, Rise(x) + y - 91, 7.5f, 8.5f), Sun, 1);
            }
        }
    }

    private static void DrawStrands(Brush brush)
    {
        for (var i = 0; i < 7; i++)
        {
            // Stepping by 37 modulo 90 scatters the strands without chance: -45, -8, 29, -24, 13,
            // -40, -3. Neighbours in x thus differ in tone, which rises with i.
            var x = i * 37 % 90 - 45f;
            DrawStrand(brush, x * .7f, 0, x * .3f, brush.Between(210, 370), .25f + i * .09f);
        }
    }

    /// <summary>A hanging twig that is darker at its top, in the shade of the crown.</summary>
    private static void DrawStrand(Brush brush, float x, float y, float lean, float length, float tone)
    {
        var leaves = brush.Frosted(Willow, .8f);
        using var strand = Paths.Curve(false, x, y, x + lean * .8f, y + length * .35f, x + lean, y + length);
        brush.Line(strand, leaves[tone - .2f], 1.4f);
        Brush.Along(strand, 11, (lx, ly, share) =>
        {
            foreach (var side in Paths.Sides)
            {
                // Places a pair of leaves that hang down and splay to either side, shrinking from
                // 21 at the top to 16 at the tip.
                brush.Dab(lx, ly + side * 3, 90 + side * brush.Between(14, 36), 21 - share * 5,
                    leaves[tone + share * .15f - side * .07f], .5f);
            }
        });
    }

    /// <summary>The lower edge of the crown, which hides where the strands begin.</summary>
    private static void DrawFoliage(Brush brush)
    {
        foreach (var (x, y, half) in new[]
        {
            (-250f, -45f, 80f), (310, -10, 78), (-85, -30, 90), (75, -50, 80), (-185, 0, 78), (-25, 34, 80), (232, 44, 92),
        })
        {
            // A dense fringe goes behind the crown and a sparse one in front of it. For a half
            // width of 80 that is 9 strands and then 4.
            Fringe(x, y, half, 15, 60, 130);
            brush.Crown(x, y, half, 52, Willow, 14);
            Fringe(x, y, half, 34, 70, 110);
        }

        void Fringe(float x, float y, float half, float distance, float shortest, float longest)
        {
            for (var at = -half * .8f; at < half * .8f; at += distance)
                DrawStrand(brush, x + at, y, at * .1f, brush.Between(shortest, longest), brush.Between(.15f, .55f));
        }
    }

    private static void DrawFrog(Brush brush)
    {
        var green = Hex("9BDC5A");
        // The feet come before the body, which covers their inner parts; the eyes come after it
        // and sit on top.
        foreach (var side in Paths.Sides)
            brush.Shape(Paths.Oval(side * 16, -6, 9, 8), green.Shade(.2f));
        brush.Shape(Paths.Oval(0, -15, 18, 16), green);
        brush.Oval(0, -8, 10, 8, Cream);
        foreach (var side in Paths.Sides)
        {
            brush.Shape(Paths.Oval(side * 10, -30, 7, 7), green);
            // The shift of -1 is not multiplied by side, so both pupils move left and the frog
            // looks that way.
            brush.Oval(side * 10 - 1, -30, 3.2f, 3.6f, Night);
            brush.Oval(side * 13, -20, 3.4f, 2.2f, Rose);
        }
        brush.Stroke(Night, 1.4f, -6, -21, 0, -18, 6, -21);
    }
}
