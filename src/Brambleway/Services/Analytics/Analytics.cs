using Vesk.Third;

namespace Vesk.Analysis;

/// <summary>Every feature reports through here. A call does nothing until its back end has registered.</summary>
public sealed class Analytics(Ads ads)
{
    public IEventLoggable? Logger { get; set; }

    public bool IsInitialized() => Logger?.IsInitialized() ?? false;

    public void LogEvent(string eventName, int value = 1) => Logger?.LogEvent(eventName, value);

    public void LogEvent(string eventName, int value, string paramName, string paramValue) =>
        Logger?.LogEvent(eventName, value, (paramName, paramValue));

    public void LogEvent(string eventName, int value, string paramName1, string paramValue1, string paramName2, string paramValue2) =>
        Logger?.LogEvent(eventName, value, (paramName1, paramValue1), (paramName2, paramValue2));

    public void LogIAPEvent(IAP.Id id) => Logger?.LogIAPEvent(id);

    /// <summary>Call it inside the reward callback: the skip that paid for the reward is used up after that.</summary>
    public void LogAdsEvent(string id) => Logger?.LogAdsEvent(id, ads.IsDailyAdsSkipable());

    public void LogScreenEvent(string screenName) => Logger?.LogScreenEvent(screenName);
}
