using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>
/// Moves the tutorials as <see cref="TutorialSteps"/> says. The scene has two: one is created, and so subscribes, before all other
/// components, the other after them.
/// </summary>
public sealed class TutorialStepper(bool isBeforeOthers) : Component
{
    [Inject] private readonly TutorialSteps steps = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.ChangeSubject changeSubject = null!;
    [Inject] private readonly TutorialMilestones milestones = null!;

    protected override void Created()
    {
        foreach (var row in steps.Rows.Where(row => row.IsBeforeOthers == isBeforeOthers))
            Own(row.Event.Subscribe(_ => Move(row)));
        if (!isBeforeOthers)
            Own(changeSubject.Stream.Subscribe(_ => PassOver()));
    }

    protected override void LateUpdated(float seconds)
    {
        if (!isBeforeOthers)
            PassOver();
    }

    private void Move(TutorialSteps.Row row)
    {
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
        if (steps.IsDoneAlready(tutorialManager.CurrentTutorial))
            tutorialManager.StepNext();
    }
}
