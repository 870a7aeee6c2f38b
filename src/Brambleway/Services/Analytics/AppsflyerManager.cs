using Engine;
using Vesk.Analysis;

namespace Vesk.Third;

/// <summary>The revenue tracker. It puts the event together and sends nothing.</summary>
public sealed class AppsflyerManager(Analytics analytics) : Component, ITrackable
{
    public void LogPurchaseEvent(string revenue) =>
        Logger.Debug($"currency = USD, revenue = {revenue}, quantity = 1", nameof(AppsflyerManager));

    protected override void Created() => analytics.Tracker = this;
}
