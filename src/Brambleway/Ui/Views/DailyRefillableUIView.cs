using Engine;
using Vesk.Persistence;
using Vesk.Util;

namespace Vesk.UI;

/// <summary>A view whose contents are refilled when it is first opened on a new day. The id is the key of the stored day.</summary>
public abstract class DailyRefillableUIView(string id) : UpdatableUIView
{
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly NTPTime ntpTime = null!;

    /// <summary>The clock that tells a new day.</summary>
    public enum UpdateType
    {
        NTP,
        Device,
    }

    public UpdateType Update { get; init; }

    protected abstract void RefillContents();

    protected override void Enabled()
    {
        var now = FindNow();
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

    /// <summary>Many networks block the time servers: there, the device's clock has to do.</summary>
    private DateTime FindNow()
    {
        if (Update == UpdateType.Device)
            return Stage.Clocks.Now;
        if (ntpTime.EstimatedCurrentTimeBasedLastRefreshDeviceTime is { } now)
            return now;
        Logger.Warning("ntpTime.lastRefreshTime is null", nameof(DailyRefillableUIView));
        return Stage.Clocks.Now;
    }
}
