using Engine;

namespace Brambleway;

public sealed class SaveInstaller : PlayInstaller
{
    public override IEnumerable<SceneObject> World => [Stand(new KVPeriodicallySaver())];

    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container
        .Single<SaveBackup>()
        .Single<GameDataLoader>();
}
