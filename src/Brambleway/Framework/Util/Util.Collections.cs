namespace Vesk.Util;

public static partial class Util
{
    /// <summary>The index, going round past either end.</summary>
    public static int GetCircularIndex<T>(this IReadOnlyCollection<T> items, int index) =>
        items.Count == 0 ? index : (index % items.Count + items.Count) % items.Count;

    /// <summary>The nearest index that exists.</summary>
    public static int GetClampedIndex<T>(this IReadOnlyCollection<T> items, int index) =>
        index < 0 ? 0 : Math.Min(index, items.Count - 1);
}
