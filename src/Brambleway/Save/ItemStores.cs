using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>The files with the records of furniture, fences, tiles and pets.</summary>
public sealed class ItemStores(
    [Inject("furnitureFileKV")] FileKV furniture,
    [Inject("fenceFileKV")] FileKV fence,
    [Inject("tileFileKV")] FileKV tile,
    [Inject("petFileKV")] FileKV pet,
    PrefsOptimizer optimizer)
{
    private readonly FileKV[] all = [furniture, fence, tile, pet];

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
        foreach (var store in all)
        {
            store.Recover();
            optimizer.SaveAfter(store);
        }
    }

    /// <summary>
    /// Writes what has changed, the preferences last: they hold the balances and record counts, so an interrupted purchase is
    /// neither delivered nor paid. False if a write failed and must be retried. After a failure the other files are still tried:
    /// the preferences, when they are retried, wait only for files that are known to have failed.
    /// </summary>
    public bool Save()
    {
        if (all.Count(static store => store.Save()) == all.Length)
            return optimizer.SaveImmediately();
        optimizer.Save();
        return false;
    }

    /// <summary>
    /// Writes the preferences, and then the pets. What animals give is in the preferences, so after an interruption a pet may
    /// give it again, but the player never loses it.
    /// </summary>
    public void SaveEarnings()
    {
        if (optimizer.SaveImmediately())
            pet.Save();
    }

    /// <summary>Writes one of the files if it has changed.</summary>
    public void Save(int index) => all[index].Save();
}
