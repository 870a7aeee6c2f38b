/*
 * Shows a remaining time in three number fields, which are filled either by a TodayTimer, through
 * UntilMidnight, or by a caller's own count, through Show.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Scheduler;
using Vesk.UI;

namespace Brambleway;

/// <summary>"New goods in" with hours, minutes and seconds.</summary>
public sealed class TimeLeft : Row
{
    private readonly PositiveIntUITextAggregator hours = new("Hours", 2, Digit);
    private readonly PositiveIntUITextAggregator minutes = new("Minutes", 2, Digit) { ShowZero = true };
    private readonly PositiveIntUITextAggregator seconds = new("Seconds", 2, Digit) { ShowZero = true };

    public TimeLeft()
        : base("TimeLeft")
    {
        Children =
        [
            new Icon(Icons.Clock, 52),
            new Space(Gaps.S),
            new Label("Words", Language.Id.WillBeUpdatedIn.Text(), FontSize.Small) { Color = Theme.Hint, Wraps = false },
            new Space(Gaps.S),
            hours, Colon(), minutes, Colon(), seconds,
        ];
    }

    /// <summary>Counts down to midnight while it is shown.</summary>
    public static TimeLeft UntilMidnight()
    {
        var view = new TimeLeft();
        // The timer writes straight into the three fields and does not go through Show. Its own
        // start is turned off, since the Starter added next does that.
        var timer = view.Add(new TodayTimer(view.hours, view.minutes, view.seconds) { StartOnEnable = false });
        view.Add(new Starter(timer));
        return view;
    }

    /// <summary>
    /// Splits the seconds by division and remainder: 3725 becomes 1, 2 and 5. Hours do not wrap at
    /// a day, so 90000 gives 25.
    /// </summary>
    public void Show(int totalSeconds)
    {
        hours.Text = totalSeconds / 3600;
        minutes.Text = totalSeconds % 3600 / 60;
        seconds.Text = totalSeconds % 60;
    }

    private static Label Digit() => new("Digit", "0") { Width = 23, Wraps = false };

    private static Label Colon() => new("Colon", ":") { Width = 12, Wraps = false };

    /// <summary>By itself the timer starts a second after it is enabled, and would show a stale time until then.</summary>
    private sealed class Starter(TodayTimer timer) : Component
    {
        protected override void Enabled() => StartRoutine(StartNextFrame());

        /// <summary>
        /// Runs anew whenever the view is enabled, and starts the timer one frame later.
        /// </summary>
        private IEnumerable<Wait> StartNextFrame()
        {
            yield return Wait.NextFrame;
            timer.StartTimer();
        }
    }
}
