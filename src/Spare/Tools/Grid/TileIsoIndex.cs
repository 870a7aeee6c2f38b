using Engine;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Writes into its label the isometric cell of the tile above it, whenever that moves.</summary>
public sealed class TileIsoIndex : Component
{
    [Inject] private readonly Isometric isometric = null!;

    protected override void Created() => Object.Parent!.Get<EditableTranslator>().OnTranslate += Show;

    private void Show(Vector2Int worldCell)
    {
        var cell = isometric.ConvertToIsometricCell(worldCell);
        ((Label)Object).Text = $"{cell.x}, {cell.y}";
    }
}
