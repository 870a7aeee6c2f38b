/*
 * Paints the land on both sides of the pond and lists what moves there. PaintSide lays the ground
 * that both sides share, then hands over to the tea garden on the left or the maple bank on the
 * right; DetailsOfSides and ForegroundOfSides return the cutouts that are drawn over that
 * painting. Many details fit a painted thing by their coordinates alone, such as the lamps under
 * the eaves, so the two must be moved together. Painters work from back to front, and the order of
 * their calls decides what covers what. The punt is a detail in summer and part of the painting in
 * winter.
 */
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the pond: a tea house before bamboo on the left, a punt and a heron under a maple on the right.</content>
internal static partial class WillowPond
{
    private static readonly Ramp Bamboo = new("3F8A5E", "86BE66", "D3EC94");
    private static readonly Ramp RedMaple = new("8F2F4F", "E25A55", "FF9E78");

    private static readonly Cutout Heron = new Cutout("Heron", new(-76, -200, 80, 16), DrawHeron) { Reaction = Reaction.Flutter, HidesInSnow = true }.Outlined();
    /// <summary>
    /// HidesInSnow takes the punt out of the winter details; PaintFrozenPunt then paints the same
    /// cutout at the same spot.
    /// </summary>
    private static readonly Cutout Punt = new Cutout("Punt", new(-130, -120, 130, 40), DrawPunt)
    { Reaction = Reaction.Rock, HidesInSnow = true, Loose = DrawPuntReflection }.Outlined();
    private static readonly Cutout Turtle = new Cutout("Turtle", new(-44, -40, 40, 10), DrawTurtle) { Reaction = Reaction.Hop, HidesInSnow = true }.Outlined();

    private static readonly Cutout PaperLamp = new("Paper lamp", new(-40, -10, 40, 80), brush =>
    {
        // The glow stays outside the outlined group, so that no line is drawn around the light.
        // The lamp hangs down from (0, 0), the point around which it sways.
        brush.Glow(0, 36, 38, Hex("FFD98A"), .7f);
        brush.Outlined(new(-30, -8, 30, 74), () =>
        {
            brush.Stroke(DarkWood, 3, 0, -6, 0, 12);
            brush.Fill(Paths.Oval(0, 36, 22, 25), Hex("FFF0B4"), Coral);
            foreach (var y in new[] { 24, 36, 48 })
                brush.Stroke(Red.Opacity(.4f), 1.6f, -20, y, 0, y + 3, 20, y);
            brush.Rect(-9, 9, 18, 6, 2, DarkWood);
            brush.Rect(-9, 58, 18, 6, 2, DarkWood);
        });
    })
    {
        Reaction = Reaction.Swing,
    };

    /// <summary>A bamboo pipe that fills with water and tips over.</summary>
    private static readonly Cutout TippingPipe = new Cutout("Tipping pipe", new(-70, -20, 60, 20), brush =>
    {
        // The pipe lies along the x axis with its slanted mouth on the left, so a negative tilt
        // lowers the mouth and a positive one raises it.
        using var pipe = Paths.Poly(6, -56, -8, 46, -9, 46, 9, -66, 8);
        brush.Fill(pipe, Bamboo[1], Bamboo[.25f]);
        foreach (var x in new[] { -30, 16 })
            brush.Rect(x, -10, 5, 20, 2, Bamboo[.1f]);
        brush.Fill(Paths.Oval(-60, 0, 6, 8), Bamboo[0]);
    }).Outlined();

