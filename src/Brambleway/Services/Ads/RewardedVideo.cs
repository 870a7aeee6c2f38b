using Vesk.Third;

namespace Vesk.UI;

/// <summary>Lets the player watch an advertisement, and tells when there is none or it ended too early.</summary>
public sealed class RewardedVideo(Ads ads, Toaster toaster)
{
    /// <summary>Calls back when a video that had begun is closed, with whether the reward is earned.</summary>
    public void Watch(string adsPlacementName, Action<bool> onReward) => ads.ShowRewardedVideo(
        isSuccess =>
        {
            if (!isSuccess)
                toaster.ToastRetryAfterAdsLoading();
        },
        isSuccess =>
        {
            if (!isSuccess)
                toaster.ToastRewardFail();
            onReward(isSuccess);
        },
        adsPlacementName);
}
