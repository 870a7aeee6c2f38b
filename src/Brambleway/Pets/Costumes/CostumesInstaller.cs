/*
 * Connects the costume shop, the closet and the album to the game. Install registers the
 * application-wide services, the properties build the buttons, windows and dialogs, and Bind
 * publishes parts of the three windows, which the container must be able to supply by then.
 */
using Engine;

namespace Brambleway;

/// <summary>Costumes, the costume shop, the closet and the album.</summary>
public sealed class CostumesInstaller : PlayInstaller
{
    /// <summary>
    /// Held here because the docked button and the named binding must share one instance.
    /// </summary>
    private readonly BramblewayNotificationDot shopDot = new();
    /// <summary>
    /// Shared by the menu button and the album window.
    /// </summary>
    private readonly BramblewayNotificationDot albumDot = new();

    public override IEnumerable<Element> Docked => [CostumeShopButton.Build(shopDot)];

    public override IEnumerable<RoundButton> Menu => [ClosetButton.Build(), AlbumButton.Build(albumDot)];

    /// <summary>
    /// Each read builds new windows.
    /// </summary>
    public override IEnumerable<Element> Windows => [Place(new CostumeShop()), Place(new Closet()), Place(new Album(albumDot))];

    public override IEnumerable<Element> Dialogs =>
        [Place(new MakeYarnResultPopUp()), Place(new BreedInfoPopUp()), Place(new CostumeInfoPopUp())];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Single<Costume>()
        .Single<Costume.Persistence>()
        .Single<CostumeScriptableDictionary>()
        .Instance(new CostumeShopMakeYarn.Settings());

    public override void Bind(PlayBindings play) => play
        .Instance(shopDot, "CostumeShopButtonDot")
        .Instance(play.Container.Get<CostumeShop>().MakeYarn)
        .Instance(play.Container.Get<Closet>().Navigation)
        .Instance(play.Container.Get<Album>().Profile);
}
