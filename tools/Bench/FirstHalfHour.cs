using Brambleway;
using Player;
using Vesk.Tutorial;
using Vesk.UI;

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
        var (drawn, undrawn) = (new LongestFrame(), new LongestFrame());
        var errand = "";
        var frames = 0;
        play.RunFrame = stage =>
        {
            var isDrawn = frames++ % DrawnEvery == 0;
            var longest = isDrawn ? drawn : undrawn;
            longest.Begin();
            if (isDrawn)
                bench.Window.Show(stage);
            else
                stage.Frame();
            longest.End(WhatIsShown(play, errand));
        };
        var player = new Regular(play, new Timeline(), watchesAds: true) { Trace = begun => errand = begun };
        player.PlayUntil(TimeSpan.FromMinutes(30), static () => false);
        return Math.Max(drawn.Report(), undrawn.Report() + drawn.Median - undrawn.Median);
    }

    /// <summary>Tutorials and pop-ups belong to no errand of the player.</summary>
    private static string WhatIsShown(ScenePlayer play, string errand)
    {
        var tutorial = play.Application.Get<TutorialManager>().CurrentTutorial;
        var front = play.Get<OverlayList>().Top?.Object.Name ?? $"{play.Get<SubScene>().Current}";
        return $"{errand}, tutorial {tutorial}, {front}";
    }
}
