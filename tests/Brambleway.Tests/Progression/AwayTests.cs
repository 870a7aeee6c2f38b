/*
 * Drives a whole game through ScenePlayer to check what depends on time: coins for an absence,
 * buffs over a restart, the supporter's offers and the length of snowfall. Each test starts from a
 * finished tutorial with 1700 coins. Restart swaps the shared play field for a new game on the
 * same data folder and calendar and then moves that calendar on, so code after it talks to the new
 * game. The replaced games wait in earlier until Dispose.
 */
using Engine;
using Player;
using Vesk.Persistence;
using Vesk.Tutorial;

namespace Brambleway.Tests;

/// <summary>What happens with time: pay for an absence, buffs, the supporter and the weather.</summary>
public sealed class AwayTests : IDisposable
{
    private const string Panel = "WelcomeBackDialog/Container/Panel";

    private readonly List<ScenePlayer> earlier = [];
    private ScenePlayer play = new();

    public AwayTests()
    {
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.TutorialsDone);
    }

    private int Coins => play.Get<CoinPersistence>().Value;

    /// <summary>
    /// Ten minutes or less earn nothing. Above that, 601 seconds give 10 whole minutes at 3 coins,
    /// so 30, and five hours are cut to 120 minutes, so 360.
    /// </summary>
    [Theory]
    [InlineData(600, null)]
    [InlineData(601, 30)]
    [InlineData(5 * 3600, 360)]
    public void The_part_timer_is_paid_by_the_minute_for_two_hours_at_most(int secondsAway, int? coins)
    {
        Restart(secondsAway);
        Assert.Equal(coins != null, play.Get<WelcomeBackDialog>().IsShowing);
        if (coins == null)
            return;
        play.Tap($"{Panel}/Answers/Ok");
        // Calls the handler once more, as a second click would, so the sum below also shows that
        // one absence pays once.
        play.Get<WelcomeBackDialog>().OnOkButtonClick();
        Assert.Equal(1700 + coins, Coins);
        Restart(secondsAway: 0, isKilled: true);
        Assert.False(play.Get<WelcomeBackDialog>().IsShowing);
    }

    [Fact]
    public void A_notice_follows_the_pay()
    {
        // The day passes before the old game is told to quit, so the absence itself is one hour,
        // but the next start falls on another date.
        play.Calendar.Advance(TimeSpan.FromDays(1));
        Restart(secondsAway: 3600);
        Assert.Null(play.Find("Notice").FindActive("Dialog"));
        play.Tap($"{Panel}/Answers/Ok");
        Assert.Contains("coin_hand", play.Audio.Played);
        Assert.DoesNotContain("coin_bag", play.Audio.Played);
        play.Wait(seconds: 1);
        play.Tap("Notice/Dialog/Panel/Ok");
        play.Wait(seconds: .5);
        Assert.Null(play.Find("Notice").FindActive("Dialog"));
    }

    [Fact]
    public void Time_that_was_played_before_a_crash_is_not_paid()
    {
        Restart(secondsAway: 0);
        play.Calendar.Advance(TimeSpan.FromHours(1));
        play.Wait(seconds: 60 + 16);
        // 600 seconds is the longest absence without pay, so the dialog would show if the hour
        // played before the kill were counted as well.
        Restart(secondsAway: 600, isKilled: true);
        Assert.Equal(1700, Coins);
        Assert.False(play.Get<WelcomeBackDialog>().IsShowing);
    }

    [Fact]
    public void The_pay_is_tripled_once_and_the_pro_works_longer()
    {
        play.Get<CloverPersistence>().Value = 50;
        Restart(5 * 3600);
        play.Tap($"{Panel}/Multiply/Payments/Ads");
        play.WatchAd();
        Assert.Equal(0, play.Stage.Clocks.GameSpeed);
        // The ad has already tripled the pay, so this tap must cost nothing: the 50 clovers are
        // still there at the end.
        play.Tap($"{Panel}/Multiply/Payments/Clovers");
        play.Tap($"{Panel}/ProSuggestion/Payments/Buy");
        play.BuyInStore();
        play.Tap($"{Panel}/Answers/Ok");
        // The pro is paid for all five hours, 5 * 180 = 900 instead of 360, and the tripling from
        // before the purchase still applies: 1700 + 2700 = 4400.
        Assert.Equal((1700 + 3 * 900, 50), (Coins, play.Get<CloverPersistence>().Value));
    }

    [Fact]
    public void The_pros_offer_includes_the_pay_that_a_crash_left_unpaid()
    {
        Restart(5 * 3600);
        // The kill comes before Ok, so the first 360 coins are still owed when the second absence
        // begins.
        Restart(5 * 3600, isKilled: true);
        var offer = ((Price)play.Find($"{Panel}/ProSuggestion").FindActive("Estimation")!).Amount;
        play.Tap($"{Panel}/ProSuggestion/Payments/Buy");
        play.BuyInStore();
        play.Tap($"{Panel}/Answers/Ok");
        // The offer adds the 360 owed to 5 * 180 = 900 for the new absence.
        Assert.Equal(("1260", 1700 + 1260), (offer, Coins));

        // Restoring purchases must not bring back pay that was already collected.
        play.Get<SettingsDialog>().Show();
        play.Wait(seconds: .5);
        play.Tap("SettingsDialog/Container/Panel/Links/Row/Restore");
        play.Step(3);
        Assert.Equal(0, play.Get<AwayPay>().Coins);
    }

    [Theory]
    [InlineData("cross")]
    [InlineData("back key")]
    [InlineData("end of the game")]
    [InlineData("crash")]
    public void Tripled_pay_arrives_however_the_dialog_ends(string end)
    {
        play.Get<CloverPersistence>().Value = 20;
        Restart(5 * 3600);
        play.Tap($"{Panel}/Multiply/Payments/Clovers");
        if (end == "cross")
            play.Tap("WelcomeBackDialog/Container/Close");
        else if (end == "back key")
            play.Stage.Input.PressBack();
        else
            Restart(secondsAway: 60, isKilled: end == "crash");
        // After the last two endings play is already the restarted game, so these values come from
        // its data folder.
        Assert.Equal((1700 + 3 * 360, 0), (Coins, play.Get<CloverPersistence>().Value));

        // 60 seconds are too short to earn anything, so more coins or a dialog would mean that the
        // old pay came twice.
        Restart(secondsAway: 60, isKilled: true);
        Assert.Equal(1700 + 3 * 360, Coins);
        Assert.False(play.Get<WelcomeBackDialog>().IsShowing);
    }

    [Fact]
    public void A_buff_runs_on_over_a_restart_and_its_circle_goes_with_it()
    {
        play.Get<Buffer>().Buff(Buffer.Id.DogCatBook);
        // 290 seconds away leave the buff running and 11 more end it, which puts its length
        // between 290 and about 301 seconds.
        Restart(secondsAway: 290);
        Assert.True(play.Get<Buffer>().IsBuffing(Buffer.Id.DogCatBook));
        Assert.True(play.Find("DogCatBookCircle/Container").Active);
        play.Wait(seconds: 11);
        Assert.False(play.Get<Buffer>().IsBuffing());
        Assert.False(play.Find("DogCatBookCircle/Container").Active);
    }

    [Fact]
    public void The_supporter_pays_what_it_showed_when_it_was_opened_and_an_aborted_video_holds_no_buff()
    {
        var supporter = play.Get<CoinSupporter>();
        for (var seconds = 0; !supporter.IsShowing && seconds < 721; seconds++)
            play.Wait(seconds: 1);
        play.Get<Buffer>().Buff(Buffer.Id.HotWheather);
        play.Wait(seconds: .3);
        play.Tap("CoinSupporter");
        // Longer than the six-second steps in which the fur ball test collects changing offers, so
        // the open dialog has to keep the one it began with.
        play.Wait(seconds: 7);
        play.Tap("DoubleOptionDialog/Container/Panel/Answers/RightOption/RightOption");
        play.AbortAd();
        Assert.Equal(0, play.Get<ChristmasCandyPersistence>().Value);
        Assert.True(play.Get<Buffer>().IsBuffing());

        play.Tap("DoubleOptionDialog/Container/Panel/Answers/RightOption/RightOption");
        play.WatchAd();
        Assert.Equal(8, play.Get<ChristmasCandyPersistence>().Value);
        Assert.False(supporter.IsShowing);
        for (var seconds = 0; !supporter.IsShowing && seconds < 721; seconds++)
            play.Wait(seconds: 1);
        Assert.True(supporter.IsShowing);
    }

    /// <summary>
    /// Balls owned and balls on the pets count together: 30 + 0 still leaves room for the offer, 31
    /// + 0 and 30 + 1 do not. The last row shows that the costume tutorial is no condition.
    /// </summary>
    [Theory]
    [InlineData(30, 0, true)]
    [InlineData(31, 0, false)]
    [InlineData(30, 1, false)]
    [InlineData(0, 0, true, false)]
    public void The_supporter_offers_fur_balls_from_the_start_while_all_of_them_fit(int owned, int onPets, bool isOffered, bool knowsCostumes = true)
    {
        play.Application.Get<Preferences>().Set(TutorialManager.KeyOf(TutorialManager.Sequence.Furball), knowsCostumes);
        play.Get<FurBallPersistence>().Value = owned;
        var supporter = play.Get<CoinSupporter>();
        for (var seconds = 0; !supporter.IsShowing && seconds < 721; seconds++)
            play.Wait(seconds: 1);

        // Meanwhile, the pets may have shed new ones.
        play.Get<Pet>().SetFurball(play.Application.GivePet(BreedScriptableDictionary.Key.Goldie).InstanceId, onPets);
        // Four looks, six seconds apart, collect the offers in turn. The coupon has to be among
        // them in every case, which shows that the rotation ran even when fur balls are missing.
        HashSet<CoinSupporter.SupportType> offers = [];
        for (var rotation = 0; rotation < 4; rotation++)
        {
            play.Wait(seconds: 6);
            offers.Add(supporter.CurrentSupportType);
        }
        Assert.Equal((true, isOffered), (offers.Contains(CoinSupporter.SupportType.BestFriendCoupon), offers.Contains(CoinSupporter.SupportType.Furball)));
    }

    [Fact]
    public void An_offer_that_arrives_in_the_kitchen_waits_for_the_park_and_makes_way_for_the_map()
    {
        var supporter = play.Get<CoinSupporter>();
        play.Travel(WildlifeArea.Id.WindBlowBench);
        play.Wild(BreedScriptableDictionary.Key.Cheese).OnTakingOrder();
        var cook = new Cook(play);
        cook.Enter();
        play.Get<Shop>().Show();
        play.Get<Shop>().Hide();
        // Neither closing the shop nor the full wait may let the offer through in the kitchen.
        play.Wait(seconds: 721);
        Assert.False(supporter.IsShowing);

        cook.MakeOrder();
        cook.HandOver();
        cook.Leave();
        Assert.True(supporter.IsShowing);
        play.Get<ContextMenus>().CurrentMenu = play.Get<Map>();
        play.Wait(seconds: .5);
        Assert.False(supporter.IsShowing);
        play.Get<Map>().GoBack();
        play.Wait(seconds: .5);
        Assert.True(supporter.IsShowing);
    }

    [Fact]
    public void Snow_lasts_as_long_as_its_last_start_asked()
    {
        var snow = play.Get<SnowingPlayer>();
        // The second start replaces the first: snow must outlast the first end at 2 seconds and
        // stop at 4, not at 2 + 4 = 6.
        snow.Play(2);
        snow.Play(4);
        play.Wait(seconds: 3.9);
        Assert.True(snow.IsPlaying);
        play.Wait(seconds: .2);
        Assert.False(snow.IsPlaying);
    }

    public void Dispose()
    {
        play.Dispose();
        earlier.ForEach(static game => game.Dispose());
    }

    /// <summary>
    /// Ends the game and starts the next one secondsAway later. A killed game gets no quit event,
    /// so the next one finds only what was saved before. The calendar moves before Load and
    /// OpenPark, so that the new game already sees the later time when it starts.
    /// </summary>
    private void Restart(int secondsAway, bool isKilled = false)
    {
        if (!isKilled)
            play.Stage.Tell(ApplicationEvent.Quitting);
        earlier.Add(play);
        play = new(dataFolder: play.DataFolder, calendar: play.Calendar);
        play.Calendar.Advance(TimeSpan.FromSeconds(secondsAway));
        play.Application.Get<GameDataLoader>().Load();
        play.OpenPark();
    }
}
