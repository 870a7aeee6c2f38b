using Engine;

namespace Brambleway;

public sealed class SaveInstaller : PlayInstaller
{
    public override IEnumerable<SceneObject> World =>
        [new SceneObject("KVPeriodicallySaver") { Components = [new KVPeriodicallySaver()] }];

    public override void Bind(PlayBindings play) { }
}
