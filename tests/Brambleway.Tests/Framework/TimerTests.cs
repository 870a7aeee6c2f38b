/*
 * Plays timers on simulated clocks and compares what they publish or show with an expected text.
 * The memorable timers go through Open, which subscribes to them before they enter the scene, the
 * plain ones through Listen, and both write to one shared log. The timer of the day is read from
 * its digits by Shown instead. xUnit makes a new instance for each case, so scene, log and digits
 * start fresh.
 */
using Engine;
using R3;
using Vesk.Persistence;
using Vesk.Scheduler;
using Vesk.UI;
using Timer = Vesk.Scheduler.Timer;

namespace Brambleway.Tests;

public sealed class TimerTests : IDisposable
{
    private readonly FrameworkScene game = new();
    private readonly List<string> log = [];
    private readonly PositiveIntUITextAggregator[] today = [Digits("Hours"), Digits("Minutes"), Digits("Seconds")];

    /// <summary>A period of 10 seconds. The log has each second shown, and each completion.</summary>
    public static TheoryData<string, bool, string, string> Cases => new()
    {
        { "The first start begins a period", true, "play 2.2", "10 9 8" },
        { "It repeats", true, "play 12.2", "10 9 8 7 6 5 4 3 2 1 0 10 done 9" },
        { "Closed for two and a half periods", true, "play 2.2 close 25 play 1.2", "10 9 8 10 done 9" },
        { "Minimised within a period", true, "play 3.2 minimise 4 play 1.2", "10 9 8 7 3 2" },
        { "Minimised past its end", true, "play 3.2 minimise 9 play .2", "10 9 8 7 10 done" },
        { "The clock was set back", true, "play 3.2 close -3600 play 1.2 close 4 play .2", "10 9 8 7 10 9 5" },
        { "One that does not repeat waits for its owner", false, "play 3", "" },
        { "It runs once, also over a restart", false, "reset play 3.2 close 9 play 3 close 20 play 3", "10 9 8 7 done" },
    };

    /// <summary>
    /// The steps are a small script: "reset" stands alone, and "play", "minimise" and "close" each
    /// take the next word as seconds. In "play 3.2 minimise 4 play 1.2" the timer shows 10 to 7,
    /// returns after 7.2 seconds with 3, and reaches 2 at 8.4. However many periods pass while the
    /// game is closed, completion is logged once and the next period starts in full.
    /// </summary>
    [Theory]
    [MemberData(nameof(Cases))]
    public void A_memorable_timer_counts_on_while_the_game_is_away(string name, bool repeats, string steps, string expected)
    {
        var timer = Open(repeats);
        var parts = new Queue<string>(steps.Split(' '));
        while (parts.TryDequeue(out var step))
        {
            if (step == "reset")
            {
                timer.ResetAndStart();
                continue;
            }
            var seconds = double.Parse(parts.Dequeue());
            if (step == "play")
            {
                game.Play(seconds);
            }
            else if (step == "minimise")
            {
                game.Minimise(seconds);
            }
            else
            {
                // The new timer knows the old one only by what was stored under their common name.
                // A negative number of seconds sets the clock back, which leaves the stored stamp
                // in the future and begins a new period.
                game.Close(seconds);
                timer = Open(repeats);
            }
        }
        // The name is compared with itself only so that a failure shows which case it was.
        Assert.Equal((name, expected), (name, string.Join(' ', log)));
    }

    /// <summary>
    /// A period of 3 lasts four seconds, because 0 is shown for a whole second before completion.
    /// When it repeats, the new 3 is published before "done". A time of 0 publishes no second at
    /// all, only start and completion.
    /// </summary>
    [Theory]
    [InlineData(3, false, 9, "3 start 2 1 0 done")]
    [InlineData(3, true, 5.1, "3 start 2 1 0 3 done 2")]
    [InlineData(0, false, 9, "start done")]
    public void A_plain_timer_is_complete_one_second_after_it_shows_0(int time, bool repeats, double seconds, string expected)
    {
        var timer = new Timer { Time = time, RestartOnComplete = repeats };
        game.Open(timer);
        Listen(timer);
        timer.ResetAndStart();
        game.Play(seconds);
        Assert.Equal(expected, string.Join(' ', log));
    }

    [Fact]
    public void A_game_time_timer_pauses_with_the_game_and_a_disabled_one_stops()
    {
        var (real, still) = (new Timer { Time = 9 }, new Timer { Time = 9, RealTime = false });
        game.Open(real, still);
        real.ResetAndStart();
        still.ResetAndStart();
        // Holding the clocks pauses game time. The real-time timer still falls from 9 to 7 in 2.1
        // seconds, and the other stays at 9.
        game.Stage.Clocks.Hold(this);
        game.Play(2.1);
        Assert.Equal((7, 9), (real.Second, still.Second));

        real.Object.Active = false;
        game.Play(2);
        // Restarting a timer on an inactive object has no effect: it does not run, and its second
        // stays at 7.
        real.Restart();
        Assert.Equal((false, 7), (real.IsRunning(), real.Second));
    }

