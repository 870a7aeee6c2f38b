/*
 * Taps animals that belong to the scenery and checks that they answer by sound or by a hop. The
 * constructor prepares a game with finished tutorials, opens the park and waits until the snow has
 * stopped. Points are given in the world and turned into window pixels through the camera, so they
 * are worked out anew after a journey.
 */
using System.Numerics;
using Engine;
using Player;
using Sound;

namespace Brambleway.Tests;

public sealed class SceneryAnimalTests : IDisposable
{
    private readonly ScenePlayer play = new();

    public SceneryAnimalTests()
    {
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        play.Stage.View.Resize(1280, 720);
        play.OpenPark();
        play.Get<SnowingPlayer>().Stop();
        play.Wait(seconds: 7);
    }

    [Fact]
    public void A_neighbour_answers_a_tap_and_only_a_tap_on_itself()
    {
        var neighbour = play.Stage.Scenes[^1].Root.GetBelow<HopWhenTapped>().First(animal => animal.Object.Get<Picture>().IsSeen);
        var picture = neighbour.Object.Get<Picture>();
        // A full width from the middle is half a width past the edge: with the middle at 5 and a
        // width of 2, the edge is at 6 and the tap at 7.
        var beside = picture.WorldExtent.Middle + new Vector2(picture.WorldExtent.Width, 0);
        TapWorld(beside);
        Assert.False(play.ShowsHandAt(PixelOf(beside)));
        // The miss has to be tested first, because played sounds pile up and an earlier answer
        // would still be in the list.
        Assert.DoesNotContain(play.Audio.Played, sound => sound is SoundId.CatMeow or SoundId.DogBark);

        TapWorld(picture.WorldExtent.Middle);
        Assert.True(play.ShowsHandAt(PixelOf(picture.WorldExtent.Middle)));
        Assert.Contains(play.Audio.Played, sound => sound is SoundId.CatMeow or SoundId.DogBark);
    }

    [Fact]
    public void A_small_animal_of_a_wild_place_hops_once_and_lands_where_it_was()
    {
        play.Travel(WildlifeArea.Id.WindBlowBench);
        play.Paint();
        play.Step(2);
        // Only an animal in sight will do, since it is tapped through its place in the window.
        var hedgehog = play.Find("WindBlowBench").GetBelow<HopWhenTapped>().First(animal => animal.Object.Get<Picture>().IsSeen).Object;
        var ground = hedgehog.Position.Y;
        Assert.True(play.ShowsHandAt(PixelOf(hedgehog.Get<Picture>().WorldExtent.Middle)));

        TapWorld(hedgehog.Get<Picture>().WorldExtent.Middle);
        // Looks once in the air, .2 seconds after the tap, and once at .5 seconds, when the hop
        // must be over and not repeated.
        play.Wait(seconds: .2);
        Assert.InRange(hedgehog.Position.Y - ground, .1f, .3f);
        play.Wait(seconds: .3);
        Assert.InRange(hedgehog.Position.Y - ground, -.05f, .05f);
    }

    public void Dispose() => play.Dispose();

    private void TapWorld(Vector2 point) => play.TapAt(PixelOf(point));

    private Vector2 PixelOf(Vector2 point) => play.Get<MainCamera>().Camera.WorldToWindow(point);
}
