using System.Numerics;
using Brambleway;
using Engine;
using Player;
using Vesk.Event;
using Vesk.Isometric;
using Editable = Brambleway.Editable;

namespace Tour;

public sealed class EditorStops : Stops
{
    private const float NearSize = 9.5f;

    /// <summary>Until the banner of an achievement has left.</summary>
    private const double BannerSeconds = 5;

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Play.Wait(BannerSeconds);
        Photograph("closed");
        Tap("EditButton");
        Photograph("empty");
        Tap("DoneButton");
        Stock();
        var tent = Play.Find("Tent").Get<Editable>();
        LookAt(tent.GetSpriteCenter() - new Vector2(0, 2), NearSize);
        tent.ForceSelect();
        Play.Wait(seconds: 1);
        Photograph("selected-in-park");
        Play.Get<TouchController>().DeselectAll();
        LookAt(CellAt(13, 13) - new Vector2(0, 2), size: 12);
        Tap("EditButton");
        VisitTabs();
        PlaceFurniture();
        PlaceFences();
        PlaceTiles();
    }

    private void VisitTabs()
    {
        Photograph("furniture");
        Play.Stage.Input.Wheel(new(360, 1150), turns: -1);
        Play.Wait(seconds: 1);
        Photograph("next-page");
        Tap("<word=Fences>");
        Photograph("fences");
        Tap("<word=Tiles>");
        Photograph("tiles");
    }

    private void PlaceFurniture()
    {
        Tap("<word=Furniture>");
        LookAt(CellAt(15, 16), NearSize);
        Tap("Bench1Card");
        DragTo(CellAt(14.5f, 14.5f));
        Photograph("bad-place");
        DragTo(CellAt(16.5f, 18.5f));
        Photograph("good-place");
        Tap("EditFlippableFurnitureContextMenu/Container/OldBox");
        var stand = Play.Get<IceCreamStand>();
        LookAt(stand.GetSpriteCenter(), NearSize);
        stand.ForceSelect();
        Play.Wait(seconds: 1);
        Photograph("stand");
        Tap("EditConfirmContextMenu/Container/Confirm");
    }

    private void PlaceFences()
    {
        Tap("<word=Fences>");
        LookAt(CellAt(15.5f, 17.5f), NearSize);
        Tap("WoodBasicCard");
        Photograph("fence-ghosts");
        Tap("EditFenceContextMenu/Container/Flip");
        Photograph("fence-flipped");
        Tap("EditFenceContextMenu/Container/OldBox");
    }

    private void PlaceTiles()
    {
        Tap("<word=Tiles>");
        Tap("BrickCard");
        Photograph("tile-no-room");
        Tap("EditTileContextMenu/Container/OldBox");
        LookAt(CellAt(15, 15), size: 11);
        TapAt(Play.Get<MainCamera>().Camera.WorldToWindow(CellAt(15, 17)));
        Tap("EditTileContextMenu/Container/SelectAll");
        Photograph("all-tiles");
        Tap("EditOldBoxConfirmContextMenu/Container/OldBox");
        LookAt(CellAt(15.5f, 15.5f), NearSize);
        Tap("WoodCard");
        Photograph("tile-ghosts");
        TapAt(Play.Get<MainCamera>().Camera.WorldToWindow(LastGhost("TilePlaceHelper").WorldPosition));
        Play.Wait(BannerSeconds);
        Photograph("row");
        Tap("EditTileContextMenu/Container/FillYard");
        Play.Wait(BannerSeconds);
        Tap("<word=Furniture>");
        LookAt(CellAt(13, 13) - new Vector2(0, 2), size: 12);
        Photograph("yard-filled");
    }

    /// <summary>Counted from the back corner of the first yard.</summary>
    private static Vector2 CellAt(float x, float y) => Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center + new Vector2(13 - y, 13 - x));

    /// <summary>Drags the selected thing until its front corner is at a place.</summary>
    private void DragTo(Vector2 place)
    {
        Play.Paint();
        var (thing, camera) = (Play.Get<SelectSubject>().Selected[^1].Get<Editable>(), Play.Get<MainCamera>().Camera);
        var grip = thing.GetSpriteCenter();
        Play.Drag(camera.WorldToWindow(grip), camera.WorldToWindow(grip + place - thing.Object.WorldPosition));
        Play.Wait(seconds: 1);
    }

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
        Play.Application.Get<Fence>().Give([.. Enumerable.Repeat(Fence.Id.WoodBasic, 12), Fence.Id.Brick, Fence.Id.Private, Fence.Id.WhiteWood]);
        Play.Application.Get<Tile>().Give([.. Enumerable.Repeat(Tile.Id.Wood, 48), Tile.Id.Brick, Tile.Id.Cookie, Tile.Id.Yellow]);
    }
}
