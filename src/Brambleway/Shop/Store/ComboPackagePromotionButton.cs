using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>Leads from the park to the combo's card, until the combo or the ad skips are bought.</summary>
public sealed class ComboPackagePromotionButton : HudPiece
{
    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly StoreGoods goods = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    private readonly BehindMenu behindMenu = new();

    public bool IsLock { get; set; }

    public static IconButton Build() => IconButton.Small(
        nameof(ComboPackagePromotionButton), Icons.Offer, Language.Id.ComboOffer, new ComboPackagePromotionButton());

    public void OnClick()
    {
        if (!IsLock && !tutorialManager.IsInTutorialProgress())
            shop.Open(ShopTab.Id.Offer, Shop.DeepLink.Combo);
    }

    public override void Show(Action? whenThere)
    {
        UpdateView();
        if (IsEnabled)
            base.Show(whenThere);
    }

    public override void UpdateView()
    {
        if (goods.IsOwn(IAP.Id.SkipAdsDaily) || goods.IsOwn(IAP.Id.Combo))
            Object.Active = false;
    }

    protected override bool? IsShownAfter(object happened) => behindMenu.IsShownAfter(happened, happened switch
    {
        World.TransitSubject.Event or Overlay.HideSubject.Event { Obj: Shop or CostumeShop }
            when tutorialManager.IsInTutorialProgress() => null,
        _ => base.IsShownAfter(happened),
    });

    protected override void Created()
    {
        base.Created();
        ((Touchable)Object).Clicked = OnClick;
    }
}
