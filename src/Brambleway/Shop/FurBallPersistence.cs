using Vesk.Persistence;

namespace Brambleway;

public sealed class FurBallPersistence() : IntPersistence("FurBallBalance", max: 999)
{
    /// <summary>Animals lose no fur while the player has more than this.</summary>
    public const int MakeMax = 200;
}
