using System.Numerics;
using Brambleway;
using Engine;
using Player;
using Vesk.Event;
using Editable = Brambleway.Editable;

namespace Tour;

public sealed class EditorStops : Stops
{
    protected override void Visit()
    {
        ShowYard.Furnish(Play.Application);
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 3);
        Photograph("closed");
        Tap("EditButton");
        Photograph("empty");
        Tap("DoneButton");
        Stock();
        TapAt(new(450, 540));
        Photograph("selected-in-park");
        TapAt(new(360, 1100));
        Tap("EditButton");
        Photograph("furniture");
        Play.Stage.Input.Wheel(new(360, 1150), turns: -1);
        Play.Wait(seconds: 1);
        Photograph("next-page");
        Tap("<word=Fences>");
        Photograph("fences");
        Tap("<word=Tiles>");
        Photograph("tiles");
        TapAt(new(160, 720));
        Tap("EditTileContextMenu/Container/SelectAll");
        Photograph("all-tiles");
        Tap("EditOldBoxConfirmContextMenu/Container/OldBox");
        Tap("StoneCard");
        Photograph("tile-ghosts");
        Play.Paint();
        Play.TapAt(Play.Get<MainCamera>().Camera.WorldToWindow(LastGhost("TilePlaceHelper").WorldPosition));
        Play.Wait(seconds: .1);
        Photograph("row-grows");
        Play.Wait(seconds: 1);
        Photograph("row");
        Play.Tap("EditTileContextMenu/Container/FillYard");
        Tap("SummerGrassCard");
        Play.Tap("EditTileContextMenu/Container/FillYard");
        Play.Wait(seconds: .2);
        Photograph("yard-fills");
        Play.Wait(seconds: 1);
        Photograph("yard-filled");
        Tap("<word=Fences>");
        Tap("WoodBasicCard");
        Drag(-150, 110);
        Photograph("fence-ghosts");
        Tap("EditFenceContextMenu/Container/Flip");
        Photograph("fence-flipped");
        Tap("EditFenceContextMenu/Container/OldBox");
        Tap("<word=Furniture>");
        Tap("Bench1Card");
        Photograph("bad-place");
        Drag(-98, 190);
        Photograph("good-place");
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Tap("DoneButton");
        Tap("EditButton");
        Play.Get<IceCreamStand>().ForceSelect();
        Play.Wait(seconds: 1);
        Photograph("stand");
    }

    /// <summary>Moves the selected thing by so many pixels.</summary>
    private void Drag(float x, float y)
    {
        Play.Paint();
        var from = PixelOf(Play.Get<SelectSubject>().Selected[^1].Get<Editable>());
        Play.Drag(from, from + new Vector2(x, y));
        Play.Wait(seconds: 1);
    }

    private Vector2 PixelOf(Editable thing) =>
        Play.Get<MainCamera>().Camera.WorldToWindow(thing.TouchSelectableSpriteRenderer.WorldExtent.Middle);

    private SceneObject LastGhost(string helper) => Play.Find(helper).Children.Last(ghost => ghost.Active);

    private void TapAt(Vector2 pixel)
    {
        Play.Paint();
        Play.TapAt(pixel);
        Play.Wait(seconds: 1);
    }

    private void Tap(string path)
    {
        Play.Tap(path);
        Play.Wait(seconds: 1);
    }

    private void Stock()
    {
        Play.Application.Get<Furniture>().Give(
            Furniture.Id.Bench1,
            Furniture.Id.YellowBlueParasol,
            Furniture.Id.YellowBlueParasol,
            Furniture.Id.RedCheckMat,
            Furniture.Id.RosePot,
            Furniture.Id.GreenMat,
            Furniture.Id.TennisBall,
            Furniture.Id.Tent,
            Furniture.Id.AppleTree);
        Play.Application.Get<Fence>().Give([.. Enumerable.Repeat(Fence.Id.WoodBasic, 12), Fence.Id.Brick, Fence.Id.Private]);
        Play.Application.Get<Tile>().Give([.. Enumerable.Repeat(Tile.Id.Stone, 13), Tile.Id.Brick, Tile.Id.Wood]);
    }
}
