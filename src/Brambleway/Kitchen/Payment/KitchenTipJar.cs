/*
 * Shows the tip on the guest's table once the hearts have been shown. The tip itself was computed
 * and saved earlier by OrderPayment, which had the TipJar hold it back. ShowTip runs
 * Picket.PayDelay after the hearts, releases the held amount so that it counts, and then picks
 * balloon, icon and sound by the tip's factor.
 */
using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>The jar on the guest's table. It shows the tip of each order after the hearts.</summary>
public sealed class KitchenTipJar(SceneObject jar) : Component
{
    private const float Rise = .5f * KitchenLayout.Scale;

    [Inject] private readonly OrderPayment payment = null!;
    [Inject] private readonly TipJar tipJar = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly Evaluator evaluator = null!;
    [Inject] private readonly GetBalloons getBalloons = null!;
    [Inject] private readonly BigGetBalloons bigGetBalloons = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Picket.AdsHeartShowCompleteSubject adsHeartShowCompleteSubject = null!;

    public static SceneObject Build(KitchenSprites sprites, float x, float y)
    {
        var jar = sprites.Show("Jar", Till.Jar, GuestStation.OnTableOrder, isOutlined: false);
        return new(nameof(KitchenTipJar))
        {
            Position = new(x, y),
            Components = [new KitchenTipJar(jar)],
            Children = [sprites.Show("JarShadow", KitchenRoom.Shadow(90), GuestStation.OnTableOrder - 1, isOutlined: false), jar],
        };
    }

    protected override void Created() => Own(adsHeartShowCompleteSubject.Stream.Subscribe(_ => CallLater(ShowTip, Picket.PayDelay)));

    private void ShowTip()
    {
        // From here TipCoin includes the tip of this order, so the jar's total does not give the
        // rating away before the hearts do.
        tipJar.Release();
        // Worked out again from the same order type and rating that Settle used: a quintuple order
        // gives 5 at a rating of 5, but 1 at a rating of 4.
        var factor = TipJar.FactorOf(orderPad.OrderType, evaluator.PureRate);
        var balloons = factor > 1 ? bigGetBalloons : getBalloons;
        // FactorOf returns only 1, 2 or 5, so the last arm means five.
        Action<Pen> icon = factor switch { 1 => Currency.Coin, 2 => Till.TwoCoins, _ => Till.FiveCoins };
        balloons.StopAll();
        balloons.Show(
            Vector2.Transform(new(0, 2.6f), Object.ToWorld),
            payment.Tip,
            GuestStation.SignOrder + 10,
            icon,
            Object,
            scale: factor > 1 ? .9f : 1.4f,
            Rise);
        soundPlayer.PlayOneShotEffect(factor > 1 ? SoundId.CoinHand : SoundId.CoinOne);
        jar.Punch(.16f, .35f);
    }
}
