using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>
/// What the player has got to spend in the pretend store: one unit of money for each level and for each day on which the game was
/// played.
/// </summary>
public sealed class PocketMoney(User.LevelPersistence level, Preferences preferences, Clocks clocks)
{
    private const string DaysKey = "PocketMoneyDays";
    private const string LastDayKey = "PocketMoneyLastDay";

    public int Earned => level.Value + Days;

    /// <summary>The number of days on which the store was open.</summary>
    public int Days
    {
        get => preferences.Get(DaysKey, 0);
        set => preferences.Set(DaysKey, value);
    }

    public void CountToday()
    {
        var today = (int)(clocks.Now.Ticks / TimeSpan.TicksPerDay);
        if (preferences.Get(LastDayKey, 0) == today)
            return;
        preferences.Set(LastDayKey, today);
        Days++;
    }
}
