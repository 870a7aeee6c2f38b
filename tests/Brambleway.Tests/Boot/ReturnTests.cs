using Engine;
using Player;
using Vesk.UI;
using Vesk.Util;

namespace Brambleway.Tests;

/// <summary>What the player sees after having been away.</summary>
public sealed class ReturnTests : IDisposable
{
    private readonly TimeServers servers = new();
    private readonly ScenePlayer play;
    private bool hasNetwork = true;

    public ReturnTests() => play = new(
        calendar: new(TimeServers.Time),
        network: new() { Servers = [servers.Open("good")], HasNetwork = () => hasNetwork });

    private SplashScreen Splash => play.Application.Get<SplashScreen>();

    private bool IsOffline =>
        play.Stage.Find(nameof(NoInternetConnectionDialog))?.Get<NoInternetConnectionDialog>().IsShowing ?? false;

    [Fact]
    public void Two_minutes_away_cover_the_game_until_the_time_is_known()
    {
        play.Start();
        play.Wait(seconds: 2);
        Minimise(seconds: 119);
        Assert.False(Splash.IsShowing);

        Minimise(seconds: 121);
        Assert.True(Splash.IsShowing);
        play.Wait(seconds: .9);
        Assert.True(Splash.IsShowing);
        play.WaitForWorkers(() => !Splash.IsShowing, "the game");
        Assert.False(IsOffline);
    }

    [Fact]
    public void The_back_key_closes_nothing_behind_the_splash()
    {
        play.Start();
        play.Wait(seconds: 2);
        play.Get<Album>().Open();
        Minimise(seconds: 121);
        play.Wait(seconds: .2);
        play.Stage.Input.PressBack();
        Assert.True(play.Get<Album>().IsShowing);

        play.WaitForWorkers(() => !Splash.IsShowing, "the game");
        play.Step(2);
        play.Stage.Input.PressBack();
        Assert.False(play.Get<Album>().IsShowing);
    }

    [Fact]
    public void The_wardrobes_commercial_does_not_lie_on_the_splash()
    {
        play.Start();
        play.Wait(seconds: 2);
        play.Get<Closet>().Open();
        play.Wait(seconds: 1);
        var banner = (Element)play.Find("AdBanner");
        Assert.Equal(1, banner.Opacity);
        Minimise(seconds: 121);
        Assert.Equal(0, banner.Opacity);
        play.WaitForWorkers(() => !Splash.IsShowing, "the game");
        play.Step();
        Assert.Equal(1, banner.Opacity);
    }

    [Theory]
    [InlineData(5, 60, false)]
    [InlineData(-60, 3000, true)]
    public void A_wrong_clock_changes_nothing_about_an_absence(int minutesFast, double secondsAway, bool isCovered)
    {
        play.Calendar.AdjustTime(new DateTimeOffset(TimeServers.Time).AddMinutes(minutesFast));
        play.Start();
        play.Wait(seconds: 2);
        Minimise(secondsAway);
        Assert.Equal(isCovered, Splash.IsShowing);
    }

    [Fact]
    public void A_guest_in_the_kitchen_waits_until_the_player_sees_it_again()
    {
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.TutorialsDone);
        var guest = play.Wild(BreedScriptableDictionary.Key.Cheese);
        guest.MakePromoteHunger();
        play.Get<Kitchen>().MoveIn(guest);
        play.Wait(seconds: 3);
        var patience = ((Label)play.Find("WaitingPercentText")).Text;
        var sound = play.Application.Get<SoundPlayer>();

        Minimise(seconds: 121);
        play.Wait(seconds: 4);
        Assert.True(play.IsAdShowing());
        Assert.True(sound.IsSilenced);
        play.WaitForWorkers(() => !Splash.IsShowing, "the game");

