using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The names and pictures of the areas, for analytics, the map and the level-up pop-up.</summary>
public sealed class WildlifeAreaScriptableDictionary
{
    private readonly Dictionary<WildlifeArea.Id, Value> values = WildlifeAreaCatalog.Rows
        .Where(row => !WildlifeArea.IsNomad(row.Id))
        .ToDictionary(row => row.Id, row =>
            new Value($"{row.Id}", Language.IdOf($"Area{row.Id}"), row.Place.RenderVignette));

    /// <summary>An empty record for an area that has none.</summary>
    public Value Get(WildlifeArea.Id id) => values.GetValueOrDefault(id);

    /// <summary>The sprite is round and 300 wide; show it with a <see cref="Photo"/>.</summary>
    public readonly record struct Value(string Name, Language.Id Title, DrawPicture Sprite);
}
