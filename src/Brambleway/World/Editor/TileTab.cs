/*
 * Fits the inherited inventory tab to tiles by giving it their model, a key, drawing and name for
 * each id, and a way to spawn them that may return null.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

public sealed class TileTab : InventoryTab<Tile.Id, Tile.Data, TileGameObject>
{
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly TileScriptableDictionary tileDic = null!;
    [Inject] private readonly Pools pools = null!;

    protected override ItemModel<Tile.Id, Tile.Data, TileGameObject> Model => tile;

    protected override (string Key, Item Drawing, Language.Id Name) Describe(Tile.Id id) =>
        ($"Tiles/{id}", tileDic.Get(id).Drawing, tileDic.Get(id).Name);

    protected override TileGameObject? Spawn(Tile.Id id) => pools.Spawn(id);
}
