using Engine;

namespace Brambleway;

/// <summary>Costumes, the costume shop, the closet and the album.</summary>
public sealed class CostumesInstaller : PlayInstaller
{
    private readonly BramblewayNotificationDot shopDot = new();

    public override IEnumerable<Element> Hud => [CostumeShopButton.Build(shopDot)];

    public override IEnumerable<Element> Windows => [Place(new CostumeShop())];

    public override IEnumerable<Element> Dialogs => [Place(new MakeYarnResultPopUp())];

    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container
        .Single<Costume>()
        .Single<Costume.Persistence>()
        .Single<CostumeScriptableDictionary>()
        .Instance(new CostumeShopMakeYarn.Settings())
        .Single<CostumeShop.OpenSubject>()
        .Single<CostumeShop.CloseSubject>()
        .Single<CostumeShopSpecialDeal.PurchaseCompleteSubject>();

    public override void Bind(PlayBindings play) => play
        .Found<CostumeShopButton>()
        .Found<BramblewayNotificationDot>(nameof(CostumeShopButton), "CostumeShopButtonDot");
}
