using Engine;

namespace Vesk.Event;

/// <summary>Published when a thing of the world is no longer selected.</summary>
public sealed class DeselectSubject(SelectSubject selection, DeselectAllSubject deselectAll) : Subject<DeselectSubject.Event>
{
    public void Deselect(SceneObject obj)
    {
        selection.Remove(obj);
        subject.OnNext(new(obj));
        if (selection.Selected.Count == 0)
            deselectAll.subject.OnNext(default);
    }

    public readonly record struct Event(SceneObject Obj);
}
