using Engine;
using Vesk.Persistence;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Brings what the player owns into memory when the game starts. What cannot be read is left out: a start always ends.</summary>
public sealed class GameDataLoader(
    Furniture furniture,
    Fence fence,
    Tile tile,
    Pet pet,
    BreedOwnableCountPersistence ownableCount,
    ItemStores stores,
    TutorialManager tutorialManager,
    Preferences preferences,
    [Inject("PlainPreferences")] Preferences plain)
{
    private const string Place = nameof(IndexedPersistenceType);

    public bool IsDone { get; private set; }

    private bool HasPlayed => tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome);

    public void Load()
    {
        stores.Load();
        ChoosePlace();
        furniture.Initialize();
        fence.Initialize();
        tile.Initialize();
        pet.Initialize();
        ownableCount.Recount(pet.All);
        IsDone = true;
    }

    /// <summary>
    /// Records are read from where they are, whatever the setting says. Without any, a new game begins in files, and a game
    /// from before there were files stays in the preferences.
    /// </summary>
    private void ChoosePlace()
    {
        var inPreferences = preferences.Has("TileData0") || preferences.Has("FurnitureData0");
        var place = (IndexedPersistenceType)plain.Get(Place, -1);
        if (inPreferences != stores.HoldRecords)
            place = inPreferences ? IndexedPersistenceType.Preferences : IndexedPersistenceType.Files;
        else if (!Enum.IsDefined(place))
            place = HasPlayed && !stores.HoldRecords ? IndexedPersistenceType.Preferences : IndexedPersistenceType.Files;
        plain.Set(Place, (int)place);
        plain.Save();
    }
}
