/*
 * Lays a stone path and fills a gap in the fence, once in summer and once in snow. Visit builds
 * the yard and its stock, then calls Lay twice with a prefix for the picture names. Both rounds
 * use the same yard, so Lay has to undo its own changes before it closes the editor.
 */
using System.Numerics;
using Brambleway;
using Player;
using Vesk.Event;
using static Tour.PetYard;
using Editable = Brambleway.Editable;

namespace Tour;

/// <summary>The player lays a path around a corner to a bench, and closes a gate, in summer and in the snow.</summary>
public sealed class LayingStops : Stops
{
    private const float Size = 8.5f;

    public override Shape[] Shapes => [Shape.Phone, Shape.Wide];

    protected override void Visit()
    {
        GameStates.FinishTutorials(Play.Application);
        var yard = new Gardener(Play.Application);
        yard.Pave(Tile.Id.SummerGrass, 0, 0, 26, 26);
        yard.Fence(Fence.Id.WhiteWood);
        yard.Put(Furniture.Id.Bench1, 10, 6);
        yard.Put(Furniture.Id.YellowBlueParasol, 15, 6);
        yard.Put(Furniture.Id.RosePot, 8, 8);
        yard.Put(Furniture.Id.Tent, 4, 12);
        yard.Put(Furniture.Id.Fountain, 15, 13);
        Play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.Stone, 30));
        Play.Application.Get<Fence>().Give(Enumerable.Repeat(Fence.Id.WhiteWood, 12));
        Play.OpenPark();
        // Stopped here so that the first round has no snow. LetItSnow brings it for the second.
        Play.Get<SnowingPlayer>().Stop();
        Lay("");
        LetItSnow();
        Lay("snow-");
    }

    private void Lay(string season)
    {
        Tap("EditButton");
        Tap("<word=Tiles>");
        LookAt(CellAt(12, 10), Size);
        Tap("StoneCard");
        var camera = Play.Get<MainCamera>().Camera;
        // The way is the difference of two cells in the yard, here six cells along one axis, while
        // the start is a pixel in the window.
        Drag(camera.WorldToWindow(CellAt(5, 15)), CellAt(11, 15) - CellAt(5, 15));
        Photograph($"{season}row");
        // The second drag grips the first selected tile of the row, which takes the path around
        // the corner.
        Drag(camera.WorldToWindow(Play.Get<SelectSubject>().Selected[0].Get<Editable>().GetSpriteCenter()), CellAt(11, 9) - CellAt(11, 15));
        Photograph($"{season}path");
        // One undo for each of the two drags.
        Tap("UndoButton");
        Tap("UndoButton");
        Tap("<word=Fences>");
        LookAt(CellAt(12, 22), Size);
        Tap("WhiteWoodCard");
        Film($"{season}fence", Around(camera.WorldToWindow(CellAt(13, 25)), 480, 360), seconds: 1, moments: 4);
        Photograph($"{season}fence-in-gap");
        Tap("EditFenceContextMenu/Container/SelectAll");
        Photograph($"{season}all-fences");
        Tap("EditOldBoxConfirmContextMenu/Container/Confirm");
        // Brings back the fences just put away, so the snowy round finds them again.
        Tap("UndoButton");
        Tap("DoneButton");
    }

    private void Drag(Vector2 from, Vector2 way)
    {
        var camera = Play.Get<MainCamera>().Camera;
        // WorldToWindow converts places, not distances, so the pixel of the origin is taken off.
        // If the origin is at X 360 and the way ends at 560, the pointer moves by 200.
        Play.Drag(from, from + camera.WorldToWindow(way) - camera.WorldToWindow(default));
        Play.Wait(seconds: 1);
    }

    private void Tap(string path)
    {
        Play.Tap(path);
        Play.Wait(seconds: 1);
        Play.Paint();
    }
}
