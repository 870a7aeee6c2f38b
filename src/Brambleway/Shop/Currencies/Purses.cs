using Art;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Builds the purses that windows show. Each follows its balance through a <see cref="StatusBarView{T}"/>.</summary>
public static class Purses
{
    public static Purse Coin(string name) => Build<CoinPersistence>(name, Currency.Coin);

    public static Purse Clover(string name) => Build<CloverPersistence>(name, Currency.Clover);

    public static Purse BestFriendCoupon(string name) => Build<BestFriendCouponPersistence>(name, Currency.Coupon);

    public static Purse ChristmasCandy(string name) => Build<ChristmasCandyPersistence>(name, Currency.Candy);

    public static Purse RecycleCoin(string name) => Build<RecycleCoinPersistence>(name, Currency.RecycleCoin);

    public static Purse FurBall(string name) => Build<FurBallPersistence>(name, Currency.FurBall);

    public static Purse GoldYarn(string name) => Build<GoldYarnPersistence>(name, Currency.GoldYarn);

    public static Purse SilverYarn(string name) => Build<SilverYarnPersistence>(name, Currency.SilverYarn);

    public static Purse BronzeYarn(string name) => Build<BronzeYarnPersistence>(name, Currency.BronzeYarn);

    private static Purse Build<T>(string name, Action<Pen> icon)
        where T : IntPersistence => new(name, icon, 0) { Components = [new StatusBarView<T>()] };
}
