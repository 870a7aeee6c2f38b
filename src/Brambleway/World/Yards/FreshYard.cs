using Vesk.Serializable;
using static Brambleway.Yard;

namespace Brambleway;

/// <summary>The initial contents of a yard, in isometric cells: fences along its corners, and grass.</summary>
public static class FreshYard
{
    private const int FencesInRun = 4;

    /// <summary>The fences are as long as a tile.</summary>
    private const int Step = Tile.Side;

    private const int TilesInRow = Size / Step;

    /// <summary>The tiles of a paved yard.</summary>
    public const int TileCount = TilesInRow * TilesInRow;

    private const int FewestDaisies = 4;
    private const int MostDaisies = 6;

    /// <summary>A whole yard is paved column by column.</summary>
    private const float ColumnSeconds = .02f;

    /// <summary>A yard is open towards the yard in the middle, which is fenced on all sides.</summary>
    public static IEnumerable<(Vector2Int Cell, bool IsFlipped)> Fences(Yard yard)
    {
        foreach (var isTop in new[] { false, true })
        {
            foreach (var isRight in new[] { false, true })
            {
                var corner = CornerOf(yard, isRight, isTop);
                for (var i = 0; i < FencesInRun && IsFenced(yard, isTop ? Side.Top : Side.Bottom); i++)
                    yield return (new(corner.x + Along(isRight, i), corner.y), true);
                for (var i = 0; i < FencesInRun && IsFenced(yard, isRight ? Side.Right : Side.Left); i++)
                    yield return (new(corner.x, corner.y + Along(isTop, i)), false);
            }
        }
    }

    public static bool IsFenced(Yard yard, Side side) => side switch
    {
        Side.Top => yard.Direction is not (Side.Bottom or Side.BottomLeft or Side.BottomRight),
        Side.Bottom => yard.Direction is not (Side.Top or Side.TopLeft or Side.TopRight),
        Side.Right => yard.Direction is not (Side.Left or Side.TopLeft or Side.BottomLeft),
        _ => yard.Direction is not (Side.Right or Side.TopRight or Side.BottomRight),
    };

    /// <summary>Column by column, with daisies here and there.</summary>
    public static IEnumerable<(Vector2Int Cell, Tile.Id Id)> Tiles(Yard yard, Random random)
    {
        var daisies = Enumerable.Range(0, TileCount).ToArray();
        random.Shuffle(daisies);
        daisies = daisies[..random.Next(FewestDaisies, MostDaisies + 1)];
        return TileCells(yard).Select((cell, i) => (cell, daisies.Contains(i) ? Tile.Id.SummerGrass2 : Tile.Id.SummerGrass));
    }

    /// <summary>Where tiles lie in a paved yard, column by column.</summary>
    public static IEnumerable<Vector2Int> TileCells(Yard yard)
    {
        var corner = CornerOf(yard, isRight: false, isTop: false);
        for (var i = 0; i < TileCount; i++)
            yield return new(corner.x + i / TilesInRow * Step, corner.y + i % TilesInRow * Step);
    }

    /// <summary>The delay before the tile at one of the <see cref="TileCells"/> appears.</summary>
    public static float DelayOf(int tile) => tile / TilesInRow * ColumnSeconds;

    /// <summary>The outermost cell of a corner.</summary>
    private static Vector2Int CornerOf(Yard yard, bool isRight, bool isTop) => new(
        (int)(isRight ? yard.Cells.Right - .5f : yard.Cells.Left + .5f),
        (int)(isTop ? yard.Cells.Top - .5f : yard.Cells.Bottom + .5f));

    /// <summary>
    /// The offset from a corner to the start of a fence, which is two cells long and never lies in the corner itself.
    /// </summary>
    private static int Along(bool isFromEnd, int fence) => isFromEnd ? -Step * (fence + 1) : 1 + Step * fence;
}
