using System.Diagnostics;
using Art;
using Brambleway;
using Engine;

namespace Bench;

/// <summary>Measures the creation of many objects at once.</summary>
internal static class Creation
{
    private const int Rounds = 5;

    /// <summary>The best of a few rounds: the first one also compiles.</summary>
    public static double Objects(BenchGame bench) => Best(() =>
    {
        using var park = new Park(bench.Game);
    });

    /// <summary>Opens a window with the given number of offers, up to its first drawn frame.</summary>
    public static double List(BenchGame bench) => Best(() =>
    {
        var camera = new Camera(Layer.Interface) { Order = 1000 };
        var list = new ScrollList { Children = [.. Enumerable.Range(0, 240).Select(Row)] };
        var scene = bench.Game.Stage.Show(new Container(bench.Game.Application), new SceneObject("Window")
        {
            Layer = Layer.Interface,
            Components = [camera],
            Children =
            [
                new Layers
                {
                    Components = [new Canvas(camera, width: 1124)],
                    Children = [Windows.Screen("Offers", Theme.Pay, () => { }, [], list)],
                },
            ],
        });
        bench.Window.Show(bench.Game.Stage);
        bench.Game.Stage.Close(scene);
    });

    private static Card Row(int number) => new()
    {
        Children =
        [
            new Row
            {
                Gap = 24,
                Children =
                [
                    new Icon(Icons.Gift),
                    new Label("Name", $"Offer number {number}") { Grow = 1 },
                    new Button("Buy", $"{number * 10}", Theme.Pay, Currency.Coin),
                ],
            },
        ],
    };

    private static double Best(Action action)
    {
        var best = double.MaxValue;
        for (var i = 0; i < Rounds; i++)
        {
            // Keeps the previous round's garbage out of this measurement.
            GC.Collect();
            var start = Stopwatch.GetTimestamp();
            action();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return best;
    }
}
