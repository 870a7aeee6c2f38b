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
        if (piece.IsSizeSquare() || MathF.Abs(way.X) > MathF.Abs(way.Y) == piece.IsFlipped)
            return;
        piece.Flip();
        if (SpotFinder.Find(piece, start) is { } cell)
            Move(piece, cell);
        else
            piece.Flip();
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
}
