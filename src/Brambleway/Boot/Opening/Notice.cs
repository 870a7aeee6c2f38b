using Art;
using Engine;
using Vesk.Android;
using Vesk.Application;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// A notice from the developers, from the second day on. Each version of it is shown once, at a start without a tutorial. If a dialog is
/// open then, such as that about an absence, the notice waits until the player comes back to the park from the kitchen or the editor and
/// nothing else happens there.
/// </summary>
public sealed class Notice(string version) : Component, IShowable
{
    /// <summary>By then, a dialog that belongs to the start is open.</summary>
    private const float DialogSeconds = .1f;

    /// <summary>After the pop-ups for a new friend and a new level, and the tutorials that begin in the park.</summary>
    private const int FramesAfterTransit = LevelContentsUnlockPopUp.FramesAfterTransit + 3;

    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;
    [Inject] private readonly Status status = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialSteps = null!;
    [Inject] private readonly GameStarter.TransitEndSubject transitEndSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly HudState hud = null!;
    [Inject] private readonly VeilColor veilColor = null!;
    [Inject("PlainPreferences")] private readonly Preferences preferences = null!;

    private readonly Dimmer dimmer = new() { Active = false };
    private DialogBody dialog = null!;

    public bool IsShowing { get; private set; }

    public bool DidNotice
    {
        get => preferences.Get(Key, 0) == 1;
        private set
        {
            preferences.Set(Key, value ? 1 : 0);
            preferences.Save();
        }
    }

    private string Key => "notice" + version;

    public void Show()
    {
        androidUIStacker.Push(this);
        dialog.Active = dialog.IsTouchable = IsShowing = true;
        overlays.SetDimming(this, true);
        dimmer.Veil = veilColor.Current;
        dimmer.FadeIn();
        dialog.Unfold();
        DidNotice = true;
    }

    public void Hide()
    {
        androidUIStacker.Remove(this);
        dialog.IsTouchable = false;
        overlays.SetDimming(this, false);
        dimmer.FadeOut();
        dialog.Fold(() => dialog.Active = IsShowing = false);
    }

    protected override void Created()
    {
        dialog = Windows.Dialog(
            "Dialog",
            Language.Id.DailyReward.Text(),
            Theme.Love,
            Hide,
            guest: null,
            new Vignette(ParkIllustrations.Gifts),
            new Label("Message", Language.Id.SecondDayNotice.Text(), FontSize.Heading),
            Windows.OnlyAnswer("Ok", Language.Id.OkCheck.Text(), Theme.Pay, Hide));
        dialog.Active = false;
        Object.Add(dimmer);
        Object.Add(dialog);

        // Not before the end of the opening, when a tutorial that is due has begun.
        Own(transitEndSubject.Stream.Subscribe(_ => StartRoutine(ShowAfterDialogs())));
        Own(worldTransitSubject.Stream.DelayFrame(FramesAfterTransit)
            .Where(_ => hud is { IsOrderInProgress: false, IsInEditor: false })
            .Subscribe(_ => ShowIfDue()));
        Own(tutorialSteps.Stream.Where(_ => IsShowing && dialog.IsTouchable).Subscribe(_ => PutOff()));
    }

    /// <summary>In real time, since an open dialog stops the game's.</summary>
    private IEnumerable<Wait> ShowAfterDialogs()
    {
        yield return Wait.RealSeconds(DialogSeconds);
        ShowIfDue();
    }

    private void ShowIfDue()
    {
        if (status.RetentionDay >= 1 && !DidNotice && !tutorialManager.IsInTutorialProgress() && overlays.Showing.Count == 0)
            Show();
    }

    /// <summary>
    /// It would cover the buttons that the tutorial points at. The next start shows it again, as there may have been no time to
    /// read it.
    /// </summary>
    private void PutOff()
    {
        Hide();
        DidNotice = false;
    }
}
