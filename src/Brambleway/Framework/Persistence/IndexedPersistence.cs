using System.Runtime.Serialization;
using Engine;
using static Vesk.Util.Util;

namespace Vesk.Persistence;

/// <summary>
/// A growing list of records, each under a key of its own. An index is never given out twice, so it names its record for
/// good. A setting says on each access whether the records live in the preferences or in their own file.
/// </summary>
public abstract class IndexedPersistence<T>(string prefix, FileKV files)
    where T : class, IRecord
{
    private const int MostLostRecords = 1000;
    private const int MostRecords = 1_000_000;

    private readonly string nextIndexKey = prefix + "NextIndex";
    private int? nextIndex;
    private bool wasReset;

    [Inject] private readonly Preferences preferences = null!;
    [Inject("PlainPreferences")] private readonly Preferences settings = null!;

    /// <summary>The index of the next new record. It lives in the preferences, wherever the records are.</summary>
    public int NextIndex
    {
        get => nextIndex ??= preferences.Get(nextIndexKey, 0);
        set
        {
            wasReset |= value == 0;
            preferences.Set(nextIndexKey, (nextIndex = value).Value);
        }
    }

    public int Length => NextIndex;

    private IndexedPersistenceType Type => (IndexedPersistenceType)settings.Get(nameof(IndexedPersistenceType), 0);

    /// <summary>Null where nothing was stored. Fails if the stored text is damaged.</summary>
    public T? this[int index]
    {
        get => index < 0 ? null : DeserializeStringSerializedToObj<T>(Read(prefix + index));
        set
        {
            if (index < 0 || index > NextIndex)
                Logger.Error("Index is not valid", "IndexedPersistence");
            if (index == NextIndex)
                NextIndex = index + 1;
            Write(prefix + index, SerializeObjToString(value!));
        }
    }

    /// <summary>Takes a damaged record from the previous copy of its file. Null if it cannot be read there either.</summary>
    public T? TryRead(int index)
    {
        var key = prefix + index;
        var text = Has(key) ? Read(key) : null;
        if (index < 0 || text == "")
            return null;
        var record = TryParse(key, text);
        if (record?.IsSoundAt(index) == true || TryParse(key, ReadPrevious(key)) is not { } previous || !previous.IsSoundAt(index))
            return record;
        Logger.Error($"{key} is damaged and taken from the previous copy", "IndexedPersistence");
        Write(key, SerializeObjToString(previous));
        return previous;
    }

    /// <summary>The text of each record that the function reads; null where it gives none.</summary>
    public string?[] Export(Func<int, T?> read) =>
        [.. Enumerable.Range(0, Length).Select(index => read(index) is { } record ? SerializeObjToString(record) : null)];

    /// <summary>Starts again at 0. The old records stay until <see cref="CheckCounter"/> or new ones replace them.</summary>
    public void Reset() => NextIndex = 0;

    /// <summary>Stores records that are given as texts; null leaves what is stored. Changes nothing if one is damaged.</summary>
    public void Replace(int next, IReadOnlyList<string?> texts)
    {
        var records = texts.Select(DeserializeStringSerializedToObj<T>).ToArray();
        NextIndex = next;
        for (var i = 0; i < records.Length; i++)
        {
            if (records[i] is { } record)
                this[i] = record;
        }
    }

    /// <summary>
    /// Compares the counter with the loaded records, and counts them anew if it is damaged. It may be a little lower after
    /// an interrupted save, and a little higher after a file was replaced by its previous copy.
    /// </summary>
    public void CheckCounter()
    {
        var stored = StoredIndices().DefaultIfEmpty(-1).Max() + 1;
        if (wasReset)
        {
            foreach (var index in StoredIndices().Where(index => index >= NextIndex).ToArray())
                Write(prefix + index, "");
        }
        else if (NextIndex < 0 || NextIndex - MostLostRecords > stored
            || (NextIndex < stored && (NextIndex == 0 || preferences.HasFallen(nextIndexKey))))
        {
            Logger.Error($"{nextIndexKey} is {NextIndex}, but there are {stored} records", "IndexedPersistence");
            NextIndex = stored;
        }
        wasReset = false;
    }

    private IEnumerable<int> StoredIndices() =>
        from key in Type == IndexedPersistenceType.Files ? files.Keys : preferences.Keys
        where key.StartsWith(prefix, StringComparison.Ordinal) && Read(key) != ""
        select int.TryParse(key.AsSpan(prefix.Length), out var index) && index < MostRecords ? index : -1;

    private static T? TryParse(string key, string? text)
    {
        try
        {
            return DeserializeStringSerializedToObj<T>(text);
        }
        catch (Exception exception) when (exception is FormatException or SerializationException or InvalidCastException)
        {
            Logger.Error($"{key} cannot be read: {exception.Message}", "IndexedPersistence");
            return null;
        }
    }

    private bool Has(string key) => Type == IndexedPersistenceType.Files ? files.Has(key) : preferences.Has(key);

    private string ReadPrevious(string key) =>
        Type == IndexedPersistenceType.Files ? files.FindPrevious(key) : preferences.FindPrevious(key);

    private string? Read(string key) => Type switch
    {
        IndexedPersistenceType.Preferences => preferences.Get(key, ""),
        IndexedPersistenceType.Files => files.GetString(key, ""),
        _ => null,
    };

    private void Write(string key, string text)
    {
        if (Type == IndexedPersistenceType.Preferences)
            preferences.Set(key, text);
        else if (Type == IndexedPersistenceType.Files)
            files.SetString(key, text);
    }
}
