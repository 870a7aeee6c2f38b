/*
 * Keeps its target hidden and shows it when the given step is published, at once or after the
 * delay; any other step hides it again. Subclasses can do the same by hand through ShowTarget and
 * HideTarget.
 */
using Engine;

namespace Vesk.Tutorial;

/// <summary>Shows an object during one step, after a delay in real time.</summary>
public class TutorialActivator(TutorialManager.Tutorial tutorial, SceneObject target, float delay = 0) : Component
{
    [Inject] private readonly TutorialManager.ChangeSubject changeSubject = null!;

    private Routine? showing;

    protected override void Created()
    {
        HideTarget();
        Own(changeSubject.Stream.Subscribe(OnTutorialChange));
    }

    protected void ShowTarget() => StartRoutine(ref showing, Show());

    protected void HideTarget()
    {
        // Stops a delay that is still running, or the target would appear after its step had
        // passed.
        showing?.Stop();
        target.Active = false;
    }

    private void OnTutorialChange(TutorialManager.Tutorial step)
    {
        if (step == tutorial)
            ShowTarget();
        else
            HideTarget();
    }

    private IEnumerable<Wait> Show()
    {
        if (delay > 0)
            yield return Wait.RealSeconds(delay);
        target.Active = true;
    }
}
