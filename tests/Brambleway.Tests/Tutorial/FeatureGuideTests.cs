/*
 * Plays the game through its interface to check how the feature guide stores, shows and pays its
 * tasks. A test usually begins at a chosen feature, completes it with DoneCurrentFeatureTask
 * instead of real play, and claims the reward in the dialog. The guide then moves on to the next
 * feature, from the welcome list into the repeat list. Waits stand between the steps because
 * rewards, toasts and the finger take game time, so the order of taps and waits is part of what is
 * tested.
 */
using Engine;
using Player;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.UI;
using Id = Vesk.Tutorial.FeatureGuide.Feature.Id;
using Sequence = Vesk.Tutorial.FeatureGuide.Sequence;

namespace Brambleway.Tests;

/// <summary>The guide's lists, its button and its rewards.</summary>
public sealed class FeatureGuideTests : GuideTest
{
    private FeatureGuideDialog Dialog => Play.Get<FeatureGuideDialog>();

    private FeatureGuideButton Button => Play.Get<FeatureGuideButton>();

    private string Title => ((DialogBody)Play.Find("FeatureGuideDialog/Container")).Title;

    /// <summary>
    /// In the repeat names the amount is the digit before Repeat, as in GetNewFurniture5Repeat12,
    /// which needs 5. Feature 28 has a 1 in its name and still yields -1. The number after Repeat
    /// doesn't follow from the last digits of the id either: 1021 is Repeat12.
    /// </summary>
    [Theory]
    [InlineData(28, "SellIceCream1AfterBuyDeco", -1)]
    [InlineData(1003, "GetNewFurniture3Repeat3", 3)]
    [InlineData(1021, "GetNewFurniture5Repeat12", 5)]
    [InlineData(1104, "SellIceCream6Repeat1", 6)]
    [InlineData(1137, "SellIceCream7Repeat29", 7)]
    [InlineData(2037, "OpenCloverBox1Repeat37", 1)]
    public void Counts_are_stored_under_the_name_of_their_feature(int id, string name, int amount) => Assert.Equal(
        ($"FeatureGuideFeatureDoneTaskAmount{name}", amount), (FeatureGuide.KeyOf((Id)id), FeatureGuide.GetTaskAmount((Id)id)));

    [Fact]
    public void The_repeat_list_cycles_through_the_families()
    {
        var list = GuideTasks.BuildRepeat(startTitleIndex: 32);

        // Eleven families take turns, so the twelfth entry, 1002, is the second task of the first
        // family.
        Assert.Equal([1001, 1701, 1801, 1101, 1201, 1901, 1501, 2001, 1401, 1601, 1301, 1002], list[..12].Select(task => (int)task.Key));
        Assert.Equal((1327, 328), ((int)list[^1].Key, list[^1].TitleIndex));
        // 31 welcome tasks and 11 families of 37 make 438 keys. Two features that shared a key
        // would overwrite each other's progress, and would lower this count.
        Assert.Equal(31 + 11 * 37, GuideTasks.AllIds.Select(FeatureGuide.KeyOf).Distinct().Count());
    }

    [Fact]
    public void An_unknown_stored_task_is_refused_and_the_park_opens()
    {
        using var errors = new ExpectedErrors("There is no feature id");
        // The id has to be stored before Begin, since the guide picks up its saved feature when
        // the game starts.
        Get<Preferences>().Set("FeatureGuideSavedCurrentFeatureId", 1337);
        Play.Begin(GameState.TutorialsDone);

        Assert.False(Guide.IsInFeatureProgress());
        Assert.False(Button.IsShowing);
    }

