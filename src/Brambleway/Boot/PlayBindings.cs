using Engine;

namespace Brambleway;

/// <summary>The container of the play scene, which also finds its objects by name.</summary>
public sealed class PlayBindings(Container container, SceneObject scene)
{
    public Container Container { get; } = container;

    /// <summary>Binds one of several components of a class, by the name of its object.</summary>
    public PlayBindings Found<T>(string name)
        where T : Component
    {
        Container.Instance(ObjectOf(name).Get<T>(), name);
        return this;
    }

    /// <summary>Binds the named object itself, for use as a parent.</summary>
    public PlayBindings Place(string name)
    {
        Container.Instance(ObjectOf(name), name);
        return this;
    }

    /// <summary>Binds a component that is not in the tree yet, such as a part of a closed window, or one of several of its class.</summary>
    public PlayBindings Instance(Component component, string? id = null)
    {
        Container.InstanceOfItsClass(component, id);
        return this;
    }

    /// <summary>Binds a singleton that is created when the scene starts.</summary>
    public PlayBindings Single<T>()
        where T : class
    {
        Container.Single<T>();
        return this;
    }

    private SceneObject ObjectOf(string name) =>
        scene.FindActive(name) ?? throw new InvalidOperationException($"The play scene has no active object \"{name}\".");
}
