/*
 * Tests cells against the stand, then the furniture, then the fences, and stops at the first
 * overlap; subclasses supply the footprint.
 */
using Engine;

namespace Brambleway;

/// <summary>Furniture, fences and the ice-cream stand collide with each other.</summary>
public abstract class StandingPlacableChecker : EditablePlacableChecker
{
    [Inject] private readonly FurnitureGameObjectList furnitureGameObjectList = null!;
    [Inject] private readonly FenceGameObjectList fenceGameObjectList = null!;
    [Inject] private readonly IceCreamStand iceCreamStand = null!;
    [Inject] private readonly EditGridTiles editGridTiles = null!;

    /// <summary>
    /// The edited item is left out, or it would block itself. Only the two lists take ignoresMoved:
    /// the stand counts at its current WorldCellIndex either way.
    /// </summary>
    public override bool IsFree(in Area cells, bool ignoresMoved) =>
        (Editable == iceCreamStand || !iceCreamStand.CalculateIsoBoundary(iceCreamStand.WorldCellIndex).Overlaps(cells))
        && !furnitureGameObjectList.IsTaken(cells, except: Editable, ignoresMoved)
        && !fenceGameObjectList.IsTaken(cells, except: Editable, ignoresMoved);

    protected override void ShowOnGround(bool isPlacable)
    {
        if (isPlacable)
            editGridTiles.PlayEditableAnim(Object);
        else
            editGridTiles.PlayNotEditableAnim(Object);
    }
}