    [Fact]
    public void The_finger_at_the_button_hides_for_menus_and_toasts_and_stays_with_its_words_until_the_guide_is_opened()
    {
        // This holds the method, not its result, so each finger() looks the guide up again.
        var finger = Play.Get<TwoFrameFingerRotateDesGoTouchGuide>;
        Begin(Id.GetCoinFromTipJar);
        Play.WaitUntil(() => finger().IsShowing, "the finger");
        Tap("MapButton");
        Assert.Null(Words());
        Back();
        Play.Wait(seconds: 8);
        Assert.Equal(Language.Id.GuideSeeTask.Text(), Words());
        Guide.DoneCurrentFeatureTask(1);
        Play.Wait(seconds: .5);
        Assert.Equal(Language.Id.GuideTaskDone.Text(), Words());
        // A tap elsewhere in the park must not dismiss the words.
        Play.TapAt(new(270, 600));
        Play.Wait(seconds: .5);
        Assert.Equal(Language.Id.GuideTaskDone.Text(), Words());
        Play.Get<Toaster>().ToastNotEnoughCoin();
        Play.Wait(seconds: .5);
        // The toast hides the words for the moment. They are back within the two seconds that
        // follow, without a new call to the guide.
        Assert.Null(Words());
        Play.Wait(seconds: 2);
        Assert.Equal(Language.Id.GuideTaskDone.Text(), Words());
        Play.OpenShop(ShopTab.Id.Today);
        Assert.Null(Words());
        Back();
        Play.Wait(seconds: 1);
        Assert.Equal(Language.Id.GuideTaskDone.Text(), Words());
        Tap("FeatureGuideButton");
        Assert.False(finger().IsShowing);

        // Yields null when no active bubble hangs beside the finger, which is how the test tells
        // hidden words from wrong ones.
        string? Words() => (finger().Circle.Parent!.Parent!.FindActive("Description") as GuideBubble)?.Words;
    }

    [Fact]
    public void The_button_returns_from_the_shop_during_a_tutorial_and_the_finger_after_it()
    {
        Begin(Id.GetCoinFromTipJar);
        var finger = Play.Get<TwoFrameFingerRotateDesGoTouchGuide>();
        Play.WaitUntil(() => finger.IsShowing, "the finger");
        Get<TutorialManager>().StartTutorialSequence(TutorialManager.Sequence.Furball);
        // The tutorial has to stand at a step within the shop before the shop opens. The button is
        // expected back as soon as the shop closes, the finger only once the sequence is done.
        Get<TutorialManager>().Step(TutorialManager.Tutorial.ClickCostumeShopButton);
        Play.Get<Shop>().Open();
        Play.Step();
        Assert.False(Button.IsShowing);
        Play.Get<Shop>().Close();
        Play.Step();
        Assert.True(Button.IsShowing);
        Get<TutorialManager>().DoneTutorialSequence(TutorialManager.Sequence.Furball);
        Play.Wait(seconds: 2);
        Assert.True(finger.IsShowing);
    }

    [Fact]
    public void A_coin_reward_holds_the_dialog_until_it_has_flown_and_survives_a_quit()
    {
        Begin(Id.GetCoinFromTipJar);
        var before = Get<CoinPersistence>().Value;
        Tap("FeatureGuideButton");
        Assert.False(((Button)Play.Find("GuideClaimButton")).IsInteractable);

        Guide.DoneCurrentFeatureTask(1);
        Play.Tap("GuideClaimButton");
        Assert.Equal((false, "<word=Claim>"), (((Button)Play.Find("GuideClaimButton")).IsInteractable, ((Button)Play.Find("GuideClaimButton")).Words));
        // Reads the file anew, as a restart would. The next feature, 2, must be on disk while the
        // coins are still flying, or a quit at this point would let the reward be claimed twice.
        var saved = new Preferences(Path.Combine(Play.DataFolder, "preferences.json"));
        Assert.Equal(2, saved.Get("FeatureGuideSavedCurrentFeatureId", -1));
        // Going back is ignored during the flight. The purse already holds the 50 coins, but the
        // title stays at #1 until the flight is over.
        Back();
        Assert.True(Dialog.IsShowing);
        Assert.Equal(before + 50, Get<CoinPersistence>().Value);
        Assert.EndsWith("#1", Title, StringComparison.Ordinal);

        Play.Wait(seconds: 1.5);
        Assert.EndsWith("#2", Title, StringComparison.Ordinal);
        Back();
        Assert.False(Dialog.IsShowing);
    }

