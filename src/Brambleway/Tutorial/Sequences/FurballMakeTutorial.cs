using Engine;
using Vesk.Tutorial;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;

namespace Brambleway;

/// <summary>
/// Starts the costume tutorial when the player returns to the park at level 3 or above, wherever that was. The costume shop's way back
/// leads to the garden: the finger says so there, and the friend who tries on the costume lives in it.
/// </summary>
public sealed class FurballMakeTutorial : Component
{
    /// <summary>One frame after the level-up pop-up.</summary>
    private const int DelayFrames = LevelContentsUnlockPopUp.FramesAfterTransit + 1;

    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.ChangeSubject changeSubject = null!;
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly HomeFastTravelButton homeButton = null!;

    public bool IsDue => level.Value > 2 && !tutorialManager.IsDoneTutorialSequence(Sequence.Furball);

    protected override void Created()
    {
        Own(worldTransitSubject.Stream.DelayFrame(DelayFrames).Where(_ => IsDue)
            .Subscribe(_ => tutorialManager.StartTutorialSequence(Sequence.Furball)));
        Own(changeSubject.Stream.Where(step => step == TutorialManager.Tutorial.ClickDropDownButton && areas.Current != Areas.Id.My)
            .Subscribe(_ => homeButton.Travel()));
    }
}
