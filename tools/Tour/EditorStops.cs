/*
 * Walks through the yard editor: first with an empty inventory, then with a stocked one, tab by
 * tab, placing furniture, fences and tiles. Visit runs the parts in a fixed order, and they share
 * one yard, one selection and one camera. Each part opens its own tab and clears away or confirms
 * what it selected, so that the next can begin. Taps and drags work in window pixels, so places in
 * the yard go through the camera first, and a change of view must come before the pixel is worked
 * out.
 */
using System.Numerics;
using Brambleway;
using Engine;
using Player;
using Vesk.Event;
using static Tour.PetYard;
using Editable = Brambleway.Editable;

namespace Tour;

public sealed class EditorStops : Stops
{
    /// <summary>
    /// Used where single cells have to be told apart or hit. The views of the whole yard use 12 to
    /// 13.5.
    /// </summary>
    private const float NearSize = 7.2f;

    /// <summary>Until the banner of an achievement has left.</summary>
    private const double BannerSeconds = 5;

    public override Shape[] Shapes => [Shape.Phone, Shape.Wide];

    protected override void Visit()
    {
        Open(Play);
        LookAt(CellAt(10, 10), size: 12);
        Photograph("closed");
        Tap("EditButton");
        LookAt(CellAt(13.5f, 13.5f), size: 13.5f);
        Photograph("empty");
        Tap("DoneButton");
        // The stock comes after the photograph of the empty editor, which would otherwise show
        // cards.
        Stock();
        LookAt(CellAt(13, 10), size: 10.5f);
        Play.Find("YellowSofa").Get<Editable>().ForceSelect();
        Play.Wait(seconds: 1);
        Photograph("selected-in-park");
        Play.Get<TouchController>().DeselectAll();
        // Both pieces go from the yard into the inventory, so they have cards when the editor
        // opens again.
        foreach (var name in new[] { "TennisBall", "RedCheckMat" })
            Play.Find(name).Get<Editable>().DropToOldBox();
        LookAt(CellAt(13.5f, 13.5f), size: 13.5f);
        Tap("EditButton");
        VisitTabs();
        PlaceFurniture();
        PlaceFences();
        PlaceTiles();
    }

    private void VisitTabs()
    {
        Photograph();
        // The pointer keeps the middle's X but takes 1.8 times its Y: a middle at 640 gives 1152.
        // The wheel has to turn over the cards there, not over the yard.
        Play.Stage.Input.Wheel(Middle * new Vector2(1, 1.8f), turns: -1);
        Play.Wait(seconds: 1);
        Photograph("next-page");
        Tap("<word=Fences>");
        Photograph("fences");
        Tap("<word=Tiles>");
        Photograph("tiles");
        Tap("DecorPointsDialogButton");
        Photograph("dialog");
        Play.Get<DecorPointsDialog>().Hide();
        Play.Wait(seconds: 1);
    }

    private void PlaceFurniture()
    {
        Tap("<word=Furniture>");
        LookAt(CellAt(17, 17), NearSize);
        // Tapping a card leaves the new piece selected, and DragTo relies on that.
        Tap("Bench1Card");
        DragTo(CellAt(14, 13.5f));
        Photograph("bad-place");
        // The view is set again before the second drag, so that the target lies within the window.
        LookAt(CellAt(17, 17), NearSize);
        DragTo(CellAt(20.5f, 19.5f));
        Photograph("good-place");
        // The bench goes back to the inventory, which leaves nothing unplaced when the stand is
        // selected.
        Tap("EditFlippableFurnitureContextMenu/Container/OldBox");
        var stand = Play.Get<IceCreamStand>();
        LookAt(stand.GetSpriteCenter(), size: 9);
        stand.ForceSelect();
        Play.Wait(seconds: 1);
        Photograph("stand");
        Tap("EditConfirmContextMenu/Container/Confirm");
    }

    private void PlaceFences()
    {
        Tap("<word=Fences>");
        LookAt(CellAt(18.5f, 18.5f), NearSize);
        Tap("WoodBasicCard");
        Photograph("fence-ghosts");
        Tap("EditFenceContextMenu/Container/Flip");
        Photograph("fence-flipped");
        Tap("EditFenceContextMenu/Container/OldBox");
    }

