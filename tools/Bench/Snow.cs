using Brambleway;
using Engine;
using Player;

namespace Bench;

/// <summary>What falling snow adds to the median frame of a furnished park.</summary>
internal static class Snow
{
    private const int Measured = 240;

    public static double Cost(Bed bed)
    {
        using var play = new ScenePlayer(bed.Window);
        play.Begin(GameState.Level7WithFriends);
        var snow = play.Get<SnowingPlayer>();
        snow.Play(SnowingPlayer.Endless);

        // Hidden windows are painted ahead during the first seconds.
        for (var idle = 0; idle < Clocks.FramesPerSecond; idle = play.Stage.SpriteCache.IsBusy ? 0 : idle + 1)
            bed.Window.Show(play.Stage);
        var snowing = Median(bed, play);
        snow.Stop();
        return snowing - Median(bed, play);
    }

    private static double Median(Bed bed, ScenePlayer play)
    {
        play.Wait(seconds: 4);
        play.Paint();
        var frames = new double[Measured];
        for (var i = 0; i < Measured; i++)
        {
            var before = ThreadTime.Milliseconds;
            bed.Window.Show(play.Stage);
            frames[i] = ThreadTime.Milliseconds - before;
        }
        Array.Sort(frames);
        return frames[Measured / 2];
    }
}
