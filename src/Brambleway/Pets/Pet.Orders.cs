/*
 * Picks the ice cream that a pet orders, by way of a random breed from an area near the player's
 * level. BreedsOf turns areas into lists of breeds, and the chosen breed's entry then draws the
 * recipe.
 */
using Engine;
using Vesk.Util;

namespace Brambleway;

public sealed partial class Pet
{
    [Inject] private readonly Random random = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly User.LevelPersistence userLevelPersistence = null!;
    [Inject] private readonly LevelContentsScriptableDictionary levelContentsDic = null!;
    [Inject] private readonly WildlifeArea.Persistence wildlifeAreaPersistence = null!;

    /// <summary>Pets order the recipes of recently opened areas; if there are none, of any owned area.</summary>
    public IceCream GetRandomOrderIceCream()
    {
        var to = userLevelPersistence.Value;
        // Never below level 1: with a cover of 5, level 12 looks at levels 7 to 12, and level 3 at
        // 1 to 3.
        var from = Math.Max(1, to - balance.RandomOrderCoverUnderLevel);
        var areas = BreedsOf(levelContentsDic.GetContents((User.Level)from, (User.Level)to));
        // WindBlowBench is added so that a player without any available area still has one to draw
        // from.
        if (areas.Count == 0)
            areas = BreedsOf(wildlifeAreaPersistence.Available.Union([WildlifeArea.Id.WindBlowBench]));
        // Draws the area first and then the breed, so a breed that lives alone in its area comes
        // up more often than one that shares it.
        var breed = random.GetRandomElement(random.GetRandomElement(areas));
        return breedDic.Get(breed).GetRandomOrderIceCream(random);
    }

    /// <summary>
    /// Areas without breeds are left out, as the inner draw needs at least one breed.
    /// </summary>
    private List<List<BreedScriptableDictionary.Key>> BreedsOf(IEnumerable<WildlifeArea.Id> areas) =>
        [.. areas.Select(breedDic.GetLiveIn).Where(breeds => breeds.Count > 0)];
}
