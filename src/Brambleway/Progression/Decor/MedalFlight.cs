/*
 * Turns a gain of points into an animation: medals leave the thing's place on screen, and the
 * counter starts to roll when the first one lands. It stores nothing itself, so the points have to
 * be up to date before Fly is called. The count must be at least 1.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Effect;

namespace Brambleway;

/// <summary>Flies medals from a thing in the park to the counter of decor points, which then counts up.</summary>
public sealed class MedalFlight(
    UIRewardEffects effects,
    DecorPointsView view,
    DecorPoints.Persistence points,
    SpriteCache spriteCache,
    [Inject("MainCamera")] Camera mainCamera,
    [Inject("UICamera")] Camera uiCamera)
{
    private const float SecondsPerDistance = .125f;
    /// <summary>
    /// The first medal leaves at once: 5 medals spread over .4 seconds, and a single one over 0.
    /// </summary>
    private const float Interval = .1f;
    private const float RollSeconds = 1.4f;

    public void Fly(Editable thing, int count)
    {
        // The park and the counter are seen by different cameras, so the position goes through
        // window coordinates to reach the space of the counter.
        var from = uiCamera.WindowToWorld(mainCamera.WorldToWindow(thing.GetSpriteCenter()));
        var to = view.GetIconPosition();
        // The target is read on landing, not at take-off, so points that changed during the flight
        // are included.
        effects.SetArriveSoundId(SoundId.MedalArrive)
            .SetUpdate(true)
            .SetOnFirstDoPathComplete(() => view.RollingTo(points.Value, RollSeconds))
            .Play(
                from,
                to,
                moveDuration: SecondsPerDistance * Vector2.Distance(from, to),
                spawnDuration: (count - 1) * Interval,
                count,
                SignSprites.OnScreen(spriteCache, Medals.Gold));
    }
}
