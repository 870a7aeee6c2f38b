/*
 * Places the fences and tiles that FreshYard lists for a yard, both through the shared Lay. The
 * lists are filled before the methods return, so by then each item has been tried.
 */
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Gives the player the fences and the grass that a new yard comes with.</summary>
public sealed class YardFitter(Fence fence, Tile tile, Isometric isometric, Random random)
{
    public IReadOnlyList<Fence.Data> LayFences(Yard yard) =>
        [.. FreshYard.Fences(yard).Select(laid => Lay(fence, Fence.Id.WoodBasic, laid.Cell, laid.IsFlipped)).OfType<Fence.Data>()];

    public IReadOnlyList<Tile.Data> LayTiles(Yard yard) =>
        [.. FreshYard.Tiles(yard, random).Select(laid => Lay(tile, laid.Id, laid.Cell)).OfType<Tile.Data>()];

    /// <summary>A failure to place one item must not prevent the others.</summary>
    private TData? Lay<TId, TData, TObject>(
        ItemModel<TId, TData, TObject> model, TId id, Vector2Int cell, bool isFlipped = false)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TObject : ItemGameObject<TId, TData, TObject>
    {
        try
        {
            var record = model.CreateToPlace(id);
            // The cell and the flip are set before PlaceAndSave, so that the record is placed with
            // them.
            record.WorldCellIndex = isometric.ConvertToWorldCell(cell);
            record.IsFlipped = isFlipped;
            model.PlaceAndSave(record);
            return record;
        }
        catch (Exception exception)
        {
            Logger.Error($"A thing of a new yard is missing: {exception}", nameof(YardFitter));
            // LayFences and LayTiles drop the null through OfType, so their lists can be shorter
            // than what FreshYard gave.
            return null;
        }
    }
}
