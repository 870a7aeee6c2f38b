using Vesk.Persistence;

namespace Brambleway;

public sealed class FurBallPersistence(FurBallPersistence.Settings settings)
    : IntPersistence("FurBallBalance", settings.DefaultValue, max: settings.Max)
{
    /// <summary>Animals lose no fur while the player has more than this.</summary>
    public int MakeMax => settings.MakeMax;

    /// <summary>The basket in the costume shop holds forty.</summary>
    public sealed record Settings(int DefaultValue = 0, int MakeMax = 30, int Max = 40);
}
