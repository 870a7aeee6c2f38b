using Engine;
using Vesk.Analysis;
using Vesk.Util;

namespace Brambleway;

/// <summary>Waits for the time of the network, or for the certainty that nobody tells it.</summary>
public sealed class NTPHaveToDo : AsyncSceneTransfer.HaveToDo
{
    [Inject] private readonly NTPTime.RefreshSubject ntpTimeRefreshSubject = null!;
    [Inject] private readonly Analytics analytics = null!;

    protected override void Created() => Own(ntpTimeRefreshSubject.Stream.Subscribe(OnRefresh));

    private void OnRefresh(NTPTime.RefreshSubject.Event result)
    {
        if (IsDone)
            return;
        if (!result.IsSuccess)
            analytics.LogEvent("launch_ntp_fail");
        if (!result.IsFinal)
            return;
        if (!result.IsSuccess)
            analytics.LogEvent("launch_ntp_all_fail");
        ItIsDone();
    }
}
