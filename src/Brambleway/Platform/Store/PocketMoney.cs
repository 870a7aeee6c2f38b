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

    private static readonly TimeSpan BetweenChecks = TimeSpan.FromSeconds(1);

    private IDisposable? counting;

    public int Earned => level.Value + Days;

    public int Days
    {
        get => preferences.Get(DaysKey, 0);
        set => preferences.Set(DaysKey, value);
    }

    /// <summary>Counts today, and each later day on which the game is still open.</summary>
    public void CountDays()
    {
        CountToday();
        counting ??= Observable.Interval(BetweenChecks, clocks.Real).Subscribe(_ => CountToday());
    }

    private void CountToday()
    {
        var today = (int)(clocks.Now.Ticks / TimeSpan.TicksPerDay);
        if (preferences.Get(LastDayKey, 0) == today)
            return;
        preferences.Set(LastDayKey, today);
        Days++;
    }
}
