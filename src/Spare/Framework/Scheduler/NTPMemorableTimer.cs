/*
 * Replaces the base timer's clock with estimated network time and holds back resets, cold starts
 * and ticks while that estimate is null.
 */
using Engine;
using Vesk.Util;

namespace Vesk.Scheduler;

/// <summary>Counts by the time of the network, and waits until that is known.</summary>
public sealed class NTPMemorableTimer(string id) : MemorableTimer(id)
{
    [Inject] private readonly NTPTime ntpTime = null!;

    private bool isResetPending;

    /// <summary>
    /// Throws while the time is unknown, so the overrides check IsTimeKnown before calling base
    /// code.
    /// </summary>
    protected override DateTime Now => ntpTime.EstimatedCurrentTimeBasedLastRefreshDeviceTime!.Value;

    private bool IsTimeKnown => ntpTime.EstimatedCurrentTimeBasedLastRefreshDeviceTime != null;

    public override void Reset()
    {
        isResetPending = !IsTimeKnown;
        if (!isResetPending)
            base.Reset();
    }

    public override bool WasInvokeComplete() => !isResetPending && base.WasInvokeComplete();

    protected override void HandleColdStart()
    {
        if (IsTimeKnown)
            base.HandleColdStart();
    }

    protected override void Tick()
    {
        if (!IsTimeKnown)
            return;
        // The first tick with a known time carries out the postponed reset instead of counting.
        if (isResetPending)
            Reset();
        else
            base.Tick();
    }
}
