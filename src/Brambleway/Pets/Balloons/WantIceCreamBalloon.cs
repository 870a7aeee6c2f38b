using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Shows that a guest wants ice cream, and whether it tips twice or five times as much.</summary>
public sealed class WantIceCreamBalloon : TapBalloon
{
    private const float MarkScale = .66f;

    public static SceneObject Build(SpriteCache spriteCache) => BalloonLook.Build(
        spriteCache,
        new WantIceCreamBalloon(),
        [BalloonLook.Part(spriteCache, "Treat", null, scale: .92f)],
        Mark(spriteCache, "Double", BalloonArt.Double),
        Mark(spriteCache, "Quint", BalloonArt.Quint));

    /// <summary>Shows one of the <see cref="BalloonArt.Treats"/>; it does not say what will be ordered.</summary>
    public void SetTreat(int index) =>
        Look.Icon.Find("Treat").Get<Picture>().Sprite = BalloonLook.SpriteOf(Stage.SpriteCache, BalloonArt.Treats[index], $"Treat{index}");

    public void SetOrderType(IceCream.OrderType orderType)
    {
        Look.Balloon.Find("Double").Active = orderType == IceCream.OrderType.SatisfiedDoubleTipCoin;
        Look.Balloon.Find("Quint").Active = orderType == IceCream.OrderType.SatisfiedQuintTipCoin;
    }

    /// <summary>No click animation: the guest reacts to the tap instead.</summary>
    public override void OnClick() => OnClickComplete?.Invoke();

    protected override void Grow() => Look.GrowWithIcon();

    private static SceneObject Mark(SpriteCache spriteCache, string name, Action<Pen> draw)
    {
        var mark = BalloonLook.Part(spriteCache, name, draw, order: 3, MarkScale);
        (mark.Position, mark.Rotation) = (new Vector2(48, 116) * ItemLook.Unit, -10);
        return mark;
    }
}
