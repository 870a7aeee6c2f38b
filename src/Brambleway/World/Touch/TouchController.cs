using Engine;
using Vesk.Engage;
using Vesk.Event;
using Vesk.Touch;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>The one place that decides which gestures work: it alone locks them.</summary>
public sealed class TouchController : Component
{
    private const int MostInEditor = 1000;

    [Inject] private readonly TouchSelect touchSelect = null!;
    [Inject] private readonly TapToSelect ingameTapToSelect = null!;
    [Inject] private readonly PinchToZoom ingamePinchToZoom = null!;
    [Inject] private readonly DoubleTapToZoom ingameDoubleTapToZoom = null!;
    [Inject] private readonly SwipeToMove ingameSwipeToMove = null!;
    [Inject] private readonly TouchCursor touchCursor = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly Areas.MoveSubject areaMoveSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;
    [Inject] private readonly TutorialManager.DoneSubject tutorialDoneSubject = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly GameStarter.TransitEndSubject transitEndSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;
    [Inject] private readonly Wildlife.TakingOrderSubject wildlifeTakingOrderSubject = null!;
    [Inject] private readonly PetGameObject.TakingOrderSubject petTakingOrderSubject = null!;
    [Inject] private readonly Wildlife.PromoteSubject wildlifePromoteSubject = null!;
    [Inject] private readonly Wildlife.HookSubject wildlifeHookSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly StripLock stripLock = null!;
    [Inject] private readonly FurnitureTab furnitureTab = null!;
    [Inject] private readonly Overlay.ShowSubject overlayShowSubject = null!;
    [Inject] private readonly Overlay.HideSubject overlayHideSubject = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly ScreenCapture.ShowSubject photoShowSubject = null!;
    [Inject] private readonly ScreenCapture.HideSubject photoHideSubject = null!;

    /// <summary>The gestures that are enabled while nothing covers the game.</summary>
    private Gestures works = Gestures.Cursor;

    private Gestures untilFingerUp;
    private Gestures forAMoment;
    private Gestures duringPhotos;

    /// <summary>Covered by the opening sequence, and later by overlays.</summary>
    private bool isCovered = true;

    private bool isInEditor;

    [Flags]
    private enum Gestures
    {
        None = 0,
        Select = 1,
        Pinch = 2,
        DoubleTap = 4,
        Swipe = 8,
        Cursor = 16,
        All = Select | Pinch | DoubleTap | Swipe | Cursor,
    }

    public void DeselectAll() => touchSelect.DeselectAll();

    public void LockSwipeToMoveUntilFingerUp() => LockUntilFingerUp(Gestures.Swipe);

    /// <summary>For things that are tapped many times in a row.</summary>
    public void LockDoubleTapFor(float seconds)
    {
        forAMoment = Gestures.DoubleTap;
        Apply();
        CallLater(EnableDoubleClickToZoom, seconds);
    }

    protected override void Created()
    {
        Apply();
        Own(transitEndSubject.Stream.Subscribe(_ => Cover(false)));
        Own(overlayShowSubject.Stream.Where(shown => shown.IsCold).Subscribe(_ => CoverByOverlay(true)));
        Own(overlayHideSubject.Stream.Where(hidden => hidden.IsLast).Subscribe(_ => CoverByOverlay(false)));
        Own(startGameSubject.Stream.Subscribe(_ => Allow(Gestures.All)));
        Own(worldTransitSubject.Stream.Subscribe(_ => OnWorldTransit()));
        Own(kitchenTransitSubject.Stream.Subscribe(_ => EnterKitchen()));
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => EnterEditor()));
        Own(areaMoveSubject.Stream.Where(_ => subScene.Current == SubScene.Scene.World).Subscribe(_ => DeselectAll()));
        Own(tutorialChangeSubject.Stream.Subscribe(_ => Apply()));
        Own(tutorialChangeSubject.Stream.Where(step => step == TutorialManager.Tutorial.ClickGoldie)
            .Subscribe(_ => Allow(works | Gestures.Select)));
        Own(tutorialDoneSubject.Stream.Where(tutorial => tutorial == TutorialManager.Sequence.Welcome)
            .Subscribe(_ => EnterWorld()));
        Own(wildlifeTakingOrderSubject.Stream.Subscribe(_ => Allow(works & Gestures.Cursor)));
        Own(petTakingOrderSubject.Stream.Subscribe(_ => Allow(works & Gestures.Cursor)));
        Own(wildlifePromoteSubject.Stream.Subscribe(_ => Allow(works & Gestures.Cursor)));
        Own(wildlifeHookSubject.Stream.Subscribe(_ => Allow(Gestures.All)));
        Own(fingerUpSubject.Stream.Subscribe(_ => OnFingerUp()));
        Own(photoShowSubject.Stream.Subscribe(_ => LockDuringPhotos(Gestures.Select)));
        Own(photoHideSubject.Stream.Subscribe(_ => LockDuringPhotos(Gestures.None)));
    }

    /// <summary>Two steps of the first tutorial keep the gestures that they enabled.</summary>
    private void OnWorldTransit()
    {
        isInEditor = false;
        Apply();
        if (tutorialManager.CurrentTutorial == TutorialManager.Tutorial.ClickEditDoneButton)
            touchSelect.MaxSelectables = 1;
        else if (tutorialManager.CurrentTutorial != TutorialManager.Tutorial.DoneSellIceCream)
            EnterWorld();
    }

    private void EnterWorld()
    {
        Allow(Gestures.All);
        touchSelect.Camera = mainCamera.Camera;
        touchSelect.Layers = Layer.World;
        touchSelect.MaxSelectables = 1;
    }

    private void EnterEditor()
    {
        touchSelect.MaxSelectables = MostInEditor;
        isInEditor = true;
        Apply();
    }

    /// <summary>The ice cream handles its own presses and drags, so all park gestures are locked.</summary>
    private void EnterKitchen() => Allow(Gestures.None);

    private void CoverByOverlay(bool covered)
    {
        stripLock.IsCovered = furnitureTab.Pages.IsLock = covered;
        Cover(covered);
    }

    private void Allow(Gestures gestures)
    {
        works = gestures;
        Apply();
    }

    private void Cover(bool covered)
    {
        isCovered = covered;
        Apply();
    }

    private void LockUntilFingerUp(Gestures gesture)
    {
        untilFingerUp |= gesture;
        Apply();
    }

    private void LockDuringPhotos(Gestures gestures)
    {
        duringPhotos = gestures;
        Apply();
    }

    private void EnableDoubleClickToZoom()
    {
        forAMoment = Gestures.None;
        Apply();
    }

    private void Apply()
    {
        // The menu of a selected thing would hide the button that the tutorial points at.
        var duringTutorial = !isInEditor && Dock.HasTargetOf(tutorialManager.CurrentTutorial) ? Gestures.Select : Gestures.None;
        var now = isCovered ? Gestures.None : works & ~untilFingerUp & ~forAMoment & ~duringPhotos & ~duringTutorial;
        ingameTapToSelect.IsLock = !now.HasFlag(Gestures.Select);
        ingamePinchToZoom.IsLock = !now.HasFlag(Gestures.Pinch);
        ingameDoubleTapToZoom.IsLock = !now.HasFlag(Gestures.DoubleTap);
        ingameSwipeToMove.IsLock = !now.HasFlag(Gestures.Swipe);
        touchCursor.On = now.HasFlag(Gestures.Cursor);
    }

    private void OnFingerUp()
    {
        if (untilFingerUp == Gestures.None)
            return;
        untilFingerUp = Gestures.None;
        Apply();
    }
}
