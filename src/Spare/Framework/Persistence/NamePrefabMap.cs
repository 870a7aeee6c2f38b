using Engine;

namespace Vesk.Persistence;

/// <summary>An object template under the name by which saved objects refer to it.</summary>
public record struct NamePrefabMap(string NameId, Func<SceneObject> Prefab)
{
    /// <summary>Takes the name of the template's object.</summary>
    public void Initialize() => NameId = Prefab().Name;
}
