using Engine;

namespace Brambleway;

/// <summary>Takes back the last step in the editor. It is visible while there is one. Ctrl+Z does the same.</summary>
public sealed class UndoButton(Element plate, Touchable button) : Component
{
    [Inject] private readonly EditHistory history = null!;

    protected override void Created()
    {
        button.Clicked = history.Undo;
        plate.Active = false;
    }

    protected override void Updated(float seconds) => plate.Active = history.HasSteps;
}
