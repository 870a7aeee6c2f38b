using Vesk.Event;

namespace Brambleway;

public sealed partial class Wildlife
{
    /// <summary>Published on every write of the status, even if it is unchanged.</summary>
    public sealed class StatusChangeSubject : Subject<StatusChangeSubject.Event>
    {
        public readonly record struct Event(Wildlife Wildlife, StatusType From, StatusType To);
    }

    /// <summary>The friendship was written; the difference may be 0.</summary>
    public sealed class FriendShipChangeSubject : Subject<FriendShipChangeSubject.Event>
    {
        public readonly record struct Event(Wildlife Wildlife, int Delta);
    }

    /// <summary>The player took the animal's order; the kitchen follows.</summary>
    public sealed class TakingOrderSubject : Subject<TakingOrderSubject.Event>
    {
        public readonly record struct Event(Wildlife Wildlife);
    }

    /// <summary>The animal began to read a flyer.</summary>
    public sealed class PromoteSubject : Subject<PromoteSubject.Event>
    {
        public readonly record struct Event(Wildlife Wildlife);
    }

    /// <summary>The animal has read the flyer and is hungry.</summary>
    public sealed class HookSubject : Subject<HookSubject.Event>
    {
        public readonly record struct Event(Wildlife Wildlife);
    }
}
