using Engine;
using Vesk.Tutorial;

namespace Brambleway;

public sealed class PetFlyerButton : FlyerButton
{
    [Inject] private readonly PetIdleContextMenu petIdleContextMenu = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public override void Promote()
    {
        if (!tutorialManager.IsInTutorialProgress() && petIdleContextMenu.SelectedPet is { } pet)
            Offer(pet.Status is Pet.Status.Idle or Pet.Status.WantComb, pet.OnPromoted, pet.BalloonPos);
    }
}
