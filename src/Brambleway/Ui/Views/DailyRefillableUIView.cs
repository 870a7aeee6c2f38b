using Engine;
using Vesk.Persistence;
using Vesk.Test;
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

    /// <summary>A day of the month: the same one of the next month counts as the same day.</summary>
    private int LastUpdateDay
    {
        get => preferences.Get("DRUILastUpdateDay" + id, -1);
        set => preferences.Set("DRUILastUpdateDay" + id, value);
    }

    protected abstract void RefillContents();

    protected override void Enabled()
    {
        var today = Update == UpdateType.Device ? Stage.Clocks.Now : ntpTime.EstimatedCurrentTimeBasedLastRefreshDeviceTime;
        if (today is not { Day: var day })
        {
            Logger.Warning("ntpTime.lastRefreshTime is null", nameof(DailyRefillableUIView));
            return;
        }
        if (day != LastUpdateDay)
        {
            LastUpdateDay = day;
            RefillContents();
            if (!UpdateOnEnable)
                UpdateView();
        }
        base.Enabled();
    }
}
