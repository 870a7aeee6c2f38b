using Vesk.Persistence;

namespace Brambleway;

public sealed class FlyerPersistence() : IntPersistence("AvailableFlyer", max: 100)
{
    /// <summary>Coins buy flyers only while the player has fewer than this.</summary>
    public const int CoinPurchaseMax = 10;
}
