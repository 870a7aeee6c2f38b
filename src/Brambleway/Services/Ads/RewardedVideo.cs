using Vesk.Third;

namespace Vesk.UI;

/// <summary>How a feature asks for a video, with toasts for failures.</summary>
public sealed class RewardedVideo(Ads ads, Toaster toaster)
{
    /// <summary>
    /// <paramref name="onShow"/> gets whether the video started. If it did, <paramref name="onReward"/> gets at its close
    /// whether the reward is earned. With a daily skip left both run inside this call.
    /// </summary>
    public void Watch(string adsPlacementName, Action<bool> onReward, Action<bool>? onShow = null, bool toasts = true) =>
        ads.ShowRewardedVideo(
            isSuccess =>
            {
                if (!isSuccess && toasts)
                    toaster.ToastRetryAfterAdsLoading();
                onShow?.Invoke(isSuccess);
            },
            isSuccess =>
            {
                if (!isSuccess && toasts)
                    toaster.ToastRewardFail();
                onReward(isSuccess);
            },
            adsPlacementName);
}
