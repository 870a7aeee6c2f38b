using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.Privacy;
using Vesk.Third;

namespace Vesk.UI;

/// <summary>How a feature asks for a video: the tracking prompt where one is due, the video, and the toasts for failures.</summary>
public sealed class RewardedVideo : Component
{
    private const float MostLoadSeconds = 7;

    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly ConsentFlow consentFlow = null!;
    [Inject] private readonly Loading loading = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Toaster toaster = null!;

    /// <summary>
    /// <paramref name="onShow"/> gets whether the video started. If it did, <paramref name="onReward"/> gets at its close
    /// whether the reward is earned. With a daily skip left both run inside this call.
    /// </summary>
    public void Watch(string adsPlacementName, Action<bool> onReward, Action<bool>? onShow = null, bool toasts = true)
    {
        if (!consentFlow.NeedToShowATTPrompt())
        {
            Show();
            return;
        }
        consentFlow.StartPrepermissionATTConsent(isComplete =>
        {
            if (isComplete)
                StartRoutine(WaitForVideo(Show));
        });

        void Show() => ads.ShowRewardedVideo(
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

    /// <summary>The network is initialised only after the tracking prompt, so it needs time for its first video.</summary>
    private IEnumerable<Wait> WaitForVideo(Action show)
    {
        (loading as LoadingDog)?.SetFromText(language.GetTranslated(Language.Id.AdsLoading));
        loading.Show();
        var end = Stage.Clocks.Real.Seconds + MostLoadSeconds;
        yield return Wait.Until(() => ads.IsRewardedVideoAvailable() || Stage.Clocks.Real.Seconds >= end);
        loading.Hide();
        show();
    }
}
