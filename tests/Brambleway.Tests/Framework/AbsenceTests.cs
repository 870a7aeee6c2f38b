/*
 * Checks how the game measures and reports the time a player was away. Open starts the scene with
 * an OfflineTimer and writes its two streams into log: "reload" when data must be loaded again,
 * and the seconds away with the boot type once the length is settled. The tests move the scene's
 * fake clock by playing, minimising or closing, then compare the whole log. Log, clock and save
 * folder outlive a Close, so a second Open acts as the next launch, and each Open must subscribe
 * anew because it gets a new container. Other tests cover launch days, play time and the time
 * zone.
 */
using Engine;
using R3;
using Vesk.Application;
using Vesk.Persistence;
using Vesk.Scheduler;
using Vesk.Util;

namespace Brambleway.Tests;

public sealed class AbsenceTests : IDisposable
{
    private readonly FrameworkScene game = new();
    private readonly List<string> log = [];

    [Fact]
    public void Only_a_long_absence_reloads_and_its_length_waits_for_the_last_answer_of_the_time_servers()
    {
        Open();
        game.Play(1);
        // The limit for a reload lies between this pause of 119 seconds and the next one of 121.
        game.Minimise(119);
        Assert.Empty(log);

        game.Minimise(121);
        game.Get<NTPTime.RefreshSubject>().Publish(new(IsSuccess: false, WillRetry: true, null, null));
        Assert.Equal(["reload"], log);

        // A failure without a retry is the last answer, so the length is reported now. The success
        // that follows must not report the same absence a second time.
        game.Get<NTPTime.RefreshSubject>().Publish(new(IsSuccess: false, WillRetry: false, null, null));
        game.Get<NTPTime.RefreshSubject>().Publish(new(IsSuccess: true, WillRetry: false, null, null));
        Assert.Equal(["reload", "121 Resume"], log);
    }

    [Fact]
    public void The_sleep_of_the_machine_counts_although_it_is_noticed_after_waking()
    {
        Open();
        var uptime = TimeSpan.FromDays(1);
        // Uptime is a captured variable, so the test moves it apart from the calendar. Sleep shows
        // as a jump in uptime between two calls of NoticeSleep.
        var pauses = new Desktop.Pauses(game.Stage, () => uptime);
        for (var i = 0; i < 7; i++)
        {
            game.Play(1);
            uptime += TimeSpan.FromSeconds(1);
            pauses.NoticeSleep();
        }
        Assert.False(pauses.IsPaused);

        // The clock is corrected.
        game.Calendar.AdjustTime(game.Calendar.GetUtcNow().AddMinutes(5));
        // The calendar jumped five minutes while uptime stood still, so this is no sleep.
        pauses.NoticeSleep();
        Assert.False(pauses.IsPaused);

        game.Calendar.AdjustTime(game.Calendar.GetUtcNow().AddHours(8));
        // Calendar and uptime both move by eight hours before the call, which therefore pauses the
        // game late. The absence must still start before the sleep: 8 * 3600 = 28800 seconds.
        uptime += TimeSpan.FromHours(8);
        pauses.NoticeSleep();
        pauses.Resume();
        game.Get<NTPTime.RefreshSubject>().Publish(new(IsSuccess: true, WillRetry: false, null, null));
        Assert.Equal(["reload", "28800 Resume"], log);
    }

    [Fact]
    public void A_game_that_resumes_after_a_journey_is_in_the_new_time_zone()
    {
        using var home = new TimeZone("Europe/Berlin");
        game.Open();
        var pauses = new Desktop.Pauses(game.Stage, static () => TimeSpan.Zero);
        Assert.Equal(1, TimeZoneInfo.Local.BaseUtcOffset.Hours);
        pauses.Pause();
        // The runtime caches TimeZoneInfo.Local, so changing the variable alone would leave
        // Berlin's offset of 1 in place. Tokyo's 9 appears only if the cache is cleared by the
        // time Resume returns.
        Environment.SetEnvironmentVariable("TZ", "Asia/Tokyo");
        pauses.Resume();
        Assert.Equal(9, TimeZoneInfo.Local.BaseUtcOffset.Hours);
    }

