/*
 * Turns a short text or a plain number into a value that varies over time. The implicit
 * conversions parse once, at the call that passes the argument, so malformed text throws there and
 * not in At.
 */
using System.Globalization;

namespace Sound;

/// <summary>A smooth path through points, written "time:value time:value"; times run from 0 to 1.</summary>
public sealed class Curve
{
    /// <summary>
    /// Runs parallel to values and must ascend, since At stops at the first later point.
    /// </summary>
    private readonly float[] times;
    private readonly float[] values;

    private Curve(string text)
    {
        var points = text.Split(' ').Select(point => point.Split(':')).ToArray();
        times = [.. points.Select(point => float.Parse(point[0], CultureInfo.InvariantCulture))];
        values = [.. points.Select(point => float.Parse(point[1], CultureInfo.InvariantCulture))];
    }

    private Curve(float level)
    {
        times = [0];
        values = [level];
    }

    public static implicit operator Curve(string text) => new(text);

    public static implicit operator Curve(float level) => new(level);

    public float At(float time)
    {
        if (time <= times[0])
            return values[0];
        for (var i = 1; i < times.Length; i++)
        {
            if (time >= times[i])
                continue;
            // Eases in and out of each point: for "0:900 .3:520 1:300" at .15, x is .5, the weight
            // .25 * 2 = .5 and the result 710.
            var x = (time - times[i - 1]) / (times[i] - times[i - 1]);
            return values[i - 1] + (values[i] - values[i - 1]) * x * x * (3 - 2 * x);
        }
        return values[^1];
    }
}
