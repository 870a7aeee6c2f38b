using System.Diagnostics;
using Brambleway;
using Engine;
using Player;

namespace Bench;

/// <summary>Measures the frames of a game's first order, from its tap to the return to the park.</summary>
internal static class Order
{
    private static (double Pour, double Worst)? known;

    /// <summary>The median frame while the machine pours, and the longest of all.</summary>
    public static (double Pour, double Worst) Of(BenchGame bench) => known ??= Measure(bench);

    private static (double Pour, double Worst) Measure(BenchGame bench)
    {
        using var play = new ScenePlayer(bench.Window, width: bench.Size.Width, height: bench.Size.Height) { RunFrame = stage => Show(bench, stage) };
        play.Begin(GameState.Level7WithFriends);
        bench.WaitForPrewarming(play.Stage.Scenes[^1]);
        GC.Collect();

        var machine = play.Get<IceCreamMachine>();
        var (pouring, longest) = (new LongestFrame(), new LongestFrame());
        var guest = play.Get<PetAttacher>().Attached[0];
        var cook = new Cook(play);
        guest.WantIceCream = Recipes.Pond[3];

        // Presses and releases are handled between frames, and count for the next one. So does the cook's own work.
        play.AfterStep = () =>
        {
            pouring.Begin();
            longest.Begin();
        };
        play.AfterStep();
        play.RunFrame = stage => Show(bench, stage, () =>
        {
            if (machine.IsExtracting)
                pouring.End("pouring");
            longest.End($"{play.Get<SubScene>().Current}");
        });
        guest.OnTakingOrder();
        cook.Serve();
        return (pouring.Median, longest.Report());
    }

    /// <summary>Keeps the pace of the real loop, so that the workers paint no more and no less between frames than in a game.</summary>
    private static void Show(BenchGame bench, Stage stage, Action? shown = null)
    {
        var begin = Stopwatch.GetTimestamp();
        bench.Window.Show(stage);
        shown?.Invoke();
        while (Stopwatch.GetElapsedTime(begin).TotalSeconds < 1.0 / Clocks.FramesPerSecond)
            Thread.Yield();
    }
}
