using Vesk.Analysis;

namespace Brambleway;

/// <summary>Sells a yard with its fences and grass. <see cref="Lot"/> clears what grew there.</summary>
public sealed class YardSale(
    MyArea myArea,
    CoinPersistence coins,
    ItemStores stores,
    Analytics analytics,
    YardFitter yardFitter,
    Pools pools,
    FenceGameObjectList fenceGameObjectList,
    TileGameObjectList tileGameObjectList)
{
    private const float FenceSeconds = .03f;

    /// <summary>Everything is saved before this returns: a game that is killed then must not have paid for a bare yard.</summary>
    public void Sell(Yard yard, bool isDiscounted)
    {
        if (myArea.IsOwn(yard.Id))
            return;
        if (isDiscounted)
            analytics.LogAdsEvent($"buyable_area_{(int)yard.Id}");
        coins.SubstractValue(isDiscounted ? myArea.GetDiscountedPrice() : myArea.GetOriginPrice());
        myArea.Contract(yard.Id);
        Furnish(yard);
        stores.Save();
    }

    /// <summary>Places the fences and grass at once, and reveals them piece by piece.</summary>
    private void Furnish(Yard yard)
    {
        Show(yardFitter.LayFences(yard), pools.Spawn, fenceGameObjectList, static fence => fence * FenceSeconds);
        Show(yardFitter.LayTiles(yard), pools.Spawn, tileGameObjectList, FreshYard.DelayOf);
    }

    private void Show<TId, TData, TItem>(
        IEnumerable<TData> records, Func<TId, TItem?> spawn, GameObjectList<TId, TData, TItem> list, Func<int, float> delayOf)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TItem : ItemGameObject<TId, TData, TItem>
    {
        foreach (var (i, record) in records.Index())
        {
            var item = spawn(record.Id)!;
            item.SetData(record);
            list.AddToPlacedList(item);
            item.PlayShowUpAnim(delayOf(i));
        }
    }
}
