using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>The furniture tab's sets, fences and tiles, replaced every half hour.</summary>
public sealed class RandomFurniture() : TimedOffer(
    new RandomShopFurnitureTimer("randomShopFurniture", Period), FirstAwakeKey, Payment.ByAds("shop_restock", AdsPlacement.ShopRestock))
{
    public const int Period = 1800;
    public const string FirstAwakeKey = "IsRandomFurnitureFirstAwake";

    /// <summary>How far the restock sign reaches up in landscape, to the right of the link to the catalog.</summary>
    private const float SignRise = 72;

    private readonly ShopFurniturePack[] packSlots = [new(0, FurniturePack.Id.Greenery), new(1, FurniturePack.Id.PicnicParty)];
    private readonly ShopFence[] fenceSlots = BundleSlots.Fences();
    private readonly ShopTile[] tileSlots = BundleSlots.Tiles();

    [Inject] private readonly FurniturePackScriptableDictionary furniturePackDic = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;
    [Inject] private readonly TileScriptableDictionary tileDic = null!;
    [Inject] private readonly RestockSubject restockSubject = null!;

    private OfferRotation<FurniturePack.Id> packs = null!;
    private OfferRotation<Fence.Id> fences = null!;
    private OfferRotation<Tile.Id> tiles = null!;

    public Column Build() => new(nameof(RandomFurniture))
    {
        Components = [this],
        Children =
        [
            // Shows what is restocked together. The sign hangs on its upper edge.
            new PageGround(Theme.Hollow.Mix(Theme.Free, .12f)) { Inset = new(0, 0, 0, Gaps.XL - SignRise), Components = [new ShownIn(landscape: true)] },
            BuildRestockBar(),
            new Spread(
                (Spread.Side.Left, ShopSection.Of("Packs", Language.Id.ShopSets, columns: 1, packSlots).WithDiscount()),
                (Spread.Side.Right, ShopSection.Of(nameof(Shop.DeepLink.Fence), Language.Id.Fences, columns: 3, fenceSlots).WithDiscount()),
                (Spread.Side.Right, ShopSection.Of(nameof(Shop.DeepLink.Tile), Language.Id.Tiles, columns: 3, tileSlots).WithDiscount()))
            {
                Gap = Gaps.L,
                TwoColumns = Spread.PageForTwoColumns - PageGround.Pad.Size.X,

                // In a third one, the sets are much higher than what stands beside them.
                ThreeColumns = float.PositiveInfinity,
            },
        ],
    };

    public override void RefillContents()
    {
        restockSubject.Publish(new());
        packs.Refill(furniturePackDic.GetShopList(Level));
        if (Level > 1)
        {
            fences.Refill(fenceDic.GetShopList(Level));
            fences.SwapOutOfLastSlot(Fence.Id.WoodBasic);
            tiles.Refill(tileDic.GetShopList(Level));
            tiles.SwapOutOfLastSlot(Tile.Id.SummerGrass);
        }
        Array.ForEach(fenceSlots, slot => slot.RefillPurchasable());
        Array.ForEach(tileSlots, slot => slot.RefillPurchasable());
    }

    protected override void Created()
    {
        base.Created();
        FitToWindow(() =>
        {
            FitRestockSign();
            var column = (Column)Object;
            column.Pad = Stage.View.IsLandscape ? PageGround.Pad with { Top = -SignRise } : 0;
            column.Gap = Stage.View.IsLandscape ? Gaps.S : Gaps.L;
        });
    }

    protected override void Load(bool isFirstRun)
    {
        packs = LoadRotation(nameof(FurniturePack), packSlots, isFirstRun);
        fences = LoadRotation(nameof(Fence), fenceSlots, isFirstRun);
        tiles = LoadRotation(nameof(Tile), tileSlots, isFirstRun);

        // Has the runtime compile these behind the splash, and not half an hour later, in the frame that restocks.
        furniturePackDic.GetShopList(Level);
        fenceDic.GetShopList(Level);
        tileDic.GetShopList(Level);
    }
}
