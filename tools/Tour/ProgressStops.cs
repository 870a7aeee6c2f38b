/*
 * Photographs the return to the park, the unlock pop-ups of four levels and both daily reward
 * calendars, all in one game. Visit sets the state, the absence stamp and the café's name before
 * the park opens, then goes through the levels and the calendars. Show takes each picture, sets
 * the language back to English and closes what is open, so the next step starts uncovered.
 */
using Brambleway;
using Player;
using Vesk.Application;
using Vesk.UI;

namespace Tour;

public sealed class ProgressStops : Stops
{
    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, GameState.Level7WithFriends);
        Play.Application.Get<AbsenceStamps>().OfflineStartDeviceLocalTimeStamp = Play.Stage.Clocks.Now.AddMinutes(-317);
        Play.Application.Get<Cafe.NamePersistence>().Value = "Sundae Paws";
        Play.OpenPark();
        Play.Wait(seconds: 1.5);
        Show("welcome-back");

        foreach (var level in (int[])[2, 4, 6, 11])
            LevelUp(level);
        GameStates.SetLevel(Play.Application, 7);
        Play.Wait(seconds: 8);
        Calendars();
    }

    private void LevelUp(int level)
    {
        GameStates.SetLevel(Play.Application, level);
        Play.Wait(seconds: 8);
        Play.Get<LevelContentsUnlockPopUp>().Bind(level);
        Play.Get<LevelContentsUnlockPopUp>().Show();
        Show($"level-{level}", inEveryLanguage: level == 11);
        Play.Get<Areas>().Move(Areas.Id.My);
        Play.Wait(seconds: 1);
    }

    private void Calendars()
    {
        Play.Tap("ChristmasDailyRewardButton");
        Show("winter-calendar");
        // A day passes after each claim, so the seven claims fall on seven different dates.
        for (var day = 0; day < 7; day++)
        {
            Play.Get<DailyRewardDialog>().OnClaimClick();
            Close();
            Play.Calendar.Advance(TimeSpan.FromDays(1));
        }
        Play.Wait(seconds: 4);
        Play.Tap("DailyRewardButton");
        Show("calendar");
    }

    private void Show(string name, bool inEveryLanguage = true)
    {
        Play.Wait(seconds: 1.3);
        if (inEveryLanguage)
            InEveryLanguage(name, pause: .2);
        else
            Photograph(name);
        Speak(SystemLanguage.English);
        Close();
    }

    private void Close()
    {
        // Hides from the top down and ends only when the list is empty, so Hide must take its
        // window off the list at once.
        while (Play.Get<OverlayList>().Showing is [.., var top])
            top.Hide();
        Play.Wait(seconds: .5);
    }
}
