/*
 * Lays out a breed's favourite furniture and costumes side by side in a given width. Both groups
 * share one tile size, and each is as wide as its share of the tiles.
 */
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A breed's favourite furniture and its costumes as two groups of stickers; an empty group is hidden.</summary>
public static class BreedThings
{
    /// <summary>In tiles: the room that a caption needs.</summary>
    private const float NarrowestGroup = 1.6f;
    private const float TileGap = 4;

    public static Row Build(BreedScriptableDictionary.Value breed, float width, float largestTile, float textSize)
    {
        ThingButton[] favorites = [.. breed.FavoriteAttachableFurniture.Select(id => new FavoriteButton(id))];
        ThingButton[] costumes = [.. breed.CostumeIds.Select(id => new CostumeButton(id))];
        // Example: if 868 remains after the gap, one favourite and four costumes take 1.6 + 4 =
        // 5.6 tiles, which gives a pitch of 155 and tiles of 151. Two and two give a pitch of 217,
        // and the tiles stop at the largest size.
        var pitch = (width - Gaps.S) / (RoomOf(favorites) + RoomOf(costumes));
        var tile = Math.Min(largestTile, pitch - TileGap);
        return new("Things")
        {
            Gap = Gaps.S,
            Children = [BuildGroup("Favorites", Language.Id.Favorite, favorites), BuildGroup("Costumes", Language.Id.Costume, costumes)],
        };

        Column BuildGroup(string name, Language.Id caption, ThingButton[] things) => new(name)
        {
            Active = things.Length > 0,
            Width = pitch * RoomOf(things),
            Gap = 2,
            Children =
            [
                new Label("Caption", caption.Text(), textSize) { Wraps = false, Wide = true, Color = Theme.Hint },
                new Row("Tiles") { Gap = TileGap, Height = largestTile, Children = [.. things.Select(thing => thing.Build(tile))] },
            ],
        };
    }

    /// <summary>
    /// A single thing counts as 1.6 tiles to fit its caption, two count as 2, and an empty group
    /// takes no width.
    /// </summary>
    private static float RoomOf(ThingButton[] things) => things.Length == 0 ? 0 : Math.Max(NarrowestGroup, things.Length);
}
