/*
 * Serves whichever guest the GuestContextMenu holds, through the guest's own waiting and idle
 * flags instead of a status. Created connects the tap and the menu's rule for when clicking is
 * allowed, while Updated keeps the button and the clock in step with the guest.
 */
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Takes the order of the selected animal. The clock shows that it wants nothing yet.</summary>
public sealed class TakingOrderButton(Element clock) : Component
{
    [Inject] private readonly GuestContextMenu menu = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private RoundButton Button => (RoundButton)Object;

    public void TakeOrder()
    {
        if (menu.Guest is { IsWaitingToOrder: true } guest)
        {
            soundPlayer.PlayOneShotEffect(SoundId.OrderPencil);
            guest.OnTakingOrder();
            // Deselecting comes last, after the guest has received the order.
            touchController.DeselectAll();
        }
        else if (menu.Guest is { IsIdle: true } idle)
        {
            toaster.ToastFrom(idle.Actor.Figure, Language.Id.EatLater.Text());
        }
    }

    protected override void Created()
    {
        Button.Clicked = TakeOrder;
        Button.MayClick = menu.MayBeServed;
    }

    protected override void Updated(float seconds)
    {
        // One value drives both, so the clock is active exactly when the button looks off. Without
        // a guest both stay as they were.
        if (menu.Guest is { } guest)
            clock.Active = Button.LooksOff = !guest.IsWaitingToOrder;
    }
}
