using Vesk.Persistence;
using Vesk.Util;

namespace Vesk.Application;

/// <summary>When the player last left the game.</summary>
public sealed class AbsenceStamp(Preferences preferences)
{
    private const string Key = "OfflineTimerStartDeviceLocalStamp";

    /// <summary>Null in a new game.</summary>
    public DateTime? Left => preferences.FindStamp(Key);

    public void Set(DateTime left) => preferences.Stamp(left, Key);
}
