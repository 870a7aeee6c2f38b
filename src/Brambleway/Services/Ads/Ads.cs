using Brambleway;
using Engine;
using Vesk.Event;
using Vesk.Persistence;

namespace Vesk.Third;

/// <summary>
/// Every ad request passes through here. Game time stops and the game is silent while an ad is on screen. What a video has paid for is
/// saved at once.
/// </summary>
public sealed partial class Ads : Component
{
    private const float FirstPollSeconds = 1;
    private const float PollSeconds = .3f;

    [Inject] private readonly Clocks clocks = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly RewardedVideoShowSubject rewardedVideoShowSubject = null!;
    [Inject] private readonly RewardedVideoRewardSubject rewardedVideoRewardSubject = null!;
    [Inject] private readonly RewardAdsAvailableChangeSubject rewardAdsAvailableChangeSubject = null!;

    private AdsIronSource? advertisable;
    private bool isRewardAdsAvailable;

    public bool IsShowing { get; private set; }

    public void Inject(AdsIronSource adapter) => advertisable = adapter;

    public bool IsRewardedVideoAvailable() => isRewardAdsAvailable;

    /// <summary>Calls back with whether the video started; if so, once more at its end with whether the reward is earned.</summary>
    public void ShowRewardedVideo(Action<bool>? showResult, Action<bool>? rewardResult, string placementName)
    {
        if ((NoAds && settings.Type == NoAdsType.Persist) || IsDailyAdsSkipable())
        {
            Skip(showResult, rewardResult);
            return;
        }
        advertisable?.ShowRewardedVideo(
            isSuccess => OnRewardShow(isSuccess, showResult), isSuccess => OnRewardReward(isSuccess, rewardResult), placementName);
    }

    public void ShowBanner()
    {
        if (!NoAds)
            advertisable?.ShowBanner();
    }

    public void HideBanner() => advertisable?.HideBanner();

    public void DestroyBanner() => advertisable?.DestroyBanner();

    /// <summary>The adapter calls this when an ad has left the screen.</summary>
    public void ReadyToResumeGame()
    {
        IsShowing = soundPlayer.IsSilenced = false;
        clocks.Release(this);
    }

    protected override void FirstFrame() => StartRoutine(PollAvailability());

    private void OnRewardShow(bool isSuccess, Action<bool>? showResult)
    {
        if (isSuccess)
        {
            IsShowing = soundPlayer.IsSilenced = true;
            clocks.Hold(this);
        }
        showResult?.Invoke(isSuccess);
        rewardedVideoShowSubject.Publish(new(isSuccess));
    }

    private void OnRewardReward(bool isSuccess, Action<bool>? rewardResult)
    {
        rewardResult?.Invoke(isSuccess);
        rewardedVideoRewardSubject.Publish(new(isSuccess));
        if (isSuccess)
            stores.Save();
    }

    private IEnumerable<Wait> PollAvailability()
    {
        yield return Wait.RealSeconds(FirstPollSeconds);
        while (true)
        {
            var isAvailable = advertisable?.IsRewardedVideoAvailable() ?? false;
            if (isAvailable != isRewardAdsAvailable)
            {
                isRewardAdsAvailable = isAvailable;
                rewardAdsAvailableChangeSubject.Publish(isAvailable);
            }
            yield return Wait.RealSeconds(PollSeconds);
        }
    }

    /// <summary>The network has a video again, or has run out.</summary>
    public sealed class RewardAdsAvailableChangeSubject : Subject<bool>;
}
