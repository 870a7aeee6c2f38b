/*
 * Operates the sound board by taps and compares what it shows with the state of the sound player
 * and the list of sounds played. The constructor fetches the player from the application and opens
 * a board on the same game, so both sides share that state. Tests may also change the player
 * directly and open a second board.
 */
using Boards;
using Engine;
using Player;

namespace Brambleway.Tests;

public sealed class SoundBoardTests : IDisposable
{
    private readonly ScenePlayer play = new();
    private readonly SoundPlayer sound;

    public SoundBoardTests()
    {
        sound = play.Application.Get<SoundPlayer>();
        SoundBoard.Show(play.Game);
        play.Wait(seconds: .1);
    }

    private string Title => ((Label)play.Find("Music/Name")).Words;

    [Fact]
    public void The_music_player_goes_from_no_music_to_the_last_track_and_back()
    {
        string[] titles = ["Morning in the Park", "Snow on the Benches", "Two Scoops, Please", "Lanterns by the Lake"];
        var clips = sound.BgmPlayList.Select(track => track.Clip.Name).ToArray();
        Assert.Equal(titles[0], Title);

        play.Tap("Music/Previous");
        // "No music" comes before the first track and is the same as muting, so the first Next
        // only unmutes and shows the first title again.
        Assert.Equal("No music", Title);
        Assert.True(sound.MuteBGM);
        Assert.False(((Touchable)play.Find("Music/Previous")).IsInteractable);

        foreach (var title in titles)
        {
            play.Tap("Music/Next");
            Assert.Equal(title, Title);
        }
        Assert.False(sound.MuteBGM);
        Assert.False(((Touchable)play.Find("Music/Next")).IsInteractable);

        play.Tap("Music/Previous");
        Assert.Equal(titles[^2], Title);
        Assert.Equal(titles.Length - 2, sound.CurrentBGM);
        play.Wait(seconds: .1);
        // The first clip is listed once, although its title was shown both before and after the
        // mute. Clicks of the buttons are left out.
        Assert.Equal([.. clips, clips[^2]], play.Audio.Played.Where(name => name != "button_click"));
    }

    [Fact]
    public void Switches_show_and_change_what_is_heard()
    {
        play.Tap("EffectSwitch");
        Assert.True(sound.MuteEffect);
        Assert.True(sound.MuteLoopEffect);
        play.Tap("coin_one");
        play.Wait(seconds: .1);
        // The tap that mutes is itself silent; the one that unmutes is heard as "toggle".
        Assert.Empty(play.Audio.Played);

        play.Tap("EffectSwitch");
        play.Tap("coin_one");
        play.Wait(seconds: .1);
        Assert.Equal(["toggle", "coin_one"], play.Audio.Played);

        sound.MuteBGM = true;
        SoundBoard.Show(play.Game);
        play.Wait(seconds: .1);
        // Two boards may hold a switch of this name, so the search is limited to the newest scene.
        Assert.False(((Togglable)play.Stage.Scenes[^1].Root.FindActive("MusicSwitch")!).IsOn);
    }

    public void Dispose() => play.Dispose();
}
