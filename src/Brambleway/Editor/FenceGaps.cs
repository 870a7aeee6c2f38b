using System.Numerics;
using Engine;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Finds the gap that a new fence is probably meant to close.</summary>
public sealed class FenceGaps(Fence model, FenceScriptableDictionary fenceDic, FenceGameObjectList fences, FurnitureGameObjectList furniture, MyArea myArea)
{
    /// <summary>In cells, from the middle of the view.</summary>
    private const float Reach = 4;

    /// <summary>Along its axis, from either end of a fence.</summary>
    private static readonly int[] Directions = [-1, 1];

    /// <summary>
    /// The cell of the first piece, beside the post at one end of the gap, so that whole pieces fill it. Null if no gap near the middle of
    /// the view has room for one.
    /// </summary>
    public (Vector2Int Cell, bool IsFlipped)? Find(FenceGameObject piece, Area view)
    {
        var length = fenceDic.Get(piece.Id).Size.y;
        var looked = Isometric.PointAt(view.Middle);
        var spots =
            from yard in Yard.All
            where yard.Cells.Grow(Reach).Contains(looked)
            from end in fences.PlacedIn(yard.Id)
            from direction in Directions
            let gap = GapBeside(end, direction)
            where gap.Count >= length && gap.Exists(cell => Vector2.Distance(new(cell.x, cell.y), looked) <= Reach)
            let first = direction > 0 ? gap[0] : gap[length - 1]
            let footprint = model.CalculateIsoBoundaryAt(piece.Id, first, end.IsFlipped)
            where piece.IsPlacable(footprint) && view.Contains(Isometric.PositionOf(footprint.Middle))
            orderby Vector2.Distance(footprint.Middle, looked)
            select ((Vector2Int, bool)?)(first, end.IsFlipped);
        return spots.FirstOrDefault();
    }

    /// <summary>The free cells from the end of a fence to whatever closes its line. Empty if nothing does.</summary>
    private List<Vector2Int> GapBeside(FenceGameObject fence, int direction)
    {
        var step = fence.IsFlipped ? new Vector2Int(direction, 0) : new(0, direction);
        var gap = new List<Vector2Int>();
        for (var cell = direction > 0 ? fence.Reach().Last() : fence.Reach().First(); ; cell += step)
        {
            if (!myArea.IsOwn(new Vector2(cell.x, cell.y)))
                return [];
            var ground = Yard.WithoutEdges(Area.Around(new(cell.x, cell.y), new(1)));
            if (furniture.IsTaken(ground))
                return gap;

            // A fence that runs across is no end of the gap, but a corner is: there, the other one only reaches to the cell.
            var near = fences.FindIn(ground.Grow(.5f));
            if (Array.Find(near, other => fences.CellsOf(other).Overlaps(ground)) is { } standing)
                return standing.IsFlipped == fence.IsFlipped ? gap : [];
            if (Array.Exists(near, other => other.IsFlipped != fence.IsFlipped && other.Reach().Contains(cell)))
                return gap;
            gap.Add(cell);
        }
    }
}
