using Player;
using Vesk.Tutorial;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;

namespace Tour;

/// <summary>The five later tutorials, in a garden that has been furnished meanwhile.</summary>
public sealed class LaterTutorialStops : SequenceStops
{
    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, GameState.TutorialsDone);
        ShowYard.Furnish(Play.Application);
        foreach (var breed in new[] { Breed.Goldie, Breed.Cheese, Breed.Milo })
            Play.Application.GivePet(breed);
        Play.OpenPark();
        Follow(Sequence.SnowingCandy, level: 2);
        Follow(Sequence.InstallMoreFurniture, level: 2);
        Follow(Sequence.BestFriendCoupon, level: 2);
        Follow(Sequence.Furball, level: 3);
        Follow(Sequence.MoreContentDev1, level: 13);
    }

    private void Follow(Sequence sequence, int level)
    {
        GameStates.SetLevel(Play.Application, level);
        Novice.CloseEverything();
        Play.Application.Get<TutorialManager>().StartTutorialSequence(sequence);
        Finish();
    }
}
