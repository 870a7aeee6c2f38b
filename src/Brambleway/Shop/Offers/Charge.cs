using Art;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>One daily offer: an amount of a consumable, with a daily purchase limit.</summary>
/// <param name="Place">Behind the goods: one of the places in <see cref="CafeNook"/>.</param>
public sealed record Charge(
    Language.Id Title,
    PaintSurface Picture,
    Action<Pen, SKRect, SKColor> Place,
    SKColor Hue,
    int Amount,
    int MaxPurchasable,
    Payment Payment,
    int NeededMoney = 0);
