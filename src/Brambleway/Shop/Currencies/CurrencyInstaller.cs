/*
 * Registers the balance types and one settings object with the container, from which injected
 * fields such as those of the charges are filled. A new currency needs a line in this chain too.
 */
using Engine;

namespace Brambleway;

/// <summary>Binds what the player pays with.</summary>
public static class CurrencyInstaller
{
    public static void Install(Container container) => container
        .Single<FlyerPersistence>()
        .Single<CoinPersistence>()
        .Single<ChristmasCandyPersistence>()
        .Single<BestFriendCouponPersistence>()
        .Single<RecycleCoinPersistence>()
        .Single<CloverPersistence>()
        .Single<FurBallPersistence>()
        .Single<GoldYarnPersistence>()
        .Single<SilverYarnPersistence>()
        .Single<BronzeYarnPersistence>()
        .Instance(new Balance.Settings());
}
