namespace Brambleway;

/// <summary>The numbers are stored, under the name of each kind's own status.</summary>
public enum ItemStatus
{
    Placed = 0,
    InInventory = 1,
    Deleted = 2,
}
