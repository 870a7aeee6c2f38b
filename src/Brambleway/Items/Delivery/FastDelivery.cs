using Art;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Instant delivery of furniture, paid with clovers or advertisements.</summary>
public sealed class FastDelivery(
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
    /// <summary>At least one. Those that were watched for the piece earlier count.</summary>
    public int AdsLeftFor(FurnitureGameObject piece) => Math.Max(1, FastDeliveryFee.GetAds(piece.RestDeliverySecond) - AdsWatchedFor(piece));

    /// <summary>Asks whether the piece shall come now, for one advertisement or some clovers.</summary>
    public void Offer(FurnitureGameObject piece)
    {
        var portrait = piece.Portray(200);
        portrait.Pin = new(.5f, 0, DeliveryVan.PlateX * Illustration.Zoom, -DeliveryVan.PlateY * Illustration.Zoom - portrait.Height / 2);
        dialog.ShowAdsButtonRight(
            new(Language.Id.ReceiveShippingNow.Text())
            {
                Title = Language.Id.QuickDelivery.Text(),
                Picture = new Vignette(DeliveryVan.Picture, portrait),
            },
            new(
                $"{FastDeliveryFee.Clover}",
                () => AcceptForClovers(piece),
                Theme.Pay,
                Purchaser.SignOnButton(PaymentMethod.Clover),
                IsUnaffordable: !cloverPersistence.IsEnough(FastDeliveryFee.Clover))
            {
                Verb = Language.Id.DeliverNow.Text(),
            },
            isSuccess => AcceptAfterAd(piece, isSuccess),
            AdsPlacement.FastFurnitureDelivery,
            mayWatch: () => MayAccept(piece));
    }

    /// <summary>False, with a toast, if the piece has arrived meanwhile.</summary>
    public bool CheckUnderway(FurnitureGameObject piece)
    {
        var isUnderway = !piece.IsDelivered && piece.RestDeliverySecond > 0;
        if (!isUnderway)
            toaster.ToastPositive(Language.Id.AlreadyDerlivered.Text());
        return isUnderway;
    }

    /// <summary>Ends the wait of the selected piece.</summary>
    public void Deliver(FurnitureGameObject piece)
    {
        piece.CompleteDeliveryProgress(showDust: true);
        touchController.DeselectAll();
        achievementReporter.Report(Achievement.Id.FastDelivery);
    }

    /// <summary>Counts for the piece that was selected at the click, even if the selection changes during the advertisement.</summary>
    public void WatchAd(FurnitureGameObject piece)
    {
        if (!CheckUnderway(piece))
            return;
        rewardedVideo.Watch(AdsPlacement.FastFurnitureDelivery, isSuccess =>
        {
            if (!isSuccess)
                return;
            ThankForAd();
            var watched = AdsWatchedFor(piece) + 1;
            preferences.Set(KeyOf(piece), watched);
            if (watched >= FastDeliveryFee.GetAds(piece.RestDeliverySecond))
                Deliver(piece);
        });
    }

    private static string KeyOf(FurnitureGameObject piece) => $"FastDeliveryAdsWatchCountInstanceId{piece.InstanceId}";

    private int AdsWatchedFor(FurnitureGameObject piece) => preferences.Get(KeyOf(piece), 0);

    /// <summary>The dialog pauses game time but not the calendar: a piece that is due meanwhile closes it and comes by itself.</summary>
    private bool MayAccept(FurnitureGameObject piece)
    {
        var isUnderway = CheckUnderway(piece);
        if (!isUnderway)
            dialog.Hide();
        return isUnderway;
    }

    /// <summary>Unlike the other ways, this one earns no achievement.</summary>
    private void AcceptForClovers(FurnitureGameObject piece)
    {
        if (!MayAccept(piece) || !Pay())
            return;
        piece.CompleteDeliveryProgress(showDust: true);
        dialog.Hide();
    }

    private void AcceptAfterAd(FurnitureGameObject piece, bool isSuccess)
    {
        if (!isSuccess)
            return;
        ThankForAd();
        dialog.Hide();
        piece.CompleteDeliveryProgress(showDust: true);
    }

    /// <summary>The piece saves its arrival and the payment together.</summary>
    private bool Pay()
    {
        if (!cloverPersistence.IsEnough(FastDeliveryFee.Clover))
        {
            toaster.ToastNegative(Language.Id.NotEnoughClover.Text());
            return false;
        }
        cloverPersistence.SubstractValue(FastDeliveryFee.Clover);
        soundPlayer.PlayOneShotEffect(SoundId.Purchase);
        return true;
    }

    private void ThankForAd()
    {
        analytics.LogAdsEvent("fast_delivery_furniture");
        toaster.ToastWatchComplete();
        achievementReporter.Report(Achievement.Id.FastDelivery);
    }
}
