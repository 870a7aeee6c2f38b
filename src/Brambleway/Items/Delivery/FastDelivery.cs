using Art;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Instant delivery of furniture, paid with clovers or advertisements.</summary>
public sealed class FastDelivery(
    BM.Settings settings,
    CloverPersistence cloverPersistence,
    Preferences preferences,
    RewardedVideo rewardedVideo,
    DoubleRewardAdsOptionDialog dialog,
    TouchController touchController,
    Toaster toaster,
    SoundPlayer soundPlayer,
    Analytics analytics,
    AchievementReporter achievementReporter)
{
    /// <summary>Clovers, in steps of ten.</summary>
    public int CloverFeeOf(FurnitureGameObject piece) => settings.GetFastDeliveryFeeClover(piece.RestDeliverySecond);

    /// <summary>Advertisements that are still to be watched. Those of earlier days count, and the fee falls with the wait.</summary>
    public int AdsFeeOf(FurnitureGameObject piece) => Math.Max(1, AdsLeftFor(piece));

    /// <summary>Asks whether the piece shall come now, for one advertisement or some clovers.</summary>
    public void Offer(FurnitureGameObject piece)
    {
        var portrait = piece.Portray(200);
        portrait.Pin = new(.5f, 0, DeliveryVan.PlateX * Illustration.Zoom, -DeliveryVan.PlateY * Illustration.Zoom - portrait.Height / 2);
        dialog.Dialog.SetTitle(Language.Id.QuickDelivery.Text());
        dialog.ShowAdsButtonRight(
            new Vignette(DeliveryVan.Picture, portrait),
            Language.Id.ReceiveShippingNow.Text(),
            new(
                $"{settings.FastDeliveryFeeClover}",
                () => AcceptFor(piece, settings.FastDeliveryFeeClover),
                Theme.Pay,
                Purchaser.SignOnButton(PaymentMethod.Clover)),
            isSuccess => AcceptAfterAd(piece, isSuccess),
            AdsPlacement.FastFurnitureDelivery);
    }

    /// <summary>False, with a toast, if the piece has arrived meanwhile.</summary>
    public bool CheckUnderway(FurnitureGameObject piece)
    {
        if (piece.RestDeliverySecond == 0)
            toaster.ToastPositive(Language.Id.AlreadyDerlivered.Text());
        return piece.RestDeliverySecond > 0;
    }

    /// <summary>Ends the wait of the selected piece. Unlike the flat fee of <see cref="Offer"/>, it earns the achievement.</summary>
    public void Deliver(FurnitureGameObject piece)
    {
        piece.CompleteDeliveryProgress(showDust: true);
        touchController.DeselectAll();
        achievementReporter.Report(Achievement.Id.FastDelivery);
    }

    /// <summary>Delivers the piece that was selected at the click, even if the selection changes during the advertisement.</summary>
    public void WatchAd(FurnitureGameObject piece) => rewardedVideo.Watch(AdsPlacement.FastFurnitureDelivery, isSuccess =>
    {
        if (!isSuccess)
            return;
        CountAd();
        preferences.Set(KeyOf(piece), AdsWatchedFor(piece) + 1);
        if (AdsLeftFor(piece) <= 0)
            Deliver(piece);
    });

    private static string KeyOf(FurnitureGameObject piece) => $"FastDeliveryAdsWatchCountInstanceId{piece.InstanceId}";

    private int AdsLeftFor(FurnitureGameObject piece) =>
        settings.GetFastDeliveryFeeAds(piece.RestDeliverySecond) - AdsWatchedFor(piece);

    private int AdsWatchedFor(FurnitureGameObject piece) => preferences.Get(KeyOf(piece), 0);

    private void AcceptFor(FurnitureGameObject piece, int clovers)
    {
        // The dialog pauses game time but not the calendar, so the piece may have arrived.
        var hasCome = piece.RestDeliverySecond == 0;
        if (Pay(piece, clovers))
            piece.CompleteDeliveryProgress(showDust: true);
        else if (!hasCome)
            return;
        dialog.Hide();
    }

    private void AcceptAfterAd(FurnitureGameObject piece, bool isSuccess)
    {
        if (!isSuccess)
            return;
        CountAd();
        dialog.Hide();
        piece.CompleteDeliveryProgress(showDust: true);
    }

    /// <summary>The piece saves its arrival and the payment together.</summary>
    private bool Pay(FurnitureGameObject piece, int clovers)
    {
        if (!CheckUnderway(piece))
            return false;
        if (!cloverPersistence.IsEnough(clovers))
        {
            toaster.ToastNegative(Language.Id.NotEnoughClover.Text());
            soundPlayer.PlayOneShotEffect(SoundId.Negative);
            return false;
        }
        cloverPersistence.SubstractValue(clovers);
        soundPlayer.PlayOneShotEffect(SoundId.Purchase);
        return true;
    }

    private void CountAd()
    {
        analytics.LogAdsEvent("fast_delivery_furniture");
        toaster.ToastWatchComplete();
        achievementReporter.Report(Achievement.Id.FastDelivery);
    }
}
