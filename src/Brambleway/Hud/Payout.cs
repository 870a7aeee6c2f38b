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
    private const float CountSeconds = 1.4f;
    private const float Flight = 1.4f;
    private const float SecondsPerDistance = .125f;

    public void GiveCoins(int amount, Vector2 from)
    {
        Credit(coins, coinView, amount);
        ShowCoins(amount, from, Flight);
    }

    /// <summary>Nothing flies while the purse is out of sight.</summary>
    public void GiveClovers(int amount, Vector2 from)
    {
        if (hud.IsWindowOpen || hud.IsPhotoMode || map.IsShowing)
        {
            clovers.AddValue(amount);
            soundPlayer.PlayOneShotEffect(SoundId.Clover);
            return;
        }
        Credit(clovers, cloverView, amount);
        ShowClovers(amount, from, Flight);
    }

    /// <summary>From the calendars and the ladder: the icons fly at the same speed from everywhere, and the purse counts as long.</summary>
    public void ClaimCoins(int amount, Vector2 from)
    {
        Credit(coins, coinView, amount);
        soundPlayer.PlayOneShotEffect(SoundId.CoinBag);
        var seconds = SecondsPerDistance * Vector2.Distance(from, coinView.IconPosition);
        rewards.FlyCoins(from, coinView.IconPosition, seconds);
        coinView.Release(amount, seconds, delay: Flight);
    }

    /// <summary>As <see cref="ClaimCoins"/>.</summary>
    public void ClaimClovers(int amount, Vector2 from)
    {
        Credit(clovers, cloverView, amount);
        soundPlayer.PlayOneShotEffect(SoundId.Clover);
        var seconds = SecondsPerDistance * Vector2.Distance(from, cloverView.IconPosition);
        rewards.FlyClovers(from, cloverView.IconPosition, seconds, spawnDuration: .7f);
        cloverView.Release(amount, seconds, delay: Flight);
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
