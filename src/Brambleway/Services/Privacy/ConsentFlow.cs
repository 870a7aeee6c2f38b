using Engine;
using Vesk.Analysis;
using Vesk.Third;
using StatusType = Vesk.Privacy.AdmobGDPRCMP.StatusType;

namespace Vesk.Privacy;

/// <summary>Finds out at the start what the player has consented to, and switches analytics and ads accordingly.</summary>
public sealed class ConsentFlow : Component
{
    private const float PauseSeconds = 1;

    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly Analytics.InitializeCompleteSubject analyticsReady = null!;
    [Inject] private readonly FacebookManager facebookManager = null!;
    [Inject] private readonly FacebookManager.InitializeCompleteSubject facebookReady = null!;
    [Inject] private readonly AdmobGDPRCMP admobGDPRCMP = null!;
    [Inject] private readonly AdmobGDPRCMP.InitializeCompleteSubject consentReady = null!;

    public bool IsDone { get; private set; }

    /// <summary>Subscribes before it starts the services: the subjects keep no past value.</summary>
    protected override void Created()
    {
        var late = Observable.Timer(TimeSpan.FromSeconds(AdmobGDPRCMP.TimeOut), Stage.Clocks.Real).Select(_ => false);
        Own(Observable.CombineLatest(analyticsReady.Stream.Merge(late), facebookReady.Stream.Merge(late), consentReady.Stream)
            .Take(1)
            .Subscribe(_ => StartRoutine(Decide())));
        analytics.Initialize();
        facebookManager.Initialize();
    }

    private static void Log(string line) => Logger.Debug(line, nameof(ConsentFlow));

    private IEnumerable<Wait> Decide()
    {
        Log("All three subjects have triggered an event!");
        Log($"Consent {admobGDPRCMP.Status}");
        facebookManager.IsAdvertiserTracking = true;
        if (admobGDPRCMP is { IsRegionKnown: true, Status: StatusType.NotDetermined } && !admobGDPRCMP.IsEAA())
        {
            SetTracking(true);
            ads.Initialize();
        }
        else if (admobGDPRCMP.IsEAA() && admobGDPRCMP.Status == StatusType.NotDetermined)
        {
            yield return StartRoutine(Ask());
        }
        else
        {
            ApplyStoredAnswer();
        }
        Log("ConsentFlow : It is done");
        IsDone = true;
    }

    /// <summary>After an error of the form, or if it does not load in time, nothing is stored: the next start asks again.</summary>
    private IEnumerable<Wait> Ask()
    {
        StatusType? answer = null;
        yield return Wait.RealSeconds(PauseSeconds);
        admobGDPRCMP.ShowConsentForm(status => answer = status);
        var latest = Stage.Clocks.Real.Seconds + AdmobGDPRCMP.TimeOut;
        yield return Wait.Until(() => answer != null || (!admobGDPRCMP.IsFormOpen() && Stage.Clocks.Real.Seconds > latest));
        var agrees = answer == StatusType.Authorized;
        SetTracking(agrees);
        ads.Initialize();
        if (answer is null or StatusType.NotDetermined)
            yield break;
        Log(agrees ? "ConsentFlow : GDPR User agree" : "ConsentFlow : GDPR User disagree");
        analytics.LogEvent("gdpr", ("status", agrees ? "agree" : "disagree"));
        yield return Wait.RealSeconds(PauseSeconds);
    }

    /// <summary>
    /// A stored answer holds in every region, and when the consent service has failed or is silent; then no stored answer
    /// means no consent.
    /// </summary>
    private void ApplyStoredAnswer()
    {
        var hasConsent = admobGDPRCMP.Status == StatusType.Authorized;
        SetTracking(hasConsent);
        ads.SetMetaData("AdMob_TFUA", hasConsent ? "false" : "true");
        ads.Initialize();
    }

    private void SetTracking(bool isOn)
    {
        facebookManager.IsTracking = isOn;
        analytics.IsCollecting = isOn;
        ads.SetConsent(isOn);

        // Events are written without a question where the regulation does not apply, and until a refusal in the options holds.
        if (admobGDPRCMP.Status == StatusType.Denied)
            analytics.DeleteCollected();
    }
}
