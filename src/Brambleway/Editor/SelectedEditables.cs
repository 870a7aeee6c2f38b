using Vesk.Event;

namespace Brambleway;

internal static class SelectedEditables
{
    /// <summary>The selected items that can be edited, in selection order; scenery such as the ball is excluded.</summary>
    public static Editable[] Editables(this SelectSubject selection) =>
        [.. selection.Selected.Select(thing => thing.TryGet<Editable>()).OfType<Editable>()];
}
