using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Sound;

/// <summary>A small-room reverb: a feedback network of eight delays, in which treble decays first.</summary>
public sealed class Room
{
    private static readonly int[] Lengths = [557, 683, 821, 977, 1151, 1361, 1583, 1831];

    private readonly float[][] lines = [.. Lengths.Select(length => new float[length])];
    private readonly int[] at = new int[8];
    private readonly Vector256<float> keep;
    private readonly float softness;
    private Echo left1 = new(241, .65f), left2 = new(389, .65f), right1 = new(307, .65f), right2 = new(467, .65f);
    private Vector256<float> soft, bass;

    /// <summary>The ring is the time to fall by 60 dB; above the bright frequency it is shorter.</summary>
    public Room(float ring = .55f, float brightHz = 3200)
    {
        keep = Vector256.Create([.. Lengths.Select(length => MathF.Pow(Wave.Decay(ring), length))]);
        softness = 1 - MathF.Exp(-MathF.Tau * brightHz / Wave.Rate);
    }

    /// <summary>Adds the reverb of the send signal.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Run(ReadOnlySpan<float> sentLeft, ReadOnlySpan<float> sentRight, Span<float> left, Span<float> right)
    {
        Span<float> heard = stackalloc float[8];
        for (var n = 0; n < sentLeft.Length; n++)
        {
            var l = left2.Run(left1.Run(sentLeft[n]));
            var r = right2.Run(right1.Run(sentRight[n]));
            for (var i = 0; i < 8; i++)
                heard[i] = lines[i][at[i]];
            var x = Vector256.Create<float>(heard);
            soft += (x - soft) * softness;
            // Without this, a rumble builds up below 140 Hz.
            bass += (soft - bass) * .018f;
            x = (soft - bass * .8f) * keep;
            left[n] += (x[0] - x[2] + x[4] - x[6] + .4f * (x[1] - x[5])) * .45f;
            right[n] += (x[1] - x[3] + x[5] - x[7] + .4f * (x[2] - x[4])) * .45f;
            x -= Vector256.Create(Vector256.Sum(x) * .25f);
            x += Vector256.Create(l, r, l, r, -l, -r, l, -r) * .5f;
            for (var i = 0; i < 8; i++)
            {
                lines[i][at[i]] = x[i];
                if (++at[i] == Lengths[i])
                    at[i] = 0;
            }
        }
    }
}
