using Engine;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows one hint before the first tutorial's pour, and another while the cream flows.</summary>
public sealed class PourIceCreamTutorialActivator(SceneObject target, Element rightTimingTarget, float delay)
    : TutorialActivator(TutorialManager.Tutorial.PourIceCreamToCone, target, delay)
{
    /// <summary>Kitchen units from the middle of the machine to the wall beside it.</summary>
    private const float HalfMachine = 4.4f;

    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly IceCreamMachine.StartExtractSubject startExtractSubject = null!;
    [Inject] private readonly IceCreamMachine.StopExtractSubject stopExtractSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override void Created()
    {
        base.Created();
        rightTimingTarget.Active = false;
        Own(startExtractSubject.Stream.Subscribe(_ => OnStartExtract()));
        Own(stopExtractSubject.Stream.Subscribe(_ => rightTimingTarget.Active = false));
    }

    private void OnStartExtract()
    {
        HideTarget();
        rightTimingTarget.Active = tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome);
        rightTimingTarget.AnchoredPosition = rightTimingTarget.AnchoredPosition with { X = scrollView.IsWide ? BesideMachine() : 0 };
    }

    /// <summary>In a wide window, the wall has room for the hint, which would hide the machine's face.</summary>
    private float BesideMachine()
    {
        var kitchenUnit = KitchenLayout.Scale / rightTimingTarget.Parent!.ToWorld.M11;
        return (scrollView.OffsetInView + HalfMachine) * kitchenUnit + rightTimingTarget.Width / 2;
    }
}
