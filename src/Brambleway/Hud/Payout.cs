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
    MainCloverStatusBarView cloverView,
    HudState hud,
    Map map)
{
    /// <summary>Also until the purse begins to count.</summary>
    private const float Flight = 1.4f;

    private const float SecondsPerDistance = .125f;

    public void GiveCoins(int amount, Vector2 from) => PayCoins(amount, from, Flight);

    /// <summary>Nothing flies while the purse is out of sight.</summary>
    public void GiveClovers(int amount, Vector2 from)
    {
        if (hud.IsWindowOpen || hud.IsPhotoMode || map.IsShowing)
        {
            clovers.AddValue(amount);
            soundPlayer.PlayOneShotEffect(SoundId.Clover);
        }
        else
        {
            PayClovers(amount, from, Flight, spawnSeconds: .8f);
        }
    }

    /// <summary>From the calendars and the ladder: the icons fly at the same speed from everywhere.</summary>
    public void ClaimCoins(int amount, Vector2 from) => PayCoins(amount, from, SecondsPerDistance * Vector2.Distance(from, coinView.IconPosition));

    /// <summary>As <see cref="ClaimCoins"/>.</summary>
    public void ClaimClovers(int amount, Vector2 from) =>
        PayClovers(amount, from, SecondsPerDistance * Vector2.Distance(from, cloverView.IconPosition), spawnSeconds: .7f);

    private static void Credit(IntPersistence balance, StatusBarView view, int amount)
    {
        view.HoldBack(amount);
        balance.AddValue(amount);
    }

    /// <summary>The purse counts for as long as an icon flies.</summary>
    private void PayCoins(int amount, Vector2 from, float seconds)
    {
        Credit(coins, coinView, amount);
        soundPlayer.PlayOneShotEffect(SoundId.CoinBag);
        rewards.FlyCoins(from, coinView.IconPosition, seconds);
        coinView.Release(amount, seconds, delay: Flight);
    }

    private void PayClovers(int amount, Vector2 from, float seconds, float spawnSeconds)
    {
        Credit(clovers, cloverView, amount);
        soundPlayer.PlayOneShotEffect(SoundId.Clover);
        rewards.FlyClovers(from, cloverView.IconPosition, seconds, spawnSeconds);
        cloverView.Release(amount, seconds, delay: Flight);
    }
}
