using Brambleway;
using Engine;
using Vesk.Event;

namespace Vesk.Third;

/// <summary>Advertisements that the player watches for a reward. The game stands still meanwhile, without a sound.</summary>
public sealed class Ads : Component
{
    private const float PollSeconds = .3f;

    [Inject] private readonly Clocks clocks = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly RewardAdsAvailableChangeSubject rewardAdsAvailableChangeSubject = null!;

    private IAdvertisable? advertisable;
    private bool isRewardAdsAvailable;
    private bool isRewardShowing;
    private (bool Effect, bool BGM) resumeMute;

    /// <summary>Nobody sells the freedom from advertisements yet.</summary>
    public bool IsPurchaseNoAds() => false;

    public bool IsRewardedVideoAvailable() => isRewardAdsAvailable;

    /// <summary>Sets who delivers the advertisements.</summary>
    public void Inject(IAdvertisable deliverer) => advertisable = deliverer;

    /// <summary>Calls back with whether it has begun; if so, once more at its end with whether the reward is earned.</summary>
    public void ShowRewardedVideo(Action<bool> showResult, Action<bool> rewardResult, string placementName) =>
        advertisable?.ShowRewardedVideo(
            isSuccess =>
            {
                if (isSuccess)
                    HaltGame();
                showResult(isSuccess);
            },
            rewardResult,
            placementName);

    /// <summary>The advertisement is closed.</summary>
    public void ReadyToResumeGame()
    {
        RestoreSound();
        isRewardShowing = false;
        clocks.GameSpeed = 1;
    }

    protected override void FirstFrame() => StartRoutine(PollAvailability());

    /// <summary>The switches for sound are stored. Whoever quits now wants to hear the game the next time.</summary>
    protected override void Paused()
    {
        if (isRewardShowing)
            RestoreSound();
    }

    protected override void Resumed()
    {
        if (isRewardShowing)
            Mute();
    }

    private void HaltGame()
    {
        resumeMute = (soundPlayer.MuteEffect, soundPlayer.MuteBGM);
        Mute();
        clocks.GameSpeed = 0;
        isRewardShowing = true;
    }

    private void Mute() => (soundPlayer.MuteEffect, soundPlayer.MuteBGM) = (true, true);

    private void RestoreSound() => (soundPlayer.MuteEffect, soundPlayer.MuteBGM) = resumeMute;

    private IEnumerable<Wait> PollAvailability()
    {
        while (true)
        {
            var isAvailable = advertisable?.IsRewardedVideoAvailable() ?? false;
            if (isAvailable != isRewardAdsAvailable)
            {
                isRewardAdsAvailable = isAvailable;
                rewardAdsAvailableChangeSubject.subject.OnNext(isAvailable);
            }
            yield return Wait.RealSeconds(PollSeconds);
        }
    }

    /// <summary>There are advertisements to watch again, or no more.</summary>
    public sealed class RewardAdsAvailableChangeSubject : Subject<bool>;
}
