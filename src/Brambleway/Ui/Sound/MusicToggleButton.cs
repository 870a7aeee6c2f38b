using Brambleway;
using Engine;
using Vesk.UI;

namespace Vesk.Sound;

/// <summary>Turns the music on or off.</summary>
public sealed class MusicToggleButton : ToggleButton
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>Called when the player has switched it.</summary>
    public Action? Switched { get; set; }

    protected override bool IsToggleOn => !soundPlayer.MuteBGM;

    protected override void SetToggleOn() => Mute(false);

    protected override void SetToggleOff() => Mute(true);

    private void Mute(bool isMuted)
    {
        soundPlayer.MuteBGM = isMuted;
        Switched?.Invoke();
    }
}
