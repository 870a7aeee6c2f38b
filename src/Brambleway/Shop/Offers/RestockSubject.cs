using Vesk.Event;

namespace Brambleway;

/// <summary>The furniture tab's timed offers are about to be replaced; the furniture box refills with them.</summary>
public sealed class RestockSubject : Subject<RestockSubject.Event>
{
    public readonly record struct Event;
}
