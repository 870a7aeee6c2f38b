/*
 * Tests the tutorials other than Welcome: what starts them, how they share the screen with clouds,
 * notices, dialogs and menus, and what a restart does to them. A test opens a park at a level or
 * begins a sequence, then either lets the novice follow the finger with Reach or sets the step
 * directly through Tutorials. It then disturbs the game and checks what is current, shown or
 * owned. Finishing the sequence afterwards is often a check in itself, since a blocked tutorial
 * would not get there.
 */
using Engine;
using Player;
using Vesk.Animation;
using Vesk.Event;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.UI;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

public sealed class LaterTutorialTests : TutorialTest
{
    [Theory]
    [InlineData(2, Step.None)]
    [InlineData(3, Step.CongratsLevel3)]
    [InlineData(13, Step.MoreContentDev1Message)]
    public void The_opening_starts_the_tutorial_that_is_due(int level, Step expected)
    {
        // Both sequences are named in every case, so the level alone decides. At level 13 the
        // message about more content must win, although Furball has not been played.
        Open(level, Sequence.Furball, Sequence.MoreContentDev1);
        Assert.Equal(expected, Novice.Current);

        Novice.Finish();
        // Each tutorial leaves its own gift as a trace: the work table at level 13, the lion mane
        // at level 3. At level 2 nothing starts, so both must be missing.
        Assert.Equal(level == 13, Play.Get<Furniture>().IsOwn(Furniture.Id.WorkTable));
        Assert.Equal(level == 3, Play.Get<Costume>().IsOwn(Costume.Id.LionMane));
    }

    [Fact]
    public void The_news_of_the_top_level_is_followed_by_a_gift_once()
    {
        Open(level: 12, Sequence.MoreContentDev1);
        // The park is opened at level 12 and raised afterwards. Opened at 13, it would start the
        // message by itself and the pop-up would not be what is tested.
        GameStates.SetLevel(Play.Application, 13);
        // The same pop-up is shown twice. The first round must lead to the message once Ok is
        // tapped, not while the pop-up is still open, and the second round must lead to nothing.
        foreach (var expected in new[] { Step.MoreContentDev1Message, Step.None })
        {
            Play.Get<LevelContentsUnlockPopUp>().Bind(13);
            Play.Get<LevelContentsUnlockPopUp>().Show();
            Play.Wait(seconds: 1);
            Assert.Equal(Step.None, Novice.Current);
            Play.Tap("LevelContentsUnlockPopUp/Container/Card/Panel/Answers/Ok");
            Assert.Equal(expected, Novice.Current);
            Novice.Finish();
        }
    }

    /// <summary>The menu of what is selected would take the place of the button.</summary>
    [Theory]
    [InlineData(Sequence.InstallMoreFurniture, Step.ClickShopButtonForInstall)]
    [InlineData(Sequence.SnowingCandy, Step.ClickShopButtonForChristmas)]
    [InlineData(Sequence.Furball, Step.ClickCostumeShopButton)]
    public void A_stray_click_in_the_park_does_not_hide_the_button_that_the_finger_shows(Sequence sequence, Step step)
    {
        Play.Stage.View.Resize(1280, 720);
        Begin(sequence);
        Reach(step);
        Play.Paint();
        // Read before the stray click, so that the later tap goes to where the finger pointed
        // then. If the click had hidden the button, that tap would miss and the step would stay
        // the same.
        var finger = Novice.FingerPixel;

        ClickMat();
        Assert.Empty(Play.Get<SelectSubject>().Selected);
        Assert.True(Play.Find("Dock").Get<Dock>().IsUp);

        Play.TapAt(finger);
        Assert.NotEqual(step, Novice.Current);
        // With the sequence done, the same click does select the mat. This shows that ClickMat
        // hits it, and that the empty selection above was due to the tutorial.
        Tutorials.DoneTutorialSequence(sequence);
        Novice.CloseEverything();
        ClickMat();
        Assert.Single(Play.Get<SelectSubject>().Selected);

        void ClickMat()
        {
            Play.TapAt(Play.Get<MainCamera>().Camera.WorldToWindow(Play.Find("GreenMat").WorldPosition));
            Play.Wait(seconds: .5);
        }
    }

