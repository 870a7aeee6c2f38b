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
/// A notice from the developers, from the second day on. Each version of it is shown once, at a start without a tutorial: at once, or after
/// the dialog about an absence.
/// </summary>
public sealed class Notice(string version) : Component, IShowable
{
    /// <summary>By then, a dialog that belongs to the start is open.</summary>
    private const float DialogSeconds = .1f;

    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;
    [Inject] private readonly Status status = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialSteps = null!;
    [Inject] private readonly GameStarter.TransitEndSubject transitEndSubject = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly VeilColor veilColor = null!;
    [Inject("PlainPreferences")] private readonly Preferences preferences = null!;

    private readonly Dimmer dimmer = new() { Active = false };
    private DialogBody dialog = null!;

    public bool IsShowing { get; private set; }

    public bool DidNotice => preferences.Get(Key, 0) == 1;

    private string Key => "notice" + version;

    public void Show()
    {
        androidUIStacker.Push(this);
        dialog.Active = dialog.IsTouchable = IsShowing = true;
        overlays.SetDimming(this, true);
        dimmer.Veil = veilColor.Current;
        dimmer.FadeIn();
        dialog.Unfold();
        preferences.Set(Key, 1);
        preferences.Save();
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
        Own(transitEndSubject.Stream.Where(_ => status.RetentionDay >= 1 && !DidNotice).Subscribe(_ => StartRoutine(ShowAfterDialogs())));

        // It would cover the buttons that the tutorial points at.
        Own(tutorialSteps.Stream.Where(_ => IsShowing && dialog.IsTouchable).Subscribe(_ => Hide()));
    }

    /// <summary>In real time, since an open dialog stops the game's.</summary>
    private IEnumerable<Wait> ShowAfterDialogs()
    {
        yield return Wait.RealSeconds(DialogSeconds);
        yield return Wait.Until(() => overlays.Showing.Count == 0);
        if (!tutorialManager.IsInTutorialProgress())
            Show();
    }
}
