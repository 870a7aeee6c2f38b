/*
 * Runs one pet's cycle of tips. When the timer completes, OnDue may draw a tip and show its
 * balloon; a tap or PayWaiting then leads to Pay, which hands out clovers or coins, draws a new
 * interval and starts the timer again. The balloon field holds the state: while it is set a tip is
 * waiting, and the tip field is valid. Build puts the timer and this component on the same scene
 * object.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Scheduler;
using Vesk.Util;

namespace Brambleway;

/// <summary>The tips that an idle pet leaves now and then. Each waits in a balloon for a tap.</summary>
public sealed class PicnicTips(PetGameObject pet, SceneObject balloonAnchor) : Component
{
    private const float NoZoomSeconds = .5f;

    private readonly Timer timer = new() { RealTime = false };

    [Inject] private readonly PetGameObject.Settings settings = null!;
    [Inject] private readonly PicnicTipBalloons balloons = null!;
    [Inject] private readonly GetBalloons getBalloons = null!;
    [Inject] private readonly TipJar tipJar = null!;
    [Inject] private readonly TipJarButton tipJarButton = null!;
    [Inject] private readonly Payout payout = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private PicnicTipBalloon? balloon;
    private PetGameObject.PicnicTip tip;

    public bool IsWaiting => balloon != null;

    public SceneObject Build() => new("PicnicTipTimer") { Components = [timer, this] };

    public void Restart() => timer.Restart();

    public void Stop() => timer.Stop();

    /// <summary>Also while the editor hides the balloon.</summary>
    public void PayWaiting()
    {
        if (IsWaiting)
            Pay();
    }

    protected override void Created()
    {
        Own(timer.OnComplete.Subscribe(_ => OnDue()));
        ResetTimer();
    }

    private void ResetTimer()
    {
        // Next leaves out its upper bound, so an interval of (30, 60) gives 30 to 59 seconds.
        timer.Time = random.Next(settings.PicnicTipCoinIntervalSec.x, settings.PicnicTipCoinIntervalSec.y);
        timer.Reset();
    }

    /// <summary>A tip that is not shown leaves the timer stopped; it is due again when the pet next sits down.</summary>
    private void OnDue()
    {
        // A waiting balloon must not be replaced, or its tip could no longer be paid.
        if (IsWaiting || !random.PercentTrue(settings.PicnicTipPayProbability) || pet.Status != Pet.Status.Idle)
            return;
        tip = random.GetProbabilisticRandomElement(settings.PicnicTips);
        balloon = balloons.Show(balloonAnchor, tip.Icon, OnTap);
    }

    /// <summary>A double click would zoom: the balloon is gone with the first tap.</summary>
    private void OnTap()
    {
        touchController.LockDoubleTapFor(NoZoomSeconds);
        Pay();
    }

    /// <summary>
    /// Needs a balloon: PayWaiting checks for one, and OnTap is called from one. The position is
    /// read before the balloon is hidden and forgotten. For clovers it goes through the window from
    /// the main camera to the UI camera, so they start at the same spot on the screen.
    /// </summary>
    private void Pay()
    {
        var amount = random.Next(tip.Amount.x, tip.Amount.y);
        var from = balloon!.GetIconPosition();
        balloons.Hide(balloon);
        balloon = null;
        if (tip.Type == PetGameObject.PicnicTipType.Clover)
            payout.GiveClovers(amount, uiCamera.WindowToWorld(mainCamera.WorldToWindow(from)));
        else
            PayCoins(amount, from);
        pet.PlayJoy();
        ResetTimer();
        timer.Restart();
    }

    private void PayCoins(int amount, Vector2 from)
    {
        // The goal is worked out before the coins go in: with 40 in the jar and a tip of 5 the
        // button rolls to 45, but TipCoin read after Put would count the 5 twice.
        tipJarButton.RollTo(tipJar.TipCoin + amount);
        tipJar.Put(amount);
        soundPlayer.PlayOneShotEffect(SoundId.CoinOne);
        getBalloons.Show(from, amount, BalloonLook.Order + 1, Currency.Coin, deltaY: PetGameObject.GainRise);
    }
}
