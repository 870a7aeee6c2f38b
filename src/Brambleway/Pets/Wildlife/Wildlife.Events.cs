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
}
