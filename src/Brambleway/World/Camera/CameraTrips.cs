using Engine;
using Vesk.Animation;
using Vesk.Engage;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>Flies to a guest that orders or reads a flyer, and travels to the area that the player's level has just opened.</summary>
public sealed class CameraTrips : Component
{
    private const float NewAreaDelay = .2f;

    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly TravelClouds travelClouds = null!;
    [Inject] private readonly CloudTransition clouds = null!;
    [Inject] private readonly Map map = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly TamedDirector tamedDirector = null!;
    [Inject] private readonly ScreenCapture photoMode = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly LevelContentsUnlockPopUp levelContentsUnlockPopUp = null!;
    [Inject] private readonly LevelContentsScriptableDictionary levelContentsDic = null!;
    [Inject] private readonly User.LevelPersistence userLevel = null!;
    [Inject] private readonly IGuest.TakingOrderSubject takingOrderSubject = null!;
    [Inject] private readonly IGuest.PromoteSubject promoteSubject = null!;

    private Routine? visit;

    /// <summary>From the pop-up of the level until the new area is in sight, or the player has gone elsewhere.</summary>
    public bool IsVisiting => visit is { IsRunning: true };

    /// <summary>Whether the player is to see something else first, or would not see the trip.</summary>
    private bool IsVisitDelayed =>
        tamedDirector.IsStaging
        || tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.InstallMoreFurniture)
        || photoMode.IsShowing
        || overlays.IsWindowOpen
        || map.IsShowing;

    public void OnLevelContentsUnlockPopUpHide()
    {
        if (levelContentsDic.Get((User.Level)userLevel.Value).WildlifeAreas is { } area)
            StartRoutine(ref visit, Visit((Areas.Id)area));
    }

    /// <summary>Called when the player goes somewhere else.</summary>
    public void CancelVisit() => visit?.Stop();

    protected override void Created()
    {
        levelContentsUnlockPopUp.OnHide += OnLevelContentsUnlockPopUpHide;
        Own(takingOrderSubject.Stream.Subscribe(order => FlyTo(order.Guest)));
        Own(promoteSubject.Stream.Subscribe(promotion => FlyTo(promotion.Guest)));
    }

    private void FlyTo(IGuest guest)
    {
        CancelVisit();
        mainCamera.GlideTo(guest.Object.WorldPosition);
    }

    private IEnumerable<Wait> Visit(Areas.Id area)
    {
        do
            yield return Wait.Seconds(NewAreaDelay);
        while (IsVisitDelayed);

        // The player may have opened the editor meanwhile.
        if (subScene.Current != SubScene.Scene.World)
            yield break;
        travelClouds.TravelTo(area);
        yield return Wait.Until(() => !travelClouds.IsCovering && !clouds.IsInSight);
    }
}
