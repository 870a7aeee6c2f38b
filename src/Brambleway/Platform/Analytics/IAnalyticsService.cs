namespace Brambleway;

/// <summary>Collects events while collection is on. It starts with collection off.</summary>
public interface IAnalyticsService
{
    bool IsCollecting { get; set; }

    /// <summary>Calls back on the main thread, with null or with the status of what is missing.</summary>
    void CheckDependencies(Action<string?> completed);

    void Send(AnalyticsEvent sent);

    /// <summary>Deletes all events that were collected so far, also in earlier sessions.</summary>
    void DeleteCollected();
}
