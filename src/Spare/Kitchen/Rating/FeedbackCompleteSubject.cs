using Vesk.Event;

namespace Brambleway;

/// <summary>For the end of a guest's reaction to its ice cream. Nothing publishes it yet.</summary>
public sealed class FeedbackCompleteSubject : Subject<FeedbackCompleteSubject.Event>
{
    public readonly record struct Event;
}
