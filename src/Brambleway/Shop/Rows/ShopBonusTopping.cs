using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Raises the lucky hearts that dog snacks or catnip can win.</summary>
public sealed class ShopBonusTopping<T>(Language.Id title, ToppingPiece piece) : UpgradeRow($"{title}Upgrade", PaymentMethod.Clover)
    where T : BonusTopping
{
    private const float RatioPerHeart = .2f;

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
        Card.SetPicture(new Icon($"Upgrade {piece.Name}", pen => Heaps.Bowl(pen, sign), 172) { AnchoredPosition = new(0, 30) });
        Card.Title = title.Text();
        Card.Hue = Tone.Pink;
    }

    protected override void Describe()
    {
        base.Describe();
        Card.SetMarks(new Row("Hearts")
        {
            Pin = new(.5f, 0, 0, 18),
            Gap = 4,
            Children = [.. Enumerable.Range(0, HeartsAt(Level.GetMax())).Select(HeartAt)],
        });
    }

    /// <summary>One that the current level can't win yet is pale.</summary>
    private Icon HeartAt(int place) =>
        new(Icons.Heart, 44) { Silhouette = place < HeartsAt(CurrentLevel) ? default : Tone.Pink.Light(.3f) };

    private int HeartsAt(int level) => (int)MathF.Round(topping.GetIncreaseRatio(level) / RatioPerHeart);
}
