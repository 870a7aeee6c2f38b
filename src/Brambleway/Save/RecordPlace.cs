using Engine;
using Vesk.Persistence;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Decides whether the records of items and pets live in the preferences or in their own files.</summary>
public sealed class RecordPlace(
    ItemStores stores, TutorialManager tutorialManager, Preferences preferences, [Inject("PlainPreferences")] Preferences plain)
{
    private const string Key = "IndexedPersistenceType";

    private bool HasPlayed => tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome);

    private IndexedPersistenceType Current => (IndexedPersistenceType)plain.Get(Key, -1);

    /// <summary>
    /// Records are read from where they are, whatever the setting says. Without any, a new game begins in files, and a game
    /// from before there were files stays in the preferences.
    /// </summary>
    public void Choose()
    {
        var inPreferences = preferences.Has("TileData0") || preferences.Has("FurnitureData0");
        var place = Current;
        if (inPreferences != stores.HoldRecords)
            place = inPreferences ? IndexedPersistenceType.Preferences : IndexedPersistenceType.Files;
        else if (!Enum.IsDefined(place))
            place = HasPlayed && !stores.HoldRecords ? IndexedPersistenceType.Preferences : IndexedPersistenceType.Files;
        Store(place);
    }

    /// <summary>Moves the records to the files and switches to them. False if the files cannot be written.</summary>
    public bool MoveToFiles()
    {
        if (Current == IndexedPersistenceType.Files)
            return true;
        var keys = preferences.Keys.Where(key => stores.FileOf(key) != null).ToArray();
        foreach (var key in keys)
            stores.FileOf(key)!.SetString(key, preferences.Get(key, ""));
        if (!stores.Save())
            return false;
        Store(IndexedPersistenceType.Files);
        Array.ForEach(keys, preferences.Remove);
        return stores.Save();
    }

    private void Store(IndexedPersistenceType place)
    {
        Logger.Debug($"  IndexedPersistenceType Set : {(place == IndexedPersistenceType.Files ? "File" : "PREFS")}", nameof(GameDataLoader));
        plain.Set(Key, (int)place);
        plain.Save();
    }
}
