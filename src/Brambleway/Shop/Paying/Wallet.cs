using Art;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>The balance behind each way to pay.</summary>
public sealed class Wallet(
    CoinPersistence coins,
    CloverPersistence clovers,
    RecycleCoinPersistence recycleCoins,
    ChristmasCandyPersistence candies,
    BestFriendCouponPersistence coupons,
    BronzeYarnPersistence bronzeYarn,
    SilverYarnPersistence silverYarn,
    GoldYarnPersistence goldYarn)
{
    public static bool IsCurrency(PaymentMethod method) => method is not (PaymentMethod.Ads or PaymentMethod.IAP);

    public static Action<Pen> SignOf(PaymentMethod method) => method switch
    {
        PaymentMethod.Coin => Currency.Coin,
        PaymentMethod.Clover => Currency.Clover,
        PaymentMethod.RecycleCoin => Currency.RecycleCoin,
        PaymentMethod.ChristmasCandy => Currency.Candy,
        PaymentMethod.BestFriendCoupon => Currency.Coupon,
        PaymentMethod.BronzeYarn => Currency.BronzeYarn,
        PaymentMethod.SilverYarn => Currency.SilverYarn,
        PaymentMethod.GoldYarn => Currency.GoldYarn,
        PaymentMethod.Ads => Icons.Ad,
        _ => Icons.Offer,
    };

    /// <summary>The toast for a balance that is too low.</summary>
    public static Language.Id ShortfallOf(PaymentMethod method) => method switch
    {
        PaymentMethod.Clover => Language.Id.NotEnoughClover,
        PaymentMethod.RecycleCoin => Language.Id.NotEnoughRecycleCoin,
        PaymentMethod.ChristmasCandy => Language.Id.NotEnoughChristmasCandy,
        PaymentMethod.BestFriendCoupon => Language.Id.NotEnoughBestFriendCoupon,
        PaymentMethod.BronzeYarn => Language.Id.NotEnoughBronzeYarn,
        PaymentMethod.SilverYarn => Language.Id.NotEnoughSilverYarn,
        PaymentMethod.GoldYarn => Language.Id.NotEnoughGoldYarn,
        _ => Language.Id.NotEnoughCoin,
    };

    public IntPersistence BalanceOf(PaymentMethod method) => method switch
    {
        PaymentMethod.Coin => coins,
        PaymentMethod.Clover => clovers,
        PaymentMethod.RecycleCoin => recycleCoins,
        PaymentMethod.ChristmasCandy => candies,
        PaymentMethod.BestFriendCoupon => coupons,
        PaymentMethod.BronzeYarn => bronzeYarn,
        PaymentMethod.SilverYarn => silverYarn,
        PaymentMethod.GoldYarn => goldYarn,
        _ => throw new ArgumentOutOfRangeException(nameof(method), method, "Not a currency."),
    };
}
