using Engine;

namespace Brambleway;

/// <summary>Writes the game's events to the events file.</summary>
public sealed class LocalAnalytics(Clocks clocks, EventFile file) : StandIn(clocks), IAnalyticsService
{
    /// <summary>Raised for every event, collected or not.</summary>
    public event Action<AnalyticsEvent>? Received;

    public bool IsCollecting { get; set; }

    public void CheckDependencies(Action<string?> completed) => Answer(isSuccess => completed(isSuccess ? null : "UnavailableOther"));

    public void Send(AnalyticsEvent sent)
    {
        Received?.Invoke(sent);
        if (IsCollecting)
            file.Append("analytics", sent);
    }

    public void DeleteCollected() => file.Delete();
}
