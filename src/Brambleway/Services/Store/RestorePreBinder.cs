/*
 * Gives each store item a handler that passes a restored purchase to StoreGoods.Restore and
 * another one to StoreGoods.Grant. Undelivered purchases are requested once at the first frame and
 * again whenever the splash screen hides, until Destroyed takes the subscription and the handlers
 * away.
 */
using Engine;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Grants what the store reports while no purchaser waits: restores, and purchases that were never delivered.</summary>
public sealed class RestorePreBinder : Component
{
    [Inject] private readonly IAP iap = null!;
    [Inject] private readonly StoreGoods goods = null!;
    [Inject] private readonly SplashScreen splashScreen = null!;

    protected override void FirstFrame()
    {
        foreach (var item in iap.Items)
        {
            item.OnUnclaimed = isRestore =>
            {
                if (item.Id == IAP.Id.Combo)
                    Logger.Debug("Restore combo", nameof(RestorePreBinder));
                if (isRestore)
                    goods.Restore(item.Id);
                else
                    goods.Grant(item.Id);
            };
        }
        // The handlers must be in place before this request, or what it reports would find no
        // receiver.
        splashScreen.OnHide += iap.RequestUndelivered;
        iap.RequestUndelivered();
    }

    protected override void Destroyed()
    {
        splashScreen.OnHide -= iap.RequestUndelivered;
        foreach (var item in iap.Items)
            item.OnUnclaimed = null;
    }
}
