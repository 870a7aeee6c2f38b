/*
 * Switches between the park and the editor by way of Toggle, which both buttons and
 * BaseEditor.GoBack call. The click itself doesn't exchange the buttons: Created subscribes to the
 * two transit subjects, so they also change when EditButton opens the editor. MayToggle decides
 * from the lock, the tutorial and the current scene whether a switch is allowed.
 */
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
    [Inject] private readonly TravelClouds travelClouds = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;

    protected override Element Seated => edit;

    protected override bool StaysInEditor => true;

    private bool IsEditing => subScene.Current == SubScene.Scene.BaseEditor;

    /// <summary>
    /// Asks MayToggle again, since GoBack arrives here without passing a button's MayClick.
    /// </summary>
    public void Toggle()
    {
        if (!MayToggle())
            return;
        if (IsEditing)
            Close();
        else
            Open();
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
        TutorialManager.Tutorial.None => true,
        TutorialManager.Tutorial.ClickEditButton => !IsEditing,
        TutorialManager.Tutorial.ClickEditDoneButton => IsEditing,
        var step => step > TutorialManager.Tutorial.DoneWelcome && IsEditing,
    };

    private void Open()
    {
        // The trip to the player's own area is started before the editor opens.
        if (areas.Current != Areas.Id.My)
            travelClouds.TravelTo(Areas.Id.My);
        baseEditor.Open();
    }

    private void Close()
    {
        // Closing comes before saving because it deselects everything, which places each item or
        // returns it to its previous cell.
        baseEditor.Close();

        // A game that ends in the first tutorial begins anew.
        if (!tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
            stores.Save();
    }

    private static void Swap(Touchable former, Touchable next)
    {
        // A transit to the scene whose button is already showing must not play the pop again.
        if (next.Active)
            return;
        former.Active = false;
        next.Active = true;
        next.PopUp(PopSeconds);
    }
}
