using Engine;
using Vesk.Test;

namespace Brambleway;

/// <summary>Tools for those who make the game. In the build for players they are hidden or gone.</summary>
public sealed class ToolsInstaller : PlayInstaller
{
    public override IEnumerable<SceneObject> World => [new("TestTilePool"), new("RuntimeTest") { Components = [new RuntimeTest()] }];

    public override IEnumerable<Element> Messages
    {
        get
        {
            var fps = new Label("FPS", size: FontSize.Small) { Pin = new(0, 1, Gaps.L, -Gaps.L), Components = [new FPSDisplay()] };
            return
            [
                QABuild.Build(),
                new Label("Monitoring", size: FontSize.Small)
                {
                    Pin = new(0, .2f, Gaps.M),
                    Align = 0,
                    Rim = Theme.Paper,
                    Components = [new Monitoring()],
                },
                new Layers("Measures") { Components = [new InternalTestActivator(fps)], Children = [fps] },
            ];
        }
    }

    public override void Bind(PlayBindings play) => play
        .Found<QABuild>()
        .Place("TestTilePool")
        .Single<TestTilePool>();
}
