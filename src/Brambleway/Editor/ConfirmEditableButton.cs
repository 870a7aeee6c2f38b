using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Places the selected items at their current cells, where those are valid.</summary>
public sealed class ConfirmEditableButton : SelectionButton
{
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly SelectionChanges selectionChanges = null!;
    [Inject] private readonly TilePlaceHelper tilePlaceHelper = null!;
    [Inject] private readonly FencePlaceHelper fencePlaceHelper = null!;

    private readonly EditorHint hint = new(new(.5f, 1, 0, 156)) { Active = false, Floats = true };
    private bool isOutdated = true;

    protected override EditKey[] Keys => [EditKey.Enter];

    protected override void Created()
    {
        base.Created();
        Object.Parent!.Add(hint);
        Own(selectionChanges.Stream.Subscribe(_ => isOutdated = true));
    }

    /// <summary>Once a frame at most: "Select all" selects a whole floor one by one.</summary>
    protected override void Updated(float seconds)
    {
        if (!isOutdated)
            return;
        isOutdated = false;
        var selected = Selected;
        var hasRoom = HasRoom(selected);
        if (selected.Length > 0)
            ShowRoom(hasRoom);
        if (selected.Length > 0 && !hasRoom)
            Explain(selected[0]);
        else
            Advise(selected);
    }

    protected override void Click() => touchController.DeselectAll();

    /// <summary>A click on "No room" puts the piece back. The key only places it: the player may not have read the button.</summary>
    protected override void PressKey()
    {
        if (HasRoom(Selected))
            Click();
    }

    private static bool HasRoom(Editable[] selected) => Array.Exists(selected, static thing => thing.HasRoom());

    private void Explain(Editable blocked)
    {
        hint.Active = true;
        hint.Sign = blocked switch
        {
            FenceGameObject => Icons.Fence,
            TileGameObject => Icons.Tile,
            IceCreamStand => Icons.IceCream,
            _ => Icons.Chair,
        };
        hint.Words = blocked.IsOnOwnGround() ? Language.Id.SomethingInTheWay : Language.Id.PlotIsNotYours;
    }

    /// <summary>Says how to lay a row until the player has laid one, and always how to take a piece out of a group.</summary>
    private void Advise(Editable[] selected)
    {
        hint.Sign = selected is [FenceGameObject, ..] ? Icons.Fence : Icons.Tile;
        if (selected.Length > 1)
        {
            hint.Active = true;
            hint.Words = Language.Id.ClickLeavesOut;
            return;
        }
        PlaceHelper helper = selected is [FenceGameObject] ? fencePlaceHelper : tilePlaceHelper;
        hint.Active = !helper.KnowsRows.Value && (helper.ShowsGhosts || selected is [TileGameObject { IsInHand: true }]);
        hint.Words = helper.ShowsGhosts ? Language.Id.GhostsLayRows : Language.Id.DragLaysRows;
    }

    private void ShowRoom(bool hasRoom)
    {
        var button = (RoundButton)Object;
        button.LooksOff = !hasRoom;
        button.Sign = hasRoom ? Icons.Check : Icons.Cross;
        button.Caption = (hasRoom ? Language.Id.PutDown : Language.Id.NoRoom).Text();
    }
}
