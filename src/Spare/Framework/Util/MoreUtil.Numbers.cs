using System.Numerics;

namespace Vesk.Util;

public static partial class MoreUtil
{
    /// <summary>Both ends included.</summary>
    public static bool IsWithIn<T>(T value, T min, T max)
        where T : IComparable<T> => value.CompareTo(min) >= 0 && value.CompareTo(max) <= 0;

    public static T WhichIsBigger<T>(T a, T b, T equalCase)
        where T : INumber<T> => a == b ? equalCase : T.Max(a, b);

    public static T WhichIsSmaller<T>(T a, T b, T equalCase)
        where T : INumber<T> => a == b ? equalCase : T.Min(a, b);

    /// <summary>False for 0, unlike <see cref="int.IsPositive"/>.</summary>
    public static bool IsPositive(float number) => number > 0;

    public static bool IsNegative(float number) => number < 0;

    public static bool IsZero(float number) => number == 0;

    public static float ToRate(float percent) => percent * .01f;

    public static float ToPercent(float rate) => rate * 100;

    /// <summary>Holds an angle within an arc, which may wrap past 360 degrees. Outside the arc it takes the nearer end.</summary>
    public static float Clamp(float eulerAngle, float min, float max)
    {
        var angle = eulerAngle >= 360 ? eulerAngle % 360 : eulerAngle;
        (min, max) = (min == 360 ? 0 : min, max == 360 ? 0 : max);
        if (min < max ? IsWithIn(angle, min, max) : IsWithIn(angle < min ? angle + 360 : angle, min, max + 360))
            return angle;

        var toMin = min - angle + (angle >= min ? 360 : 0);
        var toMax = angle - max + (angle <= max ? 360 : 0);
        return toMin < toMax ? min : max;
    }

    /// <summary>Random parts of at least 1 each. Null, with an error in the log, if that cannot be done.</summary>
    public static int[]? Divide(this Random random, int number, int divisorCount)
    {
        if (!Util.CanDivide(number, divisorCount))
            return null;

        var parts = new int[divisorCount];
        for (var i = 0; i < divisorCount; i++)
        {
            var partsLeft = divisorCount - 1 - i;
            parts[i] = partsLeft == 0 ? number : random.Next(1, number - partsLeft + 1);
            number -= parts[i];
        }

        return parts;
    }

    /// <summary>An interval on one axis.</summary>
    public readonly record struct LineX(float Min, float Max)
    {
        public float GetLength() => MathF.Abs(Max - Min);

        public bool IsExsit() => this != default;

        /// <summary>(0, 0) for intervals that are apart or only touch.</summary>
        public LineX GetOverlapLineX(LineX b) => b.Max > Min && b.Min < Max ? new(MathF.Max(Min, b.Min), MathF.Min(Max, b.Max)) : default;

        public override string ToString() => $"Line( min : {Min} max : {Max} length : {GetLength()})";
    }
}
