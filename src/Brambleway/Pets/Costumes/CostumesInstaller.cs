using Engine;

namespace Brambleway;

/// <summary>Costumes, the costume shop, the closet and the album.</summary>
public sealed class CostumesInstaller : PlayInstaller
{
    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container
        .Single<Costume>()
        .Single<Costume.Persistence>()
        .Single<CostumeScriptableDictionary>();
}
