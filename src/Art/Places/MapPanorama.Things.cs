/*
 * Fills the land between the places with scenery and moving details. The lists hold positions of a
 * window of 16:9, often with a delegate that paints around its own foot at (0, 0), so whoever
 * draws an entry stretches x and moves the origin first. Draw calls DrawWoods before the water and
 * DrawThings after it, then goes through the buildings and animals itself. The list a thing is in
 * thus decides its depth, and whether a narrow map shows it.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What there is to discover between the places.</content>
public sealed partial class MapPanorama
{
    /// <summary>
    /// Shared by the wheel's Spin and the cabins' Ride, which both turn clockwise, so the cabins
    /// stay on the rim: in 15 seconds the wheel turns by 90 degrees and the first cabin goes from
    /// the right of the hub to below it.
    /// </summary>
    private const float WheelSeconds = 60;
    /// <summary>
    /// In the wheel's own units; on the map the cabins circle at 178 * .55 = 97.9.
    /// </summary>
    private const float WheelRadius = 178;
    private const float HubSize = .55f;
    /// <summary>
    /// Must stay above Details and FarBuildings, because static fields are initialised in the order
    /// of the text and both read it. Wheel, cabins and stand use the same x, so WithinEdges shifts
    /// them alike: in a window of 16:9 it limits 1440 to 1600 - 165 = 1435.
    /// </summary>
    private static readonly SKPoint Hub = new(1440, -520);

    /// <summary>What moves, with positions of a window of 16:9.</summary>
    public static readonly IReadOnlyList<Detail> Details =
    [
        new(Cutouts.Cloud, -1500, -560, Drift(1500, 0, 150, .2f)) { Size = 1.3f },
        new(Cutouts.Cloud, -100, -600, Drift(1500, 0, 170, .5f)),
        new(Cutouts.Birds, -300, -520, Drift(520, -120, 34, .2f)),
        new(BenchHill.Sails, -1340, -486, Spin(9)) { Size = 2.1f },
        .. Cutouts.Spread(4, new(-1469, 30, -1465, 34), (x, y, phase) => new(BenchHill.Smoke, x, y, Drift(120, -90, 7, phase)) { Size = .8f }),
        new(DuskStage.Wheel, Hub.X, Hub.Y, Spin(WheelSeconds)) { Size = HubSize },
        .. Enumerable.Range(0, 8).Select(i => new Detail(DuskStage.Cabins[i % 4], Hub.X, Hub.Y, Ride(WheelRadius * HubSize, WheelSeconds, i / 8f)) { Size = .5f }),
        new(BenchHill.Balloon(Coral), -1010, -610, Bob(16, 9, 0, 2)),
        new(BenchHill.Balloon(Sky), 640, -590, Bob(10, 7, .4f, 2)) { Size = .6f, IsMirrored = true },
        .. Cutouts.Spread(6, new(-1060, -200, -420, -20), (x, y, phase) => new(Cutouts.Glint, x, y, Twinkle(2.6f, phase))),
        .. Cutouts.Spread(4, new(580, -60, 860, 90), (x, y, phase) => new(Cutouts.Glint, x, y, Twinkle(2.9f, phase))),
        new(Cutouts.Butterfly(Sun), -880, 300, Hover(60, .4f)),
        new(Cutouts.Butterfly(White), 800, 430, Hover(60, .1f)),
        new(Cutouts.Butterfly(Pink), 60, 700, Hover(50, .7f)),
    ];

    private static readonly (float X, float Y, Action<Brush> Draw)[] Things = [(-1490, 610, brush => brush.Put(Landmarks.Burrow, 0, 0, .8f))];

    /// <summary>
    /// Cheese and Goldie of Animals belong to this blanket, 44 to the left and 50 to the right of
    /// its middle. A narrow map leaves out both lists.
    /// </summary>
    private static readonly (float X, float Y, Action<Brush> Draw)[] Picnic = [(-310, 60, brush => brush.Blanket(0, 0, 110, Coral))];

    /// <summary>
    /// In winter the snowman of BuildingsBetweenPlaces takes the garden's spot, unless the map is
    /// narrow.
    /// </summary>
    private static readonly (float X, float Y, Action<Brush> Draw)[] SummerThings = [(1425, 800, DrawGarden)];

    /// <summary>In the haze below the mountains.</summary>
    private static readonly (float X, float Y, Action<Brush> Draw)[] FarBuildings =
    [
        (Hub.X, Hub.Y + 110, DrawWheelStand),
        (-1340, -345, brush => brush.At(0, 0, 0, 2.1f, () => BenchHill.PaintWindmill(brush, 0, 0))),
    ];

    /// <summary>Snow does not hide them. They are smaller than the places, which can be clicked.</summary>
    private static readonly (float X, float Y, Action<Brush> Draw)[] Buildings =
    [
        (-986, -228, brush => DrawHut(brush, Sun)),
        (-1062, -212, brush => DrawHut(brush, Sky)),
        (-1136, -190, brush => DrawHut(brush, Coral)),
        (-1030, -96, DrawDinghy),
        (-1150, 90, brush => brush.At(0, 0, 0, .9f, () => BenchHill.Sheep.Draw(brush))),
        (-1240, 110, brush => brush.At(0, 0, 0, -.8f, .8f, () => BenchHill.Sheep.Draw(brush))),
    ];

    /// <summary>Left out on a narrow map, where the places and their signs need the room; so are the animals.</summary>
    private static readonly (float X, float Y, Action<Brush> Draw)[] BuildingsBetweenPlaces =
    [
        (760, 326, brush => brush.Shape(Paths.Oval(0, 0, 76, 25), Rose, 2)),
        (-1450, 290, brush => brush.At(0, 0, 0, .72f, () => DrawCottage(brush))),
        (1425, 800, DrawSnowman),
        (805, 530, brush => brush.At(0, 0, 0, .76f, () => DrawHives(brush))),
        (1478, 175, brush => brush.At(0, 0, 0, .68f, () => DrawCamp(brush))),
    ];

    /// <summary>
    /// Draw paints them after the buildings and trees, so nothing can stand in front of them. Snow
    /// curls up on the rose oval of BuildingsBetweenPlaces, which has to move along.
    /// </summary>
    private static readonly CastMember[] Animals =
    [
        new("PomPom", Pose.Walk, Facing.Right, -820, 690, .8f), new("Snow", Pose.Curl, Facing.Left, 760, 330, .8f),
        new("Cheese", Pose.Sit, Facing.Right, -354, 64, .8f), new("Goldie", Pose.Eat, Facing.Left, -260, 68, .8f),
    ];

    private static readonly (float X, float Y, float Height, Ramp Leaves)[] Trees =
    [
        (-1560, 90, 170, Ramp.Summer), (-1500, 130, 140, Ramp.Spring), (-1570, 510, 190, Ramp.Blossom), (-1560, 830, 150, Ramp.Summer),
        (-1430, 850, 160, Ramp.Maple), (-880, 470, 160, Ramp.Amber), (-800, 430, 170, Ramp.Summer), (-830, 150, 140, Ramp.Blossom),
        (-730, 170, 160, Ramp.Blossom), (-450, 130, 160, Ramp.Spring), (-250, 800, 150, Ramp.Blossom), (-150, 840, 170, Ramp.Summer),
        (90, 240, 170, Ramp.Maple), (20, 190, 140, Ramp.Amber), (560, 270, 150, Ramp.Summer), (850, 300, 160, Ramp.Blossom),
        (930, 330, 150, Ramp.Spring), (790, 850, 170, Ramp.Amber), (880, 830, 140, Ramp.Maple), (1560, 620, 190, Ramp.Summer),
        (1570, 60, 180, Ramp.Summer), (1510, 10, 150, Ramp.Spring), (850, -250, 130, Ramp.Blossom), (-80, -260, 130, Ramp.Blossom),
    ];

    private static readonly (float X, float Y, float Height)[] Firs =
    [
        (-1570, -230, 170), (-1510, -190, 150), (1540, -150, 170), (1590, -100, 150), (1480, -110, 130), (-210, -290, 140), (440, -290, 130),
    ];

    private static readonly (float X, float Y)[] Bushes =
    [
        (-1240, 470), (-950, 330), (-360, 840), (-40, 880), (340, 830), (330, 320), (960, 460), (1290, 830), (1400, 640), (1010, 240),
        (-1260, -160), (-1500, -40), (430, -240), (-640, 210), (-1010, 850), (640, 830), (-560, 90), (1300, 30), (-300, 190),
    ];

    /// <summary>The woods below the mountains, and what has fallen from the trees.</summary>
    private void DrawWoods(Brush brush)
    {
        // The reach grows with the window but the count does not, so the woods are thinner in a
        // wider one.
        foreach (var (x, y, reach, count) in new[] { (-610f, -345f, 400f, 74), (690, -345, 270, 50), (-1590, -250, 110, 12), (1600, -190, 90, 12) })
        {
            brush.Wash(x * spread, y + 40, reach * spread + 60, 70, Ramp.Fir[.2f], .5f);
            // Haze grows with the distance: a fir at -345 gets 85 / 420, about .2, while one at
            // -190 would get less than 0 and is held at 0.
            brush.Scatter(x * spread, y, reach * spread, 52, count, (fx, fy) =>
                brush.Fir(fx, fy, brush.Between(110, 165), Ramp.Fir.Behind(Haze, Math.Clamp((-260 - fy) / 420, 0, 1))));
        }
        if (isWinter)
            return;
        // Each patch repeats the place and ramp of a tree in Trees, such as the maple at (90,
        // 240), and must change with it. The reach is not stretched, as the trees do not widen
        // either.
        foreach (var (x, y, reach, leaves) in new[]
        {
            (60f, 240f, 190f, Ramp.Maple), (-780, 180, 170, Ramp.Blossom), (-860, 480, 150, Ramp.Amber), (840, 860, 150, Ramp.Amber),
            (-210, 830, 150, Ramp.Blossom), (870, 330, 150, Ramp.Blossom), (-1570, 520, 130, Ramp.Blossom), (-1430, 860, 130, Ramp.Maple),
        })
        {
            brush.Scatter(x * spread, y, reach, 46, 46, (lx, ly) =>
                brush.Dab(lx, ly, brush.Between(0, 180), brush.Between(8, 14), leaves[brush.Between(.4f, .9f)], .8f));
        }
    }

    private void DrawThings(Brush brush, MapLand land)
    {
        // From back to front
        (float X, float Y, Action<Brush> Draw)[] all =
        [
            .. Things,
            .. IsNarrow ? [] : Picnic,
            .. isWinter ? [] : SummerThings,
            .. Trees.Select(tree => (tree.X, tree.Y, (Action<Brush>)(own => own.Tree(0, 0, tree.Height, land.LeavesOf(tree.Leaves), Ramp.Bark)))),
            .. Firs.Select(fir => (fir.X, fir.Y, (Action<Brush>)(own => own.Fir(0, 0, fir.Height, Ramp.Fir.Behind(Haze, fir.Y < -200 ? .15f : 0))))),
            .. Bushes.Select(bush => (bush.X, bush.Y, (Action<Brush>)(_ => land.DrawBush(0, 0, 36)))),
        ];
        // Sorted by the foot, so that what stands lower on the map covers what is behind it. Only
        // the positions are stretched; a tree keeps its shape in a wide window.
        foreach (var (x, y, draw) in all.OrderBy(thing => thing.Y))
            brush.At(x * spread, y, 0, 1, () => draw(brush));
        // Drawn after the sorted things to stand in front of them. Their feet lie below 900, the
        // lower edge of the land, so just the upper parts show.
        foreach (var (x, y, radius) in new[]
            { (-1600f, 950f, 110f), (-1460, 985, 90), (-330, 990, 80), (-200, 1000, 60), (400, 1000, 80), (1240, 990, 70), (1610, 960, 110) })
        {
            land.DrawBush(x * spread, y, radius);
            if (!isWinter)
                brush.Lupins(x * spread + radius * 1.1f, 930, 44, 5, 100, Ramp.Violet, Ramp.Blossom);
        }
    }

    private static void DrawDinghy(Brush brush)
    {
        if (!brush.IsWinter)
            brush.At(0, 0, 0, .5f, () => LakeShore.Dinghy.Draw(brush));
    }

    private static void DrawSnowman(Brush brush)
    {
        if (brush.IsWinter)
            brush.Snowman(0, 0, .9f, Coral);
    }

    private static void DrawHut(Brush brush, SKColor color) => brush.At(0, 0, 0, .62f, () =>
        brush.Outlined(new(-90, -210, 90, 20), () => LakeShore.PaintHut(brush, color)));

    private static void DrawCamp(Brush brush)
    {
        // The fire is drawn outside Snowy, which lays snow on the tent alone.
        brush.Put("CampFire", -160, -20, .9f);
        brush.Snowy(new(-160, -260, 160, 60), () => brush.Put("Tent", 0, 0, .95f));
    }

    private static void DrawCottage(Brush brush) => brush.At(0, 0, 0, .8f, () =>
    {
        // The shadow stays outside Outlined, so that it is not outlined with the walls.
        brush.Shadow(10, 4, 170, 18);
        brush.Outlined(new(-190, -400, 190, 40), () => BenchHill.PaintCottage(brush, 0, 0));
    });

    private static void DrawWheelStand(Brush brush)
    {
        brush.Shadow(8, 20, 105, 12);
        // FarBuildings puts the origin 110 below Hub, so legs that start at -110 meet at the axle.
        // The platform, from 4 to 20, then hides their ends at 10.
        foreach (var side in Paths.Sides)
            brush.Stroke(Hex("E59AAE"), 9, 0, -110, side * 62, 10);
        brush.Panel(-88, 4, 176, 16, 5, Hex("F6DCE4"), 2);
        foreach (var side in Paths.Sides)
            brush.Panel(side * 62 - 12, -4, 24, 12, 4, Hex("E59AAE"), 2);
    }

    /// <summary>Three baskets on a bench, with their bees.</summary>
    private static void DrawHives(Brush brush)
    {
        brush.Shadow(6, 4, 112, 12);
        brush.Outlined(new(-130, -130, 130, 12), () =>
        {
            foreach (var side in Paths.Sides)
                brush.Rect(side * 76 - 5, -26, 10, 28, 2, DarkWood);
            brush.Board(-104, -36, 208, 13, Ramp.Timber);
            foreach (var x in new[] { -66, 0, 66 })
            {
                // The points are the right half of the outline, from the top down, and Mirror adds
                // the left. A basket is 58 wide and the next stands 66 away, which leaves 8
                // between them.
                using var basket = Paths.Mirror(0, -92, 14, -88, 24, -72, 29, -52, 27, -37, 0, -35);
                brush.At(x, 0, 0, 1, () =>
                {
                    brush.Fill(basket, Hex("FFE2A0"), Hex("E9B25E"));
                    brush.Inside(basket, () =>
                    {
                        // Five bands, at -82, -71, -60, -49 and -38. They reach 32 to both sides,
                        // past the basket's 29, and Inside cuts them off at its edge.
                        for (var y = -82; y < -36; y += 11)
                            brush.Stroke(Hex("C98B43").Opacity(.7f), 2.2f, -32, y - 2, 0, y + 3, 32, y - 2);
                    });
                    brush.Oval(0, -46, 7, 6, Hex("7A5136"));
                });
            }
        });
        // The bees come after Outlined, so they fly in front of the baskets and get no share in
        // their outline.
        foreach (var (x, y) in brush.IsWinter ? [] : new[] { (-34f, -98f), (40, -106), (92, -72), (-98, -76) })
        {
            brush.Oval(x - 1, y - 5, 5, 3.4f, White.Opacity(.9f));
            brush.Shape(Paths.Oval(x, y, 6, 4.2f), Sun, 1.2f);
        }
    }

    private static void DrawGarden(Brush brush)
    {
        for (var row = 0; row < 4; row++)
        {
            // The rows move apart and grow towards the viewer: y is -66, -40, -10 and 24, while
            // half goes from 74 to 101 and plant from .8 to 1.1.
            var y = -66 + row * (24 + row * 2f);
            var half = 74 + row * 9f;
            var plant = .8f + row * .1f;
            // The dark soil goes first and ends 6 lower than the light bed on top of it, which
            // leaves a shaded front edge.
            brush.Fill(Paths.Rect(-half, y - 7, 2 * half, 21 + row, 10), Hex("A87452"));
            brush.Fill(Paths.Rect(-half, y - 9, 2 * half, 17 + row, 9), Hex("D3A077"), Hex("BB8560"));
            for (var i = 0; i < 6; i++)
            {
                var isCarrot = row % 2 == 0;
                // The factor runs from -2.5 to 2.5, which centres the six plants. In the first row
                // the outer ones stand about 57 from the middle of a bed that reaches 74.
                brush.At((i - 2.5f) * half * .31f, y + 1, 0, plant, () =>
                {
                    brush.Tuft(0, -4, isCarrot ? 26 : 20, Hex(isCarrot ? "5FA84E" : "79BD5E"));
                    brush.Oval(0, 0, 8, 6, isCarrot ? Orange : Hex("F6DCEB"));
                });
            }
        }
    }
}
