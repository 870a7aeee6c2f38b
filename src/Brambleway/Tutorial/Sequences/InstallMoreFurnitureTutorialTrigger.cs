/*
 * Reacts when the tamed pop-up closes: if a friend is waiting, the stored count is below its limit
 * and nothing else goes first, it starts the furniture sequence and raises the count. Two
 * subscriptions keep the flag that lets one closing pass without a start. A player who is in the
 * world is first taken to the area where the sequence plays.
 */
using Engine;
using Vesk.Persistence;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Sends the player to the shop when a new friend finds no seat, three times at most.</summary>
public sealed class InstallMoreFurnitureTutorialTrigger : Component
{
    public const string DoneCountKey = "InstallMoreFurnitureTutorialDoneCount";

    private const int WaitingFriendNum = 1;
    private const int MaxTutorialDoneCount = 3;

    [Inject] private readonly PetAttacher petAttacher = null!;
    [Inject] private readonly TamedPopUp tamedPopUp = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TravelClouds travelClouds = null!;
    [Inject] private readonly Map map = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Preferences preferences = null!;

    /// <summary>Level 3 was just reached, and the costume tutorial goes first.</summary>
    private bool needToSkip;

    protected override void Created()
    {
        tamedPopUp.OnHide += OnTamedPopUpHide;
        Own(level.ValueChangeAsObservable.Subscribe(change => needToSkip |= change.To == 3 && subScene.Current == SubScene.Scene.Kitchen));
        Own(kitchenTransitSubject.Stream.Subscribe(_ => needToSkip = false));
    }

    private void OnTamedPopUpHide()
    {
        var count = preferences.Get(DoneCountKey, 0);
        // Stored counts of 0, 1 and 2 allow a start, 3 does not. The running tutorial is tested
        // here because the manager would refuse the start, and the refusal would still use up one
        // of the three.
        if (petAttacher.Waiting.Count >= WaitingFriendNum && count < MaxTutorialDoneCount && !needToSkip && !tutorialManager.IsInTutorialProgress())
        {
            if (subScene.Current == SubScene.Scene.World)
                ShowPark();
            tutorialManager.StartTutorialSequence(TutorialManager.Sequence.InstallMoreFurniture);
            preferences.Set(DoneCountKey, count + 1);
        }
        // One closing uses up the skip, whether or not the other conditions held.
        needToSkip = false;
    }

    private void ShowPark()
    {
        travelClouds.TravelTo(Areas.Id.My);
        map.GoBack();
    }
}
