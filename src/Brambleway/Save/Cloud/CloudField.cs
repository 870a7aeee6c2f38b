using System.Globalization;
using System.Text.Json.Nodes;
using Vesk.Persistence;
using static Vesk.Util.Util;

namespace Brambleway;

/// <summary>
/// A member of the cloud record: how it is built from the preferences and restored to them. Reading gets null for a missing
/// member, and throws for an invalid one.
/// </summary>
public sealed record CloudField(string Name, Func<Preferences, JsonNode> Build, Action<JsonNode?, CloudChanges> Read)
{
    /// <summary>A member without a preference: <see cref="CloudRecorder"/> fills it, or it stays empty.</summary>
    public static CloudField Blank(string name, JsonNode empty) => new(name, _ => empty.DeepClone(), static (_, _) => { });

    /// <summary>Without a key, the key is the name with a capital letter. A missing member is 0, or the least that is possible.</summary>
    public static CloudField Number(string name, int initial = 0, string? key = null, int least = 0, int most = int.MaxValue)
    {
        key ??= Capitalized(name);
        return new(
            name,
            store => store.Get(key, initial),
            (node, changes) => changes.Set(key, InRange(node ?? Math.Max(0, least), least, most)));
    }

    public static CloudField Flag(string name, bool initial = false, string? key = null) => Flag(name, initial, [key ?? Capitalized(name)]);

    /// <summary>One flag that is stored under several keys.</summary>
    public static CloudField Flag(string name, bool initial, string[] keys) => new(
        name,
        store => keys.Any(key => store.Get(key, initial)),
        (node, changes) => Array.ForEach(keys, key => changes.Set(key, (bool?)node ?? false)));

    public static CloudField Text(string name, string initial) => new(
        name, store => store.Get(Capitalized(name), initial), (node, changes) => changes.Set(Capitalized(name), (string?)node ?? ""));

    /// <summary>A missing member stores what <paramref name="missing"/> gives; null leaves the key as it is.</summary>
    public static CloudField Stamp(string name, string key, string initial, Func<CloudChanges, string?> missing) => new(
        name, store => store.Get(key, initial), (node, changes) => changes.SetRecord(key, (string?)node ?? missing(changes)));

    /// <summary>Building creates the key if it is absent.</summary>
    public static CloudField Serialized<T>(string name, T initial)
        where T : struct
    {
        var key = Capitalized(name);
        var initialText = SerializeObjToString(initial);
        return new(name, Build, Read);

        JsonNode Build(Preferences store)
        {
            if (!store.Has(key))
                store.Set(key, initialText);
            return store.Get(key, initialText);
        }

        void Read(JsonNode? node, CloudChanges changes) => changes.SetRecord(key, (string?)node ?? initialText);
    }

    /// <summary>Values by position; those that a short list lacks are <paramref name="initial"/>.</summary>
    public static CloudField Values<T>(string name, string[] keys, T initial)
        where T : IParsable<T> => new(
        name,
        store => ListOf(keys.Select(key => JsonValue.Create(store.Get(key, initial)))),
        (node, changes) =>
        {
            foreach (var (i, key) in keys.Index())
                changes.Set(key, At(node, i) is { } entry ? entry.GetValue<T>() : initial);
        });

    /// <summary>A flag for each id; the keys end in its number. The first is always owned if <paramref name="ownsFirst"/>.</summary>
    public static CloudField Owned<T>(string name, bool ownsFirst = false)
        where T : struct, Enum
    {
        string[] keys = [.. Enum.GetValues<T>().Select(id => $"{Capitalized(name)}{id:D}")];
        var field = Values(name, keys, false);
        return !ownsFirst ? field : field with { Read = field.Read + ((_, changes) => changes.Set(keys[0], true)) };
    }

    /// <summary>Flags whose keys end in a number.</summary>
    public static CloudField Owned(string name, int first, int last) => Values(name, Keys(Capitalized(name), first, last), false);

    /// <summary>Stored records by position; positions that the list lacks stay as they are.</summary>
    public static CloudField Records(string name, int first, int last) => Records(name, Keys(Capitalized(name), first, last));

    /// <summary>A list of <see cref="Records(string, int, int)"/> for each box, wrapped in an object.</summary>
    public static CloudField BoxRecords(string name, int boxes, int slots)
    {
        var lists = Keys(Capitalized(name), 1, boxes).Select(box => Records("array", Keys(box, 0, slots - 1))).ToArray();
        return new(
            name,
            store => ListOf(lists.Select(list => new JsonObject { [list.Name] = list.Build(store) })),
            (node, changes) =>
            {
                foreach (var (i, list) in lists.Index())
                    list.Read(At(node, i)?[list.Name], changes);
            });
    }

    public static CloudField Pairs<T>(string name, IEnumerable<string> keys, T initial, bool resets = true)
        where T : IParsable<T> => Pairs(name, [.. keys.Select(key => (key, initial))], resets);

    /// <summary>Entries that carry their keys. Keys that do not belong to the list are ignored.</summary>
    public static CloudField Pairs<T>(string name, (string Key, T Initial)[] rows, bool resets = true)
        where T : IParsable<T>
    {
        var known = rows.Select(row => row.Key).ToHashSet();
        return new(name, store => ListOf(rows.Select(row => Entry(row.Key, store.Get(row.Key, row.Initial)))), Read);

        static JsonObject Entry(string key, T value) => new() { ["key"] = key, ["value"] = JsonValue.Create(value) };

        void Read(JsonNode? node, CloudChanges changes)
        {
            foreach (var row in resets ? rows : [])
                changes.Set(row.Key, row.Initial);
            foreach (var entry in node?.AsArray() ?? [])
            {
                if ((string?)entry?["key"] is not { } key || !known.Contains(key) || entry["value"] is not { } value)
                    continue;
                if (typeof(T) == typeof(string))
                    changes.SetRecord(key, (string?)value);
                else
                    changes.Set(key, value.GetValue<T>());
            }
        }
    }

    public static string[] Keys(string prefix, int first, int last) =>
        [.. Enumerable.Range(first, last - first + 1).Select(i => prefix + i.ToString(CultureInfo.InvariantCulture))];

    public static JsonArray ListOf(IEnumerable<JsonNode?> entries) => new([.. entries]);

    public static int InRange(JsonNode? node, int least, int most = int.MaxValue) =>
        ((int?)node ?? 0) is var value && value >= least && value <= most
            ? value
            : throw new FormatException($"{node?.GetPath()} cannot be {value}.");

    private static CloudField Records(string name, string[] keys) => new(
        name,
        store => ListOf(keys.Select(key => (JsonNode)store.Get(key, ""))),
        (node, changes) =>
        {
            foreach (var (i, key) in keys.Index())
                changes.SetRecord(key, (string?)At(node, i));
        });

    private static JsonNode? At(JsonNode? list, int index) => list?.AsArray().ElementAtOrDefault(index);

    private static string Capitalized(string name) => char.ToUpperInvariant(name[0]) + name[1..];
}
