using Vesk.Event;
using Vesk.Persistence;
using Vesk.Util;

namespace Brambleway;

/// <summary>Turns furniture into recycle coins.</summary>
public sealed class Recycle(
    Recycle.Settings settings,
    Recycle.RecycleSubject recycleSubject,
    RecycleCoinPersistence recycleCoins,
    FurnitureScriptableDictionary furnitureDic,
    PrefsOptimizer optimizer,
    ItemStores stores)
{
    public enum ExchangePriceType
    {
        Origin,
        Ads,
    }

    public int GetExchange(Grade grade, ExchangePriceType type)
    {
        var amount = grade switch
        {
            Grade.Normal => settings.NormalFurnitureExchange,
            Grade.Rare => settings.RareFurnitureExchange,
            Grade.Unique => settings.UniqueFurnitureExchange,
            _ => 0,
        };
        return type == ExchangePriceType.Ads ? Util.ApplyPercent(amount, settings.AdsMorePercent + 100) : amount;
    }

    public void RecycleFurniture(FurnitureGameObject furnitureGo, ExchangePriceType type)
    {
        recycleCoins.AddValue(GetExchange(furnitureDic.Get(furnitureGo.Id).Grade, type));
        furnitureGo.Recycle();

        // The preferences hold the coins, and which piece was deleted for them.
        if (optimizer.SaveImmediately())
            stores.Save();
        recycleSubject.Publish(new(furnitureGo, type));
    }

    public sealed record Settings(
        int NormalFurnitureExchange = 10, int RareFurnitureExchange = 25, int UniqueFurnitureExchange = 60, int AdsMorePercent = 50);

    /// <summary>A piece was recycled and paid for.</summary>
    public sealed class RecycleSubject : Subject<RecycleSubject.Event>
    {
        public readonly record struct Event(FurnitureGameObject FurnitureGo, ExchangePriceType ExchangePriceType);
    }
}
