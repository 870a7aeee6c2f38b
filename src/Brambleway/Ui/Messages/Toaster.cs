using System.Numerics;
using Art;
using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.Util;

namespace Vesk.UI;

/// <summary>Shows toasts at once, without a queue.</summary>
public sealed class Toaster(ToastPool pool, OverlayList overlays, Stage stage, Toaster.Settings settings)
{
    private const float RowHeight = 112;
    private const int MostRowsLower = 3;

    private static readonly Language.Id[] NamePraises =
        [Language.Id.GoodName, Language.Id.EditDone, Language.Id.NiceName, Language.Id.ILikeYourName];

    private static readonly Breed Speaker = Breeds.Get("Cheese");

    public enum Emoji
    {
        Positive,
        Negative,
    }

    public void ToastPositive(string message) => Toast(message, Emoji.Positive);

    /// <summary>An animal says it, and shows its own face.</summary>
    public void ToastFrom(Breed speaker, string message) => Toast(message, Emoji.Positive, speaker);

    public void ToastNegative(string message) => Toast(message, Emoji.Negative);

    public void ToastWatchComplete() => ToastPositive(Language.Id.WatchComplete.Text());

    public void ToastPurchaseSuccess() => ToastPositive(Language.Id.PurchaseSuccess.Text());

    public void ToastPurchaseFail() => ToastNegative(Language.Id.PurchaseFail.Text());

    public void ToastPurchaseAlready() => ToastPositive(Language.Id.PurchaseAlready.Text());

    public void ToastNotEnoughCoin() => ToastNegative(Language.Id.NotEnoughCoin.Text());

    public void ToastRewardFail() => ToastNegative(Language.Id.RewardFail.Text());

    public void ToastRetryAfterAdsLoading() => ToastPositive(Language.Id.RetryAfterAdsLoading.Text());

    public void ToastRestoreComplete() => ToastPositive(Language.Id.RestoreComplete.Text());

    /// <summary>Praises a name that the player has given.</summary>
    public void ToastNewName(Random random) => ToastPositive(random.GetRandomElement(NamePraises).Text());

    private void Toast(string message, Emoji emoji, Breed? speaker = null)
    {
        var lift = overlays.Top switch
        {
            Dialog => settings.LiftOverDialog,
            Window => settings.LiftOverWindow,
            _ when HudLayout.IsSpreadOut(stage.View) => settings.LiftInWideWindow,
            _ => default,
        };

        // Near the upper edge, there is room for one older toast above a new one.
        if (lift != default)
            lift.Y -= Math.Clamp(pool.ShowingCount - 1, 0, MostRowsLower) * RowHeight;
        pool.Spawn().Show(settings.From + lift, settings.To + lift, message, emoji, speaker ?? Speaker);
    }

    /// <summary>Where a toast starts and ends, from the middle of the upper edge. It leaves room for an older one below the HUD.</summary>
    public sealed record Settings
    {
        public Vector2 From { get; init; } = new(0, -520);

        public Vector2 To { get; init; } = new(0, -470);

        /// <summary>A dialog hides the HUD's buttons, so the toast takes their place and leaves the dialog visible.</summary>
        public Vector2 LiftOverDialog { get; init; } = new(0, 270);

        /// <summary>Level with the HUD's buttons, which are at the sides.</summary>
        public Vector2 LiftInWideWindow { get; init; } = new(0, 270);

        /// <summary>On the awning of a full-screen window, clear of its purses and what it lists.</summary>
        public Vector2 LiftOverWindow { get; init; } = new(0, 350);
    }
}
