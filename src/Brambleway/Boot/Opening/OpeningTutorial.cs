/*
 * Picks at most one tutorial to start when the opening ends; GameStarter calls Start just before
 * it publishes the end of the transition. A tutorial already in progress blocks the choice, and an
 * unfinished Welcome comes before the others.
 */
using Vesk.Analysis;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Starts the tutorial that is due when the park has come into view.</summary>
public sealed class OpeningTutorial(
    TutorialManager tutorialManager, MoreContentTutorial moreContentTutorial, FurballMakeTutorial furballTutorial, Analytics analytics)
{
    public void Start()
    {
        if (tutorialManager.IsInTutorialProgress())
            return;
        if (!tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome))
            StartFirst();
        else if (moreContentTutorial.IsDue)
            tutorialManager.StartTutorialSequence(TutorialManager.Sequence.MoreContentDev1);
        else if (furballTutorial.IsDue)
            tutorialManager.StartTutorialSequence(TutorialManager.Sequence.Furball);
    }

    private void StartFirst()
    {
        tutorialManager.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        analytics.LogEvent("start_tutorial_welcome");
        // Welcome can start again in a later session if it was not completed, but its message is
        // marked done and logged only the first time.
        if (tutorialManager.IsDoneFirstTimeTutorial(TutorialManager.Tutorial.WelcomeMessage))
            return;
        tutorialManager.DoneFirstTimeTutorial(TutorialManager.Tutorial.WelcomeMessage);
        analytics.LogEvent("done_tutorial_welcome_message");
    }
}
