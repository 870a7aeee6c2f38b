/*
 * Registers reminders, moves the calendar forward and looks for the reminder on the stage. They
 * come only in the daytime and only if the player allows them, and a new start can cancel those of
 * the last one.
 */
using Player;
using Vesk.Third;

namespace Brambleway.Tests;

public sealed class NotificationTests : ServiceTest
{
    /// <summary>It is nine in the morning.</summary>
    [Theory]
    [InlineData(59, false)]
    [InlineData(60, true)]
    [InlineData(13 * 60 + 59, true)]
    [InlineData(14 * 60, false)]
    public void Reminders_come_by_day(int minutes, bool comes)
    {
        Play.Step(2);
        // Seconds are expected, hence the factor 60. From nine o'clock, 60 minutes lead to 10:00,
        // 839 to 22:59 and 840 to 23:00, so the first two come and the last does not.
        Get<LocalPush>().RegistPush("Picnic", "Goldie is hungry", minutes * 60);
        Play.Wait(seconds: 2);
        Assert.Null(Play.Stage.Find("Reminder"));

        Assert.Equal(comes, ComesIn(minutes));
    }

    [Fact]
    public void No_reminder_is_scheduled_once_the_player_has_switched_them_off()
    {
        Play.Begin(GameState.TutorialsDone);
        Get<SettingsDialog>().Show();
        Play.Wait(seconds: .5);
        Play.Tap("SettingsDialog/Container/Panel/Entries/Notifications/Row/PushSwitch");

        Get<LocalPush>().RegistPush("Picnic", "Goldie is hungry", second: 3600);

        Assert.False(ComesIn(minutes: 60));
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void A_start_cancels_earlier_reminders_if_notifications_are_allowed(bool isAllowed, bool comes)
    {
        Play.Step(2);
        Get<LocalPush>().RegistPush("Picnic", "Goldie is hungry", second: 3600);
        // Changed after the reminder is registered, so the setting can only act through the next
        // start.
        Get<LocalPush.AllowPersistence>().Value = isAllowed;
        Play.Wait(seconds: 16);

        KillAndStartAgain();
        Play.Step(2);

        Assert.Equal(comes, ComesIn(minutes: 60));
    }

    private bool ComesIn(int minutes)
    {
        Play.Calendar.Advance(TimeSpan.FromMinutes(minutes));
        Play.Wait(seconds: 2);
        return Play.Stage.Find("Reminder") != null;
    }
}
