/*
 * Lets the player pay for something by watching one or more videos. RequestAds starts a video
 * through RewardedVideo, and OnReward gets its outcome: a failure only plays a sound and notifies,
 * while a success either counts one video down or completes the purchase. The rest count lives in
 * Preferences, so a purchase that is begun survives a restart. Subclasses react through the
 * virtual hooks, other code through the Action properties and TextChanges.
 */
using Brambleway;
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.UI;

namespace Vesk.Third;

/// <summary>A purchase paid with a number of videos. The videos still to watch are stored under the id.</summary>
public class AdsPurchaser(string id, string adsPlacementName, int watchCount = 1) : Component
{
    private readonly R3.Subject<R3.Unit> textChanges = new();

    [Inject] private readonly RewardedVideo rewardedVideo = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>
    /// Names the stored count and the analytics event alike. After a change RestCount reads the
    /// entry of the new id.
    /// </summary>
    public string Id { get; set; } = id;

    public string AdsPlacementName { get; set; } = adsPlacementName;

    /// <summary>Videos for one purchase, at least 1. A purchase that is begun keeps its stored count.</summary>
    public int WatchCount
    {
        get;
        set
        {
            field = Math.Max(1, value);
            ShowCount(field);
        }
    } = Math.Max(1, watchCount);

    public Label? AdsText { get; set; }

    public bool LogAnalyticsEvent { get; set; } = true;

    public bool ToastMessage { get; set; } = true;

    /// <summary>For a video that was not watched to its end.</summary>
    public string? NegativeSoundId { get; set; } = SoundId.Negative;

    public Action? WatchedLastAds { get; set; }

    /// <summary>Gets the videos still to watch; 0 after the last one.</summary>
    public Action<int>? RestWatchCountChanged { get; set; }

    public Action? Failed { get; set; }

    public R3.Observable<R3.Unit> TextChanges => textChanges;

    /// <summary>The videos still to watch.</summary>
    public int RestCount
    {
        // Falls back to WatchCount while nothing is stored under the id.
        get => preferences.Get("pref" + Id, WatchCount);
        private set
        {
            preferences.Set("pref" + Id, value);
            ShowCount(value);
        }
    }

    public string GetAdsText() => TextOf(RestCount);

    public virtual void RequestAds() => rewardedVideo.Watch(AdsPlacementName, OnReward, toasts: ToastMessage);

    protected virtual void OnWatchAds(int restCount) { }

    protected virtual void OnWatchLastAds() { }

    protected virtual void OnFail() { }

    protected override void FirstFrame()
    {
        // Reports the stored count once at the start, so that hooks and listeners can set up their
        // display; no video has been watched for this call.
        var rest = RestCount;
        OnWatchAds(rest);
        RestWatchCountChanged?.Invoke(rest);
        ShowCount(rest);
    }

    /// <summary>
    /// A count of 1 gives the bare words, a count of 3 adds " x 3".
    /// </summary>
    private static string TextOf(int count) => Language.Id.WatchAd.Text() + (count == 1 ? "" : $" x {count}");

    private void ShowCount(int count)
    {
        AdsText?.Text = TextOf(count);
        // Raised even without a label, for listeners that fetch the words through GetAdsText.
        textChanges.OnNext(default);
    }

    private void OnReward(bool isSuccess)
    {
        if (!isSuccess)
        {
            soundPlayer.PlayOneShotEffect(NegativeSoundId);
            OnFail();
            Failed?.Invoke();
            return;
        }
        // Logged for every rewarded video, not once per purchase, and before the reward is handed
        // out.
        if (LogAnalyticsEvent)
            analytics.LogAdsEvent(Id);
        soundPlayer.PlayOneShotEffect(SoundId.Purchase);
        // With a WatchCount of 3 the first two videos take the count from 3 to 2 and from 2 to 1;
        // the third finds 1 and completes the purchase.
        if (RestCount > 1)
            CountVideo();
        else
            CompletePurchase();
    }

    private void CountVideo()
    {
        // The decrement goes through the property, so it also stores the new count and updates the
        // text.
        var rest = --RestCount;
        if (ToastMessage)
            toaster.ToastWatchComplete();
        OnWatchAds(rest);
        RestWatchCountChanged?.Invoke(rest);
    }

    private void CompletePurchase()
    {
        // Reset before the callbacks, so that they already see a fresh purchase. Listeners still
        // get 0 below, which marks the last video.
        RestCount = WatchCount;
        if (ToastMessage)
            toaster.ToastPurchaseSuccess();
        OnWatchLastAds();
        WatchedLastAds?.Invoke();
        RestWatchCountChanged?.Invoke(0);
    }
}
