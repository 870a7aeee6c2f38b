using System.Runtime.CompilerServices;

namespace Sound;

/// <summary>How loud a sound is to the ear, in LUFS: the weighting and gates of ITU-R BS.1770.</summary>
public static class Loudness
{
    /// <summary>The loudest moment; the ear sums up about a fifth of a second.</summary>
    public static float Peak(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        const int step = Wave.Rate / 100;
        const int window = 20;
        var energy = Energy(left, right, step);
        double best = 0, now = 0;
        for (var i = 0; i < energy.Length; i++)
        {
            now += energy[i] - (i >= window ? energy[i - window] : 0);
            best = Math.Max(best, now / (window * step));
        }
        return Lufs(best);
    }

    /// <summary>A whole piece; rests and very soft passages don't count.</summary>
    public static float Whole(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        const int step = Wave.Rate / 10;
        var energy = Energy(left, right, step);
        var moments = Enumerable.Range(0, energy.Length - 3)
            .Select(i => (energy[i] + energy[i + 1] + energy[i + 2] + energy[i + 3]) / (4 * step))
            .Where(moment => Lufs(moment) > -70)
            .DefaultIfEmpty()
            .ToList();
        var gate = Lufs(moments.Average()) - 10;
        return Lufs(moments.Where(moment => Lufs(moment) >= gate).Average());
    }

    private static float Lufs(double power) => (float)(-.691 + 10 * Math.Log10(power + 1e-12));

    /// <summary>The weighted energy of both channels, step by step.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static double[] Energy(ReadOnlySpan<float> left, ReadOnlySpan<float> right, int step)
    {
        var energy = new double[left.Length / step + 1];
        Add(left);
        Add(right);
        return energy;

        void Add(ReadOnlySpan<float> wave)
        {
            // The standard's filters at 48 kHz: a shelf that raises treble, then one that removes bass.
            double a1 = 0, a2 = 0, b1 = 0, b2 = 0;
            for (var n = 0; n < wave.Length; n++)
            {
                var a = wave[n] + 1.69065929318241 * a1 - .73248077421585 * a2;
                var shelf = 1.53512485958697 * a - 2.69169618940638 * a1 + 1.19839281085285 * a2;
                (a1, a2) = (a, a1);
                var b = shelf + 1.99004745483398 * b1 - .99007225036621 * b2;
                var weighted = b - 2 * b1 + b2;
                (b1, b2) = (b, b1);
                energy[n / step] += weighted * weighted;
            }
        }
    }
}
