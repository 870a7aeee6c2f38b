using System.Globalization;
using Engine;
using Vesk.Test;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Grants what the store reports while no purchaser waits: restores, and purchases that were never delivered.</summary>
public sealed class RestorePreBinder : Component
{
    private const int ComboClovers = 600;

    [Inject] private readonly IAP iap = null!;
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly Deco.Persistence decoPersistence = null!;
    [Inject] private readonly IAPOfflinePartTimerPersistence iapOfflinePartTimerPersistence = null!;
    [Inject] private readonly ComboPersistence comboPersistence = null!;
    [Inject] private readonly CloverPersistence cloverPersistence = null!;
    [Inject] private readonly ChristmasCandyPersistence candyPersistence = null!;
    [Inject] private readonly BestFriendCouponPersistence couponPersistence = null!;
    [Inject] private readonly BronzeYarnPersistence yarnPersistence = null!;
    [Inject] private readonly Membership.Persistence membershipPersistence = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly SplashScreen splashScreen = null!;

    protected override void FirstFrame()
    {
        foreach (var item in iap.Items)
            item.OnRestore = HandlerOf(item.Id);
        splashScreen.OnHide += iap.RequestUndelivered;
        iap.RequestUndelivered();
    }

    protected override void Destroyed()
    {
        splashScreen.OnHide -= iap.RequestUndelivered;
        foreach (var item in iap.Items)
            item.OnRestore = null;
    }

    /// <summary>The name of a pack ends with its amount.</summary>
    private static int AmountOf(IAP.Id pack) => int.Parse([.. $"{pack}".Where(char.IsDigit)], CultureInfo.InvariantCulture);

    private Action HandlerOf(IAP.Id id) => id switch
    {
        IAP.Id.SkipAdsDaily => ads.PurchaseNoAds,
        IAP.Id.FishBowl => () => decoPersistence.SetOwn(Deco.Id.FishBowl),
        IAP.Id.MySock => () => decoPersistence.SetOwn(Deco.Id.MySock),
        IAP.Id.Combo => OnRestoreCombo,
        IAP.Id.ProPartTimer => () => iapOfflinePartTimerPersistence.Value = true,
        IAP.Id.DiamondMembership => () => OnRestoreMembership(Membership.Id.Diamond),
        IAP.Id.GoldMembership => () => OnRestoreMembership(Membership.Id.Gold),
        IAP.Id.SilverMembership => () => OnRestoreMembership(Membership.Id.Silver),
        <= IAP.Id.Clover6600 => () => cloverPersistence.AddValue(AmountOf(id)),
        <= IAP.Id.ChristmasCandy5280 => () => candyPersistence.AddValue(AmountOf(id)),
        <= IAP.Id.BestFriendCoupon5280 => () => couponPersistence.AddValue(AmountOf(id)),
        _ => () => yarnPersistence.AddValue(AmountOf(id)),
    };

    private void OnRestoreCombo()
    {
        Logger.Debug("Restore combo", nameof(RestorePreBinder));
        ads.PurchaseNoAds();
        iapOfflinePartTimerPersistence.Value = true;
        decoPersistence.SetOwn(Deco.Id.FishBowl);
        decoPersistence.SetOwn(Deco.Id.MySock);
        if (!comboPersistence.Value)
            cloverPersistence.AddValue(ComboClovers);
        comboPersistence.Value = true;
    }

    private void OnRestoreMembership(Membership.Id tier)
    {
        if (!membershipPersistence.IsOwn(tier))
            membershipPersistence.SetOwn(tier);
        foreach (var gift in Membership.GiftsOf(tier).Where(gift => !furniture.IsOwn(gift)))
            furniture.Create(gift, diskSave: false);
    }
}
