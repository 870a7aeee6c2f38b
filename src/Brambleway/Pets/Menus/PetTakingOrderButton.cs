/*
 * Takes an ice cream order from the pet that is selected in the PetIdleContextMenu. Created
 * connects TakeOrder to the tap, and Updated refreshes the look of the same object, which
 * therefore has to be both a Touchable and a RoundButton.
 */
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

public sealed class PetTakingOrderButton : Component
{
    [Inject] private readonly PetIdleContextMenu petIdleContextMenu = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    public void TakeOrder()
    {
        if (petIdleContextMenu.SelectedPet is not { } petGo)
            return;
        // Only WantIceCream leads to an order. Idle and WantComb get a toast from the pet instead,
        // and a status such as WaitIceCream gets no answer.
        if (petGo.Status == Pet.Status.WantIceCream)
        {
            soundPlayer.PlayOneShotEffect(SoundId.OrderPencil);
            petGo.OnTakingOrder();
            touchController.DeselectAll();
        }
        else if (petGo.Status is Pet.Status.Idle or Pet.Status.WantComb)
        {
            toaster.ToastFrom(petGo.Breed, Language.Id.EatLater.Text());
        }
    }

    protected override void Created() => ((Touchable)Object).Clicked = TakeOrder;

    protected override void Updated(float seconds)
    {
        // Without a selected pet the button keeps its last look.
        if (petIdleContextMenu.SelectedPet is { } petGo)
            ((RoundButton)Object).LooksOff = petGo.Status != Pet.Status.WantIceCream;
    }
}
