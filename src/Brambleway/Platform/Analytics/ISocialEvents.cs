namespace Brambleway;

/// <summary>The app events of a social network. It starts with tracking off.</summary>
public interface ISocialEvents
{
    bool IsInitialized { get; }

    /// <summary>Automatic app events and the collection of the advertiser id.</summary>
    bool IsTracking { get; set; }

    bool IsAdvertiserTracking { get; set; }

    void Initialize(Action completed);

    void ActivateApp();

    void Send(AnalyticsEvent sent, float valueToSum);
}
