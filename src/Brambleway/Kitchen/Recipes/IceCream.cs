using Art;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The recipe of one order.</summary>
public sealed record IceCream(
    ConeScriptableDictionary.Key? Cone,
    IceCreamScriptableDictionary.Key? Flavor,
    params ToppingScriptableDictionary.Key[] Toppings)
{
    private static readonly ConeScriptableDictionary Cones = new();
    private static readonly IceCreamScriptableDictionary Flavors = new();
    private static readonly ToppingScriptableDictionary ToppingTable = new();

    /// <summary>The tip rule of an order.</summary>
    public enum OrderType
    {
        Normal = 0,
        SatisfiedDoubleTipCoin,
        SatisfiedQuintTipCoin,
    }

    /// <summary>A note on the order pad.</summary>
    public Language.Id? OrderPostItMessage { get; init; }

    public OrderType Type { get; init; }

    public int BaseSec { get; init; } = 40;

    /// <summary>Counts also when no flavour is ordered.</summary>
    public int CreamSec { get; init; } = 10;

    public int PerToppingSec { get; init; } = 6;

    public int MakingTimeSeconds => BaseSec + CreamSec + PerToppingSec * Toppings.Length;

    /// <summary>The cache key: names everything that changes <see cref="Draw"/>.</summary>
    public string Look => $"IceCream {Cone} {Flavor} {string.Join(' ', Toppings)}";

    /// <summary>The finished ice cream as an icon of 100 around (0, 0).</summary>
    public void Draw(Pen pen) => Serving.Sign(
        pen,
        Cone is { } cone ? Cones.Get(cone).Shape : null,
        Flavor is { } flavor ? Flavors.Get(flavor).Swirl : null,
        [.. Toppings.Select(topping => ToppingTable.Get(topping).Piece)]);
}
