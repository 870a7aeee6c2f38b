using Engine;

namespace Brambleway;

/// <summary>Binds what the player owns of the café: the skins of its stand, its decorations and its name.</summary>
public static class StandInstaller
{
    public static void Install(Container container) => container
        .Single<DecoScriptableDictionary>()
        .Single<Deco.Persistence>()
        .Single<Deco>()
        .Single<IceCreamStandSkinScriptableDictionary>()
        .Single<IceCreamStand.SkinPersistence>()
        .Single<Cafe.NamePersistence>();
}
