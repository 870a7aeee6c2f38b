using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Places the selected items at their current cells, and sends back those that have no room there.</summary>
public sealed class ConfirmEditableButton : SelectionButton
{
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly SelectionChanges selectionChanges = null!;

    private bool isOutdated = true;

    protected override EditKey[] Keys => [EditKey.Enter];

    /// <summary>Also in the tutorial that asks for a click on it.</summary>
    protected override bool TakesKeys => touchController.IsParkFree;

    protected override void Created()
    {
        base.Created();
        Own(selectionChanges.Stream.Subscribe(_ => isOutdated = true));
    }

    /// <summary>Once a frame at most: "Select all" selects a whole floor one by one.</summary>
    protected override void Updated(float seconds)
    {
        if (isOutdated && Selected is [_, ..] selected)
            ShowRoom(HasRoom(selected));
        isOutdated = false;
    }

    protected override void Click() => touchController.DeselectAll();

    /// <summary>The key never sends a piece back: the player may not have read the button.</summary>
    protected override void PressKey()
    {
        if (HasRoom(Selected))
            Click();
    }

    private static bool HasRoom(Editable[] selected) => Array.Exists(selected, static thing => thing.HasRoom());

    private void ShowRoom(bool hasRoom)
    {
        var button = (RoundButton)Object;
        button.Color = hasRoom ? Theme.Pay : Theme.Close;
        button.Sign = hasRoom ? Icons.Check : Icons.Cross;
        button.Caption = (hasRoom ? Language.Id.PutDown : Language.Id.Cancel).Text();
    }
}
