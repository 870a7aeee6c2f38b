namespace Engine;

/// <summary>
/// Turns loud passages down before they would clip, without distorting them. Delays the sound by two blocks, so that the volume
/// is already down when a peak comes.
/// </summary>
internal sealed class Limiter
{
    private const float Ceiling = .97f;
    private const int BlockSize = 256;

    /// <summary>The part of a reduction that is taken back in each block: half of it in 90 ms.</summary>
    private const float Recovery = .04f;

    private float[] now = new float[2 * BlockSize];
    private float[] next = new float[2 * BlockSize];
    private float[] read = new float[2 * BlockSize];
    private int at;
    private float nextLimit = 1;
    private float gain = 1;
    private float goal = 1;

    /// <summary>Replaces interleaved stereo samples by those of two blocks ago.</summary>
    public void Run(Span<float> samples)
    {
        foreach (ref var sample in samples)
        {
            read[at] = sample;
            sample = now[at] * (gain + (goal - gain) * at / now.Length);
            if (++at == now.Length)
                StartBlock();
        }
    }

    /// <summary>Over a block the gain moves from what suits it and the one before to what suits it and the one after.</summary>
    private void StartBlock()
    {
        at = 0;
        (now, next, read) = (next, read, now);
        var limit = nextLimit;
        nextLimit = Ceiling / Math.Max(Ceiling, Peak(next));
        gain = goal;
        goal = Math.Min(Math.Min(limit, nextLimit), goal + (1 - goal) * Recovery);
    }

    private static float Peak(ReadOnlySpan<float> block)
    {
        var peak = 0f;
        foreach (var sample in block)
            peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }
}
