namespace Brambleway;

/// <summary>A drop target for the ice cream. Its object has a hit area and is named "Holder", "Paw" or "TrashCan".</summary>
public interface IDragAndDropable
{
    void DoAction();
}
