using Engine;

namespace Brambleway;

/// <summary>Levels, rewards, buffs and the weather.</summary>
public sealed class ProgressionInstaller : PlayInstaller
{
    public override IEnumerable<SceneObject> World =>
    [
        Stand(new BalanceDataInjector()),
        Stand(new LevelContentsUnlocker()),
        Stand(new Buffer()),
        Stand(new SnowingPlayer()),
        Stand(new ChristmasEvent()),
    ];

    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container
        .Instance(User.Settings.Default)
        .Single<User.LevelPersistence>()
        .Single<User.ExperiencePersistence>()
        .Single<LevelContentsScriptableDictionary>()
        .Single<User>();

    public override void Bind(PlayBindings play) => play
        .Single<Buffer.BuffStartSubject>();
}
