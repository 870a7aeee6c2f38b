/*
 * Reports tutorial, level and retention events to the social SDK. Initialize either activates the
 * running service or starts it, and then OnInitialized activates it and publishes the outcome. The
 * log methods all end in Send, and the two tracking switches are read from and written to the
 * service, with no copy kept here.
 */
using System.Globalization;
using Brambleway;
using Vesk.Event;

namespace Vesk.Third;

/// <summary>Sends the app events of the social network. The consent flow starts it and sets its switches.</summary>
public sealed class FacebookManager(ISocialEvents service, FacebookManager.InitializeCompleteSubject initializeCompleteSubject)
{
    public bool IsTracking
    {
        get => service.IsTracking;
        set => service.IsTracking = value;
    }

    public bool IsAdvertiserTracking
    {
        get => service.IsAdvertiserTracking;
        set => service.IsAdvertiserTracking = value;
    }

    /// <summary>Publishes nothing when the service is already initialised.</summary>
    public void Initialize()
    {
        if (service.IsInitialized)
            service.ActivateApp();
        else
            service.Initialize(OnInitialized);
    }

    /// <summary>
    /// The flag travels as a number, 1 for success and 0 for failure.
    /// </summary>
    public void LogCompletedTutorialEvent(string contentId, bool success) =>
        Send("fb_mobile_tutorial_completion", ("fb_content_id", contentId), ("fb_success", success ? 1L : 0L));

    /// <summary>
    /// The level is sent as text, formatted independently of the device's culture.
    /// </summary>
    public void LogAchievedLevelEvent(int level) =>
        Send("fb_mobile_level_achieved", ("fb_level", level.ToString(CultureInfo.InvariantCulture)));

    public void LogRetention(string retentionId) => Send(retentionId);

    /// <summary>
    /// Every event adds 1, so the sum over an event's values equals its count.
    /// </summary>
    private void Send(string name, params (string Name, object Value)[] parameters) => service.Send(new(name, parameters), valueToSum: 1);

    private void OnInitialized()
    {
        // The callback itself carries no result, so the service is asked whether the start
        // succeeded.
        if (service.IsInitialized)
        {
            service.ActivateApp();
            Logger.Info("The social SDK is initialized", nameof(FacebookManager));
        }
        else
        {
            Logger.Warning("Failed to initialize the social SDK", nameof(FacebookManager));
        }
        // Published after a failure too, with false, so that listeners are not left waiting.
        initializeCompleteSubject.Publish(service.IsInitialized);
    }

    /// <summary>The social SDK is ready, or has failed to start.</summary>
    public sealed class InitializeCompleteSubject : Subject<bool>;
}
