using Brambleway;
using Engine;
using Vesk.Event;
using Vesk.Persistence;
using Vesk.Util;

namespace Vesk.Third;

/// <summary>
/// Every ad request passes through here. Game time stops and the game is silent while an ad is on screen. What a video has paid for is
/// saved at once.
/// </summary>
public sealed class Ads : Component
{
    private const string NoAdsKey = "NoAds";
    private const string DailyKey = "NoAdsDaily";
    private const string StoredDayKey = "NoAdsDailyRechargeStoredDay";
    private const float FirstPollSeconds = 1;
    private const float PollSeconds = .3f;

    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly Clocks clocks = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly RewardedVideoShowSubject rewardedVideoShowSubject = null!;
    [Inject] private readonly RewardedVideoRewardSubject rewardedVideoRewardSubject = null!;
    [Inject] private readonly NoAdsChangeSubject noAdsChangeSubject = null!;
    [Inject] private readonly NoAdsDailyChangeSubject noAdsDailyChangeSubject = null!;
    [Inject] private readonly RewardAdsAvailableChangeSubject rewardAdsAvailableChangeSubject = null!;

    private IAdvertisable? advertisable;
    private bool isRewardAdsAvailable;
    private bool isSkipping;

    /// <summary>What buying no-ads gives.</summary>
    public enum NoAdsType
    {
        Persist,
        DailyRecharge,
    }

    public bool IsShowing { get; private set; }

    private bool NoAds
    {
        get => preferences.Get(NoAdsKey, false);
        set
        {
            if (value)
                DestroyBanner();
            if (value == NoAds)
                return;
            preferences.Set(NoAdsKey, value);
            noAdsChangeSubject.Publish(value);
        }
    }

    /// <summary>Skips left today, without the recharge check.</summary>
    private int NoAdsDaily
    {
        get => preferences.Get(DailyKey, settings.DailyRecharge);
        set
        {
            if (value == NoAdsDaily)
                return;
            preferences.Set(DailyKey, value);
            noAdsDailyChangeSubject.Publish(value);
        }
    }

    private bool HasDailySkips => NoAds && settings.Type == NoAdsType.DailyRecharge;

    public void Inject(IAdvertisable adapter) => advertisable = adapter;

    public void PurchaseNoAds()
    {
        if (!NoAds)
            NoAds = true;
    }

    public bool IsPurchaseNoAds() => NoAds;

    public int GetNoAdsDailyRecharge()
    {
        CheckRecharge();
        return settings.DailyRecharge;
    }

    public int GetNoAdsDaily()
    {
        CheckRecharge();
        return NoAdsDaily;
    }

    /// <summary>Also true while the reward of a skipped video is given, even if that was the last skip.</summary>
    public bool IsDailyAdsSkipable() => isSkipping || (HasDailySkips && GetNoAdsDaily() > 0);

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

    public void ShowInterstitial(Action<bool>? showResult, Action? onClose)
    {
        if (NoAds)
            showResult?.Invoke(true);
        else
            advertisable?.ShowInterstitial(isSuccess => OnShow(isSuccess, showResult), onClose);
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

    protected override void Paused() => CheckRecharge();

    protected override void Resumed() => CheckRecharge();

    /// <summary>The used skip is stored before the callbacks, which save their goods, and announced after them.</summary>
    private void Skip(Action<bool>? showResult, Action<bool>? rewardResult)
    {
        isSkipping = HasDailySkips;
        if (isSkipping)
            preferences.Set(DailyKey, NoAdsDaily - 1);
        try
        {
            showResult?.Invoke(true);
            rewardResult?.Invoke(true);
            rewardedVideoShowSubject.Publish(new(true));
            rewardedVideoRewardSubject.Publish(new(true));
        }
        finally
        {
            isSkipping = false;
        }
        if (HasDailySkips)
            noAdsDailyChangeSubject.Publish(NoAdsDaily);
        stores.Save();
    }

    private void OnShow(bool isSuccess, Action<bool>? showResult)
    {
        if (isSuccess)
        {
            IsShowing = soundPlayer.IsSilenced = true;
            clocks.Hold(this);
        }
        showResult?.Invoke(isSuccess);
    }

    private void OnRewardShow(bool isSuccess, Action<bool>? showResult)
    {
        OnShow(isSuccess, showResult);
        rewardedVideoShowSubject.Publish(new(isSuccess));
    }

    private void OnRewardReward(bool isSuccess, Action<bool>? rewardResult)
    {
        rewardResult?.Invoke(isSuccess);
        rewardedVideoRewardSubject.Publish(new(isSuccess));
        if (!isSuccess)
            return;
        ConsumeNoAdsDaily();
        stores.Save();
    }

    private void ConsumeNoAdsDaily()
    {
        if (IsDailyAdsSkipable())
            NoAdsDaily--;
    }

    private void CheckRecharge()
    {
        if (!HasDailySkips || preferences.IsStoredDay(StoredDayKey, clocks.Now))
            return;

        // The day first: subscribers of the count run this check again.
        preferences.StoreDay(StoredDayKey, clocks.Now);
        NoAdsDaily = settings.DailyRecharge;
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

    /// <summary>The skips of a day matter only to <see cref="NoAdsType.DailyRecharge"/>.</summary>
    public sealed record Settings(NoAdsType Type = NoAdsType.DailyRecharge, int DailyRecharge = 16);

    /// <summary>No-ads was bought, or taken back by a loaded game.</summary>
    public sealed class NoAdsChangeSubject : Subject<bool>;

    /// <summary>The number of skips left today has changed.</summary>
    public sealed class NoAdsDailyChangeSubject : Subject<int>;

    /// <summary>The network has a video again, or has run out.</summary>
    public sealed class RewardAdsAvailableChangeSubject : Subject<bool>;
}
