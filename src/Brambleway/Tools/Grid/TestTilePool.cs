/*
 * Pools test tiles, which TestTile.Build makes, at the injected place.
 */
using Engine;

namespace Brambleway;

public sealed class TestTilePool([Inject("TestTilePool")] SceneObject place) : Pool<TestTile>(place, TestTile.Build, size: 1);
