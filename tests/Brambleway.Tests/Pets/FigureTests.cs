/*
 * Covers how animals are drawn and animated, from painted pixels to costumes, fades and blinking.
 * The tests share one scene player per case; those that need a park get it from InThePark, while
 * the others show their object directly. Time moves only when a test waits or steps, so states
 * between two steps can be checked exactly.
 */
using Art;
using Engine;
using Player;
using SkiaSharp;
using Vesk.Animation;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway.Tests;

/// <summary>Animals on the screen: views, pet animations and blinking eyes.</summary>
public sealed class FigureTests : IDisposable
{
    private readonly ScenePlayer play = new();

    [Fact]
    public void An_animal_stays_visible_while_its_next_pose_is_painted()
    {
        var animal = new AnimalImage(Breed.Lovey, height: 900);
        play.Show(animal);
        play.Step();
        play.Paint();
        var before = CountDarkPixels();
        // Guards the comparison below, which would also hold for an empty picture.
        Assert.True(before > 1000);

        animal.Actor.Pose = Pose.Guitar;
        animal.Actor.Facing = Facing.Front;
        // The new pose is set but not yet painted, so the old picture must still be there, pixel
        // for pixel.
        Assert.Equal(before, CountDarkPixels());
        play.Paint();
        Assert.NotEqual(before, CountDarkPixels());
    }

    [Fact]
    public void An_animation_shows_the_worn_costumes_that_fit_the_breed()
    {
        // The animation receives a function returning this same list, so later changes to it are
        // seen when PlayCostume runs. RedScarf is missing from the costumes passed to Build and
        // must not appear.
        List<Costume.Id> worn = [Costume.Id.PrinceCrown, Costume.Id.RedScarf];
        var animation = new NormalPetAnimation(Pose.Sit);
        InThePark().Add(animation.Build(Breed.Prince, [Costume.Id.PrinceCloak, Costume.Id.PrinceCrown], () => worn));
        animation.Play();
        Assert.Equal(["PrinceCrown"], Shown());

        worn.Add(Costume.Id.PrinceCloak);
        animation.PlayCostume();
        Assert.Equal(["PrinceCloak", "PrinceCrown"], Shown());

        worn.Clear();
        animation.PlayCostume();
        Assert.Empty(Shown());

        IEnumerable<string> Shown() => animation.View.Actor.Costumes.Select(costume => costume.Key);
    }

    [Fact]
    public void Fading_out_disables_the_view_unless_a_fade_in_interrupts_it()
    {
        var animation = new NormalPetAnimation(Pose.Sit);
        InThePark().Add(animation.Build(Breed.Tom, [], () => null));
        animation.Play();
        animation.FadeOut(0);
        Assert.Equal((false, 0), (animation.View.On, animation.View.Alpha));

        animation.FadeIn(0);
        animation.FadeOut(.5f);
        // At .2 of the .5 seconds the fade-out is still running. The later one-second wait
        // outlasts both fades, so a fade-out that was not cancelled would have disabled the view
        // by then.
        play.Wait(seconds: .2);
        animation.FadeIn(.5f);
        play.Wait(seconds: 1);
        Assert.Equal((true, 1), (animation.View.On, animation.View.Alpha));
    }

    [Theory]
    [InlineData(UpdateMode.ScaledTime, false, true)]
    [InlineData(UpdateMode.ScaledTime, true, false)]
    [InlineData(UpdateMode.UnscaledTime, true, true)]
    public void Eyes_blink_after_a_full_pause_on_their_clock(UpdateMode mode, bool isPaused, bool blinks)
    {
        var eye = new Image("Eye");
        var player = new UIEyeBlinkPlayer(new UIEyeBlinkPlayer.Eye(null, eye, eye)) { RandomBlinkInterval = new(2, 2), UpdateMode = mode };
        play.Show(eye);
        eye.Add(player);
        if (isPaused)
            play.Stage.Clocks.Hold(this);
        // Pausing 1.5 seconds into the fixed 2-second interval shows whether Play starts a full
        // interval again. If the old one went on, the blink would come after about 30 frames,
        // within the 115 that must stay open; a full one ends near frame 120, within the next 20.
        play.Wait(seconds: 1.5);
        player.Pause();
        player.Play();
        Assert.Equal(1, Narrowest(frames: 115));
        Assert.Equal(blinks, Narrowest(frames: 20) < .1f);
        Assert.Equal(1, eye.Scale.Y, .001);

        // Min pulls the range one item at a time, so each item advances the scene one step and the
        // result is the smallest eye height over those frames.
        float Narrowest(int frames) => Enumerable.Range(0, frames).Min(_ =>
        {
            play.Step();
            return eye.Scale.Y;
        });
    }

    public void Dispose() => play.Dispose();

    private SceneObject InThePark()
    {
        play.Begin(GameState.TutorialsDone);
        return play.Find("Park");
    }

    private int CountDarkPixels()
    {
        using var image = play.Stage.Photograph();
        using var raster = image.ToRasterImage();
        using var bitmap = SKBitmap.FromImage(raster);
        // Counts on the red channel alone, which is enough to tell whether the picture changed.
        return bitmap.Pixels.Count(pixel => pixel.Red < 100);
    }
}
