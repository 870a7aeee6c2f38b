using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Leaves the selected things where they are, as far as they can stand there.</summary>
public sealed class ConfirmEditableButton : SelectionButton
{
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Furniture furniture = null!;

    protected override void Click()
    {
        touchController.DeselectAll();
        if (tutorialManager.CurrentTutorial != TutorialManager.Tutorial.ClickPlaceButton)
            return;
        if (furniture.IsPlaced(Furniture.Id.GreenMat))
            tutorialManager.StepNext();
        else
            tutorialManager.StepPrevious();
    }
}
