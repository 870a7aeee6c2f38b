/*
 * Each UpdateView starts a routine that, a few frames later, sets the button from the stored state
 * of the welcome sequence. It doesn't listen for the end of the tutorial itself, so the button
 * changes only after another UpdateView.
 */
using Engine;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>Keeps its button disabled and pale until the first tutorial is done.</summary>
public sealed class WelcomeTutorialButtonLock : UpdatableUIView
{
    private const int DelayFrames = 5;

    [Inject] private readonly TutorialManager tutorialManager = null!;

    private Routine? pending;

    public override void UpdateView() => StartRoutine(ref pending, Apply());

    private IEnumerable<Wait> Apply()
    {
        yield return Wait.Frames(DelayFrames);
        var button = (Touchable)Object;
        button.IsInteractable = tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome);
        button.Opacity = button.IsInteractable ? 1 : .5f;
    }
}
