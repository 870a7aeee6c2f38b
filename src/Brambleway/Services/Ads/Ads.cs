using Brambleway;
using Engine;
using Vesk.Event;
using Vesk.Persistence;

namespace Vesk.Third;

/// <summary>
/// The game's side of advertisements. Game time stops and the game is silent while a video is on screen, and what it has paid for is
/// saved at once. The consent flow initialises the network.
/// </summary>
public sealed partial class Ads : Component
{
    private const string AppKey = "brambleway";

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

    [Inject] private readonly IAdNetwork network = null!;
    [Inject] private readonly Clocks clocks = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly RewardedVideoShowSubject rewardedVideoShowSubject = null!;
    [Inject] private readonly RewardedVideoRewardSubject rewardedVideoRewardSubject = null!;
    [Inject] private readonly RewardAdsAvailableChangeSubject rewardAdsAvailableChangeSubject = null!;

    /// <summary>Of the video on screen.</summary>
    private Action<bool>? rewardResult;

    private bool isRewarded;

    public bool IsShowing { get; private set; }

    public bool IsRewardedVideoAvailable { get; private set; }

    public void Initialize()
    {
        Log("Initialize the network");
        try
        {
            foreach (var (key, value) in NotChildDirected)
                network.SetMetaData(key, value);
        }
        catch (Exception exception)
        {
            // A network that knows other keys must not stop the start of the game.
            Log($"The network refuses a key: {exception.Message}");
        }
        network.Initialize(AppKey);
    }

    public void SetConsent(bool hasConsent) => network.SetConsent(hasConsent);

    public void SetMetaData(string key, string value) => network.SetMetaData(key, value);

    /// <summary>Calls back with whether the video starts; if so, once more at its end with whether the reward is earned.</summary>
    public void ShowRewardedVideo(Action<bool> showResult, Action<bool> rewardResult, string placementName)
    {
        if ((NoAds && settings.Type == NoAdsType.Persist) || IsDailyAdsSkipable())
        {
            Skip(showResult, rewardResult);
            return;
        }
        var isAvailable = network.IsRewardedVideoAvailable();
        if (isAvailable)
        {
            this.rewardResult = rewardResult;
            network.ShowRewardedVideo(placementName);
            IsShowing = soundPlayer.IsSilenced = true;
            clocks.Hold(this);
        }
        showResult(isAvailable);
        rewardedVideoShowSubject.Publish(new(isAvailable));
    }

    /// <summary>For when the scene that asked for the video on screen is closed: its callback must not run.</summary>
    public void AbandonVideo()
    {
        rewardResult = null;
        if (IsShowing)
            ResumeGame();
    }

    public void ShowBanner()
    {
        if (NoAds)
            return;
        Log("ShowBanner");
        network.DisplayBanner();
    }

    public void HideBanner() => network.HideBanner();

    protected override void Created()
    {
        network.InitializationCompleted += LoadBanner;
        network.AvailabilityChanged += OnAvailabilityChanged;
        network.Rewarded += () => isRewarded = true;
        network.Closed += OnClosed;
        network.ShowFailed += OnShowFailed;
    }

    private static void Log(string line) => Logger.Debug(line, nameof(Ads));

    private void LoadBanner()
    {
        if (NoAds)
            return;
        Log("LoadBanner");
        network.LoadBanner();
    }

    private void OnAvailabilityChanged(bool isAvailable)
    {
        IsRewardedVideoAvailable = isAvailable;
        rewardAdsAvailableChangeSubject.Publish(isAvailable);
    }

    /// <summary>The game resumes even if the requester's callback throws.</summary>
    private void OnClosed()
    {
        var result = rewardResult;
        var isEarned = isRewarded;
        rewardResult = null;
        isRewarded = false;
        try
        {
            if (result != null)
                GiveReward(result, isEarned);
        }
        finally
        {
            ResumeGame();
        }
    }

    private void GiveReward(Action<bool> result, bool isEarned)
    {
        result(isEarned);
        rewardedVideoRewardSubject.Publish(new(isEarned));
        if (isEarned)
            stores.Save();
    }

    private void OnShowFailed(string error)
    {
        Logger.Error(error, nameof(Ads));
        OnClosed();
    }

    private void ResumeGame()
    {
        IsShowing = soundPlayer.IsSilenced = false;
        clocks.Release(this);
    }

    /// <summary>The network has a video again, or has run out.</summary>
    public sealed class RewardAdsAvailableChangeSubject : Subject<bool>;
}
