/*
 * Leads one tracking question from the explanation to the answer and reports the end through a
 * callback. Ask listens to the broker and starts a routine, which waits for a free message box and
 * explains; when the box is done, the picture goes and the prompt is requested. The broker's
 * answer then comes back to Ask's local handler, which applies it before it calls the caller back.
 */
using Brambleway;
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Third;
using static Vesk.Localize.Language.Id;

namespace Vesk.Privacy;

/// <summary>Has the part-timer explain the system's tracking prompt, shows it, and starts the ads after its answer.</summary>
public sealed class TrackingPrompt(ATTConsent attConsent, ATTPromptPreDescription description) : Component
{
    private const float PortraitHeight = 420;

    private static readonly Language.Id[] Explanation = [ATTShowSoon, IfPressAllow, IfPressNotToTrack, DontBeSurprised];

    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly FacebookManager facebookManager = null!;
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly NPCMessageBox messageBox = null!;

    private bool isInProgress;

    /// <summary>Calls back true after the player has answered; false at once if the question is not due or already being asked.</summary>
    public void Ask(Action<bool> onComplete)
    {
        // Where the broker has no prompt, the question counts as settled and ends here. Apply is
        // not run on this path, so it does not start the ads.
        if (isInProgress || !attConsent.NeedToShowPrompt())
        {
            onComplete(false);
            return;
        }
        isInProgress = true;
        // Subscribed before the routine starts, so that a prompt that answers at once is heard
        // too.
        attConsent.Broker.RequestDone += OnAnswer;
        StartRoutine(Explain());

        void OnAnswer(TrackingStatus answer)
        {
            // Each Ask adds its own handler; without this, a later answer would call this
            // onComplete again.
            attConsent.Broker.RequestDone -= OnAnswer;
            isInProgress = false;
            Apply(answer);
            onComplete(true);
        }
    }

    private IEnumerable<Wait> Explain()
    {
        // Another message may be open, and its text and callback must not be replaced.
        yield return Wait.Until(() => !messageBox.IsShowing);
        messageBox
            .SetNPC(PartTimers.Clumsy(PortraitHeight), PartTimerName.Text())
            .SetMessage([.. Explanation.Select(word => word.Text())])
            .Show(() =>
            {
                description.Hide();
                attConsent.Broker.RequestToShow();
            });
        description.Show();
    }

    private void Apply(TrackingStatus answer)
    {
        analytics.LogEvent("attPrompt", ("status", answer switch
        {
            TrackingStatus.Authorized => "authorized",
            TrackingStatus.Denied => "denied",
            TrackingStatus.Restricted => "restricted",
            _ => "not_determine",
        }));
        // Set before the ads start. Only Authorized gives true, but the ads start after any
        // answer.
        facebookManager.IsAdvertiserTracking = answer == TrackingStatus.Authorized;
        ads.Initialize();
    }
}
