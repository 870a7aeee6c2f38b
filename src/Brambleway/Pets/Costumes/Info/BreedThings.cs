using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A breed's favourite furniture and its costumes on two cards side by side; an empty card is hidden.</summary>
public static class BreedThings
{
    /// <summary>In tiles: the room that a caption needs.</summary>
    private const float NarrowestCard = 2;
    private const float TileGap = 8;

    public static Row Build(BreedScriptableDictionary.Value breed, float width, float largestTile, float textSize)
    {
        ThingButton[] favorites = [.. breed.FavoriteAttachableFurniture.Select(id => new FavoriteButton(id))];
        ThingButton[] costumes = [.. breed.CostumeIds.Select(id => new CostumeButton(id))];
        var pitch = (width - Gaps.S) / (RoomOf(favorites) + RoomOf(costumes));
        var tile = Math.Min(largestTile, pitch - TileGap);
        return new("Things")
        {
            Gap = Gaps.S,
            Children = [BuildCard("Favorites", Language.Id.Favorite, favorites), BuildCard("Costumes", Language.Id.Costume, costumes)],
        };

        Card BuildCard(string name, Language.Id caption, ThingButton[] things) => new(name)
        {
            Active = things.Length > 0,
            Width = pitch * RoomOf(things),
            Pad = new(TileGap, 16, TileGap, 14),
            Gap = 2,
            Children =
            [
                new Label("Caption", caption.Text(), textSize) { Wraps = false, Wide = true, Color = Theme.Hint },
                new Row("Tiles") { Gap = TileGap, Height = largestTile, Children = [.. things.Select(thing => thing.Build(tile))] },
            ],
        };
    }

    private static float RoomOf(ThingButton[] things) => things.Length == 0 ? 0 : Math.Max(NarrowestCard, things.Length + .25f);
}
