using System.Numerics;
using Engine;

namespace Vesk.Util;

/// <summary>General methods like those of <see cref="Util"/>, which the game does not use today.</summary>
public static partial class MoreUtil
{
    /// <summary>The next index, or 0 after the last.</summary>
    public static int PlusPlus<T>(int index, IReadOnlyCollection<T> items) => items.GetCircularIndex(index + 1);

    public static int GetLastIndex<T>(this IReadOnlyCollection<T> items) => items.Count - 1;

    public static bool HasDuplicates<T>(this IReadOnlyCollection<T> items) => items.Distinct().Count() < items.Count;

    /// <summary>The index counts after the element has been removed. An element that was absent is inserted too.</summary>
    public static void Move<T>(this IList<T>? items, T key, int targetIndex)
    {
        items?.Remove(key);
        items?.Insert(targetIndex, key);
    }

    /// <summary>Two names of one value count twice.</summary>
    public static int GetEnumEntries<T>()
        where T : struct, Enum => Enum.GetNames<T>().Length;

    public static void LogAllElement<T>(this IEnumerable<T> items, string prefix) =>
        Logger.Plain($"{prefix} {string.Concat(items.Select((item, i) => $"[{i}]{item} "))}");

    /// <summary>The later one of two at the same distance; -1 if there are none.</summary>
    public static int IndexOfNearest(this IEnumerable<Vector2> points, Vector2 src) =>
        points.Index().Reverse().OrderBy(point => Vector2.DistanceSquared(point.Item, src)).Select(point => point.Index).FirstOrDefault(-1);

    public static int IndexOfNearest(this IEnumerable<SceneObject> objects, Vector2 src) =>
        objects.Select(placed => placed.WorldPosition).IndexOfNearest(src);
}
