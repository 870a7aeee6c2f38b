namespace Brambleway;

/// <summary>Which furniture each slot box offers now, so that two boxes don't offer the same piece. Not stored.</summary>
public sealed class RandomBoxes
{
    private readonly Dictionary<int, Furniture.Id> offered = [];

    public void ReportRefill(int randomBoxId, Furniture.Id furnitureId) => offered[randomBoxId] = furnitureId;

    public void ClearRefill(int randomBoxId) => offered.Remove(randomBoxId);

    public bool ExistRefilledList(Furniture.Id furnitureId) => offered.ContainsValue(furnitureId);
}
