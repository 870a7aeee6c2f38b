namespace Brambleway;

public sealed class FenceGameObjectList(
    Fence fence,
    MyArea myArea,
    Fence.PlaceSubject placeSubject,
    Fence.ReturnToInventorySubject returnToInventorySubject,
    Fence.DeleteSubject deleteSubject)
    : GameObjectList<Fence.Id, Fence.Data, FenceGameObject>(fence, myArea, placeSubject, returnToInventorySubject, deleteSubject);
