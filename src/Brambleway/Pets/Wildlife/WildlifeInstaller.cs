using Engine;

namespace Brambleway;

/// <summary>The places outside the park and the animals that visit them.</summary>
public sealed class WildlifeInstaller : PlayInstaller
{
    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container
        .Single<WildlifeArea>()
        .Single<WildlifeArea.Persistence>();

    public override void Bind(PlayBindings play) => play
        .Single<WildlifeList>()
        .Single<Wildlife.StatusChangeSubject>()
        .Single<Wildlife.FriendShipChangeSubject>()
        .Single<Wildlife.TakingOrderSubject>()
        .Single<Wildlife.PromoteSubject>()
        .Single<Wildlife.HookSubject>();
}
