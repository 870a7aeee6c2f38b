using Brambleway;
using Vesk.Application;
using Vesk.Event;
using Vesk.Third;

namespace Vesk.Analysis;

/// <summary>Every feature reports through here. Each event also says how far the player has come.</summary>
public sealed class Analytics(
    IAnalyticsService service,
    Ads ads,
    Status status,
    BramblewayUserAchievement userAchievement,
    Analytics.InitializeCompleteSubject initializeCompleteSubject)
{
    public bool IsInitialized { get; private set; }

    /// <summary>Off until the player has consented.</summary>
    public bool IsCollecting
    {
        get => service.IsCollecting;
        set => service.IsCollecting = value;
    }

    public void DeleteCollected() => service.DeleteCollected();

    public void Initialize() => service.CheckDependencies(missing =>
    {
        IsInitialized = missing == null;
        if (!IsInitialized)
            Logger.Error($"The dependencies of the analytics service are unavailable: {missing}", nameof(Analytics));
        initializeCompleteSubject.Publish(IsInitialized);
    });

    public void LogEvent(string eventName, params (string Name, string Value)[] parameters) =>
        Send(eventName, [.. parameters, ("value", 1L)]);

    public void LogIAPEvent(IAP.Id id) => LogEvent("purchase_iap", ("item_id", id.ToString()));

    /// <summary>Call it inside the reward callback: the skip that paid for the reward is used up after that.</summary>
    public void LogAdsEvent(string id) =>
        LogEvent("purchase_ads", ("item_id", id), ("is_daily_ads_skip", ads.IsDailyAdsSkipable().ToString()));

    public void LogScreenEvent(string screenName) => Send("screen_view", [("screen_name", screenName)]);

    private void Send(string eventName, List<(string Name, object Value)> own) => service.Send(
        new(eventName, userAchievement.AddParameter([.. own, ("remote_id", "default"), ("retention", (long)status.RetentionDay)])));

    /// <summary>The analytics service is ready, or will not be.</summary>
    public sealed class InitializeCompleteSubject : Subject<bool>;
}
