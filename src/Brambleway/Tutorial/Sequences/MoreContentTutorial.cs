using Engine;
using Vesk.Tutorial;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;

namespace Brambleway;

/// <summary>Starts the tutorial with the developers' gift when the player closes the news of the top level.</summary>
public sealed class MoreContentTutorial : Component
{
    [Inject] private readonly LevelContentsUnlockPopUp popUp = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public bool IsDue => level.IsMax() && !tutorialManager.IsDoneTutorialSequence(Sequence.MoreContentDev1);

    protected override void Created() => popUp.OnHide += OnPopUpHide;

    private void OnPopUpHide()
    {
        if (IsDue)
            tutorialManager.StartTutorialSequence(Sequence.MoreContentDev1);
    }
}
