/*
 * Listens for results of the time request and ends the step at the first final one, successful or
 * not. Results that are not final leave it waiting, and later ones are ignored.
 */
using Engine;
using Vesk.Analysis;
using Vesk.Util;

namespace Brambleway;

/// <summary>Waits until the network time is known, or the request has finally failed.</summary>
public sealed class NTPHaveToDo : AsyncSceneTransfer.HaveToDo
{
    [Inject] private readonly NTPTime.RefreshSubject ntpTimeRefreshSubject = null!;
    [Inject] private readonly Analytics analytics = null!;

    protected override void Created() => Own(ntpTimeRefreshSubject.Stream.Subscribe(OnRefresh));

    private void OnRefresh(NTPTime.RefreshSubject.Event result)
    {
        if (IsDone)
            return;
        // A final failure logs this event and launch_ntp_all_fail too.
        if (!result.IsSuccess && analytics.IsInitialized)
            analytics.LogEvent("launch_ntp_fail");
        if (!result.IsFinal)
            return;
        if (!result.IsSuccess && analytics.IsInitialized)
            analytics.LogEvent("launch_ntp_all_fail");
        ItIsDone();
    }
}
