using Engine;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Shows the cells within a given distance of the park's centre, and tests the coordinate conversion of each.</summary>
public sealed class CellDisplayer(Vector2Int size) : Component
{
    [Inject] private readonly TestTilePool testTilePool = null!;
    [Inject] private readonly Isometric isometric = null!;

    protected override void FirstFrame()
    {
        for (var x = -size.x; x <= size.x; x++)
        {
            for (var y = -size.y; y <= size.y; y++)
            {
                if (isometric.IsValidWorldCell(new(x, y)))
                    Display(new(x, y));
            }
        }
    }

    private void Display(Vector2Int cell)
    {
        testTilePool.Spawn().Place(cell);
        if (isometric.ConvertToWorldCell(isometric.ConvertToIsometricCell(cell)) != cell)
            Logger.Error("Convert fail", nameof(CellDisplayer));
    }
}
