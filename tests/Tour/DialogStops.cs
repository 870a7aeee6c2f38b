/*
 * Opens the park, brings up the quit window with the back button and then a dialog with two
 * options, and photographs each in five languages. The window stays open while the language
 * changes beneath it, so the pictures also show whether its texts follow.
 */
using Art;
using Brambleway;
using Vesk.Localize;
using Vesk.UI;

namespace Tour;

/// <summary>Windows, dialogs and messages over the park, in every language.</summary>
public sealed class DialogStops : Stops
{
    private static readonly SystemLanguage[] Languages =
    [
        SystemLanguage.English, SystemLanguage.Spanish, SystemLanguage.Korean, SystemLanguage.Japanese,
        SystemLanguage.ChineseTraditional,
    ];

    protected override void Visit()
    {
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 2);
        Play.Stage.Input.PressBack();
        InEveryLanguage("quit");
        // Closes the quit window before the next dialog is shown.
        Play.Stage.Input.PressBack();

        var question = Play.Get<DoubleOptionDialog>();
        question
            .SetTitleImage(new Icon(Currency.Clover, 240))
            .SetDetailText(Language.Id.SaveDataToCloudDialogDescription.Text())
            .SetLeftOption(new(Language.Id.Cancel.Text(), question.Hide, Theme.Close))
            .SetRightOption(new(Language.Id.WatchAd.Text(), question.Hide, Theme.Pay, Ads: true))
            .Show();
        InEveryLanguage("question");
        question.Hide();
    }

    /// <summary>
    /// Leaves the game in the last language of the list, so the second dialog is built in
    /// traditional Chinese before its round begins with English.
    /// </summary>
    private void InEveryLanguage(string name)
    {
        foreach (var language in Languages)
        {
            Play.Application.Get<Language>().ChangeLanguage(language);
            Play.Wait(seconds: 1);
            Photograph($"{name}-{language}");
        }
    }
}
