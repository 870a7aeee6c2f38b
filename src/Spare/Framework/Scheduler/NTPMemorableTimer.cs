using Engine;
using Vesk.Util;

namespace Vesk.Scheduler;

/// <summary>Counts by the time of the network, and waits until that is known.</summary>
public sealed class NTPMemorableTimer(string id) : MemorableTimer(id)
{
    [Inject] private readonly NTPTime ntpTime = null!;

    protected override DateTime? Now => ntpTime.EstimatedCurrentTimeBasedLastRefreshDeviceTime;
}
