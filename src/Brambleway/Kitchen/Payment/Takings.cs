namespace Brambleway;

/// <summary>Settles an order as soon as the paw has taken the ice cream. The kitchen only shows later what was gained.</summary>
public sealed class Takings(
    OrderPad order,
    Returns returns,
    TipJar tipJar,
    Balance.Settings balance,
    CoinPersistence coins,
    BestFriendCouponPersistence coupons,
    ChristmasCandyPersistence candies,
    User.LevelPersistence level)
{
    /// <summary>The tip of the last order.</summary>
    public int Tip { get; private set; }

    public void Settle(int pureHearts)
    {
        coins.AddValue(balance.GetPrice(level.Value));
        Tip = tipJar.GetTip(pureHearts, order.OrderType, order.Guest.Species);
        tipJar.Put(Tip);
        coupons.AddValue(returns.Coupons);
        candies.AddValue(returns.Candies);
    }
}
