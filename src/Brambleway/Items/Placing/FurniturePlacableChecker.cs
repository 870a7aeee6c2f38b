/*
 * Takes the footprint of a piece of furniture from its id, cell and flip; Editable must be a
 * FurnitureGameObject, or the cast throws.
 */
using Engine;
using Vesk.Serializable;

namespace Brambleway;

public sealed class FurniturePlacableChecker : StandingPlacableChecker
{
    [Inject] private readonly Furniture furniture = null!;

    private FurnitureGameObject MyFurniture => (FurnitureGameObject)Editable;

    public override Area FootprintAt(Vector2Int isoCellIndex) =>
        furniture.CalculateIsoBoundaryAt(MyFurniture.Id, isoCellIndex, MyFurniture.IsFlipped);
}
