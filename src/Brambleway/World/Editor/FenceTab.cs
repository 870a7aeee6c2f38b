/*
 * Fills the inherited inventory tab with fences: the model comes from Fence, drawing and name are
 * looked up by id, and the objects are taken from the pools, which may yield null.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

public sealed class FenceTab : InventoryTab<Fence.Id, Fence.Data, FenceGameObject>
{
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;
    [Inject] private readonly Pools pools = null!;

    protected override ItemModel<Fence.Id, Fence.Data, FenceGameObject> Model => fence;

    protected override (string Key, Item Drawing, Language.Id Name) Describe(Fence.Id id) =>
        ($"Fences/{id}", fenceDic.Get(id).Drawing, fenceDic.Get(id).Name);

    protected override FenceGameObject? Spawn(Fence.Id id) => pools.Spawn(id);
}
