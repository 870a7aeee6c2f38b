/*
 * Maps a text to a pose, a mood and a delegate that draws the topic, without keeping any state.
 * PartTimerScript calls Of for all words of a speech before the box opens and applies each result
 * when its text appears.
 */
using Art;
using static Vesk.Localize.Language.Id;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>The part-timer's pose and mood for each text, and a picture of what he talks about.</summary>
public static class SpeechLooks
{
    /// <summary>
    /// The topic is null where there is nothing to draw: LooksGreat gives Cheer, Happy and no
    /// picture. A text without an arm of its own, such as HelloBoss, reaches the last one and gets
    /// a calm wave, so forgetting a new text here causes no error, only the plain look.
    /// </summary>
    public static (Pose Pose, Mood Mood, Action<Pen>? Topic) Of(Word text) => text switch
    {
        OurPicnicArea => (Pose.Proud, Mood.Calm, Icons.Flower),
        WeedNeedFurniture or InstallMoreFurniture => (Pose.Wave, Mood.Calm, Icons.Chair),
        LetsGoToShop or BuyMoreFurnitureAtShop or PurchaseSpecialItems => (Pose.Wave, Mood.Eager, Icons.Shop),
        Good or LooksGreat => (Pose.Cheer, Mood.Happy, null),
        PutGreenMat => (Pose.Wave, Mood.Calm, GreenMat),
        Word.Gift or GiftFromDev => (Pose.Proud, Mood.Happy, Icons.Gift),
        TimeToSellIceCream or TrySellIceCreamYouCanReceiveCoupon => (Pose.Cheer, Mood.Eager, Icons.IceCream),
        LetsMoveToBench or UpdateSoonNewWildlifeZone => (Pose.Wave, Mood.Eager, Icons.Map),
        CongratsGoldieFriend => (Pose.Cheer, Mood.Happy, Icons.Paw),
        HeartMaxInvitePicnic => (Pose.Wave, Mood.Love, Icons.Heart),
        SeeYouOnShift => (Pose.Wave, Mood.Happy, Currency.Flyer),
        CongratsMaxLevel => (Pose.Cheer, Mood.Happy, Icons.Crown),
        NoPlaceForFriend => (Pose.Cheer, Mood.Shocked, Icons.Paw),
        BossItsSnowing => (Pose.Cheer, Mood.Happy, null),
        YouCanGetChristmasCandies => (Pose.Wave, Mood.Eager, Currency.Candy),
        BossYouReceivedBestFriendCoupon or CollectCoupons => (Pose.Proud, Mood.Calm, Currency.Coupon),
        CongratsLevel3 => (Pose.Cheer, Mood.Happy, Icons.Star),
        NowYouCanUseCostumeShop or YouCanWearCostumeToYourAnimalFriends => (Pose.Proud, Mood.Eager, Icons.Costume),
        PurchaseCostumeWithFurball or YouCanGetFurballFrom or ThisTimeIllGiveYouMyFurball => (Pose.Wave, Mood.Calm, Currency.FurBall),
        _ => (Pose.Wave, Mood.Calm, null),
    };

    /// <summary>
    /// Has the shape of Action&lt;Pen&gt;, so it can stand in the table beside the icons. The
    /// picture is asked for by the name of the furniture id, so renaming that member changes the
    /// request.
    /// </summary>
    private static void GreenMat(Pen pen) => new Brush(pen.Canvas).Put(nameof(Furniture.Id.GreenMat), 0, 4, .5f);
}
