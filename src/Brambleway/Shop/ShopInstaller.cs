/*
 * Connects the shop in two steps. The static Install registers the shared services, the settings
 * objects and ShopTabs with the container. An instance then receives the ShopTabs, builds the shop
 * from them, and offers its button, tray button and window as elements.
 */
using Engine;

namespace Brambleway;

/// <summary>The shop window with its rows, offers and store products.</summary>
public sealed class ShopInstaller(ShopTabs tabs) : PlayInstaller
{
    /// <summary>
    /// Docked and Windows both use this one instance, so the button is built for the same shop that
    /// is placed as a window.
    /// </summary>
    private readonly Shop shop = new(tabs.Build());

    public override IEnumerable<Element> Docked => [ShopButton.Build(shop)];

    public override IEnumerable<IconButton> Tray => [ComboPackagePromotionButton.Build()];

    public override IEnumerable<Element> Windows => [Place(shop)];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Single<Wallet>()
        .Single<Membership.Persistence>()
        .Single<Membership>()
        .Single<CostumeMembership.Persistence>()
        .Single<CostumeMembership>()
        .Single<ComboPersistence>()
        .Single<IAPOfflinePartTimerPersistence>()
        .Instance(new OfflinePartTimer.Settings())
        .Single<OfflinePartTimer.LevelPersistence>()
        .Single<OfflinePartTimer>()
        .Instance(new ShopFurnitureSpecialDeal.Settings())
        .Single<SpecialDealDraw>()
        .Single<StoreGoods>()
        .Single<ShopTabs>();
}
