using System.Numerics;
using Engine;
using Vesk.Persistence;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Long fences are continued only along their own axis.</summary>
public sealed class FencePlaceHelper : PlaceHelper<Fence.Id, Fence.Data, FenceGameObject>
{
    /// <summary>A fence so many cells nearer to the viewer may cover a part of the one behind it.</summary>
    private const int Height = 3;

    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;
    [Inject] private readonly FenceGameObjectList fences = null!;
    [Inject] private readonly Pools pools = null!;
    [Inject] private readonly FenceRowHintPersistence knowsRows = null!;
    [Inject] private readonly EditGridTiles editGridTiles = null!;
    [Inject] private readonly MyArea myArea = null!;

    /// <summary>What is drawn over the ghosts: the piece in the hand, and the fences nearer to the viewer.</summary>
    private readonly List<FenceGameObject> covering = [];

    public override BoolPersistence KnowsRows => knowsRows;

    protected override ItemModel<Fence.Id, Fence.Data, FenceGameObject> Model => fence;

    /// <summary>The draw order of the fences changes while the view moves.</summary>
    protected override int OrderOfGhosts
    {
        get
        {
            var order = PlaceGhost.StandingOrder;
            foreach (var fence in covering)
                order = Math.Min(order, fence.SortingGroupOrder - 1);
            return order;
        }
    }

    /// <summary>They join as real ones do.</summary>
    protected override float SizeOfGhosts(float swing) => 1;

    protected override Vector2Int[] WaysOf(FenceGameObject piece)
    {
        var length = fenceDic.Get(piece.Id).Size.y;
        Vector2Int[] alongX = [new(length, 0), new(-length, 0)];
        Vector2Int[] alongY = [new(0, -length), new(0, length)];
        if (piece.IsSizeSquare())
            return [.. alongX, .. alongY];
        return piece.IsFlipped ? alongX : alongY;
    }

    protected override void Begin(FenceGameObject piece)
    {
        covering.Clear();
        covering.Add(piece);
    }

    protected override void Turn(FenceGameObject piece, Vector2 start, Vector2 way)
    {
        if (piece.IsSizeSquare())
            return;
        if (MathF.Abs(way.X) > MathF.Abs(way.Y) != piece.IsFlipped)
        {
            piece.Flip();
            if (SpotFinder.Find(piece, start) is { } cell)
                Move(piece, cell);
            else
                piece.Flip();
        }
        KeepToGrid(piece, way);
    }

    protected override bool CanGoOnAt(FenceGameObject piece, Vector2Int cell) =>
        base.CanGoOnAt(piece, cell) && EndsOnOwnGround(piece, cell, piece.IsFlipped);

    /// <summary>It leaves the cell in the corner free, to whose middle both fences reach.</summary>
    protected override Next? TurnAfter(FenceGameObject last, Vector2Int stepBefore, Vector2 way)
    {
        var length = fenceDic.Get(last.Id).Size.y;
        var (along, across) = last.IsFlipped ? (way.X, way.Y) : (way.Y, way.X);
        if (stepBefore == default || last.IsSizeSquare() || MathF.Abs(across) < MathF.Max(MathF.Abs(along), StepShare * length))
            return null;
        var corner = stepBefore.x + stepBefore.y > 0 ? last.Reach().Last() : last.Reach().First();
        var (first, step) = across > 0 ? (1, length) : (-length, -length);
        var cell = corner + (last.IsFlipped ? new Vector2Int(0, first) : new(first, 0));
        return last.IsPlacable(fence.CalculateIsoBoundaryAt(last.Id, cell, !last.IsFlipped)) && EndsOnOwnGround(last, cell, !last.IsFlipped)
            ? new(cell, last.IsFlipped ? new(0, step) : new(step, 0), !last.IsFlipped)
            : null;
    }

    protected override void MarkGround(PlaceGhost ghost, FenceGameObject piece, Vector2Int cell)
    {
        var footprint = piece.FootprintAt(cell);
        ClearGround(ghost);
        editGridTiles.Place(ghost.Object, cell, new((int)MathF.Round(footprint.Width), (int)MathF.Round(footprint.Height)));
        editGridTiles.MarkOffered(ghost.Object);
        var before = new Area(footprint.Left - Height, footprint.Bottom - Height, footprint.Right, footprint.Top);
        covering.AddRange(fences.FindIn(Yard.WithoutEdges(before), except: piece));
    }

    protected override void ClearGround(PlaceGhost ghost) => editGridTiles.RemoveAll(ghost.Object);

    protected override int DivisorOf(FenceGameObject piece) => piece.IsSizeSquare() ? 4 : 8;

    protected override FenceGameObject? Spawn(Fence.Id id) => pools.Spawn(id);

    /// <summary>
    /// All fences of a new yard begin at even cells. A row that begins in the open does so, too, and therefore ends at the border, not
    /// half a piece before it.
    /// </summary>
    private void KeepToGrid(FenceGameObject piece, Vector2 way)
    {
        var cell = piece.TranslatorIsoCellIndex;
        if (piece.IsPutDown || (piece.IsFlipped ? cell.x : cell.y) % 2 == 0 || piece.ContinuesRow(cell))
            return;
        var step = MathF.Sign(piece.IsFlipped ? way.X : way.Y);
        foreach (var shift in new[] { -step, step })
        {
            var spot = cell + (piece.IsFlipped ? new Vector2Int(shift, 0) : new(0, shift));
            if (!CanGoOnAt(piece, spot))
                continue;
            Move(piece, spot);
            return;
        }
    }

    /// <summary>In a gate, a fence has room where one of its ends would stand beyond the border.</summary>
    private bool EndsOnOwnGround(FenceGameObject piece, Vector2Int cell, bool isFlipped) =>
        piece.ReachAt(cell, isFlipped).All(reached => myArea.IsOwn(new Vector2(reached.x, reached.y)));
}
