using Brambleway;
using Engine;
using Vesk.Localize;

namespace Vesk.UI;

/// <summary>Cycles through the playlist. The position before the first track is silence.</summary>
public sealed class MusicPlayer(Touchable previous, Label musicName, Touchable next) : UpdatableUIView
{
    private const int NoMusic = -1;

    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private int index;

    private int Last => soundPlayer.BgmPlayList.Count - 1;

    public void PlayPrevious()
    {
        index = Math.Max(index - 1, NoMusic);
        Play();
    }

    public void PlayNext()
    {
        index = Math.Min(index + 1, Last);
        Play();
    }

    public override void UpdateView()
    {
        musicName.Text = soundPlayer.MuteBGM ? Language.Id.NoMusic.Text() : TitleOf(soundPlayer.BgmPlayList[Math.Clamp(index, 0, Last)].Name);
        previous.IsInteractable = index > NoMusic;
        next.IsInteractable = index < Last;
        base.UpdateView();
    }

    protected override void Created()
    {
        previous.Clicked = PlayPrevious;
        next.Clicked = PlayNext;
        index = soundPlayer.MuteBGM ? NoMusic : soundPlayer.CurrentBGM;
        if (index == NoMusic)
            soundPlayer.CurrentBGM = 0;
    }

    private static string TitleOf(string tune) => tune switch
    {
        "Morning in the Park" => Language.Id.TuneMorning.Text(),
        "Snow on the Benches" => Language.Id.TuneSnow.Text(),
        "Lanterns by the Lake" => Language.Id.TuneLanterns.Text(),
        _ => tune,
    };

    private void Play()
    {
        if (soundPlayer.MuteBGM != (index == NoMusic))
            soundPlayer.MuteBGM = index == NoMusic;
        soundPlayer.CurrentBGM = Math.Max(index, 0);
        soundPlayer.PlayBGM();
        UpdateView();
    }
}
