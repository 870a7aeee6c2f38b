using Engine;

namespace Brambleway;

public sealed class FenceTab : InventoryTab<Fence.Id, Fence.Data, FenceGameObject>
{
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;
    [Inject] private readonly Pools pools = null!;

    protected override ItemModel<Fence.Id, Fence.Data, FenceGameObject> Model => fence;

    protected override IItemValue ValueOf(Fence.Id id) => fenceDic.Get(id);

    protected override FenceGameObject? Spawn(Fence.Id id) => pools.Spawn(id);
}
