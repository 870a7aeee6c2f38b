using System.Text.Encodings.Web;
using System.Text.Json;

namespace Vesk.Persistence;

/// <summary>Texts by key in a JSON file of their own: the records of one kind of item, whose keys share a prefix.</summary>
public sealed class FileKV(string path, string keyPrefix = "")
{
    private static readonly JsonSerializerOptions Format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    private readonly SafeFile file = new(path);
    private OrderedDictionary<string, string> data = [];
    private bool isDataUpdate;

    public IEnumerable<string> Keys => data.Keys;

    /// <summary>Whether the last attempt to write the file failed.</summary>
    public bool IsSaveOverdue { get; private set; }

    /// <summary>Whether records have been added or emptied since it was written. A new record may take the key of an emptied one.</summary>
    public bool HasNewRecords { get; private set; }

    public bool IsRecordKey(string key) =>
        key.StartsWith(keyPrefix, StringComparison.Ordinal) && int.TryParse(key.AsSpan(keyPrefix.Length), out _);

    public void SetString(string key, string value)
    {
        var before = data.GetValueOrDefault(key);
        if (before == value)
            return;
        data[key] = value;
        HasNewRecords |= string.IsNullOrEmpty(before) || value == "";
        isDataUpdate = true;
    }

    /// <summary>A missing key is added with the default value.</summary>
    public string GetString(string key, string defaultValue)
    {
        if (data.TryGetValue(key, out var value))
            return value;
        SetString(key, defaultValue);
        return defaultValue;
    }

    /// <summary>Fails if the file is damaged, and then changes nothing; see <see cref="Recover"/>.</summary>
    public void Load() => data = file.Read(Parse) ?? data;

    /// <summary>Sets a damaged file aside and goes back to its last good copy, or else to an empty store.</summary>
    public void Recover()
    {
        data = file.Recover(Parse) ?? [];

        // Keys are never removed, so an empty file beside a copy with keys has been damaged.
        if (data.Count == 0 && file.ReadPrevious(Parse) is { Count: > 0 } previous)
        {
            Logger.Error($"{path} is empty: its previous copy is used", nameof(FileKV));
            data = previous;
            isDataUpdate = true;
        }
    }

    /// <summary>Writes only what has changed. False if it cannot be written now: it is tried again with the next save.</summary>
    public bool Save() => !isDataUpdate || ForceSave();

    public bool ForceSave()
    {
        var document = new Document([.. data.Select(pair => new Entry(pair.Key, pair.Value))]);
        IsSaveOverdue = isDataUpdate = !file.TryWrite(stream => JsonSerializer.Serialize(stream, document, Format));
        HasNewRecords &= isDataUpdate;
        return !isDataUpdate;
    }

    private OrderedDictionary<string, string> Parse(Stream json)
    {
        var document = JsonSerializer.Deserialize<Document>(json, Format) ?? throw new JsonException("The file is empty.");
        var entries = new OrderedDictionary<string, string>(document.Data.Length);
        foreach (var entry in document.Data)
        {
            if (entry.Key == null || entry.Value == null)
                throw new JsonException("An entry lacks its key or its value.");
            if (!entry.Key.StartsWith(keyPrefix, StringComparison.Ordinal))
                throw new JsonException($"{entry.Key} does not belong in this file.");
            if (!entries.TryAdd(entry.Key, entry.Value))
                throw new JsonException($"{entry.Key} stands there twice.");
        }
        return entries;
    }

    private sealed record Document(Entry[] Data);

    private readonly record struct Entry(string Key, string Value);
}
