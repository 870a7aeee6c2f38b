using System.Numerics;
using Engine;

namespace Vesk.Effect;

/// <summary>Sweeps a glint over an element to draw attention.</summary>
public sealed class UIReflectionEffect(Element reflection, Vector2 from, Vector2 to) : Component
{
    private float time;
    private bool isPlaying;

    /// <summary>Seconds for one sweep.</summary>
    public float Duration { get; init; } = .7f;

    /// <summary>Seconds before each sweep.</summary>
    public float PrependInterval { get; init; }

    /// <summary>Seconds after each sweep.</summary>
    public float AppendInterval { get; init; } = 2.4f;

    public bool UnscaledTime { get; init; } = true;

    public Ease Ease { get; init; } = Easing.InOutSine;

    public bool Loop { get; init; } = true;

    public bool PlayOnEnable { get; init; } = true;

    public void Play()
    {
        time = 0;
        isPlaying = true;
        reflection.Active = true;
        reflection.AnchoredPosition = from;
    }

    public void Stop() => reflection.Active = isPlaying = false;

    protected override void Enabled()
    {
        if (PlayOnEnable)
            Play();
    }

    protected override void Disabled()
    {
        if (PlayOnEnable)
            Stop();
    }

    protected override void Updated(float seconds)
    {
        if (!isPlaying)
            return;
        time += UnscaledTime ? 1f / Clocks.FramesPerSecond : seconds;
        var round = PrependInterval + Duration + AppendInterval;
        if (Loop && time >= round)
            time -= round;
        reflection.AnchoredPosition = Vector2.Lerp(from, to, Ease(Math.Clamp((time - PrependInterval) / Duration, 0, 1)));
    }
}