    [Fact]
    public void Enter_claims_a_reward()
    {
        Begin(Id.GetCoinFromTipJar);
        var before = Get<CoinPersistence>().Value;
        Tap("FeatureGuideButton");
        Guide.DoneCurrentFeatureTask(1);
        Play.Wait(seconds: .5);
        Play.Stage.Keyboard.Press(EditKey.Enter);
        Play.Step(2);
        Assert.Equal(before + 50, Get<CoinPersistence>().Value);
    }

    [Fact]
    public void A_click_while_a_notice_covers_the_dialog_claims_nothing()
    {
        Begin(Id.PlaceTile);
        Tap("FeatureGuideButton");
        Guide.DoneCurrentFeatureTask(1);
        Play.Step(2);
        // The pixel is kept so that the later taps land on the same spot, whatever lies over the
        // button by then.
        var button = Play.PixelOf(Play.Find("GuideClaimButton").Get<HitArea>());
        Play.TapAt(button);
        var next = Guide.CurrentFeature!;
        // Completing the next feature right after the claim brings up the notice that covers the
        // dialog. The tap half a second later has to leave the feature unclaimed, and the one four
        // seconds on has to claim it.
        Guide.DoneCurrentFeatureTask(next.TaskAmount);
        Play.Wait(seconds: .5);
        Play.TapAt(button);
        Assert.Same(next, Guide.CurrentFeature);

        Play.Wait(seconds: 4);
        Play.TapAt(button);
        Assert.NotSame(next, Guide.CurrentFeature);
    }

    [Fact]
    public void The_welcome_list_pays_all_its_rewards_and_leads_to_the_repeat_list()
    {
        Begin(Id.GetCoinFromTipJar);
        // The order is coins, clovers, recycle coins, flyers, and the sums expected below follow
        // it.
        int[] Purses() =>
            [Get<CoinPersistence>().Value, Get<CloverPersistence>().Value, Get<RecycleCoinPersistence>().Value, Get<FlyerPersistence>().Value];
        var before = Purses();
        Tap("FeatureGuideButton");
        var trail = new List<int>();
        for (var task = 0; task < 31; task++)
        {
            // Read before the claim, because the claim moves the trail on.
            trail.Add(((GuideTrail)Play.Find(nameof(GuideTrail))).Current);
            Guide.DoneCurrentFeatureTask(Guide.CurrentFeature!.TaskAmount);
            Play.Tap("GuideClaimButton");
            Play.Wait(seconds: 2.6);
        }

        Assert.Equal([0, 1, 2, 3, 4, 5, 6, 0, 1], trail[..9]);
        // The trail has seven places, and 31 tasks don't divide by seven. Tasks 26 and 27, counted
        // from 0, stand at 5 and 6, and the last three then stand at 4, 5 and 6 rather than at 0,
        // 1 and 2. The last trail thus shows tasks 24 to 30 and has no empty places.
        Assert.Equal([5, 6, 4, 5, 6], trail[^5..]);
        Assert.Equal([2180, 55, 50, 6], Purses().Zip(before, (now, then) => now - then));
        Assert.True(Get<Furniture>().IsInInventory(Furniture.Id.NuggetBed));
        Assert.True(Get<Furniture>().IsInInventory(Furniture.Id.PicnicBench));
        Assert.True(Guide.IsDoneFeatureSequence(Sequence.Welcome));
        Assert.Equal(Id.GetNewFurniture3Repeat1, Guide.CurrentFeature!.Key);
        Assert.False(Dialog.IsShowing);
        Assert.True(Button.IsShowing);
        Assert.NotNull(Play.Find("FeatureGuideButton").FindActive("ExclamationMark"));
        Tap("FeatureGuideButton");
        Assert.Null(Play.Find("FeatureGuideButton").FindActive("ExclamationMark"));
    }

