namespace Brambleway;

/// <summary>Turns the selected thing to its other side.</summary>
public sealed class FlipButton : SelectionButton
{
    protected override void Click() => Only?.Flip();
}
