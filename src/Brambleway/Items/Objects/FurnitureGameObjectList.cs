/*
 * Keeps the furniture by yard and, beside it, the pieces with seats by instance id, so that one on
 * the border of two yards still counts once.
 */
namespace Brambleway;

public sealed class FurnitureGameObjectList(
    Furniture furniture,
    MyArea myArea,
    Furniture.PlaceSubject placeSubject,
    Furniture.ReturnToInventorySubject returnToInventorySubject,
    Furniture.DeleteSubject deleteSubject)
    : GameObjectList<Furniture.Id, Furniture.Data, FurnitureGameObject>(
        furniture, myArea, placeSubject, returnToInventorySubject, deleteSubject)
{
    private readonly Dictionary<int, AttachableFurnitureGameObject> placedAttachable = [];

    /// <summary>Where animals can sit.</summary>
    public IReadOnlyCollection<AttachableFurnitureGameObject> PlacedAttachable => placedAttachable.Values;

    public override void AddToPlacedList(FurnitureGameObject gameObject)
    {
        // Must come first: the base calls ClearPlacedList, whose override would remove a seat
        // entry that was added before.
        base.AddToPlacedList(gameObject);
        if (gameObject is AttachableFurnitureGameObject attachable)
            placedAttachable[gameObject.Data.InstanceId] = attachable;
    }

    public override void ClearPlacedList(FurnitureGameObject gameObject)
    {
        base.ClearPlacedList(gameObject);
        // Does nothing for a piece without seats or one not listed yet.
        placedAttachable.Remove(gameObject.Data.InstanceId);
    }

    public override void Clear()
    {
        base.Clear();
        // The base empties its yards without calling ClearPlacedList, so the seats would otherwise
        // stay.
        placedAttachable.Clear();
    }
}
