using Engine;
using R3;
using Vesk.Persistence;
using Vesk.Util;

namespace Vesk.Scheduler;

/// <summary>
/// A countdown that goes on while the game is closed: it keeps the moment at which its period began. One that does not
/// repeat runs only after <see cref="Countdown.ResetAndStart"/>.
/// </summary>
public class MemorableTimer : Countdown
{
    private readonly string prefKey;
    private readonly string completePrefKey;
    private readonly Subject<long> calculations = new();
    private readonly Subject<Unit> completions = new();

    [Inject] private readonly Preferences preferences = null!;

    /// <summary>The remaining time; null until the first tick computes it from the stored start time.</summary>
    private long? rest;

    private bool isResetPending;
    private bool isRestUntold;
    private bool hasHadFirstFrame;

    /// <summary>The id is the storage key, so it must be unique in the game.</summary>
    public MemorableTimer(string id)
    {
        prefKey = "lastStamp" + id;
        completePrefKey = "isComplete" + id;
        StartOnEnable = StartOnStart = RestartOnComplete = true;
    }

    /// <summary>Publishes the remaining seconds after each start, at least 0.</summary>
    public Observable<long> OnCalculateRestSec => calculations;

    /// <summary>Published once, however many periods have passed.</summary>
    public Observable<Unit> OnComplete => completions;

    /// <summary>Null while the time is unknown; the timer then waits.</summary>
    protected virtual DateTime? Now => Stage.Clocks.Now;

    public override void Reset()
    {
        isResetPending = Now == null;
        if (isResetPending)
            return;
        preferences.Set(completePrefKey, false);
        Stamp();
        rest = Time;
        Report(Time);
    }

    public void Complete()
    {
        EndPeriod();
        completions.OnNext(Unit.Default);
    }

    /// <summary>Whether it has run once and is not to run again.</summary>
    public bool WasInvokeComplete() => !RestartOnComplete && preferences.Get(completePrefKey, true);

    protected override void Created() => HandleColdStart();

    /// <summary>A timer that is seen for the first time begins its first period.</summary>
    protected virtual void HandleColdStart()
    {
        if (preferences.FindStamp(prefKey) == null && Now != null)
            Stamp();
    }

    protected override void Start()
    {
        if (!IsEnabled || (WasInvokeComplete() && !isResetPending))
            return;
        rest = null;
        isRestUntold = true;
        StartTicks(TimeSpan.FromSeconds(.1));
        TellRest();
    }

    /// <summary>Listeners that are created with the timer may have missed its start.</summary>
    protected override void FirstFrame()
    {
        base.FirstFrame();
        hasHadFirstFrame = true;
        TellRest();
    }

    protected override void Tick()
    {
        if (Now == null)
            return;
        if (isResetPending)
            Reset();
        else
            rest = rest == null ? CalculateRest() : rest - 1;
        if (rest >= 0)
            Report(rest.Value);
        else
            Complete();
    }

    /// <summary>No ticks run while the game is minimised, so the remaining time is recomputed from the stored start.</summary>
    protected override void Resumed()
    {
        if (IsRunning())
            Start();
    }

    /// <summary>
    /// If the clock was set back, the stored start lies in the future: restarts the period rather than wait for years.
    /// </summary>
    private long CalculateRest()
    {
        HandleColdStart();
        var elapsed = (long)(Now!.Value - preferences.DateTimeFromStamp(prefKey)).TotalSeconds;
        if (elapsed < 0)
        {
            Stamp();
            elapsed = 0;
        }
        if (isRestUntold)
        {
            isRestUntold = false;
            calculations.OnNext(Math.Max(0, Time - elapsed));
        }
        return Time - elapsed;
    }

    private void TellRest()
    {
        if (hasHadFirstFrame && isRestUntold && IsRunning() && Now != null && !isResetPending)
            CalculateRest();
    }

    private void EndPeriod()
    {
        if (RestartOnComplete)
        {
            Reset();
            return;
        }
        preferences.Set(completePrefKey, true);
        Stop();
    }

    private void Stamp() => preferences.Stamp(Now!.Value, prefKey);
}
