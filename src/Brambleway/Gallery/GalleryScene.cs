using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>A small park with something of everything that the engine can do, to try it by hand.</summary>
public sealed class GalleryScene(Studio studio)
{
    /// <summary>The length of a pixel of the drawings in the world.</summary>
    public const float Unit = .01f;

    private const int Side = 24;

    public static Scene Show(App game)
    {
        var container = new Container(game.Application);
        return game.Stage.Show(container, container.Make<GalleryScene>().Build());
    }

    private SceneObject Build() => new("Gallery")
    {
        Children =
        [
            new("ParkCamera")
            {
                Position = At(Side / 2, Side / 2),
                Components = [new Camera(Layer.World) { Size = 6, Closest = GalleryCamera.Nearest }, new GalleryCamera()],
            },
            Park(),
        ],
    };

    private SceneObject Park()
    {
        var park = new SceneObject("Park");
        for (var x = 0; x < Side; x += 2)
        {
            for (var y = 0; y < Side; y += 2)
                park.Add(Tile(x is >= 6 and < 18 && y is >= 6 and < 18 ? "Stone" : "SummerGrass2", x, y));
        }
        park.Add(Thing("Fountain", Basins.Fountain, 10, 10));
        park.Add(Thing("Parasol", Tables.Parasol(Tone.Coral, Tone.White), 14, 8));
        park.Add(Thing("Tree", Trees.Round(Tone.Leaf, fruit: Tone.Coral), 8, 14));
        park.Add(Guest("Tabby", Pose.Sit, 12, 15));
        park.Add(Guest("Corgi", Pose.Stand, 15, 13));
        return park;
    }

    private SceneObject Tile(string name, int x, int y) => new("Tile")
    {
        Position = At(x, y),
        Components = [new Picture(studio.Get($"Tile/{name}", Tiles.All[name].Render, Unit, Layer.World, album: "Floors")) { Order = -1000 }],
    };

    private SceneObject Thing(string name, Item item, float x, float y) => new(name)
    {
        Position = At(x, y),
        Components =
        [
            new Picture(studio.Get($"Gallery/{name}", item.Render, Unit, Layer.World))
            {
                Order = (int)(x + y + (item.Width + item.Depth) / 2f),
            },
        ],
    };

    private SceneObject Guest(string breed, Pose pose, float x, float y) => new(breed)
    {
        Position = At(x + .5f, y + .5f),
        Components =
        [
            new Picture(studio.Get($"Gallery/{breed}/{pose}", new Animal(Breeds.Get(breed), pose).Render, Unit, Layer.World))
            {
                Order = (int)(x + y + 1),
            },
        ],
    };

    private static Vector2 At(float x, float y)
    {
        var point = Art.Grid.Point(x, y);
        return new Vector2(point.X, -point.Y) * Unit;
    }
}
