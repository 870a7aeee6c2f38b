/*
 * Tests the reward boxes of the shop and the dialog that spins them: what a spin costs, when the
 * next one is allowed, what a box offers and how its slots survive storage. Opening a box starts a
 * free spin, and further spins go through the dialog's button, paid with an advertisement or a
 * skip. A won slot is no longer open, so the tests count open slots to follow a box. Finish waits
 * for a spin to end and comes before checks on its prize.
 */
using Player;
using Vesk.Persistence;
using RewardId = Brambleway.SlotRewardAdsDialog.RewardId;

namespace Brambleway.Tests;

public sealed class SpinTests : IDisposable
{
    private const string SpinButton = "SlotRewardAdsDialog/Container/Panel/Buttons/Answers/Spin";

    private readonly ScenePlayer play = new();

    private SlotRewardAdsDialog Dialog => play.Get<SlotRewardAdsDialog>();

    [Fact]
    public void One_spin_is_free_three_take_advertisements_and_the_next_day_refills()
    {
        play.Begin(GameState.TutorialsDone);
        play.OpenShopAt(ShopTab.Id.Today);
        var box = play.Get<ShopCloverBox>();
        var events = play.RecordEvents();
        // Summed before the first spin. One free spin and three paid ones empty the box, so the
        // balance, which is still 0 during the first spin, must end at exactly this total.
        var total = box.SlotRewards.Sum(slot => play.Get<SlotRewardTable>().AmountOf(slot.Id));
        play.Tap("ShopCloverBox/Buttons/Claim");
        play.Wait(seconds: 4);
        // Pressed in the middle of the spin: the dialog must stay, and the prize is not yet
        // credited.
        play.Stage.Input.PressBack();
        play.Step();
        Assert.True(Dialog.IsShowing);
        Assert.Equal(0, play.Get<CloverPersistence>().Value);
        Finish();

        play.Tap(SpinButton);
        // An aborted advertisement starts no spin and uses up no slot, so the loop still finds
        // three open.
        play.AbortAd();
        Assert.False(Dialog.IsSpinning);
        // Here left is the number of open slots before each paid spin. At 3 the button works at
        // once, as the free spin starts no cooldown; at 2 and 1 it is locked until the wait of 122
        // seconds has outlasted the cooldown.
        for (var left = 3; left > 0; left--)
        {
            Assert.Equal(left, box.SlotRewards.Count(slot => slot.IsOpen));
            Assert.Equal(left == 3, ((Button)play.Find(SpinButton)).IsInteractable);
            if (left < 3)
                play.Wait(seconds: 122);
            play.Tap(SpinButton);
            play.WatchAd();
            Finish();
        }
        Assert.Equal(total, play.Get<CloverPersistence>().Value);
        Assert.Equal(3, events.Count(logged => logged["item_id"] is "shop_clover_box"));

        play.Stage.Input.PressBack();
        play.Wait(seconds: .5);
        // An emptied box does not open again on the same day.
        play.Tap("ShopCloverBox/Buttons/Claim");
        Assert.False(Dialog.IsShowing);
        play.Get<Shop>().Close();
        play.Wait(seconds: 1);
        play.Calendar.Advance(TimeSpan.FromDays(1));
        play.OpenShopAt(ShopTab.Id.Today);
        Assert.All(box.SlotRewards, slot => Assert.True(slot.IsOpen));
    }

    [Fact]
    public void The_card_of_a_box_counts_down_to_its_next_spin()
    {
        play.Begin(GameState.TutorialsDone);
        play.OpenShopAt(ShopTab.Id.Today);
        play.Tap("ShopCloverBox/Buttons/Claim");
        Finish();
        play.Tap(SpinButton);
        play.WatchAd();
        Finish();
        play.Stage.Input.PressBack();
        play.Wait(seconds: .5);
        var button = (Button)play.Find("ShopCloverBox/Buttons/Claim");
        // Some seconds of the cooldown have passed by now, so any time from 1:00 to 1:59 is
        // accepted.
        Assert.Matches("^1:[0-5][0-9]$", button.Words);
        play.Wait(seconds: 122);
        Assert.Equal("<word=SpinAgain>", button.Words);
    }

    [Fact]
    public void A_click_beside_the_box_closes_it_once_the_player_has_seen_the_prize()
    {
        play.Begin(GameState.TutorialsDone);
        play.OpenShopAt(ShopTab.Id.Today);
        play.Tap("ShopCloverBox/Buttons/Claim");
        // Waiting for the start first makes sure that the next wait ends with a prize and not with
        // a dialog that has yet to begin.
        play.WaitUntil(() => Dialog.IsSpinning, "the start");
        play.WaitUntil(() => !Dialog.IsSpinning, "the prize");
        play.Wait(seconds: 1);
        // About one second after the prize a click beside the panel is ignored. The same click
        // more than three seconds after it closes the dialog.
        play.TapAt(new(270, 20));
        play.Wait(seconds: .3);
        Assert.True(Dialog.IsShowing);
        play.Wait(seconds: 2);
        play.TapAt(new(270, 20));
        play.Wait(seconds: .5);
        Assert.False(Dialog.IsShowing);
    }

