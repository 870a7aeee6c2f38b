using Engine;

namespace Brambleway;

/// <summary>Replaces its own scene with the play scene after a delay in game time.</summary>
public sealed class LazySceneStarter(Func<PlayScene> build, float laziness) : Component
{
    protected override void FirstFrame() => StartRoutine(Open());

    private IEnumerable<Wait> Open()
    {
        var play = build();
        if (laziness > 0)
            yield return Wait.Seconds(laziness);
        play.Show();
        Stage.Close(Object.Scene!);
    }
}
