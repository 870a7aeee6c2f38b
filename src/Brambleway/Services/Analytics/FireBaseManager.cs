/*
 * Turns the game's log calls into events for the analytics service. The public log methods build
 * their own parameters and end in Send, which appends the shared ones and passes the list through
 * the user achievement. Initialize checks the service's dependencies, and its callback sets the
 * flag that IsInitialized returns. The log methods do not read that flag; a caller that needs a
 * ready service asks for it first.
 */
using Brambleway;
using Vesk.Application;
using Vesk.Event;

namespace Vesk.Third;

/// <summary>Adds the common and the progress parameters to each event and hands it to the analytics service.</summary>
public sealed class FireBaseManager(
    IAnalyticsService service,
    Status status,
    BramblewayUserAchievement userAchievement,
    FireBaseManager.InitializeCompleteSubject initializeCompleteSubject)
{
    private bool isInitialize;

    public void Initialize(Action? onComplete = null) => service.CheckDependencies(missing =>
    {
        if (missing == null)
        {
            // Set before the callback and the publication, so that code run by either already
            // finds IsInitialized true.
            isInitialize = true;
            onComplete?.Invoke();
        }
        else
        {
            Logger.Error($"The dependencies of the analytics service are unavailable: {missing}", nameof(FireBaseManager));
        }
        // Published on failure too, as false, whereas onComplete runs only on success and before
        // this.
        initializeCompleteSubject.Publish(missing == null);
    });

    public bool IsInitialized() => isInitialize;

    public void EnableTracking() => service.IsCollecting = true;

    public void DisableTracking() => service.IsCollecting = false;

    public void LogEvent(string eventName, int value, params (string Name, string Value)[] parameters) =>
        Send(eventName, [.. parameters, ("value", (long)value)]);

    public void LogIAPEvent(IAP.Id id) => LogEvent("purchase_iap", 1, ("item_id", id.ToString()));

    public void LogAdsEvent(string id, bool isDailyAdsSkip) =>
        LogEvent("purchase_ads", 1, ("item_id", id), ("is_daily_ads_skip", isDailyAdsSkip.ToString()));

    /// <summary>
    /// Goes straight to Send, so this event carries no "value", unlike those that pass through
    /// LogEvent.
    /// </summary>
    public void LogScreenEvent(string screenName) => Send("screen_view", [("screen_name", screenName)]);

    private void Send(string eventName, List<(string Name, object Value)> own) => service.Send(
        new(eventName, userAchievement.AddParameter([.. own, ("remote_id", "default"), ("retention", (long)status.RetentionDay)])));

    /// <summary>The analytics service is ready, or will not be.</summary>
    public sealed class InitializeCompleteSubject : Subject<bool>;
}
