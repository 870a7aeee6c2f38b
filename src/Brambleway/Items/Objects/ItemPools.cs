/*
 * Sends each spawn and despawn to the pool of the item's id, which calls the item's own hooks on
 * the way.
 */
using Engine;

namespace Brambleway;

/// <summary>A pool for each id of a kind, made when it is first needed.</summary>
internal sealed class ItemPools<TId, TData, TItem>(SceneObject parent, Func<TId, Func<SceneObject>> templateOf)
    where TId : struct, Enum
    where TData : ItemData<TId>, new()
    where TItem : ItemGameObject<TId, TData, TItem>
{
    private readonly Dictionary<TId, ItemPool> pools = [];

    /// <summary>
    /// Replaces a pool that the id already has, so call it before the first spawn.
    /// </summary>
    public void Prepare(TId id, int size) => pools[id] = new(parent, templateOf(id), size);

    public TItem? Spawn(TId id) => Enum.IsDefined(id) ? PoolOf(id).Spawn() : null;

    public void Despawn(TItem item) => PoolOf(item.Id).Despawn(item);

    /// <summary>
    /// Size 0 makes nothing ahead; the first Spawn builds the object.
    /// </summary>
    private ItemPool PoolOf(TId id)
    {
        if (!pools.ContainsKey(id))
            Prepare(id, 0);
        return pools[id];
    }

    private sealed class ItemPool(SceneObject parent, Func<SceneObject> template, int size) : Pool<TItem>(parent, template, size)
    {
        protected override void Spawned(TItem item) => item.OnSpawned();

        protected override void Despawned(TItem item) => item.OnDespawned();
    }
}
