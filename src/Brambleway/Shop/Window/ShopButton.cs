using Art;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>Opens the shop; during a tutorial only when its step asks for that, and on the tab that the step needs.</summary>
public sealed class ShopButton() : HudPiece(shownX: 464, hiddenX: 670)
{
    private const float Height = 430;

    /// <summary>The button stays while the player decorates, above the inventory.</summary>
    private const float HeightInEditor = 850;

    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    public bool IsLock { get; set; }

    public static RoundButton Build(Shop shop) => new(nameof(ShopButton), Icons.Shop, Tone.Sun, size: 156)
    {
        Pin = new(.5f, 0, 0, Height),
        Caption = Language.Id.Shop.Text(),
        Components = [new ShopButton(), shop.Dot],
    };

    public void Open()
    {
        var step = tutorialManager.CurrentTutorial;
        if (IsLock || DestinationAt(step) is not var (tab, target))
            return;
        shop.Open(tab, target);
        if (step != Step.None)
            tutorialManager.StepNext();
    }

    /// <summary>Something else takes the screen: a quiet moment to write the item files.</summary>
    public override void Hide()
    {
        base.Hide();
        if (tutorialManager.IsInTutorialProgress() || subScene.Current == SubScene.Scene.BaseEditor)
            return;
        for (var i = 0; i < stores.Count; i++)
            stores.Save(i);
    }

    protected override bool? IsShownAfter(object happened) => happened switch
    {
        Step.ClickShopButton => true,
        BaseEditor.TransitSubject.Event => null,
        _ => base.IsShownAfter(happened),
    };

    protected override void Created()
    {
        base.Created();
        var button = (Touchable)Object;
        button.Clicked = Open;
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => button.AnchoredYTo(HeightInEditor, .2f).InRealTime()));
        Own(worldTransitSubject.Stream.Subscribe(_ => button.AnchoredYTo(Height, .2f).InRealTime()));
    }

    private static (ShopTab.Id Tab, Shop.DeepLink? Target)? DestinationAt(Step step) => step switch
    {
        Step.None => (ShopTab.Id.Today, null),
        Step.ClickShopButton or Step.ClickShopButtonForInstall => (ShopTab.Id.Furniture, null),
        Step.ClickShopButtonForChristmas => (ShopTab.Id.Returns, Shop.DeepLink.ChristmasBox),
        Step.ClickShopButtonForBestFriendCoupon => (ShopTab.Id.Returns, null),
        _ => null,
    };
}
