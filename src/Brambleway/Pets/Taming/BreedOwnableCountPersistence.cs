using Vesk.Persistence;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>How many pets of each breed the player has got, and whether there may be one more.</summary>
public sealed class BreedOwnableCountPersistence(
    BreedOwnableCountPersistence.Settings settings, Preferences preferences)
{
    public int GetOwnable(Breed breed) => preferences.Get(KeyOf(breed), 0);

    public void SetOwnable(Breed breed, int value) => preferences.Set(KeyOf(breed), Math.Clamp(value, 0, settings.MaxDuplicate));

    public bool IsMoreOwnable(Breed breed) => GetOwnable(breed) < settings.MaxDuplicate;

    public void AddOwn(Breed breed)
    {
        if (IsMoreOwnable(breed))
            SetOwnable(breed, GetOwnable(breed) + 1);
    }

    public void Reset(Breed breed) => SetOwnable(breed, 0);

    /// <summary>Sets the counts to the records that were loaded, so that a pet whose record was lost can be won again.</summary>
    public void Recount(IReadOnlyList<Pet.Data> records)
    {
        foreach (var breed in Enum.GetValues<Breed>())
        {
            var count = records.Count(record => record.Breed == breed);
            if (count != GetOwnable(breed))
                SetOwnable(breed, count);
        }
    }

    private static string KeyOf(Breed breed) => $"BreedOwnableCount{breed}";

    public sealed record Settings(int MaxDuplicate = 1);
}
