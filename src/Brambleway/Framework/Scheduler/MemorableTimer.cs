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
    private readonly Subject<Unit> completions = new();

    [Inject] private readonly Preferences preferences = null!;

    /// <summary>The remaining time; null until the first tick computes it from the stored start time.</summary>
    private long? rest;

    /// <summary>The id is the storage key, so it must be unique in the game.</summary>
    public MemorableTimer(string id)
    {
        prefKey = "lastStamp" + id;
        completePrefKey = "isComplete" + id;
        StartOnEnable = StartOnStart = RestartOnComplete = true;
    }

    /// <summary>Published once, however many periods have passed.</summary>
    public Observable<Unit> OnComplete => completions;

    protected virtual DateTime Now => Stage.Clocks.Now;

    public override void Reset()
    {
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

    /// <summary>Ends the period without a completion, also for the next start of the game.</summary>
    public void EndPeriod()
    {
        if (RestartOnComplete)
        {
            Reset();
            return;
        }
        preferences.Set(completePrefKey, true);
        Stop();
    }

    /// <summary>Whether it has run once and is not to run again.</summary>
    public virtual bool WasInvokeComplete() => !RestartOnComplete && preferences.Get(completePrefKey, true);

    protected override void Created() => HandleColdStart();

    /// <summary>A timer that is seen for the first time begins its first period.</summary>
    protected virtual void HandleColdStart()
    {
        if (preferences.FindStamp(prefKey) == null)
            Stamp();
    }

    protected override void Start()
    {
        if (!IsEnabled || WasInvokeComplete())
            return;
        rest = null;
        StartTicks(TimeSpan.FromSeconds(.1));
    }

    protected override void Tick()
    {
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
        var elapsed = (long)Clocks.Between(preferences.DateTimeFromStamp(prefKey), Now).TotalSeconds;
        if (elapsed >= 0)
            return Time - elapsed;
        Stamp();
        return Time;
    }

    private void Stamp() => preferences.Stamp(Now, prefKey);
}
