using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Engine;
using Vesk.Application;
using Vesk.Event;

namespace Vesk.Util;

/// <summary>
/// Network time: a time server's last answer plus what the device's clock has advanced since. A clock that is wrong does no harm; one
/// that is changed after the answer shifts the time until the next answer.
/// </summary>
public sealed class NTPTime(NTPTime.Settings settings) : Component
{
    private static readonly TimeSpan TimeOutIncrease = TimeSpan.FromSeconds(1);

    [Inject] private readonly RefreshSubject refreshSubject = null!;
    [Inject] private readonly ResumeLoadNotifier.NeedToLoadSubject needToLoadSubject = null!;

    private Answer? last;
    private Routine? tries;
    private int currentRetry;
    private long refreshTryStart;

    /// <summary>Whether the start of the game, or a return to it, still waits for an answer.</summary>
    private bool isAwaited;

    /// <summary>Null before the first answer, and again after a long absence.</summary>
    public DateTime? EstimatedCurrentTimeBasedLastRefreshDeviceTime =>
        last == null ? null : last.Time + (Stage.Clocks.Now - last.DeviceTime);

    private TimeSpan Elapsed => Stage.Clocks.Calendar.GetElapsedTime(refreshTryStart);

    private bool IsLate => isAwaited && Elapsed > settings.TimeOut;

    private bool TriesAgain => settings.AutoRetry && currentRetry <= settings.MaxRetry;

    /// <summary>Asks the system whether there is a network, and sends nothing.</summary>
    public bool IsNetworkReachable() => settings.HasNetwork();

    public bool IsTrying() => tries is { IsRunning: true };

    /// <summary>Queries the servers, unless a query is already running.</summary>
    public void TryToRefresh()
    {
        if (!IsTrying())
            tries = StartRoutine(Try());
    }

    protected override void Created() => Own(needToLoadSubject.Stream.Subscribe(_ => StartAnew()));

    protected override void FirstFrame() => StartRoutine(Begin());

    private IEnumerable<Wait> Begin()
    {
        yield return Wait.RealSeconds(.1f);
        StartAnew();
    }

    private void StartAnew()
    {
        currentRetry = 0;
        last = null;
        refreshTryStart = Stage.Clocks.Calendar.GetTimestamp();
        isAwaited = true;
        TryToRefresh();
    }

    /// <summary>
    /// Asks all servers at once, with a longer timeout in each round. After a while the game goes on without an answer; one that
    /// comes later is taken all the same.
    /// </summary>
    private IEnumerable<Wait> Try()
    {
        while (true)
        {
            var query = new Query(settings, Stage.Clocks, currentRetry);
            var asking = settings.StartQuery(query.Run);
            do
            {
                // Waits a frame at least: listeners of the event that began this may still reset themselves.
                yield return Wait.Until(() => asking.IsCompleted || IsLate);
                if (IsLate && !asking.IsCompleted)
                    Publish(isSuccess: false, willRetry: false);
            }
            while (!asking.IsCompleted);
            Take(query);
            if (query.Answer != null || !TriesAgain)
                break;
            yield return Wait.RealSeconds(.1f);
        }
    }

    private void Take(Query query)
    {
        var isSuccess = query.Answer != null;
        last = query.Answer ?? last;
        if (isSuccess)
            currentRetry = 0;
        else
            currentRetry = query.HasNetwork ? currentRetry + 1 : settings.MaxRetry + 1;
        if (!isSuccess && !TriesAgain)
            Logger.Warning($"The time of the network is unknown: {query.Failure}", nameof(NTPTime));
        Publish(isSuccess, TriesAgain && (isSuccess || !IsTimeOut()));
    }

    private void Publish(bool isSuccess, bool willRetry)
    {
        isAwaited &= !isSuccess && willRetry;
        refreshSubject.Publish(new(isSuccess, willRetry, last?.Time, last?.DeviceTime));
    }

    private bool IsTimeOut()
    {
        Logger.Warning($"time out left : {Elapsed.TotalMilliseconds} millSec", nameof(NTPTime));
        return Elapsed > settings.TimeOut;
    }

    /// <summary>Published after each round, and when the game stops waiting; a failure that will not be retried is final.</summary>
    public sealed class RefreshSubject : Subject<RefreshSubject.Event>
    {
        public readonly record struct Event(bool IsSuccess, bool WillRetry, DateTime? Time, DateTime? DeviceTime)
        {
            /// <summary>True on success, or on a failure that will not be retried.</summary>
            public bool IsFinal => IsSuccess || !WillRetry;
        }
    }

    public sealed record Settings
    {
        public IReadOnlyList<EndPoint> Servers { get; init; } =
        [
            new DnsEndPoint("time.cloudflare.com", 123),
            new DnsEndPoint("time.google.com", 123),
            new DnsEndPoint("pool.ntp.org", 123),
        ];

        public bool AutoRetry { get; init; } = true;

        public int MaxRetry { get; init; } = 5;

        /// <summary>For each server; it grows by a second with each round.</summary>
        public TimeSpan ConnectTimeOut { get; init; } = TimeSpan.FromSeconds(2);

        public TimeSpan MaxConnectTimeOut { get; init; } = TimeSpan.FromSeconds(6);

        /// <summary>The game waits no longer for an answer.</summary>
        public TimeSpan TimeOut { get; init; } = TimeSpan.FromSeconds(2);

        /// <summary>Without a network, the query fails at once and sends nothing.</summary>
        public Func<bool> HasNetwork { get; init; } = NetworkInterface.GetIsNetworkAvailable;

        /// <summary>Runs on another thread: even the network check takes longer than a frame.</summary>
        public Func<Func<Task>, Task> StartQuery { get; init; } = Task.Run;

        public Func<EndPoint, TimeSpan, Task<DateTime>> AskServer { get; init; } = SntpClient.Ask;
    }

    private sealed record Answer(DateTime Time, DateTime DeviceTime);

    /// <summary>One round through the servers, on another thread; the game reads the outcome at its end.</summary>
    private sealed class Query(Settings settings, Clocks clocks, int retry)
    {
        public bool HasNetwork { get; private set; }

        public Answer? Answer { get; private set; }

        /// <summary>The last server's error message.</summary>
        public string Failure { get; private set; } = "there is no network";

        public async Task Run()
        {
            HasNetwork = settings.HasNetwork();
            if (!HasNetwork)
                return;
            await foreach (var asked in Task.WhenEach(Enumerable.Range(0, settings.Servers.Count).Select(Ask)).ConfigureAwait(false))
            {
                Answer = await asked.ConfigureAwait(false);
                if (Answer != null)
                    return;
            }
        }

        private async Task<Answer?> Ask(int server)
        {
            var patience = settings.ConnectTimeOut + retry * TimeOutIncrease;
            if (patience > settings.MaxConnectTimeOut)
                patience = settings.MaxConnectTimeOut;
            try
            {
                var time = await settings.AskServer(settings.Servers[server], patience).ConfigureAwait(false);
                return new(TimeZoneInfo.ConvertTimeFromUtc(time, clocks.Calendar.LocalTimeZone), clocks.Now);
            }
            catch (Exception exception)
                when (exception is SocketException or InvalidDataException or OperationCanceledException)
            {
                Failure = exception.Message;
                Logger.Warning($"ntpPool {server} {Failure} current retry {retry}", nameof(NTPTime));
                return null;
            }
        }
    }
}
