/*
 * Opens the windows, dialogs and messages of the park one after another and photographs them, most
 * of them in every language. Each one is closed before the next is opened, because the back button
 * and the taps act on whatever is in front. Toasts and gifts pass by on their own, so they are
 * raised anew for each language in a loop instead of being left open for InEveryLanguage.
 */
using Art;
using Brambleway;
using Vesk.Localize;
using Vesk.UI;

namespace Tour;

/// <summary>Windows, dialogs and messages over the park, in every language.</summary>
public sealed class DialogStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 2);
        Play.Paint();
        Play.Wait(seconds: 1);
        Play.Tap("DropDownMenu/Button");
        InEveryLanguage("menu");
        Play.Tap("DropDownMenu/SettingsButton");
        InEveryLanguage("settings");
        Play.Tap("SettingsDialog/Container/Panel/Entries/Language/Row/LanguageButton");
        InEveryLanguage("language");
        // One press for the language window and one for the settings beneath it.
        Play.Stage.Input.PressBack();
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .5);

        // With the other windows closed, the same button now brings up the question about
        // quitting.
        Play.Stage.Input.PressBack();
        InEveryLanguage("quit");
        Play.Stage.Input.PressBack();

        Play.Application.Get<SaveFailure>().ReportCopyOf("/home/maria/Documents/Games/Brambleway");
        Play.Wait(seconds: 1.5);
        InEveryLanguage("unsaved");
        Play.Get<SaveFailureDialog>().Hide();
        // Quitting while the save has failed brings the dialog up again, this time for a player
        // who is leaving.
        Play.Stage.Quit();
        InEveryLanguage("unsaved-leaving");
        Play.Get<SaveFailureDialog>().Hide();

        var question = Play.Get<DoubleOptionDialog>();
        // Both answers just hide the dialog, so neither choice would load or change a save.
        question.Ask(
            new(Language.Id.LoadDataFromCloudDialogDescription.Text())
            {
                Title = Language.Id.CloudSave.Text(),
                Picture = new Vignette(CloudIllustrations.Returning),
            },
            new(Language.Id.Cancel.Text(), question.Hide, Theme.Close),
            new(Language.Id.CloudSaveButtonOk.Text(), question.Hide, Theme.Pay));
        InEveryLanguage("question");
        question.Hide();

        var speech = Play.Get<NPCMessageBox>();
        speech.SetNPC(PartTimers.Clumsy(height: 420), Language.Id.PartTimerName.Text())
            .SetMessage(Language.Id.HelloBoss.Text(), Language.Id.OurPicnicArea.Text())
            .Show();
        Play.Wait(seconds: 1.5);
        // Taken while the text is still being typed. The tap that follows and the longer wait
        // bring the speech to the state photographed in every language.
        Photograph("speech-typing");
        Play.Tap("NPCMessageBox/TapArea");
        Play.Wait(seconds: 3);
        InEveryLanguage("speech");
        speech.Hide();

        foreach (var language in Languages)
        {
            Speak(language);
            Play.Get<Toaster>().ToastPositive(Language.Id.RestoreComplete.Text());
            Play.Wait(seconds: .5);
            Play.Get<Toaster>().ToastNotEnoughCoin();
            // The photograph comes 1.1 seconds after the first toast and .6 after the second, to
            // have both in one picture. The 2 seconds after it let them go before the gift
            // appears.
            Play.Wait(seconds: .6);
            Photograph($"toasts-{language}");
            Play.Wait(seconds: 2);
            Play.Get<GetItemNotifier>()
                .SetItem(Play.Application.Get<FurnitureScriptableDictionary>().Get(Furniture.Id.Fountain))
                .SetName(Language.Id.Fountain.Text())
                .SetDetails(1, Language.Id.FurniturePurpose)
                .Show();
            Play.Wait(seconds: 1.4);
            Photograph($"gift-{language}");
            Play.Wait(seconds: 1);
        }
        ((Notice)Play.Find("Notice").Components[0]).Show();
        InEveryLanguage("notice");
        Play.Stage.Input.PressBack();
    }
}
