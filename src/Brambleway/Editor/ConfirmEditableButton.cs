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
        var hasRoom = Array.Exists(selected, static thing => thing.IsPlacable());
        Advise(selected, hasRoom);
        if (selected.Length > 0)
            ShowRoom(hasRoom);
    }

    protected override void Click() => touchController.DeselectAll();

    /// <summary>Says why there is no room on a lawn, and once what the ghosts are for.</summary>
    private void Advise(Editable[] selected, bool hasRoom)
    {
        var isOnTile = !hasRoom && selected is [TileGameObject tile] && tile.IsOverlapping();
        var hasGhosts = !knowsRows.Value && (tilePlaceHelper.ShowsGhosts || fencePlaceHelper.ShowsGhosts);
        hint.Active = isOnTile || hasGhosts;
        hint.Words = isOnTile ? Language.Id.LawnIsTiles : Language.Id.GhostsLayRows;
        tellsOfRows |= hasGhosts;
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
