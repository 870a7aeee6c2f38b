/*
 * Pools test tiles and passes each spawn and despawn on to the tile itself.
 */
using Engine;

namespace Brambleway;

public sealed class Test2TilePool(SceneObject parent, Func<SceneObject> template) : Pool<Test2Tile>(parent, template)
{
    protected override void Spawned(Test2Tile item) => item.OnSpawned();

    protected override void Despawned(Test2Tile item) => item.OnDespawned();
}
