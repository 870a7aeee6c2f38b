using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Vesk.Persistence;

/// <summary>Texts by key in a JSON file of their own: the records of one kind of item, whose keys share a prefix.</summary>
public sealed partial class FileKV(string path, string keyPrefix = "")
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

    /// <summary>The file's previous copy, once a damaged record has asked for it.</summary>
    private OrderedDictionary<string, byte[]>? previous;

    private bool isDataUpdate;
    private bool isDamaged;
    private bool hasEmptied;

    public IEnumerable<string> Keys => data.Keys;

    /// <summary>Whether the last attempt to write the file failed.</summary>
    public bool IsSaveOverdue { get; private set; }

    /// <summary>Whether records have been added or emptied since it was written. A new record may take the key of an emptied one.</summary>
    public bool HasNewRecords { get; private set; }

    public bool Has(string key) => data.ContainsKey(key);

    public bool IsRecordKey(string key) =>
        key.StartsWith(keyPrefix, StringComparison.Ordinal) && int.TryParse(key.AsSpan(keyPrefix.Length), out _);

    public void SetString(string key, string value)
    {
        var (before, text) = (data.GetValueOrDefault(key), Encoding.UTF8.GetBytes(value));
        if (before != null && text.AsSpan().SequenceEqual(before))
            return;
        data[key] = text;
        HasNewRecords |= before is not { Length: > 0 } || text.Length == 0;
        hasEmptied |= before is { Length: > 0 } && text.Length == 0;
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

    /// <summary>The text of a record in the previous copy of the file, for one that is damaged; empty if there is none.</summary>
    public string FindPrevious(string key)
    {
        previous ??= file.ReadPrevious(ParseReadable) ?? [];
        return Encoding.UTF8.GetString(previous.GetValueOrDefault(key, []));
    }

    /// <summary>
    /// Loads all that can be read of a damaged file, and the rest from its previous copy. A file without any readable record is set aside.
    /// </summary>
    public void Recover()
    {
        isDamaged = false;
        data = file.Recover(ParseReadable) ?? [];

        // Keys are never removed: the file had all that its previous copy has.
        if (!isDamaged && data.Count > 0)
            return;
        var missing = (file.ReadPrevious(ParseReadable) ?? []).Count(entry => data.TryAdd(entry.Key, entry.Value));
        isDataUpdate |= isDamaged || missing > 0;
        if (missing > 0)
            Logger.Error($"{missing} records of {path} are missing and taken from its previous copy", nameof(FileKV));
    }

    /// <inheritdoc cref="SafeFile.RenewPrevious"/>
    public void RenewPrevious()
    {
        if (!isDataUpdate)
            file.RenewPrevious();
    }

    /// <summary>Writes only what has changed. False if it cannot be written now: it is tried again with the next save.</summary>
    public bool Save() => !isDataUpdate || ForceSave();

    public bool ForceSave()
    {
        // What was emptied belonged to another game, and must not come back from the previous copy.
        IsSaveOverdue = isDataUpdate = !file.TryWrite(Write, keepsPrevious: !hasEmptied);
        HasNewRecords &= isDataUpdate;
        hasEmptied &= isDataUpdate;
        previous = null;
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

    private OrderedDictionary<string, byte[]> ParseReadable(Stream json)
    {
        try
        {
            return Parse(json);
        }
        catch (JsonException exception)
        {
            var readable = FindReadable(json);
            if (readable.Count == 0)
                throw;
            Logger.Error($"{path} is damaged: {exception.Message}", nameof(FileKV));
            isDamaged = true;
            return readable;
        }
    }

    /// <summary>All entries that are whole, whatever stands between them.</summary>
    private OrderedDictionary<string, byte[]> FindReadable(Stream json)
    {
        json.Position = 0;
        var entries = new OrderedDictionary<string, byte[]>();
        foreach (Match entry in WholeEntry().Matches(new StreamReader(json, Encoding.Latin1).ReadToEnd()))
        {
            // A damaged key may be that of another record. The newest are the last, and only they are not in the previous copy.
            if (entry.Groups[1].Value is var key && key.StartsWith(keyPrefix, StringComparison.Ordinal))
                entries[key] = Encoding.Latin1.GetBytes(entry.Groups[2].Value);
        }
        return entries;
    }

    [GeneratedRegex("\"key\":\"([^\"]+)\",\"value\":\"([A-Za-z0-9+/=]*)\"")]
    private static partial Regex WholeEntry();

    private sealed record Document(Entry[] Data);

    private readonly record struct Entry(string Key, string Value);
}
