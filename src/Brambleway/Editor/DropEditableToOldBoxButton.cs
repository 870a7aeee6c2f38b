/*
 * Sends each selected thing back to the inventory, then refreshes the open tab once, after the
 * last of them has gone.
 */
using Engine;

namespace Brambleway;

/// <summary>Puts the selected things back into the inventory.</summary>
public sealed class DropEditableToOldBoxButton : SelectionButton
{
    [Inject] private readonly BaseEditor baseEditor = null!;

    protected override EditKey[] Keys => [EditKey.Delete];

    protected override void Click()
    {
        foreach (var thing in Selected)
            thing.DropToOldBox();
        baseEditor.CurrentTab?.UpdateView();
    }
}
