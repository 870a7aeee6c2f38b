using Engine;

namespace Vesk.Event;

/// <summary>Published when a thing of the world is no longer selected.</summary>
public sealed class DeselectSubject(SelectSubject selection) : Subject<DeselectSubject.Event>
{
    public void Deselect(SceneObject obj)
    {
        selection.Remove(obj);
        Publish(new(obj));
    }

    public readonly record struct Event(SceneObject Obj);
}
