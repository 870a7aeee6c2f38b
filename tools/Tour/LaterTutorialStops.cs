using Brambleway;
using Player;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;

namespace Tour;

/// <summary>Four of the later tutorials, in a garden that has been furnished meanwhile.</summary>
public sealed class LaterTutorialStops : SequenceStops
{
    protected override void Visit()
    {
        // A park that is furnished first doesn't get the fences of a new one.
        ShowYard.Furnish(Play.Application);
        GameStates.Prepare(Play.Application, GameState.TutorialsDone);
        foreach (var breed in new[] { Breed.Goldie, Breed.Cheese, Breed.Milo })
            Play.Application.GivePet(breed);
        Play.OpenPark();
        LetItSnow();
        Follow(Sequence.SnowingCandy, level: 2);
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 8);
        Follow(Sequence.BestFriendCoupon, level: 2);
        Follow(Sequence.Furball, level: 3);
        Follow(Sequence.MoreContentDev1, level: 13);
    }
}
