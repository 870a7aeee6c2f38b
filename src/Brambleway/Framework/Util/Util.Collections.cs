using Vesk.Test;

namespace Vesk.Util;

public static partial class Util
{
    /// <summary>The index, going round past either end.</summary>
    public static int GetCircularIndex<T>(this IReadOnlyCollection<T> items, int index) =>
        items.Count == 0 ? index : (index % items.Count + items.Count) % items.Count;

    /// <summary>The nearest index that exists.</summary>
    public static int GetClampedIndex<T>(this IReadOnlyCollection<T> items, int index) =>
        index < 0 ? 0 : Math.Min(index, items.Count - 1);

    /// <summary>So much of a hundredth of the number, without its fraction.</summary>
    public static int ApplyPercent(int src, int percent) => (int)(percent / 100f * src);

    /// <summary>Whole parts that differ by one at most, the larger ones first. None if that cannot be done.</summary>
    public static int[]? DivideFairly(int number, int divisorCount)
    {
        var error = number < divisorCount ? "divisorCount cant NOT bigger than number"
            : divisorCount < 0 ? "divisorCount can NOT be negative"
            : divisorCount == 0 ? "divisorCount can NOT be 0"
            : null;
        if (error == null)
        {
            var (part, rest) = Math.DivRem(number, divisorCount);
            return [.. Enumerable.Range(0, divisorCount).Select(i => i < rest ? part + 1 : part)];
        }
        Logger.Error(error, nameof(Util));
        return null;
    }
}
