using Engine;
using Vesk.Persistence;
using Vesk.Test;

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

    /// <summary>A damaged file is set aside, and its last good copy read in its place.</summary>
    public void Load()
    {
        foreach (var store in all)
            store.Recover();
    }

    /// <summary>
    /// Writes what has changed, the preferences included. They come last because they count the records: if the game is
    /// killed in between, a thing that was bought is lost together with its price.
    /// </summary>
    public void Save()
    {
        for (var i = 0; i < Count; i++)
            Save(i);
        optimizer.SaveImmediately();
    }

    /// <summary>Writes one of the files if it has changed. What cannot be written is tried again next time.</summary>
    public void Save(int index)
    {
        try
        {
            all[index].Save();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.Error($"Items are not saved: {exception.Message}", nameof(ItemStores));
        }
    }
}
