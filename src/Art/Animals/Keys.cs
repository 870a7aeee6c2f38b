/*
 * Extension methods that treat an array as a closed loop of evenly spaced keys. At and PointAt
 * blend the two neighbours that Between picks, while StepAt takes one key whole.
 */
using System.Numerics;

namespace Art;

/// <summary>Reads looping animation keys at a phase from 0 to 1.</summary>
internal static class Keys
{
    public static float At(this float[] keys, float phase)
    {
        if (keys.Length == 0)
            return 0;
        var (from, to, share) = Between(keys.Length, phase);
        return float.Lerp(keys[from], keys[to], share);
    }

    /// <summary>
    /// Keys are flat x, y pairs, so a non-empty array needs at least two numbers.
    /// </summary>
    public static Vector2 PointAt(this float[] keys, float phase, Vector2 otherwise = default)
    {
        if (keys.Length == 0)
            return otherwise;
        var (from, to, share) = Between(keys.Length / 2, phase);
        return Vector2.Lerp(new(keys[2 * from], keys[2 * from + 1]), new(keys[2 * to], keys[2 * to + 1]), share);
    }

    /// <summary>The nearest key, for what cannot be blended.</summary>
    public static T StepAt<T>(this T[] keys, float phase) => keys[(int)(phase * keys.Length + .5f) % keys.Length];

    /// <summary>
    /// The last key blends back into the first: 4 keys at phase .9 give place 3.6, so from 3 to 0,
    /// with .6 eased to .648.
    /// </summary>
    private static (int From, int To, float Share) Between(int count, float phase)
    {
        var place = phase * count;
        var share = place - (int)place;
        return ((int)place % count, ((int)place + 1) % count, share * share * (3 - 2 * share));
    }
}
