using Engine;
using Vesk.Engage;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>What currently takes the screen from the park. Each <see cref="HudPiece"/> decides by it whether it is shown.</summary>
public sealed class HudState : Component
{
    [Inject] private readonly GameStarter gameStarter = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly ScreenCapture photoMode = null!;
    [Inject] private readonly DropDownMenu menu = null!;
    [Inject] private readonly IGuest.TakingOrderSubject takingOrderSubject = null!;
    [Inject] private readonly IGuest.PromoteSubject promoteSubject = null!;
    [Inject] private readonly IGuest.HookSubject hookSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    private bool isOrderTaken;
    private IGuest? flyerReader;

    /// <summary>From the order until the return from the kitchen.</summary>
    public bool IsOrderInProgress => isOrderTaken || subScene.Current == SubScene.Scene.Kitchen;

    /// <summary>Whether a guest reads a flyer.</summary>
    public bool IsFlyerInProgress => flyerReader != null;

    public bool IsWildAnimalReadingFlyer => flyerReader is Wildlife;

    public bool IsInEditor => subScene.Current == SubScene.Scene.BaseEditor;

    public bool IsWindowOpen => overlays.IsWindowOpen;

    public bool IsShopOpen => overlays.Showing.Any(static overlay => overlay is Shop or CostumeShop);

    public bool IsPhotoMode => photoMode.IsShowing;

    public bool IsMenuOpen => !menu.IsClose;

    /// <summary>Whether play has begun, and the first tutorial is over or has come to this step of it.</summary>
    public bool HasReached(TutorialManager.Tutorial step) =>
        gameStarter.IsTransitEnd && (!tutorialManager.IsInTutorialProgress() || tutorialManager.CurrentTutorial >= step);

    protected override void Created()
    {
        Own(takingOrderSubject.Stream.Subscribe(_ => isOrderTaken = true));
        Own(promoteSubject.Stream.Subscribe(promotion => flyerReader = promotion.Guest));
        Own(hookSubject.Stream.Where(hook => hook.Guest == flyerReader).Subscribe(_ => flyerReader = null));
        Own(worldTransitSubject.Stream.Subscribe(_ => (isOrderTaken, flyerReader) = (false, null)));
    }
}
