namespace Vesk.Util;

public static partial class Util
{
    /// <summary>True with the given probability in percent.</summary>
    public static bool PercentTrue(this Random random, int percent) => percent >= random.Next(1, 101);

    public static bool PercentTrue(this Random random, float percent) => percent > random.NextSingle() * 100;

    /// <summary>0 for an empty collection.</summary>
    public static int GetRandomIndex<T>(this Random random, IReadOnlyList<T> items) => random.Next(items.Count);

    /// <summary>-1 if every element is an exception.</summary>
    public static int GetRandomIndexExcept<T>(this Random random, IReadOnlyList<T> items, params IReadOnlyCollection<T> exceptions) =>
        FirstAllowed(random, items.Count, i => !exceptions.Contains(items[i]));

    public static T GetRandomElement<T>(this Random random, IReadOnlyList<T> items) => items[random.Next(items.Count)];

    /// <summary>The default if every element is an exception.</summary>
    public static T? GetRandomElement<T>(this Random random, IReadOnlyList<T> items, IReadOnlyCollection<T> exceptions)
    {
        var index = random.GetRandomIndexExcept(items, exceptions);
        return index < 0 ? default : items[index];
    }

    /// <summary>-1 if every index is an exception.</summary>
    public static int GetRandomIndex<T>(
        this Random random, IReadOnlyList<T> items, IReadOnlyCollection<int> exceptionIndexes) =>
        FirstAllowed(random, items.Count, i => !exceptionIndexes.Contains(i));

    /// <summary>The given number of distinct indexes, or all if there are fewer.</summary>
    public static int[] GetRandomIndexes<T>(this Random random, IReadOnlyList<T> items, int count)
    {
        var taken = new List<int>();
        for (var i = Math.Min(count, items.Count); i > 0; i--)
            taken.Add(random.GetRandomIndex(items, taken));
        return [.. taken];
    }

    /// <summary>
    /// Draws by weight from 0 to the total, both included, so that the first has one chance more than its weight, and is
    /// drawn even when all weights are 0. -1 if there is nothing to draw from.
    /// </summary>
    public static int IndexOfProbabilisticRandom(this Random random, IReadOnlyList<int> weights)
    {
        var rest = random.Next(weights.Sum() + 1);
        for (var i = 0; i < weights.Count; i++)
        {
            rest -= weights[i];
            if (rest <= 0)
                return i;
        }
        return -1;
    }

    public static int IndexOfProbabilisticRandom<T>(this Random random, IReadOnlyList<T> items)
        where T : IRandomable => random.IndexOfProbabilisticRandom([.. items.Select(item => item.GetProbability())]);

    /// <inheritdoc cref="IndexOfProbabilisticRandom(Random, IReadOnlyList{int})"/>
    public static T GetProbabilisticRandomElement<T>(this Random random, IReadOnlyList<T> items)
        where T : IRandomable =>
        items[random.IndexOfProbabilisticRandom(items)];

    /// <summary>Scans forward from a random index, so an element after an excluded one is more likely.</summary>
    private static int FirstAllowed(Random random, int count, Func<int, bool> isAllowed)
    {
        var start = random.Next(count);
        return Enumerable.Range(start, count).Select(i => i % count).Where(isAllowed).FirstOrDefault(-1);
    }
}
