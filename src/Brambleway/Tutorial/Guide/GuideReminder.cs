using Engine;
using Vesk.Android;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>
/// During the welcome list a finger points at the guide's button every four minutes, as soon as that can be seen, until the player opens the
/// guide. Once the player has read the task, it leaves when the player does something else.
/// </summary>
public sealed class GuideReminder : Component
{
    private const int IntervalSeconds = 240;
    private const float FirstDelay = 3;

    [Inject] private readonly FeatureGuide guide = null!;
    [Inject] private readonly FeatureGuide.ChangeSubject changeSubject = null!;
    [Inject] private readonly FeatureGuideButton button = null!;
    [Inject] private readonly FeatureGuideDialog dialog = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TouchGuider touchGuider = null!;
    [Inject] private readonly AndroidUIStacker stacker = null!;

    private Routine? reminder;
    private int waitedSeconds = IntervalSeconds;
    private bool isPointing;

    /// <summary>Whether the guide was open since its task became current.</summary>
    private bool isRead;

    protected override void Created()
    {
        dialog.OnShow += OnDialogShow;
        Own(changeSubject.Stream.Subscribe(_ => isRead = dialog.IsShowing));
        Own(startGameSubject.Stream.Subscribe(_ => StartRoutine(ref reminder, Remind(delay: 0))));
        Own(tutorialChangeSubject.Stream.Where(static step => step == TutorialManager.Tutorial.DoneWelcome)
            .Subscribe(_ => StartRoutine(ref reminder, Remind(FirstDelay))));
    }

    protected override void Updated(float seconds)
    {
        // The finger is hidden while a menu is open, so a click there doesn't answer it.
        if (isPointing && (!button.IsShowing || (isRead && Stage.Input.Down.Count > 0 && !stacker.IsUIStacked)))
            StopFinger();
    }

    private void OnDialogShow()
    {
        isRead = true;
        waitedSeconds = 0;
        StopFinger();
    }

    private void StopFinger()
    {
        isPointing = false;
        touchGuider.StopGuide();
    }

    private IEnumerable<Wait> Remind(float delay)
    {
        if (delay > 0)
            yield return Wait.RealSeconds(delay);
        while (guide.IsInSequenceProgress(FeatureGuide.Sequence.Welcome))
        {
            var isInView = button.IsShowing && !stacker.IsUIStacked;
            if (++waitedSeconds >= IntervalSeconds && tutorialManager.CurrentSequence == null && isInView)
            {
                touchGuider.PlayTouchGuideRepeatToFeatureGuideButton();
                waitedSeconds = 0;
                isPointing = true;
            }

            yield return Wait.RealSeconds(1);
        }
    }
}
