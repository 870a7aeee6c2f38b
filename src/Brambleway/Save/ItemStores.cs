using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>The files with the records of furniture, fences, tiles and pets.</summary>
public sealed class ItemStores(
    [Inject("furnitureFileKV")] FileKV furniture,
    [Inject("fenceFileKV")] FileKV fence,
    [Inject("tileFileKV")] FileKV tile,
    [Inject("petFileKV")] FileKV pet,
    PrefsOptimizer optimizer,
    Preferences preferences)
{
    private readonly FileKV[] all = [furniture, fence, tile, pet];
    private bool isDue;
    private bool isPetDue;

    public int Count => all.Length;

    public bool HoldRecords => all.Any(static store => store.Keys.Any());

    /// <summary>Whether the last attempt to write one of the files failed.</summary>
    public bool IsSaveOverdue => Array.Exists(all, static store => store.IsSaveOverdue);

    /// <summary>The file for a record's key; null for any other key.</summary>
    public FileKV? FileOf(string key) => all.FirstOrDefault(store => store.IsRecordKey(key));

    /// <summary>Empties every record. The keys stay, as a file without any counts as damaged.</summary>
    public void Clear()
    {
        foreach (var store in all)
            Array.ForEach([.. store.Keys], key => store.SetString(key, ""));
    }

    /// <summary>A damaged file is set aside, and its last good copy read in its place.</summary>
    public void Load()
    {
        foreach (var (name, store) in new[] { ("Pet", pet), ("Furniture", furniture), ("Fence", fence), ("Tile", tile) })
        {
            Logger.Debug($"{name} file load", nameof(GameDataLoader));
            store.Recover();
        }
        Array.ForEach(all, optimizer.SaveAfter);
    }

    /// <summary>To be called when the game closes: whatever is damaged until the next start, its copy is as new.</summary>
    public void SaveTwice()
    {
        Save();
        Array.ForEach(all, static store => store.RenewPrevious());
        preferences.RenewPrevious();
    }

    /// <summary>Has all that a deed changes saved together, at the end of the frame.</summary>
    public void SaveSoon() => isDue = true;

    /// <summary>For a change of a pet that neither costs nor gives anything: only the file of the pets is saved.</summary>
    public void SavePetsSoon() => isPetDue = true;

    public void SaveIfDue()
    {
        if (isDue)
            Save();
        else if (isPetDue)
            Save(Array.IndexOf(all, pet));
        isPetDue = false;
    }

    /// <summary>
    /// Writes what has changed: new things and pets, then the preferences, and then what has changed about the pets. The preferences
    /// hold the balances and record counts, so an interrupted purchase is neither delivered nor paid. They also hold what pets give: a
    /// pet may give it again, but the player never loses it. False if a write failed and must be retried. After a failure the other
    /// files are still tried: the preferences, when they are retried, wait only for files that are known to have failed.
    /// </summary>
    public bool Save()
    {
        isDue = false;
        var isSaved = true;
        foreach (var store in all)
            isSaved &= (store == pet && !pet.HasNewRecords) || store.Save();
        if (isSaved)
            return optimizer.SaveImmediately() && pet.Save();
        optimizer.Save();
        return false;
    }

    /// <summary>
    /// Writes one of the files if it has changed. While the preferences cannot be written it waits for them, since they hold what was given
    /// for its changes.
    /// </summary>
    public void Save(int index)
    {
        if (!preferences.IsSaveOverdue)
            all[index].Save();
    }
}
