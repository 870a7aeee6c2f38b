namespace Brambleway;

/// <summary>A reminder that is due after its delay.</summary>
public sealed record Reminder(int Id, TimeSpan Delay, string Title, string Message)
{
    public string Ticker => Message;

    public bool Light { get; init; }

    public bool Sound { get; init; }

    public bool Vibrate { get; init; } = true;

    public string SmallIcon { get; init; } = "heart";

    /// <summary>As ARGB.</summary>
    public uint SmallIconColor { get; init; } = 0xFFEDE5D4;

    public string LargeIcon { get; init; } = "app_icon";
}

/// <summary>The device's notification service.</summary>
public interface INotifications
{
    void Send(Reminder reminder);

    void CancelAll();
}
