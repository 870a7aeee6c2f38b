using System.Numerics;

namespace Engine;

/// <summary>The part of a clip that is just being played.</summary>
internal sealed class PlayedPart(AudioClip clip)
{
    /// <summary>Samples of one channel.</summary>
    private const int Length = 1024;

    private readonly short[] samples = new short[2 * Length];
    private int first = -Length;

    public Vector2 this[int at]
    {
        get
        {
            if (at < first || at >= first + Length)
            {
                first = at;
                clip.Read(first, samples);
            }
            var i = 2 * (at - first);
            return new(samples[i], samples[i + 1]);
        }
    }
}
