using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>The sprinkles; the first tutorial allows only as many as were ordered.</summary>
public sealed class SprinklesBehaviour(SceneObject particleRoot) : DroppedSingleBehaviour(particleRoot)
{
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly OrderPad orderPad = null!;

    public override bool IsMoreToppingAvailable() => tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome)
        ? AddedAmount < orderPad.AmountOf(GetTopping())
        : base.IsMoreToppingAvailable();
}
