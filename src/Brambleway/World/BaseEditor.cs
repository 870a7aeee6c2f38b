using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>The third view of the play scene, in which the player arranges the park.</summary>
public static class BaseEditor
{
    /// <summary>The editor opens, on a thing of the park or on none.</summary>
    public sealed class TransitSubject : Subject<TransitSubject.Event>
    {
        public readonly record struct Event(Editable? Editable);
    }

    /// <summary>Another tab of the inventory is in view, or none.</summary>
    public sealed class TabChangeSubject : Subject<Element?>;

    /// <summary>The panel slides in.</summary>
    public sealed class ShowSubject : Subject<ShowSubject.Event>
    {
        public readonly record struct Event(Element Obj);
    }
}
