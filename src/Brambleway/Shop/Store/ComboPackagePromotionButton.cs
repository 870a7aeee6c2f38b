using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Leads from the park to the combo's card, until the shop withdraws it because the player owns a part of it.</summary>
public sealed class ComboPackagePromotionButton : SideButton
{
    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly StoreGoods goods = null!;

    protected override bool LeavesForMenu => IsMenuNear;

    public static IconButton Build() => IconButton.Small(
        nameof(ComboPackagePromotionButton), Icons.Offer, Language.Id.ComboOffer, new ComboPackagePromotionButton());

    public override void UpdateView()
    {
        if (goods.IsAnyComboPartOwned)
            Object.Active = false;
    }

    protected override void Open() => shop.Open(ShopTab.Id.Offer, Shop.DeepLink.Combo);
}
