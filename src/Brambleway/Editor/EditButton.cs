using Engine;

namespace Brambleway;

/// <summary>Opens the editor on the thing that is selected in the park.</summary>
public sealed class EditButton : SelectionButton
{
    [Inject] private readonly BaseEditor baseEditor = null!;

    protected override void Click()
    {
        if (Only is { } thing)
            baseEditor.Open(thing);
    }
}
