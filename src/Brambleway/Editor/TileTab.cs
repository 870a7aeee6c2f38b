/*
 * Ties the generic InventoryTab to tiles: the model answers for the items, the dictionary gives
 * the value behind an id, and the pool supplies the piece.
 */
using Engine;

namespace Brambleway;

public sealed class TileTab : InventoryTab<Tile.Id, Tile.Data, TileGameObject>
{
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly TileScriptableDictionary tileDic = null!;
    [Inject] private readonly Pools pools = null!;

    protected override ItemModel<Tile.Id, Tile.Data, TileGameObject> Model => tile;

    protected override IItemValue ValueOf(Tile.Id id) => tileDic.Get(id);

    protected override TileGameObject? Spawn(Tile.Id id) => pools.Spawn(id);
}
