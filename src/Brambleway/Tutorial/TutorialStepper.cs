using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Moves the tutorials as <see cref="TutorialSteps"/> says.</summary>
public sealed class TutorialStepper : Component
{
    [Inject] private readonly TutorialSteps steps = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.ChangeSubject changeSubject = null!;
    [Inject] private readonly TutorialMilestones milestones = null!;

    protected override void Created()
    {
        foreach (var row in steps.Rows)
            Own(row.Event.Subscribe(_ => Move(row)));
        Own(changeSubject.Late.Subscribe(_ => PassOver()));
    }

    protected override void LateUpdated(float seconds) => PassOver();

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
