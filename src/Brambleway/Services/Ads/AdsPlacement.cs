/*
 * Names the spots in the game where a rewarded video can be requested. A feature hands one of
 * these strings to AdsPurchaser or RewardedVideo, which pass it through the ad facade to the
 * adapter. AdsIronSource gives it to the network as the placement name, or null for a name it does
 * not know.
 */
namespace Vesk.Third;

/// <summary>The places that offer rewarded videos, by the names that the ad network knows.</summary>
public static class AdsPlacement
{
    /// <summary>
    /// Each value is the constant's own name through nameof, so renaming a constant also changes
    /// the string sent to the network, which must know the new name too.
    /// </summary>
    public const string
        Buff = nameof(Buff),
        BuyDeco = nameof(BuyDeco),
        BuyFence = nameof(BuyFence),
        BuyFurniture = nameof(BuyFurniture),
        BuyTile = nameof(BuyTile),
        CatnipCharge = nameof(CatnipCharge),
        ClearTrashcan = nameof(ClearTrashcan),
        CoinSupporter = nameof(CoinSupporter),
        CoinSupporterBill = nameof(CoinSupporterBill),
        CoinSupporterCandy = nameof(CoinSupporterCandy),
        CoinSupporterCoupon = nameof(CoinSupporterCoupon),
        CoinSupporterFurball = nameof(CoinSupporterFurball),
        CostumeShopMakeComplete = nameof(CostumeShopMakeComplete),
        CostumeShopRandomBox = nameof(CostumeShopRandomBox),
        CostumeShopRestock = nameof(CostumeShopRestock),
        CostumeShopSpecialDeal = nameof(CostumeShopSpecialDeal),
        DiscountYard = nameof(DiscountYard),
        DogSnackCharge = nameof(DogSnackCharge),
        FastFurnitureDelivery = nameof(FastFurnitureDelivery),
        HotWeatherBuff = nameof(HotWeatherBuff),
        MoreRecycleCoin = nameof(MoreRecycleCoin),
        ShopCloverBox = nameof(ShopCloverBox),
        ShopCloverCharge = nameof(ShopCloverCharge),
        ShopFlyerCharge = nameof(ShopFlyerCharge),
        ShopRandomBox = nameof(ShopRandomBox),
        ShopRecycleCharge = nameof(ShopRecycleCharge),
        ShopRestock = nameof(ShopRestock),
        ShopSpecialDeal = nameof(ShopSpecialDeal),
        TipJarMultiplyCoin = nameof(TipJarMultiplyCoin),
        WelcomeBack = nameof(WelcomeBack),
        WildlifeAreaGen = nameof(WildlifeAreaGen),
        WorldRandomBox = nameof(WorldRandomBox);
}
