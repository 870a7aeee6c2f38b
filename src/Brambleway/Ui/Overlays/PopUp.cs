namespace Vesk.UI;

/// <summary>Something won or new. It waits until no other pop-up is there; windows and dialogs don't hold it back.</summary>
public abstract class PopUp : ModalOverlay
{
    public override void Show()
    {
        if (Overlays.Showing.Exists(static overlay => overlay is PopUp))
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
