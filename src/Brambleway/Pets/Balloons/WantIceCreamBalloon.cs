using Art;
using Engine;

namespace Brambleway;

/// <summary>Shows which ice cream a guest wants, and whether it tips twice or five times as much.</summary>
public sealed class WantIceCreamBalloon(Picture treat, SceneObject twice, SceneObject fiveTimes) : TapBalloon
{
    /// <summary>Flavours can be told apart at a distance.</summary>
    private const float Size = 1.12f;

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var treat = BalloonLook.Part(spriteCache, "Treat", null);
        var disc = BalloonLook.Part(spriteCache, "Disc", BalloonArt.Disc, order: 1);
        var twice = BalloonLook.Badge(spriteCache, "Double", BalloonArt.TipFactor, BalloonLook.Number(Theme.Text, "×2"));
        var fiveTimes = BalloonLook.Badge(spriteCache, "Quint", BalloonArt.TipFactor, BalloonLook.Number(Theme.Text, "×5"));
        var balloon =
            BalloonLook.Build(spriteCache, new WantIceCreamBalloon(treat.Get<Picture>(), twice, fiveTimes), [disc, treat], twice, fiveTimes);
        balloon.Get<BalloonLook>().Size = Size;
        return balloon;
    }

    public void SetOrder(IceCream order)
    {
        treat.Sprite = BalloonLook.SpriteOf(Stage.SpriteCache, pen => BalloonArt.Inside(pen, () => order.Draw(pen)), order.Look);
        twice.Active = order.Type == IceCream.OrderType.SatisfiedDoubleTipCoin;
        fiveTimes.Active = order.Type == IceCream.OrderType.SatisfiedQuintTipCoin;
    }

    /// <summary>No click animation: the guest reacts to the tap instead.</summary>
    public override void OnClick() => OnClickComplete?.Invoke();

    protected override void Grow() => Look.GrowWithIcon();
}
