/*
 * Drives the game's SoundPlayer through game time and compares what reached the audio output with
 * what should have sounded. xUnit builds a new instance for each test, so each has its own
 * ScenePlayer, takes the SoundPlayer from that application and disposes of the game at the end.
 * Most tests give an order, let time pass with play.Wait and read the list play.Audio.Played,
 * which grows throughout a test. The test of the music's rest works on the samples instead: Pass
 * advances the audio alone and Loudest measures what was mixed.
 */
using Engine;
using Player;
using Vesk.Persistence;

namespace Brambleway.Tests;

public sealed class SoundPlayerTests : IDisposable
{
    private readonly ScenePlayer play = new();
    private readonly SoundPlayer sound;

    public SoundPlayerTests() => sound = play.Application.Get<SoundPlayer>();

    [Fact]
    public void Effects_overlap_unless_they_ask_for_silence()
    {
        sound.PlayOneShotEffect("coin_one");
        sound.PlayOneShotEffect("coin_one");
        // Both calls for "place" come while the coins still sound and must add nothing to the
        // list.
        sound.PlayOneShotEffect("place", ignorePlaying: false);
        sound.PlayUnrepeated("place");
        play.Wait(seconds: 1);
        Assert.Equal(["coin_one", "coin_one"], play.Audio.Played);

        sound.PlayOneShotEffect("place", ignorePlaying: false);
        play.Wait(seconds: 1);
        // "place" was the last effect heard, so it stays silent even after a second, whereas
        // "coin_one" may follow it.
        sound.PlayUnrepeated("place");
        sound.PlayUnrepeated("coin_one");
        play.Wait(seconds: .02);
        Assert.Equal(["coin_one", "coin_one", "place", "coin_one"], play.Audio.Played);
    }

    [Fact]
    public void A_lock_an_empty_id_and_an_unknown_one_play_nothing()
    {
        // These three are tried before the lock is set, so that the lock cannot be the reason for
        // their silence.
        sound.PlayOneShotEffect(null);
        sound.PlayOneShotEffect("");
        sound.PlayOneShotEffect("no_such_sound");
        sound.IsLock = true;
        sound.PlayOneShotEffect("purchase");
        sound.PlayLoopEffect("icecream_machine_extract");
        sound.PlayBGM();
        play.Wait(seconds: .1);
        Assert.Empty(play.Audio.Played);
    }

    [Fact]
    public void A_delayed_effect_comes_at_its_time()
    {
        sound.PlayOneShotEffect("picket_show", delay: .1f);
        // The two waits enclose the delay of .1: nothing at .08 seconds, the effect at .12.
        play.Wait(seconds: .08);
        Assert.Empty(play.Audio.Played);
        play.Wait(seconds: .04);
        Assert.Equal(["picket_show"], play.Audio.Played);
    }

    [Fact]
    public void Repeats_pause_with_the_game_unless_they_run_in_real_time()
    {
        sound.PlayIntervalEffect("ads_heart_show", iteration: 3, interval: .2f);
        // The plays are due at 0, .2 and .4 seconds, so two of the three have sounded after .3.
        play.Wait(seconds: .3);
        Assert.Equal(2, play.Audio.Played.Count);

        play.Stage.Clocks.Hold(this);
        play.Wait(seconds: 1);
        Assert.Equal(2, play.Audio.Played.Count);
        // The held clocks keep the third heart back, while both ticks sound in real time: 2 + 2 =
        // 4. Releasing the clocks lets the heart through as the fifth.
        sound.PlayIntervalEffect("high_tick", iteration: 2, interval: .2f, ignoreTimeScale: true);
        play.Wait(seconds: 1);
        Assert.Equal(4, play.Audio.Played.Count);

        play.Stage.Clocks.Release(this);
        play.Wait(seconds: 1);
        Assert.Equal(5, play.Audio.Played.Count);
    }

    [Fact]
    public void Hearts_rise_step_by_step_and_begin_again_after_a_rest()
    {
        var steps = SoundLibrary.Effects["heart_show"].Clip;

        // One request more than there are steps: the last step is repeated instead of starting
        // over. Only the pause of two seconds leads back to the first.
        Assert.Equal([.. steps, steps[^1]], Enumerable.Range(0, steps.Length + 1).Select(_ => sound.GetAudioClip("heart_show")));
        play.Wait(seconds: 2);
        Assert.Equal(steps[0], sound.GetAudioClip("heart_show"));
    }

    [Fact]
    public void The_machine_fades_in_and_winds_down()
    {
        sound.LoopEffect.Volume = 0;
        sound.PlayLoopEffect("icecream_machine_extract");
        sound.FadeVolumeLoopEffect(to: 1, duration: 1);
        play.Wait(seconds: 6);
        Assert.Equal(1, sound.LoopEffect.Volume);
        Assert.True(sound.LoopEffect.IsPlaying);

        // The loop is stopped by the end of the fade, not by its pitch of 0, so the wait must
        // outlast the 1.6 seconds.
        sound.FadeOutPitchLoopEffect(duration: 1.6f).OnEnd(sound.StopLoopEffect);
        play.Wait(seconds: 1.7);
        Assert.Equal(0, sound.LoopEffect.Pitch);
        Assert.False(sound.LoopEffect.IsPlaying);
    }