        Assert.False(sound.IsSilenced);
        Assert.Equal(patience, ((Label)play.Find("WaitingPercentText")).Text);
        play.Wait(seconds: 3);
        Assert.NotEqual(patience, ((Label)play.Find("WaitingPercentText")).Text);
    }

    [Fact]
    public void Hours_away_end_with_the_pay_of_the_part_timer()
    {
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.TutorialsDone);
        Minimise(seconds: 5 * 3600);
        play.WaitForWorkers(() => play.Get<WelcomeBackDialog>().IsShowing, "the dialog");
        play.Wait(seconds: 1);
        play.Tap("WelcomeBackDialog/Container/Panel/Answers/Ok");
        Assert.Equal(1700 + 360, play.Get<CoinPersistence>().Value);
    }

    [Theory]
    [InlineData("minimised again")]
    [InlineData("closed")]
    [InlineData("closed before the time is known")]
    [InlineData("without a network")]
    public void The_pay_survives_an_unusual_return(string way)
    {
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.TutorialsDone);
        hasNetwork = way != "without a network";
        Minimise(seconds: 5 * 3600);
        if (way != "closed before the time is known")
            play.Wait(seconds: .5);
        if (way == "minimised again")
            Minimise(seconds: 5);
        if (way.StartsWith("closed", StringComparison.Ordinal))
        {
            play.Stage.Tell(ApplicationEvent.Quitting);
            using var next = new ScenePlayer(dataFolder: play.DataFolder, calendar: play.Calendar);
            next.Application.Get<GameDataLoader>().Load();
            next.OpenPark();
            next.Get<WelcomeBackDialog>().Hide();
            Assert.Equal(1700 + 360, next.Get<CoinPersistence>().Value);
            return;
        }
        play.WaitForWorkers(() => play.Get<WelcomeBackDialog>().IsShowing, "the dialog");
        play.Get<WelcomeBackDialog>().Hide();
        Assert.Equal(1700 + 360, play.Get<CoinPersistence>().Value);
    }

    [Fact]
    public void The_pay_waits_for_a_time_server_that_answers_after_the_start_and_then_comes_in_the_editor_too()
    {
        var answer = new TaskCompletionSource<DateTime>();
        using var next = RestartByNetworkTime(answer.Task, hoursAway: 5);
        next.Wait(seconds: 5);
        Assert.False(next.Get<WelcomeBackDialog>().IsShowing);

        next.Tap("EditButton");
        answer.SetResult(TimeServers.Time.AddHours(5));
        next.WaitForWorkers(() => next.Get<AwayPay>().Coins > 0, "the pay");
        next.Step(2);
        Assert.True(next.Get<WelcomeBackDialog>().IsShowing);
        next.Get<WelcomeBackDialog>().Hide();
        Assert.Equal(play.Get<CoinPersistence>().Value + 360, next.Get<CoinPersistence>().Value);
    }

    [Fact]
    public void What_is_played_until_a_time_server_answers_is_no_absence()
    {
        var answer = new TaskCompletionSource<DateTime>();
        using var next = RestartByNetworkTime(answer.Task, hoursAway: 0);
        next.Wait(seconds: 5);
        next.Calendar.Advance(TimeSpan.FromHours(2));
        answer.SetResult(TimeServers.Time.AddHours(2));
        next.WaitForWorkers(() => next.Application.Get<NTPTime>().EstimatedCurrentTimeBasedLastRefreshDeviceTime != null, "the time");
        next.Wait(seconds: 1);
        Assert.Equal((0, false), (next.Get<AwayPay>().Coins, next.Get<WelcomeBackDialog>().IsShowing));
    }

    [Fact]
    public void Pay_that_waits_for_the_player_is_kept_beside_that_of_the_next_absence()
    {
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.TutorialsDone);
        play.Get<CloverPersistence>().Value = 20;
        Minimise(seconds: 1800);
        play.WaitForWorkers(() => play.Get<WelcomeBackDialog>().IsShowing, "the dialog");
        play.Wait(seconds: 1);
        play.Tap("WelcomeBackDialog/Container/Panel/Multiply/Payments/Clovers");

        Minimise(seconds: 1800);
        play.WaitForWorkers(() => !Splash.IsShowing, "the game");
        play.Wait(seconds: 1);
        play.Tap("WelcomeBackDialog/Container/Panel/Answers/Ok");
        Assert.Equal((1700 + 3 * 90 + 90, 0), (play.Get<CoinPersistence>().Value, play.Get<CloverPersistence>().Value));
    }

    /// <summary>Each half an hour earns 90 coins.</summary>
    [Fact]
    public void A_video_triples_all_unpaid_coins_even_if_the_player_was_away_again_during_it()
    {
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.TutorialsDone);
        Minimise(seconds: 1800);
        play.WaitForWorkers(() => play.Get<WelcomeBackDialog>().IsShowing, "the dialog");
        play.Wait(seconds: 1);
        play.Tap("WelcomeBackDialog/Container/Panel/Multiply/Payments/Ads");
        play.Wait(seconds: 1);
        Minimise(seconds: 1800);
        play.WaitForWorkers(() => !Splash.IsShowing, "the game");
        play.WatchAd();
        play.Tap("WelcomeBackDialog/Container/Panel/Answers/Ok");
        Assert.Equal(1700 + 3 * (90 + 90), play.Get<CoinPersistence>().Value);

        play.Wait(seconds: 1);
        Minimise(seconds: 1800);
        play.WaitForWorkers(() => play.Get<WelcomeBackDialog>().IsShowing, "the dialog");
        play.Wait(seconds: 1);
        play.Tap("WelcomeBackDialog/Container/Panel/Answers/Ok");
        Assert.Equal(1700 + 3 * (90 + 90) + 90, play.Get<CoinPersistence>().Value);
    }

    [Fact]
    public void A_pause_during_loading_does_not_count_as_a_return()
    {
        play.Start();
        play.Wait(seconds: 2);
        play.Stage.Tell(ApplicationEvent.Quitting);

        using var next = new ScenePlayer(dataFolder: play.DataFolder, calendar: play.Calendar);
        next.Calendar.Advance(TimeSpan.FromDays(1));
        next.Game.Start();
        next.Step(10);
        next.Stage.Tell(ApplicationEvent.Paused);
        next.Stage.Tell(ApplicationEvent.Resumed);
        var splash = next.Application.Get<SplashScreen>();
        next.WaitForWorkers(() => next.Stage.Find("Play") != null && !splash.IsShowing, "the park");
        next.Wait(seconds: 3);
        Assert.False(splash.IsShowing);
    }

    [Fact]
    public void Silent_time_servers_on_a_working_network_are_not_called_offline()
    {
        using var silent = new TimeServers();
        using var next = new ScenePlayer(network: new() { Servers = [silent.Open("silent")], HasNetwork = () => true });
        next.Game.Start();
        next.Wait(seconds: 3.5);
        Assert.False(next.Find(nameof(NoInternetConnectionDialog)).Get<NoInternetConnectionDialog>().IsShowing);
    }

    [Fact]
    public void Offline_a_dialog_says_so_after_three_seconds_and_looks_again_when_asked()
    {
        hasNetwork = false;
        play.Start();
        play.Application.Get<BramblewaySplashScreen>().Show();
        play.Wait(seconds: 2.9);
        Assert.False(IsOffline);
        play.Wait(seconds: .4);
        Assert.True(IsOffline);

        hasNetwork = true;
        play.Wait(seconds: .3);
        play.Tap("TryAgain");
        play.WaitForWorkers(() => play.Application.Get<NTPTime>().EstimatedCurrentTimeBasedLastRefreshDeviceTime != null, "the time");
        play.Wait(seconds: 3.1);
        Assert.False(IsOffline);
    }

    [Fact]
    public void An_advertisement_that_never_ends_does_not_lock_the_game()
    {
        play.Start();
        play.Wait(seconds: 2);
        var network = play.Application.Get<LocalAppOpenNetwork>();
        network.Mode = StandInMode.Silent;
        Minimise(seconds: 121);
        play.WaitForWorkers(() => play.Application.Get<NTPTime>().EstimatedCurrentTimeBasedLastRefreshDeviceTime != null, "the time");
        play.Wait(seconds: 10);
        Assert.True(Splash.IsShowing);
        play.Wait(seconds: 22);
        Assert.False(Splash.IsShowing);

        network.Mode = StandInMode.Works;
        play.Wait(seconds: 6);
        Minimise(seconds: 121);
        play.WaitForWorkers(() => !Splash.IsShowing, "the game");
    }

    public void Dispose()
    {
        play.Dispose();
        servers.Dispose();
    }

    /// <summary>Closes a game that goes by the time of the network, and starts it again while the time servers are slow.</summary>
    private ScenePlayer RestartByNetworkTime(Task<DateTime> answer, double hoursAway)
    {
        File.WriteAllText(Path.Combine(play.DataFolder, "tuning.json"), """{ "is_offline_timer_by_ntp": 1 }""");
        play.Start();
        play.WaitForWorkers(() => play.Application.Get<NTPTime>().EstimatedCurrentTimeBasedLastRefreshDeviceTime != null, "the time");
        play.Stage.Tell(ApplicationEvent.Quitting);
        play.Calendar.Advance(TimeSpan.FromHours(hoursAway));
        var next = new ScenePlayer(
            dataFolder: play.DataFolder,
            calendar: play.Calendar,
            network: new() { HasNetwork = () => true, AskServer = (_, _) => answer })
        {
            IsCalendarRunning = true,
        };
        next.Start();
        return next;
    }

    private void Minimise(double seconds)
    {
        play.Stage.Tell(ApplicationEvent.Paused);
        play.Calendar.Advance(TimeSpan.FromSeconds(seconds));
        play.Stage.Tell(ApplicationEvent.Resumed);
        play.Step();
    }
}
