/*
 * Gives the generic PlaceHelper what is particular to tiles: their model, their pool, their
 * sprites and the stored flag for the row hint.
 */
using Engine;
using Vesk.Persistence;
using Vesk.Serializable;

namespace Brambleway;

public sealed class TilePlaceHelper : PlaceHelper<Tile.Id, Tile.Data, TileGameObject>
{
    /// <summary>
    /// Steps of one Tile.Side along each axis, both ways and never diagonal; WaysOf returns these
    /// same four for every piece.
    /// </summary>
    private static readonly Vector2Int[] Ways = [new(Tile.Side, 0), new(-Tile.Side, 0), new(0, Tile.Side), new(0, -Tile.Side)];

    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly Pools pools = null!;
    [Inject] private readonly RowHintPersistence knowsRows = null!;

    public override BoolPersistence KnowsRows => knowsRows;

    protected override ItemModel<Tile.Id, Tile.Data, TileGameObject> Model => tile;

    protected override Vector2Int[] WaysOf(TileGameObject piece) => Ways;

    protected override Sprite SpriteAt(TileGameObject piece, Vector2Int cell) => piece.SingleAt(cell);

    protected override TileGameObject? Spawn(Tile.Id id) => pools.Spawn(id);
}
