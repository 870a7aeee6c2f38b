using Engine;
using Vesk.Animation;
using Vesk.Scheduler;
using Vesk.UI;

namespace Brambleway;

/// <summary>How play opens, and what covers it while a feature waits for an answer.</summary>
public sealed class OpeningInstaller(Studio studio) : PlayInstaller
{
    public override IEnumerable<SceneObject> World => [new SceneObject("OfflineTimer") { Components = [new OfflineTimer()] }];

    /// <summary>Below the dialogs: who asks to quit while the clouds part must see the question.</summary>
    public override IEnumerable<Element> Windows =>
        [CloudScene.Build(studio), new Fill("StartTransitionImage", Theme.Paper) { Active = false }];

    public override IEnumerable<Element> Messages => [LoadingDog.Build(studio)];

    public override void Bind(PlayBindings play) => play
        .Found<OfflineTimer>()
        .Found<Loading>()
        .Found<CloudTransition>()
        .Found<GameStarter>("Game")
        .Single<InGameGameIniter>()
        .Single<GameStarter.TransitEndSubject>();
}
