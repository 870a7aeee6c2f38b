using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Switches the effects, those that loop among them.</summary>
public sealed class SoundToggleButton : ToggleButton
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    protected override bool IsToggleOn => !soundPlayer.MuteEffect;

    protected override void SetToggleOn() => soundPlayer.MuteLoopEffect = soundPlayer.MuteEffect = false;

    protected override void SetToggleOff() => soundPlayer.MuteLoopEffect = soundPlayer.MuteEffect = true;
}
