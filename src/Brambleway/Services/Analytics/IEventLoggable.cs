using Vesk.Third;

namespace Vesk.Analysis;

/// <summary>The back end that sends the events of <see cref="Analytics"/>.</summary>
public interface IEventLoggable
{
    void Initialize(Action? onComplete = null);

    bool IsInitialized();

    void LogEvent(string eventName, int value, params (string Name, string Value)[] parameters);

    void LogIAPEvent(IAP.Id id);

    void LogAdsEvent(string id, bool isDailyAdsSkip);

    void LogScreenEvent(string screenName);
}
