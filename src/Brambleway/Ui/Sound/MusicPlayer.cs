using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.Sound;

namespace Vesk.UI;

/// <summary>
/// The player's choice of the <see cref="BackgroundMusic"/> in the settings. The position before the first track is silence.
/// </summary>
public sealed class MusicPlayer(Touchable previous, Label musicName, Touchable next, MusicToggleButton toggle) : UpdatableUIView
{
    private const int NoMusic = -1;

    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>Not kept here, since the game changes the track too.</summary>
    private int Index => soundPlayer.MuteBGM ? NoMusic : Math.Clamp(soundPlayer.CurrentBGM, 0, Last);

    private int Last => soundPlayer.BgmPlayList.Count - 1;

    public void PlayPrevious() => Play(Math.Max(Index - 1, NoMusic));

    public void PlayNext() => Play(Math.Min(Index + 1, Last));

    public override void UpdateView()
    {
        musicName.Text = Index == NoMusic ? Language.Id.NoMusic.Text() : soundPlayer.BgmPlayList[Index].Name;
        previous.IsInteractable = Index > NoMusic;
        next.IsInteractable = Index < Last;
    }

    protected override void Created()
    {
        previous.Clicked = PlayPrevious;
        next.Clicked = PlayNext;
        toggle.Switched = UpdateView;
        if (Index == NoMusic)
            soundPlayer.CurrentBGM = 0;
    }

    private void Play(int index)
    {
        soundPlayer.MuteBGM = index == NoMusic;
        soundPlayer.CurrentBGM = Math.Max(index, 0);
        soundPlayer.PlayBGM();
        UpdateView();
        toggle.UpdateView();
    }
}
