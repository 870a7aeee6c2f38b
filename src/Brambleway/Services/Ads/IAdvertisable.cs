namespace Vesk.Third;

/// <summary>An ad network as the facade sees it. showResult tells whether an ad started, rewardResult whether it paid.</summary>
public interface IAdvertisable
{
    void ShowBanner();

    void HideBanner();

    void DestroyBanner();

    /// <summary>An adapter that shows one runs <see cref="Ads.ReadyToResumeGame"/> when it closes.</summary>
    void ShowInterstitial(Action<bool>? showResult, Action? onClose);

    void ShowRewardedVideo(Action<bool>? showResult, Action<bool>? rewardResult);

    void ShowRewardedVideo(Action<bool>? showResult, Action<bool>? rewardResult, string placementName);

    bool IsRewardedVideoAvailable();
}
