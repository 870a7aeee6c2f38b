using Vesk.Persistence;

namespace Brambleway;

public sealed class SilverYarnPersistence(SilverYarnPersistence.Settings settings) : IntPersistence("SilverYarnBalance", settings.DefaultValue)
{
    public sealed record Settings(int DefaultValue = 0);
}
