using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Puts the selected things back into the inventory.</summary>
public sealed class DropEditableToOldBoxButton : SelectionButton
{
    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override void Click()
    {
        foreach (var thing in Selected)
            thing.DropToOldBox();
        baseEditor.CurrentTab?.UpdateView();
        if (tutorialManager.CurrentTutorial == TutorialManager.Tutorial.ClickPlaceButton)
            tutorialManager.StepPrevious();
    }
}
