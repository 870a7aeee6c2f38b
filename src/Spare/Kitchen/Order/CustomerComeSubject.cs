using Vesk.Event;

namespace Brambleway;

/// <summary>For the arrival of a customer. Nothing publishes it yet.</summary>
public sealed class CustomerComeSubject : Subject<CustomerComeSubject.Event>
{
    public readonly record struct Event;
}
