using System.Numerics;
using Art;
using Engine;
using Vesk.Isometric;
using Vesk.Touch;

namespace Brambleway;

/// <summary>The objects of the park that are there from the start.</summary>
public sealed class WorldScene(SpriteCache spriteCache, Land land)
{
    private const int TouchRingOrder = 200_000;
    private const int LightOrder = 100_000;

    /// <summary>Over all that stands in the park, below the balloons of the animals.</summary>
    private const int CloudOrder = 10_900;

    /// <summary>Over the gardens, but behind all that stands in the yards: a petal on a face would look like a wound.</summary>
    private const int PetalOrder = ItemTemplates.ShadowOrder - 20;

    private const float Wind = 1.1f;
    private const int PetalsOnPhone = 9;
    private const int MostPetals = 40;

    /// <summary>All that the camera may ever see from the park.</summary>
    private static readonly Area Sight = MyAreas.BoundaryOf(ring: 3);

    /// <summary>In a phone's window, the view of the park starts between the middle of the first yard and the stand.</summary>
    private static readonly Vector2 HomeOffset = new(-1.9f, -.4f);

    public IEnumerable<SceneObject> Build() =>
    [
        new("World") { Components = [new World()] },
        new("MainCamera")
        {
            Depth = -10,
            Components =
            [
                new Camera(Layer.World) { Size = MainCamera.ZoomDefault, Closest = MainCamera.ZoomMin, FillsWindow = true },
                new MainCamera(), new DoubleTapToZoom(), new PinchToZoom(), new SwipeToMove(),
            ],
            Children = [Light()],
        },
        new("TouchController") { Components = [new TouchController(), new TapToSelect()] },
        new("TouchCursor")
        {
            Components =
            [
                new Picture(spriteCache.Get("TouchRing", TouchRing.Render, Land.Unit, Layer.World)) { Order = TouchRingOrder },
                new TouchCursor(),
            ],
        },
        new("Areas") { Components = [new Areas()] },
        .. ParkArea(),
        new("Yards") { Children = [.. land.Yards()] },
        new("Country") { Children = [.. land.Country(Sight)] },
        new("CloudShadows") { Components = [new CloudShadowManager(Sight.Grow(12), Wind)], Children = [.. Shadows()] },
        new("Butterflies") { Children = [.. Butterflies()] },
        new("Petals") { Components = [new Petals(PetalsOnPhone), new ParkOnly()], Children = [.. Enumerable.Range(0, MostPetals).Select(Petal)] },
    ];

    private SceneObject Light()
    {
        var storage = new SpriteStorage { Finest = 1 };
        var summer = new Picture(spriteCache.Get("Sunlight", Sunlight.Render, Land.Unit, Layer.World, storage: storage)) { Order = LightOrder };
        return new("Light")
        {
            Components = [summer, new ViewFiller(Sunlight.Height * Land.Unit), new ParkOnly()],
            Children =
            [
                WinterLook.Over(
                    summer, () => spriteCache.Get("Winterlight", Sunlight.RenderWinter, Land.Unit, Layer.World, storage: storage)),
            ],
        };
    }

    /// <summary>Spread evenly without forming rows.</summary>
    private IEnumerable<SceneObject> Shadows()
    {
        const int count = 60;
        for (var i = 0; i < count; i++)
        {
            var shape = i % Clouds.Count;
            var sprite = spriteCache.Get(
                $"CloudShadow/{shape}",
                scale => Finish.Render(new(-420, -260, 420, 260), scale, canvas => Clouds.DrawShadow(new Pen(canvas), shape)),
                Land.Unit,
                Layer.World);
            yield return new("Shadow")
            {
                Position = PlaceOf(i, count, Sight),
                Scale = new(1.6f + i * 7 % 5 * .3f),
                Components = [new Picture(sprite) { Order = CloudOrder }],
            };
        }
    }

    private IEnumerable<SceneObject> Butterflies()
    {
        const int count = 40;
        return Enumerable.Range(0, count).Select(i => Butterfly.Build(spriteCache, i, PlaceOf(i, count, MyAreas.BoundaryOf(ring: 1))));
    }

    /// <summary>Each ring is decorated with butterflies over its outer edge.</summary>
    private SceneObject[] ParkArea()
    {
        SceneObject[] borders = [Border(1), Border(2), Border(3)];
        return [new("MyAreas") { Position = Sight.Middle + HomeOffset, Components = [new MyAreas(borders)] }, .. borders];

        SceneObject Border(int ring) => new($"Border{ring}")
        {
            Children = [.. Yard.All.Where(yard => yard.Ring == ring).Select((yard, i) => Butterfly.Build(spriteCache, i, EdgeOf(yard)))],
        };

        static Vector2 EdgeOf(Yard yard) => Isometric.PositionOf(yard.Slot * Yard.Size * (1 + .5f / yard.Ring));
    }

    private SceneObject Petal(int index)
    {
        var color = index % 3 == 0 ? Tone.White : Tone.Rose.Light(.35f);
        var sprite = spriteCache.Get(
            $"Petal/{color}",
            scale => Finish.Render(new(-8, -9, 8, 9), scale, canvas => Scenery.Petal(new Pen(canvas), color)),
            Land.Unit,
            Layer.World);
        return new("Petal") { Components = [new Picture(sprite) { Order = PetalOrder }] };
    }

    /// <summary>Columns of equal width, each with a height that is far from that of its neighbours.</summary>
    private static Vector2 PlaceOf(int index, int count, Area area)
    {
        const float goldenRatio = .618034f;
        var (x, y) = ((index + .5f) / count, index * goldenRatio % 1);
        return new(area.Left + x * area.Width, area.Bottom + y * area.Height);
    }
}
