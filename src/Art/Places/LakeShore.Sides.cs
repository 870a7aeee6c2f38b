/*
 * Paints what lies left and right of the lake's middle picture, and supplies the moving details
 * and foreground plants that go with it. The Place property of LakeShore takes three things from
 * here: PaintSide for the still pictures, and the lists of DetailsOfSides and ForegroundOfSides.
 * PaintSide lays the common land first and then goes on to the beach or the cape, whose methods
 * work from back to front, so the order of calls decides what covers what. The Draw methods paint
 * a cutout about its own origin. Some of the moving details, such as the falling drops, are placed
 * by numbers that must agree with the still picture.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the lake: the bathing beach on the left, a wooded cape with a waterfall on the right.</content>
internal static partial class LakeShore
{
    /// <summary>
    /// Period of the fish's jump in seconds. The ripple at (990, 430) takes the same value, so the
    /// two stay in step when it changes.
    /// </summary>
    private const float LeapSeconds = 7;

    /// <summary>
    /// The frame reaches down to 130 for the sake of the reflection: the hull ends near 30, but the
    /// last stripe of DrawReflection lies at 113.
    /// </summary>
    internal static readonly Cutout Dinghy = new Cutout("Dinghy", new(-120, -270, 130, 130), DrawDinghy)
    { Reaction = Reaction.Rock, HidesInSnow = true, Loose = DrawReflection }.Outlined();
    /// <summary>
    /// Drawn with the head to the left; entries with IsMirrored turn it round.
    /// </summary>
    private static readonly Cutout Swan = new Cutout("Swan", new(-50, -70, 50, 14), DrawSwan) { Reaction = Reaction.Flutter, HidesInSnow = true }.Outlined();
    /// <summary>
    /// One streak of falling water, 32 long and turned by 90 degrees, so it runs from -16 to 16
    /// within its frame. DetailsOfSides lets nine of them slide down the waterfall.
    /// </summary>
    private static readonly Cutout Drop = new("Lake fall", new(-5, -18, 5, 18), brush => brush.Dab(0, -16, 90, 32, SKColors.White, .25f))
    {
        HidesInSnow = true,
    };

    /// <summary>
    /// Spray at the foot of the waterfall. The wash reaches 66 by 30 from the centre, which leaves
    /// a margin of 4 to the frame on each side.
    /// </summary>
    private static readonly Cutout Mist = new("Lake mist", new(-70, -34, 70, 34), brush => brush.Wash(0, 0, 66, 30, SKColors.White, .7f))
    {
        HidesInSnow = true,
    };

    /// <summary>
    /// DrawRaft puts the deck around y = 0, so the position in DetailsOfSides is that of the deck
    /// and not of the floats below it.
    /// </summary>
    private static readonly Cutout Raft = new Cutout("Raft", new(-110, -90, 120, 40), DrawRaft) { Reaction = Reaction.Rock, HidesInSnow = true }.Outlined();

    /// <summary>
    /// The head points to the right, the direction in which Leap moves it. A fish drawn the other
    /// way round would jump backwards.
    /// </summary>
    private static readonly Cutout Fish = new Cutout("Fish", new(-34, -20, 34, 20), brush =>
    {
        // The tail comes first, so that the body covers its root.
        brush.Fill(Paths.Poly(3, -14, 0, -32, -13, -28, 0, -32, 13), Orange.Shade(.1f));
        brush.Fill(Paths.Blob(28, 0, 12, -11, -10, -8, -20, 0, -10, 8, 12, 11), Orange.Light(.3f), Coral);
        brush.Dab(2, -9, 200, 14, Orange.Shade(.1f), .7f);
        brush.Oval(17, -2, 2.2f, 2.6f, Night);
    })
    { Reaction = Reaction.Hop, HidesInSnow = true }.Outlined();

    /// <summary>The edge of the water.</summary>
    private static readonly float[] Shore =
    [
        -1640, -150, -1420, -120, -1200, -74, -1000, -22, -800, 36, -610, 88, -440, 130, -300, 175, -150, 275, -45, 390, 20, 490, 150, 600, 300,
        720,
    ];

    /// <summary>The edge of the grass.</summary>
    private static readonly float[] Bank =
        [-1640, 420, -1400, 470, -1150, 500, -900, 470, -660, 380, -440, 330, -330, 390, -260, 500, -150, 600, -60, 730];

    /// <summary>
    /// Tones of the rock from dark to light; PaintCliff picks from them by a share between 0 and 1.
    /// </summary>
    private static readonly Ramp Cliff = new("7C83A8", "B5B4C4", "EFE6DC");

    /// <summary>
    /// The numbers for the waterfall follow from the .7 scale at which PaintCape puts the cliff: x
    /// = 1100 becomes 155 + 770 = 925, and the foot at y = -112 becomes about -112 again. Hence the
    /// drops start between 914 and 938 and fall by 245, from about -390 to -145, where the two
    /// mists wait. The fish starts at 940 and jumps 100 far, so its ripple lies halfway, at 990.
    /// Ripples stand in the list before what floats on them.
    /// </summary>
    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        new(SmallAnimals.Crab, -760, 346, SmallAnimals.Scuttle(66, 9)),
        new(Cutouts.Cloud, -1640, -620, Drift(1100, 0, 120, .5f)),
        new(Cutouts.Cloud, 480, -600, Drift(1100, 0, 120, .2f)) { Size = 1.2f },
        new(Cutouts.Birds, 700, -420, Drift(420, -130, 30, .4f)),
        new(Sailboat, -1100, -236, Drift(420, 0, 90, .3f)) { Size = .8f },
        .. Cutouts.Spread(14, new(440, -200, 1600, 560), (x, y, phase) => new(Cutouts.Glint, x, y, Twinkle(2.7f, phase))),
        .. Cutouts.Spread(8, new(-1000, -270, -420, -60), (x, y, phase) => new(Cutouts.Glint, x, y, Twinkle(2.4f, phase)) { Size = .8f }),
        .. Cutouts.Spread(9, new(914, -398, 938, -384), (x, y, phase) => new(Drop, x, y, Drift(2, 245, 1.6f, phase))),
        new(Mist, 915, -124, Glow(3)) { Size = .75f },
        new(Mist, 938, -118, Glow(2.3f, .4f)),
        new(Cutouts.Ripple, 660, 122, Ripple(3.8f, .3f)) { Size = 2.4f },
        new(Dinghy, 660, 96, Bob(4, 4.2f, .2f, 1.6f)) { Size = 1.25f },
        new(Cutouts.Ripple, 718, 372, Ripple(4.2f, .1f)) { Size = 2.8f },
        new(Raft, 718, 350, Bob(3, 3.8f, .5f, .8f)) { Size = 1.3f },
        new(Cutouts.Ripple, 990, 430, Ripple(LeapSeconds, .96f)) { Size = 1.1f },
        new(Fish, 940, 430, Leap),
        new(Swan, 930, 246, Bob(2, 3, 0, 1)) { Size = 1.3f },
        new(Swan, 1040, 220, Bob(2, 3, .4f, 1)) { Size = 1.15f, IsMirrored = true },
        new(Swan, 1000, 284, Bob(2, 2.2f, .1f, 2)) { Size = .55f },
        new(Swan, 1050, 294, Bob(2, 2.2f, .5f, 2)) { Size = .5f },
    ];

    /// <summary>
    /// The eight tufts on the left run from x = -530 to -1510 in steps of 140. Odd ones stand 24
    /// lower, numbers 1, 4 and 7 have spring colours, and even ones are mirrored, which keeps the
    /// row from looking repeated. The growing phase, i * .17, stops them from swaying as one.
    /// </summary>
    private static IEnumerable<Detail> ForegroundOfSides() =>
    [
        new(Reeds, 520, 800, Sway(2, 4.4f, .5f)) { Size = 1.1f },
        new(Reeds, 1070, 790, Sway(2.2f, 3.9f, .1f)) { Size = 1.2f, IsMirrored = true },
        new(Reeds, 1190, 850, Sway(2, 4.6f, .4f)) { Size = 1.1f },
        .. Enumerable.Range(0, 3).Select(i => new Detail(Cutouts.Grass(Ramp.Summer, Pink, White, Sun), 1300 + i * 130, 760,
            Sway(2, 4, i * .3f)) { Size = 1.15f }),
        .. Enumerable.Range(0, 8).Select(i => new Detail(
            i % 3 == 1 ? Cutouts.Grass(Ramp.Spring, White, Pink) : Cutouts.Grass(Ramp.Summer, Pink, White, Sun),
            -530 - i * 140, 750 - i * 5 + i % 2 * 24, Sway(2, 4 + i % 3 * .4f, i * .17f))
            { Size = 1.1f + i * .04f, IsMirrored = i % 2 == 0 }),
    ];

    /// <summary>Once in a while, a fish jumps out of the water and dives in again.</summary>
    private static Shift Leap(double time)
    {
        // Share of the jump that is over: it takes the first 1.1 seconds of each period, and for
        // the other 5.9 the share is above 1.
        var share = (float)(time % LeapSeconds) / 1.1f;
        // The height is a parabola that is 0 at both ends and greatest in the middle: a share of
        // .5 gives x = 50, y = -75 and no tilt. The tilt goes from -58 to 58 degrees, nose up and
        // then nose down. The opacity is 0 at both ends and full from a share of 1/9 to 8/9, so
        // the fish doesn't pop in or out.
        return share > 1 ? new(0, 0, Opacity: 0) : new(100 * share, -300 * share * (1 - share), -58 + 116 * share,
            Opacity: MathF.Min(1, 9 * MathF.Min(share, 1 - share)));
    }

    /// <summary>
    /// A negative side means the left picture, any other value the right one.
    /// </summary>
    private static void PaintSide(Brush brush, int side)
    {
        // Paint calls PaintLand through the same kind of brush, so sky, water and sand belong to
        // one landscape. It has to come first because it fills the background.
        PaintLand(brush.ForWholePlace());
        // Only the left side repeats the jetty and the plants of the middle picture, since these
        // all lie at negative x.
        if (side < 0)
            PaintBathingBeach(brush);
        else
            PaintCape(brush);
    }

    private static void PaintBathingBeach(Brush brush)
    {
        // The wood behind the beach, the huts before it
        for (var i = 0; i < 26; i++)
        {
            // The wood runs from x = -1640 to -1090, while its feet come down from -128 to about
            // -8, as the shore does there. Each tree is 3 lower than its predecessor's range,
            // which makes 75 at the last one.
            brush.Fir(-1640 + i * 22 + brush.Between(-8, 8), -128 + i * 5 - i % 2 * 14, brush.Between(150, 230) - i * 3,
                Ramp.Fir.Behind(Haze, .16f - i % 2 * .08f));
        }

        // The huts come nearer from left to right: y rises from -44 to 46 in steps of 30.
        foreach (var (i, (x, color)) in new[] { (-1208f, Coral), (-1052, Sun), (-926, Sky), (-784, Hex("7FD3C0")) }.Index())
        {
            // The scale grows with the index, from .74 to .89, to match the nearer position.
            brush.At(x, -44 + i * 30, 0, .74f + i * .05f, () =>
            {
                // Painted before and outside the outlined group, so that the shadow gets no
                // outline.
                brush.Shadow(14, 4, 74, 12);
                // The frame must hold the hut with its winter roof, whose snow reaches up to about
                // -204.
                brush.Outlined(new(-90, -210, 90, 12), () => PaintHut(brush, color));
            });
        }

        // Both PaintJetty and PaintPlants are also called by Paint, because the jetty and some of
        // the plants lie near the border between the pictures.
        PaintJetty(brush);
        // Must follow the jetty, whose left end it meets: the deck's front corner is at (-722,
        // 42), and the first board of the ramp starts at y = 46.
        PaintRamp(brush);
        if (brush.IsWinter)
            PaintWinterBeach(brush);
        else
            PaintSunbathing(brush);
        PaintPlants(brush);
        // Stays in winter too, when PaintSandcastle takes its tones from the snow.
        brush.At(-582, 286, 0, .9f, () => PaintSandcastle(brush));
    }

    /// <summary>Leads from the sand up to the jetty, whose end lies in the sand.</summary>
    private static void PaintRamp(Brush brush)
    {
        // The heaps at the foot take the brush's snow tones if it has any, and otherwise those of
        // sand.
        var sand = brush.Snow ?? new Ramp("D9B07C", "F2D8A4", "FFF0C8");
        brush.Soft(Paths.Poly(8, -722, 60, -652, 60, -652, 128, -742, 128), Hex("7A5A50").Opacity(.35f), 6);
        brush.Outlined(new(-760, 30, -640, 130), () =>
        {
            // Five boards of height 15, each starting where the last one ends. They widen from 58
            // to 78 and shift to the left by 4 each, so the last one spans -742 to -664 and ends
            // at y = 121.
            for (var step = 0; step < 5; step++)
            {
                var (y, half) = (46 + step * 15f, 29 + step * 2.5f);
                brush.Board(-687 - step * 4 - half, y, 2 * half, 15, Ramp.Timber, 2);
            }
        });
        // Painted last, to bury the edges: the heap at (-706, 122) covers the foot of the ramp,
        // the one at (-640, 102) the foot of a jetty post.
        foreach (var (x, y, half) in new[] { (-728f, 62f, 26f), (-706, 122, 50), (-640, 102, 22) })
            brush.Fill(Paths.Blob(x - half, y + 4, x - half * .5f, y - 5, x + half * .4f, y - 4, x + half, y + 4, x, y + 10), sand[.85f], sand[.6f]);
    }

    private static void PaintSunbathing(Brush brush)
    {
        // Each parasol comes before the chair or towel that lies nearer to the viewer, so that
        // these cover it where they overlap.
        PaintParasol(brush, -1010, 268, Coral);
        brush.At(-922, 336, 0, 1, () => PaintDeckChair(brush));
        PaintTowel(brush, -724, 236, Sky);
        PaintParasol(brush, -1330, 300, Sun);
        PaintTowel(brush, -1290, 396, Rose);
    }

    /// <summary>A fire with a log to sit on.</summary>
    private static void PaintWinterBeach(Brush brush)
    {
        // The light lies under the fire and the log, and so brightens the ground and not them.
        brush.Glow(-1048, 290, 170, Hex("FFC070"), .5f);
        brush.Put("CampFire", -1048, 300, 1.05f);
        // Middle of the log's underside; the shadow, the frame and both parts of the log are
        // measured from it.
        const float x = -926, y = 318;
        brush.Shadow(x + 4, y + 2, 56, 9);
        brush.Outlined(new(x - 66, y - 44, x + 66, y + 8), () =>
        {
            // The limb is drawn upright, 96 long, and turned by 90 degrees, so it lies from x - 46
            // to x + 50.
            brush.At(x - 46, y - 15, 90, 1, () => brush.Limb(32, 30, Ramp.Bark, 0, 0, 0, -50, 0, -96));
            // The cut face closes the left end. Its half height of 16 is half the limb's thickness
            // of 32.
            brush.Shape(Paths.Oval(x - 46, y - 15, 10, 16), Ramp.Timber[.8f], 1.2f);
        });
    }

    /// <summary>A striped towel with a pillow, laid out away from the viewer.</summary>
    private static void PaintTowel(Brush brush, float x, float y, SKColor color) => brush.At(x, y, 0, 1, () =>
    {
        // The far edge is 132 wide and the near one 176, which makes the towel lie flat. The path
        // is disposed when this callback ends, so all drawing with it belongs inside.
        using var towel = Paths.Poly(5, -70, -30, 62, -30, 84, 24, -92, 24);
        brush.At(3, 6, 0, 1, () => brush.Soft(towel, Hex("9A6F50").Opacity(.4f), 4));
        brush.Fill(towel, White);
        brush.Inside(towel, () =>
        {
            // Four stripes, at -4, -2, 0 and 2. Each is 17 wide at the far edge and 21 at the near
            // one, so they spread with the towel. The clip cuts off what sticks out.
            for (var stripe = -4; stripe < 4; stripe += 2)
            {
                brush.Fill(Paths.Poly(0, stripe * 17 - 4, -30, stripe * 17 + 13, -30, stripe * 22 + 17, 24, stripe * 22 - 4, 24),
                    color.Light(.15f), color);
            }
        });
        // Drawn outside the clip, which would otherwise cut away the outer half of the line.
        brush.Line(towel, color.Line(), 2);
        brush.Panel(-46, -36, 84, 19, 9, White, 1.4f);
        // Half the height at full width makes the star lie on the cloth.
        brush.At(2, 7, 0, 1, .5f, () => brush.Shape(Paths.Star(17, .48f), Coral, 1.4f));
    });

    /// <summary>Striped cloth between two bars.</summary>
    private static void PaintDeckChair(Brush brush)
    {
        brush.Shadow(10, 2, 64, 11);
        brush.Outlined(new(-70, -150, 70, 14), () =>
        {
            // Multiplying x by the side mirrors the legs, so one set of numbers serves both.
            foreach (var side in Paths.Sides)
            {
                // The darker rear leg goes first, and the longer front one crosses over it.
                brush.Fill(Brush.Tapered(8, 8, side * 46, -60, side * 44, -30, side * 42, -6), Ramp.Timber[.2f]);
                brush.Fill(Brush.Tapered(9, 9, side * 40, -134, side * 46, -70, side * 54, 4), Ramp.Timber[.5f]);
            }
            using var cloth = Paths.Blob(-36, -128, 0, -126, 36, -128, 41, -74, 48, -28, 0, -16, -48, -28, -41, -74);
            brush.Fill(cloth, White, Hex("F2DCC4"));
            brush.Inside(cloth, () =>
            {
                // Five stripes that fan out towards the seat: 17 apart at the top, 19 in the
                // middle and 23 at the bottom, while each widens from 8 to 12.
                for (var stripe = -2; stripe <= 2; stripe++)
                    brush.Fill(Brush.Tapered(8, 12, stripe * 17, -132, stripe * 19, -74, stripe * 23, -12), Orange.Light(.1f));
                brush.Wash(0, -44, 50, 22, Hex("8A4A50"), .3f);
            });
            // The bars follow the cloth, so that it seems to be fixed behind them.
            brush.Board(-42, -136, 84, 9, Ramp.Timber, 4);
            brush.Board(-54, -28, 108, 9, Ramp.Timber, 4);
            brush.Panel(-26, -126, 52, 20, 8, White, 1);
        });
    }

    private static void PaintParasol(Brush brush, float x, float y, SKColor color)
    {
        // Drawn outside the tilted and scaled group, so the shadow stays level on the ground.
        brush.Shadow(x + 70, y + 14, 100, 24, .22f);
        brush.At(x, y, 5, .78f, () => brush.Outlined(new(-170, -310, 170, 10), () => brush.Parasol(color)));
        // Grains strewn over the foot of the pole make it look stuck in the sand.
        brush.Scatter(x, y, 14, 4, 9, (sx, sy) => brush.Oval(sx, sy, 7, 4, Hex("EBC993")));
    }

    /// <summary>Three towers and a gate, decorated with shells; the spade lies beside it.</summary>
    private static void PaintSandcastle(Brush brush)
    {
        // As on the ramp, the tones of snow replace those of sand when the brush has them.
        var sand = brush.Snow ?? new Ramp("C99A66", "EFCB92", "FFE9BE");
        brush.Shadow(10, 4, 84, 14);
        brush.Outlined(new(-100, -130, 110, 20), () =>
        {
            brush.Fill(Paths.Blob(-76, 6, -56, -8, 0, -12, 56, -8, 76, 6, 0, 14), sand[.6f], sand[.3f]);
            // The middle tower goes first because the outer ones overlap it: they begin at 22 from
            // the centre, and its radius is 25.
            foreach (var (x, radius, height) in new[] { (0f, 25f, 72f), (-42, 20, 44), (42, 20, 50) })
            {
                brush.Drum(x, 2, radius, height, sand, radius * .82f);
                // Three battlements, spaced by the tower's radius: 14.5 apart on the middle one.
                // Each rises 7 above the top and reaches 5 down over it, which leaves no gap.
                for (var tooth = -1; tooth <= 1; tooth++)
                    brush.Board(x + tooth * radius * .58f - 5, -height - 7, 10, 12, sand, 2);
            }
            brush.Fill(Brush.Arch(0, 10, 9, 24), sand[0]);
            // Starts at -74, just above the body of the middle tower, which is 72 high. A change
            // of that height has to move the pole and the flag.
            brush.Stroke(DarkWood, 2.6f, 0, -74, 0, -112);
            brush.Fill(Paths.Poly(2, 1, -112, 30, -102, 1, -92), Red);
            brush.Shape(Paths.Star(8, .5f), Coral, 1);
            foreach (var (x, y) in new[] { (-42f, -18f), (42, -22), (-22, 4), (24, 5) })
                brush.Shape(Paths.Petals(x, y, 5.5f, 7, .2f), brush.OneOf(White, Pink), .8f);
            // The spade is drawn upright and then tilted by 62 degrees as a whole.
            brush.At(88, 4, 62, 1, () =>
            {
                brush.Rect(-2.5f, -40, 5, 32, 2, Sun.Shade(.2f));
                brush.Shape(Paths.Rect(-8, -10, 16, 20, 6), Blue, 1);
            });
        });
    }

    /// <summary>
    /// The origin is the middle of the hut's foot. Position, scale, shadow and outline are up to
    /// the caller.
    /// </summary>
    internal static void PaintHut(Brush brush, SKColor color)
    {
        using var wall = Paths.Rect(-58, -130, 116, 122, 2);
        brush.Fill(wall, White, Hex("F3E0D2"));
        brush.Inside(wall, () =>
        {
            // The wall is 116 wide, so a step of 29 gives exactly four coloured stripes of 14.5
            // with white ones of the same width between them.
            for (var x = -58; x < 58; x += 29)
                brush.Rect(x, -130, 14.5f, 122, 0, color);
            brush.Wash(60, -60, 40, 90, Hex("6A4A80"), .25f);
        });
        foreach (var side in Paths.Sides)
            brush.Board(side * 46 - 6, -10, 12, 16, Ramp.Bark);
        brush.Board(-64, -14, 128, 9, Ramp.Timber);
        // The gable begins at -126, 4 below the top of the wall, so that no gap shows between
        // them.
        brush.Fill(Paths.Poly(3, -58, -126, 0, -184, 58, -126), White, color.Light(.5f));
        // Two dark strokes of 13 lie under lighter ones of 7 that sit 2 higher, so more of the
        // dark edge shows on the underside.
        brush.Stroke(color.Shade(.35f), 13, -70, -116, 0, -188);
        brush.Stroke(color.Shade(.35f), 13, 70, -116, 0, -188);
        brush.Stroke(color.Light(.25f), 7, -70, -118, 0, -190);
        brush.Stroke(color.Light(.25f), 7, 70, -118, 0, -190);
        if (brush.IsWinter)
        {
            // Snow works like the roof below it: a shaded stroke, then a thinner white one 3
            // higher. Each names the ridge point twice, and both copies must move together.
            brush.Stroke(Ramp.Snow[.6f], 15, -72, -122, 0, -195, 0, -195, 72, -122);
            brush.Stroke(SKColors.White, 11, -72, -125, 0, -198, 0, -198, 72, -125);
        }
        brush.Rect(-22, -96, 44, 84, 3, White);
        // Inset by 5 at the sides and the top but not at the bottom, so the white panel remains as
        // a door frame.
        brush.Fill(Paths.Rect(-17, -91, 34, 79, 2), color.Light(.2f), color.Shade(.2f));
        brush.Oval(10, -48, 3, 3, Sun);
        brush.At(0, -146, 0, .5f, () => brush.Shape(Paths.Star(20, .48f), color));
    }

    private static void PaintCape(Brush brush)
    {
        // The cliff has its own coordinates. A point (x, y) of PaintCliff lands at (155 + .7x, -34
        // + .7y), which the drops and mists in DetailsOfSides count on.
        brush.At(155, -34, 0, .7f, () => PaintCliff(brush));
        if (brush.IsWinter)
            PaintRink(brush);
        // Comes last, since the cove is nearest to the viewer.
        PaintCove(brush);
    }

    private static void PaintCliff(Brush brush)
    {
        // High rocks with a waterfall between them
        using var cliff = Paths.Poly(14, 860, -128, 890, -250, 960, -300, 985, -440, 1012, -560, 1052, -618, 1078, -596,
            1084, -540, 1118, -540, 1124, -588, 1158, -628, 1230, -590, 1330, -560, 1420, -640, 1800, -660, 2090, -650, 2090, -40, 1300, -84, 1080, -104);
        // The cliff's dark reflection on the lake, fainter on ice. It goes under the rock, so that
        // only the part below the edge shows.
        brush.Soft(Paths.Oval(1260, -92, 420, 34), Lake[0].Opacity(brush.IsWinter ? .2f : .5f), 10);
        brush.Fill(cliff, Cliff[.75f], Cliff[.2f]);
        brush.Inside(cliff, () =>
        {
            // 142 random slabs give the rock its structure. They overlap freely, and the clip
            // keeps them within the cliff.
            brush.Scatter(1470, -330, 620, 280, 142, (x, y) =>
            {
                var (width, height) = (brush.Between(30, 70), brush.Between(50, 120));
                using var slab = Paths.Poly(6, x - width, y + height * .4f, x - width * .7f, y - height * .5f, x + width * .3f,
                    y - height * .6f, x + width, y + height * .3f);
                brush.Fill(slab, Cliff[brush.Between(.6f, 1)], Cliff[brush.Between(.1f, .4f)], 70);
                brush.SnowRoof(slab, .24f);
            });
        });
        // The fall widens from 66 at the top to about 110 at the foot. Its sides are partly hidden
        // by the two stones painted later.
        using var fall = Paths.Blob(1068, -556, 1100, -556, 1134, -556, 1130, -430, 1150, -250, 1158, -120, 1100, -104, 1046, -118, 1058, -260, 1076,
            -430);
        brush.Blend(fall, isAcross: false, brush.Frosted(Lake[.6f]), White, brush.Frosted(Lake[.8f], .7f), White, White);
        brush.Inside(fall, () =>
        {
            for (var i = 0; i < 40; i++)
            {
                var (x, y) = (brush.Between(1050, 1150), brush.Between(-530, -200));
                // Each streak leans outwards by a tenth of its distance from the middle: one at x
                // = 1150 ends at 1155, one at 1050 ends at 1045. White stands twice among the
                // choices, against one bluish tone.
                brush.Fill(Brush.Tapered(1, brush.Between(3, 7), x, y, x + 1, y + 50, x + (x - 1100) * .1f, y + 110),
                    brush.OneOf(White, White, brush.Frosted(Lake[.5f])).Opacity(.6f));
            }
        });

        // It comes through a gap in the ridge, between two stones.
        brush.Fill(Paths.Poly(9, 1024, -470, 1026, -556, 1054, -606, 1080, -588, 1088, -530, 1074, -470), Cliff[1], Cliff[.35f], 70);
        // The stones span 1024 to 1088 and 1114 to 1184, and so cover both upper edges of the
        // fall. They must be painted after it.
        brush.Fill(Paths.Poly(9, 1124, -478, 1114, -534, 1126, -584, 1158, -612, 1184, -560, 1172, -460), Cliff[.8f], Cliff[.2f], 70);
        // Later trees cover earlier ones, as nothing sorts the list. No trunk stands between x =
        // 1030 and 1185, which keeps the waterfall in view.
        foreach (var (x, y, height) in new[]
        {
            (1420f, -620f, 170f), (1500, -630, 210), (1590, -640, 190), (1350, -552, 150), (1250, -574, 170), (1185, -514, 140),
                (1030, -510, 130),
            (985, -430, 120), (1290, -540, 120), (1460, -560, 180), (1550, -540, 200), (1390, -470, 160), (1260, -420, 150),
                (940, -290, 130), (900, -240, 110),
            (1330, -350, 170), (1500, -400, 210), (1420, -270, 190), (1580, -300, 220), (1680, -610, 200), (1660, -480, 210),
                (1650, -260, 210), (1500, -170, 190), (1600, -150, 210), (1230, -250, 150), (1310, -190, 170),
            (1790, -620, 210), (1900, -640, 190), (2010, -630, 220), (1760, -370, 200), (1880, -430, 210), (1990, -360, 200), (2070, -440, 210),
            (1720, -150, 210), (1840, -190, 200), (1960, -150, 220), (2060, -180, 200),
        })
        {
            brush.Fir(x, y, height, Ramp.Fir.Behind(Haze, .1f));
        }
        // Must follow the fall, whose foot it hides, and precede the rocks that frame it.
        PaintSpray(brush, 1100, -112);
        // The rocks hide the line where the cliff meets the water. They leave it open from about
        // 1024 to 1156, where the foam lies.
        foreach (var (x, y, radius) in new[] { (880f, -110f, 40f), (950, -96, 30), (1000, -100, 24), (1190, -92, 34), (1250, -80, 46),
            (1340, -70, 36), (1420, -60, 50), (1530, -50, 44), (1650, -56, 40),
            (1770, -46, 50), (1900, -50, 42), (2030, -44, 50) })
        {
            brush.Rock(x, y, radius, Ramp.Rock, Ramp.Spring);
        }
    }

    /// <summary>Where the waterfall meets the lake: foam that drifts away in rings, or a cone of ice.</summary>
    private static void PaintSpray(Brush brush, float x, float y)
    {
        brush.Wash(x, y - 14, 150, 60, White, .9f);
        // Ice replaces both the rings and the foam, so winter ends here, after the shared mist.
        if (brush.IsWinter)
        {
            brush.Heap(x, y + 12, 96, 60);
            return;
        }
        // The outer ring is fainter, and both are a fifth as high as wide, to lie flat on the
        // water.
        foreach (var (radius, opacity) in new[] { (150f, .35f), (112, .55f) })
            brush.Line(Paths.Oval(x, y + 10, radius, radius * .2f), White.Opacity(opacity), 4);
        using var foam = Paths.Fluffy(Paths.Oval(x, y, 84, 17), 22, .5f);
        brush.Soft(foam, Lake[.2f].Opacity(.5f), 6);
        brush.Fill(foam, SKColors.White, Lake[.95f]);
        // Small dabs over the foam break up its even shape.
        brush.Scatter(x, y - 8, 66, 12, 16, (fx, fy) => brush.Oval(fx, fy, brush.Between(8, 17), brush.Between(6, 12), SKColors.White));
    }

    /// <summary>Clear ice between lights, with the marks of skates.</summary>
    private static void PaintRink(Brush brush)
    {
        const float x = 760, y = 180;
        // Spans 460 to 1060 and 68 to 292, and so ends above the swimmer's pool, which begins at
        // 318. The dinghy and the swans float in the same area, but they are hidden in snow.
        using var rink = Paths.Oval(x, y, 300, 112);
        brush.Fill(rink, Hex("C4E9F6"), Hex("8FCBE8"));
        brush.Inside(rink, () => brush.SkateMarks(x, y, 170, 60, 11));
        brush.SnowBank(rink, 21);
        (float X, float Y)[] posts = [(x - 310, y - 10), (x - 150, y - 118), (x + 150, y - 118), (x + 310, y - 10)];
        // A post is 132 high, and its foot reaches 2 below the listed point.
        foreach (var (postX, postY) in posts)
            brush.Outlined(new(postX - 16, postY - 150, postX + 16, postY + 8), () => brush.Board(postX - 5, postY - 130, 10, 132, Ramp.Bark, 4));
        // Pairs each post with the next one, so four posts give three strings of lights. The ends
        // hang at 124 above the feet and the middle at 92, a sag of 32. The posts must therefore
        // stay in order from left to right.
        foreach (var (from, to) in posts.Zip(posts.Skip(1)))
            brush.FairyLights(26, from.X, from.Y - 124, (from.X + to.X) / 2, (from.Y + to.Y) / 2 - 92, to.X, to.Y - 124);
    }

    /// <summary>With a tent.</summary>
    private static void PaintCove(Brush brush)
    {
        // Waterline of the cove, from the far right edge down to the front. The shallow water, the
        // foam and the ground are all made from it.
        float[] cove = [1640, 110, 1500, 150, 1380, 230, 1300, 340, 1210, 440, 1130, 560, 1090, 730];
        using var line = Paths.Curve(false, cove);
        // Follows the waterline and then runs round the lower and upper right corners, which
        // closes it on the land side.
        using var ground = Paths.Build(path =>
        {
            path.AddPath(line);
            path.LineTo(1660, 730);
            path.LineTo(1660, 110);
            path.Close();
        });
        // Bright shallow water, wider towards the viewer. The ground painted later covers the half
        // that lies on land.
        if (!brush.IsWinter)
            brush.Soft(Brush.Tapered(80, 200, cove), Hex("A9F2E2").Opacity(.8f), 26);
        // The same goes for the foam: its inner half disappears under the ground, which leaves a
        // ragged rim.
        Brush.Along(line, 14, (x, y, _) => brush.Oval(x - 4, y - 2, brush.Between(10, 18), brush.Between(6, 10), White));
        brush.Fill(ground, Hex("FFF0C8"), Hex("F4D6A0"));
        brush.Drifts(ground);
        // Needs the finished ground beneath it; the grass begins behind the sand and runs down to
        // the lower edge.
        brush.Meadow(Brush.Below(730, 1180, 740, 1250, 560, 1340, 420, 1440, 300, 1560, 230, 1660, 200), Ramp.Lawn);
        brush.Put("Tent", 1364, 404, 1.05f);
        brush.Put("CampFire", 1244, 520, 1.1f);
        brush.Flowers(1430, 570, 150, 34, 40, 8, White, Sun, Pink);
    }

    /// <summary>Broken stripes of the hull's colour below it, then of the sails'.</summary>
    private static void DrawReflection(Brush brush)
    {
        // A bright line along the water, just below the hull.
        brush.Dab(-66, 27, 0, 140, White.Opacity(.8f), .05f);
        for (var i = 0; i < 9; i++)
        {
            // Each row is 10 lower and 12 narrower, and fades by .035. Odd rows are another 20
            // shorter, and the start shifts by 0, 14 or 28, which breaks up the edges. Row 4 lies
            // at y = 73, starts at -48, is 124 long and has an opacity of .36.
            var y = 33 + i * 10f;
            var half = 86 - i * 6f;
            var sail = i % 2 == 0 ? White : Orange.Light(.3f);
            var color = i < 3 ? Blue.Shade(.5f) : sail;
            brush.Dab(-half + i % 3 * 14, y, 0, 2 * half - i % 2 * 20, color.Opacity(.5f - i * .035f), .07f);
        }
    }

    private static void DrawDinghy(Brush brush)
    {
        // The mast stands between the sails: it fills x = 3 to 9, the jib ends at -1, and the
        // mainsail starts at 13.
        brush.Stroke(Ramp.Bark[.5f], 6, 6, -10, 6, -254);
        using var mainsail = Sail(13, -250, 50, -150, 106, -48);
        using var jib = Sail(-1, -236, -28, -130, -86, -48);
        foreach (var (sail, top, bottom) in new[] { (mainsail, White, Hex("F5D8D0")), (jib, Sun.Light(.3f), Orange) })
        {
            brush.Fill(sail, top, bottom);
            brush.Line(sail, bottom.Line(), 1.6f);
        }
        brush.Line(Paths.Oval(42, -98, 13, 13), Coral, 5);
        // One curve for the hull's upper edge, the seam below it and the rail, so that these stay
        // parallel.
        float[] gunwale = [-104, -36, -50, -22, 16, -18, 116, -38];
        // The last curve comes back to the first point of the gunwale; both must change together.
        using var hull = Paths.Build(path =>
        {
            path.AddPath(Paths.Curve(false, gunwale));
            path.QuadTo(106, 12, 72, 24);
            path.QuadTo(4, 36, -62, 24);
            path.QuadTo(-96, 10, -104, -36);
        });
        brush.Fill(hull, Blue.Light(.35f), Blue.Shade(.3f));
        // The same curve 22 lower makes a seam between planks, and the clip cuts it off at the
        // hull.
        brush.Inside(hull, () => brush.At(0, 22, 0, 1, () => brush.Stroke(Blue.Line(), 1.6f, gunwale)));
        brush.Line(hull, Blue.Line(), 2);
        brush.Stroke(Blue.Line(), 10, gunwale);
        // Laid over a blue stroke of 10, which leaves an edge of 1.5 on each side.
        brush.Stroke(White, 7, gunwale);

        // The outer edge bends through a control point, and the foot sags a little. The jib gets a
        // negative end and so points the other way. The caller owns the path and disposes of it.
        static SKPath Sail(float mast, float top, float bend, float middle, float end, float foot) => Paths.Build(path =>
        {
            path.MoveTo(mast, top);
            path.QuadTo(bend, middle, end, foot);
            path.QuadTo((mast + end) / 2, foot + 12, mast, foot + 6);
            path.Close();
        });
    }

    /// <summary>A bathing raft with a ladder, a towel and a ball.</summary>
    private static void DrawRaft(Brush brush)
    {
        // The floats go first: the deck and its front board hide them down to y = 14, and only
        // their lower parts show.
        foreach (var x in new[] { -62, 0, 62 })
            brush.Fill(Paths.Oval(x, 12, 26, 13), Blue.Light(.2f), Blue.Shade(.3f));
        using var deck = Paths.Poly(5, -74, -34, 74, -34, 98, 6, -98, 6);
        brush.Fill(deck, Ramp.Timber[.9f], Ramp.Timber[.6f]);
        brush.Inside(deck, () =>
        {
            // Eleven joints, 14 apart at the back and 19 at the front, so they run apart as the
            // deck's sides do.
            for (var plank = -5; plank < 6; plank++)
                brush.Stroke(Ramp.Timber[.1f].Opacity(.5f), 2, plank * 14, -36, plank * 19, 8);
        });
        brush.Board(-98, 3, 196, 11, Ramp.Timber, 3);
        using var towel = Paths.Poly(3, -50, -28, -8, -28, -12, -2, -62, -2);
        brush.Fill(towel, White);
        brush.Inside(towel, () =>
        {
            for (var y = -27; y < 0; y += 9)
                brush.Rect(-70, y, 80, 4.5f, 0, Rose);
        });
        // The ball is a white disc with three coloured wedges that meet in its centre, (34, -26).
        // Moving it means moving that point in each wedge.
        brush.Shape(Paths.Oval(34, -26, 12, 12), White);
        brush.Fill(Paths.Poly(2, 34, -26, 26, -36, 42, -37), Coral);
        brush.Fill(Paths.Poly(2, 34, -26, 45, -22, 38, -14), Sky);
        brush.Fill(Paths.Poly(2, 34, -26, 28, -15, 22, -24), Sun);
        // The rails bend back by 5 at the top. The rungs below must run between the same two
        // values of x.
        foreach (var x in new[] { 74, 92 })
            brush.Stroke(Steel, 4, x, 26, x, -30, x - 5, -42);
        foreach (var y in new[] { -20, -4, 16 })
            brush.Stroke(Steel, 3.4f, 74, y, 92, y);
    }

    private static void DrawSwan(Brush brush)
    {
        brush.Shape(Paths.Blob(-26, -14, -4, -28, 26, -28, 44, -38, 36, -10, 14, 2, -18, 0), SKColors.White);
        // The neck is drawn twice, 13 wide in grey and then 10 in white, which leaves a contour of
        // 1.5. Both strokes need the same points.
        brush.Stroke(Steel, 13, -18, -10, -32, -28, -18, -44, -24, -58);
        brush.Stroke(SKColors.White, 10, -18, -10, -32, -28, -18, -44, -24, -58);
        // The head covers the upper end of the neck; beak and eye follow on top of it.
        brush.Oval(-26, -58, 8, 6.5f, SKColors.White);
        brush.Fill(Paths.Poly(2, -31, -62, -46, -54, -31, -53), Orange);
        brush.Oval(-28, -60, 1.7f, 2, Night);
        brush.Stroke(Steel, 2, 0, -16, 16, -12, 32, -22);
    }
}
