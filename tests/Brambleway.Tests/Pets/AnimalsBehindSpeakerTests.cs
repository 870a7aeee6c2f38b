/*
 * Opens the park at several window sizes, landscape and portrait, and checks the opacity of two
 * neighbours while a speaker's message is shown and after it is hidden.
 */
using Art;
using Player;

namespace Brambleway.Tests;

public sealed class AnimalsBehindSpeakerTests
{
    [Theory]
    [InlineData(1600, 900)]
    [InlineData(1280, 720)]
    [InlineData(590, 1280)]
    public void Only_the_animals_behind_a_speaker_are_hidden_and_only_while_he_speaks(int width, int height)
    {
        using var play = new ScenePlayer(width: width, height: height);
        PlayScene.Open(play.Application);
        play.Wait(seconds: 1);
        var speech = play.Get<NPCMessageBox>();
        speech.SetNPC(PartTimers.Clumsy(height: 420)).SetMessage("Hello").Show();
        play.Wait(seconds: 1);
        // The puppy is the control: it must stay opaque while the old cat is hidden.
        Assert.Equal((0, 1), (OpacityOf(Neighbours.OldCat), OpacityOf(Neighbours.Puppy)));

        speech.Hide();
        play.Wait(seconds: 1);
        Assert.Equal(1, OpacityOf(Neighbours.OldCat));

        // Single throws unless exactly one seen view has this figure, so a missing or doubled
        // animal fails the test.
        float OpacityOf(Art.Breed breed) => play.Stage.Seen.OfType<AnimalView>().Single(animal => animal.Actor.Figure == breed).Opacity;
    }
}
