using Engine;

namespace Brambleway;

/// <summary>Mirrors the selected item.</summary>
public sealed class FlipButton : SelectionButton
{
    protected override EditKey[] Keys => [EditKey.Left, EditKey.Right];

    protected override void Click() => Only?.Flip();
}
