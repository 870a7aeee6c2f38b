/*
 * Turns the records that YardFitter lays for a yard into placed objects: Open runs one generic
 * loop for fences, then for tiles, each with its own list and delay.
 */
namespace Brambleway;

/// <summary>Places the fences and grass of a new yard at once, and reveals them piece by piece.</summary>
public sealed class YardOpening(
    YardFitter yardFitter,
    Pools pools,
    FenceGameObjectList fenceGameObjectList,
    TileGameObjectList tileGameObjectList,
    BaseEditor baseEditor)
{
    /// <summary>
    /// Multiplied by a fence's index: the first starts at once, the one at index 10 after .3
    /// seconds.
    /// </summary>
    private const float FenceSeconds = .03f;

    public void Open(Yard yard)
    {
        Show(yardFitter.LayFences(yard), pools.Spawn, fenceGameObjectList, static fence => fence * FenceSeconds);
        Show(yardFitter.LayTiles(yard), pools.Spawn, tileGameObjectList, FreshYard.DelayOf);
    }

    /// <summary>
    /// The order of the records sets the order of the reveal, since delayOf receives only the
    /// index.
    /// </summary>
    private void Show<TId, TData, TItem>(
        IEnumerable<TData> records, Func<TId, TItem?> spawn, GameObjectList<TId, TData, TItem> list, Func<int, float> delayOf)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TItem : ItemGameObject<TId, TData, TItem>
    {
        foreach (var (i, record) in records.Index())
        {
            // Needs an id that the pool can spawn; null would throw at SetData.
            var item = spawn(record.id)!;
            item.SetData(record);
            list.AddToPlacedList(item);
            item.FollowTab(baseEditor.CurrentTab);
            item.PlayShowUpAnim(delayOf(i));
        }
    }
}
