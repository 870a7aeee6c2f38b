using Vesk.Event;

namespace Brambleway;

/// <summary>For the moment when the cash register has shown an order's price. Nothing publishes it yet.</summary>
public sealed class PayPriceCompleteSubject : Subject<R3.Unit>;
