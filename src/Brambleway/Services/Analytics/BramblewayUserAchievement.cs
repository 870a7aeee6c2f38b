/*
 * Adds a snapshot of the player's progress to an analytics event. Analytics passes its own
 * parameters to AddParameter and sends the list that comes back. The counts are read from the
 * models at each call, so every event carries the state of its moment; each percentage compares
 * what is owned with the number of names in the matching enum.
 */
namespace Brambleway;

/// <summary>Describes how far the player has come, in the 17 parameters that every event carries.</summary>
public sealed class BramblewayUserAchievement(Engine.Container application)
{
    /// <summary>Resolved on first use: the models log events themselves, and are not needed before the splash.</summary>
    private Models Owned => field ??= application.Make<Models>();

    /// <summary>
    /// Builds a new list with the given parameters first, and leaves the passed list unchanged.
    /// </summary>
    public List<(string Name, object Value)> AddParameter(List<(string Name, object Value)> parameters)
    {
        // Taken apart by position, so the order must match that of the Models record.
        var (level, myArea, pet, furniture, fence, tile, deco) = Owned;
        (int Own, int Of) yards = (myArea.GetOwnNum(), CountOf<MyArea.Id>() - 1),
            breeds = (pet.GetUniqueOwnNum(), CountOf<BreedScriptableDictionary.Key>()),
            pieces = (furniture.GetUniqueOwnNum(), CountOf<Furniture.Id>()),
            fences = (fence.GetUniqueOwnNum(), CountOf<Fence.Id>()),
            tiles = (tile.GetUniqueOwnNum(), CountOf<Tile.Id>()),
            decos = (deco.GetOwnNum(), CountOf<Deco.Id>());
        return
        [
            .. parameters,
            Number("level", level.Value),
            Number("buyable_area_num", yards.Own),
            Percent("buyable_area_percent", yards),
            Number("pet_num", pet.GetOwnNum()),
            Number("pet_unique_num", breeds.Own),
            Percent("pet_percent", breeds),
            Number("furniture_num", furniture.GetOwnNum()),
            Number("furniture_unique_num", pieces.Own),
            Percent("furniture_percent", pieces),
            Number("fence_num", fence.GetOwnNum()),
            Number("fence_unique_num", fences.Own),
            Percent("fence_percent", fences),
            Number("tile_unique_num", tiles.Own),
            Percent("tile_percent", tiles),
            Number("deco_num", decos.Own),
            Percent("deco_percent", decos),
            Percent("user_achievement_percent", breeds, pieces, fences, tiles),
        ];
    }

    /// <summary>
    /// Counts declared names, so a new enum member lowers the percentage of existing players.
    /// </summary>
    private static int CountOf<TId>()
        where TId : struct, Enum => Enum.GetNames<TId>().Length;

    /// <summary>
    /// Boxes the value as a long, also where the count is an int.
    /// </summary>
    private static (string, object) Number(string name, long value) => (name, value);

    /// <summary>
    /// Pools the shares before dividing: 3 of 10 and 1 of 30 make 4 of 40, about 10 percent, not
    /// the mean of the two percentages. The cast to float keeps the division from dropping the
    /// fraction.
    /// </summary>
    private static (string, object) Percent(string name, params (int Own, int Of)[] shares) =>
        (name, (double)((float)shares.Sum(share => share.Own) / shares.Sum(share => share.Of) * 100));

    private sealed record Models(User.LevelPersistence Level, MyArea MyArea, Pet Pet, Furniture Furniture, Fence Fence, Tile Tile, Deco Deco);
}
