using Engine;

namespace Brambleway;

/// <summary>The park: grid, yards, cameras and what the player does with a finger on the ground.</summary>
public sealed class WorldInstaller : PlayInstaller
{
    public override IEnumerable<SceneObject> World =>
    [
        new SceneObject("MainCamera") { Depth = -10, Components = [new Camera(Layer.World) { Size = 14, Closest = 7 }] },
    ];

    public override void Bind(PlayBindings play) { }
}
