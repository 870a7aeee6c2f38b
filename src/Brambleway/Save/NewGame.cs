/*
 * Returns the player's belongings and progress to their starting state in one pass. Begin either
 * assigns a store its own GetDefault or calls its Reset, so the starting amounts are decided in
 * those classes and not here. It calls no save itself.
 */
namespace Brambleway;

/// <summary>Resets what the player has to what a new game begins with.</summary>
public sealed class NewGame(
    User.LevelPersistence level,
    User.ExperiencePersistence experience,
    CoinPersistence coins,
    FlyerPersistence flyers,
    TipJar.TipCoinPersistence tips,
    Catnip.AmountPersistence catnip,
    DogSnack.AmountPersistence dogSnacks,
    FurnitureBox.RestPurchasablePersistence boxesLeft,
    Furniture furniture,
    Fence fence,
    Tile tile,
    Pet pet,
    BreedOwnableCountPersistence ownableCount)
{
    public void Begin()
    {
        level.Value = level.GetDefault();
        experience.Value = experience.GetDefault();
        furniture.Reset();
        fence.Reset();
        tile.Reset();
        tips.Reset();
        catnip.Value = catnip.GetDefault();
        dogSnacks.Value = dogSnacks.GetDefault();
        pet.Reset();
        // The count is reset by breed key, and Goldie is the one breed handled here.
        ownableCount.Reset(BreedScriptableDictionary.Key.Goldie);
        coins.Value = coins.GetDefault();
        boxesLeft.Value = boxesLeft.GetDefault();
        flyers.Value = flyers.GetDefault();
    }
}
