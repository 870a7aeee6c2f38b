/*
 * Slides a panel with two buttons in and out and lets one tap handler lead both into the editor
 * and back. Toggle picks the direction from the tutorial step and the current scene, not from the
 * button that was tapped, and asks the editor to open or close. The buttons change places when the
 * transit streams report, while the start of the game, a return to the world and the tutorial step
 * for the edit button bring the panel into view.
 */
using Engine;
using Vesk.Analysis;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Leads from the park into the editor and back; each way has a button of its own.</summary>
public sealed class EditToggleButton(Touchable edit, Touchable home) : Component
{
    private const float SlideSeconds = .2f;
    private const float FadeSeconds = .1f;
    private const float PopSeconds = .24f;
    private const float HidePosX = 209;

    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;

    /// <summary>While set, a tap does nothing.</summary>
    public bool IsLock { get; set; }

    public bool IsShowing { get; private set; }

    private Element Panel => (Element)Object;

    /// <summary>
    /// Running moves are stopped first, or a slide out still under way would pull against the slide
    /// in. The panel takes touches from the start, while onShowComplete waits for the end of the
    /// slide (.2 s), not of the shorter fade (.1 s).
    /// </summary>
    public void Show(Action? onShowComplete = null)
    {
        IsShowing = Panel.IsTouchable = true;
        Panel.StopMoves();
        Panel.AnchoredXTo(0, SlideSeconds).InRealTime().OnEnd(() => onShowComplete?.Invoke());
        Panel.FadeTo(1, FadeSeconds).InRealTime();
    }

    public void Hide()
    {
        IsShowing = Panel.IsTouchable = false;
        Panel.StopMoves();
        Panel.AnchoredXTo(HidePosX, SlideSeconds).InRealTime();
        Panel.FadeTo(0, FadeSeconds).InRealTime();
    }

    public void Toggle()
    {
        if (IsLock)
            return;
        // The guarded None case has to come first, since the plain one matches while the editor is
        // open as well. In a tutorial step without a case a tap does nothing.
        switch (tutorialManager.CurrentTutorial)
        {
            case TutorialManager.Tutorial.None when subScene.Current == SubScene.Scene.BaseEditor:
                baseEditor.Close();
                stores.Save();
                break;
            case TutorialManager.Tutorial.None:
                if (areas.Current != Areas.Id.My)
                    areas.Move(Areas.Id.My);
                baseEditor.Open();
                break;
            case TutorialManager.Tutorial.ClickEditButton:
                baseEditor.Open();
                tutorialManager.StepNext();
                break;
            case TutorialManager.Tutorial.ClickEditDoneButton:
                baseEditor.Close();
                tutorialManager.StepNext();
                ReportFirstPiece();
                break;
        }
    }

    protected override void Created()
    {
        edit.Clicked = home.Clicked = Toggle;
        home.Active = IsShowing = Panel.IsTouchable = false;
        (Panel.Opacity, Panel.AnchoredPosition) = (0, new(HidePosX, 0));
        Own(startGameSubject.Stream.Subscribe(_ => Show()));
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => Swap(edit, home)));
        Own(worldTransitSubject.Stream.Subscribe(_ => OnTransitWorld()));
        Own(tutorialChangeSubject.Stream.Subscribe(OnChangeTutorial));
    }

    private static void Swap(Touchable former, Touchable next)
    {
        // A repeated report, such as a transit to the world while the edit button already shows,
        // ends here and does not replay the pop.
        if (next.Active)
            return;
        (former.Active, next.Active) = (false, true);
        next.StopMoves();
        next.PopUp(PopSeconds);
    }

    private void OnTransitWorld()
    {
        Swap(home, edit);
        Show();
    }

    private void OnChangeTutorial(TutorialManager.Tutorial tutorial)
    {
        if (tutorial == TutorialManager.Tutorial.ClickEditButton)
            Show();
    }

    private void ReportFirstPiece()
    {
        // The flag is set along with the first report, so later passes through this step log
        // nothing.
        if (tutorialManager.IsDoneFirstTimeTutorial(TutorialManager.Tutorial.ClickEditDoneButton))
            return;
        tutorialManager.DoneFirstTimeTutorial(TutorialManager.Tutorial.ClickEditDoneButton);
        analytics.LogEvent("done_tutorial_place_green_mat");
    }
}
