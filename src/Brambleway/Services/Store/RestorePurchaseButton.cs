/*
 * Takes over the click of the Touchable it sits on and toasts according to the result of
 * RestorePurchases; the goods themselves arrive through the OnUnclaimed handlers that
 * RestorePreBinder sets.
 */
using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Starts a restore when its element is tapped.</summary>
public sealed class RestorePurchaseButton : Component
{
    [Inject] private readonly IAP iap = null!;
    [Inject] private readonly Toaster toaster = null!;

    protected override void Created() => ((Touchable)Object).Clicked = OnClick;

    private void OnClick()
    {
        if (iap.RestorePurchases())
            toaster.ToastRestoreComplete();
        else
            toaster.ToastNegative(Language.Id.RestoreFail.Text());
    }
}
