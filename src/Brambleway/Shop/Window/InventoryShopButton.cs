using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Leads from a tab of the inventory to the same kind of goods in the shop.</summary>
public sealed class InventoryShopButton(Shop.DeepLink target) : Component
{
    /// <summary>From the upper edge of the cards.</summary>
    private const float Above = 236;

    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly TutorialRules tutorialRules = null!;

    /// <summary>It stands above the titles of the inventory's tabs, so that it is there on every page.</summary>
    public static Button Build(Shop.DeepLink target) => new($"{target}ShopButton", Language.Id.ShopBuyMore.Text(), Theme.Go, Icons.Plus)
    {
        Pin = new(0, 1, Gaps.M, Above),
        TextSize = FontSize.Small,
        Components = [new InventoryShopButton(target), new HiddenBehindDialogs()],
    };

    protected override void Created() => ((Touchable)Object).Clicked = Open;

    private void Open()
    {
        if (!tutorialRules.Refuse(TutorialRules.Deed.OpenShopFromInventory))
            shop.Open(ShopTab.Id.Furniture, target);
    }
}
