/*
 * Runs an inner Timer to the next midnight and copies each changed hour, minute and second into
 * its own digits. Being enabled and each completion lead through StartSoon to StartTimer, which
 * measures the time left anew.
 */
using Engine;
using Vesk.UI;

namespace Vesk.Scheduler;

/// <summary>Shows the time left until midnight.</summary>
public sealed class TodayTimer(
    PositiveIntUITextAggregator hourText,
    PositiveIntUITextAggregator minText,
    PositiveIntUITextAggregator secText) : Component
{
    private readonly Timer timer = new();
    private IDisposable? delayedStartTimer;

    public bool StartOnEnable { get; set; } = true;

    public void StartTimer()
    {
        var now = Stage.Clocks.Now;
        // Rounded up so that the countdown cannot end before midnight: 2.6 seconds left become 3,
        // and completion follows a second after 0 is shown.
        timer.Time = (int)Math.Ceiling(Clocks.Between(now, now.Date.AddDays(1)).TotalSeconds);
        timer.ResetAndStart();
    }

    protected override void Created()
    {
        Object.Add(timer);
        Own(timer.OnChangeHour.Subscribe(hour => hourText.Text = hour));
        Own(timer.OnChangeMinute.Subscribe(minute => minText.Text = minute));
        Own(timer.OnChangeSecond.Subscribe(second => secText.Text = second));
        Own(timer.OnComplete.Subscribe(_ => StartSoon()));
    }

    protected override void Enabled()
    {
        if (StartOnEnable)
            StartSoon();
    }

    /// <summary>The countdown stood still while the game was minimised.</summary>
    protected override void Resumed()
    {
        if (timer.IsRunning())
            StartTimer();
    }

    protected override void Destroyed() => delayedStartTimer?.Dispose();

    private void StartSoon()
    {
        // Drops a start that still waits, so that only the latest request runs, 60 frames from
        // now.
        delayedStartTimer?.Dispose();
        delayedStartTimer = Observable.TimerFrame(60, Stage.Clocks.Frames).Subscribe(_ => StartTimer());
    }
}
