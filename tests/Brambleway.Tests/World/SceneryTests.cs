/*
 * Plays scenes of the park and checks how scenery answers a click: by a voice, a hop, a leap, a
 * lifted hat or a short swelling. xUnit builds a new instance for each test, so the constructor
 * gives each one a fresh scene with the snow stopped, and Dispose ends it. A test finds a picture
 * through Seen, Shown or its sprite's name, taps the pixel that its world position falls on, and
 * lets game time run before it compares sounds, heights or scales. The lengths of the waits
 * matter, as they pick a moment within or after a movement.
 */
using System.Numerics;
using Engine;
using Player;
using Sound;

namespace Brambleway.Tests;

public sealed class SceneryTests : IDisposable
{
    private readonly ScenePlayer play = new();

    public SceneryTests()
    {
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        play.Stage.View.Resize(1280, 720);
        play.OpenPark();
        play.Get<SnowingPlayer>().Stop();
        // Gives a season that was still changing time to finish, so that the tests begin on green
        // land.
        play.Wait(seconds: 7);
    }

    [Fact]
    public void A_neighbour_answers_a_click_on_itself_but_not_in_the_editor()
    {
        var neighbour = Seen("Neighbour");
        // A full width from the middle is half a width past the edge: a neighbour 2 wide at x = 0
        // ends at 1, and the click falls at 2.
        var beside = neighbour.WorldExtent.Middle + new Vector2(neighbour.WorldExtent.Width, 0);
        ClickWorld(beside);
        Assert.False(play.ShowsHandAt(PixelOf(beside)));
        Assert.Equal(0, CountVoices());

        ClickWorld(neighbour.WorldExtent.Middle);
        Assert.True(play.ShowsHandAt(PixelOf(neighbour.WorldExtent.Middle)));
        Assert.Equal(1, CountVoices());

        play.Get<BaseEditor>().Open();
        play.Wait(seconds: 1);
        // Looked up again because the editor's interface may now cover the first one, and a tap
        // there would not reach the world.
        neighbour = Seen("Neighbour");
        ClickWorld(neighbour.WorldExtent.Middle);
        Assert.False(play.ShowsHandAt(PixelOf(neighbour.WorldExtent.Middle)));
        // The list of sounds is not cleared in between, so an unchanged 1 means that this click
        // added no voice.
        Assert.Equal(1, CountVoices());
    }

    [Fact]
    public void A_click_on_a_neighbour_does_not_hold_up_a_zoom()
    {
        var camera = play.Get<MainCamera>();
        var neighbour = Seen("Neighbour");
        var ground = PixelOf(neighbour.WorldExtent.Middle + new Vector2(neighbour.WorldExtent.Width * 1.5f, 0));
        // Two taps on the same bare ground start the zoom; the next click then falls into the
        // glide.
        play.TapAt(ground);
        play.TapAt(ground);
        play.Wait(seconds: .2);
        Assert.True(camera.IsGliding);
        ClickWorld(neighbour.WorldExtent.Middle);
        Assert.Equal(1, CountVoices());
        play.Wait(seconds: .6);
        // About .8 seconds after the taps the glide must be over, although a neighbour was clicked
        // on the way.
        Assert.False(camera.IsGliding);
    }

    [Fact]
    public void The_snowman_lifts_his_hat_and_puts_it_on_again()
    {
        // The constructor stopped the snow, and the snowman stands only in winter, so the season
        // has to turn first.
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 8);
        play.Paint();
        var (snowman, hat) = (Shown("Snowman"), Shown("SnowmansHat"));
        var head = hat.WorldExtent.Middle;
        ClickWorld(snowman.WorldExtent.Middle);
        play.Wait(seconds: .5);
        // Half a second after the click the hat is in the air; .7 seconds later it must be back
        // within .01 of its old height.
        Assert.InRange(hat.WorldExtent.Middle.Y - head.Y, .3f, 1.5f);

