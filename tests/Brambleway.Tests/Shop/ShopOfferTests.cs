/*
 * Checks how the shop's changing goods are renewed: the daily deals and charges, and the fences
 * and packs that a timer, a video or a missed period replaces. The helpers inherited from
 * ShopVisit do the moving about: Enter and Reopen bring up a tab, and CutOff restarts the game, if
 * asked after some time has passed. Pieces and Fences read the rows afresh at each use, so a test
 * stores them before a change and compares afterwards. Some tests call RefillContents directly to
 * make a restock fall at an awkward moment, such as during a video or an open question.
 */
using Player;
using R3;
using Vesk.Persistence;
using Vesk.Util;

namespace Brambleway.Tests;

/// <summary>The daily and the timed offers.</summary>
public sealed class ShopOfferTests : ShopVisit
{
    private ShopFurnitureSpecialDeal Deals => Play.Find("SpecialDeal").Get<ShopFurnitureSpecialDeal>();

    /// <summary>
    /// The deals sit in slots 0 to 8. The array is a snapshot, so a stored one keeps the old ids
    /// after a refill.
    /// </summary>
    private Furniture.Id[] Pieces => [.. Enumerable.Range(0, 9).Select(index => Deals[index].key)];

    private Fence.Id[] Fences => [.. Enumerable.Range(0, 3).Select(slot => ((ShopFence)RowOf($"FenceSlot{slot}")).Id)];

    /// <summary>The last is the same day of the next month.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(31)]
    public void A_new_day_refills_deals_and_charges(int days)
    {
        Enter(ShopTab.Id.Today);
        var first = Pieces;
        Assert.Equal(2, first.Count(piece => piece == Furniture.Id.BlueBeachChair));
        Play.Buy("Deal3");
        Play.Wait(seconds: .5);
        Play.Buy("FlyerForCoin");
        Reopen(ShopTab.Id.Today);
        Assert.Equal(RowState.SoldOut, RowOf("Deal3").State);
        Assert.Equal(RowState.Open, RowOf("Deal4").State);
        // The stock reads as bought out of the limit, so 1/3 means that two are left.
        Assert.Equal("1/3", RowOf("FlyerForCoin").Card.Stock);

        Play.Calendar.Advance(TimeSpan.FromDays(days));
        Reopen(ShopTab.Id.Today);
        Assert.Equal(RowState.Open, RowOf("Deal3").State);
        Assert.Equal("0/3", RowOf("FlyerForCoin").Card.Stock);
        Assert.NotEqual(first, Pieces);
    }

    [Fact]
    public void A_video_draws_new_deals()
    {
        Enter(ShopTab.Id.Today);
        Play.Buy("Deal3");
        Play.Buy("SpecialDeal", "Refresh");
        Play.WatchAd();
        Assert.True(Play.ButtonOf("Deal3").IsInteractable);

        Reopen(ShopTab.Id.Furniture);
        var restock = Play.Find("Shop").GetBelow<RandomShopFurnitureTimer>(alsoInactive: true).Single();
        Play.Wait(seconds: 90);
        // Half an hour less ninety seconds is 28:30, which shows as minute 28. The video has to
        // start the period over, so the minute goes back up to 29 or 30.
        Assert.Equal(28, restock.Minute);
        Play.Buy("Restock", "Refresh");
        Play.WatchAd();
        Assert.InRange(restock.Minute, 29, 30);
    }

    [Fact]
    public void A_double_click_on_a_refresh_uses_one_ad_skip()
    {
        Enter(ShopTab.Id.Today);
        Get<Vesk.Third.Ads>().PurchaseNoAds();
        Play.Buy("SpecialDeal", "Refresh");
        var drawn = Pieces;
        // Follows the first tap without a wait, so it must neither use a skip nor draw again.
        // After .4 seconds a tap counts once more and the skips go from 15 to 14.
        Play.Buy("SpecialDeal", "Refresh");
        Assert.Equal(15, Get<Vesk.Third.Ads>().GetNoAdsDaily());
        Assert.Equal(drawn, Pieces);
        Play.Wait(seconds: .4);
        Play.Buy("SpecialDeal", "Refresh");
        Assert.Equal(14, Get<Vesk.Third.Ads>().GetNoAdsDaily());
    }

    [Fact]
    public void A_new_day_refills_the_shop_when_it_is_next_opened()
    {
        Enter(ShopTab.Id.Today);
        Play.Buy("Deal3");
        Play.Calendar.Advance(TimeSpan.FromDays(1));
        // The day turns while the shop is open. The deals must stay as they are until it is opened
        // again, so that goods do not change in front of the player.
        Play.Wait(seconds: 3);
        Assert.Equal(RowState.SoldOut, RowOf("Deal3").State);

        Reopen(ShopTab.Id.Today);
        Assert.Equal(RowState.Open, RowOf("Deal3").State);
    }

