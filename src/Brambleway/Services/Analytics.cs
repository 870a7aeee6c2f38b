namespace Vesk.Analysis;

/// <summary>Tells what happens in the game to whoever counts it. On the desktop nobody does.</summary>
public sealed class Analytics
{
    /// <summary>Takes the name of an event and its value.</summary>
    public Action<string, int>? BackEnd { get; set; }

    public bool IsInitialized() => BackEnd != null;

    public void LogEvent(string eventName, int value = 1) => BackEnd?.Invoke(eventName, value);

    /// <summary>An advertisement has brought a reward.</summary>
    public void LogAdsEvent(string id) => LogEvent(id);

    public void LogScreenEvent(string screenName) => LogEvent(screenName);
}
