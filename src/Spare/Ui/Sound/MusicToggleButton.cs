/*
 * Keeps no state of its own: the toggle is on exactly while SoundPlayer.MuteBGM is false, hence
 * the inverted values.
 */
using Brambleway;
using Engine;
using Vesk.UI;

namespace Vesk.Sound;

public sealed class MusicToggleButton : ToggleButton
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    protected override bool IsToggleOn => !soundPlayer.MuteBGM;

    protected override void SetToggleOn() => soundPlayer.MuteBGM = false;

    protected override void SetToggleOff() => soundPlayer.MuteBGM = true;
}
