using Sound;

namespace Sounds;

/// <summary>
/// What can be measured of a clip. Pure: how much of its loudest moment is one partial; Flat: how much of its time is near
/// full level. A beep has 1 and 1. Edge: the step with which it begins or ends. Lost: the decibels that a laptop's speakers swallow.
/// </summary>
public sealed record Facts(
    string Name, float Seconds, float Loudness, float Peak, float Lost, float Edge, float Centre, float Pure, float Flat,
    float[] Profile)
{
    private const int Step = Wave.Rate / 1000;

    public static Facts Of(string name, Clip clip)
    {
        float[] wave = [.. clip.Left.Zip(clip.Right, (left, right) => (left + right) / 2)];
        var envelope = Envelope(wave);
        var top = envelope.Max();
        var loudest = Spectrum.Of(wave, Array.IndexOf(envelope, top) * Step - 500, 4096);
        var strongest = Array.IndexOf(loudest, loudest.Max());
        var (bands, centre) = Bands(wave);
        float[] edges = [clip.Left[0], clip.Right[0], clip.Left[^1], clip.Right[^1]];
        return new(
            name,
            clip.Seconds,
            Sound.Loudness.Peak(clip.Left, clip.Right),
            Math.Max(clip.Left.Max(Math.Abs), clip.Right.Max(Math.Abs)),
            Sound.Loudness.Peak(clip.Left, clip.Right) - Sound.Loudness.Peak(OnLaptop(clip.Left), OnLaptop(clip.Right)),
            edges.Max(Math.Abs),
            centre,
            Energy(loudest[Math.Max(0, strongest - 3)..(strongest + 4)]) / Energy(loudest),
            envelope.Count(level => level > top * .7f) / (float)envelope.Count(level => level > top * .03f),
            [.. Decibels(bands, -45), .. Decibels(Times(envelope), -30)]);
    }

    /// <summary>How different two sounds are in colour and shape: 1 is 10 dB on the average.</summary>
    public float Distance(Facts other) =>
        MathF.Sqrt(Profile.Zip(other.Profile, (a, b) => (a - b) * (a - b)).Average());

    /// <summary>Without the lows that speakers of a few centimetres can't move.</summary>
    private static float[] OnLaptop(float[] wave)
    {
        Filter first = new(300, .54f), second = new(300, 1.3f);
        return [.. wave.Select(sample =>
        {
            first.Run(sample);
            second.Run(first.High);
            return second.High;
        })];
    }

    private static float Energy(IEnumerable<float> spectrum) => spectrum.Sum(x => x * x) + 1e-12f;

    /// <summary>The level of each millisecond, smoothed over three.</summary>
    private static float[] Envelope(float[] wave) =>
    [
        .. Enumerable.Range(0, wave.Length / Step + 1).Select(ms =>
        {
            int from = Math.Max(0, ms * Step - 72), to = Math.Min(wave.Length, ms * Step + 72);
            return from < to ? MathF.Sqrt(Energy(wave[from..to]) / (to - from)) : 0;
        }),
    ];

    /// <summary>Energy in 18 bands from 80 Hz to 16 kHz, and the mean frequency.</summary>
    private static (double[] Bands, float Centre) Bands(float[] wave)
    {
        const int Size = 2048;
        var bands = new double[18];
        double weighted = 0, sum = 1e-12;
        for (var at = -Size / 4; at < wave.Length; at += Size / 2)
        {
            var spectrum = Spectrum.Of(wave, at, Size);
            for (var i = 2; i < spectrum.Length; i++)
            {
                var hz = i * (double)Wave.Rate / Size;
                var power = spectrum[i] * spectrum[i];
                weighted += hz * power;
                sum += power;
                bands[Math.Clamp((int)(Math.Log2(hz / 80) * 2.3), 0, 17)] += power;
            }
        }
        return (bands, (float)(weighted / sum));
    }

    /// <summary>Energy in eight parts of time, each twice as long as the one before.</summary>
    private static double[] Times(float[] envelope)
    {
        var times = new double[8];
        for (var ms = 0; ms < envelope.Length; ms++)
            times[Math.Min(7, (int)Math.Log2(1 + ms / 20.0))] += envelope[ms] * envelope[ms];
        return times;
    }

    private static IEnumerable<float> Decibels(double[] energies, double least)
    {
        var sum = energies.Sum() + 1e-12;
        return energies.Select(energy => (float)Math.Max(least, 10 * Math.Log10(energy / sum + 1e-9)) / 10);
    }
}
