/*
 * Maps the current tutorial step to a tab and an optional target, and opens the shop there. The
 * click test and the opening ask the same switch, so a step without a destination blocks the
 * button and also makes a direct call to Open do nothing. Hiding the button is also the moment at
 * which the item stores are written, one by one.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>Opens the shop; during a tutorial only when its step asks for that, and on the tab that the step needs.</summary>
public sealed class ShopButton() : DockPiece(slot: 0)
{
    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly ItemStores stores = null!;

    protected override Step FirstStep => Step.ClickShopButton;

    protected override bool StaysInEditor => true;

    protected override Vector2? OverInventory => new(84, Dock.InventoryY - 10);

    public static IconButton Build(Shop shop) =>
        IconButton.Hero(nameof(ShopButton), Icons.Shop, Language.Id.Shop.Text(), new ShopButton(), shop.Dot);

    public void Open()
    {
        // The pattern doesn't match null, so nothing opens then. The lock is tested only for
        // clicks, not here.
        if (DestinationAt(tutorialManager.CurrentTutorial) is var (tab, target))
            shop.Open(tab, target);
    }

    /// <summary>Also saves the item files: a stutter is not noticed while another screen opens.</summary>
    public override void Hide()
    {
        base.Hide();
        if (tutorialManager.IsInTutorialProgress() || subScene.Current == SubScene.Scene.BaseEditor)
            return;
        for (var i = 0; i < stores.Count; i++)
            stores.Save(i);
    }

    protected override void Created()
    {
        base.Created();
        ((Touchable)Object).Clicked = Open;
        ((Touchable)Object).MayClick = () => !IsLock && DestinationAt(tutorialManager.CurrentTutorial) != null;
    }

    /// <summary>
    /// Null keeps the shop shut, also for a step that isn't listed; a null target only means that
    /// nothing is pointed at. ClickShopButtonForChristmas, for example, gives Returns with
    /// ChristmasBox.
    /// </summary>
    private static (ShopTab.Id Tab, Shop.DeepLink? Target)? DestinationAt(Step step) => step switch
    {
        Step.None => (ShopTab.Id.Today, null),
        Step.ClickShopButton or Step.ClickShopButtonForInstall => (ShopTab.Id.Furniture, null),
        Step.ClickShopButtonForChristmas => (ShopTab.Id.Returns, Shop.DeepLink.ChristmasBox),
        Step.ClickShopButtonForBestFriendCoupon => (ShopTab.Id.Returns, null),
        _ => null,
    };
}
