/*
 * Finishes a stereo sound in place; both channels must be equally long. Mix calls Polish, then
 * Raise, then Limit, since the gain that sets the loudness can push peaks over the ceiling. Limit
 * measures blocks with Peak, then spreads and smooths their gains with OverWindow. No state
 * outlives a call.
 */
using System.Runtime.CompilerServices;

namespace Sound;

/// <summary>The last steps of every sound.</summary>
internal static class Master
{
    /// <summary>Removes harsh treble and rumble, and softly saturates the peaks.</summary>
    public static void Polish(Span<float> left, Span<float> right, float presence = .40f)
    {
        Polish(left, presence);
        Polish(right, presence);
    }

    public static void Raise(Span<float> left, Span<float> right, float decibels)
    {
        var gain = MathF.Pow(10, decibels / 20);
        for (var n = 0; n < left.Length; n++)
        {
            left[n] *= gain;
            right[n] *= gain;
        }
    }

    /// <summary>A limiter with 16 ms of look-ahead. It works in blocks, so that a loop joins exactly.</summary>
    public static void Limit(Span<float> left, Span<float> right, bool loops)
    {
        const int blockSize = 64;
        const int reach = 12;
        const float ceiling = .70f;
        var blocks = (left.Length + blockSize - 1) / blockSize;
        var need = new float[blocks];
        for (var b = 0; b < blocks; b++)
        {
            var end = Math.Min(left.Length, (b + 1) * blockSize);
            var peak = Math.Max(Peak(left[(b * blockSize)..end]), Peak(right[(b * blockSize)..end]));
            // A peak of 1.4 needs a gain of .70 / 1.4 = .5. Both channels share it, which keeps
            // the stereo balance.
            need[b] = peak > ceiling ? ceiling / peak : 1;
        }
        if (Array.TrueForAll(need, gain => gain == 1))
            return;
        // A loop's ends see each other; otherwise the edge blocks repeat. The wrap adds blocks
        // just once, so a loop needs at least 12 of them.
        int At(int block) => loops ? (block + blocks) % blocks : Math.Clamp(block, 0, blocks - 1);
        var lowest = OverWindow(need, At, reach, gains => gains.Min());
        // Reaches one block less than the minimum, because the interpolation below also reads a
        // neighbouring block: 11 + 1 = 12. So the gain at a peak is never above what its block
        // needs.
        var smooth = OverWindow(lowest, At, reach - 1, gains => gains.Average());
        for (var n = 0; n < left.Length; n++)
        {
            // Gains belong to block centres: sample 32 gives 0, sample 96 gives 1. Sample 0 gives
            // -.5 and thus block -1, which At maps into range.
            var x = (n - blockSize / 2f) / blockSize;
            var b = (int)MathF.Floor(x);
            var gain = smooth[At(b)] + (smooth[At(b + 1)] - smooth[At(b)]) * (x - b);
            left[n] *= gain;
            right[n] *= gain;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Polish(Span<float> wave, float presence)
    {
        Filter top = new(9500, .6f), rumble = new(38, .7f);
        var dull = 0f;
        for (var n = 0; n < wave.Length; n++)
        {
            // A little presence above 1.8 kHz, so that it does not sound muffled.
            dull += (wave[n] - dull) * .21f;
            top.Run(wave[n] + presence * (wave[n] - dull));
            rumble.Run(top.Low);
            // The cubic's slope, 1 - .444 * x * x, is almost zero at 1.5, so the curve meets the
            // clamp without a kink.
            var x = Math.Clamp(rumble.High * .5f, -1.5f, 1.5f);
            wave[n] = 2 * (x - x * x * x * .148f);
        }
    }

    /// <summary>
    /// The window array is reused for each block, so choose must not keep it.
    /// </summary>
    private static float[] OverWindow(float[] gains, Func<int, int> at, int reach, Func<float[], float> choose)
    {
        var near = new float[2 * reach + 1];
        var chosen = new float[gains.Length];
        for (var b = 0; b < gains.Length; b++)
        {
            for (var i = -reach; i <= reach; i++)
                near[i + reach] = gains[at(b + i)];
            chosen[b] = choose(near);
        }
        return chosen;
    }

    private static float Peak(ReadOnlySpan<float> wave)
    {
        var peak = 0f;
        foreach (var sample in wave)
            peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }
}