    [Fact]
    public void A_speech_waits_until_the_clouds_have_gone()
    {
        Open(level: 2, Sequence.InstallMoreFurniture);
        var clouds = Play.Get<CloudTransition>();
        // The clouds must cover the park before the sequence starts, or the speech could open in
        // the time between.
        clouds.Cover();
        Tutorials.StartTutorialSequence(Sequence.InstallMoreFurniture);
        Play.Wait(seconds: 2);
        Assert.False(Play.Get<NPCMessageBox>().IsShowing);

        clouds.FadeOut(1.2f);
        Play.WaitUntil(() => Play.Get<NPCMessageBox>().IsShowing, "the speech");
        // The wait ends as soon as the speech shows, so this looks at the clouds at that very
        // moment. A speech that opened during the fade would fail here.
        Assert.False(clouds.IsInSight);
    }

    [Fact]
    public void The_finger_waits_until_the_clouds_have_gone()
    {
        Begin(Sequence.SnowingCandy);
        Reach(Step.ClickShopButtonForChristmas);
        var clouds = Play.Get<CloudTransition>();

        // Here the step is already current when the clouds come, so the finger has to withdraw and
        // not merely appear late.
        clouds.Cover();
        Play.Wait(seconds: .5);
        Assert.False(Novice.Guide.IsShowing);

        clouds.FadeOut(1.2f);
        Play.WaitUntil(() => Novice.Guide.IsShowing, "the finger");
        Assert.Null(Play.Find("CloudTransition").FindActive("Cloud"));
    }

    /// <summary>
    /// The numbers are what is left of 40 fur balls and 2 bronze yarn. At the first step a making
    /// has taken 10 fur balls and its yarn is still to come, hence 30 and 2. At BuyCostume the
    /// bronze has risen by 3 to 5, and the extra making started in the test takes 10 more fur
    /// balls, hence 20.
    /// </summary>
    [Theory]
    [InlineData(Step.ClickDoneNowButton, 30, 2)]
    [InlineData(Step.BuyCostume, 20, 5)]
    public void A_making_that_ended_during_the_quit_does_not_block_the_costume_tutorial(Step step, int furBalls, int bronzeYarn)
    {
        Begin(Sequence.Furball);
        Play.Get<FurBallPersistence>().Value = 40;
        Play.Get<BronzeYarnPersistence>().Value = 2;
        Reach(step);
        if (step == Step.BuyCostume)
        {
            Play.Get<CostumeShop>().ScrollToTop((Element)Play.Find(nameof(CostumeShopMakeYarn)));
            Play.Step();
            Play.Tap("MakeButton");
        }
        Assert.Equal((furBalls, bronzeYarn), (Play.Get<FurBallPersistence>().Value, Play.Get<BronzeYarnPersistence>().Value));
        // The amounts above show that a making is still running, so these hours away let it end
        // while the game is closed.
        Restart(away: TimeSpan.FromHours(5));

        Finish(Sequence.Furball);

        Assert.True(Play.Get<Costume>().IsOwn(Costume.Id.LionMane));
    }

    [Fact]
    public void The_costume_tutorial_leads_back_to_the_garden_as_it_says()
    {
        Begin(Sequence.Furball);
        // The player is moved away from the garden first. The two checks below then show that the
        // move home happens between ClickBackButton and ClickDropDownButton, and not before.
        Play.Get<Areas>().Move(Areas.Id.WindBlowBench);
        Reach(Step.ClickBackButton);
        Assert.Equal(Areas.Id.WindBlowBench, Play.Get<Areas>().Current);
        Reach(Step.ClickDropDownButton);
        Assert.Equal(Areas.Id.My, Play.Get<Areas>().Current);
    }

