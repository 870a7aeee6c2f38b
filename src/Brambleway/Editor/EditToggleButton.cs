using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Opens or closes the editor; there is one button for each.</summary>
public sealed class EditToggleButton(Touchable edit, Touchable home) : DockPiece(slot: 1)
{
    private const float PopSeconds = .24f;

    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;

    protected override Element Seated => edit;

    protected override bool StaysInEditor => true;

    /// <summary>
    /// What a click does now, or null if it is ignored. A later tutorial may begin while the editor is open, and must not lock the
    /// player in.
    /// </summary>
    private Action? Answer => tutorialManager.CurrentTutorial switch
    {
        _ when IsLock => null,
        TutorialManager.Tutorial.ClickEditButton => Open,
        TutorialManager.Tutorial.ClickEditDoneButton => baseEditor.Close,
        TutorialManager.Tutorial.None or > TutorialManager.Tutorial.DoneWelcome when subScene.Current == SubScene.Scene.BaseEditor => Close,
        TutorialManager.Tutorial.None => Open,
        _ => null,
    };

    public void Toggle() => Answer?.Invoke();

    protected override void Created()
    {
        base.Created();
        edit.Clicked = home.Clicked = Toggle;
        edit.MayClick = home.MayClick = () => Answer != null;
        home.Active = false;
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => Swap(edit, home)));
        Own(worldTransitSubject.Stream.Subscribe(_ => Swap(home, edit)));
    }

    private void Open()
    {
        if (areas.Current != Areas.Id.My)
            areas.Move(Areas.Id.My);
        baseEditor.Open();
    }

    private void Close()
    {
        baseEditor.Close();
        stores.Save();
    }

    private static void Swap(Touchable former, Touchable next)
    {
        if (next.Active)
            return;
        former.Active = false;
        next.Active = true;
        next.PopUp(PopSeconds);
    }
}
