/*
 * Assembles the kitchen's object tree once, from drawings, settings and the cone and topping
 * tables, and returns its root. Build makes the shared objects first and then hands the same
 * instances to several places: the strip goes to the scroll view that moves it, to the followers
 * of the room and wallpaper, to the maker and to Stations. The ground hit area is placed by
 * ScrollView but switched on and off by Stations. Kitchen receives the background and the
 * container, while the bin hangs directly under the root.
 */
using Art;
using Engine;
using Vesk.UI;
using static Brambleway.KitchenLayout;

namespace Brambleway;

/// <summary>The kitchen's tree: the wall, the strip of five stations, and what stays in view while the strip moves.</summary>
public static class KitchenScene
{
    /// <summary>
    /// Sets only how far Room repeats: from -1 to 9 station widths, which makes 11 copies. The
    /// stations themselves come from the array in Build, so a new station needs a change in both
    /// places and in the Station enum.
    /// </summary>
    private const int StationCount = 5;

    /// <summary>Behind all that can be clicked.</summary>
    private const float GroundDepth = 50;

    /// <summary>How far the strip can be pulled past its ends.</summary>
    private const float Overpull = 1.2f;

    /// <summary>The plain wall of one station fills the widest window.</summary>
    private const float WallStretch = 6;

    public static SceneObject Build(
        KitchenSprites sprites, IceCreamMaker.Settings settings, ConeScriptableDictionary cones, ToppingScriptableDictionary toppingTable)
    {
        // Made before the stations because the topping station and the maker must both get this
        // one object.
        var toppings = new SceneObject("Toppings");
        // The order must match the Station enum: Stations casts a child's index in the strip to a
        // Station and back.
        SceneObject[] stations =
        [
            OrderPlace.Build(sprites),
            ConeStandScene.Build(sprites, cones),
            MachineScene.Build(sprites),
            ToppingScene.Build(sprites, toppingTable, toppings),
            GuestStation.Build(sprites),
        ];
        for (var i = 0; i < stations.Length; i++)
        {
            // Starting places, one station width apart; ToppingDrawers, with index 3, begins at 3
            // * StationWidth.
            stations[i].Position = new(i * StationWidth, 0);
            foreach (var nook in StationNook.Build(sprites, (Station)i))
                stations[i].Add(nook);
        }
        var strip = new SceneObject("Container") { Children = stations };
        var background = Background(sprites, strip);

        // Wall, counter and cupboards.
        var ground = new HitArea(Box(-50, -13, 50, 13));
        // The maker is a sibling of the scroll view, not a child of the strip, so it gets the
        // strip passed in.
        var container = new SceneObject("Container")
        {
            Children = [Room(sprites, strip), ScrollView(strip, ground), MakingScene.Maker(sprites, settings, strip, toppings)],
        };
        return new SceneObject("Kitchen")
        {
            Components =
            [
                new GOUIScaler((float.MaxValue, Scale)),
                new Kitchen(background, container),
                new Stations(strip, ground),
                new StripLock(),
            ],
            Children = [background, container, MakingScene.Bin(sprites)],
        };
    }

    private static SceneObject ScrollView(SceneObject strip, HitArea ground) => new("StationScrollView")
    {
        Components =
        [
            new FullScreenXScrollView
            {
                // The strip starts locked, which agrees with the initial state of StripLock.
                Distance = StationWidth,
                LeastDistance = LeastStationWidth,
                IsLock = true,
                IsCircularNavigation = false,
                SwipeThreshold = .45f,
                LeftPadding = Overpull,
                RightPadding = Overpull,
            },
            new HitArea(),
            new SwipeCatcher(),
        ],
        Children =
        [
            strip,
            new SceneObject("Ground") { Depth = GroundDepth, Components = [ground] },
        ],
    };

    private static SceneObject Background(KitchenSprites sprites, SceneObject strip)
    {
        const float paperWidth = 2.7f;
        var wall = sprites.Get("Wall", KitchenRoom.Wall, isOutlined: false, finest: .1f);
        // Places 50 papers edge to edge, from -6 * 2.7 = -16.2 to 43 * 2.7 = 116.1, so the row
        // reaches past both ends of the strip.
        var papers = Enumerable.Range(-6, 50).Select(
            i => sprites.Show("Paper", KitchenRoom.Wallpaper, WallOrder + 1, i * paperWidth, -.8f, isOutlined: false));
        // Only the wallpaper follows the strip. The stretched wall stays where it is, one sorting
        // order behind the paper.
        return new("Background")
        {
            Children =
            [
                new SceneObject("Wall") { Scale = new(WallStretch, 1), Components = [new Picture(wall) { Order = WallOrder }] },
                new SceneObject("Wallpaper") { Components = [new StripFollower(strip)], Children = [.. papers] },
            ],
        };
    }

    /// <summary>It runs on beyond the last station, for windows in which the stations stand further apart.</summary>
    private static SceneObject Room(KitchenSprites sprites, SceneObject strip) => new("Room")
    {
        Components = [new StripFollower(strip)],
        Children =
        [
            .. Enumerable.Range(-1, StationCount + 6).Select(i => i * StationWidth).SelectMany((x, i) => new[]
            {
                sprites.Show("Splashback", KitchenRoom.Splashback, WallOrder + 2, x, CounterBackY, isOutlined: false),
                sprites.Show("Counter", KitchenRoom.Counter, CounterOrder, x, CounterBackY, isOutlined: false),
                sprites.Show(
                    $"Shelf{i % KitchenRoom.Shelves.Length}",
                    KitchenRoom.Shelves[i % KitchenRoom.Shelves.Length],
                    CounterOrder + 1,
                    x,
                    CounterBackY,
                    isOutlined: false),
                sprites.Show("Awning", KitchenRoom.Awning, AwningOrder, x, AwningY, isOutlined: false),
            }),
        ],
    };
}
