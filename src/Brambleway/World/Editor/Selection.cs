using Vesk.Event;

namespace Brambleway;

internal static class Selection
{
    /// <summary>
    /// The selected things that the player can arrange, in the order in which they were selected. A ball that lies around is
    /// none.
    /// </summary>
    public static Editable[] Editables(this SelectSubject selection) =>
        [.. selection.Selected.Select(thing => thing.TryGet<Editable>()).OfType<Editable>()];
}
