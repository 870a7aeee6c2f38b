using Engine;

namespace Vesk.UI;

/// <summary>For impatient players: after a click the button beside it rests for a moment.</summary>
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
