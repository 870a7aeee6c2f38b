using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Sells an amount of a currency. The size, from 0 to 4, chooses the picture.</summary>
public sealed class ShopCurrencyPack(PaymentMethod currency, int amount, int size, Payment payment, int price = 0)
    : ShopRow($"{currency}{amount}Pack", payment, CardFor(currency, size))
{
    /// <summary>How far a sticker reaches above its card.</summary>
    private const float StickerHeight = 26;

    /// <summary>
    /// The room for each heap, from a handful to a chest with more beside it: so many times wider than high that none looks like more
    /// than the next.
    /// </summary>
    private static readonly float[] Breadths = [1.2f, 1.35f, 1.45f, 1.25f, 1.5f];

    [Inject] private readonly Wallet wallet = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public override int Price => price;

    /// <summary>The five store packs from the given one on: three small cards over two large ones, or beside them on a wide page.</summary>
    public static ShopSection Section(Language.Id title, IAP.Id smallest)
    {
        var cards = Enumerable.Range(0, 5).Select(size => InStore(smallest + size, size).Card).ToArray();
        cards[3].SetMarks(Sticker(Language.Id.MostPopular));
        cards[4].SetMarks(Sticker(Language.Id.BestOffer));
        var packs = new Spread((Spread.Side.Left, ShopSection.Grid(3, cards[..3])), (Spread.Side.Right, ShopSection.Grid(2, cards[3..])))
        {
            Gap = ShopSection.CardGap + StickerHeight,
            ColumnGap = ShopSection.CardGap,
            LeftShare = .6f,
            Grow = 1,
        };
        return new($"{title}Packs", title.Text(), Theme.Normal, packs);
    }

    protected override void Created()
    {
        base.Created();
        Card.SetPicture(PictureOf(currency, size));
        var hue = currency switch
        {
            PaymentMethod.Clover => Tone.Sun,
            PaymentMethod.Coin => Tone.Mint,
            PaymentMethod.ChristmasCandy => Tone.Sky,
            _ => Tone.Lilac,
        };
        var ground = hue.Light(.78f);
        Card.Ground = ground;
        Card.Scenery = ItemMarks.GardenIn(ground);
    }

    /// <summary>Static, since the cache keeps the drawing.</summary>
    private static Drawing PictureOf(PaymentMethod currency, int size) =>
        new($"Pack {currency} {size}", Icon.Paint(pen => Heaps.Draw(pen, Wallet.SignOf(currency), size), BreadthOf(currency, size)))
        {
            Inset = HasSticker(currency, size) ? new Insets(8, 8, 8, StickerHeight) : 8,
        };

    private static ResponsiveCard CardFor(PaymentMethod currency, int size) =>
        new ResponsiveCard(HasSticker(currency, size) ? CardStyles.LargeCurrencyPack : CardStyles.CurrencyPack) { PictureShare = .6f };

    private static bool HasSticker(PaymentMethod currency, int size) => size >= 3 && currency != PaymentMethod.Coin;

    /// <summary>The packs of coins stand in one row, in which the chest has to look the richest.</summary>
    private static float BreadthOf(PaymentMethod currency, int size) => currency == PaymentMethod.Coin ? Breadths[^1] : Breadths[size];

    protected override void Describe()
    {
        var words = currency switch
        {
            PaymentMethod.Coin => Language.Id.PackOfCoins,
            PaymentMethod.BestFriendCoupon => Language.Id.PackOfCoupons,
            _ => Language.Id.PackOfOthers,
        };
        Card.Title = Language.Compose(words, amount, Language.GetTranslated(Wallet.NameOf(currency)));
    }

    protected override bool MayBuy() => currency != PaymentMethod.BronzeYarn || tutorialManager.AllowsYarnTrade(Toaster);

    protected override void OnPaymentSuccess() => wallet.BalanceOf(currency).AddValue(amount);

    private static ShopCurrencyPack InStore(IAP.Id product, int size)
    {
        var (currency, amount) = StoreGoods.PackOf(product);
        return new(currency, amount, size, Payment.InStore(product));
    }

    private static Ribbon Sticker(Language.Id words) => new(words.Text(), Theme.News, FontSize.Small - 2) { Pin = new(.5f, 1, 0, StickerHeight) };
}