    [Fact]
    public void A_spin_paid_with_the_last_skip_is_logged_as_skipped_and_starts_the_cooldown()
    {
        // The preferences are written before the game begins, so that it starts with a single
        // skip, stored under the current day.
        play.Application.Get<Preferences>().Set("NoAds", true);
        play.Application.Get<Preferences>().Set("NoAdsDailyRechargeStoredDay", play.Stage.Clocks.Now.Day);
        play.Application.Get<Preferences>().Set("NoAdsDaily", 1);
        play.Begin(GameState.TutorialsDone);
        var events = play.RecordEvents();
        play.Get<ShopCloverBox>().Open();
        Finish();
        // No advertisement is watched after this tap: the skip pays for the spin, which must still
        // lock the button afterwards.
        play.Tap(SpinButton);
        Finish();
        Assert.Equal("True", Assert.Single(events, sent => sent.Name == "purchase_ads")["is_daily_ads_skip"]);
        Assert.False(((Button)play.Find(SpinButton)).IsInteractable);
    }

    [Fact]
    public void Winning_furniture_grants_it_ends_the_boost_and_is_stored()
    {
        play.Begin(GameState.TutorialsDone);
        var box = play.Get<ShopRandomBox>();
        // The prize is random, so full boxes are opened one after another until furniture is won
        // and the boost flag is set. The refill before each spin means that the last box has
        // exactly one slot closed, the one that won.
        while (!Dialog.IsRewardedFirstTimeBoost)
        {
            box.RefillContents();
            box.Open();
            Finish();
            Dialog.Hide();
        }
        // Copied now, to be compared with the slots of the box that is fetched after the park has
        // opened again.
        var slots = box.SlotRewards.ToArray();
        var won = Assert.Single(slots, slot => !slot.IsOpen);
        Assert.True(play.Get<Furniture>().IsOwn(won.FurnitureId));

        play.OpenPark();
        Assert.Equal(slots, play.Get<ShopRandomBox>().SlotRewards);
        Assert.True(play.Get<RandomBoxes>().ExistRefilledList(won.FurnitureId));
    }

    /// <summary>Half of the pieces of each grade are owned, and have a quarter of the weight of the others.</summary>
    [Fact]
    public void A_picnic_box_mostly_offers_what_the_player_lacks()
    {
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        GameStates.SetLevel(play.Application, 13);
        play.OpenPark();
        var catalog = play.Get<FurnitureScriptableDictionary>();
        var pieces = catalog.GetPicnicBoxList(play.Get<User.LevelPersistence>().Value);
        // The halves are rounded up, so a grade of five pieces has three owned and a grade with a
        // single piece has that one owned.
        var owned = pieces.GroupBy(id => catalog.Get(id).Grade).SelectMany(grade => grade.Take((grade.Count() + 1) / 2)).ToArray();
        play.Get<Furniture>().Give(owned);
        var box = play.Get<ShopRandomBox>();
        var offers = Enumerable.Range(0, 400).Count(_ =>
        {
            box.RefillContents();
            return owned.Contains(box.SlotRewards.Single(slot => slot.Id == RewardId.Furniture).FurnitureId);
        });
        // With equal halves and a quarter of the weight, owned pieces take .25 / 1.25, or a fifth,
        // of the draws: about 80 of 400. Rounding up raises this a little, and the range leaves
        // room for chance, but it excludes the 200 or so that equal weights would give.
        Assert.InRange(offers, 40, 130);
    }

    [Theory]
    [InlineData("")]
    [InlineData("not a record")]
    [InlineData("AAAA")]
    public void A_damaged_slot_refills_the_box(string text)
    {
        play.Begin(GameState.TutorialsDone);
        // Stored before the park opens, since the box has to meet the damaged text when it loads.
        // All slots open with one piece of furniture among them is the sign of a fresh box.
        play.Get<Preferences>().Set("ShopRandomBoxSlotRewardSaves2", text);
        play.OpenPark();
        Assert.All(play.Get<ShopRandomBox>().SlotRewards, slot => Assert.True(slot.IsOpen));
        Assert.Single(play.Get<ShopRandomBox>().SlotRewards, slot => slot.Id == RewardId.Furniture);
    }

