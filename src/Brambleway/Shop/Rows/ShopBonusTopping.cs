/*
 * Sells upgrades of one topping for clovers and shows what a level is worth as a number of hearts.
 * Level and prices come from the injected topping, which T selects. HeartsAt turns the topping's
 * ratio into the count behind both the value text and the hearts on the card.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Raises the lucky hearts that dog snacks or catnip can win.</summary>
public sealed class ShopBonusTopping<T>(Language.Id title, ToppingPiece piece, PaintSurface place)
    : UpgradeRow($"{title}Upgrade", PaymentMethod.Clover)
    where T : BonusTopping
{
    private const float RatioPerHeart = .2f;
    private const float HeartSize = 40;

    [Inject] private readonly T topping = null!;

    protected override IntPersistence Level => topping.Level;

    protected override IReadOnlyList<int> LevelPrices => topping.Values.Prices;

    protected override Language.Id Measure => Language.Id.LuckyBonusHeartMax;

    protected override string ValueAt(int level) => $"{HeartsAt(level)}";

    protected override void Created()
    {
        base.Created();

        // The cache keeps the drawing, so it must not refer to this row.
        var sign = piece.Sign;
        ShowPicture(piece.Name, pen => Heaps.Bowl(pen, sign), place, foot: 44, head: 26);
        Card.Title = title.Text();
    }

    protected override void Describe()
    {
        base.Describe();
        // Range throws on a negative count, so the ratio must not round below 0.
        Card.SetMarks(new FactTag("Hearts", [.. Enumerable.Range(0, HeartsAt(CurrentLevel)).Select(static _ => new Icon(Icons.Heart, HeartSize))])
        {
            Pin = new(.5f, 0, 0, -6),
            Gap = 4,
            Active = true,
        });
    }

    /// <summary>
    /// Rounds because a float quotient can land just under a whole number: .6 / .2 must give 3,
    /// where a bare cast could give 2.
    /// </summary>
    private int HeartsAt(int level) => (int)MathF.Round(topping.GetIncreaseRatio(level) / RatioPerHeart);
}
