using Art;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Opens the shop at one of its sections, unless a tutorial runs.</summary>
public sealed class ShopShortcutButton(ShopTab.Id tab, Shop.DeepLink target) : Component
{
    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public static RoundButton Deco() => new("DecoButton", Icons.Flower, Tone.Sand)
    {
        Caption = Language.Id.ShopBuffs.Text(),
        Components = [new ShopShortcutButton(ShopTab.Id.Buff, Shop.DeepLink.Deco)],
    };

    public static RoundButton FlavorAndTopping() => new("FlavorAndToppingButton", Icons.IceCream, Tone.Sand)
    {
        Caption = Language.Id.ShopIceCream.Text(),
        Components = [new ShopShortcutButton(ShopTab.Id.IceCream, Shop.DeepLink.Flavor)],
    };

    public static RoundButton Skin() => new("IceCreamStandSkinButton", Icons.Shop, Tone.Sand)
    {
        Caption = Language.Id.StandSkin.Text(),
        Components = [new ShopShortcutButton(ShopTab.Id.IceCream, Shop.DeepLink.Skin)],
    };

    protected override void Created() => ((Touchable)Object).Clicked = OnClick;

    private void OnClick()
    {
        if (!tutorialManager.IsInTutorialProgress())
            shop.Open(tab, target);
    }
}
