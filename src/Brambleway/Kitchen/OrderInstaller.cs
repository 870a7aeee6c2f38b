using Engine;

namespace Brambleway;

/// <summary>The first and the last station of the kitchen: the order, its rating and its payment.</summary>
public sealed class OrderInstaller : PlayInstaller
{
    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container
        .Single<TipJar.TipCoinPersistence>();

    public override void Bind(PlayBindings play) => OrderDeclarations.Bind(play)
        .Single<TipJar>()
        .Single<TipJar.TakeCoinOutSubject>();
}
