using Engine;

namespace Vesk.Event;

/// <summary>Passes on some of the fingers that the engine tells of, as long as the play scene lives.</summary>
public abstract class FingerSubject : Subject<Finger>, IDisposable
{
    private readonly IDisposable listening;

    private protected FingerSubject(R3.Observable<Finger> touches) => listening = touches.Subscribe(subject.OnNext);

    public void Dispose() => listening.Dispose();
}
