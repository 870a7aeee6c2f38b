/*
 * Looks up what a piece is worth and sums that over what is placed. Nothing is cached: each read
 * of Total walks all placed furniture, fences and tiles.
 */
namespace Brambleway;

/// <summary>Adds up the decor points of all that stands in the park.</summary>
public sealed class ParkDecor(DecorPoints points, FurnitureScriptableDictionary furnitureDic, Furniture furniture, Fence fence, Tile tile)
{
    public int Total =>
        furniture.Placed.Values.Sum(record => PointsOf(record.Id))
        + fence.Placed.Values.Sum(record => PointsOf(record.Id))
        + tile.Placed.Values.Sum(record => PointsOf(record.Id));

    /// <summary>
    /// Furniture is valued by its grade alone, so two pieces of one grade count the same.
    /// </summary>
    public int PointsOf(Furniture.Id id) => points.GetFurniturePoints(furnitureDic.Get(id).Grade);

    public int PointsOf(Fence.Id id) => points.GetFencePoints(id);

    public int PointsOf(Tile.Id id) => points.GetTilePoints(id);
}
