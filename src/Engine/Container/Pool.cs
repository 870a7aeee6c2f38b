namespace Engine;

/// <summary>
/// An object pool. Unused objects stay inactive under the pool's parent; when all are in use, the template creates more.
/// </summary>
public class Pool<T>
    where T : Component
{
    private readonly SceneObject parent;
    private readonly Func<SceneObject> template;
    private readonly Stack<T> resting = [];
    private readonly HashSet<T> isResting = [];

    public Pool(SceneObject parent, Func<SceneObject> template, int size = 0)
    {
        this.parent = parent;
        this.template = template;
        for (var i = 0; i < size; i++)
            Rest(Make());
    }

    /// <summary>Takes an object from the pool and activates it. It stays under the pool's parent until it is reparented.</summary>
    public T Spawn()
    {
        if (!resting.TryPop(out var item))
            item = Make();
        isResting.Remove(item);
        item.Object.Active = true;
        Spawned(item);
        return item;
    }

    /// <summary>Gives an object back; giving it back twice does nothing.</summary>
    public void Despawn(T item)
    {
        if (isResting.Contains(item))
            return;
        item.Object.Active = false;
        item.Object.MoveTo(parent);
        Rest(item);
        Despawned(item);
    }

    /// <summary>Called when the object has been activated.</summary>
    protected virtual void Spawned(T item) { }

    /// <summary>Called when the object is inactive and back below the parent.</summary>
    protected virtual void Despawned(T item) { }

    private T Make()
    {
        var made = template();
        made.Active = false;
        parent.Add(made);
        return made.Get<T>();
    }

    private void Rest(T item)
    {
        resting.Push(item);
        isResting.Add(item);
    }
}
