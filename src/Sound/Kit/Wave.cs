namespace Sound;

/// <summary>Small helpers on single waves.</summary>
public static class Wave
{
    /// <summary>Samples a second.</summary>
    public const int Rate = 48_000;

    /// <summary>Curves and slow changes are computed once in so many samples.</summary>
    public const int CurveStep = 32;

    private const int TableSize = 2048;

    public static int Samples(float seconds) => (int)(seconds * Rate);

    /// <summary>The factor per sample at which a sound falls by 60 dB in the given time.</summary>
    public static float Decay(float seconds) => MathF.Pow(10, -3 / (seconds * Rate));

    /// <summary>Fades the end, so that no wave ends with a step.</summary>
    public static float[] FadeOut(this float[] wave, float seconds = .008f)
    {
        var length = Math.Min(wave.Length, Samples(seconds));
        for (var i = 0; i < length; i++)
            wave[^(i + 1)] *= .5f - .5f * MathF.Cos(MathF.PI * i / length);
        return wave;
    }

    /// <summary>Ends a wave the way a hand damps it.</summary>
    public static float[] Damp(this float[] wave, float after, float fade)
    {
        int start = Samples(after), length = Samples(fade);
        if (start + length >= wave.Length)
            return wave;
        var damped = wave[..(start + length)];
        for (var i = 0; i < length; i++)
        {
            var rest = 1 - i / (float)length;
            damped[start + i] *= rest * rest;
        }
        return damped;
    }

    /// <summary>A wavetable: one cycle of a tone, built from its harmonics.</summary>
    public static float[] Table(float bend, params ReadOnlySpan<float> harmonics)
    {
        var table = new float[TableSize + 1];
        for (var h = 0; h < harmonics.Length; h++)
        {
            for (var i = 0; i <= TableSize; i++)
                table[i] += harmonics[h] * MathF.Sin(MathF.Tau * (h + 1) * i / TableSize + h * h * bend);
        }
        return table;
    }

    /// <summary>Reads a table; the phase runs from 0 to 1.</summary>
    public static float At(this float[] table, float phase)
    {
        var x = phase * TableSize;
        var i = (int)x;
        return table[i] + (table[i + 1] - table[i]) * (x - i);
    }
}
