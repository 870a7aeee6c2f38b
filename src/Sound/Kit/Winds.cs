/*
 * Synthesises single waves by stepping a phase through one-cycle tables, hz / Rate of a cycle per
 * sample. Pad sums three voices from AddPlayer, then filters and shapes them; both whistles are
 * Blow with a different strength of tongue. Each sound seeds its own Rng from take and pitch, so
 * equal arguments give equal waves and another take varies them. The order of the random draws is
 * therefore part of the sound.
 */
using System.Runtime.CompilerServices;

namespace Sound;

/// <summary>Held tones: a soft pad and a wooden whistle.</summary>
public static class Winds
{
    private static readonly float[] Strings = Wave.Table(.7f, 1, .42f, .26f, .13f, .10f, .05f, .03f, .015f);
    /// <summary>
    /// Blow fades from this table to the brighter Blown as the force grows.
    /// </summary>
    private static readonly float[] Mellow = Wave.Table(.7f, 1, .10f, .05f, .01f);
    private static readonly float[] Blown = Wave.Table(.7f, 1, .40f, .24f, .12f, .06f, .03f);

    /// <summary>Three slowly drifting voices a few cents apart, with a soft attack and release.</summary>
    public static float[] Pad(float hz, float force = .5f, float seconds = 2, uint take = 1)
    {
        const float attack = .32f;
        const float release = .65f;
        var rng = new Rng(take * 31 + (uint)hz);
        // The extra .7 s makes room for the release of .65 s.
        var wave = new float[Wave.Samples(seconds + .7f)];
        // The voices lie near -5, 0 and 5 cents, each up to 2 cents off. Rng is a struct, so it
        // goes by ref; with a copy, the next player would draw the same numbers again.
        for (var player = -1; player <= 1; player++)
            AddPlayer(wave, hz, player * 5 + rng.Noise() * 2, ref rng);
        var soft = new Filter(1100 + 900 * force, .6f);
        for (var n = 0; n < wave.Length; n++)
        {
            // Attack and release are straight ramps from 0 to 1; s * s * (3 - 2 * s) below rounds
            // their corners, so .25 becomes about .16.
            var swell = Math.Min(1, n / (attack * Wave.Rate)) * Math.Min(1, (wave.Length - n) / (release * Wave.Rate));
            soft.Run(wave[n]);
            wave[n] = soft.Low * swell * swell * (3 - 2 * swell) * force;
        }
        return wave;
    }

    /// <summary>Almost a pure tone, with breath around it, a small scoop into the note and a late vibrato.</summary>
    public static float[] Whistle(float hz, float force = .6f, float seconds = .5f, uint take = 1) =>
        Blow(hz, force, seconds, take, tongue: 1);

    /// <summary>A legato note, without a new attack.</summary>
    public static float[] BoundWhistle(float hz, float force, float seconds, uint take) =>
        Blow(hz, force, seconds, take, tongue: .12f);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float[] Blow(float hz, float force, float seconds, uint take, float tongue)
    {
        var rng = new Rng(take * 131 + (uint)hz);
        var wave = new float[Wave.Samples(seconds + .09f)];
        // One band of breath sits on the note, the other about three times higher but not above
        // 5200 Hz.
        Filter near = new(hz, 5), air = new(Math.Min(hz * 3.1f, 5200), 1.1f);
        float rate = rng.Between(4.9f, 5.6f), scoop = tongue * rng.Between(8, 20);
        // The attack takes 35 ms at force 1 and 65 ms at force 0.
        float up = (.035f + .03f * (1 - force)) * Wave.Rate, down = .085f * Wave.Rate;
        float phase = 0, drift = 0, step = 0, vibrato = 0;
        for (var n = 0; n < wave.Length; n++)
        {
            var time = n / (float)Wave.Rate;
            if (n % Wave.CurveStep == 0)
            {
                // A random walk that is pulled back by 2% at each step, so it stays within .06 /
                // .02 = 3.
                drift += .06f * rng.Noise() - drift * .02f;
                // The vibrato is silent until .22 s and full from about .51 s.
                vibrato = MathF.Sin(MathF.Tau * rate * time) * Math.Clamp((time - .22f) * 3.5f, 0, 1);
                var cents = -scoop * MathF.Exp(-time * 32) + 11 * vibrato + 4 * drift;
                // Only the step changes, while the phase runs on, so the pitch bends without
                // clicks.
                step = hz / Wave.Rate * MathF.Pow(2, cents / 1200);
            }
            var swell = Math.Min(1, n / up) * Math.Min(1, (wave.Length - n) / down);
            // A long note swells a little and settles.
            var swelling = .14f * MathF.Sin(MathF.PI * Math.Min(1, n / (float)wave.Length));
            var blow = force * (1 + .10f * vibrato + .10f * drift + swelling);
            var tone = Mellow.At(phase) * (1 - blow) + Blown.At(phase) * blow;
            var breath = rng.Noise();
            // A puff of breath at the attack, which falls to a third in about 20 ms.
            var start = tongue * MathF.Exp(-time * 55);
            tone = tone * .62f + near.Run(breath) * (.10f + .35f * start) + air.Run(breath) * (.030f + .10f * start);
            wave[n] = swell * swell * (3 - 2 * swell) * blow * tone;
            phase += step;
            // At needs a phase below 1. One subtraction is enough as long as a step is less than a
            // whole cycle.
            if (phase >= 1)
                phase -= 1;
        }
        return wave;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void AddPlayer(float[] wave, float hz, float cents, ref Rng rng)
    {
        const int driftStep = 128;
        // Random starting phases and wobble speeds keep the three voices from moving together.
        float phase = rng.Unit(), wobble = rng.Between(.25f, .6f), start = rng.Unit() * 6;
        float still = hz / Wave.Rate, step = still;
        for (var n = 0; n < wave.Length; n++)
        {
            if (n % driftStep == 0)
                step = still * MathF.Pow(2, (cents + 2.5f * MathF.Sin(start + MathF.Tau * wobble * n / Wave.Rate)) / 1200);
            wave[n] += Strings.At(phase) * .25f;
            phase += step;
            if (phase >= 1)
                phase -= 1;
        }
    }
}