        play.Wait(seconds: .7);
        Assert.Equal(head.Y, hat.WorldExtent.Middle.Y, .01f);
    }

    [Fact]
    public void A_small_animal_of_a_wild_place_hops_and_lands_where_it_was()
    {
        play.Travel(WildlifeArea.Id.WindBlowBench);
        var hedgehog = Shown("Place/Hedgehog");
        play.WaitUntil(() => hedgehog.Alpha == 1, "the hedgehog");
        // Read once the hedgehog is fully visible, as the resting height that both later checks
        // are measured from.
        var ground = hedgehog.Object.Position.Y;
        Assert.True(play.ShowsHandAt(PixelOf(hedgehog.WorldExtent.Middle)));

        ClickWorld(hedgehog.WorldExtent.Middle);
        play.Wait(seconds: .25);
        Assert.InRange(hedgehog.Object.Position.Y - ground, .4f, 1);
        play.Wait(seconds: 1);
        Assert.Equal(ground, hedgehog.Object.Position.Y, .05f);
    }

    [Fact]
    public void A_fish_answers_clicks_only_while_it_leaps()
    {
        play.Travel(WildlifeArea.Id.Lake);
        // Taken by name without asking whether it is seen, because the second round needs the fish
        // while its alpha is 0.
        var fish = play.Stage.Scenes[^1].Root.GetBelow<Picture>().First(static picture => picture.Sprite?.Name == "Place/Fish");
        foreach (var leaps in new[] { true, false })
        {
            play.WaitUntil(() => fish.Alpha == (leaps ? 1 : 0), "the fish");
            // Without this, the sound from the round in which the fish leaps would still be in the
            // list when silence is expected.
            play.Audio.Played.Clear();
            Assert.Equal(leaps, play.ShowsHandAt(PixelOf(fish.WorldExtent.Middle)));
            ClickWorld(fish.WorldExtent.Middle);
            Assert.Equal(leaps, play.Audio.Played.Contains(SoundId.Talk));
            play.Wait(seconds: 1);
        }
    }

    [Fact]
    public void A_bird_beside_the_gazebo_flies_up_in_a_phone_shaped_window()
    {
        play.Stage.View.Resize(720, 1280);
        play.Travel(WildlifeArea.Id.Gazebo);
        var bird = Shown("Place/Songbird");
        var perch = bird.Object.Position.Y;
        ClickWorld(bird.WorldExtent.Middle);
        play.Wait(seconds: .5);
        Assert.InRange(bird.Object.Position.Y - perch, 1, 2.5f);
    }

    /// <summary>It is a part of a larger picture, and a copy of it moves.</summary>
    [Theory]
    [InlineData(Areas.Id.My, "GardenThing/Burrow")]
    [InlineData(Areas.Id.DogStatue, "Place/Dog statue")]
    [InlineData(Areas.Id.Fountain, "Place/Fountain")]
    public void A_painted_thing_swells_only_when_it_is_clicked(Areas.Id area, string sprite)
    {
        // The own yard is in view once the park is open. The cast needs both enums to give the
        // same area the same number.
        if (area != Areas.Id.My)
            play.Travel((WildlifeArea.Id)area);
        // The copy is off until the click, so it is searched for by its sprite's name and not
        // through Shown.
        var copy = play.Stage.Scenes[^1].Root.GetBelow<Picture>().First(picture => picture.Sprite?.Name == sprite);
        var size = copy.Object.Scale.X;
        Assert.False(copy.On);

        ClickWorld(copy.Object.WorldPosition + new Vector2(0, .5f));
        play.Paint();
        play.Wait(seconds: .25);
        Assert.True(copy.On);
        Assert.InRange(copy.Object.Scale.X, size * 1.02f, size * 1.1f);

        play.Wait(seconds: 1);
        Assert.False(copy.On);
        Assert.Equal(size, copy.Object.Scale.X);
    }

    [Fact]
    public void The_pigeon_stays_on_the_statue_while_that_swells()
    {
        play.Travel(WildlifeArea.Id.DogStatue);
        var statue = play.Stage.Scenes[^1].Root.GetBelow<Picture>().First(static picture => picture.Sprite?.Name == "Place/Dog statue");
        // Several pigeons may be seen; the highest one is taken for the one on the statue.
        var pigeon = play.Stage.Scenes[^1].Root.GetBelow<Picture>()
            .Where(static picture => picture.IsSeen && picture.Sprite?.Name == "Place/Pigeon")
            .MaxBy(static picture => picture.Object.WorldPosition.Y)!;
        var (foot, perch) = (statue.Object.WorldPosition.Y, pigeon.Object.WorldPosition.Y);

        ClickWorld(statue.Object.WorldPosition + new Vector2(0, .5f));
        play.Paint();
        play.Wait(seconds: .25);

        // The statue grows from its foot, and the perch moves in proportion: with foot 2, perch 5
        // and scale 1.06, the pigeon belongs at 2 + 3 * 1.06 = 5.18.
        Assert.Equal(foot + (perch - foot) * statue.Object.Scale.Y, pigeon.Object.WorldPosition.Y, .01f);
        // A statue that did not swell would pass the line above with scale 1, so the pigeon must
        // also have moved by more than .1.
        Assert.NotEqual(perch, pigeon.Object.WorldPosition.Y, .1f);
    }

    public void Dispose() => play.Dispose();

    private int CountVoices() => play.Audio.Played.Count(static sound => sound is SoundId.CatMeow or SoundId.DogBark);

    /// <summary>
    /// Skips pictures whose middle lies under the interface, since a tap there would not reach
    /// them. First throws when none is left, which fails the test at the search.
    /// </summary>
    private Picture Seen(string name) => play.Stage.Scenes[^1].Root.GetBelow<Picture>().First(picture =>
        picture.IsSeen && picture.Object.Name == name && !play.Stage.Input.IsOverInterface(PixelOf(picture.WorldExtent.Middle)));

    private Picture Shown(string sprite) =>
        play.Stage.Scenes[^1].Root.GetBelow<Picture>().First(picture => picture.IsSeen && picture.Sprite?.Name == sprite);

    private void ClickWorld(Vector2 point) => play.TapAt(PixelOf(point));

    /// <summary>
    /// Uses the camera as it stands at the call, so a pixel is out of date once the camera has
    /// moved.
    /// </summary>
    private Vector2 PixelOf(Vector2 point) => play.Get<MainCamera>().Camera.WorldToWindow(point);
}