    [Theory]
    [InlineData(-99, 1)]
    [InlineData(0, 9999)]
    public void A_slot_out_of_range_refills_the_box(int reward, int piece)
    {
        play.Begin(GameState.TutorialsDone);
        // A cast from int to an enum is not checked, so the record can carry values that no member
        // has. It is well formed otherwise, which sets this case apart from damaged text.
        var record = new ShopRandomBox.SlotRewardSave { id = (RewardId)reward, furnitureId = (Furniture.Id)piece };
        play.Get<Preferences>().Set("ShopRandomBoxSlotRewardSaves2", Vesk.Util.Util.SerializeObjToString(record));
        play.OpenPark();
        Assert.All(play.Get<ShopRandomBox>().SlotRewards, slot => Assert.True(slot.IsOpen));
    }

    [Fact]
    public void The_costume_box_offers_owned_costumes_only_when_there_is_no_other()
    {
        play.Begin(GameState.TutorialsDone);
        var box = play.Get<CostumeShopRandomBox>();
        var costumes = play.Get<Costume>();
        var count = play.Get<CostumeScriptableDictionary>().GetCostumeBoxList(3).Count;
        // Runs one round more than there are costumes. Granting the offered one makes it owned, so
        // with three costumes rounds 0 to 2 must offer a new one and round 3 has nothing but owned
        // ones left.
        for (var i = 0; i <= count; i++)
        {
            box.RefillContents();
            var slot = Assert.Single(box.SlotRewards, slot => slot.Id == RewardId.Costume);
            Assert.Equal(i == count, costumes.IsOwn(slot.CostumeId));
            play.Get<SlotRewardTable>().Grant(slot);
        }
    }

    [Fact]
    public void The_costume_box_replaces_a_costume_that_was_bought_since_the_refill()
    {
        play.Begin(GameState.TutorialsDone);
        var box = play.Get<CostumeShopRandomBox>();
        var costumes = play.Get<Costume>();
        // The costume becomes owned while its slot is still open, so opening the box must put
        // another in its place. The slots are checked before Finish, because the spin then closes
        // one.
        costumes.SetOwn(CostumeInBox());
        box.Open();
        Assert.False(costumes.IsOwn(CostumeInBox()));
        Assert.All(box.SlotRewards, slot => Assert.True(slot.IsOpen));

        Finish();
        for (var left = 3; left > 0; left--)
        {
            play.Wait(seconds: 122);
            play.Tap(SpinButton);
            play.WatchAd();
            Finish();
        }
        Dialog.Hide();
        // Now the box is used up, and a costume that is owned must not cause a refill: the slots
        // stay closed.
        costumes.SetOwn(CostumeInBox());
        box.Open();
        Assert.All(box.SlotRewards, slot => Assert.False(slot.IsOpen));

        Costume.Id CostumeInBox() => Assert.Single(box.SlotRewards, slot => slot.Id == RewardId.Costume).CostumeId;
    }

    [Fact]
    public void Fur_balls_are_not_drawn_while_they_do_not_fit()
    {
        play.Begin(GameState.TutorialsDone);
        var furBalls = play.Get<FurBallPersistence>();
        // Leaves room for a single fur ball, less than the prize. The free spin and two paid ones
        // therefore take the other three slots, and the fur balls remain.
        furBalls.Value = furBalls.GetMax() - 1;
        var box = play.Get<CostumeShopRandomBox>();
        box.Open();
        Finish();
        for (var left = 3; left > 1; left--)
        {
            play.Wait(seconds: 122);
            play.Tap(SpinButton);
            play.WatchAd();
            Finish();
        }
        Assert.Equal(RewardId.Furball, Assert.Single(box.SlotRewards, slot => slot.IsOpen).Id);

        // No advertisement for nothing.
        play.Wait(seconds: 122);
        play.Tap(SpinButton);
        play.Wait(seconds: 1);
        Assert.False(Dialog.IsSpinning);
        Assert.Equal(furBalls.GetMax() - 1, furBalls.Value);

        // The room at the click counts, also if a pet loses fur during the advertisement.
        furBalls.Value = furBalls.GetMax() - play.Get<SlotRewardTable>().AmountOf(RewardId.Furball);
        play.Tap(SpinButton);
        play.Get<Pet>().SetFurball(play.Application.GivePet(BreedScriptableDictionary.Key.Goldie).InstanceId, 1);
        play.WatchAd();
        Finish();
        Assert.Equal(furBalls.GetMax(), furBalls.Value);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Call it after a spin has been triggered. The extra 1.5 seconds give the dialog time to
    /// settle before the next tap or check.
    /// </summary>
    private void Finish()
    {
        play.WaitUntil(() => !Dialog.IsSpinning, "the spin");
        play.Wait(seconds: 1.5);
    }
}
