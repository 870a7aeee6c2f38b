/*
 * Checks that a purchase in the local store grants its goods once, through failures, kills,
 * damaged files and restores. A purchaser's RequestIAP opens the store, BuyInStore pays, and the
 * Rewarded callback grants the goods. KillAndStartAgain puts a new game into Play that knows only
 * the files on disk, and its Start delivers what was paid but not yet received. Components of the
 * old game are gone by then, so the tests fetch them anew through Get.
 */
using Engine;
using Player;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class PurchaseTests : ServiceTest
{
    public PurchaseTests() => Play.Begin(GameState.TutorialsDone);

    private int Clovers => Get<CloverPersistence>().Value;

    /// <summary>
    /// The component is there all the time, and only its active container tells that the screen is
    /// blocked.
    /// </summary>
    private bool IsLoading => Get<LoadingDog>().Object.FindActive("Container") != null;

    /// <summary>
    /// An unreachable store already fails the request and has its own toast. The other three
    /// reasons end a purchase and share one.
    /// </summary>
    [Theory]
    [InlineData("cancelled", Language.Id.PurchaseFail)]
    [InlineData("failed", Language.Id.PurchaseFail)]
    [InlineData("withdrawn", Language.Id.PurchaseFail)]
    [InlineData("offline", Language.Id.RequestPurchaseFail)]
    public void A_purchase_that_does_not_happen_grants_nothing_and_frees_the_screen(string reason, Language.Id toast)
    {
        var store = Get<LocalStore>();
        store.Mode = reason == "failed" ? StandInMode.Fails : StandInMode.Works;
        store.IsReachable = reason != "offline";
        // This has to be the product that NoAdsPurchaser requests, or the purchase would not fail
        // for this reason.
        if (reason == "withdrawn")
            store.Withdrawn.Add("skipadsdaily");
        Add(new NoAdsPurchaser()).RequestIAP();
        if (reason == "cancelled")
            Play.CancelInStore();
        Play.Step(3);
        Assert.False(Get<Ads>().IsPurchaseNoAds());
        Assert.False(IsLoading);
        Assert.True(Shows(toast));
    }

    [Theory]
    [InlineData(StandInMode.Silent)]
    [InlineData(StandInMode.Works)]
    public void A_paid_pack_is_delivered_once_whether_the_game_is_killed_before_or_after_the_grant(StandInMode afterPaying)
    {
        Add(new IAPPurchaser(IAP.Id.Clover600) { Rewarded = () => Get<CloverPersistence>().AddValue(600) }).RequestIAP();
        // Saves the state before the payment. Clovers found after the kill therefore come from the
        // purchase and not from an earlier balance.
        Get<ItemStores>().Save();
        Play.Step(2);
        Assert.True(IsLoading);
        // The mode changes only once the store is open, so the request itself succeeds. With
        // Silent no answer comes before the kill and the next start has to grant, while with Works
        // the grant can come first.
        Get<LocalStore>().Mode = afterPaying;
        Play.BuyInStore();
        // The first start must show the 600 clovers, and the second must not add them again, which
        // would make 1200.
        for (var start = 0; start < 2; start++)
        {
            KillAndStartAgain();
            Play.Start();
            Play.Step(3);
            Assert.Equal(600, Clovers);
        }
    }

    [Fact]
    public void A_pack_that_could_not_be_saved_is_delivered_by_the_next_start()
    {
        using var errors = new ExpectedErrors("is not saved");
        Add(new IAPPurchaser(IAP.Id.Clover600) { Rewarded = () => Get<CloverPersistence>().AddValue(600) }).RequestIAP();
        Get<ItemStores>().Save();
        Play.Step(2);
        // A directory under the name of the new preferences file makes writing fail, so the
        // clovers are granted in memory but do not reach the disk.
        var obstacle = Directory.CreateDirectory(Path.Combine(Play.DataFolder, "preferences.json.new"));
        Play.BuyInStore();
        // Asking again in the same game must not repeat the grant, although it is not saved yet.
        Get<IAP>().RequestUndelivered();
        Play.Step(2);
        Assert.Equal(600, Clovers);
        obstacle.Delete();
        // The copied files still lack the clovers. Had the purchase been closed despite the failed
        // save, this start would show 0.
        KillAndStartAgain();
        Play.Start();
        Play.Step(3);
        Assert.Equal(600, Clovers);
    }

    [Fact]
    public void A_paid_pack_is_delivered_once_although_its_confirmation_cannot_be_written()
    {
        using var errors = new ExpectedErrors("is not saved");
        Add(new IAPPurchaser(IAP.Id.Clover600) { Rewarded = Receive }).RequestIAP();
        Play.BuyInStore();
        Get<IAP>().RequestUndelivered();
        Play.Wait(seconds: 16);
        // The balance is checked before each kill and once more at the end, so a second delivery
        // would be noticed in any of the three games.
        for (var start = 0; start < 2; start++)
        {
            Assert.Equal(600, Clovers);
            KillAndStartAgain();
            Play.Start();
            Play.Wait(seconds: 16);
        }
        Assert.Equal(600, Clovers);
        // The marks of granted purchases are only needed until the confirmation is written, so
        // none may be left behind.
        Assert.DoesNotContain(Get<Preferences>().Keys, key => key.StartsWith("IAPGranted", StringComparison.Ordinal));

        void Receive()
        {
            Get<CloverPersistence>().AddValue(600);
            // The obstacle appears during the grant, so only writes of the receipts after the
            // clovers were added fail. KillAndStartAgain copies files but no directories, which
            // leaves the next game free to write.
            Directory.CreateDirectory(Path.Combine(Play.DataFolder, "receipts.json.new"));
        }
    }

    /// <summary>At level 1 on the first day there are two units of money.</summary>
    [Fact]
    public void Pocket_money_buys_a_small_pack_and_grows_with_days_and_levels()
    {
        var purchaser = Add(new IAPPurchaser(IAP.Id.SilverMembership) { Rewarded = () => Get<StoreGoods>().Grant(IAP.Id.SilverMembership) });
        TryToBuy("2");
        Assert.True(Shows(Language.Id.PurchaseFail));
        Assert.Equal(Membership.Id.Empty, Get<Membership>().Applied);
        Assert.Equal(2, Get<LocalStore>().Balance);

        // One level and two days raise the money from 2 to 5, which is enough for the membership.
        Get<User.LevelPersistence>().AddValue(1);
        PlayOnAnotherDay();
        PlayOnAnotherDay();
        TryToBuy("5");
        Assert.Equal(Membership.Id.Silver, Get<Membership>().Applied);

        KillAndStartAgain();
        Play.Start();
        Play.Step(3);
        // The new game finds 2 of the 5 units left, so the money spent is remembered across a kill
        // and is not handed out again.
        Assert.Equal(2, Get<LocalStore>().Balance);

        void PlayOnAnotherDay()
        {
            // The calendar only moves the date. The second of play afterwards lets the game take
            // notice of it.
            Play.Calendar.Advance(TimeSpan.FromDays(1));
            Play.Wait(seconds: 1);
        }

        // Both attempts use the same purchaser, so a purchase that failed must leave it able to
        // ask again.
        void TryToBuy(string balance)
        {
            purchaser.RequestIAP();
            Play.WaitUntil(() => Play.Stage.Find("StoreSheet") != null, "the store");
            Assert.Equal(balance, ((Label)Play.Find("StoreSheet").Find("Container/Panel/PocketMoney/Balance/Amount")).Text);
            Play.TapInStore("Buy");
            Play.Step(3);
        }
    }

    [Fact]
    public void A_pack_is_delivered_once_when_a_late_store_is_also_asked_for_undelivered_purchases()
    {
        Add(new IAPPurchaser(IAP.Id.Clover600) { Rewarded = () => Get<CloverPersistence>().AddValue(600) }).RequestIAP();
        Play.Step(2);
        // With the delay, the request for undelivered purchases is still open when the payment
        // arrives. The same pack can then come by two ways, and the wait of two seconds outlasts
        // both.
        Get<LocalStore>().Delay = 1;
        Get<IAP>().RequestUndelivered();
        Play.BuyInStore();
        Play.Wait(seconds: 2);
        Assert.Equal(600, Clovers);
        Assert.False(IsLoading);
    }

    [Theory]
    [InlineData(StandInMode.Silent)]
    [InlineData(StandInMode.Works)]
    public void A_paid_pack_is_delivered_once_although_the_receipt_file_is_damaged(StandInMode afterPaying)
    {
        // The first pack is delivered in full, while the second may still lack its answer at the
        // kill. With the receipts unreadable, both must still count once, 2 x 600 = 1200.
        Buy(StandInMode.Works);
        Buy(afterPaying);
        File.WriteAllText(Path.Combine(Play.DataFolder, "receipts.json"), "[{");
        using var errors = new ExpectedErrors("cannot be read");
        KillAndStartAgain();
        Play.Start();
        Play.Step(3);
        Assert.Equal(1200, Clovers);

        void Buy(StandInMode mode)
        {
            var purchaser = Add(new IAPPurchaser(IAP.Id.Clover600) { Rewarded = () => Get<CloverPersistence>().AddValue(600) });
            purchaser.RequestIAP();
            Get<ItemStores>().Save();
            Play.Step(2);
            Get<LocalStore>().Mode = mode;
            Play.BuyInStore();
            // Without its purchaser the first purchase can no longer react to the second one, so
            // each pack has one Rewarded callback of its own.
            purchaser.Object.Destroy();
        }
    }

    [Fact]
    public void Restoring_twice_gives_the_combos_clovers_and_a_memberships_gifts_once()
    {
        Get<Furniture>().Create(Furniture.Id.ParasolBench);
        foreach (var product in (IAP.Id[])[IAP.Id.Combo, IAP.Id.GoldMembership, IAP.Id.Clover100])
        {
            // Bought for a park that is lost: the purchaser grants nothing.
            var purchaser = Add(new IAPPurchaser(product));
            purchaser.RequestIAP();
            Play.BuyInStore();
            purchaser.Object.Destroy();
        }
        Restore();
        Restore();
        // Two restores leave 600, not 1200, and the pack of 100 clovers bought above adds nothing.
        Assert.Equal(600, Clovers);
        Assert.True(Get<Ads>().IsPurchaseNoAds());
        Assert.True(Get<Deco.Persistence>().IsOwn(Deco.Id.MySock));
        // Sorting makes the check independent of the order of the gifts. Two of them lie in the
        // inventory once and the third not at all, even after the second restore.
        Assert.Equal([1, 1, 0], Membership.GiftsOf(Membership.Id.Diamond).Select(Get<Furniture>().InventoryCountOf).OrderDescending());
        Assert.True(Shows(Language.Id.RestoreComplete));

        Get<LocalStore>().Mode = StandInMode.Fails;
        Restore();
        Assert.True(Shows(Language.Id.RestoreFail));
    }

    [Fact]
    public void What_was_bought_after_a_cloud_save_stays_when_that_save_is_loaded()
    {
        // The save is built before the purchase and knows nothing of it. Loading it must not take
        // the membership away, and the second start must not add another bed.
        var saved = Get<CloudRecorder>().Build();
        Add(new IAPPurchaser(IAP.Id.GoldMembership) { Rewarded = () => Get<StoreGoods>().Grant(IAP.Id.GoldMembership) }).RequestIAP();
        Play.BuyInStore();
        Assert.True(Get<CloudRecorder>().BeginRestore(saved));
        for (var start = 0; start < 2; start++)
        {
            KillAndStartAgain();
            Play.Start();
            Play.Step(3);
            Assert.Equal(Membership.Id.Gold, Get<Membership>().Applied);
            Assert.Equal(1, Get<Furniture>().InventoryCountOf(Furniture.Id.PatioBed));
        }
    }

    [Fact]
    public void Buying_the_skips_in_an_ad_dialog_grants_its_reward_once()
    {
        var answers = new List<bool>();
        Play.Stage.Scenes[^1].Container.Make<SingleRewardAdsOptionDialog>().Show(new("Now?"), answers.Add, AdsPlacement.Buff);
        Play.Wait(seconds: .5);
        const string buy = "SingleOptionDialog/Container/Panel/Footer/NoAdsSuggestion";
        Assert.Equal("5", ((Label)Play.Find($"{buy}/Offer/Price")).Text);
        Play.Tap(buy);
        Play.BuyInStore();
        // Buying the skips answers the dialog just as a watched advertisement would. Restoring the
        // same purchase later must not answer it again.
        Assert.Equal([true], answers);
        Assert.False(Play.Find(buy).IsActive);

        Get<SingleOptionDialog>().Hide();
        Restore();
        Assert.Equal([true], answers);
    }

    [Fact]
    public void The_store_offers_every_product() =>
        Assert.DoesNotContain(Enum.GetValues<IAP.Id>(), id => Get<IAP>().GetLocalPriceText(id, Play.Stage.Typefaces) == "");

    /// <summary>
    /// In the last row the local text has a character that the fonts lack, so the price is built
    /// from the currency code and the amount, which gives "KRW 1200" without the comma.
    /// </summary>
    [Theory]
    [InlineData("$1200", "$ 1200")]
    [InlineData("$1,200", "$1,200")]
    [InlineData("\u07FF1,200", "KRW 1200")]
    public void Prices_are_written_with_the_letters_that_the_fonts_have(string local, string shown) =>
        Assert.Equal(shown, IAP.FormatPrice(new("id", 1200, local, "KRW"), Play.Stage.Typefaces));

    /// <summary>
    /// Goes through the settings as a player would. The steps after the tap let the store's answer
    /// arrive, so callers can check the result at once.
    /// </summary>
    private void Restore()
    {
        Get<SettingsDialog>().Show();
        Play.Wait(seconds: .5);
        Play.Tap("SettingsDialog/Container/Panel/Links/Row/Restore");
        Play.Step(3);
    }
}
