namespace Vesk.UI;

/// <summary>Announces a reward or something new. It queues behind other pop-ups, but not behind windows and dialogs.</summary>
public abstract class PopUp : ModalOverlay
{
    public override void Show()
    {
        if (Overlays.Showing.Any(static overlay => overlay is PopUp))
            Overlays.Reserve(this);
        else
            base.Show();
    }

    public override void Hide()
    {
        base.Hide();
        Overlays.ShowReserved();
    }
}
