using Engine;
using Vesk.Persistence;
using Vesk.Util;

namespace Vesk.Application;

/// <summary>How much the player plays: time, launches, and days since the first launch.</summary>
public sealed class Status
{
    private const string PlayTimeKey = "totalPlayTime";
    private const string LaunchKey = "launchCounter";
    private const string RetentionKey = "retentionStamp";

    private readonly Clocks clocks;
    private readonly Preferences preferences;
    private readonly Preferences plain;

    public Status(Clocks clocks, Preferences preferences, [Inject("PlainPreferences")] Preferences plain)
    {
        this.clocks = clocks;
        this.preferences = preferences;
        this.plain = plain;
        TotalPlayTime = preferences.Get(PlayTimeKey, 0);
        LaunchCount = preferences.Get(LaunchKey, 0) + 1;
        preferences.Set(LaunchKey, LaunchCount);
        UpdateRetentionDay();
    }

    /// <summary>Seconds of all launches.</summary>
    public int TotalPlayTime { get; set; }

    /// <summary>Seconds since the last start or return.</summary>
    public int InstantPlayTime { get; internal set; }

    public int LaunchCount { get; }

    /// <summary>Whole days since the midnight before the first launch.</summary>
    public int RetentionDay { get; private set; }

    /// <summary>Also call this after the first-launch date is restored from a saved game.</summary>
    public void UpdateRetentionDay()
    {
        if (plain.FindStamp(RetentionKey) == null)
        {
            plain.Stamp(clocks.GetToday(0), RetentionKey);
            plain.Save();
        }
        RetentionDay = (clocks.Now - plain.DateTimeFromStamp(RetentionKey)).Days;
    }

    internal void StorePlayTime() => preferences.Set(PlayTimeKey, TotalPlayTime);
}
