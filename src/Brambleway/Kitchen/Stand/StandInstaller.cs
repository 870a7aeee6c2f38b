using Engine;

namespace Brambleway;

/// <summary>The café as the park sees it: the stand, its decorations and its name.</summary>
public sealed class StandInstaller : PlayInstaller
{
    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Single<DecoScriptableDictionary>()
        .Single<Deco.Persistence>()
        .Single<Deco>()
        .Single<IceCreamStandSkinScriptableDictionary>()
        .Single<IceCreamStand.SkinPersistence>()
        .Single<Cafe.NamePersistence>();
}