    [Fact]
    public void After_the_last_repeat_task_the_button_stays_away()
    {
        // 1327 ends the list that BuildRepeat makes, so nothing follows its reward.
        Begin((Id)1327);
        Guide.DoneCurrentFeatureTask(1);
        Tap("FeatureGuideButton", "GuideClaimButton");
        Play.Wait(seconds: 2);
        // Closing the shop is an occasion on which the button would otherwise come back.
        Play.OpenShop(ShopTab.Id.Today);
        Back();

        Assert.True(Guide.IsDoneFeatureSequence(Sequence.Repeat));
        Assert.False(Dialog.IsShowing);
        Assert.False(Button.IsShowing);
    }

    [Fact]
    public void The_finger_reminds_of_the_welcome_list_at_once_and_four_minutes_after_a_touch()
    {
        Begin(Id.GetCoinFromTipJar);
        var finger = Play.Get<TwoFrameFingerRotateDesGoTouchGuide>();
        Play.WaitUntil(() => finger.IsShowing, "the finger");
        Tap("FeatureGuideButton");
        Back();

        // Opening and closing the dialog counts as the touch. 235 seconds is just short of four
        // minutes, so the reminder must still be missing.
        Play.Wait(seconds: 235);
        Assert.False(finger.IsShowing);
        Play.WaitUntil(() => finger.IsShowing, "the second reminder");
    }

    [Fact]
    public void The_end_of_the_welcome_tutorial_starts_the_guide()
    {
        Begin(Id.None);
        Get<TutorialManager>().StartTutorialSequence(TutorialManager.Sequence.Welcome);
        Get<TutorialManager>().Step(TutorialManager.Tutorial.DoneWelcome);
        Play.Step();

        Assert.Equal(Id.GetCoinFromTipJar, Guide.CurrentFeature!.Key);
        Assert.True(Button.IsShowing);
    }

    [Theory]
    [InlineData(GameState.TutorialsDone, new[] { Id.PlaceNuggetBed })]
    [InlineData(GameState.OwnsEverything, new[]
    {
        Id.SellIceCreamToCheez, Id.LevelUp2, Id.BuyChocolateCherryTopping, Id.BeFriendsWithDodo, Id.BeFriendsWithNugget, Id.BuyCafeDeco,
        Id.LevelUpFriend, Id.UpgradeAnything, Id.BeFriends1Repeat1, Id.LevelUpFriend1Repeat1,
    })]
    public void What_the_player_has_already_done_is_done_on_arrival(GameState state, Id[] expected)
    {
        Begin(Id.None, state);
        // Full friendship is set before the check, so that tasks about friends are judged by what
        // the pets have reached.
        foreach (var record in Get<Pet>().All)
            record.Friendship = Get<Pet>().GetFriendshipMax();

        // Both sides are sorted, so the order in the attribute doesn't matter.
        Assert.Equal(expected.Order(), Enum.GetValues<Id>().Where(IsDoneOnArrival).Order());
    }

    [Fact]
    public void With_every_yard_owned_the_yard_tasks_are_done()
    {
        Begin(Id.OpenNewMyArea1, prepare: () => Estate.Furnish(Play.Application, yards: Enum.GetValues<MyArea.Id>().Length));

        // Has to come before IsDoneOnArrival, which replaces the current feature.
        Assert.True(Guide.IsAllCurrentFeatureTaskDone());
        Assert.True(IsDoneOnArrival((Id)1305));
    }

    /// <summary>
    /// Starts the feature for real, so the guide stays at this id afterwards.
    /// </summary>
    private bool IsDoneOnArrival(Id id)
    {
        Guide.StartFeature(id);
        return Guide.IsAllCurrentFeatureTaskDone();
    }
}
