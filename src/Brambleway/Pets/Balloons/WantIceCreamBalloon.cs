using Art;
using Engine;

namespace Brambleway;

/// <summary>Shows which ice cream a guest wants, and whether it tips twice or five times as much.</summary>
public sealed class WantIceCreamBalloon(Picture treat, SceneObject twice, SceneObject fiveTimes) : TapBalloon
{
    /// <summary>Of the ice cream, in degrees.</summary>
    private const float Lean = 14;

    /// <summary>Wider than it is served, to be recognised at this size.</summary>
    private const float Width = 1.3f;

    /// <summary>Many guests order at once.</summary>
    private const float Size = .87f;

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var treat = BalloonLook.Part(spriteCache, "Treat", null, scale: 1.02f);
        var disc = BalloonLook.Part(spriteCache, "Disc", BalloonArt.Disc, order: 1);
        var twice = Mark(spriteCache, "Double", BalloonArt.Double);
        var fiveTimes = Mark(spriteCache, "Quint", BalloonArt.Quint);
        var balloon =
            BalloonLook.Build(spriteCache, new WantIceCreamBalloon(treat.Get<Picture>(), twice, fiveTimes), [disc, treat], twice, fiveTimes);
        balloon.Get<BalloonLook>().Size = Size;
        return balloon;
    }

    public void SetOrder(IceCream order)
    {
        treat.Sprite =
            BalloonLook.SpriteOf(Stage.SpriteCache, pen => pen.At(0, -1, Lean, Width, 1.04f, () => order.Draw(pen)), order.Look);
        twice.Active = order.Type == IceCream.OrderType.SatisfiedDoubleTipCoin;
        fiveTimes.Active = order.Type == IceCream.OrderType.SatisfiedQuintTipCoin;
    }

    /// <summary>No click animation: the guest reacts to the tap instead.</summary>
    public override void OnClick() => OnClickComplete?.Invoke();

    protected override void Grow() => Look.GrowWithIcon();

    private static SceneObject Mark(SpriteCache spriteCache, string name, Action<Pen> draw)
    {
        var mark = BalloonLook.Badge(spriteCache, name, draw);
        mark.Rotation = -10;
        return mark;
    }
}
