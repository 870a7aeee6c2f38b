/*
 * Takes an ice cream order from the wild animal that is selected in the WildlifeIdleContextMenu.
 * The tap runs TakeOrder, which checks the status itself, so a button that looks off still
 * answers. Its object has to be both a Touchable and a RoundButton.
 */
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

public sealed class WildlifeTakingOrderButton : Component
{
    [Inject] private readonly WildlifeIdleContextMenu wildlifeIdleContextMenu = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    public void TakeOrder()
    {
        if (wildlifeIdleContextMenu.SelectedWildlife is not { } wildlife)
            return;
        if (wildlife.Status == Wildlife.StatusType.WantIceCream)
        {
            soundPlayer.PlayOneShotEffect(SoundId.OrderPencil);
            wildlife.OnTakingOrder();
            touchController.DeselectAll();
        }
        else if (wildlife.Status == Wildlife.StatusType.Idle)
        {
            // Reached only by an idle animal, which replies with a toast and stays selected.
            toaster.ToastFrom(wildlife.Breed, Language.Id.EatLater.Text());
        }
    }

    protected override void Created() => ((Touchable)Object).Clicked = TakeOrder;

    protected override void Updated(float seconds)
    {
        // Checked on each update, so the look follows a status that changes while the animal is
        // selected.
        if (wildlifeIdleContextMenu.SelectedWildlife is { } wildlife)
            ((RoundButton)Object).LooksOff = wildlife.Status != Wildlife.StatusType.WantIceCream;
    }
}
