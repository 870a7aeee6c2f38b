using Art;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>One daily offer: so much of something, so many times a day.</summary>
public sealed record Charge(
    Language.Id Title, Action<Pen> Picture, SKColor Hue, int Amount, int MaxPurchasable, Payment Payment, int NeededMoney = 0);
