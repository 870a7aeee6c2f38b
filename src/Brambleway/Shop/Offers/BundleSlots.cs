using Vesk.Third;

namespace Brambleway;

/// <summary>The fence and tile slots of the timed offers; the last of each is paid with a video.</summary>
public static class BundleSlots
{
    public static ShopFence[] Fences() =>
    [
        new("FenceSlot0", Fence.Id.WoodBasic, PaymentMethod.Coin, instanceId: 0, maxPurchasable: 8),
        new("FenceSlot1", Fence.Id.WhiteWood, PaymentMethod.Coin, instanceId: 1, maxPurchasable: 8),
        new("FenceSlot2", Fence.Id.SquareBush, Video(AdsPlacement.BuyFence, "shopBuyFenceButton", TuningKey.FenceTimer),
            instanceId: 2, maxPurchasable: 2),
    ];

    public static ShopTile[] Tiles() =>
    [
        new("TileSlot0", Tile.Id.Dirt, PaymentMethod.Coin, instanceId: 0, maxPurchasable: 13),
        new("TileSlot1", Tile.Id.Wood, PaymentMethod.Coin, instanceId: 1, maxPurchasable: 13),
        new("TileSlot2", Tile.Id.Stone, Video(AdsPlacement.BuyTile, "ShopBuyTileButton", TuningKey.TileTimer),
            instanceId: 2, maxPurchasable: 2),
    ];

    /// <summary>The row names the purchase after its goods.</summary>
    private static Payment Video(string placement, string timerId, TuningKey tuningKey) =>
        Payment.ByAds(id: "", placement).WithCooldown(timerId, tuningKey);
}
