/*
 * Decides what a bought or restored product gives and whether it is owned. Grant and Restore both
 * lead to Give, which sorts a product into currency pack, membership, combo or single part and
 * writes to the wallet, furniture or ownership records. IsOwn reads the same records back, so each
 * lasting product needs a case on both sides. IsMainOffer builds on IsOwn to choose the one
 * product to feature.
 */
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

    /// <summary>
    /// A product listed here is a pack for Give, which looks here first and adds the amount to the
    /// balance of that currency.
    /// </summary>
    private static readonly Dictionary<IAP.Id, (PaymentMethod Currency, int Amount)> Packs = new()
    {
        [IAP.Id.Clover100] = (PaymentMethod.Clover, 100),
        [IAP.Id.Clover600] = (PaymentMethod.Clover, 600),
        [IAP.Id.Clover1300] = (PaymentMethod.Clover, 1300),
        [IAP.Id.Clover2600] = (PaymentMethod.Clover, 2600),
        [IAP.Id.Clover6600] = (PaymentMethod.Clover, 6600),
        [IAP.Id.ChristmasCandy80] = (PaymentMethod.ChristmasCandy, 80),
        [IAP.Id.ChristmasCandy480] = (PaymentMethod.ChristmasCandy, 480),
        [IAP.Id.ChristmasCandy1040] = (PaymentMethod.ChristmasCandy, 1040),
        [IAP.Id.ChristmasCandy2080] = (PaymentMethod.ChristmasCandy, 2080),
        [IAP.Id.ChristmasCandy5280] = (PaymentMethod.ChristmasCandy, 5280),
        [IAP.Id.BestFriendCoupon80] = (PaymentMethod.BestFriendCoupon, 80),
        [IAP.Id.BestFriendCoupon480] = (PaymentMethod.BestFriendCoupon, 480),
        [IAP.Id.BestFriendCoupon1040] = (PaymentMethod.BestFriendCoupon, 1040),
        [IAP.Id.BestFriendCoupon2080] = (PaymentMethod.BestFriendCoupon, 2080),
        [IAP.Id.BestFriendCoupon5280] = (PaymentMethod.BestFriendCoupon, 5280),
        [IAP.Id.BronzeYarn10] = (PaymentMethod.BronzeYarn, 10),
        [IAP.Id.BronzeYarn60] = (PaymentMethod.BronzeYarn, 60),
        [IAP.Id.BronzeYarn130] = (PaymentMethod.BronzeYarn, 130),
        [IAP.Id.BronzeYarn260] = (PaymentMethod.BronzeYarn, 260),
        [IAP.Id.BronzeYarn660] = (PaymentMethod.BronzeYarn, 660),
    };

    /// <summary>The first one that the player lacks is featured once the combo is withdrawn.</summary>
    private static readonly IAP.Id[] MainOffers = [IAP.Id.SkipAdsDaily, IAP.Id.ProPartTimer, IAP.Id.DiamondMembership];

    /// <summary>With one of its parts bought alone, the combo is no longer offered.</summary>
    public bool IsAnyComboPartOwned => ComboParts.Any(IsOwn);

    /// <summary>
    /// Shared by the check for parts bought alone and by GiveCombo. A further part needs a case in
    /// IsOwn and a branch in GiveComboPart as well.
    /// </summary>
    private static IAP.Id[] ComboParts => [IAP.Id.SkipAdsDaily, IAP.Id.ProPartTimer, IAP.Id.FishBowl, IAP.Id.MySock];

    /// <summary>
    /// Empty means that the product is no membership; IsOwn and Give rely on this to tell
    /// memberships from the rest.
    /// </summary>
    public static Membership.Id TierOf(IAP.Id product) => product switch
    {
        IAP.Id.DiamondMembership => Membership.Id.Diamond,
        IAP.Id.GoldMembership => Membership.Id.Gold,
        IAP.Id.SilverMembership => Membership.Id.Silver,
        _ => Membership.Id.Empty,
    };

    /// <summary>What a pack of a currency holds; throws for other products.</summary>
    public static (PaymentMethod Currency, int Amount) PackOf(IAP.Id product) => Packs[product];

    /// <summary>
    /// Currency packs fall to the last case and have no tier, so they are never owned and can be
    /// bought again.
    /// </summary>
    public bool IsOwn(IAP.Id product) => product switch
    {
        IAP.Id.SkipAdsDaily => ads.IsPurchaseNoAds(),
        IAP.Id.FishBowl => decos.IsOwn(Deco.Id.FishBowl),
        IAP.Id.MySock => decos.IsOwn(Deco.Id.MySock),
        IAP.Id.ProPartTimer => proPartTimer.Value,
        IAP.Id.Combo => combo.Value,
        _ => TierOf(product) is not Membership.Id.Empty and var tier && memberships.IsOwn(tier),
    };

    /// <summary>
    /// At most one product passes, by the order of MainOffers. With only the fish bowl owned it is
    /// SkipAdsDaily; with SkipAdsDaily and ProPartTimer owned it is DiamondMembership. The combo
    /// has to be ruled out separately, because it sets its parts as owned and would otherwise count
    /// as parts bought alone.
    /// </summary>
    public bool IsMainOffer(IAP.Id product) =>
        IsAnyComboPartOwned && !IsOwn(IAP.Id.Combo) && MainOffers.Where(offer => !IsOwn(offer)).Take(1).Contains(product);

    public void Grant(IAP.Id product) => Give(product, isRestore: false);

    /// <summary>As <see cref="Grant"/>, but a membership gives only the furniture that the player lacks.</summary>
    public void Restore(IAP.Id product) => Give(product, isRestore: true);

    private void Give(IAP.Id product, bool isRestore)
    {
        if (Packs.TryGetValue(product, out var pack))
            wallet.BalanceOf(pack.Currency).AddValue(pack.Amount);
        else if (TierOf(product) is not Membership.Id.Empty and var tier)
            GiveMembership(tier, isRestore);
        else if (product == IAP.Id.Combo)
            GiveCombo();
        else
            GiveComboPart(product);
    }

    /// <summary>
    /// The last branch takes whatever isn't named before it as MySock, so callers pass only
    /// products from ComboParts.
    /// </summary>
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
        // The flag is read before it is set below, so the clovers are added only the first time;
        // the parts are set on each call.
        if (!combo.Value)
            wallet.BalanceOf(PaymentMethod.Clover).AddValue(ComboClovers);
        combo.Value = true;
    }

    private void GiveMembership(Membership.Id tier, bool isRestore)
    {
        // A second grant of an owned tier stops here and creates no gifts twice. A restore goes
        // on, since pieces may be lacking although the tier is owned.
        if (memberships.IsOwn(tier) && !isRestore)
            return;
        memberships.SetOwn(tier);
        foreach (var piece in Membership.GiftsOf(tier).Where(piece => !isRestore || !furniture.IsOwn(piece)))
            furniture.Create(piece);
    }
}
