/*
 * Subscribes to each row of the step table and, when a row's event arrives, moves the tutorial
 * forward or back if that row's step is the current one. Steps whose work is already done are
 * skipped, which is checked after step changes and again in LateUpdated.
 */
using Engine;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>Moves the tutorials as <see cref="TutorialSteps"/> says. Meanwhile no stray click closes a dialog.</summary>
public sealed class TutorialStepper : Component
{
    [Inject] private readonly TutorialSteps steps = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.ChangeSubject changeSubject = null!;
    [Inject] private readonly TutorialMilestones milestones = null!;
    [Inject] private readonly OverlayList overlays = null!;

    protected override void Created()
    {
        foreach (var row in steps.Rows)
            Own(row.Event.Subscribe(_ => Move(row)));
        Own(changeSubject.Late.Subscribe(_ => PassOver()));
        overlays.MayCloseFromBeside = () => !tutorialManager.IsInTutorialProgress();
    }

    protected override void LateUpdated(float seconds) => PassOver();

    private void Move(TutorialSteps.Row row)
    {
        // Several rows listen to the same event, so only the row of the current step may act.
        if (tutorialManager.CurrentTutorial != row.Step)
            return;
        if (row.GoesBack)
            tutorialManager.StepPrevious();
        else if (row.Log != null)
            milestones.Pass(row.Step, row.Log);
        else
            tutorialManager.StepNext();
    }

    private void PassOver()
    {
        // Skips one step per call; a run of finished steps takes further calls.
        if (steps.IsDoneAlready(tutorialManager.CurrentTutorial))
            tutorialManager.StepNext();
    }
}
