using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Settles an order as soon as the paw has taken the ice cream. The kitchen only shows later what was gained.</summary>
public sealed class OrderPayment(
    OrderPad order,
    Returns returns,
    TipJar tipJar,
    Balance.Settings balance,
    CoinPersistence coins,
    BestFriendCouponPersistence coupons,
    ChristmasCandyPersistence candies,
    User.LevelPersistence level,
    ExperienceGain experience,
    ItemStores stores,
    TutorialManager tutorialManager)
{
    /// <summary>The tip of the last order.</summary>
    public int Tip { get; private set; }

    /// <summary>Whether the last order earned hearts, for a guest that still had friendship to gain.</summary>
    public bool HasGainedFriendship { get; private set; }

    public void Settle(int pureHearts, int bonusHearts)
    {
        // Before the experience, which may raise the level and with it the price.
        coins.AddValue(balance.GetPrice(level.Value));
        Tip = tipJar.GetTip(pureHearts, order.OrderType, order.Guest.Species);
        tipJar.Hold(Tip);
        coupons.AddValue(returns.Coupons);
        candies.AddValue(returns.Candies);
        HasGainedFriendship = pureHearts > 0 && order.Guest.CanGainFriendship;
        Feed(pureHearts + bonusHearts);
        experience.Grant(pureHearts, order.Guest.Species);
        stores.SaveSoon();
    }

    private void Feed(int hearts)
    {
        // The first tutorial goes on only with a new friend, however badly the order was made.
        if (tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
            hearts = Math.Max(hearts, 1);
        order.Guest.Feed(hearts);
    }
}
