using Vesk.Analysis;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Tutorial steps whose first completion is logged.</summary>
public sealed class TutorialMilestones(TutorialManager tutorialManager, Analytics analytics)
{
    /// <summary>Advances the tutorial if it is at the given step.</summary>
    public void Pass(TutorialManager.Tutorial step, string eventName)
    {
        if (tutorialManager.CurrentTutorial != step)
            return;
        tutorialManager.StepNext();
        if (tutorialManager.IsDoneFirstTimeTutorial(step))
            return;
        tutorialManager.DoneFirstTimeTutorial(step);
        analytics.LogEvent(eventName);
    }
}
