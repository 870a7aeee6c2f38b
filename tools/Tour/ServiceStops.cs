/*
 * Goes through the consent form, the settings, the achievements, the store and the banner in one
 * game. Consent comes first, on the splash screen, before the game state begins. After that each
 * Visit method opens its own windows and, except for the banner at the end, closes them again for
 * the next. Look waits and photographs, and Back sends one press of the back button.
 */
using Brambleway;
using Player;
using Vesk.Third;

namespace Tour;

/// <summary>Consent, settings, achievements, the store and the banner.</summary>
public sealed class ServiceStops : Stops
{
    private const string Links = "SettingsDialog/Container/Panel/Links";

    protected override void Visit()
    {
        Play.Application.Get<LocalConsent>().Region = "FR";
        Play.Application.Get<BramblewaySplashScreen>().Show();
        Play.Wait(seconds: 2);
        Play.Paint();
        InEveryLanguage("consent", pause: 2);
        Play.Tap("ConsentForm/Container/Panel/Answers/Agree");
        Play.Application.Get<BramblewaySplashScreen>().Hide();
        // InEveryLanguage leaves the last language set, so English is restored before the game
        // begins.
        Speak(SystemLanguage.English);
        Play.Begin(GameState.Level7WithFriends);
        VisitSettings();
        VisitAchievements();
        VisitStore();
        VisitBanner();
    }

    private void VisitSettings()
    {
        Play.Get<SettingsDialog>().Show();
        InEveryLanguage("settings");
        Speak(SystemLanguage.English);
        Play.Tap($"{Links}/Row/PrivacyPolicy");
        Look("policy");
        Back();
        Play.Tap("PrivacyOptions");
        Look("privacy-options");
        Back();
        // The first press leaves the privacy options, this one the settings.
        Back();
    }

    private void VisitAchievements()
    {
        var reporter = Play.Get<AchievementReporter>();
        reporter.Report(Achievement.Id.Flyer);
        reporter.Report(Achievement.Id.RandomBox);
        Look("achievement-banner");
        Play.TapAndWait("DropDownMenu/Button");
        Play.Tap("DropDownMenu/AchievementButton");
        Play.Wait(seconds: 9);
        Look("achievements");
        Back();
    }

    private void VisitStore()
    {
        // Gives the supporter up to 721 seconds to appear. The tap below needs it on the screen.
        for (var seconds = 0; !Play.Get<CoinSupporter>().IsShowing && seconds < 721; seconds++)
            Play.Wait(seconds: 1);
        Play.Wait(seconds: 1);
        Play.Tap(nameof(CoinSupporter));
        Look("no-ads-offer");
        Back();
        foreach (var product in (IAP.Id[])[IAP.Id.Clover1300, IAP.Id.Combo, IAP.Id.GoldMembership])
        {
            // The result is ignored because the purchase is cancelled as soon as the store has
            // been photographed.
            Play.Get<IAP>().Buy(product, _ => { });
            Look($"store-{product}");
            Play.CancelInStore();
        }
        foreach (var language in LanguageSelectDialog.Languages)
        {
            // The language changes before Buy, so that the store opens in it.
            Speak(language);
            Play.Get<IAP>().Buy(IAP.Id.Clover6600, _ => { });
            Look($"store-too-dear-{language}");
            Play.CancelInStore();
        }
        Speak(SystemLanguage.English);
    }

    private void VisitBanner()
    {
        Play.Get<Closet>().Open(BreedScriptableDictionary.Key.Cheese);
        Play.Wait(seconds: 2);
        Look("banner");
    }

    private void Look(string name)
    {
        // The second lets a window that was just opened settle before its picture.
        Play.Wait(seconds: 1);
        Photograph(name);
    }

    private void Back()
    {
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .5);
    }
}
