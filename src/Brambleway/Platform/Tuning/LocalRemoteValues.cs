using System.Text.Json;
using Engine;

namespace Brambleway;

/// <summary>The values of the season, and those of "tuning.json" in the data folder. A bad value is logged and ignored.</summary>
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

    private readonly Clocks clocks = clocks;

    public void Fetch(string environmentId, Action<IReadOnlyDictionary<TuningKey, int>?> completed) =>
        AnswerAtOnce(isSuccess => completed(isSuccess ? Read() : null));

    /// <summary>A switch and a weight may; a time or a price may not.</summary>
    private static bool MayBeZero(TuningKey key) => key.BuiltIn is 0 or 1 || key.Name.Contains("_prob");

    private static void Reject(string what) => Logger.Error($"tuning.json: {what}", nameof(LocalRemoteValues));

    private static int? NumberOf(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.True => 1,
        JsonValueKind.False => 0,
        JsonValueKind.Number when value.TryGetInt32(out var number) && number is >= 0 and <= Largest => number,
        _ => null,
    };

    /// <summary>In December it always snows.</summary>
    private Dictionary<TuningKey, int> OfSeason() => WeatherSystem.IsDecember(clocks)
        ? new() { [TuningKey.WeatherSunnyProb] = 0, [TuningKey.WeatherSnowingProb] = Largest, [TuningKey.WeatherDuringSec] = Largest }
        : [];

    private Dictionary<TuningKey, int> Read()
    {
        var path = Path.Combine(dataFolder, "tuning.json");
        if (!File.Exists(path))
            return OfSeason();
        try
        {
            using var file = JsonDocument.Parse(File.ReadAllText(path));
            return Overlay(file.RootElement);
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            Reject(exception.Message);
            return OfSeason();
        }
    }

    private Dictionary<TuningKey, int> Overlay(JsonElement file)
    {
        var named = new Dictionary<TuningKey, int>();
        foreach (var entry in file.EnumerateObject())
        {
            if (TuningKey.Find(entry.Name) is { } key && NumberOf(entry.Value) is { } number && (number > 0 || MayBeZero(key)))
                named[key] = number;
            else
                Reject($"{entry.Name} cannot be {entry.Value.GetRawText()}");
        }
        var values = OfSeason();

        // The weights of a draw belong together: those of the season don't count beside one of the file.
        foreach (var (one, other) in Draws.Where(draw => named.ContainsKey(draw.One) || named.ContainsKey(draw.Other)))
        {
            values.Remove(one);
            values.Remove(other);
        }
        foreach (var (key, number) in named)
            values[key] = number;
        foreach (var (one, other) in Draws.Where(draw => ValueOf(draw.One) == 0 && ValueOf(draw.Other) == 0))
            Restore(one, other, "cannot both be 0");
        if (ValueOf(TuningKey.WeatherStartRandomMinSec) > ValueOf(TuningKey.WeatherStartRandomMaxSec))
            Restore(TuningKey.WeatherStartRandomMinSec, TuningKey.WeatherStartRandomMaxSec, "are in the wrong order");
        return values;

        int ValueOf(TuningKey key) => values.GetValueOrDefault(key, key.BuiltIn);

        void Restore(TuningKey one, TuningKey other, string reason)
        {
            Reject($"{one.Name} and {other.Name} {reason}");
            values.Remove(one);
            values.Remove(other);
        }
    }
}
