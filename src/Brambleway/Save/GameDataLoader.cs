using Engine;
using Vesk.Persistence;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Brings what the player owns into memory when the game starts. What cannot be read is left out: a start always ends.</summary>
public sealed class GameDataLoader(
    Furniture furniture,
    Fence fence,
    Tile tile,
    ItemStores stores,
    TutorialManager tutorialManager,
    [Inject("PlainPreferences")] Preferences plain)
{
    private const string Place = nameof(IndexedPersistenceType);

    public bool IsDone { get; private set; }

    public void Load()
    {
        ChoosePlace();
        stores.Load();
        furniture.Initialize();
        fence.Initialize();
        tile.Initialize();
        IsDone = true;
    }

    /// <summary>Once for an installation: new games begin in files, and who played before there were any stays without.</summary>
    private void ChoosePlace()
    {
        if (plain.Has(Place))
            return;
        var hasPlayed = tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome);
        plain.Set(Place, (int)(hasPlayed ? IndexedPersistenceType.Preferences : IndexedPersistenceType.Files));
        plain.Save();
    }
}
