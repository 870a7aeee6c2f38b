/*
 * Takes its draws from the Random that the caller passes, so equal seeds and an equal order of
 * calls repeat the results.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Vesk.Serializable;

namespace Vesk.Util;

public static partial class MoreUtil
{
    /// <summary>Shuffles in place and returns the same array or list.</summary>
    [return: NotNullIfNotNull(nameof(items))]
    public static IList<T>? Shuffle<T>(this IList<T>? items, Random random)
    {
        // A null list starts at -1 and a single item at 0, so neither enters the loop.
        for (var last = (items?.Count ?? 0) - 1; last > 0; last--)
        {
            var drawn = random.Next(last + 1);
            items![drawn] = items[last];
            items[last] = items[drawn];
        }

        return items;
    }

    public static T RandomSign<T>(this Random random, T src)
        where T : ISignedNumber<T> => random.Next(2) == 1 ? src : -src;

    /// <summary>
    /// NextSingle stays below 1, so Y itself is the open end; a draw of .5 gives the midpoint. X
    /// may be above Y.
    /// </summary>
    public static float RandomRangeXY(this Random random, Vector2 range) => float.Lerp(range.X, range.Y, random.NextSingle());

    /// <summary>From x up to, but not including, y.</summary>
    public static int RandomRangeXY(this Random random, Vector2Int range) => random.Next(range.x, range.y);
}
