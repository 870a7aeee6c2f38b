using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Places the selected items at their current cells, where those are valid.</summary>
public sealed class ConfirmEditableButton : SelectionButton
{
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly DeselectSubject deselectSubject = null!;
    [Inject] private readonly EditableTranslator.TranslateSubject translateSubject = null!;

    [Inject] private readonly TilePlaceHelper tilePlaceHelper = null!;
    [Inject] private readonly FencePlaceHelper fencePlaceHelper = null!;
    [Inject] private readonly RowHintPersistence knowsRows = null!;

    private readonly EditorHint hint = new(new(.5f, 1, 0, 156)) { Active = false, Floats = true };
    private bool isOutdated = true;
    private bool tellsOfRows;

    protected override EditKey[] Keys => [EditKey.Enter];

    protected override void Created()
    {
        base.Created();
        Object.Parent!.Add(hint);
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
        var hasRoom = Array.Exists(selected, static thing => thing.HasRoom());
        Advise(selected);
        if (selected.Length > 0)
            ShowRoom(hasRoom);
    }

    protected override void Click() => touchController.DeselectAll();

    /// <summary>Says once how to lay a row, and always how to take a piece out of a group.</summary>
    private void Advise(Editable[] selected)
    {
        if (selected.Length > 1)
        {
            (hint.Active, hint.Words) = (true, Language.Id.ClickLeavesOut);
            return;
        }
        var hasGhosts = tilePlaceHelper.ShowsGhosts || fencePlaceHelper.ShowsGhosts;
        hint.Active = !knowsRows.Value && (hasGhosts || selected is [TileGameObject { IsNew: true }]);
        hint.Words = hasGhosts ? Language.Id.GhostsLayRows : Language.Id.DragLaysRows;
        tellsOfRows |= hint.Active;
        if (tellsOfRows && selected.Length == 0)
            knowsRows.Value = true;
    }

    private void ShowRoom(bool hasRoom)
    {
        var button = (RoundButton)Object;
        button.LooksOff = !hasRoom;
        button.Sign = hasRoom ? Icons.Check : Icons.Cross;
        button.Caption = (hasRoom ? Language.Id.PutDown : Language.Id.NoRoom).Text();
    }
}