    [Fact]
    public void A_click_that_comes_just_after_a_restock_does_not_buy_the_new_goods()
    {
        const string card = "FenceSlot0";
        Enter(ShopTab.Id.Furniture);
        var row = RowOf(card);
        var purse = Get<Wallet>().BalanceOf(row.Method);
        var (before, title) = (purse.Value, row.Card.Title);
        Play.Find(nameof(RandomFurniture)).Get<RandomFurniture>().RefillContents();
        // Waits until the card shows the new title, so that the tap falls right after the change,
        // when the player may still mean the old goods.
        Play.WaitUntil(() => row.Card.Title != title, "the new goods");
        Play.Buy(card);
        Assert.Equal(before, purse.Value);

        Play.Wait(seconds: .4);
        Play.Buy(card);
        // The row is the same object with new contents, so this is the price of the new goods.
        Assert.Equal(before - row.Price, purse.Value);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(7, false)]
    [InlineData(13, true)]
    public void Deals_keep_their_grades_and_levels(int level, bool ownsAll)
    {
        GameStates.SetLevel(Play.Application, level);
        var catalog = Get<FurnitureScriptableDictionary>();
        var furniture = Get<Furniture>();
        if (ownsAll)
            furniture.Give(Enum.GetValues<Furniture.Id>());
        // The fixed seed makes the 400 days the same in each run. One unique piece in four days
        // would give 100, and the range below allows 25 either way.
        var draw = new SpecialDealDraw(catalog, furniture, Get<User.LevelPersistence>(), new(), new Random(5));
        var days = Enumerable.Range(0, 400).Select(_ => draw.Draw().Select(catalog.Get).ToArray()).ToArray();

        Assert.InRange(days.Count(day => day[0].Grade == Grade.Unique), 75, 125);
        Assert.Equal(level < 13, days.Any(day => day[0].UnlockLevel > level));
        Assert.All(days, day =>
        {
            var candidates = catalog.GetFurnitureBoxKeyProbList(day[0].Grade, level + 2);
            // The first slot looks up to two levels ahead and prefers what the player lacks: it
            // holds an owned piece exactly when no candidate of its grade is still missing.
            Assert.Equal(candidates.All(piece => furniture.IsOwn(piece.Id)), furniture.IsOwn(day[0].Id));
            Assert.All((int[])[1, 7], slot => Assert.Equal(Grade.Rare, day[slot].Grade));
            Assert.All((int[])[1, 7], slot => Assert.NotEqual(day[slot - 1].Id, day[slot].Id));
            Assert.All((int[])[2, 3, 4, 5, 8], slot => Assert.Equal(Grade.Normal, day[slot].Grade));
            Assert.All((int[])[2, 3, 4, 5, 8], slot => Assert.InRange(day[slot].UnlockLevel, 1, level));
            // The end of the range is excluded, so slots 2 to 5 must differ from each other, while
            // slot 8 may repeat one of them.
            Assert.Equal(4, day[2..6].DistinctBy(piece => piece.Id).Count());
            Assert.All(day, piece => Assert.InRange(piece.UnlockLevel, 1, level + 2));
        });
    }

    [Fact]
    public void Several_missed_periods_restock_once_with_other_goods()
    {
        Enter(ShopTab.Id.Furniture);
        var first = Fences;
        Play.Buy("FenceSlot0");
        CutOff(TimeSpan.FromHours(3));
        var restocks = 0;
        // Subscribed after the restart, to reach the stream of the new game, and before Enter,
        // which is when the shop catches up. Three hours span several periods, yet just one
        // restock may be published.
        using var counting = Get<RestockSubject>().Stream.Subscribe(_ => restocks++);
        Enter(ShopTab.Id.Furniture);

        var second = Fences;
        Assert.Equal(1, restocks);
        Assert.Equal("0/8", RowOf("FenceSlot0").Card.Stock);
        Assert.Empty(first.Intersect(second));
        // Six different fences with a count of one show that the periods in between did not put
        // further goods on display.
        Assert.All(first.Concat(second), id => Assert.Equal(1, Get<Preferences>().Get($"{id}DisplayFenceCounter", 0)));

        Play.Buy("FenceSlot0");
        // Twenty minutes are less than a period, so the same fences must still be there.
        CutOff(TimeSpan.FromMinutes(20));
        Enter(ShopTab.Id.Furniture);
        Assert.Equal(second, Fences);
    }

