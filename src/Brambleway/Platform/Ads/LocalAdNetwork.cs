/*
 * Plays the part of an ad network with rewarded videos and a banner, both made from the spots that
 * AdSpots deals. Initialize and ShowRewardedVideo get their outcome through Answer; the other
 * calls take effect at once. A video goes from ShowRewardedVideo to AdPlayer and ends in
 * CloseVideo, which raises the reward, if earned, and then the close. A banner has to be loaded
 * before it can be displayed.
 */
using Engine;

namespace Brambleway;

/// <summary>Shows the animals' own commercials. A failing network fails after the start of a video.</summary>
public sealed class LocalAdNetwork(Clocks clocks, PlatformScreens screens, AdSpots spots, SoundPlayer sound)
    : StandIn(clocks), IAdNetwork
{
    private readonly Dictionary<string, string> metaData = [];
    private Element? video;
    private Element? banner;
    private bool isInitialized;
    private bool isBusy;
    private bool isBannerLoaded;

    public event Action? InitializationCompleted;

    public event Action<bool>? AvailabilityChanged;

    public event Action? Rewarded;

    public event Action? Closed;

    public event Action<string>? ShowFailed;

    /// <summary>Tests switch this off for a network that has run out of videos.</summary>
    public bool HasVideo
    {
        get;
        set
        {
            // Each assignment raises the event, even with an unchanged value. Before
            // initialization it reports false, whatever the value.
            field = value;
            AvailabilityChanged?.Invoke(isInitialized && value);
        }
    } = true;

    public IReadOnlyDictionary<string, string> MetaData => metaData;

    public bool? HasConsent { get; private set; }

    public void SetMetaData(string key, string value) => metaData[key] = value;

    public void SetConsent(bool hasConsent) => HasConsent = hasConsent;

    public void SetPaused(bool isPaused) => video?.Get<AdPlayer>().IsPaused = isPaused;

    public void Initialize(string appKey) => Answer(isSuccess =>
    {
        if (!isSuccess)
            return;
        isInitialized = true;
        InitializationCompleted?.Invoke();
        AvailabilityChanged?.Invoke(HasVideo);
    });

    public bool IsRewardedVideoAvailable() => isInitialized && HasVideo && !isBusy;

    public void ShowRewardedVideo(string placementName)
    {
        // Set before the answer arrives, so that no video counts as available while this one is
        // pending. A failure clears it in the callback, because CloseVideo will not run then.
        isBusy = true;
        Answer(isSuccess =>
        {
            isBusy = isSuccess;
            if (isSuccess)
                screens.Open(video = AdPlayer.Build(spots.Next(), sound, isRewarded: true, CloseVideo), CloseVideo);
            else
                ShowFailed?.Invoke("The video cannot be played.");
        });
    }

    public void LoadBanner() => isBannerLoaded = true;

    public void DisplayBanner()
    {
        if (isBannerLoaded && banner == null)
            screens.Add(banner = AdBanner.Build(spots.Next(), screens));
    }

    public void HideBanner()
    {
        banner?.Destroy();
        banner = null;
    }

    public void DestroyBanner()
    {
        HideBanner();
        isBannerLoaded = false;
    }

    private void CloseVideo()
    {
        // Both the player and the screen get this method as their callback. The check makes a
        // second call do nothing, so one video can't be rewarded twice.
        if (video == null)
            return;
        var isEarned = video.Get<AdPlayer>().HasEnded;
        screens.Close(video);
        video = null;
        // The state is reset before the events are raised, so a handler already finds the next
        // video available.
        isBusy = false;
        if (isEarned)
            Rewarded?.Invoke();
        Closed?.Invoke();
    }
}
