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
    public static (double Pour, double Worst) Of(Bed bed) => known ??= Measure(bed);

    private static (double Pour, double Worst) Measure(Bed bed)
    {
        using var play = new ScenePlayer(bed.Window) { RunFrame = stage => Show(bed, stage) };
        play.Begin(GameState.Level7WithFriends);
        bed.WaitForPrewarming(play.Stage.Scenes[^1]);
        GC.Collect();

        var (machine, frames) = (play.Get<IceCreamMachine>(), new List<(double Time, bool IsPouring)>(4000));
        play.RunFrame = stage => frames.Add((Show(bed, stage), machine.IsExtracting));
        var guest = play.Get<PetAttacher>().Attached[0];
        guest.WantIceCream = Recipes.Gazebo[1];
        guest.OnTakingOrder();
        new Cook(play).Serve();
        var pour = frames.Where(frame => frame.IsPouring).Select(frame => frame.Time).Order().ToList();
        return (pour[pour.Count / 2], frames.Max(frame => frame.Time));
    }

    /// <summary>Keeps the pace of the real loop, so that the workers paint no more and no less between frames than in a game.</summary>
    private static double Show(Bed bed, Stage stage)
    {
        var (cpu, begin) = (ThreadTime.Milliseconds, Stopwatch.GetTimestamp());
        bed.Window.Show(stage);
        var taken = ThreadTime.Milliseconds - cpu;
        while (Stopwatch.GetElapsedTime(begin).TotalSeconds < 1.0 / Clocks.FramesPerSecond)
            Thread.Yield();
        return taken;
    }
}
