using Engine;
using Vesk.Application;
using Vesk.Scheduler;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>
/// Counts the pay for an absence as soon as its length is known, which may be in the middle of play. The dialog opens a frame later,
/// wherever the player is.
/// </summary>
public sealed class AbsenceReport : Component
{
    [Inject] private readonly OfflineTimer offlineTimer = null!;
    [Inject] private readonly OfflineTimer.CompleteSubject offlineCompleteSubject = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly ResumeLoadNotifier.NeedToLoadSubject needToLoadSubject = null!;
    [Inject] private readonly ResumeLoadNotifier.CompleteSubject loadCompleteSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly NPCMessageBox messageBox = null!;
    [Inject] private readonly PartTimerScript partTimerScript = null!;
    [Inject] private readonly AwayPay pay = null!;
    [Inject] private readonly WelcomeBackDialog dialog = null!;

    private IDisposable? resume;

    /// <summary>Whether an absence has been measured that the player has not been told about.</summary>
    private bool hasNews;

    /// <summary>A speech would cover the dialog.</summary>
    private bool MayTell => !messageBox.IsShowing && !partTimerScript.IsWaiting;

    protected override void Created()
    {
        Own(WhenBoth(OfflineTimer.BootType.Start, startGameSubject.Stream));
        Own(needToLoadSubject.Stream.Subscribe(_ =>
        {
            resume?.Dispose();
            resume = WhenBoth(OfflineTimer.BootType.Resume, loadCompleteSubject.Stream);
        }));
    }

    protected override void Destroyed() => resume?.Dispose();

    private IDisposable WhenBoth<T>(OfflineTimer.BootType bootType, R3.Observable<T> parkInView) => Observable.Zip(
            offlineCompleteSubject.Stream
                .Where(away => away.BootType == bootType && tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome))
                .Do(away => Earn(away.TotalSeconds)),
            parkInView,
            static (_, _) => default(R3.Unit))
        .Take(1)
        .DelayFrame(1)
        .Subscribe(_ => StartRoutine(Tell()));

    private void Earn(int secondsAway)
    {
        if (!pay.Earn(secondsAway))
            return;
        offlineTimer.StampOfflineStartTime();
        offlineTimer.StampOfflineStartDeviceLocalTimeStamp();
        hasNews = true;
    }

    private IEnumerable<Wait> Tell()
    {
        while (!MayTell)
            yield return Wait.NextFrame;
        if (hasNews)
        {
            hasNews = false;
            dialog.Show();
        }
        else if (!dialog.IsShowing && pay.Coins > 0)
        {
            // The game was closed while the dialog was open.
            dialog.Pay();
        }
    }
}
