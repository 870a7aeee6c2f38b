/*
 * Runs an endless routine that waits for a random pause and then squeezes the eyes' Y scale along
 * a curve that leads back to its start. Play, Pause and Stop all pass through Open, so the eyes
 * are left open whichever is called. Subclasses supply the eyes, the closed scale, the curve and
 * the sprites.
 */
using System.Numerics;
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Blinks eyes that are objects of their own by squeezing them, at random intervals.</summary>
public abstract class BlinkPlayer : Playable
{
    [Inject] private readonly Random random = null!;

    private Routine? blinkCo;

    public float BlinkDuration { get; init; } = .1f;

    /// <summary>The shortest and the longest pause before a blink, in seconds.</summary>
    public Vector2 RandomBlinkInterval { get; init; } = new(2, 4);

    public UpdateMode UpdateMode { get; init; }

    protected abstract IEnumerable<SceneObject> EyeObjects { get; }

    protected abstract float ClosedScale { get; }

    /// <summary>Leads to the closed scale and back.</summary>
    protected abstract Curve Curve { get; }

    public override void Play()
    {
        Open();
        StartRoutine(ref blinkCo, Blink());
    }

    public override void Pause() => Stop();

    public override void Stop()
    {
        blinkCo?.Stop();
        Open();
    }

    protected abstract void ShowSprites();

    private void Open()
    {
        ShowSprites();
        foreach (var eye in EyeObjects)
        {
            // Comes before the reset, since a running blink would overwrite the scale again.
            eye.StopTweens();
            eye.Scale = eye.Scale with { Y = 1 };
        }
    }

    private IEnumerable<Wait> Blink()
    {
        // The waits and the tweens must follow the same clock, or the pauses and the blinks would
        // drift apart when game time is slowed or held.
        var isReal = UpdateMode == UpdateMode.UnscaledTime;
        while (true)
        {
            // With the interval (2, 4), a draw of .25 gives a pause of 2.5 seconds.
            var pause = float.Lerp(RandomBlinkInterval.X, RandomBlinkInterval.Y, random.NextSingle());
            yield return isReal ? Wait.RealSeconds(pause) : Wait.Seconds(pause);
            foreach (var eye in EyeObjects)
            {
                var blink = eye.ScaleTo(eye.Scale with { Y = ClosedScale }, BlinkDuration).By(Curve);
                if (isReal)
                    blink.InRealTime();
            }
            // Waits out the blink, so that the next one does not start from a half-closed scale.
            yield return isReal ? Wait.RealSeconds(BlinkDuration) : Wait.Seconds(BlinkDuration);
        }
    }
}
