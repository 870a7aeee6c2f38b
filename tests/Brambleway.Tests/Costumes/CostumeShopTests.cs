/*
 * Plays through the costume shop as a player would: making yarn from fur balls, trading it, and
 * buying costumes from three timed slots and six deals. A test prepares the saved state, goes in
 * with Enter, taps objects by name and then reads stores and scene. Some tests cut the game off
 * and open the park again to prove what lasts, so the order of Save, CutOff and Enter is part of
 * what they check. The two that need another tutorial state make a player of their own.
 */
using Engine;
using Player;
using R3;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.Util;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway.Tests;

public sealed class CostumeShopTests : ShopVisit
{
    private (int Bronze, int Silver, int Gold) Yarn =>
        (Get<BronzeYarnPersistence>().Value, Get<SilverYarnPersistence>().Value, Get<GoldYarnPersistence>().Value);

    private bool IsDotLit => Play.Find(nameof(CostumeShopButton)).Get<BramblewayNotificationDot>().IsShowing;

    private CostumeShopSpecialDeal Deals => Play.Find(nameof(CostumeShopSpecialDeal)).Get<CostumeShopSpecialDeal>();

    /// <summary>
    /// Level 2 is one short, so the tap must leave the shop closed and raise a toast. Setting level
    /// 3 in the store has to remove the lock in the open scene, without a restart.
    /// </summary>
    [Fact]
    public void The_shop_opens_from_level_3_and_lets_time_run()
    {
        GameStates.SetLevel(Play.Application, 2);
        Enter();
        Assert.False(Play.Get<CostumeShop>().IsShowing);
        Assert.NotEmpty(Toasts);
        Assert.Equal("Unlock level 3", ((Label)Play.Find($"{nameof(CostumeShopButton)}/UnlockLevel/Tag/Level")).Words);

        Get<User.LevelPersistence>().Value = 3;
        Assert.Null(Play.Find(nameof(CostumeShopButton)).FindActive("UnlockLevel"));
        TapAndWait(nameof(CostumeShopButton));
        Assert.True(Play.Get<CostumeShop>().IsShowing);
        Assert.Equal(1f, Play.Stage.Clocks.GameSpeed);
    }

    [Fact]
    public void Yarn_that_finishes_while_the_game_is_closed_lights_the_dot_and_is_given_once()
    {
        Enter();
        Play.Tap("MakeButton");
        CutOff(away: TimeSpan.FromMinutes(21));
        Play.OpenPark();
        Assert.True(IsDotLit);
        // The player begins with 24 fur balls and a making costs 10, which leaves 14. The yarn
        // stays at 7, 4 and 1 until the shop is visited, even though the making is over.
        Assert.Equal(14, Get<FurBallPersistence>().Value);
        Assert.Equal((7, 4, 1), Yarn);

        Get<ItemStores>().Save();
        CutOff();
        Play.OpenPark();
        Assert.True(IsDotLit);
        TapAndWait(nameof(CostumeShopButton));
        TapAndWait("ClaimButton");
        var claimed = Yarn;
        Assert.True(claimed.Bronze > 7);

        // Unlike before the second cut, the test calls no Save here. The new session must still
        // know that the result was given: no pop-up returns, and the yarn is neither more nor less
        // than claimed.
        CutOff();
        Enter();
        Assert.False(Play.Get<MakeYarnResultPopUp>().IsShowing);
        Assert.Equal(claimed, Yarn);
    }

    [Fact]
    public void Nothing_is_made_while_the_last_result_waits_for_the_shop_to_slide_in()
    {
        Enter();
        Play.Tap("MakeButton");
        CutOff(away: TimeSpan.FromMinutes(21));
        Play.OpenPark();
        Play.Tap(nameof(CostumeShopButton));
        var make = Play.Find("MakeButton").Get<HitArea>();
        // Waits just until a tap at this place would hit the button. The result is complete by
        // then, but its pop-up does not cover the button yet, so the tap must be refused by the
        // shop itself.
        Play.WaitUntil(() => Play.Stage.Input.AreaAt(Play.PixelOf(make)) == make, "the button");
        Assert.True(Play.Get<CostumeShop>().IsMakeYarnComplete);
        Play.Tap("MakeButton");
        Assert.Equal(14, Get<FurBallPersistence>().Value);
        Play.Wait(seconds: 1);
        TapAndWait("ClaimButton");
        Play.Tap("MakeButton");
        Assert.Equal(4, Get<FurBallPersistence>().Value);
    }

