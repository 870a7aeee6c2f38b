using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Tiles lie below everything else, and collide only with other tiles.</summary>
public sealed class TilePlacableChecker : EditablePlacableChecker
{
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly TileGameObjectList tileGameObjectList = null!;

    private TileGameObject MyTile => (TileGameObject)Editable;

    public override Area FootprintAt(Vector2Int isoCellIndex) => tile.CalculateIsoBoundaryAt(MyTile.Id, isoCellIndex);

    /// <summary>Other tiles make room for it.</summary>
    public override bool HasRoom(Vector2Int isoCellIndex) => IsOnOwnGround(isoCellIndex);

    public override bool IsFree(in Area cells, bool ignoresMoved) =>
        !tileGameObjectList.IsTaken(cells, except: MyTile, ignoresMoved);
}
