using Engine;

namespace Brambleway;

/// <summary>Binds each stand-in under its interface for the game, and under its class for tests.</summary>
public static class PlatformInstaller
{
    public static void Install(Container container, string dataFolder)
    {
        // The key has to match the name in the Inject attributes of the constructors that take the
        // folder.
        container.Instance(dataFolder, "DataFolder").Single<PlatformScreens>().Single<AdSpots>();
        container.Single<EventFile>().Single<Screenshots>().Single<PocketMoney>();
        container.Bind<IAdNetwork, LocalAdNetwork>();
        container.Bind<IAppOpenNetwork, LocalAppOpenNetwork>();
        container.Bind<IStore, LocalStore>();
        container.Bind<ICloudServices, LocalCloudServices>();
        container.Bind<IRemoteValues, LocalRemoteValues>();
        container.Bind<IAnalyticsService, LocalAnalytics>();
        container.Bind<ISocialEvents, LocalSocialEvents>();
        container.Bind<IConsentService, LocalConsent>();
        container.Bind<IGameServices, LocalGameServices>();
        container.Bind<ISavedGames, LocalSavedGames>();
        container.Bind<ILinks, LocalLinks>();
        container.Bind<INotifications, LocalNotifications>();
    }

    /// <summary>
    /// The constraints let the compiler reject a class that is no StandIn or lacks the interface.
    /// </summary>
    private static void Bind<TService, TStandIn>(this Container container)
        where TService : class
        where TStandIn : StandIn, TService => container.Single<TStandIn>().Single<TService>(() => container.Get<TStandIn>());
}
