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

    public void Toggle()
    {
        if (!MayToggle())
            return;
        switch (tutorialManager.CurrentTutorial)
        {
            case TutorialManager.Tutorial.None or > TutorialManager.Tutorial.DoneWelcome when subScene.Current == SubScene.Scene.BaseEditor:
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
                break;
            case TutorialManager.Tutorial.ClickEditDoneButton:
                baseEditor.Close();
                break;
        }
    }

    protected override void Created()
    {
        base.Created();
        edit.Clicked = home.Clicked = Toggle;
        edit.MayClick = home.MayClick = MayToggle;
        home.Active = false;
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => Swap(edit, home)));
        Own(worldTransitSubject.Stream.Subscribe(_ => Swap(home, edit)));
    }

    /// <summary>A later tutorial may begin while the editor is open, and must not lock the player in.</summary>
    private bool MayToggle() => !IsLock && tutorialManager.CurrentTutorial switch
    {
        TutorialManager.Tutorial.None
            or TutorialManager.Tutorial.ClickEditButton
            or TutorialManager.Tutorial.ClickEditDoneButton => true,
        var step => step > TutorialManager.Tutorial.DoneWelcome && subScene.Current == SubScene.Scene.BaseEditor,
    };

    private static void Swap(Touchable former, Touchable next)
    {
        if (next.Active)
            return;
        former.Active = false;
        next.Active = true;
        next.PopUp(PopSeconds);
    }
}
