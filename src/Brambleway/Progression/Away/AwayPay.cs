using Vesk.Persistence;

namespace Brambleway;

/// <summary>What the part-timer earned while the player was away. It is stored until it is paid, so that closing the game does not lose it.</summary>
public sealed class AwayPay(AwayPay.Owed owed, OfflinePartTimer partTimer, OfflinePartTimer.Settings settings, Balance.Settings balance)
{
    /// <summary>How many times as much a video or clovers make of it.</summary>
    public const int Multiple = 3;

    private const int ShortestAbsenceSeconds = 600;

    private int secondsAway;
    private int multiple = 1;

    /// <summary>Coins of earlier absences that can still be multiplied.</summary>
    private int open;

    /// <summary>Coins that were multiplied before the last absence, or left unpaid by an earlier game.</summary>
    private int settled;

    public TimeSpan Away => TimeSpan.FromSeconds(secondsAway);

    public TimeSpan Worked => TimeSpan.FromSeconds(WorkSeconds);

    public int Coins => owed.Value;

    public bool IsMultiplied => multiple != 1;

    public int CoinsIfMultiplied => CoinsAt(WorkSeconds, Multiple);

    /// <summary>Null if the part-timer was there all the time.</summary>
    public int? CoinsOfPro =>
        WorkSeconds < secondsAway ? CoinsAt(Math.Min(secondsAway, settings.IapHour * 3600), multiple) : null;

    private int WorkSeconds => Math.Min(secondsAway, (int)MathF.Round(partTimer.WorkHours * 3600));

    /// <summary>False if the player was hardly away.</summary>
    public bool Earn(int seconds)
    {
        if (seconds <= ShortestAbsenceSeconds)
            return false;
        if (secondsAway == 0 || IsMultiplied)
            settled = owed.Value;
        open = owed.Value - settled;
        secondsAway = seconds;
        multiple = 1;
        Count();
        return true;
    }

    public void Multiply()
    {
        multiple = Multiple;
        Count();
    }

    /// <summary>To be called also when the player has engaged a part-timer who works longer.</summary>
    public void Count() => owed.Value = CoinsAt(WorkSeconds, multiple);

    /// <summary>The caller pays the coins.</summary>
    public int Take()
    {
        var coins = owed.Value;
        owed.Value = open = settled = secondsAway = 0;
        multiple = 1;
        return coins;
    }

    private int CoinsAt(int workSeconds, int multiple) => settled + (open + CoinsFor(workSeconds)) * multiple;

    private int CoinsFor(int seconds) => (int)(balance.GetOfflinePartTimerMinCoin() * (seconds / 60));

    public sealed class Owed() : IntPersistence("WelcomeBackOwedPay");
}
