using Art;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>Leads from a tab of the inventory to the same kind of goods in the shop.</summary>
public sealed class InventoryShopButton(Shop.DeepLink target) : Component
{
    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Toaster toaster = null!;

    /// <summary>It stands above the titles of the inventory's tabs.</summary>
    public static Button Build(Shop.DeepLink target) => new($"{target}ShopButton", Language.Id.ShopBuyMore.Text(), Theme.Go, Icons.Plus)
    {
        Pin = new(0, 1, Gaps.M, 252),
        TextSize = FontSize.Body,
        Components = [new InventoryShopButton(target)],
    };

    protected override void Created() => ((Touchable)Object).Clicked = Open;

    private void Open()
    {
        if (tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
            toaster.ToastPositive(Language.Id.BossNotNow.Text());
        else
            shop.Open(ShopTab.Id.Furniture, target);
    }
}
