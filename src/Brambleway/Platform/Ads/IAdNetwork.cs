namespace Brambleway;

/// <summary>Serves rewarded videos and a banner. No event is raised inside a call; a reward comes before its close.</summary>
public interface IAdNetwork
{
    event Action? InitializationCompleted;

    event Action<bool>? AvailabilityChanged;

    event Action? Rewarded;

    event Action? Closed;

    /// <summary>Carries the error text. No close follows.</summary>
    event Action<string>? ShowFailed;

    void SetMetaData(string key, string value);

    void SetConsent(bool hasConsent);

    void SetPaused(bool isPaused);

    void Initialize(string appKey);

    bool IsRewardedVideoAvailable();

    void ShowRewardedVideo(string placementName);

    void LoadBanner();

    void DisplayBanner();

    void HideBanner();

    void DestroyBanner();
}
