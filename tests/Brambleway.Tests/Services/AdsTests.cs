using Engine;
using Player;
using Vesk.Localize;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class AdsTests : ServiceTest
{
    /// <summary>
    /// Outcomes in the order they arrive, true for earned and false for failed. The list belongs to
    /// the test and not to the game, so it outlives a restart.
    /// </summary>
    private readonly List<bool> answers = [];

    /// <summary>
    /// The aborted ad reports false and leaves the count at 2. One ad is watched before the kill
    /// and one after it, and only the second of these brings the reward.
    /// </summary>
    [Fact]
    public void A_purchase_of_two_ads_survives_a_restart_and_an_aborted_ad_does_not_count()
    {
        Play.Begin(GameState.TutorialsDone);
        var purchaser = Purchaser();
        purchaser.RequestAds();
        Play.AbortAd();
        Assert.EndsWith(" x 2", purchaser.GetAdsText());
        purchaser.RequestAds();
        Play.WatchAd();
        Assert.Equal([false], answers);

        KillAndStartAgain();
        Play.Start();
        Purchaser().RequestAds();
        Play.WatchAd();
        Assert.Equal([false, true], answers);

        // Called again after the restart, because the first purchaser is gone with its game. The
        // same arguments let the new one go on with the stored count.
        AdsPurchaser Purchaser() => Add(new AdsPurchaser("cake", AdsPlacement.BuyTile, watchCount: 2)
        {
            WatchedLastAds = () => answers.Add(true),
            Failed = () => answers.Add(false),
        });
    }

    /// <summary>
    /// Half a second before the end brings nothing, half a second after it brings 3 flyers,
    /// although nobody has closed the ad or claimed them.
    /// </summary>
    [Theory]
    [InlineData(AdPlayer.Seconds - .5, 0)]
    [InlineData(AdPlayer.Seconds + .5, 3)]
    public void Quitting_gives_the_reward_of_an_ad_that_has_ended(double watched, int flyers)
    {
        Play.Begin(GameState.TutorialsDone);
        Play.OpenShop(ShopTab.Id.Today);
        var before = Get<FlyerPersistence>().Value;
        Play.Buy("FlyerForAds");
        Play.Wait(watched);
        Play.Stage.Tell(ApplicationEvent.Paused);
        Play.Stage.Tell(ApplicationEvent.Quitting);
        KillAndStartAgain();
        Assert.Equal(before + flyers, Play.Application.Get<FlyerPersistence>().Value);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void An_ad_plays_its_jingle_unless_effects_are_switched_off(bool isMuted, int jingles)
    {
        Play.Begin(GameState.TutorialsDone);
        Get<SoundPlayer>().MuteEffect = isMuted;
        // Sounds from the opening of the park would otherwise be in the list too.
        Play.Audio.Played.Clear();
        Get<RewardedVideo>().Watch(AdsPlacement.Buff, answers.Add);
        Play.Wait(seconds: 1);
        Assert.Equal(jingles, Play.Audio.Played.Count(name => AdSpots.All.Any(spot => name.StartsWith(spot.Jingle, StringComparison.Ordinal))));
    }

    [Fact]
    public void The_17th_ad_of_a_day_is_shown_and_the_next_day_recharges_the_skips()
    {
        Play.Begin(GameState.TutorialsDone);
        var events = Play.RecordEvents();
        var purchaser = Add(new AdsPurchaser("cake", AdsPlacement.BuyTile));
        Get<Ads>().PurchaseNoAds();
        // All 16 skips go within one frame and no ad appears. The next request finds none left and
        // has to show one.
        for (var i = 0; i < 16; i++)
            purchaser.RequestAds();
        Assert.False(Play.IsAdShowing());
        Play.Wait(seconds: 1.7);
        Assert.True(Shows(Language.Id.TodaysAdsSkipAllUsed));

        purchaser.RequestAds();
        Play.WatchAd();
        Assert.Equal(
            [.. Enumerable.Repeat("True", 16), "False"],
            events.Where(sent => sent.Name == "purchase_ads").Select(sent => (string)sent["is_daily_ads_skip"]!));
        // The skips are read before the request, so the recharge to 16 must not depend on an ad
        // being asked for. A step of 31 days can land on the same day of the month as the step
        // before, where comparing day numbers alone would miss the change.
        foreach (var days in (int[])[1, 31])
        {
            Play.Calendar.Advance(TimeSpan.FromDays(days));
            Assert.Equal(16, Get<Ads>().GetNoAdsDaily());
            purchaser.RequestAds();
            Assert.Equal(15, Get<Ads>().GetNoAdsDaily());
        }
        Assert.Equal(2, Play.Stage.Clocks.Now.Day);
    }

    [Fact]
    public void Enter_claims_what_a_watched_video_brings()
    {
        Play.Begin(GameState.TutorialsDone);
        Get<RewardedVideo>().Watch(AdsPlacement.Buff, answers.Add);
        Play.Wait(seconds: AdPlayer.Seconds + .5);
        Play.Stage.Keyboard.Press(EditKey.Enter);
        Play.Wait(seconds: .5);
        Assert.Equal([true], answers);
    }

    /// <summary>
    /// The first 16 videos are answered by skips and the 17th is really shown. Midnight passes
    /// while it runs, so it must earn its reward and leave the new day's 16 skips whole.
    /// </summary>
    [Fact]
    public void A_video_watched_past_midnight_uses_no_skip_of_the_new_day()
    {
        Play.Begin(GameState.TutorialsDone);
        Get<Ads>().PurchaseNoAds();
        for (var i = 0; i < 17; i++)
            Get<RewardedVideo>().Watch(AdsPlacement.Buff, answers.Add);
        Play.Calendar.Advance(TimeSpan.FromDays(1));
        Play.WatchAd();
        Assert.Equal(17, answers.Count(isEarned => isEarned));
        Assert.Equal(16, Get<Ads>().GetNoAdsDaily());
    }

    [Fact]
    public void A_failure_after_the_start_reports_false_and_resumes_the_game_and_the_buff()
    {
        using var errors = new ExpectedErrors("cannot be played");
        Play.Begin(GameState.TutorialsDone);
        Get<Buffer>().Buff(Buffer.Id.DogCatBook);
        Get<LocalAdNetwork>().Mode = StandInMode.Fails;
        Get<RewardedVideo>().Watch(AdsPlacement.Buff, answers.Add);
        // The failure comes only with the next steps. Until then the game and the buff are halted
        // as for a real ad, and both have to be set going again.
        Assert.Equal(0, Play.Stage.Clocks.GameSpeed);
        Assert.True(Get<Buffer>().IsPaused(Buffer.Id.DogCatBook));
        Play.Step(2);
        Assert.Equal([false], answers);
        Assert.Equal(1, Play.Stage.Clocks.GameSpeed);
        Assert.False(Get<SoundPlayer>().IsSilenced);
        Assert.True(Get<Buffer>().IsBuffing(Buffer.Id.DogCatBook));
    }

    [Fact]
    public void Without_a_video_the_button_is_off_unless_it_is_locked_or_a_skip_is_left()
    {
        Play.Begin(GameState.TutorialsDone);
        var (free, locked) = (new AdsButton(), new AdsButton());
        Button[] buttons = [new("A", "", Theme.Free) { Components = [free] }, new("B", "", Theme.Free) { Components = [locked] }];
        Play.Show(buttons);
        Play.Wait(seconds: 1);
        locked.IsLock = true;
        Get<LocalAdNetwork>().HasVideo = false;
        Play.Wait(seconds: 1);
        // Without a video the free button goes off, while the locked one stays on.
        Assert.Equal([false, true], buttons.Select(button => button.IsInteractable));
        Get<Ads>().PurchaseNoAds();
        // No time passes after the purchase, so the button has to take the new skips into account
        // at once.
        Assert.True(buttons[0].IsInteractable);
    }

    /// <summary>
    /// Four hours are 240 minutes: an ad loaded 239 minutes ago is still shown, and at 240 it has
    /// expired.
    /// </summary>
    [Theory]
    [InlineData(239, AppOpenAds.StatusEnum.Showing)]
    [InlineData(240, AppOpenAds.StatusEnum.ShowFail)]
    public void The_ad_on_returning_keeps_for_four_hours(int minutes, AppOpenAds.StatusEnum status)
    {
        // Lets the ad load first, as its age counts from then.
        Play.Step(10);
        Play.Calendar.Advance(TimeSpan.FromMinutes(minutes));
        Get<AppOpenAds>().ShowIfAvailable();
        Play.Step(2);
        Assert.Equal(status, Get<AppOpenAds>().Status);
    }

    [Fact]
    public void A_return_in_the_middle_of_an_ad_brings_no_second_one_and_keeps_the_reward()
    {
        Play.Begin(GameState.TutorialsDone);
        Get<RewardedVideo>().Watch(AdsPlacement.Buff, answers.Add);
        Play.Wait(seconds: 2);
        Play.Stage.Tell(ApplicationEvent.Paused);
        // The player is away in the middle of the video. The return must not put another ad on
        // top, and the running one still pays.
        Play.Calendar.Advance(TimeSpan.FromMinutes(3));
        Play.Stage.Tell(ApplicationEvent.Resumed);
        Play.Wait(seconds: 1);
        Assert.Single(Play.Find("PlatformCanvas").Children, shown => shown.Name == "Advertisement");
        Play.WatchAd();
        Assert.Equal([true], answers);
    }

    [Fact]
    public void Interstitials_are_paced_by_time_pattern_and_tries()
    {
        Play.Begin(GameState.TutorialsDone);
        var shown = 0;
        Play.Stage.Scenes[^1].Container.Instance(new Interstitials(Get<Ads>())
        {
            Network = onClose =>
            {
                shown++;
                onClose?.Invoke();
            },
        });
        var settings = AddRemoteSettings();
        var (time, tries) = (Add(new TimeInterstitialShower(-2)), Add(new TryInterstitialShower(3, 5)));
        var pattern = Add(new RemotePatternInterstitialShower("pattern"));
        settings.Publish(new() { ["pattern"] = " 1 , 0,0 " });

        // The pattern is read as 1, 0, 0 despite the blanks and then repeats, which gives asks 0,
        // 3 and 6.
        Assert.Equal([0, 3, 6], ShownAt(8, pattern.Show));
        // Shown on the third try, five tries later and three tries after that, so the two numbers
        // take turns.
        Assert.Equal([2, 7, 10], ShownAt(11, _ => tries.AddTryAndShow()));
        // The asks are .9 seconds apart. After the first ad, 1.8 seconds are too short and 2.7 are
        // enough, hence ask 3.
        Assert.Equal([0, 3], ShownAt(5, _ =>
        {
            Play.Wait(seconds: .9);
            time.CheckTimeAndShow();
        }));

        // Returns the indices of the asks that raised the counter, each compared with its value
        // just before.
        int[] ShownAt(int count, Action<int> ask) => [.. Enumerable.Range(0, count).Where(i =>
        {
            var before = shown;
            ask(i);
            return shown > before;
        })];
    }
}
