/*
 * Walks through the yard editor with a furnished yard and a stock of unplaced items. The yard and
 * the stock are prepared before the scene opens; then the taps go from furniture to fences and
 * tiles, take a tile, a fence and a bench in hand, and photograph each state. Every step builds on
 * the one before, so a tap that is moved or removed changes all later pictures.
 */
using Brambleway;
using Player;

namespace Tour;

public sealed class EditorStops : Stops
{
    protected override void Visit()
    {
        ShowYard.Furnish(Play.Application);
        Stock();
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 3);
        Photograph("closed");
        Play.Tap("EditButton");
        Play.Wait(seconds: 1);
        Photograph("furniture");
        Play.Tap("<word=Fences>");
        Play.Wait(seconds: 1);
        Photograph("fences");
        Play.Tap("<word=Tiles>");
        Play.Wait(seconds: 1);
        Photograph("tiles");
        Play.Tap("StoneCard");
        Play.Wait(seconds: 1);
        Photograph("tile-in-hand");
        // The tile leaves the hand through its own menu before the tab changes; the fence does the
        // same below.
        Play.Tap("EditTileContextMenu/Container/OldBox");
        Play.Wait(seconds: 1);
        Play.Tap("<word=Fences>");
        Play.Wait(seconds: 1);
        Play.Tap("WoodBasicCard");
        Play.Wait(seconds: 1);
        Photograph("fence-in-hand");
        Play.Tap("EditFenceContextMenu/Container/Flip");
        Play.Wait(seconds: 1);
        Photograph("fence-flipped");
        Play.Tap("EditFenceContextMenu/Container/OldBox");
        Play.Wait(seconds: 1);
        Play.Tap("<word=Furniture>");
        Play.Wait(seconds: 1);
        Play.Tap("Bench1Card");
        Play.Wait(seconds: 1);
        Photograph("bad-place");
        // Pulls the bench 70 pixels down the window, from the place photographed as bad to one
        // that is good.
        Play.Drag(new(360, 650), new(360, 720));
        Play.Wait(seconds: 1);
        Photograph("good-place");
    }

    /// <summary>
    /// The cards tapped in Visit need their items here: Stone, WoodBasic and Bench1.
    /// </summary>
    private void Stock()
    {
        Give<Furniture.Id, Furniture.Data, FurnitureGameObject>(
            Play.Application.Get<Furniture>(), Furniture.Id.Bench1, Furniture.Id.YellowBlueParasol, Furniture.Id.YellowBlueParasol, Furniture.Id.RedCheckMat, Furniture.Id.RosePot, Furniture.Id.GreenMat);
        Give<Fence.Id, Fence.Data, FenceGameObject>(
            Play.Application.Get<Fence>(), [.. Enumerable.Repeat(Fence.Id.WoodBasic, 12), Fence.Id.Brick, Fence.Id.Private]);
        Give<Tile.Id, Tile.Data, TileGameObject>(
            Play.Application.Get<Tile>(), [.. Enumerable.Repeat(Tile.Id.Stone, 13), Tile.Id.Brick, Tile.Id.Wood]);
    }

    private static void Give<TId, TData, TObject>(ItemModel<TId, TData, TObject> model, params TId[] ids)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TObject : ItemGameObject<TId, TData, TObject>
    {
        // Creates one item per entry, so a repeated id gives several: 12 times WoodBasic makes 12
        // fences. Nothing is asked to be saved to disk.
        foreach (var id in ids)
            model.Create(id, diskSave: false);
    }
}
