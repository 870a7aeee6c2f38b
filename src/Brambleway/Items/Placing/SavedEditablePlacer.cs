/*
 * Turns the stored records of placed furniture, fences and tiles into objects from the pools,
 * after the ice-cream stand has loaded. The public Place runs the generic one for each kind, which
 * empties that kind's list, then spawns, fills and lists an object for each record.
 */
using Engine;

namespace Brambleway;

/// <summary>Puts everything that the player has placed back into the park when play begins.</summary>
public sealed class SavedEditablePlacer : Component
{
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly Pools pools = null!;
    [Inject] private readonly IceCreamStand iceCreamStand = null!;
    [Inject] private readonly FurnitureGameObjectList furnitureGameObjectList = null!;
    [Inject] private readonly FenceGameObjectList fenceGameObjectList = null!;
    [Inject] private readonly TileGameObjectList tileGameObjectList = null!;

    public void Place()
    {
        iceCreamStand.Load();
        Place(furniture.Placed.Values, pools.Spawn, furnitureGameObjectList);
        Place(fence.Placed.Values, pools.Spawn, fenceGameObjectList);
        Place(tile.Placed.Values, pools.Spawn, tileGameObjectList);
    }

    /// <summary>Skips items from a later version of the game, and leaves them in the store.</summary>
    private static void Place<TId, TData, TItem>(
        IEnumerable<TData> records, Func<TId, TItem?> spawn, GameObjectList<TId, TData, TItem> list)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TItem : ItemGameObject<TId, TData, TItem>
    {
        // Placing again starts from an empty list, so that items of an earlier call are not listed
        // twice.
        list.Clear();
        foreach (var record in records)
        {
            if (spawn(record.Id) is not { } item)
            {
                Logger.Error($"There is no object for {typeof(TItem).Name} {record.Id}", nameof(SavedEditablePlacer));
                continue;
            }
            // The item gets its record before it is listed, so the list receives it with its data
            // in place.
            item.SetData(record);
            list.AddToPlacedList(item);
        }
    }
}
