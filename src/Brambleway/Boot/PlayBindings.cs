using Engine;

namespace Brambleway;

/// <summary>The container of the play scene, which also finds its objects by name.</summary>
public sealed class PlayBindings(Container container, SceneObject scene)
{
    public Container Container { get; } = container;

    /// <summary>Binds a component of the active object with the type's name, or the given name.</summary>
    public PlayBindings Found<T>(string? name = null, string? id = null)
        where T : Component
    {
        Container.Instance(ObjectOf(name ?? typeof(T).Name).Get<T>(), id);
        return this;
    }

    /// <summary>Binds the first component of a kind on the named object or below it.</summary>
    public PlayBindings FoundBelow<T>(string name, string? id = null)
        where T : Component
    {
        Container.Instance(
            ObjectOf(name).GetBelow<T>().FirstOrDefault()
                ?? throw new InvalidOperationException($"There is no {typeof(T).Name} below \"{name}\"."),
            id);
        return this;
    }

    /// <summary>Binds the named object itself, for use as a parent.</summary>
    public PlayBindings Place(string name)
    {
        Container.Instance(ObjectOf(name), name);
        return this;
    }

    /// <summary>Binds a component that no active object carries yet, such as a part of a closed window.</summary>
    public PlayBindings Instance(Component component)
    {
        Container.InstanceOfItsClass(component);
        return this;
    }

    /// <summary>Binds a singleton that is created when the scene starts.</summary>
    public PlayBindings Single<T>()
        where T : class
    {
        Container.Single<T>();
        return this;
    }

    public SceneObject ObjectOf(string name) =>
        scene.FindActive(name) ?? throw new InvalidOperationException($"The play scene has no active object \"{name}\".");
}
