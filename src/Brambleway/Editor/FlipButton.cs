using Engine;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>Mirrors the selected item. Without room there, it goes to the nearest place that has some.</summary>
public sealed class FlipButton : SelectionButton
{
    [Inject] private readonly Isometric isometric = null!;

    protected override EditKey[] Keys => [EditKey.Left, EditKey.Right];

    protected override void Click()
    {
        if (Only is not { } piece)
            return;
        piece.Flip();
        if (!piece.HasRoom() && SpotFinder.Find(piece, Isometric.PositionOf(piece.Footprint.Middle)) is { } cell)
            piece.Translator.Translate(isometric.ConvertToWorldCell(cell));
    }
}
