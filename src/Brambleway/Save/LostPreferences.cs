using Vesk.Persistence;
using Vesk.Third;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>
/// If the preferences are lost but the files with the player's things are whole, play goes on with these. Money, level and the list of
/// small tasks begin anew, and the store is asked for what was bought.
/// </summary>
public sealed class LostPreferences(
    Preferences preferences,
    GameDataLoader loader,
    SaveBackup backup,
    Furniture furniture,
    Tile tile,
    Pet pet,
    MyArea.Persistence yards,
    TutorialManager tutorialManager,
    FeatureGuide guide)
{
    /// <summary>False if the preferences are there, or if there is nothing to go on with.</summary>
    public bool TryToGoOn()
    {
        // The number of pieces is stored at the first start.
        if (preferences.Has("FurnitureDataNextIndex"))
            return false;
        loader.Load();
        if (furniture.All.Count + pet.All.Count == 0)
            return false;
        Logger.Error("The preferences are lost: the game goes on with what the player owns", nameof(LostPreferences));
        backup.Keep("before-repair");
        foreach (var paved in tile.Placed.Values)
        {
            if (Yard.At(tile.CalculateIsoBoundary(paved.Id, paved.WorldCellIndex).Middle) is { } yard)
                yards.SetOwn(yard.Id);
        }
        tutorialManager.DoneTutorialSequence(TutorialManager.Sequence.Welcome);
        guide.StartFeature(FeatureGuide.Feature.Id.GetCoinFromTipJar);
        preferences.Set(IAP.RestoreKey, true);
        return true;
    }
}
