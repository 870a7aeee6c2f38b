/*
 * Locks a button while a MemorableTimer runs. Created subscribes to the timer's start, completion
 * and digit changes, so button and digits follow it whoever starts it, and FirstFrame picks up a
 * timer that is already running. Every change of the button goes through SetInteractable, which
 * then tells the listener.
 */
using Engine;
using Vesk.Scheduler;

namespace Vesk.UI;

/// <summary>Disables its object's button until a timer ends, even across restarts, and shows the remaining time.</summary>
public sealed class ButtonInteractableTimer(
    MemorableTimer timer,
    PositiveIntUITextAggregator? hour = null,
    PositiveIntUITextAggregator? min = null,
    PositiveIntUITextAggregator? sec = null) : Component
{
    private Touchable button = null!;

    /// <summary>Called after the button has been enabled or disabled.</summary>
    public Action<bool>? OnChangeInteractable { get; set; }

    public Action? OnComplete { get; set; }

    /// <summary>A timer of length 0 does not disable the button.</summary>
    public void StartTimerAndSetInteractableFalse()
    {
        if (timer.Time <= 0)
            return;
        timer.ResetAndStart();
        SetInteractable(false);
    }

    public bool IsRunning() => timer.IsRunning();

    protected override void Created()
    {
        // The component must sit on a Touchable, or this cast throws.
        button = (Touchable)Object;
        Own(timer.OnChangeHour.Subscribe(value => Show(hour, value)));
        Own(timer.OnChangeMinute.Subscribe(value => Show(min, value)));
        Own(timer.OnChangeSecond.Subscribe(value => Show(sec, value)));
        Own(timer.OnStart.Subscribe(_ => SetInteractable(false)));
        Own(timer.OnComplete.Subscribe(_ =>
        {
            // The button is enabled before OnComplete runs, so a listener that starts the timer
            // again leaves it disabled; the other order would enable it.
            SetInteractable(true);
            OnComplete?.Invoke();
        }));
    }

    protected override void FirstFrame()
    {
        if (!timer.IsRunning())
            return;
        SetInteractable(false);
        Show(hour, timer.Hour);
        Show(min, timer.Minute);
        Show(sec, timer.Second);
    }

    private void SetInteractable(bool isInteractable)
    {
        button.IsInteractable = isInteractable;
        OnChangeInteractable?.Invoke(isInteractable);
    }

    private static void Show(PositiveIntUITextAggregator? digits, int value)
    {
        // Each display is optional, and a negative value shows as 0.
        if (digits != null)
            digits.Text = Math.Max(0, value);
    }
}
