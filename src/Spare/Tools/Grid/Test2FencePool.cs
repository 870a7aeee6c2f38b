/*
 * Pools test fences and passes each spawn and despawn on to the fence itself.
 */
using Engine;

namespace Brambleway;

public sealed class Test2FencePool(SceneObject parent, Func<SceneObject> template) : Pool<Test2Fence>(parent, template)
{
    protected override void Spawned(Test2Fence item) => item.OnSpawned();

    protected override void Despawned(Test2Fence item) => item.OnDespawned();
}
