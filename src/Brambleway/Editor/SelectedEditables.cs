using Vesk.Event;

namespace Brambleway;

internal static class SelectedEditables
{
    /// <summary>The selected items that can be edited, in selection order; scenery such as the ball is excluded.</summary>
    public static Editable[] Editables(this SelectSubject selection) =>
        [.. selection.Selected.Select(thing => thing.TryGet<Editable>()).OfType<Editable>()];

    /// <summary>The only selected piece, if it was taken out of the inventory.</summary>
    public static Editable? InHand(this SelectSubject selection) =>
        selection.Selected is [var only] && only.TryGet<Editable>() is { IsInHand: true } piece ? piece : null;
}
