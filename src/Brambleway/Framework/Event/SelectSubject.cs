using Engine;

namespace Vesk.Event;

/// <summary>Published when the player selects a world object. Also holds the current selection.</summary>
public sealed class SelectSubject : Subject<SelectSubject.Event>
{
    private readonly List<SceneObject> selected = [];

    /// <summary>In the order in which they were selected.</summary>
    public IReadOnlyList<SceneObject> Selected => selected;

    public void Select(SceneObject obj, Finger? finger)
    {
        selected.Add(obj);
        Publish(new(obj, finger));
    }

    internal void Remove(SceneObject obj) => selected.Remove(obj);

    /// <summary>The finger is null if the selection was made by code.</summary>
    public readonly record struct Event(SceneObject Obj, Finger? Finger);
}
