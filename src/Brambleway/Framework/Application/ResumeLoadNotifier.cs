using Engine;
using Vesk.Event;

namespace Vesk.Application;

/// <summary>Detects a return after an absence so long that parts of the game must reload.</summary>
public sealed class ResumeLoadNotifier : Component
{
    [Inject] private readonly NeedToLoadSubject needToLoadSubject = null!;
    [Inject] private readonly CompleteSubject completeSubject = null!;
    [Inject] private readonly AbsenceStamps stamps = null!;

    public float NeedToLoadSeconds { get; set; } = 120;

    /// <summary>Compares two times of the device's clock, which may differ from the network's by any amount.</summary>
    public bool NeedToLoad() =>
        stamps.OfflineStartDeviceLocalTimeStamp is { } left && Stage.Clocks.Since(left).TotalSeconds > NeedToLoadSeconds;

    public void CompleteLoad() => completeSubject.Publish(new());

    protected override void Resumed()
    {
        if (NeedToLoad())
            needToLoadSubject.Publish(new());
    }

    /// <summary>Published on the return after a long absence.</summary>
    public sealed class NeedToLoadSubject : Subject<NeedToLoadSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>Published when everything has reloaded.</summary>
    public sealed class CompleteSubject : Subject<CompleteSubject.Event>
    {
        public readonly record struct Event;
    }
}
