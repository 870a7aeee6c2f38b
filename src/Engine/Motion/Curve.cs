namespace Engine;

/// <summary>A keyframe with its incoming and outgoing slopes.</summary>
public readonly record struct Key(float Time, float Value, float In, float Out)
{
    public Key(float time, float value, float slope = 0)
        : this(time, value, slope, slope)
    {
    }
}

/// <summary>A keyframe curve; outside its keys it keeps the value of the nearest one.</summary>
public sealed class Curve(params Key[] keys)
{
    /// <summary>A curve through points that bends as little as it can.</summary>
    public static Curve Through(params (float Time, float Value)[] points)
    {
        var keys = new Key[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var (before, after) = (points[Math.Max(i - 1, 0)], points[Math.Min(i + 1, points.Length - 1)]);
            keys[i] = new(points[i].Time, points[i].Value, (after.Value - before.Value) / (after.Time - before.Time));
        }
        return new(keys);
    }

    public static implicit operator Ease(Curve curve) => curve.At;

    public float At(float time)
    {
        if (time <= keys[0].Time)
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            if (time < keys[i].Time)
                return Between(keys[i - 1], keys[i], time);
        }
        return keys[^1].Value;
    }

    private static float Between(in Key from, in Key to, float time)
    {
        var length = to.Time - from.Time;
        var t = (time - from.Time) / length;
        var (square, cube) = (t * t, t * t * t);
        return (2 * cube - 3 * square + 1) * from.Value
            + (cube - 2 * square + t) * length * from.Out
            + (3 * square - 2 * cube) * to.Value
            + (cube - square) * length * to.In;
    }
}
