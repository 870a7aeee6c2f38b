using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Third;
using Vesk.Util;

namespace Brambleway;

/// <summary>Recycle coins and clovers for a video each.</summary>
public sealed class ShopCoinClover() : ShopCharges<ShopCoinClover.CoinCloverChargeSave>(
    "coinCloverCharge",
    "ShopCoinCloverCharge",
    ForAd(Language.Id.RecycleCoin, Currency.RecycleCoin, 30,
        "shop_coin_charge_recycle", AdsPlacement.ShopRecycleCharge, "shopRecycleCoinChargeButton"),
    ForAd(Language.Id.Clover, Currency.Clover, 5,
        "shop_coin_charge_clover", AdsPlacement.ShopCloverCharge, "shopCloverChargeButton"))
{
    [Inject] private readonly RecycleCoinPersistence recycleCoins = null!;
    [Inject] private readonly CloverPersistence clovers = null!;

    protected override IntPersistence StockOf(int index) => index == 0 ? recycleCoins : clovers;

    private static Charge ForAd(Language.Id title, Action<Pen> sign, int amount, string id, string placement, string timerId) => new(
        title,
        Icon.Paint(pen => DrawHeap(pen, sign, amount), breadth: 1.15f),
        CafeNook.Windowsill,
        Tone.Sun,
        amount,
        MaxPurchasable: 3,
        Payment.ByAds(id, placement).WithCooldown(timerId, TuningKey.ChargeAdsTimer));

    /// <summary>A few are drawn one by one.</summary>
    private static void DrawHeap(Pen pen, Action<Pen> sign, int amount)
    {
        if (amount > 6)
        {
            Heaps.Draw(pen, sign, size: 1);
            return;
        }
        pen.Oval(0, 41, 46, 6, Tone.Ink.Opacity(.13f));
        Heaps.Rows(pen, sign, amount);
    }

    [Stored("ShopCoinClover+CoinCloverChargeSave")]
    public struct CoinCloverChargeSave : IChargeSave
    {
        [Stored("restPurchasable")] public int restPurchasable;

        public int Rest { readonly get => restPurchasable; set => restPurchasable = value; }
    }
}
