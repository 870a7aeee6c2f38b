/*
 * Times two jobs in milliseconds, building a park and showing a list of 240 rows, and returns the
 * shortest of five rounds for each.
 */
using System.Diagnostics;
using Art;
using Engine;

namespace Bench;

/// <summary>How long it takes to put together many things at once.</summary>
internal static class Creation
{
    private const int Rounds = 5;

    /// <summary>The best of a few rounds: the first one also compiles.</summary>
    public static double Objects(Bed bed) => Best(() =>
    {
        // The time covers closing the park too, as the using ends within the round.
        using var park = new Park(bed.Game);
    });

    public static double List(Bed bed)
    {
        // Fetched outside the timed action, so the rounds share one sprite.
        var sprite = bed.Game.Stage.Studio.Get("Bench/Row", Flowers.Pot.Render);
        return Best(() =>
        {
            var scene = bed.Game.Stage.Show(new Container(bed.Game.Application), new SceneObject("Window")
            {
                Children = [.. Enumerable.Range(0, 240).Select(i => new Element("Row") { Components = [new Picture(sprite), new HitArea()] })],
            });
            bed.Game.Stage.Frame();
            bed.Game.Stage.Close(scene);
        });
    }

    private static double Best(Action action)
    {
        // Starts at the maximum so that the first round always replaces it.
        var best = double.MaxValue;
        for (var i = 0; i < Rounds; i++)
        {
            var start = Stopwatch.GetTimestamp();
            action();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return best;
    }
}
