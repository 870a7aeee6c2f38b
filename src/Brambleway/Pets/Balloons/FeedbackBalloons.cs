using Engine;

namespace Brambleway;

/// <summary>The pool of balloons that show a guest's reaction. Each hides by itself.</summary>
public sealed class FeedbackBalloons : Component
{
    private const float ShowSeconds = 1.5f;

    public enum FeedbackType
    {
        Satisfied = 1,
        Unsatisfied = 2,
    }

    private Pool<FeedbackBalloon> Pool => field ??= new(Object, () => FeedbackBalloon.Build(Stage.SpriteCache));

    public FeedbackBalloon Show(FeedbackType type, SceneObject anchor, Action? onHide)
    {
        var balloon = Pool.Spawn();
        balloon.Show(type, anchor, onHide);
        balloon.After(ShowSeconds, () => Hide(balloon));
        return balloon;
    }

    /// <summary>The guest is called back when the balloon has shrunk. Does nothing for null.</summary>
    public void Hide(FeedbackBalloon? balloon)
    {
        if (balloon is { IsShowing: true })
            balloon.Hide(() => Pool.Despawn(balloon));
    }

    /// <summary>For a guest that leaves: removes the balloon at once, without the callback.</summary>
    public void Cancel(FeedbackBalloon? balloon)
    {
        if (balloon == null)
            return;
        balloon.Cancel();
        Pool.Despawn(balloon);
    }
}
