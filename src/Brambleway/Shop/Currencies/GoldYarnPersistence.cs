using Vesk.Persistence;

namespace Brambleway;

public sealed class GoldYarnPersistence(GoldYarnPersistence.Settings settings) : IntPersistence("GoldYarnBalance", settings.DefaultValue)
{
    public sealed record Settings(int DefaultValue = 0);
}
