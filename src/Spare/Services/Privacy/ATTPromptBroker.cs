namespace Vesk.Privacy;

public enum TrackingStatus
{
    NotDetermined,
    Restricted,
    Denied,
    Authorized,
}

/// <summary>Shows the system's tracking prompt, where there is one.</summary>
public sealed class ATTPromptBroker
{
    public event Action<TrackingStatus>? RequestDone;

    /// <summary>Shows the tracking prompt and calls back with the answer. Null on the desktop.</summary>
    public Action<Action<TrackingStatus>>? Prompt { get; set; }

    public TrackingStatus Status { get; private set; }

    public bool IsDetermine() => Prompt == null || Status != TrackingStatus.NotDetermined;

    public void RequestToShow() => Prompt?.Invoke(answer =>
    {
        Status = answer;
        RequestDone?.Invoke(answer);
    });
}
