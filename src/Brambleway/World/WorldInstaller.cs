using Engine;
using Vesk.Event;
using Vesk.Touch;

namespace Brambleway;

/// <summary>The park: grid, yards, cameras and what the player does with a finger on the ground.</summary>
public sealed class WorldInstaller : PlayInstaller
{
    public override IEnumerable<SceneObject> World =>
    [
        new SceneObject("Game") { Components = [new SubScene()] },
        new SceneObject("World") { Components = [new World()] },
        new SceneObject("MainCamera") { Depth = -10, Components = [new Camera(Layer.World) { Size = 14, Closest = 7 }] },
        new SceneObject("TouchController") { Components = [new TapToSelect()] },
    ];

    public override void Bind(PlayBindings play) => play
        .Found<SubScene>("Game")
        .Found<World>()
        .Found<TapToSelect>("TouchController")
        .Single<World.TransitSubject>()
        .Single<BaseEditor.TransitSubject>()
        .Single<BaseEditor.TabChangeSubject>()
        .Single<BaseEditor.ShowSubject>()
        .Single<SelectSubject>()
        .Single<DeselectAllSubject>()
        .Single<DeselectSubject>()
        .Single<FingerDownSubject>()
        .Single<FingerSetSubject>()
        .Single<FingerUpSubject>()
        .Single<TapSubject>()
        .Single<DoubleTapSubject>()
        .Single<TouchSelect>();
}
