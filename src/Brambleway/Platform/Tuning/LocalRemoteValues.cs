using System.Text.Json;
using Engine;

namespace Brambleway;

/// <summary>The values of "tuning.json" in the data folder. A bad value is logged and ignored.</summary>
public sealed class LocalRemoteValues(Clocks clocks, [Inject("DataFolder")] string dataFolder) : StandIn(clocks), IRemoteValues
{
    /// <summary>Sums and products of the values then stay far from overflowing.</summary>
    private const int Largest = 1_000_000;

    /// <summary>Weights of one draw: at least one of them has to be above 0.</summary>
    private static readonly (TuningKey One, TuningKey Other)[] Draws =
    [
        (TuningKey.WeatherSunnyProb, TuningKey.WeatherSnowingProb),
        (TuningKey.WeatherSunnyProb2, TuningKey.WeatherSnowingProb2),
        (TuningKey.CoinSupporterCoinProb, TuningKey.CoinSupporterBillProb),
    ];

    public void Fetch(string environmentId, Action<IReadOnlyDictionary<TuningKey, int>?> completed) =>
        AnswerAtOnce(isSuccess => completed(isSuccess ? Read() : null));

    /// <summary>A switch and a weight may; a time or a price may not.</summary>
    private static bool MayBeZero(TuningKey key) => key.BuiltIn is 0 or 1 || key.Name.Contains("_prob");

    private static void Reject(string what) => Logger.Error($"tuning.json: {what}", nameof(LocalRemoteValues));

    /// <summary>
    /// Gives 1 for true, 0 for false and 250 for 250. Null, meaning rejected, comes from -1, 1.5,
    /// 1000001, a string or any other kind of value.
    /// </summary>
    private static int? NumberOf(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.True => 1,
        JsonValueKind.False => 0,
        JsonValueKind.Number when value.TryGetInt32(out var number) && number is >= 0 and <= Largest => number,
        _ => null,
    };

    private Dictionary<TuningKey, int> Read()
    {
        var path = Path.Combine(dataFolder, "tuning.json");
        if (!File.Exists(path))
            return [];
        try
        {
            // A root that is not an object makes EnumerateObject throw InvalidOperationException,
            // which is caught below like a syntax error; then no value of the file is used.
            using var file = JsonDocument.Parse(File.ReadAllText(path));
            return Read(file.RootElement);
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            Reject(exception.Message);
            return [];
        }
    }

    private Dictionary<TuningKey, int> Read(JsonElement file)
    {
        var values = new Dictionary<TuningKey, int>();
        foreach (var entry in file.EnumerateObject())
        {
            // Zero needs the extra permission of MayBeZero: a key with the built-in value 30 and
            // no "_prob" in its name rejects 0. If a name occurs twice, the last acceptable entry
            // wins.
            if (TuningKey.Find(entry.Name) is { } key && NumberOf(entry.Value) is { } number && (number > 0 || MayBeZero(key)))
                values[key] = number;
            else
                Reject($"{entry.Name} cannot be {entry.Value.GetRawText()}");
        }
        // Has to wait until all entries are read, as the two weights may come in any order. If the
        // file sets only one weight to 0 and the other is built in as 0, the pair is still
        // rejected.
        foreach (var (one, other) in Draws.Where(draw => ValueOf(draw.One) == 0 && ValueOf(draw.Other) == 0))
            Restore(one, other, "cannot both be 0");
        // Equal limits are allowed. A minimum of 50 from the file against a built-in maximum of 40
        // would be rejected, although the file names only one of them.
        if (ValueOf(TuningKey.WeatherStartRandomMinSec) > ValueOf(TuningKey.WeatherStartRandomMaxSec))
            Restore(TuningKey.WeatherStartRandomMinSec, TuningKey.WeatherStartRandomMaxSec, "are in the wrong order");
        return values;

        // The value that will be in force: the one from the file, or else the built-in one.
        int ValueOf(TuningKey key) => values.GetValueOrDefault(key, key.BuiltIn);

        // Drops both values, because the built-in ones belong together and keeping one from the
        // file could leave the pair in conflict. Removing a key that the file did not set does
        // nothing.
        void Restore(TuningKey one, TuningKey other, string reason)
        {
            Reject($"{one.Name} and {other.Name} {reason}");
            values.Remove(one);
            values.Remove(other);
        }
    }
}