    /// <summary>
    /// The order is that of drawing: the carp come before the ripples, and the two large ripples
    /// before the punt whose hull lies over them. Both carp swim the same circle, the second with a
    /// phase of .5. The sign of x decides to which side a detail belongs when a side is rendered at
    /// rest, so x must not be 0.
    /// </summary>
    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        new(SmallAnimals.Snail, 400, 440, SmallAnimals.Walk(110, 75)),
        new(Carp(Orange), 830, 200, Circle(52, 22, 15)),
        new(Carp(White), 830, 200, Circle(52, 22, 15, .5f)),
        .. Cutouts.Spread(5, new(540, 60, 980, 230), (x, y, phase) => new(Cutouts.Ripple, x, y, Ripple(4, phase)) { Size = .9f }),
        new(Cutouts.Ripple, 640, 144, Ripple(4.4f, .4f)) { Size = 2.2f },
        new(Cutouts.Ripple, 640, 150, Ripple(4.4f, .4f)) { Size = 2.6f },
        new(Punt, 640, 126, Bob(2.4f, 4.4f, 0, 1)),
        .. Enumerable.Range(0, 2).Select(i => new Detail(Cutouts.Ripple, 940, 150, Ripple(3.6f, i * .5f)) { Size = .9f }),
        new(Heron, 936, 150, Sway(2, 4)) { Size = 1.1f },
        new(Turtle, 800, 262, Bob(1, 3.2f, .3f)),
        new(Dragonfly, 760, 40, Hover(60, .5f)),
        new(PaperLamp, -796, -76, Sway(4, 3.6f)) { Size = .85f },
        new(PaperLamp, -484, -76, Sway(4, 3.9f, .4f)) { Size = .85f },
        .. Cutouts.Spread(2, new(-554, 38, -552, 40), (x, y, phase) => new(Cutouts.Steam, x, y, Drift(3, -20, 2.8f, phase))),
        new(TippingPipe, -996, 232, TipOver),
        new(Frog, 560, 336, Bob(1.4f, 1.1f)) { IsMirrored = true },
    ];

    /// <summary>
    /// AtSides makes ten plants, at 580, 810, 1040, 1270 and 1500 on both sides, grass and fern in
    /// turn. Their feet, at y = 785 to 753, are below the lower edge of the place at 704, so only
    /// their upper parts show.
    /// </summary>
    private static IEnumerable<Detail> ForegroundOfSides() =>
    [
        new(Beams, -1200, -720, Glow(7)) { Size = 2.2f },
        new(Beams, 560, -720, Glow(6, .4f)) { Size = 2.2f },
        .. Cutouts.Spread(9, new(-1400, -300, -460, 520), (x, y, phase) => new(Firefly, x, y, Hover(34, phase)) { Size = .36f }),
        .. Cutouts.Spread(9, new(460, -300, 1400, 520), (x, y, phase) => new(Firefly, x, y, Hover(34, phase)) { Size = .36f }),
        .. Place.AtSides(580, 230, (i, x) => new(
            i % 2 == 0 ? Cutouts.Grass(Deep, Lilac, White) : Cutouts.Fern(Deep), x, 785 - i * 8,
            Sway(1.7f, 4 + i * .3f, i * .2f)) { IsMirrored = x > 0, Size = 1.1f }),
    ];

    private static Shift TipOver(double time)
    {
        // A round takes 6 seconds. For the first 5.16 the tilt sinks evenly from 12 to about -1.8
        // degrees, as the pipe fills; in the last .84 half a sine takes it to -24 and back to 0.
        // At -24 the mouth, 60 from the pivot, is about 24 lower, just above the water of the
        // basin.
        var share = (float)(time / 6 % 1);
        var tilt = share < .86f ? 12 - 16 * share : -24 * MathF.Sin((share - .86f) / .14f * MathF.PI);
        return new(0, 0, tilt);
    }

    private static void PaintSide(Brush brush, int side)
    {
        // The land must come first and the banks after the garden, since each is painted over what
        // is there.
        PaintLand(brush);
        if (side < 0)
            PaintTeaGarden(brush);
        else
            PaintMapleBank(brush);
        PaintBanks(brush);
        brush.Dapple(side * 900, 480, 500, 120, Deep[0].Opacity(.24f));
        // The first fern has an x of its own for each side, -520 or 585; the others are mirrored.
        foreach (var (x, y, length) in new[] { (side < 0 ? 520f : 585, 440f, 110f), (1190, 340, 130), (700, 640, 140), (1080, 650, 140), (1420, 560, 150) })
            brush.Ferns(side * x, y, length, Willow);
        brush.Flowers(side * 820, 500, 200, 40, 40, 8, White, Sky, Pink);
        brush.Flowers(side * 1290, 480, 170, 40, 40, 8, White, Lilac);
        brush.Rock(side * 1000, 560, 44, Slate, Moss);
        // One group gives both toadstools a common outline. Only the middle is multiplied by the
        // side, so left stays smaller than right: -1020 to -900 on the left side.
        brush.Outlined(new(side * 960 - 60, 470, side * 960 + 60, 560), () =>
        {
            brush.At(side * 960, 540, 4, 1.1f, () => Toadstool(brush));
            brush.At(side * 960 + 26, 550, -6, .7f, () => Toadstool(brush));
        });
    }

    private static void PaintTeaGarden(Brush brush)
    {
        PaintBamboo(brush);
        // At .8 of its size, the point (x, y) of the house lands on (-636 + .8x, 100 + .8y). The
        // lamps and the steam in DetailsOfSides are placed to match: the steam at about (-554, 38)
        // is (102, -78) in the house, just above the tea table. Whoever moves the house must move
        // them too.
        brush.At(-636, 100, 0, .8f, () => PaintTeaHouse(brush));
        // Stepping stones from the stairs towards the viewer: their radius grows from 40 to 72 on
        // the way down, for depth. The dark oval, 7 lower, remains visible as the thickness of the
        // stone.
        foreach (var (x, y, radius) in new[] { (-640f, 132f, 40f), (-616, 182, 46), (-652, 240, 52), (-604, 306, 58), (-640, 378, 62),
            (-596, 456, 66), (-630, 544, 72) })
        {
            brush.Oval(x + 2, y + 7, radius, radius * .4f, Slate[0].Opacity(.6f));
            brush.Fill(Paths.Oval(x, y, radius, radius * .4f), Slate[1], Slate[.62f]);
            foreach (var edge in Paths.Sides)
                brush.Tuft(x + edge * radius * .9f, y + radius * .3f, 14, Moss[.5f]);
            brush.SnowOnStone(x, y, radius);
        }
        brush.Bush(-490, 76, 56, Deep.Behind(Moss[.6f], .4f), Pink, Rose);
        brush.Bush(-880, 90, 66, Deep.Behind(Moss[.6f], .4f), White, Rose);
        Lantern(brush, -772, 306);
        PaintBasin(brush);
        Irises(brush, -880, 330);
        Irises(brush, -1290, 300);
    }

    private static void PaintBamboo(Brush brush)
    {
        // The remainder scatters the feet between y = -130 and -31: for i = 2, 106 % 100 gives
        // -124. Sorting by y paints near stalks over far ones. The query is lazy and asks the
        // brush for chance numbers, so going through it a second time would ask for new ones.
        var stalks = Enumerable.Range(0, 24).Select(i => (X: -1620 + i * 33 + brush.Between(-9, 9),
            Y: -130 + i * 53 % 100f)).OrderBy(at => at.Y);
        foreach (var (x, y) in stalks)
        {
            var lean = brush.Between(-24, 24);
            // Depth follows from y: a stalk at -130 is 12 wide with a haze of .4, one at -31 is
            // about 18 wide with a haze of .1.
            var width = 12 + (y + 130) * .06f;
            var haze = .4f - (y + 130) * .003f;
            var ramp = brush.Frosted(Bamboo.Behind(Deep[.6f], haze), .4f);
            brush.Shadow(x + 8, y, 26, 6);
            brush.Turned(Brush.Tapered(width, width * .7f, x, y, x + lean * .4f, y - 300, x + lean, -720), ramp);
            for (var joint = y - 46; joint > -710; joint -= 66)
            {
                // The share of the height at which the joint sits, times the lean, keeps it on the
                // stalk: with a foot at y = -120 and a lean of 24, the first joint at -166 moves
                // by 24 * 46 / 600 = 1.8. No foot is higher than -130, so the divisor is at least
                // 590.
                var at = x + lean * (y - joint) / (y + 720);
                brush.Rect(at - width * .56f, joint, width * 1.12f, 3.6f, 1.6f, ramp[0]);
                brush.Rect(at - width * .5f, joint + 3.6f, width, 2, 1, ramp[.95f]);
            }
            // The two ranges of angles mirror each other around 90 degrees, so leaves hang to both
            // sides of the stalk.
            brush.Scatter(x + lean * .7f, -470, 60, 210, 13, (lx, ly) =>
                brush.Dab(lx, ly, brush.OneOf(brush.Between(15, 60), brush.Between(120, 165)), 44, ramp[brush.Between(.35f, 1)], .28f));
            foreach (var side in Paths.Sides)
                brush.Tuft(x + side * 9, y + 4, 20, Moss[brush.Between(.3f, .7f)]);
        }
    }

    /// <summary>On stilts, with tea for two on its veranda.</summary>
    private static void PaintTeaHouse(Brush brush)
    {
        brush.Shadow(20, 0, 270, 26, .4f);
        // Within the outline, later parts hide the ends of earlier ones: the veranda covers the
        // foot of the wall and the tops of the stilts, and the roof comes last, over the top of
        // the wall.
        brush.Outlined(new(-290, -420, 290, 20), () =>
        {
            foreach (var x in new[] { -190, -64, 64, 190 })
                brush.Board(x - 9, -54, 18, 54, Ramp.Bark);
            using var wall = Paths.Rect(-172, -232, 344, 172, 2);
            brush.Fill(wall, Cream, Hex("E8D2A8"));
            // A shade below the eaves that fades out over 40; the wall clips it.
            brush.Inside(wall, () => brush.Fill(Paths.Rect(-172, -232, 344, 40, 0), Hex("7A5560").Opacity(.4f), Hex("7A5560").Opacity(0)));
            foreach (var x in new[] { -66, 2 })
                PaintPaperDoor(brush, x, -204, 64, 144);
            foreach (var x in new[] { -172, -72, 66, 160 })
                brush.Board(x, -232, 11, 174, Ramp.Bark);
            brush.Board(-178, -214, 356, 9, Ramp.Bark);
            brush.Shape(Paths.Oval(-116, -142, 30, 30), DarkWood, 1);
            brush.Fill(Paths.Oval(-116, -142, 24, 24), Hex("FFF3C4"), Hex("FFDB94"));
            brush.Stroke(DarkWood, 3, -116, -166, -116, -118);
            brush.Stroke(DarkWood, 3, -140, -142, -92, -142);
            brush.Board(-240, -66, 480, 22, Ramp.Timber);
            for (var x = -228; x < 240; x += 40)
                brush.Rect(x, -64, 2, 18, 1, Ramp.Timber[.1f].Opacity(.5f));
            // The lower step is wider, 104 against 88, so the stairs seem to come forward.
            foreach (var (y, half) in new[] { (-40f, 44f), (-20, 52) })
                brush.Board(-half, y, half * 2, 16, Ramp.Timber, 4);
            PaintRoof(brush);
        });
        // A group of its own, so that the tea things get an outline against the house behind them.
        brush.Outlined(new(60, -110, 190, -50), () =>
        {
            brush.Pouf(150, -62, 24, Rose);
            brush.Pouf(76, -62, 24, Hex("7FB8D0"));
            brush.Board(94, -76, 38, 7, Ramp.Bark);
            brush.Drum(106, -76, 6, 9, Ramp.Of(Mint), 7);
            brush.Drum(121, -76, 8, 12, Ramp.Of(Hex("5F8FA8")));
        });
        // The light is laid over the finished house, outside both outlines, and is wider and
        // stronger in winter.
        brush.Glow(0, -130, brush.IsWinter ? 200 : 120, Hex("FFE9A8"), brush.IsWinter ? .7f : .4f);
    }

    private static void PaintPaperDoor(Brush brush, float x, float y, float width, float height)
    {
        brush.Fill(Paths.Rect(x, y, width, height, 0), Hex("FFF6D2"), Hex("FFD98E"));
        // Two bars and four make panes of 3 by 5; a door 64 wide has its upright bars around 21.3
        // and 42.7. The frame is drawn last, over the ends of the bars.
        for (var column = 1; column < 3; column++)
            brush.Rect(x + width * column / 3 - 1, y, 2, height, 0, DarkWood.Opacity(.7f));
        for (var row = 1; row < 5; row++)
            brush.Rect(x, y + height * row / 5, width, 2, 0, DarkWood.Opacity(.7f));
        brush.Line(Paths.Rect(x, y, width, height, 1), DarkWood, 4);
    }

    private static void PaintRoof(Brush brush)
    {
        // The eaves bend upwards: halfway, the lower edge is at y = -231, against -222 at the
        // tips.
        using var roof = Paths.Build(path =>
        {
            path.MoveTo(-278, -222);
            path.QuadTo(-180, -250, -124, -362);
            path.LineTo(124, -362);
            path.QuadTo(180, -250, 278, -222);
            path.QuadTo(0, -240, -278, -222);
            path.Close();
        });
        brush.Fill(roof, Slate[.55f], Deep[.35f]);
        brush.Inside(roof, () =>
        {
            // Each line of tiles runs through .45 and .68 of its x at the eaves, so the lines
            // spread from the ridge downwards like the roof. They start above it and end below it,
            // and the clip cuts them to its shape.
            for (var x = -290; x <= 290; x += 19)
            {
                brush.Stroke(Deep[0].Opacity(.45f), 4, x * .45f + 4, -366, x * .68f + 4, -284, x + 4, -214);
                brush.Stroke(Slate[.85f].Opacity(.55f), 4, x * .45f, -366, x * .68f, -284, x, -214);
            }
            brush.Wash(-90, -340, 110, 60, Slate[1], .35f);
        });
        brush.SnowRoof(roof, .66f);
        // 68644 is 262 squared, so the parabola is 0 at the first tile and nearly 1 in the middle:
        // the tiles rise from y = -226 to about -232, along the bent edge. They come after the
        // snow and so stay visible in front of it.
        for (var x = -262; x <= 262; x += 19)
            brush.Shape(Paths.Oval(x, -226 - (1 - x * x / 68644f) * 6, 7, 6), Slate[.45f], .8f);
        brush.Icicles(32, -250, -221, 0, -227, 250, -221);
        brush.Board(-140, -376, 280, 19, Ramp.Of(Slate[.4f]), 8);
        foreach (var side in Paths.Sides)
            brush.Shape(Paths.Blob(side * 132, -358, side * 138, -384, side * 158, -392, side * 152, -362), Slate[.4f], 1);
        // Moss grows on the roof only while no snow lies; in winter the list is empty.
        foreach (var (x, y) in brush.IsWinter ? [] : new[] { (-150, -262), (94, -352) })
            brush.Fill(Paths.Fluffy(Paths.Oval(x, y, 26, 8), 8), Moss[.8f], Moss[.3f]);
    }

    /// <summary>A stone basin; the tipping pipe above it is a detail.</summary>
    private static void PaintBasin(Brush brush)
    {
        brush.Rock(-936, 262, 30, Slate, Moss);
        brush.Shadow(-1036, 304, 70, 14);
        brush.Outlined(new(-1120, 130, -900, 330), () =>
        {
            brush.Drum(-1040, 300, 50, 34, Slate, 56);
            // The pivot of the tipping pipe, (-996, 232), lies on this post. The other post holds
            // the spout, whose left end is above the right half of the pipe. Posts, spout and the
            // detail must move together.
            brush.Turned(Paths.Rect(-1001, 176, 11, 104, 4), Bamboo);
            brush.Turned(Paths.Rect(-950, 150, 11, 110, 4), Bamboo);
            brush.At(-956, 168, -10, 1, () => brush.Fill(Paths.Rect(-24, -6, 50, 12, 5), Bamboo[1], Bamboo[.3f]));
        });
        // The water fills the top of the drum, 45 of its 50 to each side, and is painted after the
        // outlined group so that it gets no line. The ripple sits where the mouth of the pipe
        // comes down.
        brush.Fill(Paths.Oval(-1040, 266, 45, 16), brush.Frosted(Pond[.3f], .8f), brush.Frosted(Pond[.8f], .8f));
        brush.Ripple(-1050, 266, 18);
        brush.Fill(Paths.Fluffy(Paths.Oval(-1072, 280, 17, 7), 8), brush.Frosted(Moss[.9f], .9f), brush.Frosted(Moss[.5f], .9f));
        brush.Rock(-984, 306, 20, Slate, Moss);
        brush.Rock(-1094, 312, 18, Slate);
    }

    private static void PaintMapleBank(Brush brush)
    {
        brush.Tree(1290, -60, 520, Willow, Ramp.Bark);
        brush.Tree(980, -78, 344, RedMaple, Ramp.Bark.Behind(Deep[.3f], .2f));
        // Fallen leaves lie around the foot of the red maple at x = 980; with a count of 0, winter
        // has none.
        brush.Scatter(980, -50, 120, 22, brush.IsWinter ? 0 : 60, (x, y) => brush.Dab(x, y, brush.Between(0, 180), 10, RedMaple[brush.Between(.3f, 1)], .9f));
        brush.Tree(1500, 10, 560, RedMaple, Ramp.Bark);
        brush.Bush(1092, -40, 50, Deep.Behind(Moss[.6f], .4f), Pink, Rose);
        brush.Bush(600, -76, 54, Deep.Behind(Moss[.6f], .4f), White, Rose);
        Irises(brush, 690, -40);
        Lantern(brush, 796, -48);
        // The last rock, at (806, 276), lies under the turtle, which DetailsOfSides puts at (800,
        // 262).
        foreach (var (x, y, radius) in new[] { (1080f, 120f, 36f), (1040, 214, 28), (700, 296, 34), (748, 306, 20), (540, 274, 24),
            (806, 276, 36) })
        {
            brush.Rock(x, y, radius, Slate, Moss);
        }

        brush.Scatter(720, 130, 260, 90, brush.IsWinter ? 0 : 22, (x, y) => brush.Dab(x, y, brush.Between(0, 180), 9, RedMaple[brush.Between(.4f, 1)], .9f));
        Irises(brush, 1070, 236);
        Irises(brush, 1300, 260);
        // The same point as the punt has in DetailsOfSides, so the boat doesn't move when the
        // seasons change. It comes last, over the bank and its rocks.
        if (brush.IsWinter)
            PaintFrozenPunt(brush, 640, 126);
    }

    /// <summary>With snow around its hull, in the light of its lamp and of the lantern on the bank.</summary>
    private static void PaintFrozenPunt(Brush brush, float x, float y)
    {
        // Upright streaks of light on the ice, each with a brighter core. The first belongs to the
        // lantern at (796, -48) and stays there whatever x and y are; the second lies below the
        // lamp of the punt and moves with it.
        foreach (var (lightX, lightY, reach) in new[] { (796f, 52f, 64f), (x - 84, y + 66, 52) })
        {
            brush.Wash(lightX, lightY, reach * .45f, reach, Hex("FFC766"), .55f);
            brush.Wash(lightX, lightY, reach * .2f, reach * .8f, Hex("FFF0C4"), .8f);
        }
        brush.Soft(Paths.Oval(x + 6, y + 24, 128, 17), Hex("6FA3C4").Opacity(.5f), 6);
        brush.Snowy(new(x - 130, y - 120, x + 130, y + 30), () => brush.Put(Punt, x, y));
        // The lamp of the punt is at (-80, -84) in its own drawing. The snow bank follows after
        // the boat, so that it covers the foot of the hull.
        brush.Glow(x - 80, y - 84, 60, Hex("FFD98A"), .6f);
        brush.SnowBank(Paths.Curve(false, x - 112, y + 14, x - 70, y + 27, x, y + 30, x + 76, y + 27, x + 114, y + 12), 13);
    }

    private static void DrawHeron(Brush brush)
    {
        // The legs end at y = 0, where the bird stands, and begin at -70, where the body painted
        // next hides them.
        foreach (var x in new[] { -6, 10 })
            brush.Stroke(Slate[.2f], 4, x, -70, x + 3, -36, x, 0);
        brush.Shape(Paths.Blob(-32, -96, -2, -116, 34, -100, 70, -58, 24, -62, -18, -68), Hex("D3E3EC"));
        foreach (var (x, y, length) in new[] { (4f, -98f, 60f), (0, -88, 58), (-4, -78, 46) })
            brush.Dab(x, y, 30, length, Slate[.3f], .26f);
        // The same curve twice, 15 wide and dark, then 12 wide and light, leaves a rim of 1.5 on
        // each side of the neck.
        brush.Stroke(Slate[.4f], 15, -20, -90, -38, -118, -18, -146, -28, -172);
        brush.Stroke(Hex("F2F8F8"), 12, -20, -90, -38, -118, -18, -146, -28, -172);
        brush.Oval(-31, -174, 11, 8, Hex("F2F8F8"));
        brush.Fill(Paths.Poly(1, -38, -180, -70, -169, -38, -170), Orange);
        brush.Dab(-32, -180, 10, 36, Slate[0], .2f);
        brush.Oval(-34, -176, 1.9f, 2.1f, Night);
    }

    /// <summary>A flat boat with cushions and a lamp at its bow.</summary>
    private static void DrawPunt(Brush brush)
    {
        // The far inside of the boat comes first, then the cushions, then the hull, whose upper
        // edge hides the bottoms of the cushions: they seem to lie in the boat.
        brush.Fill(Paths.Poly(8, -112, -24, 112, -24, 84, -6, -84, -6), Ramp.Bark[.2f]);
        brush.Pouf(-30, -14, 26, Rose);
        brush.Pouf(30, -14, 26, Sun.Light(.2f));
        using var hull = Paths.Poly(12, -122, -28, -84, -16, 84, -16, 122, -28, 92, 24, -92, 24);
        brush.Fill(hull, Ramp.Timber[.8f], Ramp.Timber[.1f]);
        brush.Inside(hull, () =>
        {
            brush.Stroke(Ramp.Timber[0].Opacity(.6f), 2, -110, 2, 0, 6, 110, 2);
            brush.Stroke(Coral, 5, -116, -19, -84, -10, 84, -10, 116, -19);
        });
        brush.Stroke(DarkWood, 4, -96, -20, -96, -96, -84, -104);
        brush.Shape(Paths.Oval(-80, -84, 13, 15), Hex("FFE9A8"), 1);
        brush.Rect(-87, -101, 14, 5, 2, DarkWood);
    }

    /// <summary>Its waterline, and broken stripes of the hull's colour below.</summary>
    private static void DrawPuntReflection(Brush brush)
    {
        // From one stripe to the next the start moves in by 16, the length shrinks by 28 and the
        // opacity by .1: 160, 132 and 104 long at .4, .3 and .2. The white waterline, at the lower
        // edge of the hull, is drawn last.
        for (var i = 0; i < 3; i++)
            brush.Dab(-84 + i * 16, 29 + i * 7, 0, 160 - i * 28, Ramp.Timber[0].Opacity(.4f - i * .1f), .06f);
        brush.Dab(-90, 24, 0, 180, White.Opacity(.75f), .04f);
    }

    private static void DrawTurtle(Brush brush)
    {
        var skin = Hex("A9CF6A");
        // Legs and head are painted before the shell, which covers where they join it.
        foreach (var x in new[] { -16, 16 })
            brush.Shape(Paths.Oval(x, -3, 8, 6), skin.Shade(.2f));
        brush.Shape(Paths.Blob(-38, -20, -28, -28, -18, -20, -16, -8, -30, -9), skin);
        brush.Oval(-30, -20, 1.9f, 2.3f, Night);
        using var shell = Paths.Blob(-24, -6, -18, -24, 2, -32, 22, -22, 28, -5, 0, -1);
        brush.Fill(shell, Ramp.Summer[.8f], Ramp.Summer[.15f]);
        // The clip keeps the pattern on the shell, since the outer plates reach past its edge.
        brush.Inside(shell, () =>
        {
            foreach (var (x, y) in new[] { (-10f, -20f), (8, -22), (0, -9), (18, -10), (-16, -8) })
                brush.Line(Paths.Petals(x, y, 9, 6, .05f), Ramp.Summer[0].Opacity(.6f), 1.6f);
        });
    }
}
