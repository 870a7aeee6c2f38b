/*
 * Registers what saving needs: Install binds the services in the given container and returns it,
 * while World and Dialogs supply the periodic saver and the two dialogs about cloud saves and
 * failed saves.
 */
using Engine;
using Vesk.Persistence;

namespace Brambleway;

public sealed class SaveInstaller : PlayInstaller
{
    public override IEnumerable<SceneObject> World => [Stand(new KVPeriodicallySaver())];

    public override IEnumerable<Element> Dialogs => [Place(new CloudSaveSelectDialog()), Place(new SaveFailureDialog())];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Single<SaveBackup>()
        .Single<RecordPlace>()
        .Single<CloudRecorder>()
        .Single<CloudManager>()
        .Single<ReservedCloudLoad>()
        .Single<GameDataLoader>()
        .Single<LostPreferences>()
        .Single<NewGame>()
        .Single<SaveFailure>();
}
