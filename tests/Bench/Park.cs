/*
 * Builds a scene of 10,300 pictures on a grid around the origin, for measuring. The constructor
 * sets the scale, gets the sprites and shows the scene; Fit and Pan then move the camera, and
 * Dispose closes the scene.
 */
using System.Numerics;
using Art;
using Brambleway;
using Engine;

namespace Bench;

/// <summary>As many things as a park with all its yards holds, and a camera over them.</summary>
internal sealed class Park : IDisposable
{
    public const int Count = 10_300;

    /// <summary>
    /// 102 columns put the last of the 10,300 things in row 101, so the grid is nearly square.
    /// </summary>
    private const int Side = 102;
    private const float Unit = .01f;

    private readonly Stage stage;
    private readonly Scene scene;
    private readonly Camera camera = new(Layer.World);

    public Park(Game game)
    {
        stage = game.Stage;
        stage.Studio.SetScale(world: 1, userInterface: .5f);
        var sprites = Sprites(stage.Studio);
        var root = new SceneObject("Park")
        {
            Children = [new("Camera") { Components = [camera] }, .. Enumerable.Range(0, Count).Select(i => Thing(i, sprites))],
        };
        scene = stage.Show(new Container(game.Application), root);
    }

    /// <summary>Goes so far away that at least so many things are in sight.</summary>
    public void Fit(int sprites)
    {
        // Zooms out by 3% a step, with a frame each time before IsSeen is counted. It ends only
        // once enough are seen, so don't ask for more than Count.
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
        // Circles the origin at radius 3; about 314 steps make one turn.
        var (sin, cos) = MathF.SinCos(step * .02f);
        camera.Object.Position = new Vector2(cos, sin) * 3;
    }

    public void Dispose() => stage.Close(scene);

    /// <summary>Four of five things are tiles, as in the game.</summary>
    private static Sprite[] Sprites(Studio studio)
    {
        var tiles = Tiles.All.Values.ToArray();
        var furniture = Furnishings.All.Values.Take(60).ToArray();
        // Every fifth sprite is furniture, and i / 5 runs from 0 to 59.
        return [.. Enumerable.Range(0, 300).Select(i => i % 5 == 0 ? Of(furniture, i / 5) : Of(tiles, i))];

        Sprite Of(Item[] items, int index) => studio.Get(
            $"Bench/{items.Length}/{index % items.Length}", items[index % items.Length].Render, Unit, Layer.World);
    }

    private static SceneObject Thing(int index, Sprite[] sprites)
    {
        // Centres the grid: index 0 gives column -51, row -51 and order -102.
        var (column, row) = (index % Side - Side / 2, index / Side - Side / 2);
        var point = Art.Grid.Point(column * 2, row * 2);
        return new SceneObject("Thing")
        {
            Position = new Vector2(point.X, -point.Y) * Unit,
            Components = [new Picture(sprites[index % sprites.Length]) { Order = column + row }],
        };
    }
}
