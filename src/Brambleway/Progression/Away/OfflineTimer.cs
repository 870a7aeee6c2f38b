using Brambleway;
using Engine;
using Vesk.Application;
using Vesk.Persistence;
using Vesk.Util;

namespace Vesk.Scheduler;

/// <summary>Measures how long the player was away.</summary>
public sealed class OfflineTimer : Component
{
    /// <summary>A game that crashes was left when it last wrote the stamps.</summary>
    private const float SecondsBetweenStamps = 60;

    [Inject] private readonly CompleteSubject completeSubject = null!;
    [Inject] private readonly NTPTime.RefreshSubject refreshSubject = null!;
    [Inject] private readonly NTPTime ntpTime = null!;
    [Inject] private readonly ResumeLoadNotifier resumeLoadNotifier = null!;
    [Inject] private readonly SaveDataDispatcher dispatcher = null!;
    [Inject] private readonly AbsenceStamps stamps = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;

    private IDisposable? refresh;
    private bool isAway;

    /// <summary>Until then, the stamps still hold when the player left the last time.</summary>
    private bool hasBegun;

    /// <summary>When the last absence ended, by the device's clock: what is played until the time servers answer does not belong to it.</summary>
    private DateTime arrival;

    /// <summary>Whether a long absence is over whose length has not been published yet.</summary>
    private bool isUntold;

    public enum BootType
    {
        Start = 0,
        Resume = 1,
    }

    private DateTime? NetworkNow => ntpTime.EstimatedCurrentTimeBasedLastRefreshDeviceTime;

    public void StampOfflineStartTime() => stamps.OfflineStartTimeStamp = NetworkNow;

    public void StampOfflineStartDeviceLocalTimeStamp() => stamps.OfflineStartDeviceLocalTimeStamp = Stage.Clocks.Now;

    /// <summary>Publishes the time away if it can be measured.</summary>
    public void TryToComplete(BootType bootType)
    {
        var isByNetwork = dispatcher.IsOfflineTimerByNtp;
        var left = isByNetwork ? stamps.OfflineStartTimeStamp : stamps.OfflineStartDeviceLocalTimeStamp;
        if (left == null)
            return;
        var now = isByNetwork ? NetworkNow : Stage.Clocks.Now;
        if (now == null)
            Logger.Warning("NTPTime has to refresh for complete timer", nameof(OfflineTimer));
        else
            completeSubject.Publish(new((int)(Clocks.Between(left.Value, now.Value) - Stage.Clocks.Since(arrival)).TotalSeconds, bootType));
    }

    protected override void FirstFrame()
    {
        arrival = Stage.Clocks.Now;
        TryToComplete(BootType.Start);
        if (dispatcher.IsOfflineTimerByNtp && NetworkNow == null)
            CompleteAfterAnswer(BootType.Start);
        hasBegun = true;
        StartRoutine(StampDuringPlay());
    }

    /// <summary>Saves now, since a paused game does not save later.</summary>
    protected override void Paused()
    {
        if (!hasBegun)
            return;
        isAway = true;
        Stamp();
        optimizer.SaveImmediately();
    }

    /// <summary>After a long absence, waits for the time servers before measuring; the device's clock can do without them.</summary>
    protected override void Resumed()
    {
        isAway = false;
        if (!hasBegun || !resumeLoadNotifier.NeedToLoad())
            return;
        arrival = Stage.Clocks.Now;
        if (!resumeLoadNotifier.IsEnabled)
        {
            // During the opening nothing reloads, and nobody asks the time servers again.
            TryToComplete(BootType.Start);
            return;
        }
        isUntold = true;
        CompleteAfterAnswer(BootType.Resume);
    }

    /// <summary>The player of a minimised game left when it was minimised, not when it is closed.</summary>
    protected override void Quitting()
    {
        if (!isAway)
            Paused();
    }

    protected override void Destroyed() => refresh?.Dispose();

    /// <summary>An answer may come after the start of play: the time away is published then.</summary>
    private void CompleteAfterAnswer(BootType bootType)
    {
        refresh?.Dispose();
        refresh = refreshSubject.Stream
            .Where(result => result.IsSuccess || (result.IsFinal && !dispatcher.IsOfflineTimerByNtp))
            .Take(1)
            .Subscribe(_ =>
            {
                isUntold = false;
                TryToComplete(bootType);
            });
    }

    private IEnumerable<Wait> StampDuringPlay()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SecondsBetweenStamps);
            Stamp();
        }
    }

    /// <summary>Keeps the earlier network stamp if there is no new one, and both while an absence is untold: it goes on.</summary>
    private void Stamp()
    {
        if (isUntold)
            return;
        if (!dispatcher.IsOfflineTimerByNtp || NetworkNow != null)
            StampOfflineStartTime();
        StampOfflineStartDeviceLocalTimeStamp();
    }

    /// <summary>Published at the start of play and after each long absence.</summary>
    public sealed class CompleteSubject : Event.Subject<CompleteSubject.Event>
    {
        public readonly record struct Event(int TotalSeconds, BootType BootType);
    }
}
