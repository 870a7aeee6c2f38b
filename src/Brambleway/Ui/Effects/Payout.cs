using System.Numerics;
using Vesk.Effect;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>
/// Pays out a reward: credits it at once, flies icons to its purse, and counts the displayed balance up as they arrive.
/// </summary>
public sealed class Payout(
    UIRewardEffects rewards,
    SoundPlayer soundPlayer,
    CoinPersistence coins,
    MainCoinStatusBarView coinView,
    CloverPersistence clovers,
    MainCloverStatusBarView cloverView)
{
    private const float CountSeconds = 1.4f;

    /// <summary>In seconds; short distances may take less.</summary>
    private const float Flight = 1.4f;

    public void GiveCoins(int amount, Vector2 from, float flight = Flight)
    {
        soundPlayer.PlayOneShotEffect(SoundId.CoinBag);
        rewards.FlyCoins(from, coinView.IconPosition, flight);
        Credit(coins, coinView, amount, flight);
    }

    public void GiveClovers(int amount, Vector2 from, float flight = Flight)
    {
        soundPlayer.PlayOneShotEffect(SoundId.Clover);
        rewards.FlyClovers(from, cloverView.IconPosition, flight);
        Credit(clovers, cloverView, amount, flight);
    }

    /// <summary>Ends on the actual balance, since the player may have spent some meanwhile.</summary>
    private static void Credit<T>(T balance, StatusBarView<T> view, int amount, float flight)
        where T : IntPersistence
    {
        view.RollingTo(balance.Value + amount, CountSeconds).After(flight).OnEnd(() => view.Set(balance.Value));
        balance.AddValue(amount);
    }
}
