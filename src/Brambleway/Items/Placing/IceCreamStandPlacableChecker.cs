using Engine;
using Vesk.Serializable;

namespace Brambleway;

public sealed class IceCreamStandPlacableChecker : StandingPlacableChecker
{
    protected override Area FootprintAt(Vector2Int isoCellIndex) =>
        ((IceCreamStand)Editable).CalculateIsoBoundaryAt(isoCellIndex);
}