    [Theory]
    [InlineData(Sequence.Furball)]
    [InlineData(Sequence.SnowingCandy)]
    public void A_tutorial_that_begins_at_once_puts_the_notice_off_to_the_next_start(Sequence sequence)
    {
        Begin(sequence);
        Restart(away: TimeSpan.FromDays(1));
        // The check is repeated before each of 60 frames, because a notice that opened for a
        // moment and closed again would escape a single check at the end.
        for (var i = 0; i < 60; i++, Play.Step())
            Assert.Null(Play.Find("Notice").FindActive("Dialog"));

        Tutorials.DoneTutorialSequence(sequence);
        // This restart adds no absence, so the notice that appears is the one put off before, not
        // a new one.
        Restart();
        Play.WaitUntil(() => Play.Find("Notice").FindActive("Dialog") != null, "the notice");
    }

    [Fact]
    public void A_tutorial_closes_the_notice_that_would_cover_its_buttons()
    {
        Open(level: 3);
        Restart(away: TimeSpan.FromDays(1));
        Restart();
        Play.WaitUntil(() => Play.Find("Notice").FindActive("Dialog") != null, "the notice");
        // The notice must be open by now. Otherwise the last check would pass without anything
        // having been closed.
        Tutorials.StartTutorialSequence(Sequence.InstallMoreFurniture);
        Play.Wait(seconds: .3);
        Assert.Null(Play.Find("Notice").FindActive("Dialog"));
    }

    [Fact]
    public void The_candies_are_given_once_and_their_tutorial_ends_without_them()
    {
        Begin(Sequence.SnowingCandy);
        Reach(Step.BuyChristmasBox);
        Assert.Equal(25, Play.Get<ChristmasCandyPersistence>().Value);
        // An amount that the tutorial would not leave by itself. Giving the candies again after
        // the restart would raise it and spending them would lower it, so 3 at the end shows that
        // neither happened and that the sequence does not need them to finish.
        Play.Get<ChristmasCandyPersistence>().Value = 3;
        Restart();

        Finish(Sequence.SnowingCandy);

        Assert.Equal(3, Play.Get<ChristmasCandyPersistence>().Value);
    }

    [Fact]
    public void The_pay_for_an_absence_waits_for_the_speech_that_starts_first()
    {
        Begin(Sequence.SnowingCandy);
        Restart(away: TimeSpan.FromHours(5));
        Play.Wait(seconds: 1);
        Assert.True(Play.Get<NPCMessageBox>().IsShowing);
        Assert.False(Play.Get<WelcomeBackDialog>().IsShowing);

        // The speech is read to its end before the dialog is touched, because the dialog is
        // expected only once the message box has closed.
        Novice.FollowUntil(() => !Play.Get<NPCMessageBox>().IsShowing);
        Play.Wait(seconds: .5);
        Play.Tap("WelcomeBackDialog/Container/Panel/Answers/Ok");
        Finish(Sequence.SnowingCandy);
        Assert.Equal(1700 + 360, Play.Get<CoinPersistence>().Value);
    }

