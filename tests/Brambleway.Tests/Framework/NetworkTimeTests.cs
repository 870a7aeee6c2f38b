/*
 * Checks how the game learns the time from servers and what it does while that is unknown. Start
 * opens one local server per word of behaviours, opens the game against them and runs frames until
 * a final result is logged. Results arrive from real connections, so the loops wait in real time
 * while the game's calendar stands still. Only Play moves that calendar.
 */
using System.Diagnostics;
using R3;
using Vesk.Scheduler;
using Vesk.Util;

namespace Brambleway.Tests;

public sealed class NetworkTimeTests : IDisposable
{
    private readonly TimeServers servers = new();
    private FrameworkScene? game;

    /// <summary>The servers' behaviours, and the expected result of each round.</summary>
    [Theory]
    [InlineData("good", "known")]
    [InlineData("dead good", "known")]
    [InlineData("silent good", "known")]
    [InlineData("lying good", "known")]
    [InlineData("late good", "known")]
    [InlineData("dead silent lying", "again failed")]
    public void The_start_goes_on_whatever_the_servers_do(string behaviours, string expected) =>
        Assert.Equal(expected, string.Join(' ', Start(behaviours, hasNetwork: true)));

    [Fact]
    public void All_servers_are_asked_at_once_and_an_answer_after_the_wait_is_still_taken()
    {
        var asked = 0;
        // All requests share this one task, so no server answers before the test sets the result.
        var answer = new TaskCompletionSource<DateTime>();
        var log = new List<bool>();
        game = new FrameworkScene
        {
            Network = new()
            {
                HasNetwork = () => true,
                AskServer = (_, _) =>
                {
                    Interlocked.Increment(ref asked);
                    return answer.Task;
                },
            },
        };
        game.Open();
        game.Get<NTPTime.RefreshSubject>().Stream.Subscribe(result => log.Add(result.IsSuccess));
        game.Play(.2);
        // The requests may run on other threads, hence the atomic counter and a wait in real time.
        Assert.True(SpinWait.SpinUntil(() => Volatile.Read(ref asked) == 3, TimeSpan.FromSeconds(10)));
        // Two seconds have now been played without a result. The failure comes within the next 0.2
        // seconds.
        game.Play(1.8);
        Assert.Empty(log);
        game.Play(.2);
        Assert.Equal([false], log);

        answer.SetResult(TimeServers.Time);
        // The answer may come in from another thread, so frames run until it is logged or 20 real
        // seconds are over.
        for (var watch = Stopwatch.StartNew(); watch.Elapsed.TotalSeconds < 20 && log.Count == 1; Thread.Yield())
            game.Stage.Frame();
        Assert.Equal([false, true], log);
    }

    /// <summary>
    /// A good server is listening, yet the only result is a final failure without a retry.
    /// </summary>
    [Fact]
    public void Without_a_network_no_server_is_queried() => Assert.Equal(["failed"], Start("good", hasNetwork: false));

    [Fact]
    public void The_estimate_runs_with_the_clock_of_the_device()
    {
        Start("good", hasNetwork: true);
        var time = game!.Get<NTPTime>();
        // Start runs frames without moving the calendar, so the estimate still equals the server's
        // time.
        Assert.Equal(TimeServers.Time, time.EstimatedCurrentTimeBasedLastRefreshDeviceTime!.Value, TimeSpan.FromMilliseconds(1));

        game.Calendar.Advance(TimeSpan.FromHours(1));
        Assert.Equal(TimeServers.Time.AddHours(1), time.EstimatedCurrentTimeBasedLastRefreshDeviceTime!.Value, TimeSpan.FromMilliseconds(1));
    }

    [Fact]
    public void A_timer_by_network_time_waits_until_that_is_known()
    {
        var timer = new NTPMemorableTimer("Test") { Time = 10 };
        game = new FrameworkScene();
        game.Open(timer);
        game.Play(20);
        // 20 seconds are longer than the timer's 10, but without network time it shows -1 instead
        // of running out.
        Assert.Equal(-1, timer.Hour);
        // Dispose at the end reaches only the latest scene, so this one is released here.
        game.Dispose();

        timer = new NTPMemorableTimer("Test") { Time = 10 };
        Start("good", hasNetwork: true, timer);
        game.Play(1.5);
        // 10 - 1.5 leaves 8.5 seconds; the range allows for rounding.
        Assert.InRange(timer.Second, 8, 10);
    }

    public void Dispose()
    {
        game?.Dispose();
        servers.Dispose();
    }

    private List<string> Start(string behaviours, bool hasNetwork, params Engine.Component[] components)
    {
        var log = new List<string>();
        game = new FrameworkScene
        {
            Network = new()
            {
                Servers = [.. behaviours.Split(' ').Select(servers.Open)],
                ConnectTimeOut = TimeSpan.FromMilliseconds(500),
                MaxConnectTimeOut = TimeSpan.FromMilliseconds(500),
                MaxRetry = 1,
                HasNetwork = () => hasNetwork,
            },
        };
        game.Open(components);
        game.Get<NTPTime.RefreshSubject>().Stream.Subscribe(result =>
            log.Add((result.IsSuccess, result.WillRetry) switch { (true, _) => "known", (_, true) => "again", _ => "failed" }));

        // An empty log or a last entry of "again" means that a result is still to come.
        for (var watch = Stopwatch.StartNew(); watch.Elapsed.TotalSeconds < 20 && log is [] or [.., "again"]; Thread.Yield())
            game.Stage.Frame();
        return log;
    }
}
