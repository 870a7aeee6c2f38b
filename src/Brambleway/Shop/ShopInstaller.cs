using Engine;

namespace Brambleway;

/// <summary>The shop with its rows and boxes, the catalog and recycling.</summary>
public sealed class ShopInstaller : PlayInstaller
{
    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container
        .Single<IAPOfflinePartTimerPersistence>();
}
