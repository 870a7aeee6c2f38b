using Engine;

namespace Brambleway;

/// <summary>The random boxes with their pop-ups and dialogs, the catalog and recycling.</summary>
public sealed class BoxesInstaller : PlayInstaller
{
    private readonly BramblewayNotificationDot catalogDot = new();

    /// <summary>The boxes' rules, outside the shop so that they also work while it is closed.</summary>
    public override IEnumerable<SceneObject> World =>
    [
        Rules(new FurnitureBox()),
        Rules(new SpecialBox()),
        Rules(new ChristmasBox()),
        Rules(new ShopRandomBox()),
        Rules(new ShopCloverBox()),
        Rules(new CostumeShopRandomBox()),
    ];

    public override IEnumerable<RoundButton> Menu => [CatalogButton.Build(catalogDot)];

    public override IEnumerable<Element> Windows => [Place(new Catalog(catalogDot))];

    public override IEnumerable<Element> Dialogs =>
    [
        Place(new FurnitureBoxPopUp()),
        Place(new PetBoxPopUp()),
        Place(new BoxItemListDialog()),
        Place(new SlotRewardAdsDialog()),
        Place(new RecycleDialog()),
    ];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Instance(new FurnitureBox.Settings())
        .Instance(new GiftBox.Settings())
        .Instance(new PicnicBox.Settings())
        .Instance(new CostumeBox.Settings())
        .Instance(new Recycle.Settings())
        .Single<FurnitureBox.RestPurchasablePersistence>();

    public override void Bind(PlayBindings play) => play
        .Single<RandomBoxes>()
        .Single<SlotRewardTable>()
        .Single<Recycle>();

    /// <summary>Uses another object name: the box's own is taken by its card in the shop.</summary>
    private SceneObject Rules(Component box)
    {
        var place = Stand(box);
        place.Name += "Rules";
        return place;
    }
}
