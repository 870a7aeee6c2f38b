using Vesk.Third;

namespace Vesk.Analysis;

/// <summary>Every feature reports through here.</summary>
public sealed class Analytics(Ads ads, FireBaseManager fireBase)
{
    public bool IsInitialized() => fireBase.IsInitialized();

    public void LogEvent(string eventName, int value = 1) => fireBase.LogEvent(eventName, value);

    public void LogEvent(string eventName, int value, string paramName, string paramValue) =>
        fireBase.LogEvent(eventName, value, (paramName, paramValue));

    public void LogEvent(string eventName, int value, string paramName1, string paramValue1, string paramName2, string paramValue2) =>
        fireBase.LogEvent(eventName, value, (paramName1, paramValue1), (paramName2, paramValue2));

    public void LogIAPEvent(IAP.Id id) => fireBase.LogIAPEvent(id);

    /// <summary>Call it inside the reward callback: the skip that paid for the reward is used up after that.</summary>
    public void LogAdsEvent(string id) => fireBase.LogAdsEvent(id, ads.IsDailyAdsSkipable());

    public void LogScreenEvent(string screenName) => fireBase.LogScreenEvent(screenName);
}
