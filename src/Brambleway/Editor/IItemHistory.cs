namespace Brambleway;

public interface IItemHistory
{
    /// <summary>Returns the changes since the last call, or null if there are none.</summary>
    EditStep? TakeChanges();
}
