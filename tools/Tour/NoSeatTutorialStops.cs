/*
 * Lays out a yard with one mat and a few plants, gives the player three pets, and only then opens
 * the park and follows the tutorial at level 2.
 */
using Player;
using Vesk.Tutorial;
using static Brambleway.Furniture.Id;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Tour;

/// <summary>The tutorial for a new friend who finds both places on the mat taken.</summary>
public sealed class NoSeatTutorialStops : SequenceStops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, GameState.TutorialsDone);
        var yard = new Gardener(Play.Application);
        yard.Put(GreenMat, 9, 9);
        yard.Put(LittleTree, 6, 5);
        yard.Put(RoundBush, 10, 3);
        yard.Put(BigNarrowTree, 15, 3);
        // Three pets for a mat with two places, so one is left without a seat.
        foreach (var breed in new[] { Breed.Goldie, Breed.Cheese, Breed.Milo })
            Play.Application.GivePet(breed);
        Play.OpenPark();
        Follow(TutorialManager.Sequence.InstallMoreFurniture, level: 2);
    }
}
