namespace Brambleway;

/// <summary>Mirrors the selected item.</summary>
public sealed class FlipButton : SelectionButton
{
    protected override void Click() => Only?.Flip();
}
