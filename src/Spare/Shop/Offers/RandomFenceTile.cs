/*
 * Offers fences and tiles in two groups of slots, each filled by a rotation of its own. Load makes
 * the rotations and has to run before RefillContents, which hands them the shop lists for Level.
 * Build lays out the same slot objects under the restock bar, so a refill reaches what is on the
 * screen. The period and the first-awake key are shared with RandomFurniture, while the timer has
 * its own name.
 */
using Engine;
using Vesk.Localize;
using Vesk.Scheduler;
using Vesk.Third;

namespace Brambleway;

/// <summary>Only fences and tiles, on the network's time and without refilling the limits. No tab shows it at present.</summary>
public sealed class RandomFenceTile() : TimedOffer(
    new NTPMemorableTimer("randomFenceTile") { Time = RandomFurniture.Period },
    RandomFurniture.FirstAwakeKey,
    Payment.ByAds("shop_restock", AdsPlacement.ShopRestock))
{
    private readonly ShopFence[] fenceSlots = BundleSlots.Fences();
    private readonly ShopTile[] tileSlots = BundleSlots.Tiles();

    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;
    [Inject] private readonly TileScriptableDictionary tileDic = null!;

    // Null until Load has run, like the tiles below.
    private OfferRotation<Fence.Id> fences = null!;
    private OfferRotation<Tile.Id> tiles = null!;

    public Column Build() => new(nameof(RandomFenceTile))
    {
        Gap = Gaps.L,
        Components = [this],
        Children =
        [
            BuildRestockBar(),
            ShopSection.Of(nameof(Shop.DeepLink.Fence), Language.Id.Fences, columns: 3, fenceSlots),
            ShopSection.Of(nameof(Shop.DeepLink.Tile), Language.Id.Tiles, columns: 3, tileSlots),
        ],
    };

    public override void RefillContents()
    {
        fences.Refill(fenceDic.GetShopList(Level));
        tiles.Refill(tileDic.GetShopList(Level));
    }

    protected override void Load(bool isFirstRun)
    {
        fences = LoadRotation(nameof(Fence), fenceSlots, isFirstRun);
        tiles = LoadRotation(nameof(Tile), tileSlots, isFirstRun);
    }
}
