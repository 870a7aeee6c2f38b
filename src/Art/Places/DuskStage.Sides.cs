/*
 * Builds the wings of the dusk scene in two layers: PaintSide paints the still part of one wing,
 * while DetailsOfSides and ForegroundOfSides list the cutouts that move over it. Place takes the
 * three as Side, SideDetails and SideForeground. Coordinates are those of the whole scene, with x
 * 0 in the middle of the stage, so a painted stall and the moving cutouts that belong to it agree
 * only through matching numbers. SideStrings serves both layers: PaintLights draws its wires and
 * bulbs, and DetailsOfSides lays a glow over each bulb.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the stage: a big wheel and a popcorn stall on the left, paper lanterns and sweets on the right.</content>
internal static partial class DuskStage
{
    /// <summary>
    /// Length of the spokes and also the radius handed to Ride, so the cabins follow the rim when
    /// it changes.
    /// </summary>
    private const float WheelRadius = 178;
    /// <summary>
    /// Shared by Spin for the wheel and Ride for the cabins; with two different values the cabins
    /// would slide along the rim.
    /// </summary>
    private const float WheelSeconds = 90;

    /// <summary>
    /// Scene position of the axle. The wheel, the cabins, the hedge and the painted legs start from
    /// it, but the stalls and balloons have their own numbers and stay where they are if it moves.
    /// </summary>
    private static readonly SKPoint Hub = new(-640, -214);

    /// <summary>
    /// Each wire runs from left to right, as BulbPoints needs. The four ends at x -430 and 430 are
    /// also the ends of the two long wires in Strings, so the lights run on from the middle into
    /// the wings.
    /// </summary>
    private static readonly (float X, float Y, float ToX, float ToY, float Sag)[] SideStrings =
    [
        (-1640, -470, -1010, -610, 80), (-1010, -610, -430, -560, 70), (-1010, -610, -430, -330, 14), (430, -440, 960, -570, 80),
        (430, -520, 960, -330, 70), (960, -570, 1640, -430, 90),
    ];

    /// <summary>
    /// Drawn around (0, 0), so that Spin turns it about its axle. The cabins are details of their
    /// own, since they ride round with a movement different from that of the wheel.
    /// </summary>
    internal static readonly Cutout Wheel = new("Big wheel", new(-200, -200, 200, 200), brush =>
    {
        brush.Outlined(new(-198, -198, 198, 198), () =>
        {
            // Twelve spokes, 30 degrees apart, match the twelve cabins, which are 1/12 of a round
            // from each other.
            for (var i = 0; i < 12; i++)
                brush.At(0, 0, i * 30, 1, () => brush.Stroke(Hex("F6C7C4"), 3.4f, 0, 0, 0, -WheelRadius));
            foreach (var radius in (float[])[WheelRadius, WheelRadius - 22])
                brush.Line(Paths.Oval(0, 0, radius, radius), Hex("F2A0B4"), 5.5f);
            brush.Shape(Paths.Petals(0, 0, 28, 12, .2f), Rose, 1.2f);
            brush.Shape(Paths.Oval(0, 0, 18, 18), Sun, 1.2f);
        }, hasSnow: false);
        // The bulbs sit at radius 167, halfway between the rings of 178 and 156. As 36 is a
        // multiple of 4, the colours close without a seam, and one bulb in three falls on a spoke.
        for (var i = 0; i < 36; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 36);
            brush.Glow(cos * (WheelRadius - 11), sin * (WheelRadius - 11), 14, Bulbs[i % 4], .8f);
            brush.Oval(cos * (WheelRadius - 11), sin * (WheelRadius - 11), 4, 4, White);
        }
    });

    /// <summary>
    /// The origin is where the cabin hangs, with the body below it down to 60. DetailsOfSides picks
    /// by i % 4, so fewer than four colours here would put that index out of range.
    /// </summary>
    internal static readonly Cutout[] Cabins = [.. new[] { Coral, Sun, Hex("7FD3C0"), Lilac }.Select(color =>
        new Cutout($"Cabin {color}", new(-34, -14, 34, 66), brush =>
        {
            brush.Stroke(DarkWood, 4, 0, -6, 0, 8);
            brush.Fill(Paths.Rect(-24, 18, 48, 24, 3), Hex("FFF3C4"), Hex("FFD98A"));
            brush.Fill(Paths.Blob(-29, 20, 0, 0, 29, 20), color.Light(.3f), color.Shade(.1f));
            brush.Fill(Paths.Rect(-28, 36, 56, 24, 10), color.Light(.25f), color.Shade(.2f));
            brush.Stroke(Cream, 3, -25, 41, 25, 41);
            foreach (var x in new[] { -23, -2, 19 })
                brush.Rect(x, 18, 4, 20, 0, color);
        }).Outlined())];

    /// <summary>
    /// The same three colours lie folded on the table in PaintLanternRack. DetailsOfSides picks by
    /// i % 3, so at least three are needed.
    /// </summary>
    private static readonly Cutout[] SkyLanterns = [.. new[] { Hex("FFC27A"), Hex("FFAE9A"), Hex("FFDE8E") }.Select(color =>
        new Cutout($"Sky lantern {color}", new(-60, -70, 60, 60), brush =>
        {
            brush.Glow(0, 0, 56, color, .55f);
            // Only the right half is listed, starting and ending at x 0; Mirror adds the left. The
            // path serves both the fill and the outline, and is freed when the drawing ends.
            using var paper = Paths.Mirror(0, -32, 17, -29, 23, -12, 16, 20, 0, 22);
            brush.Fill(paper, new(0, 16), 46, White, Hex("FFF0B8"), color, color.Shade(.15f));
            brush.Line(paper, color.Shade(.5f).Opacity(.6f), 1.4f);
            foreach (var side in Paths.Sides)
                brush.Stroke(color.Shade(.3f).Opacity(.5f), 1.2f, side * 7, -30, side * 11, -10, side * 6, 20);
            brush.Oval(0, 20, 11, 3.4f, White);
        }))];

    /// <summary>
    /// The string starts at -6, just above the origin, so the lantern hangs from the point where it
    /// is placed. C# sets no order between static fields in different files of a partial class, so
    /// keep Warm inside the lambda.
    /// </summary>
    private static readonly Cutout HangingLantern = new("Hanging lantern", new(-44, -10, 44, 84), brush =>
    {
        brush.Glow(0, 38, 42, Warm, .7f);
        brush.Outlined(new(-34, -8, 34, 80), () =>
        {
            brush.Stroke(DarkWood, 2.6f, 0, -6, 0, 14);
            brush.Fill(Paths.Oval(0, 38, 25, 24), new(0, 42), 30, White, Hex("FFEDB0"), Orange);
            foreach (var half in new[] { 8f, 17 })
                brush.Line(Paths.Oval(0, 38, half, 24), Coral.Opacity(.5f), 1.4f);
            brush.Rect(-9, 12, 18, 6, 2, DarkWood);
            brush.Rect(-9, 59, 18, 6, 2, DarkWood);
            brush.Stroke(Red, 2.6f, 0, 65, 0, 76);
        });
    })
    {
        Reaction = Reaction.Swing,
    };

    private static readonly Cutout[] Balloons = [.. new[] { Coral, Sky, Sun, Rose, Mint }.Select((color, i) =>
        new Cutout($"Balloon {color}", new(-60, -230, 60, 6), brush =>
        {
            // Spreads the five over the bunch: x runs from -40 to 40 in steps of 20, and y is
            // -176, -142, -194, -142, -176, which puts the middle one highest. A sixth would land
            // at x 60, with half of it outside the bounds.
            var (x, y) = ((i - 2) * 20f, -176 + i % 2 * 34 - (i == 2 ? 18 : 0));
            // All strings start at the origin, so the balloons stay joined there at any size while
            // each sways with its own phase.
            brush.Stroke(Cream.Opacity(.8f), 1.6f, 0, 0, x * .3f, y * .4f, x, y + 28);
            brush.At(x, y, 0, 1, () =>
            {
                brush.Shape(Paths.Mirror(0, -28, 19, -20, 21, 0, 10, 20, 0, 26), color);
                brush.At(-8, -12, 30, 1, () => brush.Oval(0, 0, 4, 7.5f, White.Opacity(.8f)));
            });
        }) { Reaction = Reaction.Swing }.Outlined())];

    /// <summary>Ties the balloons to the counter.</summary>
    private static readonly Cutout BalloonKnot = new Cutout("Balloon knot", new(-26, -16, 26, 34), brush =>
    {
        foreach (var side in Paths.Sides)
        {
            brush.Shape(Paths.Poly(2, 0, 0, side * 5, 24, side * 14, 20), Coral.Shade(.15f), .8f);
            brush.Shape(Paths.Blob(0, 0, side * 17, -10, side * 18, 8), Coral, .8f);
        }
        // Painted last, to cover the place where the loops and tails meet.
        brush.Shape(Paths.Oval(0, 0, 5, 5), Coral.Light(.25f), .8f);
    }).Outlined();

    /// <summary>
    /// The corn that leaps; the heap below it is painted still in PaintPopcornStall.
    /// </summary>
    private static readonly Cutout Popcorn = new("Popcorn", new(-7, -7, 7, 7), brush =>
        brush.Shape(Paths.Petals(0, 0, 6, 4, .35f), Hex("FFF0BC"), .6f));

    /// <summary>
    /// The order counts: the hedge follows the wheel and cabins, and the knot follows the balloons
    /// it ties. Bulb glows repeat the index, colour and 13 down of PaintLights, so each meets its
    /// painted bulb. The sky lanterns start at 540 + i * 233 % 590, which scatters them without
    /// chance: 540, 773, 1006, 649 and so on, below 1130. The hanging lanterns belong to the rack
    /// at x 996, the balloons to the right end of the hoopla counter and the popcorn to its stall,
    /// so each must move along with what PaintSide paints there.
    /// </summary>
    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        new(SmallAnimals.Mouse, 690, 350, SmallAnimals.Walk(110, 8)),
        new(AutumnSquare.Squirrel, 516, 452, Sway(5, 1.2f, .3f)) { Size = 1.1f },
        new(SmallAnimals.Listener(SmallAnimals.Hedgehog), 718, 450, Sway(5, 1.2f, .1f)) { IsMirrored = true },
        new(SmallAnimals.Bunny, -890, 410, Sway(4, 1.2f, .5f)) { Size = 1.15f },
        new(SmallAnimals.Bunny, 888, 404, Sway(4, 1.2f, .2f)) { IsMirrored = true },
        .. Cutouts.Spread(8, new(-1560, -690, -460, -520), (x, y, phase) => new(Cutouts.Glint, x, y, Twinkle(3.4f, phase)) { Size = .55f }),
        .. Cutouts.Spread(8, new(460, -690, 1560, -520), (x, y, phase) => new(Cutouts.Glint, x, y, Twinkle(3.1f, phase)) { Size = .55f }),
        .. BulbPoints(SideStrings).Index().Select(bulb =>
            new Detail(Cutouts.Light(Bulbs[bulb.Index % Bulbs.Length]), bulb.Item.X, bulb.Item.Y + 13, Glow(2.4f, bulb.Index * .31f))),
        .. Enumerable.Range(0, 8).Select(i => new Detail(SkyLanterns[i % 3], 540 + i * 233 % 590, -40,
            Drift(70 + i % 3 * 40, -660, 46, i * .618f)) { Size = .6f + i % 4 * .13f }),
        new(Wheel, Hub.X, Hub.Y, Spin(WheelSeconds)),
        .. Enumerable.Range(0, 12).Select(i => new Detail(Cabins[i % 4], Hub.X, Hub.Y, Ride(WheelRadius, WheelSeconds, i / 12f)) { Size = .78f }),
        new(Hedge, Hub.X, 16),
        .. Balloons.Select((balloon, i) => new Detail(balloon, -518, 186, Sway(3, 3.4f, i * .21f)) { Size = 1.15f }),
        new(BalloonKnot, -518, 186),
        .. Cutouts.Spread(5, new(-1016, 94, -976, 98), (x, y, phase) => new(Popcorn, x, y, Arc((phase - .5f) * 56, 14, 26, 1.2f, phase))),
        .. Enumerable.Range(0, 4).Select(i => new Detail(HangingLantern, 910 + i * 57, -2 + i % 2 * 5,
            Sway(4, 3.6f + i * .3f, i * .3f)) { Size = .85f }),
    ];

    /// <summary>In front of the wheel, which turns.</summary>
    private static Cutout Hedge => new("Evening hedge", new(-250, -80, 250, 40), brush =>
    {
        // Seven bushes, wide enough to hide the feet of the wheel's legs, 120 to each side of the
        // hub.
        for (var x = -180; x <= 180; x += 60)
            brush.Bush(x, 4, 56, Evening, Pink);
    });

    /// <summary>
    /// The lights keep 460 or more from the middle, where Place.Foreground has its own between -380
    /// and 380. Plants alternate by index, grass for even and fern for odd, each step 12 higher,
    /// and those right of the middle are mirrored.
    /// </summary>
    private static IEnumerable<Detail> ForegroundOfSides() =>
    [
        .. Cutouts.Spread(8, new(-1500, 180, -460, 560), (x, y, phase) => new(Cutouts.Light(Warm), x, y, Hover(30, phase)) { Size = .3f }),
        .. Cutouts.Spread(8, new(460, 180, 1500, 560), (x, y, phase) => new(Cutouts.Light(Warm), x, y, Hover(30, phase)) { Size = .3f }),
        .. Place.AtSides(560, 240, (i, x) => new(
            i % 2 == 0 ? Cutouts.Grass(Evening, Pink, Lilac) : Cutouts.Fern(Evening), x, 790 - i * 12,
            Sway(1.5f, 4 + i * .3f, i * .2f)) { IsMirrored = x > 0, Size = 1.1f }),
    ];

    /// <summary>
    /// Paints one wing from back to front: the left for a negative side, the right for any other
    /// value. Sky, paving and front hedge come from the same methods and numbers as in Paint, so
    /// the wing carries on the picture of the middle.
    /// </summary>
    private static void PaintSide(Brush brush, int side)
    {
        PaintEvening(brush);
        if (side < 0)
        {
            // The legs stand still, so they are painted here, and the wheel turns over them as a
            // detail. Each goes from 120 beside the hub, past 60 at half height (-107), up to the
            // axle.
            foreach (var foot in new[] { -1, 1 })
                brush.Limb(13, 9, Ramp.Of(Hex("C98AA8")), Hub.X + foot * 120, 26, Hub.X + foot * 60, Hub.Y / 2, Hub.X, Hub.Y);
        }
        // Each top is 8 above the wire ends in SideStrings, -578 for wires that end at -570, so
        // the knob sits just over them. Change both together.
        foreach (var (x, top) in side < 0 ? new[] { (-430f, -568f), (-1010, -618) } : [(430, -528), (960, -578)])
            PaintPole(brush, x, top);
        PaintSquare(brush);
        brush.Tree(side * 1326, 20, 420, Evening.Behind(Brick[.6f], .12f), Evening);
        brush.Tree(side * 1500, 40, 520, Evening, Evening);
        brush.Wash(side * 820, 250, 400, 170, Warm, .5f);
        // Painted before the stalls, so that their roofs cover the wires.
        PaintLights(brush, SideStrings);
        if (side < 0)
        {
            // Each stall and table stands in an ellipse of Swept, which keeps the snow off the
            // ground there: (-1000, 270) for this stall at (-996, 262). Moving one means moving
            // its ellipse too.
            brush.At(-996, 262, 0, 1, () => PaintPopcornStall(brush));
            brush.At(-630, 246, 0, 1.2f, () => PaintHoopla(brush));
            PaintTable(brush, -986, 404, Rose, () => brush.At(0, 0, 0, 1.2f, () => PaintPopcornBox(brush)));
            PaintTable(brush, -566, 462, Sun.Mix(Clay, .3f), () => PaintGlass(brush, Hex("FFD866")));
        }
        else
        {
            brush.At(645, 250, 0, 1, () => PaintSweetStall(brush));
            brush.At(996, 230, 0, 1, () => PaintLanternRack(brush));
            PaintTable(brush, 616, 446, Lilac, () => PaintSundae(brush));
            PaintTable(brush, 986, 398, Mint, () => PaintGlass(brush, Coral));
        }
        PaintHedge(brush);
    }

    /// <summary>Carries the strings of lights from behind the hedge.</summary>
    private static void PaintPole(Brush brush, float x, float top)
    {
        // A height of 80 - top puts the foot at y 80 whatever the top is: a top of -568 gives a
        // pole 648 high. PaintSide calls this before PaintSquare, so the paving and bushes cover
        // the foot.
        brush.Turned(Paths.Rect(x - 4, top, 8, 80 - top, 4), Evening.Behind(Hex("8A6AA0"), .45f));
        brush.Shape(Paths.Oval(x, top, 8, 8), Sun, 1.4f);
    }

    /// <summary>With a candle and a treat.</summary>
    private static void PaintTable(Brush brush, float x, float y, SKColor color, Action paintTreat)
    {
        brush.Shadow(x + 8, y + 2, 60, 16, .35f);
        brush.Outlined(new(x - 150, y - 110, x + 150, y + 40), () =>
        {
            // Drum takes the y of its base and builds upwards. The column ends at y - 60, hidden
            // in the table top, which fills y - 56 to y - 62.
            brush.Drum(x, y, 22, 8, Evening);
            brush.Drum(x, y - 6, 6, 54, Evening);
            brush.Drum(x, y - 56, 62, 6, Ramp.Of(Cream));
            brush.Pouf(x - 100, y + 14, 36, color);
            brush.Pouf(x + 100, y + 14, 36, color);
        }, hasSnow: false);
        // The candle stands 10 further back than the treat and is painted first, so the treat may
        // overlap it.
        brush.At(x - 16, y - 66, 0, .75f, () => CandleJar(brush));
        // paintTreat draws around its own foot at (0, 0) and has to fit this box: the cherry of
        // the sundae reaches -43.6 of the 50 allowed.
        brush.At(x + 20, y - 56, 0, 1, () => brush.Outlined(new(-26, -50, 26, 10), paintTreat, hasSnow: false));
    }

    private static void PaintPopcornBox(Brush brush)
    {
        // Corn first, so that the front of the box hides its lower part.
        brush.Scatter(0, -27, 11, 5, 9, (x, y) => brush.Shape(Paths.Petals(x, y, 5, 4, .35f), Hex("FFF0BC"), .5f));
        brush.Shape(Paths.Poly(1, -13, -25, 13, -25, 9, 2, -9, 2), Cream, 1);
        // The stripes narrow from 6 at the top to 3.5 at the foot, as the box itself does from 26
        // to 18.
        foreach (var x in new[] { -8, 2 })
            brush.Fill(Paths.Poly(0, x, -25, x + 6, -25, x + 4.5f, 2, x + 1, 2), Coral);
    }

    private static void PaintGlass(Brush brush, SKColor drink)
    {
        brush.Stroke(Coral, 2.6f, 2, -10, 8, -38);
        brush.Drum(0, 2, 8, 25, Ramp.Of(drink.Light(.2f)), 10);
        // The surface of the drink lies at the top of the drum: base 2 less height 25 is -23.
        brush.Oval(0, -23, 9, 3.4f, drink.Light(.5f));
        brush.Shape(Paths.Oval(-9, -25, 6, 6), Sun, .8f);
    }

    private static void PaintSundae(Brush brush)
    {
        brush.Drum(0, 2, 9, 3, Ramp.Of(White));
        brush.Drum(0, 0, 3, 8, Ramp.Of(White));
        // The scoops come before the bowl, which hides their lower parts. The f in the first tuple
        // makes the whole array float, so the others can do without.
        foreach (var (x, y, color) in new[] { (-6f, -22f, Pink), (7, -22, Cream), (0, -30, Mint) })
            brush.Shape(Paths.Oval(x, y, 8.5f, 8.5f), color, .8f);
        brush.Fill(Paths.Poly(3, -15, -21, 15, -21, 8, -7, -8, -7), SKColors.White, Hex("D5E6F0"));
        brush.Shape(Paths.Oval(0, -40, 3.6f, 3.6f), Red, .8f);
    }

    /// <summary>A counter of planks, from -half to half, with a lit back wall and posts.</summary>
    private static void PaintStall(Brush brush, float half, SKColor color)
    {
        brush.Fill(Paths.Rect(-half, -230, half * 2, 150, 4), Hex("FFE9B0"), Hex("F5B06F"));
        // Keeps both posts flush with the ends: for a half of 160 they fill -160 to -146 and 146
        // to 160.
        foreach (var edge in Paths.Sides)
            brush.Board(edge * (half - 7) - 7, -234, 14, 236, Ramp.Timber);
        brush.Fill(Paths.Rect(-half - 6, -96, half * 2 + 12, 98, 6), color.Light(.15f), color.Shade(.3f));
        for (var plank = -half + 20; plank < half; plank += 38)
            brush.Rect(plank, -88, 3, 84, 1, color.Shade(.4f).Opacity(.5f));
        // Painted last, over the upper edge of the front. Its top at -106 is where the caller's
        // goods stand.
        brush.Board(-half - 16, -106, half * 2 + 32, 16, Boards);
    }

    /// <summary>
    /// Hangs at a fixed height, from -226 up to -300, so the caller's posts must reach above -226
    /// and be painted before it. An odd number of stripes gives both ends the same colour. Pass a
    /// half larger than the stall's: 192 over 160 leaves 32 of roof on each side.
    /// </summary>
    private static void PaintAwning(Brush brush, float half, SKColor color, int stripes)
    {
        var stripe = half * 2 / stripes;
        for (var i = 0; i < stripes; i++)
        {
            var at = -half + i * stripe;
            var tone = i % 2 == 0 ? color : Cream;
            // A whole oval; the stripe painted next covers its upper half and leaves a scallop.
            brush.Oval(at + stripe / 2, -226, stripe / 2, 15, tone.Shade(.08f));
            // The factor .8 draws the upper edge in towards the middle. Neighbouring stripes still
            // meet, as both scale the same corner.
            brush.Fill(Paths.Poly(0, at, -226, at + stripe, -226, (at + stripe) * .8f, -300, at * .8f, -300), tone.Light(.2f),
                tone.Shade(.14f));
        }
        brush.SnowRoof(Paths.Poly(0, -half, -226, half, -226, half * .8f, -300, -half * .8f, -300), .45f);
    }

    private static void PaintSweetStall(Brush brush)
    {
        brush.Shadow(10, 4, 200, 22, .4f);
        brush.Outlined(new(-215, -340, 215, 30), () =>
        {
            PaintStall(brush, 160, Hex("6FBFC0"));
            // Fits exactly between the posts of PaintStall, from -146 to 146.
            brush.Board(-146, -160, 292, 7, Ramp.Timber);
            for (var jar = -124; jar < 140; jar += 42)
            {
                // Picked once per jar, so the lid matches the sweets; the treats on the plate call
                // OneOf for each piece.
                var sweet = brush.OneOf(Rose, Hex("7FD3C0"), Sun, Lilac, Coral);
                brush.Drum(jar, -162, 14, 32, new("D9B6B0", "FFF3DC", "FFFFFF"));
                brush.Scatter(jar, -174, 9, 8, 9, (x, y) => brush.Oval(x, y, 4, 4, sweet));
                brush.Drum(jar, -192, 12, 5, Ramp.Of(sweet));
            }
            foreach (var (x, color) in new[] { (-108f, Coral), (-84, Lilac), (-60, Sun) })
            {
                brush.Stroke(Cream, 3, x, -106, x, -128);
                brush.Shape(Paths.Oval(x, -136, 11, 11), color, .8f);
                brush.Line(Paths.Oval(x, -136, 5.5f, 5.5f), White, 2);
            }
            brush.Drum(70, -104, 34, 4, Ramp.Of(White));
            // A pile of three, two and one, bottom row first, so that the upper ones overlap those
            // below.
            foreach (var (x, y) in new[] { (52f, -114f), (70, -112), (88, -114), (61, -126), (79, -126), (70, -138) })
                brush.Shape(Paths.Petals(x, y, 9, 6, .15f), brush.OneOf(Pink, Clay.Light(.2f), Cream), .8f);
            PaintAwning(brush, 192, Hex("6FBFC0"), 9);
            brush.Shape(Paths.Oval(0, -268, 34, 27), Cream, 1.4f);
            brush.At(0, -268, 0, .36f, () => brush.Shape(Paths.Star(52, .48f), Coral, 2));
        });
        brush.Glow(0, -190, 170, Hex("FFF0B0"), .45f);
    }

    /// <summary>A glass case on a striped cart; the corn leaps in it.</summary>
    private static void PaintPopcornStall(Brush brush)
    {
        brush.Shadow(10, 4, 120, 18, .4f);
        brush.Outlined(new(-134, -340, 134, 20), () =>
        {
            foreach (var x in new[] { -62, 62 })
            {
                brush.Line(Paths.Oval(x, -24, 23, 23), Sun.Shade(.2f), 8);
                // Each bar runs through the hub, so four of them, at 0, 45, 90 and 135 degrees,
                // make eight spokes.
                for (var turn = 0; turn < 180; turn += 45)
                    brush.At(x, -24, turn, 1, () => brush.Rect(-21, -1.5f, 42, 3, 1, Sun.Shade(.2f)));
                brush.Shape(Paths.Oval(x, -24, 6, 6), Coral, 1);
            }
            using var body = Paths.Rect(-92, -104, 184, 72, 8);
            brush.Fill(body, Cream);
            // Clips the square stripes to the rounded corners of the body.
            brush.Inside(body, () =>
            {
                for (var x = -92; x < 92; x += 46)
                    brush.Fill(Paths.Rect(x, -104, 23, 72, 0), Coral.Light(.1f), Coral.Shade(.25f));
            });
            brush.Board(-100, -112, 200, 13, Boards);
            brush.Fill(Paths.Rect(-78, -232, 156, 122, 6), Hex("FFF6D0"), Hex("FFD58A"));
            // y grows downwards, so Min lifts whatever falls too low: -104 becomes -116, while
            // -130 stays. This keeps the heap above the floor of the case at -110.
            brush.Scatter(0, -118, 70, 20, 90, (x, y) => brush.Shape(Paths.Petals(x, MathF.Min(y, -116), 6.5f, 4, .35f),
                brush.OneOf(White, Hex("FFE9A8")), .5f));
            brush.Drum(0, -196, 26, 20, Ramp.Of(Steel));
            // Painted over the corn and half clear, so that it reads as a gleam on the glass.
            brush.Fill(Paths.Poly(0, -70, -228, -46, -228, -64, -116, -74, -116), White.Opacity(.5f));
            foreach (var x in new[] { -84, 76 })
                brush.Board(x, -236, 8, 128, Ramp.Of(Coral));
            PaintAwning(brush, 116, Coral, 7);
            brush.Board(-44, -322, 88, 26, Ramp.Of(Sun), 8);
            for (var x = -32; x <= 32; x += 16)
                brush.Shape(Paths.Petals(x, -309, 7, 4, .35f), White, .6f);
        });
        brush.Glow(0, -170, 130, Hex("FFF0B0"), .5f);
    }

    /// <summary>Pegs for rings, and the prizes behind them.</summary>
    private static void PaintHoopla(Brush brush)
    {
        brush.Shadow(8, 2, 116, 14, .4f);
        brush.Outlined(new(-130, -120, 130, 12), () =>
        {
            brush.Board(-104, -46, 208, 46, Ramp.Of(Lilac.Shade(.2f)), 6);
            brush.Board(-112, -56, 224, 14, Boards);
            foreach (var (i, color) in new[] { Coral, Sun, Mint, Rose, Sky }.Index())
            {
                // Five pegs, from -80 to 80. A sixth would stand at 120, past the end of the
                // counter at 112.
                var x = -80 + i * 40;
                brush.Turned(Paths.Rect(x - 3.5f, -86, 7, 32, 3), Ramp.Of(Cream));
                brush.Shape(Paths.Oval(x, -88, 6, 6), color, .8f);
                if (i % 2 == 0)
                    brush.Line(Paths.Oval(x, -60, 13, 5), color.Shade(.1f), 4);
            }
            brush.At(0, -22, 0, .34f, () => brush.Shape(Paths.Star(40, .48f), Sun, 2));
        });
    }

    /// <summary>Where the paper lanterns are hung up before they rise.</summary>
    private static void PaintLanternRack(Brush brush)
    {
        brush.Shadow(6, 4, 136, 14, .4f);
        brush.Outlined(new(-136, -270, 136, 14), () =>
        {
            foreach (var side in Paths.Sides)
            {
                brush.Board(side * 112 - 6, -250, 12, 252, Ramp.Bark);
                brush.Board(side * 112 - 22, -6, 44, 10, Ramp.Bark);
            }
            // The hanging lanterns of DetailsOfSides belong to this beam: with the rack at (996,
            // 230) it fills scene y -12 to 0, and their strings start within that.
            brush.Board(-128, -242, 256, 12, Ramp.Bark);
            brush.Board(-100, -62, 200, 12, Ramp.Timber);
            brush.Board(-92, -50, 10, 52, Ramp.Timber);
            brush.Board(82, -50, 10, 52, Ramp.Timber);
            foreach (var (x, color) in new[] { (-62f, Hex("FFC27A")), (-14, Hex("FFAE9A")), (34, Hex("FFDE8E")) })
            {
                // Each fold is 8 high but only 7 above the last, so no gap shows between them.
                for (var fold = 0; fold < 3; fold++)
                    brush.Shape(Paths.Rect(x - 20, -69 - fold * 7, 40, 8, 4), color.Light(fold * .15f), .8f);
            }
            brush.Drum(76, -62, 10, 20, Ramp.Of(Coral));
        });
        brush.Glow(0, -170, 150, Warm, .4f);
    }
}
