using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>One daily offer: an amount of a consumable, with a daily purchase limit.</summary>
public sealed record Charge(
    Language.Id Title, PaintSurface Picture, SKColor Hue, int Amount, int MaxPurchasable, Payment Payment, int NeededMoney = 0);
