/*
 * Keeps two separate leaving times in the preferences, one for each clock; ResumeLoadNotifier
 * measures an absence by the device one.
 */
using Vesk.Persistence;
using Vesk.Util;

namespace Vesk.Application;

/// <summary>The time at which the player left, by device and network clock; null if unknown.</summary>
public sealed class AbsenceStamps(Preferences preferences)
{
    private const string NetworkKey = "OfflineTimerStartStamp";
    /// <summary>
    /// AbsenceStamp uses this same key, so the text must stay equal in both.
    /// </summary>
    private const string DeviceKey = "OfflineTimerStartDeviceLocalStamp";

    public DateTime? OfflineStartTimeStamp
    {
        get => preferences.FindStamp(NetworkKey);
        set => Write(NetworkKey, value);
    }

    public DateTime? OfflineStartDeviceLocalTimeStamp
    {
        get => preferences.FindStamp(DeviceKey);
        set => Write(DeviceKey, value);
    }

    private void Write(string key, DateTime? stamp)
    {
        // Null writes NoStamp over the key, so an earlier time does not stay behind.
        if (stamp != null)
            preferences.Stamp(stamp.Value, key);
        else
            preferences.Set(key, Util.Util.NoStamp);
    }
}
