using System.Runtime.CompilerServices;

namespace Sound;

/// <summary>
/// A plucked string and the wooden body that it moves. Ring is the seconds in which low partials fall by 60 dB, Dull the
/// same for those near 3 kHz; Place is where it is plucked (part of its length), Finger the fingertip's softness in ms.
/// </summary>
public sealed record PluckedString(
    float Ring, float Dull, float Place, float Finger, float Scratch, params (float Hz, float Q, float Gain)[] Body)
{
    public static readonly PluckedString Ukulele = new(
        Ring: 1.5f, Dull: .30f, Place: .27f, Finger: .050f, Scratch: .06f,
        (210, 5, .9f), (390, 5, .8f), (620, 4, .5f), (1150, 3, .4f), (2700, 1.2f, .9f));

    public static readonly PluckedString Guitar = new(
        Ring: 3.2f, Dull: .55f, Place: .21f, Finger: .060f, Scratch: .05f,
        (102, 6, .9f), (205, 6, .8f), (390, 5, .5f), (900, 3, .3f), (2400, 1.2f, .7f));

    public static readonly PluckedString Bass = new(
        Ring: 1.6f, Dull: .12f, Place: .24f, Finger: .22f, Scratch: .05f,
        (70, 3, .4f), (125, 4, .6f), (240, 4, .5f), (700, 2, .30f));

    public float[] Pluck(string note, float force = .7f, float seconds = 1, uint take = 1) =>
        Pluck(Pitch.Hz(note), force, seconds, take);

    public float[] Pluck(float hz, float force = .7f, float seconds = 1, uint take = 1)
    {
        var rng = new Rng(take * 7919 + (uint)(hz * 4));
        var wave = new float[Wave.Samples(Math.Min(seconds, Ring) + .1f)];
        // Two slightly detuned vibrations with different decay: a quick bloom and a long tail.
        AddVibration(wave, hz, Ring, level: 1, force, rng);
        AddVibration(wave, hz * 1.0009f, Ring * .45f, level: .7f, force, rng);
        AddBody(wave, force, rng);
        return wave.Damp(seconds, .09f).FadeOut(.020f);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void AddVibration(float[] wave, float hz, float ring, float level, float force, Rng rng)
    {
        var period = Wave.Rate / hz;
        var (dulling, keep) = Losses(hz, ring);
        var w0 = MathF.Tau / period;
        var lag = MathF.Atan2(dulling * MathF.Sin(w0), 1 - dulling * MathF.Cos(w0)) / w0;
        var line = new float[(int)(period - lag - .4f)];
        // An all-pass adds the fractional delay that keeps the note in tune.
        var rest = period - lag - line.Length;
        var tuning = (1 - rest) / (1 + rest);
        var pull = PluckShape(period, force, rng);
        var at = 0;
        float soft = 0, before = 0, tuned = 0;
        for (var n = 0; n < wave.Length; n++)
        {
            tuned = tuning * line[at] + before - tuning * tuned;
            before = line[at];
            soft = (1 - dulling) * tuned + dulling * soft;
            var swing = keep * soft + (n < pull.Length ? pull[n] : 0);
            line[at] = swing;
            if (++at == line.Length)
                at = 0;
            wave[n] += swing * level;
        }
    }

    /// <summary>Finds the low-pass inside the string that dulls 3 kHz as wanted.</summary>
    private (float Dulling, float Keep) Losses(float hz, float ring)
    {
        float w0 = MathF.Tau * hz / Wave.Rate, high = MathF.Tau * 3000 / Wave.Rate;
        var keepLow = MathF.Pow(10, -3 / (ring * hz));
        var keepHigh = MathF.Pow(10, -3 / (Math.Min(Dull, ring) * hz));
        float low = 0, top = .97f;
        for (var i = 0; i < 24; i++)
        {
            var middle = (low + top) / 2;
            if (Gain(middle, high) / Gain(middle, w0) > keepHigh / keepLow)
                low = middle;
            else
                top = middle;
        }
        return (low, keepLow / Gain(low, w0));
    }

    private static float Gain(float a, float w) => (1 - a) / MathF.Sqrt(1 - 2 * a * MathF.Cos(w) + a * a);

    /// <summary>The triangular shape of a plucked string, which leaves gaps among the overtones as on a real one.</summary>
    private float[] PluckShape(float period, float force, Rng rng)
    {
        var pull = new float[(int)period];
        var corner = Place * (1 + .08f * rng.Noise());
        var softness = 1 - MathF.Exp(-1 / (Finger * .001f * (1.5f - .8f * force) * Wave.Rate));
        float first = 0, second = 0;
        // Two passes, so that the filters settle.
        for (var n = 0; n < 2 * pull.Length; n++)
        {
            var x = (n % pull.Length < corner * pull.Length ? 1 / corner : -1 / (1 - corner)) * .22f;
            first += softness * (x + Scratch * rng.Noise() - first);
            second += softness * (first - second);
            pull[n % pull.Length] = second * force;
        }
        return pull;
    }

    /// <summary>Short echoes inside the body smear the hard corners, which would sound like an old console.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void AddBody(float[] wave, float force, Rng rng)
    {
        var body = Array.ConvertAll(Body, part => new Filter(part.Hz, part.Q));
        var thump = new Filter(Body[1].Hz, 1.2f);
        var thumpLevel = .10f * force;
        var thumpFall = Wave.Decay(.045f);
        Echo first = new(151, .55f), second = new(97, .55f), third = new(43, .55f);
        for (var n = 0; n < wave.Length; n++)
        {
            var x = third.Run(second.Run(first.Run(wave[n])));
            var sum = .45f * x;
            for (var i = 0; i < body.Length; i++)
                sum += Body[i].Gain * body[i].Run(x);
            if (n < 2600)
                sum += thump.Run(rng.Noise()) * thumpLevel * Math.Min(1, n / 60f);
            thumpLevel *= thumpFall;
            wave[n] = sum * .5f * Math.Min(1, n / 40f);
        }
    }
}
