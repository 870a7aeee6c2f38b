using Engine;
using Vesk.Application;

namespace Vesk.Third;

/// <summary>Reports the days of the first week, and the ends of the next three, at the start and on each resume.</summary>
public sealed class FacebookRetentionEventReporter : Component
{
    [Inject] private readonly FacebookManager facebookManager = null!;
    [Inject] private readonly Status status = null!;

    protected override void FirstFrame() => Report();

    protected override void Resumed() => Report();

    private void Report()
    {
        if (status.RetentionDay is (>= 1 and <= 7) or 14 or 21 or 28)
            facebookManager.LogRetention($"fb_mobile_d{status.RetentionDay}_retention");
    }
}
