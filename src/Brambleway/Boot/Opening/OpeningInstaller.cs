using Engine;
using Vesk.Scheduler;

namespace Brambleway;

/// <summary>Installs the opening sequence and the loading overlays.</summary>
public sealed class OpeningInstaller(SpriteCache spriteCache) : PlayInstaller
{
    public override IEnumerable<SceneObject> World => [Stand(new OfflineTimer())];

    /// <summary>Below the dialogs, so that the quit dialog is visible during the opening.</summary>
    public override IEnumerable<Element> Windows => [CloudScene.Build(spriteCache)];

    public override IEnumerable<Element> Dialogs => [Place(new Notice(version: "1"))];

    public override IEnumerable<Element> Messages => [LoadingDog.Build()];

    public override void Bind(PlayBindings play) => play
        .Single<InGameGameIniter>()
        .Single<ParkSetup>()
        .Single<OpeningTutorial>();
}
