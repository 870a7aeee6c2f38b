using System.Numerics;
using Engine;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Finds the isometric cell for a piece that is wanted at some place of the world.</summary>
public static class SpotFinder
{
    /// <summary>How many cells beside the pointer a piece may lie.</summary>
    private const int Reach = 2;

    /// <summary>In cells. Enough for a fence to join the row beside the pointer, but no row that is farther away.</summary>
    private const float LineBonus = .5f;

    private static readonly Vector2Int FirstTile = FreshYard.TileCells(Yard.All[0]).First();

    /// <summary>The nearest cell at which the piece has room, or null if there is none within so many cells.</summary>
    public static Vector2Int? Find(Editable piece, Vector2 place, int reach = Reach) => FindAll(piece, place, reach).FirstOrDefault();

    /// <summary>
    /// The cells at which the piece has room within so many cells and in sight, the nearest first. A tile keeps to the grid of its
    /// row; the first one of a row keeps to that of the yards.
    /// </summary>
    public static IEnumerable<Vector2Int?> FindAll(Editable piece, Vector2 place, int reach, Area? sight = null)
    {
        var middle = piece.FootprintAt(default).Middle;
        var wanted = Isometric.PointAt(place) - middle;
        var (origin, step) = piece switch
        {
            TileGameObject { IsAimed: true } tile => (tile.TranslatorIsoCellIndex, Tile.Side),
            TileGameObject => (FirstTile, Tile.Side),
            _ => (default, 1),
        };
        return Around(wanted, origin, step, reach)
            .Where(cell => sight?.Contains(Isometric.PositionOf(PointOf(cell) + middle)) != false)
            .OrderBy(cell => Isometric.PositionOf(PointOf(cell) - wanted).Length() - (piece.IsInLine(cell) ? LineBonus : 0))
            .Where(piece.HasRoom)
            .Cast<Vector2Int?>();
    }

    private static IEnumerable<Vector2Int> Around(Vector2 wanted, Vector2Int origin, int step, int reach)
    {
        var (x, y) = (Nearest(wanted.X, origin.x, step), Nearest(wanted.Y, origin.y, step));
        for (var i = -reach / step; i <= reach / step; i++)
        {
            for (var j = -reach / step; j <= reach / step; j++)
                yield return new(x + i * step, y + j * step);
        }
    }

    private static int Nearest(float wanted, int origin, int step) => origin + step * (int)MathF.Round((wanted - origin) / step);

    private static Vector2 PointOf(Vector2Int cell) => new(cell.x, cell.y);
}
