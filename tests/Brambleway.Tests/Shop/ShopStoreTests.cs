/*
 * Buys, restores and cancels shop products in a simulated game and checks what the player sees on
 * the cards and what the game stores. A test starts from the state that the base class prepares,
 * opens a tab, and then acts through Play as the player would, mostly by way of BuyInStore, which
 * pays for a card and waits. Restore grants a product without a payment, which lets a test deliver
 * it a second time or skip the store. After CutOff the test continues in a new game, so services
 * and cards have to be looked up again.
 */
using Player;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway.Tests;

public sealed class ShopStoreTests : ShopVisit
{
    /// <summary>
    /// Resolved anew on every access, so that after CutOff it belongs to the restarted game. A
    /// cached instance would go on counting in the earlier one.
    /// </summary>
    private Furniture Furniture => Get<Furniture>();

    [Fact]
    public void Gold_after_silver_gives_a_second_bench_and_closes_silver()
    {
        Enter(ShopTab.Id.Offer);
        // The count is taken before the purchases and compared as a difference, so the test does
        // not depend on what the prepared state holds: silver and gold together must add two
        // benches.
        var benches = Furniture.InventoryCountOf(Furniture.Id.ParasolBench);
        BuyInStore("SilverMembershipProduct");
        BuyInStore("GoldMembershipProduct");
        // Owned and sealed are separate facts. Silver stays owned after gold is bought, but the
        // seal moves to gold, the membership that now applies, while diamond can still be bought.
        Assert.Equal((RowState.Owned, false), (RowOf("SilverMembershipProduct").State, RowOf("SilverMembershipProduct").Card.Seal.Active));
        Assert.True(RowOf("GoldMembershipProduct").Card.Seal.Active);
        Assert.Equal(RowState.Open, RowOf("DiamondMembershipProduct").State);
        Assert.Equal("20% Off", ((Engine.Label)Play.Find("AppliedMembership/Text")).Text);

        // From here the checks read a game started from the files alone, so they fail if the
        // membership or the benches had not yet been stored.
        CutOff();
        Assert.Equal(.2f, Get<Membership>().DiscountRate);
        Assert.Equal(benches + 2, Furniture.InventoryCountOf(Furniture.Id.ParasolBench));
    }

    [Fact]
    public void The_discount_stands_above_the_goods_that_it_makes_cheaper()
    {
        Enter(ShopTab.Id.Furniture);
        Assert.Empty(Discounts());
        Get<StoreGoods>().Restore(IAP.Id.GoldMembership);
        // The page is opened again before the second look, so the remarks are read as a new visit
        // shows them.
        Reopen(ShopTab.Id.Furniture);
        Assert.Equal(Enumerable.Repeat("20% Off", 4), Discounts());

        // Remarks with empty text are filtered out, which is why the first call may expect nothing
        // even if the labels exist. The tab is searched again at each call.
        IEnumerable<string> Discounts() =>
            Play.Find("ShopFurnitureTab").GetBelow<DiscountRemark>().Select(remark => ((Engine.Label)remark.Object).Text)
                .Where(words => words != "");
    }

    [Fact]
    public void A_restored_membership_gives_only_the_missing_furniture()
    {
        // The bed is given first, so that the restore meets one piece the player has and must not
        // add to it. The hot tub covers the piece that has to be delivered.
        Furniture.Give(Furniture.Id.PatioBed);
        var beds = Furniture.InventoryCountOf(Furniture.Id.PatioBed);
        Get<StoreGoods>().Restore(IAP.Id.DiamondMembership);
        Assert.Equal(beds, Furniture.InventoryCountOf(Furniture.Id.PatioBed));
        Assert.True(Furniture.IsOwn(Furniture.Id.HotTub));
        Assert.Equal(Membership.Id.Diamond, Get<Membership>().Applied);
    }

