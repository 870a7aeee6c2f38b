/*
 * Keeps no state of its own: the toggle reads as on while the injected handedness mode is
 * LeftHand, and switching writes LeftHand or RightHand back.
 */
using Engine;
using Vesk.UI;
using Vesk.UX;

namespace Brambleway;

/// <summary>Mirrors the kitchen's tools for a left-handed player.</summary>
public sealed class LeftHandToggleButton : ToggleButton
{
    [Inject] private readonly UserHandedUX hands = null!;

    protected override bool IsToggleOn => hands.CurrentMode == UserHandedUX.Mode.LeftHand;

    protected override void SetToggleOn() => hands.CurrentMode = UserHandedUX.Mode.LeftHand;

    protected override void SetToggleOff() => hands.CurrentMode = UserHandedUX.Mode.RightHand;
}
