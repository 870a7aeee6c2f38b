namespace Brambleway;

public enum PaymentMethod
{
    Coin = 0,
    Clover,
    Ads,
    IAP,
    RecycleCoin,
    ChristmasCandy,
    BestFriendCoupon,
    BronzeYarn,
    SilverYarn,
    GoldYarn,
    FurBall,
}
