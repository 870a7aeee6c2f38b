using Art;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Decides what a breed does on a seat.</summary>
public static class SeatPoses
{
    /// <summary>The number of extra poses that each breed has on a seat, besides the one that the seat was drawn for.</summary>
    private const int Habits = 3;

    /// <summary>The poses among which a breed chooses on furniture that is not its own. Only animals with a neighbour chat.</summary>
    public static Pose[] Of(Breed breed, AttachableFurnitureGameObject.Slot slot, bool hasNeighbour)
    {
        // Only a seat in the water is for soaking, and there no tail may stick out over the rim.
        if (slot.Pose == Pose.Soak)
            return [Pose.Soak];
        Pose[] fitting = [.. Poses.OnSeat(slot.Pose).Where(pose =>
            pose != Pose.Soak && (pose != Pose.Chat || hasNeighbour) && (pose != Pose.Back || slot.IsLow))];
        List<Pose> poses = [fitting[0]];
        for (var i = 0; i < Habits; i++)
        {
            var pose = fitting[((int)breed * Habits + i) % fitting.Length];
            if (!poses.Contains(pose))
                poses.Add(pose);
        }
        return [.. poses];
    }

    /// <summary>The animations for the breed's own furniture; the first that is playable is taken.</summary>
    public static UniquePetAnimation[] UniqueAnimationsOf(BreedScriptableDictionary.Value breed) => Poses.Special(breed.Key) switch
    {
        null => [],

        // Snuggling needs two pets.
        (Pose.Snuggle, _) =>
        [
            new AttachNumUniquePetAnimation(Pose.Snuggle, Furniture.Id.NuggetBed, num: 2),
            new UniquePetAnimation(Pose.Curl, Furniture.Id.NuggetBed),
        ],
        var (pose, _) => [.. breed.FavoriteAttachableFurniture.Select(id => new UniquePetAnimation(pose, id))],
    };
}
