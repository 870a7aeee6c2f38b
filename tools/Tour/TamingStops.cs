/*
 * Plays the taming of one animal from the first tap to its seat, taking pictures on the way, then
 * shows the taming pop-up for other breeds. The yard is furnished before the park opens, and
 * snowfall is stopped so that it does not cross the pictures. Steps of uncertain length wait for a
 * condition, while fixed pauses choose the moment within an animation.
 */
using Brambleway;
using Player;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Tour;

/// <summary>From a hungry wild animal to a friend on its seat.</summary>
public sealed class TamingStops : Stops
{
    public override string Name => "pet";

    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, GameState.TutorialsDone);
        var yard = new Gardener(Play.Application);
        yard.Put(Furniture.Id.GreenMat, 14, 14);
        yard.Put(Furniture.Id.LittleTree, 12, 9);
        yard.Put(Furniture.Id.RoundBush, 11, 16);
        yard.Put(Furniture.Id.BalloonSet, 17, 11);
        yard.Put(Furniture.Id.LittlePot, 16, 20);
        yard.Put(Furniture.Id.CoconutJuice, 19, 15);
        Play.OpenPark();
        Play.Get<SnowingPlayer>().Stop();
        Play.Travel(WildlifeArea.Id.WindBlowBench);
        Play.Wait(seconds: 1);
        Play.Tap("GoldieZone/Goldie/Sprite");
        Play.Wait(seconds: 1);
        Photograph("taming-1-menu");
        Play.Tap("TakingOrderButton");
        Play.WaitForWorkers(() => Play.Get<SubScene>().Current == SubScene.Scene.Kitchen, "the kitchen");
        Play.Wait(seconds: 1.2);
        Photograph("taming-2-order");
        var cook = new Cook(Play);
        cook.Enter();
        cook.MakeOrder();
        cook.HandOver();
        var bar = Play.Get<FriendshipProgress>();
        Play.WaitUntil(() => bar.Shown > .5f, "the first heart");
        Photograph("taming-3-hearts");
        // The bar fills after the first heart, so this wait must follow the one above; the short
        // pause then catches the shine under way.
        Play.WaitUntil(() => bar.IsShining, "the full bar");
        Play.Wait(seconds: .35);
        Photograph("taming-3-shine");
        Play.WaitUntil(() => Play.Get<TamedPopUp>().IsShowing, "the pop-up");
        Play.Wait(seconds: 4);
        Photograph("taming-4-friend");
        Play.Tap("TamedPopUp/Container/AnimGroup/Card/Ok");
        Play.Wait(seconds: 1.12);
        Photograph("taming-5-puff");
        Play.Wait(seconds: 3);
        Photograph("taming-6-seat");
        ShowOtherFriends();
    }

    private void ShowOtherFriends()
    {
        // Zip pairs the first breed with the first language and stops at the shorter list, so with
        // five breeds at most five languages are photographed.
        Breed[] breeds = [Breed.Leo, Breed.Vanilla, Breed.Hamsta, Breed.Marshmallow, Breed.Santa];
        foreach (var (breed, language) in breeds.Zip(LanguageSelectDialog.Languages))
        {
            Speak(language);
            Play.Get<TamedPopUp>().Bind(breed);
            Play.Get<TamedPopUp>().Show();
            Play.Wait(seconds: 5);
            Photograph($"friend-{language}");
            Play.Get<TamedPopUp>().Hide();
        }
        // The loop leaves the last language in use, so English is restored before the snow
        // picture.
        Speak(SystemLanguage.English);
        LetItSnow();
        Play.Get<TamedPopUp>().Bind(Breed.Chou);
        Play.Get<TamedPopUp>().Show();
        Play.Wait(seconds: 5);
        Photograph("friend-snow");
    }
}