    [Fact]
    public void No_other_tune_begins_in_the_kitchen()
    {
        play.Begin(GameState.Level7WithFriends);
        sound.PlayBGM();
        play.Wait(seconds: .1);
        var before = play.Audio.Played.Count;

        play.Get<PetAttacher>().Attached[0].OnTakingOrder();
        new Cook(play).Enter();
        play.Wait(seconds: 2);

        // Skips what had sounded before the order was taken, since the tune of the park may
        // rightly be among it.
        Assert.Empty(sound.BgmPlayList.Select(static track => track.Clip.Name).Intersect(play.Audio.Played.Skip(before)));
    }

    [Fact]
    public void The_music_rests_for_half_a_minute_after_two_rounds()
    {
        var tune = sound.BgmPlayList[0].Clip;
        // Ring and Length are counted in samples. A round is the clip without its ring, so two
        // rounds with the final ring last 2 * round + ring seconds.
        var ring = (float)tune.Ring / AudioClip.SamplesPerSecond;
        var round = (float)tune.Length / AudioClip.SamplesPerSecond - ring;
        sound.PlayBGM();
        Assert.NotEqual(0, Loudest(seconds: 2), .01f);

        // Takes off the 2 seconds that Loudest has already used, which leads to the point where
        // the last ring has ended.
        Pass(2 * round + ring - 2);
        Assert.Equal(0, Loudest(seconds: 1), .01f);

        // The half minute counts from the end of the second round, not of the ring. The ring and
        // the second of silence just measured are therefore taken off the 30.
        Pass(30 - ring - 1);
        Assert.NotEqual(0, Loudest(seconds: 2), .01f);
    }

    [Fact]
    public void Switches_and_track_survive_a_restart()
    {
        sound.CurrentBGM = 1;
        // Number 99 must be ignored and leave the choice at 1.
        sound.CurrentBGM = 99;
        sound.MuteBGM = sound.MuteLoopEffect = true;

        play.Wait(seconds: 16);

        // Opens the same data folder while the first game is still running, so the settings must
        // have been stored during the wait and not on disposal.
        using var restarted = new ScenePlayer(dataFolder: play.DataFolder);
        var after = restarted.Application.Get<SoundPlayer>();
        Assert.Equal(1, after.CurrentBGM);
        Assert.False(after.MuteEffect);
        Assert.True(after.MuteLoopEffect);
        Assert.True(after.MuteBGM);
    }

    [Fact]
    public void A_stored_switch_that_is_neither_on_nor_off_becomes_on()
    {
        var preferences = play.Application.Get<Preferences>();
        preferences.Set("vesk_bgm", 2);
        sound.ApplySavedSetting();
        // A stored 0 means that the music is not muted. The default of -1 would show up if the key
        // were missing.
        Assert.Equal((false, 0), (sound.MuteBGM, preferences.Get("vesk_bgm", -1)));
    }

    [Fact]
    public void The_switch_of_the_music_and_the_arrows_beside_it_agree()
    {
        play.Begin(GameState.TutorialsDone);
        play.Get<SettingsDialog>().Show();
        play.Wait(seconds: .5);
        const string Player = "SettingsDialog/Container/Panel/Entries/Music/Row/Player";
        Assert.Equal((true, false, "Morning in the Park"), Shown());

        play.Tap($"{Player}/MusicSwitch");
        Assert.Equal((false, true, "No music"), Shown());

        // "No music" lies just before the first tune: Next leads from it to that tune and unmutes,
        // Previous leads back and mutes.
        play.Tap($"{Player}/Next");
        Assert.Equal((true, false, "Morning in the Park"), Shown());

        play.Tap($"{Player}/Previous");
        Assert.Equal((false, true, "No music"), Shown());

        (bool IsOn, bool IsMuted, string Track) Shown() => (
            ((Toggle)play.Find($"{Player}/MusicSwitch")).IsOn, sound.MuteBGM, ((Label)play.Find($"{Player}/Track")).Words);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Gives the greatest absolute sample of the given time. Samples are gathered only while Mixed
    /// holds a list, so it is set first and taken away at the end. The time must be above zero,
    /// because Max throws on an empty list.
    /// </summary>
    private float Loudest(float seconds)
    {
        play.Audio.Mixed = [];

        // The mixer returns everything a little later.
        Pass(.05f);
        play.Audio.Mixed.Clear();
        Pass(seconds);
        var loudest = play.Audio.Mixed.Max(Math.Abs);
        play.Audio.Mixed = null;
        return loudest;
    }

    /// <summary>For the sound alone.</summary>
    private void Pass(float seconds)
    {
        // Plays one audio frame per frame of the clock without moving the game on. A started frame
        // counts as a whole one, and a time of zero or less passes none.
        for (var i = 0; i < seconds * Clocks.FramesPerSecond; i++)
            play.Audio.NextFrame();
    }
}
