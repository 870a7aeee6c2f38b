/*
 * Decides on the first frame whether a notice is due, and notes in the preferences that it was
 * shown. Created builds the dialog inactive, so that it is ready when FirstFrame calls Show. Hide
 * is reached from the dialog's buttons and from a tutorial step that comes while the notice is
 * open.
 */
using Art;
using Engine;
using Vesk.Android;
using Vesk.Application;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>A notice from the developers, from the second day on. Each version of it is shown once, at a start without a tutorial.</summary>
public sealed class Notice(string version) : Component, IShowable
{
    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;
    [Inject] private readonly Status status = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialSteps = null!;
    [Inject("PlainPreferences")] private readonly Preferences preferences = null!;

    private DialogBody dialog = null!;

    public bool IsShowing { get; private set; }

    public bool DidNotice => preferences.Get(Key, 0) == 1;

    /// <summary>
    /// Version "2" gives the key "notice2", so a new version starts out as not yet shown.
    /// </summary>
    private string Key => "notice" + version;

    public void Show()
    {
        androidUIStacker.Push(this);
        dialog.Active = dialog.IsTouchable = IsShowing = true;
        dialog.Unfold();
        // Stored on opening, not on closing, so quitting with the notice open does not bring it
        // back.
        preferences.Set(Key, 1);
        preferences.Save();
    }

    public void Hide()
    {
        androidUIStacker.Remove(this);
        dialog.IsTouchable = false;
        // IsShowing stays true until the fold has ended; touch is off before that.
        dialog.Fold(() => dialog.Active = IsShowing = false);
    }

    protected override void Created()
    {
        dialog = Windows.Dialog(
            "Dialog",
            title: "",
            Theme.Go,
            Hide,
            Breeds.Get("Cheese"),
            new Label("Message", Language.Id.SecondDayNotice.Text(), FontSize.Label),
            new Button("Ok", Language.Id.OkCheck.Text(), Theme.Pay) { Height = 128, Clicked = Hide });
        dialog.Active = false;
        Object.Add(dialog);

        // It would cover the buttons that the tutorial points at.
        Own(tutorialSteps.Stream.Where(_ => IsShowing).Subscribe(_ => Hide()));
    }

    protected override void FirstFrame()
    {
        // If a tutorial holds the notice back, nothing is stored, and a later start checks again.
        if (status.RetentionDay >= 1 && !DidNotice && !tutorialManager.IsInTutorialProgress())
            Show();
    }
}
