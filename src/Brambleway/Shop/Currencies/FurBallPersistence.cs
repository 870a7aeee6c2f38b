using Vesk.Persistence;

namespace Brambleway;

/// <summary>The basket in the costume shop holds forty.</summary>
public sealed class FurBallPersistence() : IntPersistence("FurBallBalance", max: 40)
{
    /// <summary>Animals lose no fur while the player has more than this.</summary>
    public const int MakeMax = 30;
}
