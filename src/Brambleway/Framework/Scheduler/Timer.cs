/*
 * Counts down in memory only: Reset fills rest from Time, Start begins the ticks, and each tick
 * lowers rest and lets Show report it or, below zero, complete the period.
 */
using R3;

namespace Vesk.Scheduler;

/// <summary>A countdown that restarts with every launch of the game.</summary>
public class Timer : Countdown
{
    private readonly Subject<Unit> completions = new();
    private long rest;

    /// <summary>Keeps counting while game time is paused.</summary>
    public bool RealTime { get; set; } = true;

    public Observable<Unit> OnComplete => completions;

    protected override TimeProvider Clock => RealTime ? Stage.Clocks.Real : Stage.Clocks.Game;

    public override void Reset()
    {
        rest = Time;
        Report(rest);
    }

    public void Complete()
    {
        if (RestartOnComplete)
            Reset();
        else
            Stop();
        // Comes after the reset or stop, so that a listener which starts the timer again is not
        // stopped here.
        completions.OnNext(Unit.Default);
    }

    protected override void Start()
    {
        if (!IsEnabled)
            return;
        StartTicks(TimeSpan.FromSeconds(1));
        // Shows rest at once, since the first tick comes a second later.
        Show();
    }

    protected override void Tick()
    {
        rest--;
        Show();
    }

    private void Show()
    {
        if (rest >= 0)
            Report(rest);
        else
            Complete();
    }
}