    /// <summary>By the clock, a correction would count as sleep.</summary>
    [Fact]
    public void Sleep_is_measured_by_the_time_since_the_machine_was_started()
    {
        var awake = TimeSpan.FromMilliseconds(Environment.TickCount64);
        Assert.InRange(Desktop.Uptime.Now, awake - TimeSpan.FromSeconds(1), awake + TimeSpan.FromDays(3650));
    }

    [Fact]
    public void The_next_start_reports_how_long_the_game_was_closed()
    {
        Open();
        game.Play(5);
        // A first launch has no earlier departure to measure from, so nothing is reported.
        Assert.Empty(log);

        game.Close(3600);
        Open();
        game.Play(1);
        Assert.Equal(["3600 Start"], log);
    }

    /// <summary>The window can be minimised between the end of loading and the first frame.</summary>
    [Fact]
    public void A_pause_before_the_first_frame_does_not_replace_the_absence()
    {
        Open();
        game.Play(5);
        game.Close(3600);
        Open();
        game.Get<ResumeLoadNotifier>().On = false;
        // These 10 seconds come before any frame has run. They must extend the 3600 seconds of the
        // closed game instead of starting a new absence, hence 3610.
        game.Minimise(10);
        game.Play(1);
        Assert.Equal(["3610 Start"], log);
    }

    [Fact]
    public void A_long_pause_during_the_opening_is_reported_at_once_and_not_lengthened_by_play()
    {
        Open();
        game.Get<ResumeLoadNotifier>().On = false;
        game.Play(1);
        // With the notifier off, 700 seconds cause no reload and are reported as a Start. The 300
        // seconds of play must not be added to them, nor the one-second pause to the 60 seconds of
        // closing.
        game.Minimise(700);
        game.Get<ResumeLoadNotifier>().On = true;
        game.Play(300);
        game.Minimise(1);
        game.Close(60);
        Open();
        game.Play(1);
        Assert.Equal(["700 Start", "60 Start"], log);
    }

    /// <summary>An hour that ends after the clock was changed in Berlin.</summary>
    [Theory]
    [InlineData("2024-03-31T00:30:00Z")]
    [InlineData("2024-10-27T00:30:00Z")]
    public void Summer_time_neither_lengthens_nor_shortens_an_absence(string left)
    {
        using var zone = new TimeZone("Europe/Berlin");
        game.Calendar.SetLocalTimeZone(TimeZoneInfo.Local);
        game.Calendar.AdjustTime(DateTimeOffset.Parse(left));
        Open();
        // In March the hour runs from 01:30 to 03:30 local time, in October from 02:30 to 02:30.
        // Subtracting local times would give two hours or none instead of 3600 seconds.
        game.Play(1);
        game.Close(3600);
        Open();
        game.Play(1);
        Assert.Equal(["3600 Start"], log);
    }

    [Fact]
    public void An_absence_whose_length_stays_unknown_counts_at_the_next_start()
    {
        Open();
        game.Get<SaveDataDispatcher>().Fetch(new NetworkTimeCounts());
        game.Play(1);
        game.Minimise(500);
        // No network time arrives, so the pause stays unreported and its beginning remains the
        // moment of leaving. The play after it counts as well: 500 + 70 + 30 = 600.
        game.Play(70);
        game.Close(30);
        Open();
        game.Play(1);
        Assert.Equal(["reload", "600 Start"], log);
    }

    [Fact]
    public void A_game_that_is_closed_while_minimised_was_left_when_it_was_minimised()
    {
        Open();
        game.Play(5);
        // Paused is sent by hand because Minimise would also resume. The absence runs from here:
        // 28800 seconds minimised plus 60 closed.
        game.Stage.Tell(ApplicationEvent.Paused);
        game.Calendar.Advance(TimeSpan.FromHours(8));
        game.Close(60);
        Open();
        game.Play(1);
        Assert.Equal(["28860 Start"], log);
    }

