/*
 * Holds the locks of the four in-game gestures and sets what touch selection may pick. The
 * gestures start locked and are freed when the game starts or the world is entered. On top of that
 * lie short locks, taken through the public methods or by a finger that goes down on a selected
 * object in the base editor. Each short lock adds its release to one shared action, which the next
 * finger up runs and empties.
 */
using Engine;
using Vesk.Event;
using Vesk.Touch;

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
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;
    [Inject] private readonly FingerDownSubject fingerDownSubject = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;

    /// <summary>
    /// Null while no short lock waits for its release. Two locks of the same gesture add two
    /// releases; the second just sets false again.
    /// </summary>
    private Action? unlock;

    public void DeselectAll() => touchSelect.DeselectAll();

    public void LockSwipeToMoveUntilFingerUp()
    {
        ingameSwipeToMove.IsLock = true;
        unlock += () => ingameSwipeToMove.IsLock = false;
    }

    public void LockTapToSelectUntilFingerUp()
    {
        ingameTapToSelect.IsLock = true;
        unlock += () => ingameTapToSelect.IsLock = false;
    }

    protected override void Created()
    {
        LockGestures(true);
        Own(startGameSubject.Stream.Subscribe(_ => LockGestures(false)));
        Own(worldTransitSubject.Stream.Subscribe(_ => EnterWorld()));
        // Only the limit changes here; EnterWorld brings it back to 1.
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => touchSelect.MaxSelectables = MostInEditor));
        Own(fingerDownSubject.Stream.Subscribe(OnFingerDown));
        Own(fingerUpSubject.Stream.Subscribe(_ => OnFingerUp()));
    }

    private void EnterWorld()
    {
        touchCursor.On = true;
        LockGestures(false);
        touchSelect.Camera = mainCamera.Camera;
        touchSelect.Layers = Layer.World;
        touchSelect.MaxSelectables = 1;
    }

    private void LockGestures(bool isLocked)
    {
        ingameTapToSelect.IsLock = isLocked;
        ingamePinchToZoom.IsLock = isLocked;
        ingameDoubleTapToZoom.IsLock = isLocked;
        ingameSwipeToMove.IsLock = isLocked;
    }

    /// <summary>What is selected in the editor is dragged, and the park stays where it is.</summary>
    private void OnFingerDown(FingerDownSubject.Event down)
    {
        // Null when the finger is over no object, and the pattern below then fails. The swipe must
        // also be unlocked still: otherwise the release at finger up would lift a lock that was
        // meant to last longer.
        var touched = down.OverlapMainCamObj?.TryGet<TouchSelectable>();
        if (subScene.Current == SubScene.Scene.BaseEditor && !ingameSwipeToMove.IsLock && touched is { IsSelected: true })
            LockSwipeToMoveUntilFingerUp();
    }

    private void OnFingerUp()
    {
        // The field is emptied before the releases run, so a lock taken by one of them would wait
        // for the next finger up instead of being wiped here.
        var locked = unlock;
        unlock = null;
        locked?.Invoke();
    }
}
