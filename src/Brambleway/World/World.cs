using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>The view of the park. The kitchen and the editor return to it when they close.</summary>
public sealed class World : Component
{
    [Inject] private readonly TransitSubject transitSubject = null!;

    public void Transit(Component from) => transitSubject.Publish(new(from));

    /// <summary>The player is back in the park.</summary>
    public sealed class TransitSubject : Subject<TransitSubject.Event>
    {
        public readonly record struct Event(Component From);
    }
}
