/*
 * Lists the placed fences by yard, and raises HasChanged when one is added or removed, so that
 * FenceEnds counts the ends again in its next update.
 */
namespace Brambleway;

public sealed class FenceGameObjectList(
    Fence fence,
    MyArea myArea,
    Fence.PlaceSubject placeSubject,
    Fence.ReturnToInventorySubject returnToInventorySubject,
    Fence.DeleteSubject deleteSubject)
    : GameObjectList<Fence.Id, Fence.Data, FenceGameObject>(fence, myArea, placeSubject, returnToInventorySubject, deleteSubject)
{
    /// <summary>Whether <see cref="FenceEnds"/> must look at them again.</summary>
    public bool HasChanged { get; set; }

    /// <summary>All that stand in the park.</summary>
    public IEnumerable<FenceGameObject> All() => Yard.All.SelectMany(yard => PlacedIn(yard.Id)).Distinct();

    public override void AddToPlacedList(FenceGameObject gameObject)
    {
        // The base first calls ClearPlacedList, overridden below, so a moved fence leaves its old
        // yards before it is listed anew.
        base.AddToPlacedList(gameObject);
        HasChanged = true;
    }

    public override void ClearPlacedList(FenceGameObject gameObject)
    {
        base.ClearPlacedList(gameObject);
        HasChanged = true;
    }
}
