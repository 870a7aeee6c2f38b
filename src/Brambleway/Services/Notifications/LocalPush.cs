/*
 * Schedules reminders a number of seconds ahead. Each request passes two gates in Regist: the
 * player's stored permission, then the hour at which the reminder would appear. The first frame
 * cancels what is pending, so reminders have to be registered after it.
 */
using Brambleway;
using Engine;
using Vesk.Persistence;

namespace Vesk.Third;

/// <summary>Schedules reminders if the player allows them, and only for the daytime. A start cancels the earlier ones.</summary>
public sealed class LocalPush(INotifications service, LocalPush.AllowPersistence allowPersistence, Clocks clocks, Random random) : Component
{
    public int SendableHourStart { get; init; } = 10;

    /// <summary>The whole of this hour counts.</summary>
    public int SendableHourEnd { get; init; } = 22;

    public void RegistPush(string title, string content, double second) => Regist(title, content, second);

    /// <summary>
    /// Tests the hour of arrival, not the present one. At 21:30, 3600 seconds lead to 22:30, which
    /// is allowed, and 5400 to 23:00, which is not.
    /// </summary>
    public bool IsSendableTime(double second) =>
        clocks.Now.AddSeconds(second).Hour is var hour && hour >= SendableHourStart && hour <= SendableHourEnd;

    public void CancelAllNotification()
    {
        if (allowPersistence.Value)
            service.CancelAll();
    }

    protected override void FirstFrame() => CancelAllNotification();

    private void Regist(string title, string content, double second)
    {
        if (!allowPersistence.Value)
            return;
        // A reminder outside the hours is dropped, not moved to the next morning.
        if (IsSendableTime(second))
            service.Send(new(random.Next(), TimeSpan.FromSeconds(second), title, content));
        else
            Logger.Debug("Regist push deny. Out of sendable time", nameof(LocalPush));
    }

    public sealed class AllowPersistence() : BoolPersistence("LocalPushAllow", initial: true);
}
