/*
 * Passes the reward for buying the daily skips on to Ads.
 */
using Engine;
using Vesk.Third;

namespace Brambleway;

/// <summary>Sells the daily ad skips.</summary>
public sealed class NoAdsPurchaser() : IAPPurchaser(IAP.Id.SkipAdsDaily)
{
    [Inject] private readonly Ads ads = null!;

    protected override void OnReward() => ads.PurchaseNoAds();
}
