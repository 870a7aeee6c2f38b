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
        Credit(coins, coinView, amount);
        ShowCoins(amount, from, flight);
    }

    public void GiveClovers(int amount, Vector2 from, float flight = Flight)
    {
        Credit(clovers, cloverView, amount);
        ShowClovers(amount, from, flight);
    }

    /// <summary>For coins that are credited already, and held back in the purse.</summary>
    public void ShowCoins(int amount, Vector2 from, float flight)
    {
        soundPlayer.PlayOneShotEffect(SoundId.CoinBag);
        rewards.FlyCoins(from, coinView.IconPosition, flight);
        coinView.Release(amount, CountSeconds, flight);
    }

    /// <summary>For clovers that are credited already, and held back in the purse.</summary>
    public void ShowClovers(int amount, Vector2 from, float flight)
    {
        soundPlayer.PlayOneShotEffect(SoundId.Clover);
        rewards.FlyClovers(from, cloverView.IconPosition, flight);
        cloverView.Release(amount, CountSeconds, flight);
    }

    private static void Credit(IntPersistence balance, StatusBarView view, int amount)
    {
        view.HoldBack(amount);
        balance.AddValue(amount);
    }
}
