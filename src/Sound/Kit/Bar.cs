using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Sound;

/// <summary>
/// A struck resonator. Ratio and Level list its partials; Ring is the seconds in which 440 Hz falls by 60 dB, Slope how much
/// sooner high partials decay. Contact is the mallet's contact time in milliseconds (long is soft), Knock the impact noise around
/// KnockHz. Split adds a slightly detuned copy of each partial, for a metallic shimmer.
/// </summary>
public sealed record Bar(
    float[] Ratio, float[] Level, float Ring, float Slope, float Contact, float Knock, float KnockHz, float Split = 0)
{
    /// <summary>Partials at the double octave and a tenth above that; the high ones decay quickly.</summary>
    public static readonly Bar Marimba = new([1, 3.99f, 9.9f, 2.57f, 6.3f], [1, .75f, .45f, .08f, .12f],
        Ring: 1.15f, Slope: .95f, Contact: .34f, Knock: .36f, KnockHz: 900);

    /// <summary>A steel tongue on a hollow box, plucked with the thumb.</summary>
    public static readonly Bar Kalimba = new([1, 5.7f, 15.2f, 2, 3], [1, .34f, .14f, .10f, .04f],
        Ring: 2, Slope: .85f, Contact: .32f, Knock: .45f, KnockHz: 330);

    public static readonly Bar Glockenspiel = new([1, 2.756f, 5.404f, 8.933f], [1, .42f, .26f, .12f],
        Ring: 4, Slope: .85f, Contact: .13f, Knock: .07f, KnockHz: 2500, Split: .0006f);

    /// <summary>A steel comb, with the tick of the pin.</summary>
    public static readonly Bar MusicBox = new([1, 6.27f, 2, 3.01f], [1, .40f, .22f, .10f],
        Ring: 2.8f, Slope: .8f, Contact: .10f, Knock: .16f, KnockHz: 2400, Split: .0005f);

    /// <summary>A steel plate over a wooden tube, struck with felt.</summary>
    public static readonly Bar Chime = new([1, 2.756f, 5.404f, 2, 4.1f], [1, .62f, .30f, .24f, .12f],
        Ring: 3, Slope: .8f, Contact: .40f, Knock: .36f, KnockHz: 520, Split: .0012f);

    /// <summary>A little brass bell on a spring, as above a shop door.</summary>
    public static readonly Bar Bell = new([1, 2.32f, 3.95f, 5.85f], [1, .50f, .28f, .10f],
        Ring: 5, Slope: .75f, Contact: .16f, Knock: .05f, KnockHz: 3000, Split: .0021f);

    /// <summary>A free round plate.</summary>
    public static readonly Bar Coin = new([1, 1.73f, 2.33f, 3.91f], [1, .55f, .60f, .22f],
        Ring: 1.5f, Slope: .85f, Contact: .07f, Knock: .10f, KnockHz: 3500, Split: .0030f);

    public static readonly Bar Wood = new([1, 1.58f, 2.37f, 3.31f, 4.52f], [1, .60f, .35f, .18f, .08f],
        Ring: .16f, Slope: .75f, Contact: .45f, Knock: .25f, KnockHz: 1200);

    public static readonly Bar Box = new([1, 1.42f, 2.05f, 2.83f, 3.7f], [1, .70f, .45f, .25f, .12f],
        Ring: .12f, Slope: .55f, Contact: 1.6f, Knock: .50f, KnockHz: 420);

    /// <summary>A thin drinking glass or a china plate.</summary>
    public static readonly Bar Glass = new([1, 2.32f, 4.25f, 6.63f], [1, .60f, .30f, .16f],
        Ring: .9f, Slope: .8f, Contact: .12f, Knock: .12f, KnockHz: 2800, Split: .0016f);

    public float[] Strike(string note, float force = .7f, float ring = 1, uint take = 1) =>
        Strike(Pitch.Hz(note), force, ring, take);

    public float[] Strike(float hz, float force = .7f, float ring = 1, uint take = 1)
    {
        var rng = new Rng(take * 977 + (uint)hz);
        // A firm stroke touches for a shorter time and sounds brighter.
        var touch = Contact * .001f * (1.4f - .8f * force);
        var partials = Partials(hz, ring, touch, ref rng);
        var longest = Math.Min(6, partials.Max(partial => partial.Ring) * 1.1f + .02f);
        var wave = Sum(partials, Wave.Samples(longest), force);
        FadeIn(wave, touch);
        if (Knock > 0)
            AddKnock(wave, force, ref rng);
        return wave.FadeOut();
    }

    private List<Partial> Partials(float hz, float ring, float touch, ref Rng rng)
    {
        var partials = new List<Partial>();
        for (var i = 0; i < Ratio.Length; i++)
        {
            var f = hz * Ratio[i];
            if (f > 17_000)
                continue;
            var x = 2 * f * touch;
            var level = Level[i] / (1 + x * x) * (1 + .12f * rng.Noise());
            var falls = ring * Ring * MathF.Pow(f / 440, -Slope);
            if (Split == 0)
            {
                partials.Add(new(f, level, falls));
                continue;
            }
            partials.Add(new(f * (1 - Split), level * .6f, falls));
            partials.Add(new(f * (1 + Split), level * .4f, falls * .9f));
        }
        return partials;
    }

    /// <summary>Computes eight partials at once, each as a rotating, decaying phasor.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float[] Sum(List<Partial> partials, int length, float force)
    {
        var wave = new float[length];
        var total = partials.Sum(partial => partial.Level);
        Span<float> cos = stackalloc float[8], sin = stackalloc float[8], start = stackalloc float[8];
        for (var first = 0; first < partials.Count; first += 8)
        {
            cos.Clear();
            sin.Clear();
            start.Clear();
            for (var i = 0; i < 8 && first + i < partials.Count; i++)
            {
                var (hz, level, ring) = partials[first + i];
                var (s, c) = MathF.SinCos(MathF.Tau * hz / Wave.Rate);
                cos[i] = Wave.Decay(ring) * c;
                sin[i] = Wave.Decay(ring) * s;
                start[i] = level / total * force;
            }
            var turn = Vector256.Create<float>(cos);
            var rise = Vector256.Create<float>(sin);
            var re = Vector256.Create<float>(start);
            var im = Vector256<float>.Zero;
            for (var n = 0; n < wave.Length; n++)
            {
                wave[n] += Vector256.Sum(im);
                (re, im) = (re * turn - im * rise, re * rise + im * turn);
            }
        }
        return wave;
    }

    /// <summary>A short attack ramp for the mallet's contact.</summary>
    private static void FadeIn(float[] wave, float touch)
    {
        var soft = Math.Min(wave.Length, Math.Max(8, Wave.Samples(touch)));
        for (var n = 0; n < soft; n++)
            wave[n] *= .5f - .5f * MathF.Cos(MathF.PI * n / soft);
    }

    private void AddKnock(float[] wave, float force, ref Rng rng)
    {
        var body = new Filter(KnockHz * (1 + .1f * rng.Noise()), .9f);
        var level = Knock * force * force;
        var fall = Wave.Decay(.030f);
        for (var n = 0; n < 1900 && n < wave.Length; n++, level *= fall)
            wave[n] += body.Run(rng.Noise()) * level * Math.Min(1, n / 40f);
    }

    private readonly record struct Partial(float Hz, float Level, float Ring);
}
