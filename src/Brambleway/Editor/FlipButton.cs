using Engine;

namespace Brambleway;

/// <summary>Mirrors the selected item.</summary>
public sealed class FlipButton : SelectionButton
{
    protected override EditKey[] Keys => [EditKey.Left, EditKey.Right];

    /// <summary>A piece that turns around its middle would hop away from the finger that drags it.</summary>
    protected override bool TakesKeys => base.TakesKeys && Stage.Input.Down.Count == 0;

    protected override void Click() => Only?.Flip();
}
