using System.Text.Json;
using Engine;

namespace Brambleway;

/// <summary>
/// The built-in values, overlaid by those of the season and by "tuning.json" in the data folder. A bad value is logged and ignored.
/// </summary>
public sealed class LocalRemoteValues(Clocks clocks, [Inject("DataFolder")] string dataFolder) : StandIn(clocks), IRemoteValues
{
    /// <summary>Sums and products of the values then stay far from overflowing.</summary>
    private const int Largest = 1_000_000;

    /// <summary>Weights of one draw: at least one of them has to be above 0.</summary>
    private static readonly string[][] Draws =
    [
        [TuningKey.WeatherSunnyProb, TuningKey.WeatherSnowingProb],
        [TuningKey.WeatherSunnyProb2, TuningKey.WeatherSnowingProb2],
        [TuningKey.CoinSupporterCoinProb, TuningKey.CoinSupporterBillProb],
    ];

    private readonly Clocks clocks = clocks;

    public void Fetch(string environmentId, Action<IRemoteValues.Response> completed) =>
        AnswerAtOnce(isSuccess => completed(
            isSuccess ? Read() : new(IRemoteValues.Origin.Default, SaveDataDispatcher.DefaultNumbers)));

    private IRemoteValues.Response OfSeason() => new(IRemoteValues.Origin.Remote, NumbersOfSeason());

    /// <summary>The built-in values with what the season changes: in winter it always snows.</summary>
    private Dictionary<string, int> NumbersOfSeason()
    {
        var numbers = SaveDataDispatcher.DefaultNumbers.ToDictionary();
        if (WeatherSystem.IsWinter(clocks))
            (numbers["weather_sunny_prob"], numbers["weather_snowing_prob"]) = (0, Largest);
        return numbers;
    }

    private static bool MayBeZero(string key) => SaveDataDispatcher.DefaultNumbers[key] == 0 || key.Contains("_prob");

    private static void Reject(string what) => Logger.Error($"tuning.json: {what}", nameof(LocalRemoteValues));

    private static void RestoreDefaults(Dictionary<string, int> numbers, string reason, params string[] keys)
    {
        Reject($"{string.Join(" and ", keys)} {reason}");
        foreach (var key in keys)
            numbers[key] = SaveDataDispatcher.DefaultNumbers[key];
    }

    private IRemoteValues.Response Overlay(JsonElement file)
    {
        var numbers = NumbersOfSeason();
        foreach (var entry in file.EnumerateObject())
        {
            var (key, value) = (entry.Name, entry.Value);
            if (numbers.ContainsKey(key) && NumberOf(value) is { } number && (number > 0 || MayBeZero(key)))
                numbers[key] = number;
            else
                Reject($"{key} cannot be {value.GetRawText()}");
        }
        foreach (var draw in Draws.Where(draw => draw.All(key => numbers[key] == 0)))
            RestoreDefaults(numbers, "cannot both be 0", draw);
        if (numbers[TuningKey.WeatherStartRandomMinSec] > numbers[TuningKey.WeatherStartRandomMaxSec])
            RestoreDefaults(numbers, "are in the wrong order", TuningKey.WeatherStartRandomMinSec, TuningKey.WeatherStartRandomMaxSec);
        return new(IRemoteValues.Origin.Remote, numbers);
    }

    private static int? NumberOf(JsonElement value) =>
        value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number) && number is >= 0 and <= Largest ? number : null;

    private IRemoteValues.Response Read()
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
}
