namespace Sound;

/// <summary>A seeded random generator, so that sounds are the same at every start.</summary>
public struct Rng(uint seed)
{
    private uint state = Mix(seed);

    /// <summary>From 0 to 1.</summary>
    public float Unit()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) * (1f / (1 << 24));
    }

    /// <summary>From -1 to 1.</summary>
    public float Noise() => Unit() * 2 - 1;

    public float Between(float low, float high) => low + (high - low) * Unit();

    /// <summary>Bell-shaped around 0, mostly within 1, never beyond 3.5.</summary>
    public float Bell() => (Unit() + Unit() + Unit() + Unit() - 2) * 1.73f;

    private static uint Mix(uint x)
    {
        x = (x ^ (x >> 16)) * 0x7feb352d;
        x = (x ^ (x >> 15)) * 0x846ca68b;
        return (x ^ (x >> 16)) | 1;
    }
}