    private void PlaceTiles()
    {
        Tap("<word=Tiles>");
        Tap("CookieCard");
        Photograph("tile-on-lawn");
        Tap("EditTileContextMenu/Container/OldBox");
        LookAt(CellAt(11, 11), size: 13);
        // The tap lands on a tile that already lies in the yard. Its menu then offers to select
        // all of its kind.
        TapAt(Play.Get<MainCamera>().Camera.WorldToWindow(CellAt(19, 19)));
        Tap("EditTileContextMenu/Container/SelectAll");
        Photograph("all-tiles");
        Tap("EditOldBoxConfirmContextMenu/Container/Confirm");
        // ToArray gathers the stone tiles before the first one is dropped, because dropping
        // changes the very tree that the search walks through.
        foreach (var tile in Play.Find("YardFloors").Scene!.Root.GetBelow<TileGameObject>().Where(tile => tile.Id == Tile.Id.Stone).ToArray())
            tile.DropToOldBox();
        // The tiles were dropped by code and not through the menu, so the tab is told to show the
        // new amounts before a card is tapped.
        Play.Get<BaseEditor>().CurrentTab!.UpdateView();
        LookAt(CellAt(11.5f, 11.5f), NearSize);
        Tap("WoodCard");
        Photograph("tile-ghosts");
        TapAt(Play.Get<MainCamera>().Camera.WorldToWindow(LastGhost("TilePlaceHelper").WorldPosition));
        // Laying tiles can earn an achievement, whose banner would cover the photograph.
        Play.Wait(BannerSeconds);
        LookAt(CellAt(13, 11), NearSize);
        Photograph("row");
        Tap("EditTileContextMenu/Container/FillYard");
        Play.Wait(BannerSeconds);
        Tap("<word=Furniture>");
        LookAt(CellAt(13.5f, 13.5f), size: 13.5f);
        Photograph("yard-filled");
    }

    /// <summary>Drags the selected thing until its front corner is at a place.</summary>
    private void DragTo(Vector2 place)
    {
        Play.Paint();
        // Something must be selected, or the index fails. With several things selected, the last
        // one is dragged.
        var thing = Play.Get<SelectSubject>().Selected[^1].Get<Editable>();
        var camera = Play.Get<MainCamera>().Camera;
        var grip = thing.GetSpriteCenter();
        // The piece is gripped at the centre of its sprite, but its position is its front corner,
        // so the target is shifted by the same distance. With the corner at (2, 3), the grip at
        // (2, 4) and the place (5, 3), the pointer goes to (5, 4) and the corner lands on (5, 3).
        Play.Drag(camera.WorldToWindow(grip), camera.WorldToWindow(grip + place - thing.Object.WorldPosition));
        Play.Wait(seconds: 1);
    }

    /// <summary>
    /// The helper keeps inactive ghosts among its children, so these are passed over. Last throws
    /// if no ghost is active.
    /// </summary>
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

    /// <summary>
    /// An id that is repeated gives that many pieces, such as two parasols, 12 wooden fences and 48
    /// wooden tiles. The large amounts serve the rows and the filled yard.
    /// </summary>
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
            Furniture.Id.Tent);
        Play.Application.Get<Fence>().Give([.. Enumerable.Repeat(Fence.Id.WoodBasic, 12), Fence.Id.Brick, Fence.Id.Private, Fence.Id.WhiteWood]);
        Play.Application.Get<Tile>().Give([.. Enumerable.Repeat(Tile.Id.Wood, 48), Tile.Id.Cookie, Tile.Id.Yellow, Tile.Id.Brick]);

        // Only the last piece is marked as new.
        Play.Application.Get<Furniture>().News.Clear();
        Play.Application.Get<Fence>().News.Clear();
        Play.Application.Get<Tile>().News.Clear();
        Play.Application.Get<Furniture>().Give(Furniture.Id.AppleTree);
    }
}
