/*
 * Measures the same park twice, first with endless snow and then after stopping it, and returns
 * the difference of the medians. The two runs share one game, so that what they have in common
 * cancels out. Noise can make a small result negative.
 */
using Brambleway;
using Player;

namespace Bench;

/// <summary>What falling snow adds to the median frame of a furnished park.</summary>
internal static class Snow
{
    private const int Measured = 240;

    public static double Cost(BenchGame bench)
    {
        using var play = new ScenePlayer(bench.Window, width: bench.Size.Width, height: bench.Size.Height);
        play.Begin(GameState.Level7WithFriends);
        var snow = play.Get<SnowingPlayer>();
        snow.Play(SnowingPlayer.Endless);
        bench.WaitForPrewarming(play.Stage.Scenes[^1]);
        var snowing = Median(bench, play);
        snow.Stop();
        return snowing - Median(bench, play);
    }

    private static double Median(BenchGame bench, ScenePlayer play)
    {
        // Lets the change of weather settle and the painting finish before the first measured
        // frame.
        play.Wait(seconds: 4);
        play.Paint();
        var frames = new double[Measured];
        for (var i = 0; i < Measured; i++)
        {
            var before = ThreadTime.Milliseconds;
            bench.Window.Show(play.Stage);
            frames[i] = ThreadTime.Milliseconds - before;
        }
        Array.Sort(frames);
        return frames[Measured / 2];
    }
}
