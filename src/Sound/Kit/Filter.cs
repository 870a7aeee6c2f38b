namespace Sound;

/// <summary>
/// A state-variable filter: splits sound at a frequency, which may move while it runs. <see cref="Band"/> has gain 1 at its centre.
/// </summary>
public struct Filter
{
    private float damping, a1, a2, a3, state1, state2;

    public Filter(float hz, float q)
        : this() => Tune(hz, q);

    public float Low { get; private set; }

    public float Band { get; private set; }

    public float High { get; private set; }

    public void Tune(float hz, float q)
    {
        var g = MathF.Tan(MathF.PI * Math.Clamp(hz, 10, 22_000) / Wave.Rate);
        damping = 1 / q;
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public float Run(float x)
    {
        var v3 = x - state2;
        var v1 = a1 * state1 + a2 * v3;
        var v2 = state2 + a2 * state1 + a3 * v3;
        state1 = 2 * v1 - state1;
        state2 = 2 * v2 - state2;
        Low = v2;
        Band = v1 * damping;
        High = x - damping * v1 - v2;
        return Band;
    }
}
