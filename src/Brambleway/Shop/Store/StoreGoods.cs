using Vesk.Third;

namespace Brambleway;

/// <summary>What each store product gives, and whether the player has it.</summary>
public sealed class StoreGoods(
    Ads ads,
    Wallet wallet,
    Furniture furniture,
    Deco.Persistence decos,
    Membership.Persistence memberships,
    ComboPersistence combo,
    IAPOfflinePartTimerPersistence proPartTimer)
{
    public const int ComboClovers = 600;

    /// <summary>With one of its parts bought alone, the combo is no longer offered.</summary>
    public bool IsAnyComboPartOwned => ComboParts.Any(IsOwn);

    private static IAP.Id[] ComboParts => [IAP.Id.SkipAdsDaily, IAP.Id.ProPartTimer, IAP.Id.FishBowl, IAP.Id.MySock];

    public static Membership.Id TierOf(IAP.Id product) => product switch
    {
        IAP.Id.DiamondMembership => Membership.Id.Diamond,
        IAP.Id.GoldMembership => Membership.Id.Gold,
        IAP.Id.SilverMembership => Membership.Id.Silver,
        _ => Membership.Id.Empty,
    };

    /// <summary>A pack's name is its currency followed by its amount; other products give null.</summary>
    public static (PaymentMethod Currency, int Amount)? PackOf(IAP.Id product)
    {
        var name = $"{product}";
        var digits = name.AsSpan().IndexOfAnyInRange('0', '9');
        return digits < 0 ? null : (Enum.Parse<PaymentMethod>(name[..digits]), int.Parse(name[digits..], provider: null));
    }

    public bool IsOwn(IAP.Id product) => product switch
    {
        IAP.Id.SkipAdsDaily => ads.IsPurchaseNoAds(),
        IAP.Id.FishBowl => decos.IsOwn(Deco.Id.FishBowl),
        IAP.Id.MySock => decos.IsOwn(Deco.Id.MySock),
        IAP.Id.ProPartTimer => proPartTimer.Value,
        IAP.Id.Combo => combo.Value,
        _ => TierOf(product) is not Membership.Id.Empty and var tier && memberships.IsOwn(tier),
    };

    public void Grant(IAP.Id product) => Give(product, isRestore: false);

    /// <summary>As <see cref="Grant"/>, but a membership gives only the furniture that the player lacks.</summary>
    public void Restore(IAP.Id product) => Give(product, isRestore: true);

    private void Give(IAP.Id product, bool isRestore)
    {
        if (PackOf(product) is var (currency, amount))
            wallet.BalanceOf(currency).AddValue(amount);
        else if (TierOf(product) is not Membership.Id.Empty and var tier)
            GiveMembership(tier, isRestore);
        else if (product == IAP.Id.Combo)
            GiveCombo();
        else
            GiveComboPart(product);
    }

    private void GiveComboPart(IAP.Id product)
    {
        if (product == IAP.Id.SkipAdsDaily)
            ads.PurchaseNoAds();
        else if (product == IAP.Id.ProPartTimer)
            proPartTimer.Value = true;
        else
            decos.SetOwn(product == IAP.Id.FishBowl ? Deco.Id.FishBowl : Deco.Id.MySock);
    }

    private void GiveCombo()
    {
        Array.ForEach(ComboParts, GiveComboPart);
        if (!combo.Value)
            wallet.BalanceOf(PaymentMethod.Clover).AddValue(ComboClovers);
        combo.Value = true;
    }

    private void GiveMembership(Membership.Id tier, bool isRestore)
    {
        if (memberships.IsOwn(tier) && !isRestore)
            return;
        memberships.SetOwn(tier);
        foreach (var piece in Membership.GiftsOf(tier).Where(piece => !isRestore || !furniture.IsOwn(piece)))
            furniture.Create(piece);
    }
}
