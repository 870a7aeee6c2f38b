namespace Brambleway;

public interface IItemHistory
{
    /// <summary>Returns what undoes the changes since the last call, or null if there are none.</summary>
    Action? TakeChanges();
}
