/*
 * Walks through the closet as a player would, from the menu to a costume and its info, then sets
 * up special cases directly and repeats the main views in each language. Look waits for the view
 * to settle before each photograph. Pop-ups are hidden before the next view, so that they don't
 * cover it.
 */
using Brambleway;
using Player;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Tour;

/// <summary>The closet and the two info pop-ups.</summary>
public sealed class ClosetStops : Stops
{
    public override string Name => "costume-closet";

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        // The closet's button is tapped in this menu, so the menu has to be opened first.
        Play.Tap("DropDownMenu/Button");
        Look("menu");
        Play.Tap(nameof(ClosetButton));
        Look("plain");
        Play.Tap("CostumeElement1");
        Look("proud", seconds: 1.2);
        Play.Tap("CostumeElement1/Tag/InfoButton");
        Look("costume-info");
        Play.Get<CostumeInfoPopUp>().Hide();
        Play.Wait(seconds: .5);
        Play.Tap("BreedInfoButton");
        Look("breed-info");
        // Changes the breed while the pop-up is still open, so Show isn't called again.
        Play.Get<BreedInfoPopUp>().SetBreed(Key.BonBon);
        Look("breed-info-stranger");
        Play.Get<BreedInfoPopUp>().Hide();
        Play.Application.Get<Costume>().SetOwn(Costume.Id.BlueStripeTee);
        Play.Get<Closet>().Open(Key.Dinky);
        Look("stranger");
        // Both costumes are owned, but only the second is added to Cheese on the next line, so the
        // closet has the two cases to show.
        Array.ForEach([Costume.Id.CheeseHeadBand, Costume.Id.GreenStripeTop], Play.Application.Get<Costume>().SetOwn);
        Play.Application.Get<Pet>().AddCostume(Key.Cheese, Costume.Id.GreenStripeTop);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Speak(language);
            // Opened anew after each change of language, and always for Cheese, so the pictures
            // differ only in their words.
            Play.Get<Closet>().Open(Key.Cheese);
            Look($"words-{language}");
            Play.Tap("BreedInfoButton");
            Look($"breed-info-{language}");
            Play.Get<BreedInfoPopUp>().Hide();
            Play.Get<CostumeInfoPopUp>().SetCostume(Costume.Id.LionMane).Show();
            Look($"costume-info-{language}");
            Play.Get<CostumeInfoPopUp>().Hide();
        }
    }

    private void Look(string name, double seconds = 1)
    {
        Play.Wait(seconds);
        Photograph(name);
    }
}
