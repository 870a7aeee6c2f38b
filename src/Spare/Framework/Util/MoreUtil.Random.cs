using System.Numerics;
using Vesk.Serializable;

namespace Vesk.Util;

public static partial class MoreUtil
{
    public static T RandomSign<T>(this Random random, T src)
        where T : ISignedNumber<T> => random.Next(2) == 1 ? src : -src;

    public static float RandomRangeXY(this Random random, Vector2 range) => float.Lerp(range.X, range.Y, random.NextSingle());

    /// <summary>From x up to, but not including, y.</summary>
    public static int RandomRangeXY(this Random random, Vector2Int range) => random.Next(range.x, range.y);
}
