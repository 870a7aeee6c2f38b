/*
 * Adapts the ad facade to the ad network. Created registers this adapter with the facade and
 * subscribes to the network's events; Initialize comes separately and starts the network. A
 * rewarded video is pieced together from several events: ShowRewardedVideo stores the requester's
 * callback, Rewarded marks the reward as earned, and Closed hands that mark to the callback and
 * lets the game resume. A failed show ends on the same path as a close.
 */
using Brambleway;
using Engine;
using Vesk.Util;

namespace Vesk.Third;

/// <summary>Connects the ad facade to the ad network. The consent flow initialises it.</summary>
public sealed class AdsIronSource(Ads ads, IAdNetwork network, Random gameRandom) : Component
{
    private const string Tag = nameof(AdsIronSource);
    private const string AppKey = "brambleway";
    /// <summary>
    /// Share of availability polls, in percent, that ask the network itself. Of 100 polls about 3
    /// do so, and the others return the flag kept from AvailabilityChanged.
    /// </summary>
    private const int DirectQueryPercent = 3;

    private static readonly (string Key, string Value)[] NotChildDirected =
    [
        ("is_child_directed", "false"),
        ("AdMob_TFCD", "false"),
        ("AppLovin_AgeRestrictedUser", "false"),
        ("InMobi_AgeRestricted", "false"),
        ("Pangle_COPPA", "0"),
        ("tapjoy_coppa", "false"),
        ("UnityAds_coppa", "false"),
        ("Vungle_coppa", "false"),
    ];

    /// <summary>A generator of its own, so that the constant polling does not shift the game's draws.</summary>
    private readonly Random random = new(gameRandom.Next());

    /// <summary>
    /// Belongs to the video on screen. Null when no video is pending or the requester has abandoned
    /// it.
    /// </summary>
    private Action<bool>? rewardResult;
    /// <summary>
    /// Holds a Rewarded event until OnClosed reads and clears it.
    /// </summary>
    private bool isRewardable;
    /// <summary>
    /// False until the first AvailabilityChanged event.
    /// </summary>
    private bool isRewardAdsAvailable;

    public void Initialize()
    {
        Logger.Debug("Initialize the ad network", Tag);
        // Goes before the network's Initialize, so that the flags are set when it starts.
        SetNotChildDirected();
        network.Initialize(AppKey);
        network.InitializationCompleted += OnInitializationCompleted;
    }

    public void SetHasUserConsent() => network.SetConsent(true);

    public void SetHasNoUserConsent() => network.SetConsent(false);

    public void SetMetaData(string key, string value) => network.SetMetaData(key, value);

    public void ShowBanner()
    {
        Logger.Debug("ShowBanner", Tag);
        network.DisplayBanner();
    }

    public void HideBanner() => network.HideBanner();

    public void DestroyBanner() => network.DestroyBanner();

    public bool IsRewardedVideoAvailable() =>
        random.PercentTrue(DirectQueryPercent) ? network.IsRewardedVideoAvailable() : isRewardAdsAvailable;

    /// <summary>showResult gets whether the video starts, and rewardResult at its close whether the reward is earned.</summary>
    public void ShowRewardedVideo(Action<bool>? showResult, Action<bool>? rewardResult, string placementName)
    {
        var isKnown = AdsPlacement.IsKnown(placementName);
        if (!isKnown)
            Logger.Error($"There is no matched placement name {placementName}", Tag);
        // Asks the network directly, because the polled flag may be out of date when a video is
        // really to start.
        var isAvailable = network.IsRewardedVideoAvailable();
        if (isAvailable)
        {
            // Stored before the show call, so that an event raised during that call already finds
            // it.
            this.rewardResult = rewardResult;
            network.ShowRewardedVideo(isKnown ? placementName : null);
        }
        showResult?.Invoke(isAvailable);
    }

    /// <summary>For when the scene that asked for the video on screen is closed: its callback must not run.</summary>
    public void AbandonVideo()
    {
        // Cleared first: a Closed event that comes later then finds no callback and only resumes
        // the game.
        rewardResult = null;
        if (ads.IsShowing)
            ads.ReadyToResumeGame();
    }

    protected override void Created()
    {
        ads.Inject(this);
        network.AvailabilityChanged += isAvailable => isRewardAdsAvailable = isAvailable;
        network.Rewarded += () => isRewardable = true;
        network.Closed += OnClosed;
        network.ShowFailed += OnShowFailed;
        network.BannerReported += handler => Logger.Debug($"[ Invoke ] {Tag}.{handler}", Tag);
    }

    protected override void Paused() => network.SetPaused(true);

    protected override void Resumed() => network.SetPaused(false);

    private void SetNotChildDirected()
    {
        // A rejected pair must not stop the initialisation. The first exception ends the loop: if
        // the third pair throws, two are set and the last five are not sent.
        try
        {
            foreach (var (key, value) in NotChildDirected)
                network.SetMetaData(key, value);
        }
        catch (Exception exception)
        {
            Logger.Debug($"Meta-data was rejected: {exception.Message}", Tag);
        }
    }

    private void OnInitializationCompleted()
    {
        Logger.Debug("The ad network is initialized", Tag);
        if (!ads.IsPurchaseNoAds())
        {
            Logger.Debug("LoadBanner", Tag);
            network.LoadBanner();
        }
        // Runs with or without a loaded banner, so that none is visible until ShowBanner is
        // called.
        network.HideBanner();
    }

    /// <summary>The game resumes even if the requester's callback throws.</summary>
    private void OnClosed()
    {
        // Both values are copied and cleared before the callback runs, so that a callback which
        // requests the next video does not have its new state wiped.
        var (result, isEarned) = (rewardResult, isRewardable);
        rewardResult = null;
        isRewardable = false;
        try
        {
            result?.Invoke(isEarned);
        }
        finally
        {
            ads.ReadyToResumeGame();
        }
    }

    private void OnShowFailed(string error)
    {
        Logger.Error(error, Tag);
        OnClosed();
    }
}
