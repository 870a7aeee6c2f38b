using Engine;
using R3;

namespace Player;

/// <summary>Counts what could leak in a long session, by kind. Subscriptions count while R3 tracks them.</summary>
public sealed record Census(Dictionary<string, int> Objects, Dictionary<string, int> Subscriptions, long Bytes)
{
    public static Census Take(Stage stage)
    {
        var bytes = GC.GetTotalMemory(forceFullCollection: true);
        var subscriptions = new List<string>();
        ObservableTracker.ForEachActiveTask(subscription => subscriptions.Add(MakerOf(subscription)));
        var objects = stage.Scenes.SelectMany(scene => Below(scene.Root)).Select(place => $"{place.Parent?.Name}/{place.Name}");
        return new(objects.CountBy(name => name).ToDictionary(), subscriptions.CountBy(type => type).ToDictionary(), bytes);
    }

    /// <summary>
    /// Pictures and lists that are made when they are first seen still add about half of these amounts in the third hour.
    /// </summary>
    public bool GrowsTooFast(Census earlier, TimeSpan between) =>
        Objects.Values.Sum() - earlier.Objects.Values.Sum() > 300 * between.TotalHours
        || Subscriptions.Values.Sum() - earlier.Subscriptions.Values.Sum() > 600 * between.TotalHours
        || Bytes - earlier.Bytes > 12_000_000 * between.TotalHours;

    public override string ToString() => $"{Objects.Values.Sum()} objects, {Subscriptions.Values.Sum()} subscriptions, {Bytes >> 20} MB";

    /// <summary>The kinds that have grown most.</summary>
    public string DescribeGrowthSince(Census earlier) =>
        $"{earlier} became {this}: {Most(Objects, earlier.Objects)}; {Most(Subscriptions, earlier.Subscriptions)}";

    /// <summary>The method that subscribed, if R3 has recorded the stack.</summary>
    private static string MakerOf(TrackingState subscription) => subscription.StackTrace.Split('\n', StringSplitOptions.TrimEntries)
        .FirstOrDefault(line => line.StartsWith("at ", StringComparison.Ordinal) && !line.StartsWith("at R3.", StringComparison.Ordinal))
        ?.Split('(')[0] ?? subscription.FormattedType;

    private static string Most(Dictionary<string, int> now, Dictionary<string, int> earlier) => string.Join(", ", now
        .Select(kind => (kind.Key, More: kind.Value - earlier.GetValueOrDefault(kind.Key)))
        .OrderByDescending(kind => kind.More)
        .Take(8)
        .Select(kind => $"{kind.Key} +{kind.More}"));

    private static IEnumerable<SceneObject> Below(SceneObject place) => place.Children.SelectMany(Below).Prepend(place);
}
