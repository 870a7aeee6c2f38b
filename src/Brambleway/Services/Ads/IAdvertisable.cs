namespace Vesk.Third;

/// <summary>Whoever delivers advertisements. It answers later, never within a request.</summary>
public interface IAdvertisable
{
    bool IsRewardedVideoAvailable();

    /// <summary>
    /// Tells whether the advertisement has begun, and when it is closed, whether the player has earned the reward. Then it
    /// lets the game go on with <see cref="Ads.ReadyToResumeGame"/>.
    /// </summary>
    void ShowRewardedVideo(Action<bool> showResult, Action<bool> rewardResult, string placementName);
}
