using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>Leads from the park to the combo's card, until the combo or the ad skips are bought.</summary>
public sealed class ComboPackagePromotionButton : SideButton
{
    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly StoreGoods goods = null!;

    protected override bool LeavesForMenu => true;

    public static IconButton Build() => IconButton.Small(
        nameof(ComboPackagePromotionButton), Icons.Offer, Language.Id.ComboOffer, new ComboPackagePromotionButton());

    public override void UpdateView()
    {
        if (goods.IsOwn(IAP.Id.SkipAdsDaily) || goods.IsOwn(IAP.Id.Combo))
            Object.Active = false;
    }

    protected override void Open() => shop.Open(ShopTab.Id.Offer, Shop.DeepLink.Combo);
}
