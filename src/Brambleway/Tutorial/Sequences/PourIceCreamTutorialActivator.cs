using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Shows one hint before the first tutorial's pour, and another while the cream flows.</summary>
public sealed class PourIceCreamTutorialActivator(SceneObject target, SceneObject rightTimingTarget, float delay)
    : TutorialActivator(TutorialManager.Tutorial.PourIceCreamToCone, target, delay)
{
    [Inject] private readonly IceCreamMachine.StartExtractSubject startExtractSubject = null!;
    [Inject] private readonly IceCreamMachine.StopExtractSubject stopExtractSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.TakeBackSubject takeBackSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override void Created()
    {
        base.Created();
        rightTimingTarget.Active = false;
        Own(startExtractSubject.Stream.Subscribe(_ => OnStartExtract()));
        Own(stopExtractSubject.Stream.Subscribe(_ => rightTimingTarget.Active = false));
        Own(takeBackSubject.Stream.Subscribe(_ => OnTakeBack()));
    }

    private void OnStartExtract()
    {
        HideTarget();
        rightTimingTarget.Active = tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome);
    }

    private void OnTakeBack()
    {
        rightTimingTarget.Active = false;
        if (tutorialManager.CurrentTutorial == TutorialManager.Tutorial.PourIceCreamToCone)
            ShowTarget();
    }
}