    [Fact]
    public void The_absence_is_not_reported_until_the_network_time_is_known()
    {
        Open();
        game.Get<SaveDataDispatcher>().Fetch(new NetworkTimeCounts());
        game.Play(1);
        game.Minimise(500);
        // Only the message is published, in a scene without a network. A success message alone
        // must not release the length while the timer counts by network time.
        game.Get<NTPTime.RefreshSubject>().Publish(new(IsSuccess: true, WillRetry: false, null, null));
        Assert.Equal(["reload"], log);
    }

    /// <summary>
    /// Whole days are counted from 00:00 of the first day and cut towards zero. Two minutes across
    /// midnight give 1, since 24:01 hours have passed since that midnight; going back from 5 March
    /// 00:00 to 1 March 12:00 is -3.5 days and gives -3.
    /// </summary>
    [Theory]
    [InlineData("2024-03-01 00:00", "2024-03-01 23:59", 0)]
    [InlineData("2024-03-01 23:59", "2024-03-02 00:01", 1)]
    [InlineData("2024-02-28 12:00", "2024-03-06 12:00", 7)]
    [InlineData("2024-03-05 12:00", "2024-03-01 12:00", -3)]
    public void Days_count_from_the_midnight_before_the_first_launch(string first, string next, int expected)
    {
        game.Calendar.AdjustTime(DateTimeOffset.Parse($"{first}Z"));
        game.Open();
        Assert.Equal((1, 0), (game.Get<Status>().LaunchCount, game.Get<Status>().RetentionDay));

        game.Close(0);
        game.Calendar.AdjustTime(DateTimeOffset.Parse($"{next}Z"));
        game.Open();
        var status = game.Get<Status>();
        Assert.Equal(expected, status.RetentionDay);
        Assert.Equal(2, status.LaunchCount);
    }

    /// <summary>Otherwise the game could never be started again.</summary>
    [Fact]
    public void Days_begin_anew_if_the_date_of_the_first_launch_cannot_be_read()
    {
        game.Open();
        // The stamp is overwritten with text that is no date. The update must neither throw nor
        // keep the old count, but start again at day 0.
        game.Get<Preferences>("PlainPreferences").Set("retentionStamp", "yesterday");
        game.Get<Status>().UpdateRetentionDay();
        Assert.Equal(0, game.Get<Status>().RetentionDay);
    }

    [Fact]
    public void Play_time_adds_up_over_launches_without_the_time_away()
    {
        game.Open();
        game.Play(10.5);
        game.Minimise(60);
        game.Play(5);
        // 10.5 + 5 seconds are cut to 15 and the minute away is left out. InstantPlayTime counts
        // only since the last resume or start.
        Assert.Equal((15, 5), (game.Get<Status>().TotalPlayTime, game.Get<Status>().InstantPlayTime));

        game.Close(60);
        game.Open();
        game.Play(2.5);
        // Closing keeps whole seconds, so the total is 15 + 2.5, cut to 17; with the lost half
        // second it would be 18. The stored text still says 15 because the running session is not
        // yet in it.
        Assert.Equal((17, 2), (game.Get<Status>().TotalPlayTime, game.Get<Status>().InstantPlayTime));
        Assert.Equal("15", game.Get<Preferences>().Get("totalPlayTime", ""));
    }

    public void Dispose() => game.Dispose();

    private void Open()
    {
        game.Open(new OfflineTimer());
        // The subscriptions belong to the container just opened and are made after the opening,
        // before the first frame that a test plays.
        game.Get<OfflineTimer.CompleteSubject>().Stream.Subscribe(away => log.Add($"{away.TotalSeconds} {away.BootType}"));
        game.Get<ResumeLoadNotifier.NeedToLoadSubject>().Stream.Subscribe(_ => log.Add("reload"));
    }

    private sealed class NetworkTimeCounts : IRemoteValues
    {
        /// <summary>
        /// Answers before it returns, so the setting has been handed over when Fetch comes back to
        /// the test.
        /// </summary>
        public void Fetch(string environmentId, Action<IReadOnlyDictionary<TuningKey, int>?> completed) =>
            completed(new Dictionary<TuningKey, int> { [TuningKey.IsOfflineTimerByNtp] = 1 });
    }
}
