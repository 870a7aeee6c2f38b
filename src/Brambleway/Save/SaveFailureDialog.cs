/*
 * Checks once a second whether saving fails and tells the player through one dialog with two
 * forms. Watch shows it as a notice during play, and MayQuit, which Stage asks before quitting,
 * shows it as a question with a leave button. Both go through Show, which sets the words and
 * whether leave is active; MayQuit later reads that state to recognise a repeated request.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Tells the player that the game cannot be saved: at the first failure, and again before the game ends.</summary>
public sealed class SaveFailureDialog : Dialog
{
    private const float CheckSeconds = 1;

    [Inject] private readonly SaveFailure failure = null!;
    [Inject] private readonly GameStarter.TransitEndSubject transitEndSubject = null!;

    private readonly Label message = new("Message", size: FontSize.Label);
    private readonly Label folder = new("Folder", size: FontSize.Small);
    private Button leave = null!;
    private Button stay = null!;

    protected override bool ClosesFromBeside => false;

    protected override DialogBody Build()
    {
        leave = new("Leave", Language.Id.LeaveAnyway.Text(), Theme.Extra) { Clicked = Stage.Quit };
        // The words stay empty here because Show sets them for each form.
        stay = new("Ok", "", Theme.Pay) { Clicked = Hide };
        var body = Windows.Dialog(
            "Container",
            Language.Id.NotSaved.Text(),
            Theme.Close,
            Hide,
            Breeds.Get("Brandy"),
            message,
            folder,
            Windows.Answers(leave, stay));
        body.Guest!.Mood = Mood.Upset;
        return body;
    }

    protected override void Created()
    {
        base.Created();
        Stage.MayQuit = MayQuit;
        // Only the first transition counts, since each further one would start another Watch loop
        // beside the running one.
        Own(transitEndSubject.Stream.Take(1).Subscribe(_ => StartRoutine(Watch())));
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        // Stage must not go on asking a dialog that is destroyed.
        Stage.MayQuit = null;
    }

    private IEnumerable<Wait> Watch()
    {
        while (true)
        {
            while (!failure.Exists)
                yield return Wait.RealSeconds(CheckSeconds);
            Show(Language.Id.CannotSave, isLeaving: false);
            // Waiting here until saving works again keeps a closed notice from returning every
            // second. A later failure is announced anew.
            while (failure.Exists)
                yield return Wait.RealSeconds(CheckSeconds);
        }
    }

    /// <summary>The second request ends the game in any case.</summary>
    private bool MayQuit()
    {
        // An open notice from Watch does not count as the question, because its leave button is
        // inactive.
        if (IsShowing && leave.Active)
            return true;
        // The retry comes before the check, so a failure that has passed does not hold up
        // quitting. For a game played in a temporary copy, Exists stays true whatever the retry
        // does.
        failure.Retry();
        if (!failure.Exists)
            return true;
        Show(Language.Id.LeaveUnsaved, isLeaving: true);
        return false;
    }

    private void Show(Language.Id words, bool isLeaving)
    {
        message.Text = words.Text();
        // A folder name may contain characters that the label would read as markup.
        folder.Text = Markup.Escape(failure.Folder);
        leave.Active = isLeaving;
        stay.Words = (isLeaving ? Language.Id.Stay : Language.Id.Ok).Text();
        Show();
    }
}
