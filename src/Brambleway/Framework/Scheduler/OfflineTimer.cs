using Engine;
using Vesk.Application;
using Vesk.Persistence;

namespace Vesk.Scheduler;

/// <summary>Measures how long the player was away.</summary>
public sealed class OfflineTimer : Component
{
    [Inject] private readonly CompleteSubject completeSubject = null!;
    [Inject] private readonly ResumeLoadNotifier.NeedToLoadSubject needToLoadSubject = null!;
    [Inject] private readonly AbsenceStamp stamp = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;

    private bool isAway;

    /// <summary>The next absence is measured from now on.</summary>
    public void Reset() => stamp.Set(Stage.Clocks.Now);

    protected override void Created() => Own(needToLoadSubject.Stream.Subscribe(_ => TellAbsence()));

    protected override void FirstFrame() => TellAbsence();

    /// <summary>Saves now, since a paused game does not save later.</summary>
    protected override void Paused()
    {
        isAway = true;
        Reset();
        optimizer.SaveImmediately();
    }

    protected override void Resumed() => isAway = false;

    /// <summary>The player of a minimised game left when it was minimised, not when it is closed.</summary>
    protected override void Quitting()
    {
        if (!isAway)
            Paused();
    }

    private void TellAbsence()
    {
        if (stamp.Left is { } left)
            completeSubject.Publish(new((int)Stage.Clocks.Since(left).TotalSeconds));
    }

    /// <summary>Published at the start of play and after each long absence.</summary>
    public sealed class CompleteSubject : Event.Subject<CompleteSubject.Event>
    {
        public readonly record struct Event(int TotalSeconds);
    }
}
