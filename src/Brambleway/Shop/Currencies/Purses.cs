/*
 * Pairs each currency's balance type with its icon and its title. The public methods differ in
 * nothing else and all go through Build, which makes a new purse on each call, so windows don't
 * share one.
 */
using Art;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Builds the purses that windows show. Each follows its balance through a <see cref="StatusBarView{T}"/>.</summary>
public static class Purses
{
    public static Purse Coin(string name) => Build<CoinPersistence>(name, Currency.Coin, Language.Id.Coins);

    public static Purse Clover(string name) => Build<CloverPersistence>(name, Currency.Clover, Language.Id.Clovers);

    public static Purse BestFriendCoupon(string name) => Build<BestFriendCouponPersistence>(name, Currency.Coupon, Language.Id.BestFriendCoupon);

    public static Purse ChristmasCandy(string name) => Build<ChristmasCandyPersistence>(name, Currency.Candy, Language.Id.ChristmasCandy);

    public static Purse RecycleCoin(string name) => Build<RecycleCoinPersistence>(name, Currency.RecycleCoin, Language.Id.RecycleCoin);

    public static Purse FurBall(string name) => Build<FurBallPersistence>(name, Currency.FurBall, Language.Id.FurBall);

    public static Purse GoldYarn(string name) => Build<GoldYarnPersistence>(name, Currency.GoldYarn, Language.Id.GoldYarn);

    public static Purse SilverYarn(string name) => Build<SilverYarnPersistence>(name, Currency.SilverYarn, Language.Id.SilverYarn);

    public static Purse BronzeYarn(string name) => Build<BronzeYarnPersistence>(name, Currency.BronzeYarn, Language.Id.BronzeYarn);

    /// <summary>
    /// The type argument alone decides which balance is followed. Nothing ties icon and title to
    /// it, so a wrong pair would compile and show one currency's amount beside another's picture.
    /// The title is turned into text once, when the purse is built.
    /// </summary>
    private static Purse Build<T>(string name, Action<Pen> icon, Language.Id title)
        where T : IntPersistence => new(name, icon, 0) { Components = [new StatusBarView<T>(), new HoverName(title.Text())] };
}
