/*
 * Fills one scene with pooled tiles and things, so that frames can be measured with a chosen
 * number of them in view. The constructor shows the scene and places everything, with PutTile and
 * PutThing choosing a drawing and a place and Put applying both. Fit then widens the view, Pan
 * moves it, and Dispose closes the scene on the stage that the game shares.
 */
using System.Numerics;
using Art;
using Brambleway;
using Engine;

namespace Bench;

/// <summary>A synthetic park with as many objects as a full one, laid out as in the game, and a camera.</summary>
internal sealed class Park : IDisposable
{
    /// <summary>
    /// 91 * 91 tiles and 2019 things: 10300.
    /// </summary>
    public const int Count = Side * Side + Things;

    private const int Side = 91;
    private const int Things = 2019;
    private const int Yard = 13;
    private const float Unit = .01f;

    private static readonly Item[] Floors = [.. Tiles.All.Values];
    private static readonly Item[] Pieces = [.. Furnishings.All.Values.Take(60), .. Fences.All.Values];

    private readonly Stage stage;
    private readonly Scene scene;
    private readonly Camera camera = new(Layer.World) { Closest = 6 };

    public Park(App game)
    {
        stage = game.Stage;
        var park = new SceneObject("Park");
        var pool = new Pool<Piece>(park, () => new SceneObject("Piece")
        {
            Components = [new Piece(), new Picture(), new HitArea(new(-1, -1), new(1, -1), new(0, 1))],
        });
        scene = stage.Show(
            new Container(game.Application),
            new SceneObject("Scene") { Children = [new("Camera") { Components = [camera] }, park] });
        for (var i = 0; i < Side * Side; i++)
            PutTile(pool.Spawn(), i % Side, i / Side);
        for (var i = 0; i < Things; i++)
            PutThing(pool.Spawn(), i);
    }

    /// <summary>Zooms out until at least the given number of objects is visible.</summary>
    public void Fit(int sprites)
    {
        // Each call starts close and widens by 3% a step, with a frame drawn before the pictures
        // in sight are counted again. Asking for more pictures than the park holds would never
        // end.
        camera.Size = 1;
        do
        {
            camera.Size *= 1.03f;
            stage.Frame();
        }
        while (scene.Root.GetBelow<Picture>().Count(picture => picture.IsSeen) < sprites);
    }

    public void Pan(int step)
    {
        // The place depends on the step alone: a circle of radius 3, closed after about 314 steps.
        var (sin, cos) = MathF.SinCos(step * .02f);
        camera.Object.Position = new Vector2(cos, sin) * 3;
    }

    public void Dispose() => stage.Close(scene);

    /// <summary>A yard has one floor, with a few tiles of another.</summary>
    private void PutTile(Piece piece, int column, int row)
    {
        // Column 14, row 28 lies in yard column 1, row 2: 1 + 2 * 5 = 11. In row 27 the product
        // 378 is divisible by 9, which makes it 22.
        var kind = column / Yard + row / Yard * 5 + (column * row % 9 == 0 ? 11 : 0);
        Put(piece, $"Floor{kind % Floors.Length}", Floors[kind % Floors.Length], column * 2, row * 2, order: -1000 - column - row);
    }

    private void PutThing(Piece piece, int index)
    {
        var (x, y) = (index * 37 % (Side * 2), index * 37 / (Side * 2) * 91 % (Side * 2));
        // Tiles take orders from -1180 to -1000 and things start at 1000, so the two ranges never
        // mix.
        Put(piece, $"Piece{index % Pieces.Length}", Pieces[index % Pieces.Length], x, y, order: 1000 + x + y);
    }

    private void Put(Piece piece, string name, Item item, int x, int y, int order)
    {
        var point = Art.Grid.Point(x - Side, y - Side);
        piece.Object.Position = new Vector2(point.X, -point.Y) * Unit;
        var picture = piece.Object.Get<Picture>();
        // Callers derive name and item from the same index, so one name always stands for one
        // drawing.
        picture.Sprite = stage.SpriteCache.Get(name, item.Render, Unit, Layer.World, storage: new() { Album = item.Flat ? "Floors" : "" });
        picture.Order = order;
    }

    /// <summary>Has injected members, like the game's own items.</summary>
    private sealed class Piece : Component
    {
        [Inject] private readonly Fingers fingers = null!;
        [Inject] private readonly SpriteCache spriteCache = null!;
        [Inject] private readonly Tweens tweens = null!;

        protected override void Created() => _ = (fingers, spriteCache, tweens);
    }
}
