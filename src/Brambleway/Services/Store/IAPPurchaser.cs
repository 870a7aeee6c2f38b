/*
 * Runs one purchase from the tap to its outcome. RequestIAP refuses when the store cannot sell;
 * otherwise it hands OnProcessingComplete to IAP.Buy and puts up the loading overlay. That
 * callback ends the wait, branches to Succeed or Fail, and takes the overlay down after either. A
 * subclass reacts by overriding OnReward and OnFail, other code by setting Rewarded and Failed; a
 * refusal runs none of these.
 */
using Art;
using Brambleway;
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.UI;

namespace Vesk.Third;

/// <summary>Sells one store product, with the overlay, toasts, sounds and analytics. <see cref="IAP"/> saves the grant.</summary>
public class IAPPurchaser(IAP.Id id) : Component
{
    [Inject] private readonly IAP iap = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly LoadingDog loading = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private bool isWaiting;

    public IAP.Id Id { get; } = id;

    public bool LogAnalyticsEvent { get; set; } = true;

    public bool ToastMessage { get; set; } = true;

    public Action? Rewarded { get; set; }

    public Action? Failed { get; set; }

    /// <summary>A buy button for this purchaser, with the price in pocket money.</summary>
    public Button BuildButton() => new("Buy", "…", Theme.Extra, Currency.CoinPurse)
    {
        Components = [new IAPPriceTextLocalizer(Id)],
        Clicked = RequestIAP,
    };

    public void RequestIAP()
    {
        if (!iap.IsBuyable())
        {
            Refuse();
            return;
        }
        Logger.Debug("=========================== RequestIAP", nameof(IAPPurchaser));
        // False is treated as a failure on the spot, so Failed still runs for a purchase that
        // could not begin.
        isWaiting = iap.Buy(Id, OnProcessingComplete);
        if (isWaiting)
            loading.Show();
        else
            OnProcessingComplete(false);
    }

    protected virtual void OnReward() { }

    protected virtual void OnFail() { }

    protected override void Destroyed()
    {
        // Names the same callback that Buy received. The overlay is taken down here only while
        // this purchaser still waits, because a forgotten callback can't be relied on to do it.
        iap.Forget(OnProcessingComplete);
        if (isWaiting && loading.IsEnabled)
            loading.Hide();
    }

    private void Refuse()
    {
        if (ToastMessage)
            toaster.ToastNegative(Language.Id.RequestPurchaseFail.Text());
        // A refused tap also tries to start a store that isn't initialized, so that a later tap
        // may get through.
        if (!iap.IsInitialized())
            iap.InitializePurchasing();
        loading.Hide();
    }

    private void OnProcessingComplete(bool isSuccess)
    {
        Logger.Debug($"=========================== OnProcessingComplete isSuccess : {isSuccess}", nameof(IAPPurchaser));
        isWaiting = false;
        if (isSuccess)
            Succeed();
        else
            Fail();
        loading.Hide();
    }

    private void Succeed()
    {
        if (LogAnalyticsEvent)
            analytics.LogIAPEvent(Id);
        if (ToastMessage)
            toaster.ToastPurchaseSuccess();
        soundPlayer.PlayOneShotEffect(SoundId.Purchase);
        OnReward();
        Rewarded?.Invoke();
    }

    private void Fail()
    {
        // Here the hook runs before the toast and the sound; after a success it runs behind them.
        OnFail();
        if (ToastMessage)
            toaster.ToastPurchaseFail();
        soundPlayer.PlayOneShotEffect(SoundId.Negative);
        Failed?.Invoke();
    }
}
