using Engine;
using Vesk.Scheduler;
using Vesk.UI;

namespace Vesk.Example;

/// <summary>Shows the timer on its object in the digit views "MinuteText" and "SecondText" below it.</summary>
public sealed class MemorableTimerExample : Component
{
    protected override void Created()
    {
        var timer = Object.Get<MemorableTimer>();
        var minText = (PositiveIntTextAggregator)Object.Find("MinuteText");
        var secText = (PositiveIntTextAggregator)Object.Find("SecondText");
        Own(timer.OnChangeMinute.Subscribe(minute => minText.Text = minute));
        Own(timer.OnChangeSecond.Subscribe(second => secText.Text = second));
    }
}
