using System.Numerics;
using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>The sprinkles; the first tutorial allows only as many as were ordered.</summary>
public sealed class SprinklesBehaviour(SceneObject particleRoot) : DroppedSingleBehaviour(particleRoot)
{
    public const int TutorialAmount = 5;

    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly OrderPad orderPad = null!;

    public override bool IsMoreToppingAvailable() => tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome)
        ? AddedAmount < orderPad.AmountOf(GetTopping())
        : base.IsMoreToppingAvailable();

    protected override void OnAdded(Vector2 at)
    {
        if (tutorialManager.CurrentTutorial == TutorialManager.Tutorial.AddSprinkleToCone && AddedAmount == TutorialAmount)
            tutorialManager.StepNext();
        else if (tutorialManager.CurrentTutorial == TutorialManager.Tutorial.ClickDogSnackDrawer && AddedAmount > TutorialAmount)
            tutorialManager.Step(TutorialManager.Tutorial.ThrowToTrashCan);
    }
}
