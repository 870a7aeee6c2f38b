using System.Runtime.CompilerServices;

namespace Sound;

/// <summary>
/// An animal call, by source-filter synthesis. All texts are curves over the call. Pitch is relative to the animal's own; Mouth
/// goes from shut to wide open, Tongue from "oo" to "ee"; Rough is the amount of chaos, as in a bark; Trill is the depth of the
/// flutter, TrillHz its rate. Tract is the mouth's size relative to a cat's: below 1 is a longer one.
/// </summary>
public sealed record Call(
    float Seconds, Curve Pitch, Curve Mouth, Curve Tongue, Curve Loud, Curve Breath, Curve Rough, Curve Trill,
    float TrillHz = 27, float Tract = 1)
{
    private static readonly float[] Soft = Harmonics(24, 1.4f);
    private static readonly float[] Pressed = Harmonics(24, .8f);
    private static readonly float[] SoftHigh = Harmonics(7, 1.4f);
    private static readonly float[] PressedHigh = Harmonics(7, .8f);

    /// <summary>The pitch is the animal's usual one; above 1 it has a smaller mouth than others of its kind.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float[] Sing(float hz, float small = 1, uint take = 1)
    {
        var rng = new Rng(take * 53 + (uint)hz);
        var wave = new float[Wave.Samples(Seconds * rng.Between(.94f, 1.06f))];
        var throat = new Throat(Tract * small);
        // High voices use fewer harmonics: those above half the sample rate would alias.
        var (soft, pressed) = hz > 700 ? (SoftHigh, PressedHigh) : (Soft, Pressed);
        float phase = 0, step = 0, drift = 0, loud = 0, breath = 0, rough = 0, flutter = 1;
        float cycle = 1, stretch = 1, chaos = .4f;
        for (var n = 0; n < wave.Length; n++)
        {
            if (n % Wave.CurveStep == 0)
            {
                var time = n / (float)wave.Length;
                // A slow random pitch drift sounds natural.
                drift += .10f * rng.Noise() - .03f * drift;
                step = hz * Pitch.At(time) * (1 + .012f * drift) / Wave.Rate;
                loud = Loud.At(time) * (1 + .12f * drift);
                breath = Breath.At(time);
                rough = Rough.At(time);
                flutter = 1 - Trill.At(time) * (.5f + .5f * MathF.Sin(MathF.Tau * TrillHz * n / Wave.Rate));
                throat.Shape(Mouth.At(time), Tongue.At(time));
            }
            // A louder voice closes its cords harder, which makes it brighter.
            var buzz = soft.At(phase) + (pressed.At(phase) - soft.At(phase)) * loud;
            var air = throat.Air(rng.Noise()) * (1.1f + .9f * buzz);
            wave[n] = throat.Run(buzz * cycle * (1 - breath) + air * breath) * loud * flutter;
            phase += step * stretch;
            if (phase < 1)
                continue;
            phase -= 1;
            // The logistic map: regular for small numbers, then doubled cycles, then chaos, as vocal cords do.
            chaos *= (3.45f + .5f * rough) * (1 - chaos);
            cycle = 1 - rough * 1.2f * (chaos - .4f) + .03f * rng.Noise();
            stretch = 1 + rough * .35f * (chaos - .6f) + .004f * rng.Noise();
        }
        return wave.FadeOut(.012f);
    }

    /// <summary>The phases are spread, so that a low voice hums instead of croaking.</summary>
    private static float[] Harmonics(int count, float slope) =>
        Wave.Table(bend: .35f, [.. Enumerable.Range(1, count).Select(h => MathF.Pow(h, -slope))]);
}
