using Art;
using Engine;

namespace Brambleway;

/// <summary>A small balloon that says how much was just received.</summary>
public sealed class GetBalloon : Component
{
    private const float SpinSeconds = .5f;

    /// <summary>Two and a half turns, so that the icon ends facing the player.</summary>
    private const float Spin = 900;

    private Price price = null!;

    public static Element Build(float textSize) => new Price(Currency.Coin, "+0", textSize)
    {
        Name = "GetBalloon",
        Components = [new Canvas(), new GetBalloon()],
    };

    public void Show(int amount, Action<Pen> icon, int sortingOrder)
    {
        price.Currency.Sign = icon;
        price.Amount = $"+{amount}";
        Object.Get<Canvas>().Order = sortingOrder;
        price.Opacity = 0;
        price.Currency.Animate("Turn", SpinSeconds, static () => 0, Spin, Turn);
    }

    protected override void Created() => price = (Price)Object;

    /// <summary>Simulates a rotation around the vertical axis by scaling the width.</summary>
    private void Turn(float degrees) =>
        price.Currency.Scale = new(MathF.Cos((degrees - Spin) * MathF.PI / 180), 1);
}
