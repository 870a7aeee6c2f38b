using Engine;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>Takes the camera to an area. It is blocked as long as the player cannot go there.</summary>
public sealed class FastTravelButton(Areas.Id areaId) : UpdatableUIView
{
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly WildlifeArea.Persistence ownership = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private MapPlace Button => (MapPlace)Object;

    public void Travel()
    {
        if (tutorialManager.CurrentTutorial == TutorialManager.Tutorial.ClickBenchButton && areaId == Areas.Id.WindBlowBench)
            tutorialManager.StepNext();
        areas.Move(areaId);
    }

    public override void UpdateView()
    {
        Button.IsInteractable = areaId == Areas.Id.My || ownership.IsOwn((WildlifeArea.Id)areaId);
        base.UpdateView();
    }

    protected override void Created()
    {
        Button.Clicked = Travel;
        Button.Refused = () => soundPlayer.PlayOneShotEffect(SoundId.Negative);
    }
}
