/*
 * Moves a glint from one point to another in .7 s, lets it rest there for 2.4 s and begins again,
 * for as long as the component is enabled.
 */
using System.Numerics;
using Engine;

namespace Vesk.Effect;

/// <summary>Sweeps a glint over an element to draw attention.</summary>
public sealed class UIReflectionEffect(Element reflection, Vector2 from, Vector2 to) : Component
{
    private const float SweepSeconds = .7f;
    private const float RestSeconds = 2.4f;

    private float time;

    protected override void Enabled()
    {
        time = 0;
        reflection.Active = true;
    }

    protected override void Disabled() => reflection.Active = false;

    protected override void Updated(float seconds)
    {
        // Past .7 s the share is held at 1, so the glint waits at its end point until the time
        // wraps at 3.1 s.
        reflection.AnchoredPosition = Vector2.Lerp(from, to, Easing.InOutSine(MathF.Min(time / SweepSeconds, 1)));
        time = (time + 1f / Clocks.FramesPerSecond) % (SweepSeconds + RestSeconds);
    }
}
