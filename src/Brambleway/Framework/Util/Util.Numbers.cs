namespace Vesk.Util;

public static partial class Util
{
    /// <summary>Truncated toward zero.</summary>
    public static int ApplyPercent(int src, int percent) => (int)(percent / 100f * src);

    /// <summary>Parts that differ by one at most, the larger ones first. Null, with an error in the log, if that cannot be done.</summary>
    public static int[]? DivideFairly(int number, int divisorCount)
    {
        if (!CanDivide(number, divisorCount))
            return null;

        var (part, rest) = Math.DivRem(number, divisorCount);
        return [.. Enumerable.Range(0, divisorCount).Select(i => i < rest ? part + 1 : part)];
    }

    /// <summary>Whether a number can be divided into parts of at least 1. Logs an error if not.</summary>
    public static bool CanDivide(int number, int divisorCount)
    {
        var error = divisorCount switch
        {
            _ when divisorCount > number => "divisorCount cant NOT bigger than number",
            < 0 => "divisorCount can NOT be negative",
            0 => "divisorCount can NOT be 0",
            _ => null,
        };
        if (error != null)
            Logger.Error(error, nameof(Util));
        return error == null;
    }
}
