using Art;
using Engine;
using Vesk.Persistence;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>The currencies: their signs and words, and how much the player has.</summary>
public sealed class Wallet
{
    private static readonly Dictionary<PaymentMethod, Row> Rows = new()
    {
        [PaymentMethod.Coin] = new(Currency.Coin, Word.Coins, Word.NotEnoughCoin, my => my.coins),
        [PaymentMethod.Clover] = new(Currency.Clover, Word.Clovers, Word.NotEnoughClover, my => my.clovers),
        [PaymentMethod.RecycleCoin] = new(Currency.RecycleCoin, Word.RecycleCoin, Word.NotEnoughRecycleCoin, my => my.recycleCoins),
        [PaymentMethod.ChristmasCandy] = new(Currency.Candy, Word.ChristmasCandy, Word.NotEnoughChristmasCandy, my => my.candies),
        [PaymentMethod.BestFriendCoupon] = new(Currency.Coupon, Word.BestFriendCoupon, Word.NotEnoughBestFriendCoupon, my => my.coupons),
        [PaymentMethod.BronzeYarn] = new(Currency.BronzeYarn, Word.BronzeYarn, Word.NotEnoughBronzeYarn, my => my.bronzeYarn),
        [PaymentMethod.SilverYarn] = new(Currency.SilverYarn, Word.SilverYarn, Word.NotEnoughSilverYarn, my => my.silverYarn),
        [PaymentMethod.GoldYarn] = new(Currency.GoldYarn, Word.GoldYarn, Word.NotEnoughGoldYarn, my => my.goldYarn),
        [PaymentMethod.FurBall] = new(Currency.FurBall, Word.FurBall, Word.NotEnoughFurBalls, my => my.furBalls),
    };

    [Inject] private readonly CoinPersistence coins = null!;
    [Inject] private readonly CloverPersistence clovers = null!;
    [Inject] private readonly RecycleCoinPersistence recycleCoins = null!;
    [Inject] private readonly ChristmasCandyPersistence candies = null!;
    [Inject] private readonly BestFriendCouponPersistence coupons = null!;
    [Inject] private readonly BronzeYarnPersistence bronzeYarn = null!;
    [Inject] private readonly SilverYarnPersistence silverYarn = null!;
    [Inject] private readonly GoldYarnPersistence goldYarn = null!;
    [Inject] private readonly FurBallPersistence furBalls = null!;

    /// <summary>False for videos and the store.</summary>
    public static bool IsCurrency(PaymentMethod method) => Rows.ContainsKey(method);

    public static Action<Pen> SignOf(PaymentMethod method)
    {
        if (Rows.TryGetValue(method, out var row))
            return row.Sign;
        return method == PaymentMethod.Ads ? Icons.Ad : Icons.Offer;
    }

    public static Word NameOf(PaymentMethod currency) => Rows[currency].Name;

    /// <summary>The toast for a balance that is too low.</summary>
    public static Word ShortfallOf(PaymentMethod currency) => Rows[currency].Shortfall;

    public IntPersistence BalanceOf(PaymentMethod currency) => Rows[currency].Balance(this);

    private sealed record Row(Action<Pen> Sign, Word Name, Word Shortfall, Func<Wallet, IntPersistence> Balance);
}
