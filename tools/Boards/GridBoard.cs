/*
 * Hangs one component under the Park object of the play scene. When created, it adds the cell
 * display, the placer and the nearest-tile test to its own object and two labels to the message
 * screen. From then on a tap makes the placer put a star sign on the cell it holds at that moment.
 */
using Art;
using Brambleway;
using Engine;

namespace Boards;

/// <summary>The cells of the park with their numbers; a click puts something on one of them.</summary>
public sealed class GridBoard : Component
{
    [Inject] private readonly SpriteCache spriteCache = null!;
    [Inject] private readonly Fingers fingers = null!;

    public static void Show(App game) =>
        PlayScene.Open(game.Application).Root.Find("Park").Add(new SceneObject("GridBoard") { Components = [new GridBoard()] });

    protected override void Created()
    {
        var placer = new TestPlacer(SignSprites.InPark(spriteCache, Icons.Star));
        var cell = new Label("Cell", size: FontSize.Heading) { Color = Theme.Paper, Rim = Theme.Text, Wraps = false };
        Object.Add(new SceneObject("Cells") { Components = [new CellDisplayer(new(6, 16))] });
        Object.Add(new SceneObject("Placer") { Components = [placer] });
        Object.Add(new SceneObject("Nearest") { Components = [new NearestTileTest(cell)] });
        Object.Scene!.Root.Find("Screen/Messages").Add(new Column("Numbers")
        {
            Pin = new(.5f, 1, 0, -200),
            Children = [cell, new Label("FPS", size: FontSize.Heading) { Components = [new FPSDisplay()] }],
        });
        // The tap's own value is ignored: the place comes from WorldCell, read when the tap
        // arrives.
        Own(fingers.Tapped.Subscribe(_ => placer.Create(placer.WorldCell)));
    }
}
