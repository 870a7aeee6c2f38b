namespace Brambleway;

/// <summary>The numbers are stored.</summary>
public enum ItemStatus
{
    Placed = 0,
    InInventory = 1,
    Deleted = 2,
}
