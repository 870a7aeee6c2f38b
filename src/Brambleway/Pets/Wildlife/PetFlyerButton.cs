/*
 * Offers a flyer to the pet selected in the idle menu, counting WantComb as idle; without a pet
 * nothing happens.
 */
using Engine;

namespace Brambleway;

public sealed class PetFlyerButton : FlyerButton
{
    [Inject] private readonly PetIdleContextMenu petIdleContextMenu = null!;

    public override void Promote()
    {
        if (petIdleContextMenu.SelectedPet is { } pet)
            Offer(pet.Status is Pet.Status.Idle or Pet.Status.WantComb, pet.OnPromoted, pet.BalloonPos);
    }
}
