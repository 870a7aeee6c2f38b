/*
 * Keeps remote values as texts in memory and parses them anew on each read, while Publish replaces
 * the whole table.
 */
using System.Globalization;
using Engine;

namespace Brambleway;

/// <summary>Holds no values until some are published to it.</summary>
public sealed class LocalRemoteSettings(Clocks clocks) : StandIn(clocks), IRemoteSettings
{
    private readonly R3.Subject<R3.Unit> updates = new();
    private Dictionary<string, string> values = [];

    public R3.Observable<R3.Unit> Updates => updates;

    public bool Has(string key) => values.ContainsKey(key);

    /// <summary>
    /// A missing key gives null, which fails to parse and so ends in the fallback, as does the text
    /// "1" read as a bool.
    /// </summary>
    public T Read<T>(string key, T fallback)
        where T : IParsable<T> => T.TryParse(values.GetValueOrDefault(key), CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public void Publish(Dictionary<string, string> published) => AnswerAtOnce(isSuccess =>
    {
        if (!isSuccess)
            return;
        // Replaced before the signal, so that subscribers already read the new values.
        values = published;
        updates.OnNext(default);
    });
}
