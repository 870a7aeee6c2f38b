using Vesk.Serializable;

namespace Brambleway;

/// <summary>Notices where the ice-cream stand has been put, and returns it to where it was.</summary>
public sealed class StandHistory(IceCreamStand stand) : IItemHistory
{
    private Vector2Int cell;

    public EditStep? TakeChanges()
    {
        var before = cell;
        cell = stand.WorldCellIndex;
        return cell == before ? null : new(() => MoveBack(before), static () => true, [before]);
    }

    private Editable[] MoveBack(Vector2Int before)
    {
        stand.WorldCellIndex = before;
        return [stand];
    }
}
