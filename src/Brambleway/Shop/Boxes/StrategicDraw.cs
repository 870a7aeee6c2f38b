using Vesk.Persistence;
using Vesk.Util;
using Candidate = Brambleway.FurnitureScriptableDictionary.KeyProbValue;

namespace Brambleway;

/// <summary>
/// Draws furniture so that runs of pieces the player already owns stay short. Each box has its own stored run, under keys
/// that start with its prefix.
/// </summary>
public sealed class StrategicDraw(
    string keyPrefix, StrategicDraw.Settings settings, Furniture furniture, Preferences preferences, Random random)
{
    private int OwnNum
    {
        get => preferences.Get(keyPrefix + "ContinuousDrawOwnNum", 0);
        set => preferences.Set(keyPrefix + "ContinuousDrawOwnNum", value);
    }

    private int OwnMax
    {
        get => preferences.Get(keyPrefix + "ContinuousDrawOwnMax", 1);
        set => preferences.Set(keyPrefix + "ContinuousDrawOwnMax", value);
    }

    /// <summary>A draw that is not steered picks from the boosted list, if one is given.</summary>
    public Furniture.Id Draw(List<Candidate> list, List<Candidate>? boosted = null)
    {
        var isRunOver = OwnNum >= OwnMax;
        var id = random.GetProbabilisticRandomElement(Steer(list, isRunOver) ?? boosted ?? list).Id;
        var isOwn = furniture.IsOwn(id);
        OwnNum = isOwn ? OwnNum + 1 : 0;
        if (!isOwn && isRunOver)
            OwnMax = random.GetProbabilisticRandomElement(settings.MaxContinuousOwn).Length;
        return id;
    }

    /// <summary>Only the new or only the owned pieces; null leaves the draw free.</summary>
    private List<Candidate>? Steer(List<Candidate> list, bool isRunOver)
    {
        var byOwned = list.ToLookup(entry => furniture.IsOwn(entry.Id));
        var total = list.Sum(entry => entry.Prob);
        var newPercent = total == 0 ? 0 : (int)((float)byOwned[false].Sum(entry => entry.Prob) / total * 100);
        if (!isRunOver && settings.MinNotOwnProbability < newPercent)
            return null;
        var isLucky = random.PercentTrue(settings.MinNotOwnProbability);
        var givesNew = newPercent != 0 && (isRunOver || isLucky);
        return byOwned.Contains(!givesNew) ? [.. byOwned[!givesNew]] : list;
    }

    public record Settings
    {
        /// <summary>In percent.</summary>
        public int MinNotOwnProbability { get; init; } = 90;

        public IReadOnlyList<Run> MaxContinuousOwn { get; init; } = [new(1, 85), new(2, 15)];
    }

    /// <summary>How many owned pieces may come in a row, with its weight.</summary>
    public readonly record struct Run(int Length, int Prob) : IRandomable
    {
        public int GetProbability() => Prob;
    }
}
