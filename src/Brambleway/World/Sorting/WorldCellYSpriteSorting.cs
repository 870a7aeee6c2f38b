using Vesk.Serializable;

namespace Vesk.Isometric;

/// <summary>Draws what lies flat on the ground row by row, the nearest last.</summary>
public sealed class WorldCellYSpriteSorting(int originWorldYSortingOrder) : Brambleway.SpriteSorter
{
    protected override void OnTranslate(Vector2Int worldCell)
    {
        if (!IsLock)
            Editable.SetSortingOrderAndZDepth(originWorldYSortingOrder - worldCell.y, 0);
    }
}
