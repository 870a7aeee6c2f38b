/*
 * Keeps a list of typed rows, each with a default, an updated and a last value, and copies the
 * latter two from the settings on request. Rows have to be added first, since HandleRemoteUpdate
 * and BindLastConfigs reach only those in the list at that moment. The updated getters read what
 * the former copied, the last getters what the latter copied. A row is found by key and type
 * together, so one added as int is unknown to the float getter.
 */
using Brambleway;

namespace Vesk.Third;

/// <summary>Tables of typed remote values, for the switches. Nothing is updated until <see cref="HandleRemoteUpdate"/> is called.</summary>
public sealed class RemoteConfig(IRemoteSettings settings)
{
    private readonly List<IRecord> records = [];
    private bool isUpdated;
    private bool isForceRemoteId;

    /// <summary>
    /// Lets rows of different types stand in one list and be copied without naming their type.
    /// </summary>
    private interface IRecord
    {
        void Update(IRemoteSettings settings);

        void BindLast(IRemoteSettings settings);
    }

    public string RemoteId { get; private set; } = "default";

    /// <summary>Adds a row to the table of its type: bool, int, float or string.</summary>
    public RemoteConfig Add<T>(string key, T defaultValue)
        where T : IParsable<T>
    {
        records.Add(new Record<T>(key, defaultValue));
        return this;
    }

    /// <summary>
    /// From here on HandleRemoteUpdate leaves the id alone, though it still copies the rows.
    /// </summary>
    public void ForceRemoteId(string id)
    {
        RemoteId = id;
        isForceRemoteId = true;
    }

    public bool IsUpdated() => isUpdated;

    public bool HasLast(string key) => settings.Has(key);

    public void HandleRemoteUpdate()
    {
        if (!isForceRemoteId)
            RemoteId = settings.Read("remoteId", "");
        records.ForEach(record => record.Update(settings));
        isUpdated = true;
    }

    public void BindLastConfigs() => records.ForEach(record => record.BindLast(settings));

    public bool? GetUpdatedBoolValue(string key) => Updated<bool>(key)?.Value;

    public int? GetUpdatedIntValue(string key) => Updated<int>(key)?.Value;

    public float? GetUpdatedFloatValue(string key) => Updated<float>(key)?.Value;

    public string? GetUpdatedStringValue(string key) => Updated<string>(key)?.Value;

    public bool? GetLastBoolValue(string key) => Last<bool>(key)?.Last;

    public int? GetLastIntValue(string key) => Last<int>(key)?.Last;

    public float? GetLastFloatValue(string key) => Last<float>(key)?.Last;

    public string? GetLastStringValue(string key) => Last<string>(key)?.Last;

    public bool? GetDefaultBoolValue(string key) => Find<bool>(key)?.Default;

    public int? GetDefaultIntValue(string key) => Find<int>(key)?.Default;

    public float? GetDefaultFloatValue(string key) => Find<float>(key)?.Default;

    public string? GetDefaultStringValue(string key) => Find<string>(key)?.Default;

    /// <summary>
    /// Before the first update this gives null without a log; after it, a key without a row is
    /// logged by Find.
    /// </summary>
    private Record<T>? Updated<T>(string key)
        where T : IParsable<T> => isUpdated ? Find<T>(key) : null;

    /// <summary>
    /// A key that the settings lack gives null silently. If they have it but BindLastConfigs has
    /// not reached the row, Find logs it as missing.
    /// </summary>
    private Record<T>? Last<T>(string key)
        where T : IParsable<T> => HasLast(key) ? Find<T>(key, mustBeBound: true) : null;

    private Record<T>? Find<T>(string key, bool mustBeBound = false)
        where T : IParsable<T>
    {
        // The first match wins, so a second row with the same key and type is not read.
        var found = records.OfType<Record<T>>().FirstOrDefault(record => record.Key == key && (record.IsBound || !mustBeBound));
        if (found == null)
            Logger.Error("There is no key", "Remote");
        return found;
    }

    private sealed record Record<T>(string Key, T Default) : IRecord
        where T : IParsable<T>
    {
        public T Value { get; private set; } = Default;

        public T Last { get; private set; } = Default;

        public bool IsBound { get; private set; }

        /// <summary>An absent key gives false, 0 or the empty text, not the default.</summary>
        public void Update(IRemoteSettings settings) => Value = settings.Read(Key, "" is T empty ? empty : default!);

        public void BindLast(IRemoteSettings settings)
        {
            // An absent key leaves the default here, unlike in Update, but the last getters still
            // return null while the settings lack the key.
            Last = settings.Read(Key, Default);
            IsBound = true;
        }
    }
}