    [Fact]
    public void The_combo_gives_its_parts_and_its_clovers_once()
    {
        // Opens the park and not the shop, because this test enters the shop through the promotion
        // button.
        Play.OpenPark();
        Play.Tap(nameof(ComboPackagePromotionButton));
        Play.Wait(seconds: 1);
        Assert.True(HasMotion());
        BuyInStore("ComboProduct");
        Assert.False(HasMotion());
        Assert.All(
            (string[])["Combo", "SkipAdsDaily", "ProPartTimer", "FishBowl", "MySock"],
            product => Assert.Equal(RowState.Owned, RowOf($"{product}Product").State));
        // The purchase has already delivered the combo, so this restore is a second delivery of
        // the same product. The exact balance of 720 fails if the clovers are added twice.
        Get<StoreGoods>().Restore(IAP.Id.Combo);
        Assert.Equal(720, Get<CloverPersistence>().Value);
        Assert.Equal(12, Get<OfflinePartTimer>().WorkHours);
        var partTimer = RowOf("PartTimerUpgrade").Card;
        // With the part-timer from the combo, the upgrade card swaps its facts for the "At work"
        // mark. It can still be tapped, and answers with a toast.
        Assert.Null(partTimer.FindActive("Facts"));
        Assert.Equal("At work", ((Engine.Label)partTimer.FindActive("OwnedMark")!.Find("Words")).Words);
        Play.Buy("PartTimerUpgrade");
        AssertToast(Language.Id.AlreayPurchaseInAppPartTimer);
        Shop.Close();
        Play.Wait(seconds: 1);
        Assert.Null(Play.Stage.Find(nameof(ComboPackagePromotionButton)));

        // Samples the sock's rotation and the puppet's motion .2 seconds apart. The inner
        // assertion demands that both changed or both stood still, so the one returned value
        // speaks for the two: a turning sock beside a still puppet fails here and does not return
        // true.
        bool HasMotion()
        {
            var combo = Play.Find("ComboProduct");
            var (sock, panda) = (combo.GetBelow<Swinging>().Last().Object, combo.GetBelow<LivePuppet>().Single());
            var before = (sock.Rotation, panda.Motion);
            Play.Wait(seconds: .2);
            Assert.Equal(sock.Rotation == before.Rotation, panda.Motion == before.Motion);
            return sock.Rotation != before.Rotation;
        }
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1600, 900)]
    public void The_bought_combo_is_at_the_end_of_the_page_when_the_player_comes_back(int width, int height)
    {
        Enter(ShopTab.Id.Offer);
        Play.Stage.View.Resize(width, height);
        BuyInStore("ComboProduct");
        var (page, combo) = ((Engine.Element)Play.Find("ShopOfferTab/Spread"), (Engine.Element)Play.Find("ShopOfferTab/Spread/Combo"));
        // Right after the purchase the combo keeps its place at the top of the page. It moves to
        // the bottom when the tab is opened again, so the order of these two checks matters.
        Assert.Equal(page.WorldArea.Top, combo.WorldArea.Top, precision: 3);

        Reopen(ShopTab.Id.Offer);
        Assert.Equal(page.WorldArea.Bottom, combo.WorldArea.Bottom, precision: 3);
        Assert.Equal(RowState.Owned, RowOf("ComboProduct").State);
    }

    [Fact]
    public void A_part_bought_alone_withdraws_the_combo_and_a_cancelled_purchase_gives_nothing()
    {
        Enter(ShopTab.Id.Offer);
        Play.Buy("FishBowlProduct");
        // Cancelling must leave the row open, so that the same product can be bought in the second
        // attempt.
        Play.CancelInStore();
        Assert.Equal(RowState.Open, RowOf("FishBowlProduct").State);
        Play.Wait(seconds: 3);
        BuyInStore("FishBowlProduct");
        Assert.Null(Play.Stage.Find("ComboProduct"));

        // The combo must also stay away in a restarted game, where its absence can come only from
        // stored data. Restoring it then brings the row back as owned.
        CutOff();
        Enter(ShopTab.Id.Offer);
        Assert.Null(Play.Stage.Find("ComboProduct"));
        Get<StoreGoods>().Restore(IAP.Id.Combo);
        Assert.Equal(RowState.Owned, RowOf("ComboProduct").State);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1600, 900)]
    public void What_is_bought_stays_in_place_when_the_combo_leaves_the_list_above(int width, int height)
    {
        Play.Stage.View.Resize(width, height);
        Enter(ShopTab.Id.Offer);
        // Uses the two steps of Play and not this class's BuyInStore, because the position has to
        // be measured between them, while the combo still stands above the fish bowl. Once it
        // leaves, the list gets shorter and the row would move up unless the scroll position makes
        // up for it.
        Play.Buy("FishBowlProduct");
        var place = Play.Find("FishBowlProduct").WorldPosition;
        Play.BuyInStore();
        Play.Wait(seconds: 1);
        Assert.Null(Play.Stage.Find("ComboProduct"));
        Assert.Equal(place.Y, Play.Find("FishBowlProduct").WorldPosition.Y, tolerance: .1f);
    }

    [Fact]
    public void Without_the_combo_the_first_offer_that_the_player_lacks_is_featured()
    {
        Enter(ShopTab.Id.Offer);
        // Nothing is featured while the combo is on offer. Buying the fish bowl withdraws it, and
        // the feature then passes to the next offer not yet owned.
        Assert.Empty(Featured());
        BuyInStore("FishBowlProduct");
        Assert.Equal(["SkipAdsDailyProduct"], Featured());
        BuyInStore("SkipAdsDailyProduct");
        Assert.Equal(["ProPartTimerProduct"], Featured());

        IEnumerable<string> Featured() =>
            Play.Find("ShopOfferTab").GetBelow<ShopRow>().Where(row => row.Card.IsFeatured).Select(row => row.Card.Name);
    }

    [Fact]
    public void The_purse_and_the_checkout_show_how_much_pocket_money_is_left()
    {
        Enter(ShopTab.Id.Offer);
        var purse = (Purse)Play.Find("ShopPocketMoneyView");
        // With 8 in the purse, the pack that needs 10 is out of reach and the smaller one is not.
        // The smaller one takes 5, leaving 3, so afterwards it is unaffordable as well.
        Assert.Equal(8, purse.Amount);
        Assert.Equal((true, false), (Play.ButtonOf("Clover1300Pack").IsUnaffordable, Play.ButtonOf("Clover600Pack").IsUnaffordable));
        // An unaffordable button still opens the store, where the sheet states the amount that is
        // missing.
        Play.Buy("Clover1300Pack");
        Play.WaitUntil(() => Play.Stage.Find("StoreSheet") != null, "the store");
        Assert.Equal("You have 8, you need 10.", ((Engine.Label)Play.Find("StoreSheet").Find("Container/Panel/PocketMoney/Words/Name")).Text);
        Play.CancelInStore();

        Play.Buy("Clover600Pack");
        Play.TapInStore("Buy");
        Play.Wait(seconds: 1);
        Assert.Equal(3, purse.Amount);
        Assert.True(Play.ButtonOf("Clover600Pack").IsUnaffordable);

        Play.Tap("ReturnsTitle");
        Assert.True(purse.IsActive);
        Play.Tap("FurnitureTitle");
        Assert.False(purse.IsActive);
    }

    [Theory]
    [InlineData(ShopTab.Id.Offer, PaymentMethod.Clover, 1300)]
    [InlineData(ShopTab.Id.Returns, PaymentMethod.ChristmasCandy, 5280)]
    [InlineData(ShopTab.Id.Returns, PaymentMethod.BestFriendCoupon, 80)]
    public void A_store_pack_gives_the_amount_on_its_card(ShopTab.Id tab, PaymentMethod currency, int amount)
    {
        Enter(tab);
        var before = Get<Wallet>().BalanceOf(currency).Value;
        // The card's name is put together from the enum name and the amount, such as
        // Clover1300Pack, so renaming a currency or a card breaks the lookup.
        BuyInStore($"{currency}{amount}Pack");
        CutOff();
        Assert.Equal(before + amount, Get<Wallet>().BalanceOf(currency).Value);
    }

    /// <summary>
    /// The card must be on the open tab. The second at the end lets the delivery and the page
    /// settle before a test reads the rows.
    /// </summary>
    private void BuyInStore(string card)
    {
        Play.Buy(card);
        Play.BuyInStore();
        Play.Wait(seconds: 1);
    }
}
