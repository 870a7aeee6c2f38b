using Engine;
using Vesk.Application;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Util;

namespace Brambleway;

/// <summary>
/// Shows the splash after a long absence, until the network time is known and any advertisement has ended. Game time is paused meanwhile.
/// </summary>
public sealed class ResumeLoader : Component
{
    private const int LastFrames = 60;

    /// <summary>The shortest time that the cover is shown, so that it does not flash.</summary>
    private const float CoverSeconds = 1;

    /// <summary>Stops waiting for an advertisement after this time.</summary>
    private const float MostAdSeconds = 30;

    [Inject] private readonly ResumeLoadNotifier resumeLoadNotifier = null!;
    [Inject] private readonly ResumeLoadNotifier.NeedToLoadSubject resumeNeedToLoadSubject = null!;
    [Inject] private readonly BramblewaySplashScreen splashScreen = null!;
    [Inject] private readonly LoadingTextView loadingTextView = null!;
    [Inject] private readonly NTPTime.RefreshSubject ntpTimeRefreshSubject = null!;
    [Inject] private readonly AppOpenAds appOpenAds = null!;
    [Inject] private readonly AppOpenAds.ChangeStatueSubject appOpenStatusSubject = null!;
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Language language = null!;

    private NTPTime.RefreshSubject.Event? answer;
    private Routine? load;
    private bool isAdOver;

    protected override void Created()
    {
        Own(resumeNeedToLoadSubject.Stream.Subscribe(_ => Begin()));
        Own(ntpTimeRefreshSubject.Stream.Subscribe(result => answer = result.IsFinal ? result : null));
        Own(appOpenStatusSubject.Stream.Subscribe(OnAdStatus));
    }

    private void OnAdStatus(AppOpenAds.ChangeStatueSubject.Event change)
    {
        isAdOver |= change.To is AppOpenAds.StatusEnum.Closed or AppOpenAds.StatusEnum.ShowFail;
        soundPlayer.IsSilenced = appOpenAds.IsShowing || ads.IsShowing;
    }

    private void Begin()
    {
        Stage.Clocks.Hold(this);
        splashScreen.Show();
        loadingTextView.Play(language.GetTranslated(Language.Id.TryingToConnectToTimeServer));
        answer = null;
        StartRoutine(ref load, Load());
    }

    private IEnumerable<Wait> Load()
    {
        var begin = Stage.Clocks.Real.Seconds;
        if (ads.IsPurchaseNoAds() || ads.IsShowing || !appOpenAds.IsAvailable || appOpenAds.IsShowing)
        {
            appOpenAds.Load();
        }
        else
        {
            isAdOver = false;
            appOpenAds.ShowIfAvailable();
            yield return Wait.Until(() => isAdOver || Stage.Clocks.Real.Seconds - begin > MostAdSeconds);
        }
        yield return Wait.Until(() => answer != null);
        splashScreen.Progress = answer!.Value.IsSuccess ? 1 : 0;
        yield return answer.Value.IsSuccess
            ? Wait.Frames(LastFrames)
            : Wait.Until(() => Stage.Clocks.Real.Seconds - begin > CoverSeconds);
        resumeLoadNotifier.CompleteLoad();
        loadingTextView.Stop();
        splashScreen.Hide();

        // Whoever returns a second time during an advertisement still has it in front of the game.
        yield return Wait.Until(() => !appOpenAds.IsShowing || Stage.Clocks.Real.Seconds - begin > MostAdSeconds);
        Stage.Clocks.Release(this);
    }
}
