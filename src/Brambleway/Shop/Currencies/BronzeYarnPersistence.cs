using Vesk.Persistence;

namespace Brambleway;

public sealed class BronzeYarnPersistence(BronzeYarnPersistence.Settings settings) : IntPersistence("BronzeYarnBalance", settings.DefaultValue)
{
    public sealed record Settings(int DefaultValue = 0);
}
