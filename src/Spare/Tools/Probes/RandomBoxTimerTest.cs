using Engine;
using Vesk.Scheduler;

namespace Brambleway;

/// <summary>Listens to the seconds of a timer, as a place for a breakpoint.</summary>
public sealed class RandomBoxTimerTest(NTPMemorableTimer randombox1) : Component
{
    protected override void Created() => Own(randombox1.OnChangeSecond.Subscribe(static _ => { }));
}
