using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Takes the camera to an area, and puts the map away.</summary>
public class FastTravelButton(Areas.Id areaId) : Component
{
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly Map map = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public void Travel()
    {
        if (tutorialManager.CurrentTutorial == TutorialManager.Tutorial.ClickBenchButton && areaId == Areas.Id.WindBlowBench)
            tutorialManager.StepNext();
        areas.Move(areaId);
        map.PutAway();
    }

    protected override void Created() => ((Touchable)Object).Clicked = Travel;
}
