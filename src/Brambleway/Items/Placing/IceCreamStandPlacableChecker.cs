/*
 * Asks the edited stand itself for its footprint, so Editable must be the IceCreamStand.
 */
using Engine;
using Vesk.Serializable;

namespace Brambleway;

public sealed class IceCreamStandPlacableChecker : StandingPlacableChecker
{
    public override Area FootprintAt(Vector2Int isoCellIndex) =>
        ((IceCreamStand)Editable).CalculateIsoBoundaryAt(isoCellIndex);
}
