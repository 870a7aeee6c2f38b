/*
 * Takes a fence's footprint from its id, cell and flip; Editable must be a FenceGameObject, or the
 * cast throws.
 */
using Engine;
using Vesk.Serializable;

namespace Brambleway;

public sealed class FencePlacableChecker : StandingPlacableChecker
{
    [Inject] private readonly Fence fence = null!;

    private FenceGameObject MyFence => (FenceGameObject)Editable;

    public override Area FootprintAt(Vector2Int isoCellIndex) =>
        fence.CalculateIsoBoundaryAt(MyFence.Id, isoCellIndex, MyFence.IsFlipped);
}
