using Engine;
using Vesk.Engage;
using Vesk.Event;
using Vesk.Touch;
using Vesk.Tutorial;
using Vesk.UI;
using static Brambleway.GestureLocks;

namespace Brambleway;

/// <summary>The one place that decides which gestures work, and what they can select: it alone changes the <see cref="GestureLocks"/>.</summary>
public sealed class TouchController : Component
{
    private const int MostInEditor = 1000;

    [Inject] private readonly TouchSelect touchSelect = null!;
    [Inject] private readonly GestureLocks locks = null!;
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
    [Inject] private readonly IGuest.TakingOrderSubject takingOrderSubject = null!;
    [Inject] private readonly IGuest.PromoteSubject promoteSubject = null!;
    [Inject] private readonly IGuest.HookSubject hookSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly StripLock stripLock = null!;
    [Inject] private readonly FurnitureTab furnitureTab = null!;
    [Inject] private readonly Overlay.ShowSubject overlayShowSubject = null!;
    [Inject] private readonly Overlay.HideSubject overlayHideSubject = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly ScreenCapture.ShowSubject photoShowSubject = null!;
    [Inject] private readonly ScreenCapture.HideSubject photoHideSubject = null!;

    private bool isInEditor;

    public void DeselectAll() => touchSelect.DeselectAll();

    public void LockSwipeToMoveUntilFingerUp() => locks.Lock(Reason.Finger, Gestures.Swipe);

    /// <summary>For things that are tapped many times in a row.</summary>
    public void LockDoubleTapFor(float seconds)
    {
        locks.Lock(Reason.ManyTaps, Gestures.DoubleTap);
        CallLater(UnlockDoubleTap, seconds);
    }

    protected override void Created()
    {
        Cover(true);
        LockForTutorial();
        Own(transitEndSubject.Stream.Subscribe(_ => Cover(false)));
        Own(overlayShowSubject.Stream.Where(shown => shown.IsCold).Subscribe(_ => CoverByOverlay(true)));
        Own(overlayHideSubject.Stream.Where(hidden => hidden.IsLast).Subscribe(_ => CoverByOverlay(false)));
        Own(startGameSubject.Stream.Subscribe(_ => locks.Allowed = Gestures.All));
        Own(worldTransitSubject.Stream.Subscribe(_ => OnWorldTransit()));
        Own(kitchenTransitSubject.Stream.Subscribe(_ => EnterKitchen()));
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => EnterEditor()));
        Own(areaMoveSubject.Stream.Where(_ => subScene.Current == SubScene.Scene.World).Subscribe(_ => DeselectAll()));
        Own(tutorialChangeSubject.Stream.Subscribe(OnTutorialChange));
        Own(tutorialDoneSubject.Stream.Where(tutorial => tutorial == TutorialManager.Sequence.Welcome)
            .Subscribe(_ => EnterWorld()));
        Own(takingOrderSubject.Stream.Subscribe(_ => AllowOnlyCursor()));
        Own(promoteSubject.Stream.Subscribe(_ => AllowOnlyCursor()));
        Own(hookSubject.Stream.Subscribe(_ => locks.Allowed = Gestures.All));
        Own(fingerUpSubject.Stream.Subscribe(_ => locks.Unlock(Reason.Finger)));
        Own(photoShowSubject.Stream.Subscribe(_ => locks.Lock(Reason.PhotoMode, Gestures.Select)));
        Own(photoHideSubject.Stream.Subscribe(_ => locks.Unlock(Reason.PhotoMode)));
    }

    private void UnlockDoubleTap() => locks.Unlock(Reason.ManyTaps);

    /// <summary>Two steps of the first tutorial keep the gestures that they enabled.</summary>
    private void OnWorldTransit()
    {
        isInEditor = false;
        LockForTutorial();
        if (tutorialManager.CurrentTutorial == TutorialManager.Tutorial.ClickEditDoneButton)
            touchSelect.MaxSelectables = 1;
        else if (tutorialManager.CurrentTutorial != TutorialManager.Tutorial.DoneSellIceCream)
            EnterWorld();
    }

    private void EnterWorld()
    {
        locks.Allowed = Gestures.All;
        touchSelect.Camera = mainCamera.Camera;
        touchSelect.Layers = Layer.World;
        touchSelect.MaxSelectables = 1;
    }

    private void EnterEditor()
    {
        touchSelect.MaxSelectables = MostInEditor;
        isInEditor = true;
        LockForTutorial();
    }

    /// <summary>The ice cream handles its own presses and drags, so all park gestures are locked.</summary>
    private void EnterKitchen() => locks.Allowed = Gestures.None;

    /// <summary>Until the order or the flyer is settled.</summary>
    private void AllowOnlyCursor() => locks.Allowed &= Gestures.Cursor;

    private void OnTutorialChange(TutorialManager.Tutorial step)
    {
        LockForTutorial();
        if (step == TutorialManager.Tutorial.ClickGoldie)
            locks.Allowed |= Gestures.Select;
    }

    /// <summary>The menu of a selected thing would hide the button that the tutorial points at.</summary>
    private void LockForTutorial()
    {
        var pointsAtDock = !isInEditor && Dock.HasTargetOf(tutorialManager.CurrentTutorial);
        locks.Lock(Reason.Tutorial, pointsAtDock ? Gestures.Select : Gestures.None);
    }

    private void CoverByOverlay(bool covered)
    {
        stripLock.IsCovered = furnitureTab.Pages.IsLock = covered;
        Cover(covered);
    }

    /// <summary>Covered by the opening sequence, and later by overlays.</summary>
    private void Cover(bool covered) => locks.Lock(Reason.Cover, covered ? Gestures.All : Gestures.None);
}
