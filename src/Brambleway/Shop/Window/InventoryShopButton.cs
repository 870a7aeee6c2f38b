using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Leads from a tab of the inventory to the same kind of goods in the shop.</summary>
public sealed class InventoryShopButton(Shop.DeepLink target) : Component
{
    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly TutorialRules tutorialRules = null!;

    /// <summary>The last card of the inventory.</summary>
    public static Touchable Build(Shop.DeepLink target) => new($"{target}ShopButton")
    {
        Width = StockCard.UsualWidth,
        Height = StockCard.UsualHeight,
        Components = [new InventoryShopButton(target)],
        Children =
        [
            new Card
            {
                Tall = true,
                Wide = true,
                Children =
                [
                    new Well
                    {
                        Color = Theme.Go.Light(.75f),
                        Wide = true,
                        Height = StockCard.PictureHeight,
                        Children = [new Icon(Icons.Plus, 110) { Floats = true }],
                    },
                    new Label("Name", Language.Id.ShopBuyMore.Text(), FontSize.Small) { Wide = true, Height = 60, LineHeight = 1 },
                ],
            },
        ],
    };

    protected override void Created() => ((Touchable)Object).Clicked = Open;

    private void Open()
    {
        if (!tutorialRules.Refuse(TutorialRules.Deed.OpenShopFromInventory))
            shop.Open(ShopTab.Id.Furniture, target);
    }
}
