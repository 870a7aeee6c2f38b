/*
 * Plays the finger guide towards the guide's button while the welcome list is running. Starting
 * the game, finishing the welcome tutorial and opening the dialog each begin a wait through
 * RemindAfter, with its own delay. Remind looks at the guide only when the wait is over.
 */
using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>
/// During the welcome list a finger points at the guide's button until the player opens the guide, and again four minutes later.
/// </summary>
public sealed class GuideReminder : Component
{
    private const float IntervalSeconds = 240;
    private const float FirstDelay = 3;

    [Inject] private readonly FeatureGuide guide = null!;
    [Inject] private readonly FeatureGuideDialog dialog = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;
    [Inject] private readonly TouchGuider touchGuider = null!;

    private Routine? reminder;

    protected override void Created()
    {
        dialog.OnShow += OnDialogShow;
        Own(startGameSubject.Stream.Subscribe(_ => RemindAfter(seconds: 0)));
        // The welcome list starts on this same step; three seconds later it is running, whichever
        // subscriber was called first.
        Own(tutorialChangeSubject.Stream.Where(static step => step == TutorialManager.Tutorial.DoneWelcome)
            .Subscribe(_ => RemindAfter(FirstDelay)));
    }

    private void OnDialogShow()
    {
        touchGuider.StopGuide();
        // Each opening begins a new wait of 240 seconds.
        RemindAfter(IntervalSeconds);
    }

    private void RemindAfter(float seconds) => StartRoutine(ref reminder, Remind(seconds));

    private IEnumerable<Wait> Remind(float delay)
    {
        // Waiting comes before the check, so a list that ends meanwhile brings no finger.
        yield return Wait.RealSeconds(delay);
        if (guide.IsInSequenceProgress(FeatureGuide.Sequence.Welcome))
            touchGuider.PlayTouchGuideRepeatToFeatureGuideButton();
    }
}
