using Brambleway;
using Engine;
using Vesk.Event;
using Vesk.Util;

namespace Vesk.Privacy;

/// <summary>Asks the consent service whether the privacy regulation applies and what the player has answered.</summary>
public sealed class AdmobGDPRCMP(
    IConsentService service, AdmobGDPRCMP.InitializeCompleteSubject initializeCompleteSubject) : Component
{
    public const int TimeOut = 5;

    private const string Tag = nameof(AdmobGDPRCMP);

    private Routine? timeOut;

    [Stored("Vesk.Privacy.AdmobGDPRCMP+StatusType")]
    public enum StatusType
    {
        NotDetermined,
        Authorized,
        Denied,
    }

    /// <summary>Whether <see cref="IsEAA"/> comes from an answer of the service.</summary>
    public bool IsRegionKnown { get; private set; }

    /// <summary>The last stored answer, also while the service is silent.</summary>
    public StatusType Status => service.IsObtained ? Answer : StatusType.NotDetermined;

    private StatusType Answer => service.CanRequestAds ? StatusType.Authorized : StatusType.Denied;

    /// <summary>Whether the regulation applies.</summary>
    public bool IsEAA() => service.IsFormAvailable;

    public bool IsFormOpen() => service.IsFormOpen;

    /// <summary>The callback gets NotDetermined after an error.</summary>
    public void ShowConsentForm(Action<StatusType> callback) => service.ShowFormIfRequired(error =>
    {
        LogState();
        callback(error == null ? Answer : StatusType.NotDetermined);
    });

    /// <summary>A change made there takes effect at the next start.</summary>
    public void ShowPrivacyOptionsForm()
    {
        LogState();
        service.ShowPrivacyOptionsForm(error =>
        {
            LogState();
            if (error != null)
                Logger.Error($"Error showing privacy options form with error: {error}", Tag);
        });
    }

    public void Reset() => service.Reset();

    protected override void FirstFrame()
    {
        LogState();
        StartRoutine(ref timeOut, GiveUp());
        service.Update(OnUpdated);
    }

    private void OnUpdated(string? error)
    {
        IsRegionKnown = error == null;
        timeOut?.Stop();
        LogState();
        if (error != null)
            Logger.Error(error, Tag);
        initializeCompleteSubject.Publish(error == null);
    }

    private IEnumerable<Wait> GiveUp()
    {
        yield return Wait.RealSeconds(TimeOut);
        Logger.Warning("[ AdmobGDPRCMP ] ======================== TimeOut!! ========================", Tag);
        initializeCompleteSubject.Publish(false);
    }

    private void LogState() => Logger.Debug($"Status {Status}, form available {IsEAA()}", Tag);

    /// <summary>The consent information has arrived, has failed or is too late.</summary>
    public sealed class InitializeCompleteSubject : Subject<bool>;
}
