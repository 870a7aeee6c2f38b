using System.Numerics;
using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Long fences are continued only along their own axis.</summary>
public sealed class FencePlaceHelper : PlaceHelper<Fence.Id, Fence.Data, FenceGameObject>
{
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;
    [Inject] private readonly Pools pools = null!;

    protected override ItemModel<Fence.Id, Fence.Data, FenceGameObject> Model => fence;

    /// <summary>A fence reaches half a cell into its neighbours.</summary>
    protected override float GhostSize => .56f;

    protected override Vector2Int[] WaysOf(FenceGameObject piece)
    {
        var length = fenceDic.Get(piece.Id).Size.y;
        Vector2Int[] alongX = [new(length, 0), new(-length, 0)];
        Vector2Int[] alongY = [new(0, -length), new(0, length)];
        if (piece.IsSizeSquare())
            return [.. alongX, .. alongY];
        return piece.IsFlipped ? alongX : alongY;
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

    protected override int DivisorOf(FenceGameObject piece) => piece.IsSizeSquare() ? 4 : 8;

    protected override FenceGameObject? Spawn(Fence.Id id) => pools.Spawn(id);
}
