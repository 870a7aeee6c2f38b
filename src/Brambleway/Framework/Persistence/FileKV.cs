using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Vesk.Persistence;

/// <summary>Texts by key in a JSON file of their own: the records of one kind of item, whose keys share a prefix.</summary>
public sealed class FileKV(string path, string keyPrefix = "")
{
    private const int PieceBytes = 1 << 16;

    private static readonly JsonWriterOptions Format = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private static readonly JsonSerializerOptions Expected = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    private readonly SafeFile file = new(path);

    /// <summary>In UTF-8, as in the file: the records of a large park would take 10 MB as strings.</summary>
    private OrderedDictionary<string, byte[]> data = [];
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
        var (before, text) = (data.GetValueOrDefault(key), Encoding.UTF8.GetBytes(value));
        if (before != null && text.AsSpan().SequenceEqual(before))
            return;
        data[key] = text;
        HasNewRecords |= before is not { Length: > 0 } || text.Length == 0;
        isDataUpdate = true;
    }

    /// <summary>A missing key is added with the default value.</summary>
    public string GetString(string key, string defaultValue)
    {
        if (data.TryGetValue(key, out var text))
            return Encoding.UTF8.GetString(text);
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
        IsSaveOverdue = isDataUpdate = !file.TryWrite(Write);
        HasNewRecords &= isDataUpdate;
        return !isDataUpdate;
    }

    private void Write(Stream stream)
    {
        using var json = new Utf8JsonWriter(stream, Format);
        json.WriteStartObject();
        json.WriteStartArray("data");
        foreach (var (key, text) in data)
        {
            json.WriteStartObject();
            json.WriteString("key", key);
            json.WriteString("value", text);
            json.WriteEndObject();
            if (json.BytesPending > PieceBytes)
                json.Flush();
        }
        json.WriteEndArray();
        json.WriteEndObject();
    }

    private OrderedDictionary<string, byte[]> Parse(Stream json)
    {
        var document = JsonSerializer.Deserialize<Document>(json, Expected) ?? throw new JsonException("The file is empty.");
        var entries = new OrderedDictionary<string, byte[]>(document.Data.Length);
        foreach (var entry in document.Data)
        {
            if (entry.Key == null || entry.Value == null)
                throw new JsonException("An entry lacks its key or its value.");
            if (!entry.Key.StartsWith(keyPrefix, StringComparison.Ordinal))
                throw new JsonException($"{entry.Key} does not belong in this file.");
            if (!entries.TryAdd(entry.Key, Encoding.UTF8.GetBytes(entry.Value)))
                throw new JsonException($"{entry.Key} stands there twice.");
        }
        return entries;
    }

    private sealed record Document(Entry[] Data);

    private readonly record struct Entry(string Key, string Value);
}