    [Fact]
    public void A_pets_order_starts_the_coupon_tutorial_whose_shop_stays_open_until_the_attempt()
    {
        var cook = new Cook(Play);
        Open(level: 2, Sequence.BestFriendCoupon);
        Play.Travel(WildlifeArea.Id.WindBlowBench);
        Play.TakeOrder(Breed.Cheese);
        cook.Enter();
        cook.MakeOrder();
        cook.HandOver();
        Play.Wait(seconds: 10);
        // The order served to Cheese in the wildlife area has started nothing, even after ten
        // seconds. It is serving the seated Goldie below that does.
        Assert.Equal(Step.None, Novice.Current);

        cook.Welcome(Play.Seated(Breed.Goldie), Recipes.JustACone);
        cook.Serve();
        Reach(Step.BuySpecialBox);
        Assert.InRange(Play.Get<BestFriendCouponPersistence>().Value, 25, 30);
        // Without coupons the rest has to work as well: the back key must leave the shop open, and
        // the sequence must still reach its end.
        Play.Get<BestFriendCouponPersistence>().Value = 0;
        Play.Tap("TodayTitle");
        // Cleared just before the back key, so that a closing sound from an earlier window is not
        // taken for one of the shop.
        Play.Audio.Played.Clear();
        Play.Stage.Input.PressBack();
        Play.Step();
        Assert.True(Play.Get<Shop>().IsShowing);
        Assert.DoesNotContain("window_close", Play.Audio.Played);

        Finish(Sequence.BestFriendCoupon);
    }

    [Fact]
    public void A_friend_without_a_seat_sends_the_player_to_the_shop_three_times_at_most()
    {
        Open(level: 2);
        // With the count at 2, one of the three times is left. Cheese starts nothing, Milo uses up
        // the last time, and Tabby then starts nothing either.
        Play.Get<Preferences>().Set(InstallMoreFurnitureTutorialTrigger.DoneCountKey, 2);
        foreach (var (breed, expected) in new[] { (Breed.Cheese, Step.None), (Breed.Milo, Step.NoPlaceForFriendMessage), (Breed.Tabby, Step.None) })
        {
            Play.Get<PetCreator>().Create(breed);
            Play.Get<TamedPopUp>().Show();
            Novice.CloseEverything();
            Assert.Equal(expected, Novice.Current);
            Novice.Finish();
            // Closes what the finished tutorial has opened, so that the next pet starts from a
            // clear park.
            Novice.CloseEverything();
        }
    }

    [Fact]
    public void A_speech_waits_for_the_open_box_and_moves_on_once()
    {
        Open(level: 2);
        // This box is open before the tutorial starts, so the tutorial's own speech has to queue
        // behind it.
        Play.Get<NPCMessageBox>().SetMessage("Hello").Show();
        Tutorials.StartTutorialSequence(Sequence.InstallMoreFurniture);
        var read = 0;
        Novice.Reads = () => read++;
        Play.Wait(seconds: 2);

        Reach(Step.ClickShopButtonForInstall);

        // One reading is for the Hello box and one for each line of the speech. A line that was
        // skipped, replaced the open box or was advanced twice would change the count.
        Assert.Equal(1 + PartTimerScript.Speeches[Step.NoPlaceForFriendMessage].Length, read);
    }

    [Fact]
    public void A_tutorial_that_begins_in_the_editor_lets_the_player_out()
    {
        Open(level: 3);
        Play.Tap("EditToggleButton/EditButton");
        Tutorials.StartTutorialSequence(Sequence.Furball);

        Novice.Finish();

        Assert.Equal(SubScene.Scene.World, Play.Get<SubScene>().Current);
    }

    /// <summary>The first as when a pet from a calendar finds no seat, the second as when the player goes on at once after an order.</summary>
    [Theory]
    [InlineData(nameof(DailyRewardButton))]
    [InlineData(nameof(MapButton))]
    [InlineData("DropDownMenu/Button", nameof(CaptureButton))]
    public void A_tutorial_that_begins_over_a_dialog_the_map_or_a_photo_leads_out_of_it(params string[] opened)
    {
        Open(level: 2);
        // The last case needs two taps in turn, first to open the menu and then for the button
        // inside it, so each tap is given time to take effect.
        foreach (var button in opened)
        {
            Play.Tap(button);
            Play.Wait(seconds: .5);
        }
        Tutorials.StartTutorialSequence(Sequence.InstallMoreFurniture);
        // Setting the step directly passes over the speech, so that the finger has to deal with
        // whatever the taps above have opened.
        Tutorials.Step(Step.ClickShopButtonForInstall);
        Play.WaitUntil(() => Novice.Guide.IsShowing, "the finger");

        Novice.Finish();

        Assert.True(Play.Get<Shop>().IsShowing);
    }