    [Fact]
    public void A_video_restocks_in_a_window_of_either_shape()
    {
        Enter(ShopTab.Id.Furniture);
        foreach (var (width, height) in new[] { (1600, 900), (720, 1280) })
        {
            var former = Fences;
            Play.Stage.View.Resize(width, height);
            Play.Wait(seconds: .5);
            Play.Buy(nameof(RandomFurniture), "Refresh");
            Play.WatchAd();
            Assert.Empty(former.Intersect(Fences));
        }
        // The loop ends with the tall window, so this order from left to right is checked in that
        // shape.
        Assert.True(Play.Find("Restock/Row/TimeLeft").WorldPosition.X < Play.Find("Restock/Row/Refresh").WorldPosition.X);
    }

    [Fact]
    public void A_video_buys_the_goods_that_were_tapped_even_if_the_shop_restocks_meanwhile()
    {
        Enter(ShopTab.Id.Furniture);
        var tapped = Fences[2];
        var before = Get<Fence>().InventoryCountOf(tapped);
        Play.Buy("FenceSlot2");
        // The restock falls between the tap and the end of the video. The 12 fences must be of the
        // kind that was tapped, although the slot shows another by then.
        Play.Find(nameof(RandomFurniture)).Get<RandomFurniture>().RefillContents();
        Play.WatchAd();
        Assert.NotEqual(tapped, Fences[2]);
        Assert.Equal(before + 12, Get<Fence>().InventoryCountOf(tapped));
    }

    [Fact]
    public void A_pack_that_the_shop_has_replaced_during_its_question_counts_as_sold_out()
    {
        Enter(ShopTab.Id.Furniture);
        var pack = (ShopFurniturePack)RowOf("PackSlot0");
        var offered = pack.Id;
        Play.Buy("PackSlot0");
        Play.Wait(seconds: .4);
        Play.Find(nameof(RandomFurniture)).Get<RandomFurniture>().RefillContents();
        // The row stays while its pack changes. Agreeing now must buy neither the old pack nor the
        // new one, so the 120 clovers remain.
        Assert.NotEqual(offered, pack.Id);
        Play.Tap("RightOption/RightOption");
        AssertToast(Vesk.Localize.Language.Id.NoMoreLeft);
        Assert.Equal(120, Get<CloverPersistence>().Value);
    }

    [Fact]
    public void At_level_one_a_restock_only_refills_the_limits()
    {
        GameStates.SetLevel(Play.Application, 1);
        Enter(ShopTab.Id.Furniture);
        var first = Fences;
        Play.Buy("FenceSlot0");
        Play.Buy(nameof(RandomFurniture), "Refresh");
        Play.WatchAd();
        // The kinds stay as they were, and just the count of purchases goes back to zero.
        Assert.Equal(first, Fences);
        Assert.Equal("0/8", RowOf("FenceSlot0").Card.Stock);
    }

    [Fact]
    public void The_plainest_fence_is_never_the_one_for_a_video()
    {
        GameStates.SetLevel(Play.Application, 2);
        Enter(ShopTab.Id.Furniture);
        for (var i = 0; i < 60; i++)
        {
            Play.Find(nameof(RandomFurniture)).Get<RandomFurniture>().RefillContents();
            // Slot 2 is the one paid for by a video. Sixty refills give the random choice many
            // chances to break the rule.
            Assert.NotEqual(Fence.Id.WoodBasic, Fences[2]);
            Assert.Equal(3, Fences.Distinct().Count());
        }
    }

    [Fact]
    public void Damaged_offers_count_as_absent()
    {
        Enter(ShopTab.Id.Today);
        var preferences = Get<Preferences>();
        preferences.Set("ShopFurnitureSpecialDeal4", "no record");
        // This record can be read, but 99 is more than the three the row can hold, and the next
        // entry is a value of another type. Parsing alone is not enough, so range and type matter
        // too.
        preferences.Set("ShopFlyerCharge0", Util.SerializeObjToString(new ShopFlyerCharge.FlyerChargeSave { Rest = 99 }));
        preferences.Set("ShopCoinCloverCharge1", Util.SerializeObjToString(Tile.Id.Dirt));
        preferences.Set("lastShopFence0", Util.SerializeObjToString((Fence.Id)999));
        preferences.Set("lastShopFurniturePack0", "AAEAAAD/////");
        // Saved before the restart, so that the game has to read the damaged entries back.
        Get<ItemStores>().Save();
        CutOff();
        Enter(ShopTab.Id.Today);
        Assert.Equal(("0/3", "0/3"), (RowOf("FlyerForCoin").Card.Stock, RowOf("CloverForAds").Card.Stock));
        Assert.Equal(RowState.Open, RowOf("Deal4").State);
        Play.Tap("FurnitureTitle");
        Assert.Equal(Fence.Id.WoodBasic, Fences[0]);
    }
}
