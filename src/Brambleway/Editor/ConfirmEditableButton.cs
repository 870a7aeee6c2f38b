using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Places the selected items at their current cells, where those are valid.</summary>
public sealed class ConfirmEditableButton : SelectionButton
{
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly DeselectSubject deselectSubject = null!;
    [Inject] private readonly EditableTranslator.TranslateSubject translateSubject = null!;

    private readonly Card lawnHint = LawnHint.Build(new(.5f, 1, 0, 156));
    private bool isOutdated = true;

    protected override void Created()
    {
        base.Created();
        lawnHint.Active = false;
        lawnHint.Floats = true;
        Object.Parent!.Add(lawnHint);
        Own(selectSubject.Stream.Subscribe(_ => isOutdated = true));
        Own(deselectSubject.Stream.Subscribe(_ => isOutdated = true));
        Own(translateSubject.Stream.Subscribe(_ => isOutdated = true));
    }

    /// <summary>Once a frame at most: "Select all" selects a whole floor one by one.</summary>
    protected override void Updated(float seconds)
    {
        if (!isOutdated)
            return;
        isOutdated = false;
        var selected = Selected;
        var hasRoom = Array.Exists(selected, static thing => thing.IsPlacable());
        lawnHint.Active = !hasRoom && selected is [TileGameObject tile] && tile.IsOnOtherTile;
        if (selected.Length > 0)
            ShowRoom(hasRoom);
    }

    protected override void Click()
    {
        touchController.DeselectAll();
        if (tutorialManager.CurrentTutorial != TutorialManager.Tutorial.ClickPlaceButton)
            return;
        if (furniture.IsPlaced(Furniture.Id.GreenMat))
            tutorialManager.StepNext();
        else
            tutorialManager.StepPrevious();
    }

    private void ShowRoom(bool hasRoom)
    {
        var button = (RoundButton)Object;
        button.LooksOff = !hasRoom;
        button.Sign = hasRoom ? Icons.Check : Icons.Cross;
        button.Caption = (hasRoom ? Language.Id.PutDown : Language.Id.NoRoom).Text();
    }
}
