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

    /// <summary>A day of the month.</summary>
    private int LastUpdateDay
    {
        get => preferences.Get("DRUILastUpdateDay" + id, -1);
        set => preferences.Set("DRUILastUpdateDay" + id, value);
    }

    /// <summary>Months since the year 0. Games that did not store it yet have 0.</summary>
    private int LastUpdateMonth
    {
        get => preferences.Get("DRUILastUpdateMonth" + id, 0);
        set => preferences.Set("DRUILastUpdateMonth" + id, value);
    }

    protected abstract void RefillContents();

    protected override void Enabled()
    {
        var today = Update == UpdateType.Device ? Stage.Clocks.Now : ntpTime.EstimatedCurrentTimeBasedLastRefreshDeviceTime;
        if (today is not { } now)
        {
            Logger.Warning("ntpTime.lastRefreshTime is null", nameof(DailyRefillableUIView));
            return;
        }
        var month = now.Year * 12 + now.Month;
        var isNewMonth = LastUpdateMonth != 0 && LastUpdateMonth != month;
        LastUpdateMonth = month;
        if (now.Day != LastUpdateDay || isNewMonth)
        {
            LastUpdateDay = now.Day;
            RefillContents();
            if (!UpdateOnEnable)
                UpdateView();
        }
        base.Enabled();
    }
}
