/*
 * Three factories pair a look with a tab and a deep link and pass them to the private Build, which
 * stores the destination in a component on the button. Created then makes a click open the shop
 * there.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Opens the shop at one of its sections, unless a tutorial runs.</summary>
public sealed class ShopShortcutButton(ShopTab.Id tab, Shop.DeepLink target) : Component
{
    [Inject] private readonly Shop shop = null!;

    public static RoundButton Deco() => Build("DecoButton", Icons.Flower, Language.Id.ShopBuffs, ShopTab.Id.Buff, Shop.DeepLink.Deco);

    public static RoundButton FlavorAndTopping() =>
        Build("FlavorAndToppingButton", Icons.IceCream, Language.Id.ShopIceCream, ShopTab.Id.IceCream, Shop.DeepLink.Flavor);

    /// <summary>
    /// Shares its tab with FlavorAndTopping, so only the deep link leads the shop to a different
    /// place.
    /// </summary>
    public static RoundButton Skin() =>
        Build("IceCreamStandSkinButton", Icons.Shop, Language.Id.StandSkin, ShopTab.Id.IceCream, Shop.DeepLink.Skin);

    protected override void Created() => ((Touchable)Object).Clicked = () => shop.Open(tab, target);

    private static RoundButton Build(string name, Action<Pen> icon, Language.Id words, ShopTab.Id tab, Shop.DeepLink target) =>
        new(name, icon, Tone.Sand, size: 132)
        {
            Caption = words.Text(),
            IsOnPaper = true,
            Components = [new ShopShortcutButton(tab, target), new IgnoredInTutorials()],
        };
}
