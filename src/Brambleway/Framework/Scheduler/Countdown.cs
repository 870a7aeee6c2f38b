using Engine;

namespace Vesk.Scheduler;

/// <summary>
/// Counts whole seconds down. A period of T seconds shows T down to 0 and is complete one second after that. It ticks only
/// while its object is active.
/// </summary>
public abstract class Countdown : Component
{
    private static readonly TimeSpan OneSecond = TimeSpan.FromSeconds(1);

    private readonly R3.Subject<R3.Unit> starts = new();
    private readonly R3.Subject<int> totals = new();
    private readonly R3.Subject<int> hours = new();
    private readonly R3.Subject<int> minutes = new();
    private readonly R3.Subject<int> seconds = new();

    private IDisposable? ticks;
    private int totalSeconds;
    private int hour = -1;
    private int minute = -1;
    private int second = -1;

    /// <summary>The period in seconds.</summary>
    public long Time { get; set; }

    public bool StartOnEnable { get; set; }

    public bool StartOnStart { get; set; }

    /// <summary>Counts the period again instead of stopping at its end.</summary>
    public bool RestartOnComplete { get; set; }

    public int Hour => hour;

    public int Minute => minute;

    public int Second => second;

    public R3.Observable<R3.Unit> OnStart => starts;

    /// <summary>Published on a change only, before <see cref="Hour"/> and the other parts are updated.</summary>
    public R3.Observable<int> OnChangeTotalSeconds => totals;

    public R3.Observable<int> OnChangeHour => hours;

    public R3.Observable<int> OnChangeMinute => minutes;

    public R3.Observable<int> OnChangeSecond => seconds;

    protected virtual TimeProvider Clock => Stage.Clocks.Real;

    /// <summary>Minutes and seconds, for example "4:05".</summary>
    public static string Format(int seconds) => $"{seconds / 60}:{seconds % 60:00}";

    public bool IsRunning() => ticks != null;

    /// <summary>Begins a new period.</summary>
    public abstract void Reset();

    public void ResetAndStart()
    {
        Reset();
        Start();
    }

    /// <summary>Goes on from where it stopped.</summary>
    public void Restart()
    {
        if (!IsRunning())
            Start();
    }

    public void Stop()
    {
        ticks?.Dispose();
        ticks = null;
    }

    /// <summary>Does nothing on an inactive object.</summary>
    protected abstract void Start();

    protected abstract void Tick();

    /// <summary>Starts the ticks before the start is published, so that a listener can stop or restart them.</summary>
    protected void StartTicks(TimeSpan first)
    {
        Stop();
        ticks = Observable.Timer(first, OneSecond, Clock).Subscribe(_ => Tick());
        starts.OnNext(R3.Unit.Default);
    }

    protected void Report(long rest)
    {
        Change(ref totalSeconds, (int)rest, totals);
        Change(ref hour, (int)(rest / 3600), hours);
        Change(ref minute, (int)(rest % 3600 / 60), minutes);
        Change(ref second, (int)(rest % 60), seconds);
    }

    protected override void Enabled()
    {
        if (StartOnEnable)
            Restart();
    }

    protected override void FirstFrame()
    {
        if (StartOnStart)
            Restart();
    }

    protected override void Disabled() => Stop();

    private static void Change(ref int shown, int next, R3.Subject<int> listeners)
    {
        if (shown == next)
            return;
        listeners.OnNext(next);
        shown = next;
    }
}
