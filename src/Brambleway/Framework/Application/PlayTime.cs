/*
 * Adds to the counters in Status once per second of the real clock, and stores the total when the
 * game pauses or quits.
 */
using Engine;
using Vesk.Persistence;

namespace Vesk.Application;

/// <summary>Counts the seconds of play.</summary>
public sealed class PlayTime : Component
{
    [Inject] private readonly Status status = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;

    protected override void FirstFrame() =>
        Own(Observable.Interval(TimeSpan.FromSeconds(1), Stage.Clocks.Real).Subscribe(_ => Count()));

    protected override void Paused()
    {
        // The total must be in the preferences before they are saved, or this session's last
        // seconds would be missing.
        status.StorePlayTime();
        optimizer.SaveImmediately();
    }

    protected override void Resumed() => status.InstantPlayTime = 0;

    protected override void Quitting() => Paused();

    private void Count()
    {
        status.TotalPlayTime++;
        status.InstantPlayTime++;
    }
}
