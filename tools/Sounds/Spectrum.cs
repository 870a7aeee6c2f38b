/*
 * Measures how strong each frequency is in a short piece of a wave. Of cuts out the piece, fades
 * its ends with a Hann window, runs Transform in place on the two arrays, and scales the result so
 * that a sine of amplitude 1 on a bin reads about 1. Bin i stands for i * rate / size Hz.
 */
namespace Sounds;

public static class Spectrum
{
    /// <summary>The magnitude spectrum of a windowed piece of a wave. The size is a power of two.</summary>
    public static float[] Of(ReadOnlySpan<float> wave, int start, int size)
    {
        var re = new double[size];
        var im = new double[size];
        for (var i = 0; i < size; i++)
        {
            var at = start + i;
            // Places outside the wave count as silence, so callers may start before it or run past
            // its end.
            re[i] = at >= 0 && at < wave.Length ? wave[at] * (.5 - .5 * Math.Cos(Math.Tau * i / size)) : 0;
        }
        Transform(re, im);
        // For a real signal the upper half only mirrors the lower one, so half the bins are
        // enough.
        var strength = new float[size / 2];
        for (var i = 0; i < strength.Length; i++)
            strength[i] = (float)(Math.Sqrt(re[i] * re[i] + im[i] * im[i]) * 4 / size);
        return strength;
    }

    /// <summary>The fast Fourier transform of Cooley and Tukey.</summary>
    private static void Transform(double[] re, double[] im)
    {
        var size = re.Length;
        // Puts the samples in bit-reversed order, j being i with its bits mirrored: for size 8, 1
        // changes places with 4 and 3 with 6.
        for (int i = 1, j = 0; i < size; i++)
        {
            var bit = size >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            // The test keeps a pair from being swapped back. Only re is moved because im is still
            // all zeros here; a complex input would need both swapped.
            if (i < j)
                (re[i], re[j]) = (re[j], re[i]);
        }
        // Joins neighbouring transforms of half the length into one, doubling until the whole
        // array is covered, which is why the size has to be a power of two.
        for (var length = 2; length <= size; length <<= 1)
        {
            var (stepIm, stepRe) = Math.SinCos(-Math.Tau / length);
            for (var start = 0; start < size; start += length)
            {
                double turnRe = 1, turnIm = 0;
                for (int a = start, b = start + length / 2; a < start + length / 2; a++, b++)
                {
                    var partRe = re[b] * turnRe - im[b] * turnIm;
                    var partIm = re[b] * turnIm + im[b] * turnRe;
                    // The b side is written first, as it still needs the old value of a.
                    re[b] = re[a] - partRe;
                    im[b] = im[a] - partIm;
                    re[a] = re[a] + partRe;
                    im[a] = im[a] + partIm;
                    (turnRe, turnIm) = (turnRe * stepRe - turnIm * stepIm, turnRe * stepIm + turnIm * stepRe);
                }
            }
        }
    }
}
