/*
 * Builds the six tabs of the shop, each from an id, a title, an icon and the elements below them.
 * Most of the content is a Spread, whose entries pair a side with a section: with one column the
 * listed order decides, with two the sides do, and with three the heights do, except that Main
 * stays in the middle. The dictionaries supply the goods that are listed by rule, while the other
 * cards are written out here. Section names taken with nameof follow a rename in DeepLink; the
 * others are plain text.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;
using static Brambleway.Spread.Side;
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
    /// <summary>
    /// The tabs are independent of each other, so they can be reordered here alone. Those made by
    /// static methods need none of the dictionaries.
    /// </summary>
    public ShopTab[] Build() => [TodayTab(), FurnitureTab(), IceCreamTab(), BuffTab(), OfferTab(), ReturnsTab()];

    /// <summary>
    /// The Spread has five sections, enough for three columns on a wide, low page. The furniture
    /// deal is then in the middle one, at .45 of the width without the gaps, and the sides of the
    /// others no longer count.
    /// </summary>
    private static ShopTab TodayTab() => new(
        ShopTab.Id.Today,
        Word.ShopToday,
        Icons.Calendar,

        // On the right, where no dialog covers only a part of it.
        new Well("Tomorrow")
        {
            Wide = false,
            Pivot = new(1, .5f),
            Pad = new(Gaps.M, Gaps.S),
            Components = [new ShownIn(landscape: false)],
            Children = [TimeLeft.UntilMidnight()],
        },
        new Spread(
            (Left, ShopSlotBoxes.Build()),
            (Main, new ShopFurnitureSpecialDeal().Build()),
            (Left, new ShopSection(nameof(Link.Flyer), Word.ShopFlyers.Text(), Theme.Normal, new ShopFlyerCharge().Build(columns: 3))),
            (RightOrBelow, new ShopSection("Treats", Word.ShopTreats.Text(), Theme.Normal, new ShopBonusHeartToppingCharge().BuildPairs())),
            (Left, new ShopSection("PocketMoney", Word.ShopPocketMoney.Text(), Theme.Normal, new ShopCoinClover().Build(columns: 2))))
        {
            // The share and the minimum work together. With 1800 units left after the gap, .4
            // would give 720, so the left column takes 764 and the right one 1036. That is below
            // the 1200 that RightOrBelow needs, so the treats go below both columns. They stand on
            // the right from 2000 on, where the split is 800 to 1200.
            LeftShare = .4f,
            LeastLeft = 764,
        });

    /// <summary>
    /// Two sections are too few for three columns, so this Spread has two at most. The random
    /// furniture is handed to the tab beside the Spread, not in it, and so takes no part in the
    /// columns.
    /// </summary>
    private static ShopTab FurnitureTab() => new(
        ShopTab.Id.Furniture,
        Word.Furniture,
        Icons.Chair,
        new Spread(
            (Left, FurnitureBoxes.Build()),
            (Right, new ShopSection(
                "Classics",
                Word.ShopClassics.Text(),
                Theme.Normal,
                ShopSection.Grid(
                    2,
                    new ShopFurniture(0, Furniture.Id.GreenMat, Pay.Coin, price: 400).Card,
                    new ShopFurniture(1, Furniture.Id.RockingChair, Pay.Clover, price: 50).Card),

                // Beside the link below the boxes, so that the cards of both sections end together.
                new Space { Height = GettableFurnitureLinkTextButton.HeightInLandscape, Components = [new ShownIn(landscape: true)] }))),
        new RandomFurniture().Build());

    /// <summary>
    /// Flavors, toppings and stands are sorted by the level that levelContents gives them; the sort
    /// is stable, so equal levels keep their former order. Toppings with a price of zero or less
    /// get no card. Each value of the Skin enum gets one, so a new skin appears here without a
    /// change, but GetLevel must be able to answer for it. The stands are listed last on purpose of
    /// the layout: in three columns, only the last section can move below them all.
    /// </summary>
    private ShopTab IceCreamTab() => new(
        ShopTab.Id.IceCream,
        Word.ShopIceCream,
        Icons.IceCream,
        new Spread(
            (Left, ShopSection.Of(
                nameof(Link.Flavor),
                Word.ShopFlavors,
                columns: 3,
                iceCreamDic.KeysToList().OrderBy(levelContents.GetLevel).Select(key => new ShopFlavor(key)))),
            (Right, ShopSection.Of(
                "Toppings",
                Word.ShopToppings,
                columns: 3,
                toppingDic.KeysToList()
                    .Where(key => toppingDic.Get(key).Price > 0)
                    .OrderBy(levelContents.GetLevel)
                    .Select(key => new ShopTopping(key)))),
            (Left, ShopSection.Of(
                "Upgrades",
                Word.ShopUpgrades,
                columns: 1,
                new ShopBonusTopping<DogSnack>(Word.DogSnack, ToppingPiece.DogSnack, UpgradePlaces.Counter),
                new ShopBonusTopping<Catnip>(Word.Catnip, ToppingPiece.Catnip, UpgradePlaces.Garden),
                new ShopTrashCan())),
            (Right, new ShopSection(nameof(Link.Skin), Word.ShopStands.Text(), Theme.Normal, new Table("Cards", columns: 2)
            {
                ColumnWidth = 720,
                Gap = ShopSection.CardGap,
                FillsHeight = true,
                Grow = 1,
                Children =
                [
                    .. Enum.GetValues<IceCreamStand.Skin>().OrderBy(levelContents.GetLevel).Select(skin => new ShopIceCreamStand(skin).Card),
                ],
            }))));

    /// <summary>
    /// Decorations paid with IAP are left out here; OfferTab has cards for two that are bought as
    /// IAP products. The rest is sorted by a pair of truths, in which true ranks above false and
    /// the first counts more. A decoration with a flat tip of 5 and no waiting seconds thus comes
    /// before one with 30 waiting seconds and no flat tip, and one with both comes before either.
    /// </summary>
    private ShopTab BuffTab() => new(
        ShopTab.Id.Buff,
        Word.ShopBuffs,
        Icons.Flower,
        new Spread(
            (Left, new ShopSection("Buffs", Word.ShopForAWhile.Text(), Theme.Normal, new Table("Cards", columns: 1)
            {
                ColumnWidth = 500,
                MostColumns = 2,
                Gap = ShopSection.CardGap,
                FillsHeight = true,
                HasEvenRows = true,
                Grow = 1,
                Children = [new ShopBuffContainer(Buffer.Id.DogCatBook).Card, new ShopBuffContainer(Buffer.Id.HotWheather).Card],
            }).OnGround(Theme.Sunny)),
            (Right, new ShopSection(nameof(Link.Deco), Word.ShopDecorations.Text(), Theme.Normal, new Table("Cards", columns: 2)
            {
                ColumnWidth = 338,
                MostColumns = 5,
                Gap = ShopSection.CardGap,
                FillsHeight = true,
                HasEvenRows = true,
                Grow = 1,
                Children =
                [
                    .. decoDic.KeysToList()
                        .Select(decoDic.Get)
                        .Where(deco => deco.PaymentMethod != Pay.IAP)
                        .OrderByDescending(deco => (deco.FlatTip > 0, deco.WaitingSeconds > 0))
                        .Select(deco => new ShopDeco(deco).Card),
                ],
            })))
        {
            // No least width is set, so the share alone decides: of 2000 units without the gap,
            // the buffs get 390 and the decorations 1610. The higher threshold keeps the page in
            // one column until the narrow share has enough room.
            ColumnGap = Gaps.L,
            LeftShare = .195f,
            TwoColumns = 2100,
        });

    /// <summary>
    /// The coin packs are marked Last. If the left column ends at 2000 and the right one at 1700, a
    /// section lower than 600, twice the difference, goes below the right one, and a higher one
    /// across the page. The packs give more coins per clover as they grow: 30, about 33 and about
    /// 37. Keep that in mind when changing a price.
    /// </summary>
    private static ShopTab OfferTab() => new(
        ShopTab.Id.Offer,
        Word.ShopOffers,
        Icons.Offer,
        new Spread(
            (Right, new ShopCombo().Build()),
            (Left, new ShopSection("Helpers", Word.ShopHelpers.Text(), Theme.Normal, new Table("Cards", columns: 1)
            {
                Gap = ShopSection.CardGap,
                FillsHeight = true,
                HasEvenRows = true,
                Grow = 1,
                Children = [new ShopOfflinePartTimer().Card, new ShopIAPOfflinePartTimer().Card],
            })),
            (Right, new ShopSection(
                "ForGood",
                Word.ShopForGood.Text(),
                Theme.Normal,
                new ShopNoAds().Card,
                ShopSection.Grid(
                    2,
                    new ShopStoreDeco(IAP.Id.FishBowl, Deco.Id.FishBowl).Card,
                    new ShopStoreDeco(IAP.Id.MySock, Deco.Id.MySock).Card))),
            (Left, ShopSection.Of(
                "Clubs",
                Word.ShopClubs,
                columns: 1,
                new ShopMembership(IAP.Id.SilverMembership),
                new ShopMembership(IAP.Id.GoldMembership),
                new ShopMembership(IAP.Id.DiamondMembership)).With(new AppliedMembership().Build())),
            (Right, ShopCurrencyPack.Section(Word.Clovers, IAP.Id.Clover100)),
            (Last, ShopSection.Of(
                "CoinPacks",
                Word.Coins,
                columns: 3,
                new ShopCurrencyPack(Pay.Coin, 600, size: 1, Pay.Clover, price: 20),
                new ShopCurrencyPack(Pay.Coin, 2000, size: 2, Pay.Clover, price: 60),
                new ShopCurrencyPack(Pay.Coin, 5500, size: 4, Pay.Clover, price: 150)))));

    /// <summary>
    /// The sides sort the page by currency while it has two columns: coupon goods and coupons on
    /// the left, candy goods and candies on the right. A new section should take the side of its
    /// currency.
    /// </summary>
    private ShopTab ReturnsTab()
    {
        // One call yields both boxes, which then go to different columns.
        var (specialBox, christmasBox) = GiftBoxes.Build();
        return new(
            ShopTab.Id.Returns,
            Word.ShopReturns,
            Icons.Gift,
            new ColumnGrounds(
                Theme.Page.Mix(Theme.Love, .12f),
                Theme.Frost,
                new Spread(
                    (Left, specialBox),
                    (Left, BundlesFor(Pay.BestFriendCoupon, "CouponGoods", Word.ShopCouponGoods)),
                    (Right, christmasBox),
                    (Right, BundlesFor(Pay.ChristmasCandy, "CandyGoods", Word.ShopCandyGoods)),
                    (Left, ShopCurrencyPack.Section(Word.BestFriendCoupon, IAP.Id.BestFriendCoupon80)),
                    (Right, ShopCurrencyPack.Section(Word.ChristmasCandy, IAP.Id.ChristmasCandy80)))
                {
                    // The gap is shared with ColumnGrounds, so that the columns and the grounds
                    // use one value. The threshold is lowered by the horizontal padding of the
                    // page's ground, because that much less room is left for the Spread.
                    ColumnGap = ColumnGrounds.ColumnGap,
                    TwoColumns = Spread.PageForTwoColumns - PageGround.Pad.Size.X,
                }));
    }

    /// <summary>
    /// Collects the fences and tiles that are sold for one currency. Both subtitles are added
    /// whether or not any goods match.
    /// </summary>
    private ShopSection BundlesFor(Pay currency, string name, Word title)
    {
        // The filter and the cards are lazy: a card is made when the table enumerates the query,
        // and a second pass would make new ones. The suffixes keep the names of fences and tiles
        // apart even where their ids read the same.
        var fences = fenceDic.KeysToList().Where(id => fenceDic.Get(id).PaymentMethod == currency)
            .Select(id => new ShopFence($"{id}Fences", id, currency).Card);
        var tiles = tileDic.KeysToList().Where(id => tileDic.Get(id).PaymentMethod == currency)
            .Select(id => new ShopTile($"{id}Tiles", id, currency).Card);
        return new ShopSection(
            name,
            title.Text(),
            Theme.Normal,
            ShopSection.Subtitle(Word.Fences, above: -Gaps.S),
            new FeaturedTable(fences),
            ShopSection.Subtitle(Word.Tiles, above: Gaps.L),
            new FeaturedTable(tiles) { IsLargeOnRight = true }).WithDiscount(isOnSubtitles: true);
    }
}
