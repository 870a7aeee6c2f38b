using System.Numerics;
using Vesk.Localize;

namespace Vesk.UI;

/// <summary>Tells the player something in passing. Toasts don't wait for each other.</summary>
public sealed class Toaster(ToastPool pool)
{
    /// <summary>From the middle of the upper edge.</summary>
    private static readonly Vector2 From = new(0, -350);
    private static readonly Vector2 To = new(0, -200);

    public enum Emoji
    {
        Positive,
        Negative,
    }

    public void ToastPositive(string message) => pool.Spawn().Show(From, To, message, Emoji.Positive);

    public void ToastNegative(string message) => pool.Spawn().Show(From, To, message, Emoji.Negative);

    public void ToastWatchComplete() => ToastPositive(Language.Id.WatchComplete.Text());

    public void ToastPurchaseSuccess() => ToastPositive(Language.Id.PurchaseSuccess.Text());

    public void ToastPurchaseFail() => ToastNegative(Language.Id.PurchaseFail.Text());

    public void ToastPurchaseAlready() => ToastPositive(Language.Id.PurchaseAlready.Text());

    public void ToastNotEnoughCoin() => ToastNegative(Language.Id.NotEnoughCoin.Text());

    public void ToastRewardSuccess() => ToastPositive(Language.Id.RewardSuccess.Text());

    public void ToastRewardFail() => ToastNegative(Language.Id.RewardFail.Text());

    public void ToastRetryAfterAdsLoading() => ToastPositive(Language.Id.RetryAfterAdsLoading.Text());

    public void ToastRestoreComplete() => ToastPositive(Language.Id.RestoreComplete.Text());
}
