using System.Runtime.CompilerServices;

namespace Sound;

/// <summary>Sounds of things: air, cloth, paper, crumbs, drops, brushes, a shaker, a soft drum.</summary>
public static class Foley
{
    /// <summary>Moving air: noise in a band that follows a curve in Hz, under a curve of loudness.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float[] Air(float seconds, Curve hz, Curve loud, float q = 1.2f, uint take = 1)
    {
        var wave = new float[Wave.Samples(seconds)];
        var rng = new Rng(take + 5);
        Filter band = new(1000, q), soft = new(1000, .7f);
        var level = 0f;
        for (var n = 0; n < wave.Length; n++)
        {
            if (n % Wave.CurveStep == 0)
            {
                var time = n / (float)wave.Length;
                band.Tune(hz.At(time), q);
                soft.Tune(hz.At(time) * 1.8f, .7f);
                level = loud.At(time);
            }
            soft.Run(band.Run(rng.Noise()));
            wave[n] = soft.Low * level;
        }
        return wave.FadeOut();
    }

    /// <summary>Cloth or grass: dull noise whose strength flutters as the folds slide.</summary>
    public static float[] Cloth(float seconds, float hz = 900, uint take = 1) =>
        FlutteringNoise(seconds, hz, q: .55f, flutter: 45, edge: .5f, "0:0 .18:1 .5:.5 1:0", take);

    /// <summary>Paper or thin card: brighter, and it crackles.</summary>
    public static float[] Paper(float seconds, float hz = 2600, Curve? loud = null, uint take = 1)
    {
        loud ??= "0:0 .12:1 .45:.6 1:0";
        var wave = FlutteringNoise(seconds, hz, q: .8f, flutter: 160, edge: 2.2f, loud, take);
        var snaps = Crumbs(seconds, 420, hz * .6f, hz * 2.1f, 1.1f, take + 8);
        for (var n = 0; n < wave.Length; n++)
            wave[n] = wave[n] * .6f + snaps[n] * loud.At(n / (float)wave.Length) * 1.1f;
        return wave;
    }

    /// <summary>Many tiny breaks, as a wafer or gravel makes; density is breaks a second.</summary>
    public static float[] Crumbs(float seconds, Curve density, float lowHz, float highHz, float ms = 4, uint take = 1)
    {
        var wave = new float[Wave.Samples(seconds + .02f)];
        var rng = new Rng(take * 71 + 1);
        var time = 0f;
        while ((time += -MathF.Log(1 - rng.Unit() * .999f) / Math.Max(8, density.At(time / seconds))) < seconds)
        {
            var length = Wave.Samples(ms * .003f * rng.Between(.5f, 1.6f));
            var grain = new Filter(lowHz * MathF.Pow(highHz / lowHz, rng.Unit()), rng.Between(2, 5));
            var level = MathF.Pow(rng.Unit(), 1.8f);
            var fall = MathF.Pow(10, -3f / length);
            var start = Wave.Samples(time);
            for (var n = 0; n < length && start + n < wave.Length; n++, level *= fall)
                wave[start + n] += grain.Run(rng.Noise()) * level * Math.Min(1, n / 12f);
        }
        return wave.FadeOut();
    }

    /// <summary>A bubble: a short, decaying tone that slides up.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float[] Drop(float hz, float force = .7f, float rise = .6f, float ring = .12f)
    {
        var wave = new float[Wave.Samples(ring * 1.2f)];
        float phase = 0, level = force, fall = Wave.Decay(ring);
        for (var n = 0; n < wave.Length; n++, level *= fall)
        {
            var time = n / (float)wave.Length;
            phase += hz * (1 + rise * time * time * 1.6f) / Wave.Rate;
            var tone = MathF.Sin(MathF.Tau * phase) + .08f * MathF.Sin(2 * MathF.Tau * phase);
            wave[n] = tone * level * Math.Min(1, n / 110f);
        }
        return wave.FadeOut();
    }

    /// <summary>Beads thrown against a gourd: grains, never a plain hiss.</summary>
    public static float[] Shaker(float force = .6f, uint take = 1)
    {
        var length = .055f + .05f * force;
        var beads = Crumbs(length, "0:300 .35:2600 .55:2200 1:200", 3000, 6800, 2.2f, take);
        var air = Air(length, 4300, "0:0 .4:.22 1:0", .9f, take);
        for (var n = 0; n < air.Length; n++)
            beads[n] = (beads[n] * .45f + air[n]) * force;
        return beads;
    }

    /// <summary>A handful of tiny bells, never quite together.</summary>
    public static float[] Jingle(float force = .6f, uint take = 1)
    {
        var rng = new Rng(take * 37 + 2);
        var wave = new float[Wave.Samples(.40f)];
        for (var bell = 0u; bell < 9; bell++)
        {
            var ring = Bar.Bell.Strike(rng.Between(3300, 6200), force * rng.Between(.35f, 1), .30f, take * 9 + bell);
            var start = Wave.Samples(.045f * rng.Unit());
            for (var n = 0; n < ring.Length && start + n < wave.Length; n++)
                wave[start + n] += ring[n] * .25f;
        }
        return wave.FadeOut();
    }

    /// <summary>A brush on a drum: a tap that opens into a short sweep, over a hint of skin.</summary>
    public static float[] Brush(float force = .6f, uint take = 1)
    {
        var sweep = Air(.16f, "0:2600 .2:3400 1:2300", "0:0 .02:1 .12:.42 .45:.16 1:0", .6f, take);
        var skin = Drop(188, .5f, -.12f, .09f);
        for (var n = 0; n < sweep.Length; n++)
            sweep[n] = (sweep[n] * .8f + (n < skin.Length ? skin[n] * .35f : 0)) * force;
        return sweep;
    }

    /// <summary>A small drum under a felt beater.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float[] SoftDrum(float hz = 62, float force = .7f)
    {
        var wave = new float[Wave.Samples(.30f)];
        var rng = new Rng(9);
        var felt = new Filter(260, 1);
        float phase = 0, level = force, fall = Wave.Decay(.26f);
        for (var n = 0; n < wave.Length; n++, level *= fall)
        {
            var time = n / (float)Wave.Rate;
            phase += hz * (1 + .75f * MathF.Exp(-time * 45)) / Wave.Rate;
            var tone = MathF.Sin(MathF.Tau * phase) + felt.Run(rng.Noise()) * MathF.Exp(-time * 160) * .6f;
            wave[n] = tone * level * Math.Min(1, n / 150f);
        }
        return wave.FadeOut(.020f);
    }

    /// <summary>Noise whose strength jumps to a new value now and then and follows it slowly.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float[] FlutteringNoise(float seconds, float hz, float q, float flutter, float edge, Curve loud, uint take)
    {
        var wave = new float[Wave.Samples(seconds)];
        var rng = new Rng(take * 17 + 3);
        Filter band = new(hz, q), top = new(hz * .35f, .7f);
        float wanted = 0, strength = 0, level = 0;
        for (var n = 0; n < wave.Length; n++)
        {
            if (n % Wave.CurveStep == 0)
                level = loud.At(n / (float)wave.Length);
            if (rng.Unit() < flutter / Wave.Rate * 3)
                wanted = MathF.Pow(rng.Unit(), edge) * (1 + edge * .6f);
            strength += (wanted - strength) * (wanted > strength ? .02f : .002f + edge * .0008f);
            top.Run(band.Run(rng.Noise()));
            wave[n] = top.High * strength * level;
        }
        return wave.FadeOut();
    }
}
