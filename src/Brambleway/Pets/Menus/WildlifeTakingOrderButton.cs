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
            toaster.ToastPositive(Language.Id.EatLater.Text());
        }
    }

    protected override void Created() => ((Touchable)Object).Clicked = TakeOrder;
}
