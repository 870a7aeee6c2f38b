using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Brings what the player owns into memory when the game starts. What cannot be read is left out: a start always ends.</summary>
public sealed class GameDataLoader(
    Furniture furniture,
    Fence fence,
    Tile tile,
    ItemStores stores,
    Preferences preferences,
    [Inject("PlainPreferences")] Preferences plain)
{
    private const string Place = nameof(IndexedPersistenceType);

    public void Load()
    {
        ChoosePlace();
        stores.Load();
        furniture.Initialize();
        fence.Initialize();
        tile.Initialize();
    }

    /// <summary>Once for an installation: records stay where an earlier version put them, and begin in files.</summary>
    private void ChoosePlace()
    {
        if (plain.Has(Place))
            return;
        plain.Set(Place, (int)(preferences.Has("TileData0") ? IndexedPersistenceType.Preferences : IndexedPersistenceType.Files));
        plain.Save();
    }
}
