/*
 * Lets an idle pet leave a tip after a random time. When the timer completes, OnTipDue draws a tip
 * and shows its balloon; a click on it, or a forced one, leads to PayTip, which pays and starts
 * the next wait. The balloon field tells whether a tip is waiting, and the tip field holds its
 * kind and range until then.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Scheduler;
using Vesk.Serializable;
using Vesk.Util;

namespace Brambleway;

/// <content>The tips that an idle pet leaves now and then.</content>
public sealed partial class PetGameObject
{
    private readonly Timer picnicTipTimer = new() { RealTime = false };

    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly PicnicTipBalloons picnicTipBalloons = null!;
    [Inject] private readonly TipJar tipJar = null!;
    [Inject] private readonly Payout payout = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private PicnicTipBalloon? picnicTipBalloon;
    /// <summary>
    /// Has a meaning only while picnicTipBalloon is set.
    /// </summary>
    private PicnicTip tip;

    public enum PicnicTipType { Coin, Bill, Clover }

    public bool IsPicnicTipBalloonShowing => picnicTipBalloon != null;

    /// <summary>Pays a waiting tip, also while the editor hides its balloon.</summary>
    public void ForceClickPicnicTipBalloonIfShowing()
    {
        if (IsPicnicTipBalloonShowing)
            PayTip();
    }

    private void PrepareTips()
    {
        Own(picnicTipTimer.OnComplete.Subscribe(_ => OnTipDue()));
        ResetTipTimer();
    }

    /// <summary>
    /// The upper bound is excluded: with 240 and 420 the wait is 240 to 419 seconds.
    /// </summary>
    private void ResetTipTimer()
    {
        picnicTipTimer.Time = random.Next(settings.PicnicTipCoinIntervalSec.x, settings.PicnicTipCoinIntervalSec.y);
        picnicTipTimer.Reset();
    }

    /// <summary>A tip that is not shown leaves the timer stopped; it is due again when the pet next sits down.</summary>
    private void OnTipDue()
    {
        // Only an idle pet will do, since in other statuses the anchor may carry the balloon of a
        // wish.
        if (IsPicnicTipBalloonShowing || !random.PercentTrue(settings.PicnicTipPayProbability) || Status != Pet.Status.Idle)
            return;
        // Must come before Show, which takes the icon from the drawn tip.
        DecideTipType();
        picnicTipBalloon = picnicTipBalloons.Show(balloonAnchor, tip.Icon, PayTip);
    }

    private void DecideTipType() => tip = random.GetProbabilisticRandomElement(settings.PicnicTips);

    /// <summary>
    /// Needs a showing balloon. The amount is drawn only now, not when the balloon appears.
    /// </summary>
    private void PayTip()
    {
        var amount = random.Next(tip.Amount.x, tip.Amount.y);
        // Read before the balloon is hidden and forgotten, as the gain starts from here.
        var from = picnicTipBalloon!.GetIconPosition();
        picnicTipBalloons.Hide(picnicTipBalloon);
        picnicTipBalloon = null;
        // Clovers start in the view of the UI camera, so the position goes from the main camera
        // through window coordinates. Bills are paid as coins, 25 to 40 by default.
        if (tip.Type == PicnicTipType.Clover)
            payout.GiveClovers(amount, uiCamera.WindowToWorld(mainCamera.WorldToWindow(from)));
        else
            PayCoins(amount, from);
        PlayJoy();
        // Sets the new time before the timer restarts, or the old interval would run again.
        ResetTipTimer();
        picnicTipTimer.Restart();
    }

    private void PayCoins(int amount, Vector2 from)
    {
        tipJar.Put(amount);
        SoundPlayer.PlayOneShotEffect(SoundId.CoinOne);
        getBalloons.Show(from, amount, BalloonLook.Order + 1, Currency.Coin, deltaY: GainRise);
    }

    /// <summary>The amount is drawn from x to y - 1.</summary>
    public readonly record struct PicnicTip(PicnicTipType Type, int Probability, Action<Pen> Icon, Vector2Int Amount) : IRandomable
    {
        public int GetProbability() => Probability;
    }

    public sealed record Settings
    {
        /// <summary>Seconds between two tips, drawn from x to y - 1.</summary>
        public Vector2Int PicnicTipCoinIntervalSec { get; init; } = new(240, 420);

        public int PicnicTipPayProbability { get; init; } = 100;

        /// <summary>
        /// The weights 85, 11 and 4 add up to 100, so they can be read as percent.
        /// </summary>
        public IReadOnlyList<PicnicTip> PicnicTips { get; init; } =
        [
            new(PicnicTipType.Coin,   85, Currency.Coin,   Amount: new(5, 11)),
            new(PicnicTipType.Bill,   11, BalloonArt.Bill, Amount: new(25, 41)),
            new(PicnicTipType.Clover, 4,  Currency.Clover, Amount: new(1, 3)),
        ];
    }
}
