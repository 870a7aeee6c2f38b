/*
 * Lists the player's fences and, when one is offered, places it in a gap of a standing fence line
 * near the middle of the free view, if one has room for it.
 */
using Engine;
using Vesk.Isometric;

namespace Brambleway;

public sealed class FenceTab : InventoryTab<Fence.Id, Fence.Data, FenceGameObject>
{
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;
    [Inject] private readonly Pools pools = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly SpotInView spotInView = null!;
    [Inject] private readonly FenceGaps fenceGaps = null!;

    protected override ItemModel<Fence.Id, Fence.Data, FenceGameObject> Model => fence;

    protected override IItemValue ValueOf(Fence.Id id) => fenceDic.Get(id);

    protected override FenceGameObject? Spawn(Fence.Id id) => pools.Spawn(id);

    protected override void Offer(FenceGameObject thing)
    {
        // The pattern fails on null, so without a fitting gap the base class picks the spot. A gap
        // also decides the flip, so that the piece lines up with the fence beside it.
        if (fenceGaps.Find(thing, spotInView.Free) is var (cell, isFlipped))
            thing.ShowAt(thing.Data, isometric.ConvertToWorldCell(cell), isFlipped);
        else
            base.Offer(thing);
    }
}
