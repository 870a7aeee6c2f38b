/*
 * Plays one reaction over a guest and then frees itself for reuse. FeedbackBalloons spawns it,
 * calls Show and starts a timer with After, which leads to Hide. Hide shrinks the balloon, hands
 * it back through whenGone and only then tells the guest, while Cancel skips both callbacks.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>Shows how a guest liked its ice cream: a beating heart or a tangled string.</summary>
public sealed class FeedbackBalloon(SceneObject heart, SceneObject tangle) : Component
{
    private const float IconScale = .76f;

    private Action? onHide;

    public bool IsShowing { get; private set; }

    private BalloonLook Look => field ??= Object.Get<BalloonLook>();

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var heart = BalloonLook.Part(spriteCache, "Heart", Icons.Heart);
        var tangle = BalloonLook.Part(spriteCache, "TwistedString", BalloonArt.TwistedString);
        return BalloonLook.Build(spriteCache, new FeedbackBalloon(heart, tangle), [heart, tangle]);
    }

    public void Show(FeedbackBalloons.FeedbackType type, SceneObject anchor, Action? whenHidden)
    {
        IsShowing = true;
        onHide = whenHidden;
        heart.Active = type == FeedbackBalloons.FeedbackType.Satisfied;
        tangle.Active = type == FeedbackBalloons.FeedbackType.Unsatisfied;
        // Scales and the rotation are set anew because a pooled balloon keeps what its last tweens
        // left. The string starts at -12 and swings to 12, evenly about upright.
        heart.Scale = new(IconScale);
        tangle.Scale = new(IconScale);
        tangle.Rotation = -12;
        heart.ScaleTo(IconScale * 1.16f, .2f).By(Easing.InOutSine).Loop(8, swings: true);
        tangle.RotateTo(12, .16f).By(Easing.InOutSine).Loop(10, swings: true);
        Look.Open(anchor);
        Look.GrowWithIcon();
    }

    /// <summary>Shrinks, and then calls back the caller and the guest.</summary>
    public void Hide(Action whenGone)
    {
        // Cleared before the shrinking starts, so that FeedbackBalloons.Hide ignores a second
        // call, such as the timer's, and the balloon is not despawned twice.
        IsShowing = false;
        Look.Icon.ScaleTo(0, .13f);
        Look.Body.ScaleTo(0, BalloonLook.GrowSeconds).After(.1f);
        Look.Tail.ScaleTo(0, BalloonLook.GrowSeconds).After(.1f).OnEnd(() =>
        {
            // Kept in a local because Cancel clears onHide.
            var guest = onHide;
            Cancel();
            whenGone();
            guest?.Invoke();
        });
    }

    /// <summary>Disappears at once, without callbacks.</summary>
    public void Cancel()
    {
        IsShowing = false;
        onHide = null;
        // Ends a timer still pending from After, which could otherwise hide the balloon in its
        // next use.
        StopRoutines();
        Look.Close();
    }

    /// <summary>Calls back after seconds of game time, unless the balloon has been cancelled.</summary>
    public void After(float seconds, Action action) => StartRoutine(WaitAndCall(seconds, action));

    private static IEnumerable<Wait> WaitAndCall(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }
}
