namespace Brambleway;

/// <summary>A reminder that is due after its delay.</summary>
public sealed record Reminder(int Id, TimeSpan Delay, string Title, string Message);

/// <summary>The device's notification service.</summary>
public interface INotifications
{
    void Send(Reminder reminder);

    void CancelAll();
}
