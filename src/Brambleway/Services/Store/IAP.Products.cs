using Brambleway;

namespace Vesk.Third;

public sealed partial class IAP
{
    public enum Id
    {
        SkipAdsDaily,
        FishBowl,
        MySock,
        Combo,
        Clover100,
        Clover600,
        Clover1300,
        Clover2600,
        Clover6600,
        ProPartTimer,
        DiamondMembership,
        GoldMembership,
        SilverMembership,
        ChristmasCandy80,
        ChristmasCandy480,
        ChristmasCandy1040,
        ChristmasCandy2080,
        ChristmasCandy5280,
        BestFriendCoupon80,
        BestFriendCoupon480,
        BestFriendCoupon1040,
        BestFriendCoupon2080,
        BestFriendCoupon5280,
        BronzeYarn10,
        BronzeYarn60,
        BronzeYarn130,
        BronzeYarn260,
        BronzeYarn660,
    }

    /// <summary>A row of the product table. The store's id is the name of the <see cref="IAP.Id"/> in lower case.</summary>
    public sealed class IapItem(Id id)
    {
        public Id Id { get; } = id;

        public string ProductId { get; } = id.ToString().ToLowerInvariant();

        public ProductType ProductType { get; } =
            id is <= Id.Combo or (>= Id.ProPartTimer and <= Id.SilverMembership) ? ProductType.NonConsumable : ProductType.Consumable;

        /// <summary>The purchaser that last asked for the product; it takes the place of <see cref="OnUnclaimed"/>.</summary>
        public BoolEvent? OnPurchaseProcessComplete { get; set; }

        /// <summary>Grants a purchase that no purchaser waits for; gets whether it is a restored one, which was granted before.</summary>
        public Action<bool>? OnUnclaimed { get; set; }
    }
}
