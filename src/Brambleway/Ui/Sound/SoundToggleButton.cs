/*
 * Switches one-shot and looping effects together through SoundPlayer, which stores both settings,
 * and reads its own state back from the one-shot setting alone.
 */
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Turns sound effects on or off, including looping ones.</summary>
public sealed class SoundToggleButton : ToggleButton
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    protected override bool IsToggleOn => !soundPlayer.MuteEffect;

    protected override void SetToggleOn() => soundPlayer.MuteLoopEffect = soundPlayer.MuteEffect = false;

    protected override void SetToggleOff() => soundPlayer.MuteLoopEffect = soundPlayer.MuteEffect = true;
}
