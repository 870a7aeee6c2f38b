using Engine;

namespace Brambleway;

/// <summary>Binds object templates as one list, since a container holds one binding for a type without an id.</summary>
public sealed class PrefabInstaller(params Func<SceneObject>[] prefabs)
{
    public void InstallBindings(Container container) => container.Instance<IReadOnlyList<Func<SceneObject>>>(prefabs);
}
