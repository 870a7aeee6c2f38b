using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Engine;
using Vesk.Application;
using Vesk.Event;
using Vesk.Test;

namespace Vesk.Util;

/// <summary>
/// Network time, independent of the device's clock setting: a time server's last answer plus the time elapsed since.
/// </summary>
public sealed class NTPTime(NTPTime.Settings settings) : Component
{
    private static readonly TimeSpan TimeOutIncrease = TimeSpan.FromSeconds(1);

    [Inject] private readonly RefreshSubject refreshSubject = null!;
    [Inject] private readonly RetrySubject retrySubject = null!;
    [Inject] private readonly ResumeLoadNotifier.NeedToLoadSubject needToLoadSubject = null!;

    private Answer? last;
    private Routine? tries;
    private int currentRetry;
    private DateTime refreshTryStartTime;

    /// <summary>Null before the first answer, and again after a long absence.</summary>
    public DateTime? EstimatedCurrentTimeBasedLastRefreshDeviceTime =>
        last == null ? null : last.Time + (Stage.Clocks.Now - last.DeviceTime);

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

    protected override void Created()
    {
        Stage.Clocks.GameSpeed = 1;
        Own(needToLoadSubject.Stream.Subscribe(_ => StartAnew()));
    }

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
        refreshTryStartTime = Stage.Clocks.Now;
        TryToRefresh();
    }

    /// <summary>Retries the list of servers with a longer timeout in each round.</summary>
    private IEnumerable<Wait> Try()
    {
        while (true)
        {
            if (currentRetry > 0)
                retrySubject.subject.OnNext(new(currentRetry));
            var query = new Query(settings, Stage.Clocks, currentRetry);
            var asking = settings.StartQuery(query.Run);
            yield return Wait.Until(() => asking.IsCompleted);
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
        currentRetry = isSuccess ? 0 : query.HasNetwork ? currentRetry + 1 : settings.MaxRetry + 1;
        if (!isSuccess && !TriesAgain)
            Logger.Warning($"The time of the network is unknown: {query.Failure}", nameof(NTPTime));
        var willRetry = TriesAgain && (isSuccess || !IsTimeOut());
        refreshSubject.subject.OnNext(new(isSuccess, willRetry, last?.Time, last?.DeviceTime));
    }

    private bool IsTimeOut()
    {
        var elapsed = Stage.Clocks.Now - refreshTryStartTime;
        Logger.Warning($"time out left : {elapsed.TotalMilliseconds} millSec", nameof(NTPTime));
        return elapsed > settings.TimeOut;
    }

    /// <summary>Published after each round through the servers; a failure that will not be retried is final.</summary>
    public sealed class RefreshSubject : Subject<RefreshSubject.Event>
    {
        public readonly record struct Event(bool IsSuccess, bool WillRetry, DateTime? Time, DateTime? DeviceTime)
        {
            /// <summary>True on success, or on a failure that will not be retried.</summary>
            public bool IsFinal => IsSuccess || !WillRetry;
        }
    }

    /// <summary>Published before each further round.</summary>
    public sealed class RetrySubject : Subject<RetrySubject.Event>
    {
        public readonly record struct Event(int CurrentRetry);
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

        /// <summary>After this time a failure counts as final.</summary>
        public TimeSpan TimeOut { get; init; } = TimeSpan.FromSeconds(8);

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
            for (var i = 0; i < settings.Servers.Count && HasNetwork && Answer == null; i++)
                Answer = await Ask(i).ConfigureAwait(false);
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
