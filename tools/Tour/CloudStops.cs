/*
 * Photographs the dialogs for inviting, rating and saving to the cloud. Visit shows the park
 * first, runs VisitLinks only in the wide shape, and then VisitCloud in both. The cloud part saves
 * before it loads, so that there is something to load, and ends with the restart.
 */
using Brambleway;
using Player;
using Vesk.Engage;

namespace Tour;

/// <summary>The invitation, the photo page, the rating and the cloud dialogs.</summary>
public sealed class CloudStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Look("hud", seconds: 1.5);
        Play.Wait(seconds: 5);
        if (Shape == Shape.Wide)
            VisitLinks();
        VisitCloud();
    }

    private void VisitLinks()
    {
        Play.Tap("InviteFriendButton");
        Look("invitation");
        Play.TapAndWait("ShareSheet/Container/Panel/Copy");
        Look("invitation-copied");
        Play.TapAndWait("ShareSheet/Container/Panel/Ok");
        Play.Tap("DropDownMenu/Button");
        Look("menu");
        Play.Tap("PhotoPageButton");
        Look("page");
        // The card is closed before the rating is shown, as its Ok button would otherwise stay in
        // front.
        Play.TapAndWait("LinkCard/Container/Panel/Ok");
        Play.Wait(seconds: 10);
        Play.Get<RateUs>().Show();
        Look("rate");
        Play.Tap("RateUs/Container/Panel/Answers/Rate");
        Look("store");
        Play.TapAndWait("LinkCard/Container/Panel/Ok");
    }

    private void VisitCloud()
    {
        Play.Get<SettingsDialog>().Show();
        Look("settings");
        Play.Tap("CloudButton");
        Look("empty");
        Play.Tap(CloudTaps.SaveButton);
        Look("confirm");
        Play.Tap("RightOption/RightOption");
        Look("saved");
        // The phone shape stops after the save; the languages and the restart are photographed
        // only in the wide one.
        if (Shape == Shape.Phone)
            return;
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Speak(language);
            // The dialog stays open through the loop, so its view is refreshed after each change
            // of language.
            Play.Get<CloudSaveSelectDialog>().UpdateView();
            Look($"dialog-{language}");
        }
        // Leaves the last language of the loop, so that the restart is photographed in English.
        Speak(SystemLanguage.English);
        Play.ConfirmCloud(CloudTaps.LoadButton);
        Look("restart", seconds: 11);
    }

    private void Look(string name, double seconds = 1)
    {
        Play.Wait(seconds);
        Photograph(name);
    }
}
