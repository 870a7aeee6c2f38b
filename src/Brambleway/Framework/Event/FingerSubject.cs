using Engine;

namespace Vesk.Event;

/// <summary>Republishes one kind of the engine's finger events for the lifetime of the play scene.</summary>
public abstract class FingerSubject : Subject<Finger>, IDisposable
{
    private readonly IDisposable listening;

    private protected FingerSubject(R3.Observable<Finger> touches) => listening = touches.Subscribe(Publish);

    public void Dispose() => listening.Dispose();
}
