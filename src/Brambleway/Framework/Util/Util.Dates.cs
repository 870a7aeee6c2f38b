using Engine;
using Vesk.Persistence;

namespace Vesk.Util;

public static partial class Util
{
    /// <summary>The stored text of a date that is unknown.</summary>
    public const string NoStamp = "null";

    /// <summary>Stores a date so that it names the same moment after a change of the time zone. Does not save.</summary>
    public static void Stamp(this Preferences preferences, DateTime dateTime, string prefKey) =>
        preferences.Set(prefKey, dateTime.ToBinary());

    /// <summary>Fails with a <see cref="FormatException"/> if there is no date under the key.</summary>
    public static DateTime DateTimeFromStamp(this Preferences preferences, string prefKey) =>
        DateTime.FromBinary(long.Parse(preferences.Get(prefKey, "")));

    /// <summary>Null if there is no date under the key, or a damaged one.</summary>
    public static DateTime? FindStamp(this Preferences preferences, string prefKey)
    {
        if (preferences.Get(prefKey, "") == NoStamp || preferences.Get(prefKey, 0L) == 0)
            return null;
        try
        {
            return preferences.DateTimeFromStamp(prefKey);
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    /// <summary>
    /// Whether so many seconds have passed since the stored date. Also true without a date, and with one that lies as far ahead: the
    /// clock has been set back since.
    /// </summary>
    public static bool HasPassed(this Preferences preferences, double seconds, string prefKey, Clocks clocks) =>
        preferences.FindStamp(prefKey) is not { } stamp || Math.Abs(clocks.Since(stamp).TotalSeconds) >= seconds;

    /// <summary>Whether <see cref="StoreDay"/> was last called on this day.</summary>
    public static bool IsStoredDay(this Preferences preferences, string prefKey, DateTime now) =>
        preferences.Get(prefKey, -1) == now.Day && preferences.Get(MonthKeyOf(prefKey), MonthOf(now)) == MonthOf(now);

    /// <summary>The key's name contains "Day". It holds the day of the month, as in games from before the month had a key too.</summary>
    public static void StoreDay(this Preferences preferences, string prefKey, DateTime now)
    {
        preferences.Set(prefKey, now.Day);
        preferences.Set(MonthKeyOf(prefKey), MonthOf(now));
    }

    /// <summary>Today at a full hour; 24 is the next midnight.</summary>
    public static DateTime GetToday(this Clocks clocks, int hour)
    {
        var now = clocks.Now;
        return now.AddHours(hour - now.Hour).AddMinutes(-now.Minute).AddSeconds(-now.Second);
    }

    public static string MonthKeyOf(string dayKey) => dayKey.Replace("Day", "Month");

    private static int MonthOf(DateTime date) => date.Year * 12 + date.Month;
}
