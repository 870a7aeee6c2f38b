using Engine;

namespace Vesk.Persistence;

/// <summary>The templates and preference keys of a loader of saved objects. It only holds them.</summary>
public sealed class LoadNSaver : Component
{
    public bool LoadOnStart { get; init; }

    public IReadOnlyList<NamePrefabMap> Map { get; init; } = [];

    public string PrefKeySaveNumberOf { get; init; } = "";

    public string PrefixNameId { get; init; } = "";

    public string PrefixData { get; init; } = "";
}
