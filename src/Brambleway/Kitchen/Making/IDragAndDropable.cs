namespace Brambleway;

/// <summary>Takes the ice cream that is dropped on it. It lies beside a hit area named "Holder", "Paw" or "TrashCan".</summary>
public interface IDragAndDropable
{
    void DoAction();
}
