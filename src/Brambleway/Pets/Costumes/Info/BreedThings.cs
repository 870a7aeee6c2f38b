using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The captioned rows of a breed's favourite furniture and of its costumes; an empty row is hidden.</summary>
public static class BreedThings
{
    public static Row Favorites(BreedScriptableDictionary.Value breed, float size, float textSize) => Build(
        "Favorites", Language.Id.Favorite, textSize, [.. breed.FavoriteAttachableFurniture.Select(id => new FavoriteButton(id).Build(size))]);

    public static Row Costumes(BreedScriptableDictionary.Value breed, float size, float textSize) => Build(
        "Costumes", Language.Id.Costume, textSize, [.. breed.CostumeIds.Select(id => new CostumeButton(id).Build(size))]);

    private static Row Build(string name, Language.Id caption, float textSize, Element[] tiles) => new(name)
    {
        Gap = 6,
        Active = tiles.Length > 0,
        Children =
        [
            new Label("Caption", caption.Text(), textSize) { Width = textSize * 5.2f, Wraps = false, Align = 0, Color = Theme.Hint },
            .. tiles,
            new Space { Grow = 1 },
        ],
    };
}
