/*
 * Combines three event streams: a kitchen transit resets the level flag and notes whether the
 * guest is a pet, a level change during that visit raises the flag, and a world transit reads
 * both. What it decides therefore always concerns the latest kitchen visit.
 */
using Engine;
using Vesk.Tutorial;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;

namespace Brambleway;

/// <summary>Starts the coupon tutorial after a pet's order, unless that order raised the player's level.</summary>
public sealed class BestFriendCouponTutorial : Component
{
    /// <summary>After the level-up pop-up and the costume tutorial.</summary>
    private const int DelayFrames = LevelContentsUnlockPopUp.FramesAfterTransit + 2;

    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    private bool isUserLevelChangeFromKitchen;
    private bool isFromPet;

    private bool IsDue => isFromPet && !isUserLevelChangeFromKitchen && !tutorialManager.IsDoneTutorialSequence(Sequence.BestFriendCoupon);

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(visit =>
        {
            isUserLevelChangeFromKitchen = false;
            isFromPet = visit.Guest is PetGameObject;
        }));
        // Once raised, the flag stays up for the rest of the visit, whatever changes follow.
        Own(level.ValueChangeAsObservable.Subscribe(_ => isUserLevelChangeFromKitchen |= subScene.Current == SubScene.Scene.Kitchen));
        // IsDue is read after the delay, not at the transit, so it sees what happened in between.
        // If the costume tutorial began a frame earlier, the manager refuses this start.
        Own(worldTransitSubject.Stream.DelayFrame(DelayFrames).Where(_ => IsDue)
            .Subscribe(_ => tutorialManager.StartTutorialSequence(Sequence.BestFriendCoupon)));
    }
}
