/*
 * Each click starts Rest, which turns the button off, waits buttonReactivateDelay seconds of real
 * time and turns it on again, so the lock ends even while game time is paused.
 */
using Engine;

namespace Vesk.UI;

/// <summary>Disables its object's button briefly after each click, to block repeated clicks.</summary>
public sealed class CheetahEnclosure(float buttonReactivateDelay = 1) : Component
{
    private Touchable button = null!;
    private Routine? enableButtonAfterDelay;

    protected override void Created()
    {
        button = (Touchable)Object;
        button.Clicking += () => StartRoutine(ref enableButtonAfterDelay, Rest());
    }

    private IEnumerable<Wait> Rest()
    {
        button.IsInteractable = false;
        yield return Wait.RealSeconds(buttonReactivateDelay);
        button.IsInteractable = true;
    }
}