    /// <summary>
    /// With 9 fur balls nothing can be paid and 9 stay, while 19 pay 10 and leave 9. The tip says
    /// full from the row with 20, yet the basket goes on filling, up to 5 at 40.
    /// </summary>
    [Theory]
    [InlineData(9, Word.GatherMoreFurBalls, 1, 9)]
    [InlineData(19, Word.FurBallsAreEnough, 2, 9)]
    [InlineData(20, Word.FurBallsAreFull, 3, 10)]
    [InlineData(40, Word.FurBallsAreFull, 5, 30)]
    public void Balloon_basket_and_payment_follow_the_fur_balls(int furBalls, Word tip, int fill, int left)
    {
        Get<FurBallPersistence>().Value = furBalls;
        Enter();
        Assert.Equal($"<word={tip}>", ((Label)Play.Find("MentionBalloon/Words")).Text);
        Assert.Equal(fill, CostumeShopMakeYarn.BasketFillOf(furBalls));
        Play.Tap("MakeButton");
        Assert.Equal(left, Get<FurBallPersistence>().Value);
    }

    [Fact]
    public void A_making_without_a_period_takes_nothing()
    {
        Enter();
        Play.Find(nameof(CostumeShopMakeYarn)).Get<CostumeShopMakeYarn>().Timer.Time = 0;
        Play.Tap("MakeButton");
        Assert.Equal(24, Get<FurBallPersistence>().Value);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_video_gives_one_result_even_if_the_making_ends_during_it(bool endsDuringVideo)
    {
        var results = 0;
        Enter();
        using var counting = Get<BronzeYarnPersistence>().ValueChangeAsObservable.Subscribe(_ => results++);
        // With 2, about one second is left after the wait that follows the tap, so the timer and
        // the video both come to complete the same making. With 600, the video has to complete it.
        Play.Find(nameof(CostumeShopMakeYarn)).Get<CostumeShopMakeYarn>().Timer.Time = endsDuringVideo ? 2 : 600;
        TapAndWait("MakeButton");
        Play.Tap("MakeCompleteButton");
        Play.WatchAd();
        Play.Wait(seconds: 3);
        Assert.Equal(1, results);

        TapAndWait("ClaimButton");
        Play.Tap("MakeButton");
        // If the making ended by itself, the next one can be completed with a video again. If the
        // video completed it, the button stays blocked.
        Assert.Equal(endsDuringVideo, ((Button)Play.Find("MakeCompleteButton")).IsInteractable);
    }

    [Fact]
    public void The_exchange_takes_three_for_one()
    {
        // Two silver are one short of a gold, so the first purchase is refused. Three bronze make
        // the third silver, giving 0, 3, 0, and those three silver then make one gold.
        GameStates.GiveYarn(Play.Application, bronze: 3, silver: 2, gold: 0);
        Enter();
        Play.Buy("GoldYarnExchange");
        AssertToast(Word.NotEnoughSilverYarn);
        Play.Buy("SilverYarnExchange");
        Play.Buy("GoldYarnExchange");
        Assert.Equal((0, 0, 1), Yarn);
    }

    [Theory]
    [InlineData(Membership.Id.Empty, CostumeMembership.Id.Empty, "No club yet")]
    [InlineData(Membership.Id.Empty, CostumeMembership.Id.Silk, "20% Off")]
    [InlineData(Membership.Id.Silver, CostumeMembership.Id.Velvet, "10% Off")]
    public void The_shop_names_the_costume_membership_unless_another_lowers_its_prices(
        Membership.Id membership, CostumeMembership.Id costumeMembership, string shown)
    {
        if (membership != Membership.Id.Empty)
            Get<Membership.Persistence>().SetOwn(membership);
        if (costumeMembership != CostumeMembership.Id.Empty)
            Get<CostumeMembership.Persistence>().SetOwn(costumeMembership);
        Enter();
        Assert.Equal(shown, ((Label)Play.Find(nameof(RandomCostume)).GetBelow<AppliedMembership>().Single().Object.Find("Text")).Words);
    }

    [Fact]
    public void A_costume_is_paid_once_in_the_yarn_of_its_grade()
    {
        GameStates.GiveYarn(Play.Application, bronze: 6, silver: 8, gold: 0);
        // Slot 1 and deal 1 now show the same costume, and so do slot 0 and deal 5. The first two
        // purchases below are therefore two different costumes, for 3 bronze and 4 silver
        // together, and the later two repeat them.
        OfferTwice();
        Enter();
        Play.Buy("CostumeSlot1");
        Play.Buy("CostumeDeal5");
        Assert.Equal((3, 4, 0), Yarn);

        foreach (var bought in new[] { "CostumeSlot1", "CostumeDeal5" })
            Assert.NotNull(Play.Find(bought).FindActive(nameof(OwnedMark)));

        // Each of the two is on offer in the other section too.
        Play.Buy("CostumeDeal1");
        Play.Buy("CostumeSlot0");
        AssertToast(Word.PurchaseAlready);
        CutOff();
        Enter();
        Assert.Equal((3, 4, 0), Yarn);
        Assert.False(Deals[5].isOpen);
        Assert.True(Get<Costume>().IsOwn(Costume.Id.CheeseHeadBand));
        Assert.True(Get<Costume>().IsOwn(Costume.Id.GreenStripeTop));
    }

    [Theory]
    [InlineData("CostumeDeal1")]
    [InlineData("CostumeSlot1")]
    public void A_costume_from_the_box_is_not_sold_again(string card)
    {
        OfferTwice();
        Enter();
        var yarn = Yarn;
        // Grants the costume past the shop while both cards are already on screen, so a purchase
        // has to check what is owned when it is tapped, not when the card was filled.
        Play.Get<SlotRewardTable>().Grant(new(SlotRewardAdsDialog.RewardId.Costume, Prob: 1) { CostumeId = Costume.Id.CheeseHeadBand });
        Play.Buy(card);
        AssertToast(Word.PurchaseAlready);
        Assert.Equal(yarn, Yarn);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Deals_keep_their_grades_and_never_repeat_a_costume(bool ownsAll)
    {
        var catalog = Get<CostumeScriptableDictionary>();
        GameStates.SetLevel(Play.Application, 3);
        // With the whole catalog owned there is nothing new to offer, and the deals must be filled
        // with owned costumes, still six different ones. Otherwise no owned costume may appear.
        if (ownsAll)
            catalog.KeysToList().ForEach(Get<Costume>().SetOwn);
        Enter();
        for (var draw = 0; draw < 20; draw++)
        {
            Deals.OnWatchAdsComplete();
            var offers = Enumerable.Range(0, 6).Select(slot => catalog.Get(Deals[slot].key)).ToArray();
            Assert.Equal([Grade.Unique, Grade.Rare, Grade.Rare, Grade.Normal, Grade.Normal, Grade.Normal], offers.Select(offer => offer.Grade));
            Assert.Distinct(offers.Select(offer => offer.Id));
            Assert.All(offers, offer => Assert.InRange(offer.UnlockLevel, 1, 5));
            Assert.All(offers, offer => Assert.Equal(ownsAll, Get<Costume>().IsOwn(offer.Id)));
        }
    }

    [Fact]
    public void The_timed_offers_change_after_an_hour()
    {
        Enter();
        var first = Slots();
        // Saves the first offers, so that the next session has them on record and must replace
        // them. Being away for 61 minutes is just over the hour, and none of the three may return.
        Get<ItemStores>().Save();
        CutOff(away: TimeSpan.FromMinutes(61));
        Enter();
        Assert.Empty(Slots().Intersect(first));

        Costume.Id[] Slots() => [.. Enumerable.Range(0, 3).Select(slot => ((ShopCostume)RowOf($"CostumeSlot{slot}")).Id)];
    }

    [Fact]
    public void The_tutorial_steps_lead_from_fur_balls_to_the_lion_mane()
    {
        // A separate player, so that the tutorial begins from the state set here and not from that
        // of Play. The ten fur balls below pay for exactly one making.
        using var play = new ScenePlayer();
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        GameStates.SetLevel(play.Application, 3);
        play.Application.Get<FurBallPersistence>().Value = 10;
        play.OpenPark();
        var tutorial = play.Get<TutorialManager>();
        tutorial.StartTutorialSequence(TutorialManager.Sequence.Furball);
        tutorial.Step(Step.ClickCostumeShopButton);
        foreach (var button in new[] { nameof(CostumeShopButton), "MakeButton", "MakeCompleteButton", "ClaimButton" })
        {
            play.Wait(seconds: 1);
            play.Tap(button);
        }
        play.Wait(seconds: 1);
        // Back and two other costumes must do nothing while the tutorial asks for deal 4: the shop
        // stays open, the step remains and the 3 bronze yarn are not spent.
        play.Stage.Input.PressBack();
        play.Buy("CostumeDeal3");
        play.Buy("CostumeSlot0");
        Assert.Equal(Step.BuyCostume, tutorial.CurrentTutorial);
        Assert.True(play.Get<CostumeShop>().IsShowing);
        Assert.Equal(3, play.Get<BronzeYarnPersistence>().Value);

        play.Buy("CostumeDeal4");
        play.Tap("CostumeShop/Container/Header/Close");
        Assert.Equal(Step.ClickDropDownButton, tutorial.CurrentTutorial);
        Assert.True(play.Get<Costume>().IsOwn(Costume.Id.LionMane));
    }

    [Fact]
    public void Before_the_tutorial_the_deals_stay_and_yarn_is_not_traded()
    {
        using var play = new ScenePlayer();
        play.Application.Make<InGameGameIniter>().Init();
        foreach (var sequence in Enum.GetValues<TutorialManager.Sequence>().Except([TutorialManager.Sequence.Furball]))
            play.Application.Get<TutorialManager>().DoneTutorialSequence(sequence);
        // Three bronze are just enough for one silver, so the refused exchange below cannot be due
        // to a lack of yarn. The three purchases must bring one toast each and change nothing.
        GameStates.GiveYarn(play.Application, bronze: 3, silver: 0, gold: 0);
        play.OpenPark();
        play.Calendar.Advance(TimeSpan.FromDays(1));
        play.Get<CostumeShop>().Open();
        play.Wait(seconds: 1);
        play.Buy(nameof(CostumeShopSpecialDeal), "Refresh");
        play.Buy("BronzeYarn10Pack");
        play.Buy("SilverYarnExchange");
        Assert.Equal(3, play.Get<BronzeYarnPersistence>().Value);
        Assert.Equal(3, play.Find("Messages").GetBelow<Vesk.UI.Toast>().Count());
        Assert.Equal(Costume.Id.LionMane, play.Find(nameof(CostumeShopSpecialDeal)).Get<CostumeShopSpecialDeal>()[4].key);
    }

    [Fact]
    public void A_replayed_tutorial_skips_what_is_done_already()
    {
        Enter();
        // The making runs before the tutorial starts, so the step that asks for the make button is
        // fulfilled already and the tutorial must pass on to the back button.
        Play.Tap("MakeButton");
        var tutorial = Get<TutorialManager>();
        tutorial.StartTutorialSequence(TutorialManager.Sequence.Furball);
        tutorial.Step(Step.ClickMakeFurballButton);
        Assert.Equal(Step.ClickBackButton, tutorial.CurrentTutorial);
    }

    private void Enter()
    {
        Play.OpenPark();
        TapAndWait(nameof(CostumeShopButton));
    }

    /// <summary>
    /// The second gives panels and pop-ups time to arrive before the next tap or check. A test
    /// about that very moment calls Play.Tap alone.
    /// </summary>
    private void TapAndWait(string button)
    {
        Play.Tap(button);
        Play.Wait(seconds: 1);
    }

    /// <summary>The timed offers show costumes that are also among the deals.</summary>
    private void OfferTwice()
    {
        // Index pairs each id with its position, so the green stripe top goes to slot 0 and the
        // cheese head band to slot 1, while slot 2 is left alone. Call this before Enter, so that
        // the shop finds the entries when it opens.
        foreach (var (slot, id) in new[] { Costume.Id.GreenStripeTop, Costume.Id.CheeseHeadBand }.Index())
            Get<Preferences>().Set($"lastShopCostume{slot}", Util.SerializeObjToString(id));
    }
}
