using Art;
using Vesk.Localize;
using Vesk.Third;
using Link = Brambleway.Shop.DeepLink;
using Pay = Brambleway.PaymentMethod;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>What each tab of the shop sells, from top to bottom.</summary>
public sealed class ShopTabs(
    FenceScriptableDictionary fenceDic,
    TileScriptableDictionary tileDic,
    IceCreamScriptableDictionary iceCreamDic,
    ToppingScriptableDictionary toppingDic,
    DecoScriptableDictionary decoDic,
    LevelContentsScriptableDictionary levelContents)
{
    public ShopTab[] Build() => [TodayTab(), FurnitureTab(), IceCreamTab(), BuffTab(), OfferTab(), ReturnsTab()];

    private static ShopTab TodayTab() => new(
        ShopTab.Id.Today,
        Word.ShopToday,
        Icons.Calendar,
        new Well("Tomorrow") { Children = [TimeLeft.UntilMidnight()] },
        ShopSlotBoxes.Build(),
        new ShopFurnitureSpecialDeal().Build(),
        new ShopSection(nameof(Link.Flyer), Word.ShopFlyers.Text(), Theme.Normal, new ShopFlyerCharge().Build(columns: 3)),
        new ShopSection("Treats", Word.ShopTreats.Text(), Theme.Normal, new ShopBonusHeartToppingCharge().BuildPairs()),
        new ShopSection("PocketMoney", Word.ShopPocketMoney.Text(), Theme.Normal, new ShopCoinClover().Build(columns: 2)));

    private static ShopTab FurnitureTab() => new(
        ShopTab.Id.Furniture,
        Word.Furniture,
        Icons.Chair,
        FurnitureBoxes.Build(),
        ShopSection.Of(
            "Classics",
            Word.ShopClassics,
            columns: 2,
            new ShopFurniture(0, Furniture.Id.GreenMat, Pay.Coin, price: 400),
            new ShopFurniture(1, Furniture.Id.RockingChair, Pay.Clover, price: 30)),
        new RandomFurniture().Build());

    private ShopTab IceCreamTab() => new(
        ShopTab.Id.IceCream,
        Word.ShopIceCream,
        Icons.IceCream,
        ShopSection.Of(nameof(Link.Flavor), Word.ShopFlavors, columns: 3, iceCreamDic.KeysToList().Select(key => new ShopFlavor(key))),
        ShopSection.Of(
            "Toppings",
            Word.ShopToppings,
            columns: 3,
            toppingDic.KeysToList()
                .Where(key => toppingDic.Get(key).Price > 0)
                .OrderBy(levelContents.GetLevel)
                .Select(key => new ShopTopping(key))),
        ShopSection.Of(
            "Upgrades",
            Word.ShopUpgrades,
            columns: 1,
            new ShopBonusTopping<DogSnack>(Word.DogSnack, ToppingPiece.DogSnack),
            new ShopBonusTopping<Catnip>(Word.Catnip, ToppingPiece.Catnip),
            new ShopTrashCan()),
        ShopSection.Of(
            nameof(Link.Skin),
            Word.ShopStands,
            columns: 2,
            Enum.GetValues<IceCreamStand.Skin>().OrderBy(levelContents.GetLevel).Select(skin => new ShopIceCreamStand(skin))));

    private ShopTab BuffTab() => new(
        ShopTab.Id.Buff,
        Word.ShopBuffs,
        Icons.Flower,
        ShopSection.Of(
            "Buffs",
            Word.ShopForAWhile,
            columns: 2,
            new ShopBuffContainer(Buffer.Id.DogCatBook),
            new ShopBuffContainer(Buffer.Id.HotWheather)),
        ShopSection.Of(
            nameof(Link.Deco),
            Word.ShopDecorations,
            columns: 2,
            decoDic.KeysToList().Select(decoDic.Get).Where(deco => deco.PaymentMethod != Pay.IAP).Select(deco => new ShopDeco(deco))));

    private static ShopTab OfferTab() => new(
        ShopTab.Id.Offer,
        Word.ShopOffers,
        Icons.Offer,
        new ShopCombo().Build(),
        ShopSection.Of("Helpers", Word.ShopHelpers, columns: 1, new ShopOfflinePartTimer(), new ShopIAPOfflinePartTimer()),
        new ShopSection(
            "ForGood",
            Word.ShopForGood.Text(),
            Theme.Normal,
            new ShopNoAds().Card,
            ShopSection.Grid(
                2,
                new ShopStoreDeco(IAP.Id.FishBowl, Deco.Id.FishBowl).Card,
                new ShopStoreDeco(IAP.Id.MySock, Deco.Id.MySock).Card)),
        ShopSection.Of(
            "Clubs",
            Word.ShopClubs,
            columns: 1,
            new ShopMembership(IAP.Id.SilverMembership),
            new ShopMembership(IAP.Id.GoldMembership),
            new ShopMembership(IAP.Id.DiamondMembership)).With(new AppliedMembership().Build()),
        ShopSection.Of(
            "CoinPacks",
            Word.Coins,
            columns: 3,
            new ShopCurrencyPack(Pay.Coin, 600, size: 1, Pay.Clover, price: 20),
            new ShopCurrencyPack(Pay.Coin, 2000, size: 2, Pay.Clover, price: 60),
            new ShopCurrencyPack(Pay.Coin, 5500, size: 4, Pay.Clover, price: 150)),
        ShopCurrencyPack.Section(Word.Clovers, IAP.Id.Clover100));

    private ShopTab ReturnsTab() => new(
        ShopTab.Id.Returns,
        Word.ShopReturns,
        Icons.Gift,
        GiftBoxes.Special(),
        ShopSection.Of("CouponGoods", Word.ShopCouponGoods, columns: 3, BundlesFor(Pay.BestFriendCoupon)),
        GiftBoxes.Christmas(),
        ShopSection.Of("CandyGoods", Word.ShopCandyGoods, columns: 3, BundlesFor(Pay.ChristmasCandy)),
        ShopCurrencyPack.Section(Word.BestFriendCoupon, IAP.Id.BestFriendCoupon80),
        ShopCurrencyPack.Section(Word.ChristmasCandy, IAP.Id.ChristmasCandy80));

    private ShopRow[] BundlesFor(Pay currency) =>
    [
        .. fenceDic.KeysToList().Where(id => fenceDic.Get(id).PaymentMethod == currency)
            .Select(id => new ShopFence($"{id}Fences", id, currency)),
        .. tileDic.KeysToList().Where(id => tileDic.Get(id).PaymentMethod == currency)
            .Select(id => new ShopTile($"{id}Tiles", id, currency)),
    ];
}
