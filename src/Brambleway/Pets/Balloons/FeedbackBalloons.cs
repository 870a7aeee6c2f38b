using Art;
using Engine;

namespace Brambleway;

/// <summary>The pool of balloons that show a guest's reaction. Each hides by itself.</summary>
public sealed class FeedbackBalloons : Component
{
    private const float ShowSeconds = 1.5f;
    private const int LeastHeartsToSatisfy = 3;

    public enum FeedbackType
    {
        Satisfied = 1,
        Unsatisfied = 2,
    }

    private Pool<FeedbackBalloon> Pool => field ??= new(Object, () => FeedbackBalloon.Build(Stage.SpriteCache));

    /// <summary>Shows how a guest likes its ice cream: with a balloon, its face and a gesture.</summary>
    public FeedbackBalloon ShowReaction(Actor guest, int hearts, SceneObject anchor, Action onHide)
    {
        var isSatisfied = hearts >= LeastHeartsToSatisfy;
        var balloon = Show(isSatisfied ? FeedbackType.Satisfied : FeedbackType.Unsatisfied, anchor, onHide);
        guest.Mood = isSatisfied ? Mood.Love : Mood.Upset;
        if (isSatisfied)
            guest.Joy();
        else
            guest.ShakeHead();
        return balloon;
    }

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
