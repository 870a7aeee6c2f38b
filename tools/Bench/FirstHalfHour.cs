using Player;

namespace Bench;

/// <summary>The longest frame on the main thread while the scripted player plays a new game, first openings and saves included.</summary>
internal static class FirstHalfHour
{
    /// <summary>
    /// Drawing all 108,000 frames would take twenty minutes. First-draw costs still appear in the next drawn frame, and the
    /// median drawing cost is added to each skipped frame.
    /// </summary>
    private const int DrawnEvery = 12;

    public static double WorstFrame(BenchGame bench)
    {
        using var play = new ScenePlayer(bench.Window, width: bench.Size.Width, height: bench.Size.Height) { IsNewcomer = true };
        play.Start();
        bench.WaitForPrewarming(play.Stage.Scenes[^1]);
        var (drawn, undrawn) = (new List<double>(10_000), new List<double>(120_000));
        play.RunFrame = stage =>
        {
            var isDrawn = (drawn.Count + undrawn.Count) % DrawnEvery == 0;
            var before = ThreadTime.Milliseconds;
            if (isDrawn)
                bench.Window.Show(stage);
            else
                stage.Frame();
            (isDrawn ? drawn : undrawn).Add(ThreadTime.Milliseconds - before);
        };
        new Regular(play, new Timeline(), watchesAds: true).PlayUntil(TimeSpan.FromMinutes(30), static () => false);
        drawn.Sort();
        undrawn.Sort();
        var drawing = drawn[drawn.Count / 2] - undrawn[undrawn.Count / 2];
        return Math.Max(drawn[^1], undrawn[^1] + drawing);
    }
}