    [Fact]
    public void The_menu_opens_during_tutorials_but_only_the_button_that_one_asks_for_does_something()
    {
        Open(level: 3);
        Tutorials.StartTutorialSequence(Sequence.Furball);
        Tutorials.Step(Step.ClickCostumeShopButton);
        Play.Tap("DropDownMenu/Button");
        Assert.False(Play.Get<DropDownMenu>().IsClose);
        Assert.Equal(Step.ClickCostumeShopButton, Tutorials.CurrentTutorial);
        // The same button folds the menu, which must be closed again before the next part opens
        // it.
        Play.Tap("DropDownMenu/Button");

        Tutorials.Step(Step.ClickDropDownButton);
        Play.Tap("DropDownMenu/Button");
        Play.Wait(seconds: .5);
        // During this step the button to be clicked next is fully opaque and another one is dimmed
        // to half.
        Assert.Equal((1, .5f), (OpacityOf<ClosetButton>(), OpacityOf<AlbumButton>()));
        // Folded again, because TapInMenu begins by tapping the button that opens and closes the
        // menu.
        Play.Tap("DropDownMenu/Button");
        foreach (var button in new[] { nameof(AlbumButton), nameof(CatalogButton), nameof(SettingsButton) })
        {
            TapInMenu(button);
            Assert.Empty(Play.Get<OverlayList>().Showing);
        }

        Tutorials.DoneTutorialSequence(Sequence.Furball);
        // The same tap that did nothing during the tutorial now opens the album, so the empty list
        // above was not due to taps that missed.
        TapInMenu(nameof(AlbumButton));
        Assert.True(Play.Get<Album>().IsShowing);
    }

    [Fact]
    public void The_buttons_that_the_open_menu_has_hidden_return_when_a_tutorial_folds_it()
    {
        Open(level: 2);
        Play.Tap("DropDownMenu/Button");
        Play.Wait(seconds: .5);
        // Checked first, so that the last check cannot pass merely because the button was never
        // hidden.
        Assert.False(Play.Get<DailyRewardButton>().IsShowing);

        Tutorials.StartTutorialSequence(Sequence.InstallMoreFurniture);
        Reach(Step.ClickShopButtonForInstall);

        Assert.True(Play.Get<DailyRewardButton>().IsShowing);
    }

    [Fact]
    public void An_unknown_sequence_is_refused()
    {
        using var errors = new ExpectedErrors("There is no sequence id");
        // The cast makes a value that names no sequence. It must end in the expected error and
        // leave no tutorial in progress.
        Tutorials.StartTutorialSequence((Sequence)9);
        Assert.False(Tutorials.IsInTutorialProgress());
    }

    [Fact]
    public void A_hint_is_seen_as_often_as_its_limit_says()
    {
        var hint = new Engine.Element("Hint") { Components = [new Deactivator(viewCount: 2)] };
        Play.Show(hint);
        var seen = 0;
        // Counts the views at which the hint is still active. Showing it is view 1; the first
        // round switches it off and on for view 2 and counts 1. The second round asks for a third
        // view, which is refused, and counts 2, so the loop ends. The limit of 5 stops a hint that
        // never goes away.
        for (; hint.Active && seen < 5; seen++)
        {
            hint.Active = false;
            hint.Active = true;
        }
        Assert.Equal(2, seen);
    }

    private float OpacityOf<T>()
        where T : Component => ((Engine.Element)Play.Get<T>().Object).Opacity;

    private void TapInMenu(string button)
    {
        Play.Tap("DropDownMenu/Button");
        Play.Wait(seconds: .5);
        Play.Tap($"DropDownMenu/{button}");
        Play.Wait(seconds: .5);
    }
}
