/*
 * Holds the animals, which add themselves when they are created, so searches cover hidden ones
 * too.
 */
namespace Brambleway;

/// <summary>All wild animals of the scene, shown or not.</summary>
public sealed class WildlifeList
{
    private readonly List<Wildlife> all = [];

    public IReadOnlyList<Wildlife> All => all;

    public int ShowingCount => all.Count(wildlife => wildlife.IsShowing());

    public void Add(Wildlife wildlife) => all.Add(wildlife);

    public Wildlife? Find(BreedScriptableDictionary.Key breed) => all.Find(wildlife => wildlife.Breed == breed);

    /// <summary>
    /// Also true for an empty list, so it means something only after the animals were created.
    /// </summary>
    public bool IsAllTamed() => all.TrueForAll(wildlife => wildlife.IsTamed());
}
