/*
 * Plays a scripted scene in the game and returns what its mixer put out as a stereo clip. Record
 * serves a guest, lays effects over the scene and waits while play.Audio.Mixed fills; Side then
 * splits that list into channels.
 */
using Brambleway;
using Player;
using Sound;

namespace Sounds;

/// <summary>What a player hears in a minute with an order, its rewards, and a shower of coins on top: the game's own mix.</summary>
internal static class BusyMinute
{
    public static Clip Record()
    {
        foreach (var clip in SoundLibrary.Effects.Values.SelectMany(effect => effect.Clip).AsParallel())
            _ = clip.Length;
        foreach (var track in SoundLibrary.PlayList)
            _ = track.Clip.Length;

        using var play = new ScenePlayer();
        play.Audio.Mixed = [];
        play.Begin(GameState.Level7WithFriends);
        var guest = play.Get<PetAttacher>().Attached[0];
        guest.WantIceCream = Recipes.Pond[3];
        guest.OnTakingOrder();
        new Cook(play).Serve();
        var sound = play.Application.Get<SoundPlayer>();
        sound.PlayOneShotEffect(SoundId.LevelUp);
        sound.PlayOneShotEffect(SoundId.Firework);
        // 40 coins at .05 s take about 2 s and 5 landings at .3 s about 1.5 s, so both fit in the
        // wait below.
        sound.PlayIntervalEffect(SoundId.CoinOne, iteration: 40, interval: .05f);
        sound.PlayIntervalEffect(SoundId.FurnitureBoxLanding, iteration: 5, interval: .3f);
        play.Wait(seconds: 5);
        return new Clip(Side(play.Audio.Mixed, 0), Side(play.Audio.Mixed, 1));
    }

    /// <summary>
    /// Left and right samples alternate: [a, b, c, d] gives a, c for side 0 and b, d for side 1.
    /// </summary>
    private static float[] Side(List<float> mixed, int side) => [.. mixed.Where((_, i) => i % 2 == side)];
}
