using static Brambleway.BreedScriptableDictionary;

namespace Brambleway;

/// <summary>Who may take one seat: a single breed, a species, or without either any pet.</summary>
public readonly record struct SeatRule(Species? OwnerSpecies = null, Key? OwnerPet = null)
{
    public bool Admits(Key breed, Species species) => OwnerPet != null ? OwnerPet == breed : (OwnerSpecies ?? species) == species;
}
