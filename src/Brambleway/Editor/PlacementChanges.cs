namespace Brambleway;

/// <summary>Notices what has been put elsewhere in the park since it was last asked.</summary>
public sealed class PlacementChanges(
    Tile tile,
    Fence fence,
    Furniture furniture,
    TileGameObjectList tiles,
    FenceGameObjectList fences,
    FurnitureGameObjectList pieces,
    IceCreamStand stand,
    Pools pools)
{
    private readonly IItemHistory[] kinds =
    [
        new ItemHistory<Tile.Id, Tile.Data, TileGameObject>(tile, tiles, pools.Spawn),
        new ItemHistory<Fence.Id, Fence.Data, FenceGameObject>(fence, fences, pools.Spawn),
        new ItemHistory<Furniture.Id, Furniture.Data, FurnitureGameObject>(furniture, pieces, pools.Spawn),
        new StandHistory(stand),
    ];

    /// <summary>All changes since the last call as one step, or null if there are none.</summary>
    public EditStep? Take()
    {
        var changes = kinds.Select(static kind => kind.TakeChanges()).OfType<EditStep>().ToArray();
        return changes.Length == 0
            ? null
            : new(
                () => [.. changes.SelectMany(static change => change.MoveBack())],
                () => Array.Exists(changes, static change => change.CanUndo()),
                [.. changes.SelectMany(static change => change.Cells)]);
    }
}
