using Art;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>One daily offer: an amount of a consumable, with a daily purchase limit.</summary>
public sealed record Charge(
    Language.Id Title, Action<Pen> Picture, SKColor Hue, int Amount, int MaxPurchasable, Payment Payment, int NeededMoney = 0)
{
    /// <summary>The width of the picture, in heights.</summary>
    public float Breadth { get; init; } = 1.15f;
}
