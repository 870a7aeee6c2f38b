/*
 * Sells one yarn of a higher colour for yarn of the colour below it, as a card in the shop's
 * exchange section. Silver and Gold fix the pairs and their price keys; the constructor hands the
 * paid colour to ShopRow as payment method, and a successful payment adds the given colour to the
 * wallet.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Sells one yarn for a few of the next lower colour.</summary>
public sealed class CostumeShopYarnExchange(PaymentMethod given, PaymentMethod paid, TuningKey priceKey)
    : ShopRow($"{given}Exchange", paid, new UprightCard(CardStyles.Yarn))
{
    [Inject] private readonly SaveDataDispatcher saveDataDispatcher = null!;
    [Inject] private readonly Wallet wallet = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public override int Price => saveDataDispatcher.GetIntValue(priceKey);

    public static CostumeShopYarnExchange Silver() => new(PaymentMethod.SilverYarn, PaymentMethod.BronzeYarn, TuningKey.SilverYarnExchange);

    public static CostumeShopYarnExchange Gold() => new(PaymentMethod.GoldYarn, PaymentMethod.SilverYarn, TuningKey.GoldYarnExchange);

    protected override void Created()
    {
        base.Created();
        Card.Ground = (given == PaymentMethod.GoldYarn ? Theme.Unique : Theme.Rare).Light(.55f);
        Card.SetPicture(new Icon(Wallet.SignOf(given), 156) { Pin = new(.5f, .5f, 6, -63) });
        // Draws one icon per yarn of the price, but between one and three: a price of 5 shows
        // three icons, a price of 0 shows one.
        var paidYarn = Enumerable.Range(0, Math.Clamp(Price, 1, 3)).Select(_ => new Icon(Wallet.SignOf(Method), 76));
        Card.SetMarks(
            new Row("Paid") { Pin = new(.5f, .5f, 0, 101), Height = 76, Children = [.. paidYarn] },
            new Icon(Icons.Down, 48) { Pin = new(.5f, .5f, 0, 39) });
    }

    protected override void Describe()
    {
        Card.Title = Wallet.NameOf(given).Text();
        Card.Count = "x1";
    }

    /// <summary>
    /// When this refuses, AllowsYarnTrade has already shown the toast.
    /// </summary>
    protected override bool MayBuy() => tutorialManager.AllowsYarnTrade(Toaster);

    /// <summary>
    /// Adds exactly one yarn, which matches the fixed count on the card.
    /// </summary>
    protected override void OnPaymentSuccess() => wallet.BalanceOf(given).AddValue(1);
}