    [Fact]
    public void A_listener_may_start_the_timer_again()
    {
        var timer = new Timer { Time = 1 };
        game.Open(timer);
        Listen(timer);
        // This subscribes after Listen, so "done" is logged before the restart adds "1 start".
        // Each round takes two seconds, so 4.1 seconds hold two of them.
        using var again = timer.OnComplete.Subscribe(_ => timer.ResetAndStart());
        timer.ResetAndStart();
        log.Clear();
        game.Play(4.1);
        Assert.Equal("0 done 1 start 0 done 1 start", string.Join(' ', log));
    }

    [Fact]
    public void Today_ends_at_midnight_and_the_next_day_begins()
    {
        game.Calendar.Advance(new TimeSpan(14, 20, 0));
        OpenToday();
        game.Play(2.1);
        Assert.Equal("0:39:59", Shown());

        game.Minimise(seconds: 600);
        Assert.Equal("0:29:58", Shown());

        // From 0:29:58, which is 1798 seconds, playing 1801 seconds passes midnight by three, so
        // the new day shows 23:59:57.
        game.Play(30 * 60 + 1);
        Assert.Equal("23:59:57", Shown());
    }

    /// <summary>Half past midnight in Berlin; two hours later the clock changes.</summary>
    [Theory]
    [InlineData("2024-03-30T23:30:00Z", "22:29:59")]
    [InlineData("2024-10-26T22:30:00Z", "24:29:59")]
    public void Today_is_an_hour_shorter_or_longer_when_the_clock_changes(string begin, string expected)
    {
        // The zone has to be changed first, since TimeZoneInfo.Local is read on the next line. At
        // 0:30 there are 23.5 hours to midnight by the clock face, but 22.5 real ones in March and
        // 24.5 in October.
        using var zone = new TimeZone("Europe/Berlin");
        game.Calendar.SetLocalTimeZone(TimeZoneInfo.Local);
        game.Calendar.AdjustTime(DateTimeOffset.Parse(begin));
        OpenToday();
        game.Play(2.1);
        Assert.Equal(expected, Shown());
    }

    /// <summary>Two seconds before the clock changes in Berlin.</summary>
    [Theory]
    [InlineData("2024-03-31T00:59:58Z")]
    [InlineData("2024-10-27T00:59:58Z")]
    public void Summer_time_neither_ends_nor_restarts_a_period(string begin)
    {
        using var zone = new TimeZone("Europe/Berlin");
        game.Calendar.SetLocalTimeZone(TimeZoneInfo.Local);
        game.Calendar.AdjustTime(DateTimeOffset.Parse(begin));
        Open(repeats: true);
        game.Play(.2);
        // The clocks change during these four seconds. Counted in local time, March would seem an
        // hour too late and end the period, and October would seem to go back and restart it.
        // Counted in real time, 10 becomes 6.
        game.Close(seconds: 4);
        Open(repeats: true);
        game.Play(.2);
        Assert.Equal("10 6", string.Join(' ', log));
    }

    [Fact]
    public void A_stamp_that_is_no_date_begins_a_new_period()
    {
        Open(repeats: true);
        // As ticks, this number lies beyond the largest DateTime, so it cannot be read back as a
        // date.
        game.Get<Preferences>().Set("lastStampTest", long.MaxValue / 2);
        game.Close(seconds: 5);
        log.Clear();
        Open(repeats: true);
        game.Play(2.2);
        Assert.Equal("10 9 8", string.Join(' ', log));
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// ShowZero governs leading zeros: hours show "0" where minutes and seconds would show "00".
    /// </summary>
    private static PositiveIntUITextAggregator Digits(string name) =>
        new(name, 2, () => new Label("Digit")) { ShowZero = name != "Hours" };

    private void OpenToday() => game.Open(new TodayTimer(today[0], today[1], today[2]));

    private string Shown() => string.Join(':', today.Select(static row =>
        string.Concat(row.Children.Cast<Label>().Where(digit => digit.Active).Select(digit => digit.Text))));

    private MemorableTimer Open(bool repeats)
    {
        var timer = new MemorableTimer("Test") { Time = 10, RestartOnComplete = repeats };
        // Subscribing before the timer is opened ensures that the first second it publishes gets
        // into the log.
        timer.OnChangeTotalSeconds.Subscribe(seconds => log.Add($"{seconds}"));
        timer.OnComplete.Subscribe(_ => log.Add("done"));
        game.Open(timer);
        return timer;
    }

    private void Listen(Timer timer)
    {
        timer.OnStart.Subscribe(_ => log.Add("start"));
        timer.OnChangeTotalSeconds.Subscribe(seconds => log.Add($"{seconds}"));
        timer.OnComplete.Subscribe(_ => log.Add("done"));
    }
}
