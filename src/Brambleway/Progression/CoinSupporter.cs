namespace Brambleway;

/// <summary>Now and then hands out something for an advertisement.</summary>
public sealed class CoinSupporter
{
    public enum SupportType
    {
        Coin,
        Bill,
        Candy,
        BestFriendCoupon,
        Furball,
    }
}
