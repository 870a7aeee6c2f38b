using Engine;
using Vesk.Persistence;
using Vesk.Util;

namespace Vesk.UI;

/// <summary>A view whose contents are refilled when it is first opened on a new day. The id is the key of the stored day.</summary>
public abstract class DailyRefillableUIView(string id) : UpdatableUIView
{
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly NTPTime ntpTime = null!;

    public enum UpdateType
    {
        /// <summary>Uses the network date instead of the device's.</summary>
        NTP,

        Device,
    }

    public UpdateType Update { get; init; }

    protected abstract void RefillContents();

    protected override void Enabled()
    {
        var today = Update == UpdateType.Device ? Stage.Clocks.Now : ntpTime.EstimatedCurrentTimeBasedLastRefreshDeviceTime;
        if (today is not { } now)
        {
            Logger.Warning("ntpTime.lastRefreshTime is null", nameof(DailyRefillableUIView));
            return;
        }
        var key = "DRUILastUpdateDay" + id;
        var isNewDay = !preferences.IsStoredDay(key, now);
        preferences.StoreDay(key, now);
        if (isNewDay)
        {
            RefillContents();
            if (!UpdateOnEnable)
                UpdateView();
        }
        base.Enabled();
    }
}
