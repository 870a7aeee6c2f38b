using Vesk.Persistence;

namespace Brambleway;

public sealed class CloverPersistence(CloverPersistence.Settings settings) : IntPersistence("CloverBalance", settings.DefaultValue)
{
    public sealed record Settings(int DefaultValue = 0);
}
