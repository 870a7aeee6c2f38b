using Engine;

namespace Vesk.Event;

/// <summary>Published when a thing of the world is no longer selected.</summary>
public sealed class DeselectSubject(SelectSubject selection, DeselectAllSubject deselectAll) : Subject<DeselectSubject.Event>
{
    public void Deselect(SceneObject obj)
    {
        selection.Remove(obj);
        Publish(new(obj));
        if (selection.Selected.Count == 0)
            deselectAll.Publish(new());
    }

    public readonly record struct Event(SceneObject Obj);
}
