/*
 * Adds the tools to the play scene: a world object for the tile pool, and the tester panel,
 * monitoring label and frame rate display as overlay elements.
 */
using Engine;
using Vesk.Test;

namespace Brambleway;

/// <summary>Developer tools. In the players' build they are hidden or destroyed.</summary>
public sealed class ToolsInstaller : PlayInstaller
{
    public override IEnumerable<SceneObject> World => [new("TestTilePool")];

    public override IEnumerable<Element> Messages
    {
        get
        {
            // Created ahead of the list because it is used twice: as the child of "Measures" and
            // as the argument of its InternalTestActivator.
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

    /// <summary>
    /// The name must match the object declared in World.
    /// </summary>
    public override void Bind(PlayBindings play) => play
        .Place("TestTilePool")
        .Single<TestTilePool>();
}
