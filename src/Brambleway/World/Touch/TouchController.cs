using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Touch;
using Vesk.Tutorial;
using Vesk.UI;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>The one place that decides which gestures work in the park. They ask it whenever the player makes one.</summary>
public sealed class TouchController : Component
{
    /// <summary>How far a hurried click may stray, as a share of the window's height.</summary>
    private const float Stray = .05f;

    [Inject] private readonly TouchSelect touchSelect = null!;
    [Inject] private readonly GameStarter gameStarter = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly HudState hud = null!;
    [Inject] private readonly Kitchen kitchen = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly Areas.MoveSubject areaMoveSubject = null!;

    private bool isFingerBusy;
    private bool isTappedOften;
    private Vector2? ignoredPlace;

    /// <summary>By the opening sequence, and later by the kitchen, overlays and everything else that dims the park.</summary>
    public bool IsParkCovered =>
        !gameStarter.IsTransitEnd || kitchen.Container.Active || overlays.Showing.Count > 0 || overlays.IsDialogOpen;

    /// <summary>
    /// Whether the player looks at the park and is not busy with a guest. The editor counts as well, and a pet that reads a flyer keeps
    /// nobody busy.
    /// </summary>
    public bool IsParkFree => !IsParkCovered && !hud.IsOrderInProgress && !hud.IsWildAnimalReadingFlyer;

    public bool CanSelect => IsParkFree && !hud.IsPhotoMode && TutorialAllowsSelection(tutorialManager.CurrentTutorial);

    /// <summary>Things of the scenery only answer while no tutorial waits for another click.</summary>
    public bool CanTouchScenery => CanSelect && !hud.IsInEditor && !IsFirstTutorial;

    public bool CanPinch => IsParkFree && !IsFirstTutorial;

    public bool CanDoubleTap => CanPinch && !isTappedOften;

    public bool CanSwipe => CanPinch && !isFingerBusy;

    private bool IsFirstTutorial => tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome);

    public void DeselectAll() => touchSelect.DeselectAll();

    public void LockSwipeToMoveUntilFingerUp() => isFingerBusy = true;

    /// <summary>For things that are tapped many times in a row.</summary>
    public void LockDoubleTapFor(float seconds)
    {
        isTappedOften = true;
        CallLater(UnlockDoubleTap, seconds);
    }

    /// <summary>After the last of many taps on a thing that is gone then: one tap too many must not hit what lies behind it.</summary>
    public void IgnoreTapsHereFor(float seconds)
    {
        ignoredPlace = Stage.Input.LastPress;
        CallLater(HeedTaps, seconds);
    }

    public bool IgnoresTapAt(Vector2 pixel) =>
        ignoredPlace is { } place && Vector2.Distance(place, pixel) < Stray * Stage.View.WindowHeight;

    protected override void Created()
    {
        Own(fingerUpSubject.Stream.Subscribe(_ => isFingerBusy = false));
        Own(areaMoveSubject.Stream.Where(_ => !hud.IsInEditor).Subscribe(_ => DeselectAll()));
    }

    private void UnlockDoubleTap() => isTappedOften = false;

    private void HeedTaps() => ignoredPlace = null;

    /// <summary>The menu of a selected thing would hide a button of the dock at which a tutorial points.</summary>
    private bool TutorialAllowsSelection(Step step) =>
        IsFirstTutorial ? step is >= Step.ClickGoldie and <= Step.MoveToKitchen : hud.IsInEditor || !Dock.HasTargetOf(step);
}
