/*
 * Checks the components that change a picture over time: film frames, tiled growth, flashing, a
 * moving mask and a scrolling pattern. The constructor puts one tiled red picture on the stage and
 * steps once, so that it is live before a test begins. A test then adds its component to the
 * picture's object, lets time pass with play.Wait and reads the property that the component
 * drives; the scrolling test shows an image of its own.
 */
using System.Numerics;
using Engine;
using Player;
using SkiaSharp;
using Vesk.Animation;
using Vesk.UI;

namespace Brambleway.Tests;

/// <summary>A picture of the park, and what can be done with it in game time.</summary>
public sealed class SpriteTweensTests : IDisposable
{
    /// <summary>
    /// Rises from 0 to 1 at half time and falls back to 0 at the end.
    /// </summary>
    private static readonly Curve ThereAndBack = new(new(0, 0), new(.5f, 1), new(1, 0));

    private readonly ScenePlayer play = new();
    private readonly Picture picture;

    public SpriteTweensTests()
    {
        picture = new(Square(SKColors.Red)) { IsTiled = true };
        play.Stage.Show(new Container(play.Application), new SceneObject("Thing") { Components = [picture] });
        play.Step();
    }

    [Fact]
    public void Frames_follow_each_other_and_a_pause_holds_one()
    {
        Sprite[] frames = [Square(SKColors.Red), Square(SKColors.Green), Square(SKColors.Blue)];
        var film = picture.Object.Add(new SpriteFrameAnimation(.1f, frames));
        var shown = new List<int>();
        for (var i = 0; i < 5; i++)
        {
            // Notes the frame before each wait, so the list starts with frame 0 and is back at 0
            // after three waits. The pause at that point makes the fifth entry 0 as well.
            shown.Add(Array.IndexOf(frames, picture.Sprite));
            if (i == 3)
                film.Pause();
            play.Wait(seconds: .1);
        }
        Assert.Equal([0, 1, 2, 0, 0], shown);
        film.Play();
        play.Wait(seconds: .1);
        Assert.Same(frames[1], picture.Sprite);
    }

    [Fact]
    public void A_tiled_picture_grows_evenly_to_its_exact_size()
    {
        var grower = picture.Object.Add(new TiledSpriteAnimator());
        var ends = 0;
        grower.SetSpriteSize(new(.5f, 9));
        grower.Play(fromHeight: 1, toHeight: 3, duration: 2, () => ends++);
        play.Wait(seconds: 1);
        grower.Pause();
        play.Wait(seconds: 2);
        Assert.Equal(.5f, picture.DrawnSize!.Value.X);
        // From 1 to 3 in 2 seconds makes 2 after one second. The pause outlasts the remaining
        // time, yet neither the height nor the count of ends may change.
        Assert.Equal(2f, MathF.Round(picture.DrawnSize.Value.Y, 3));
        Assert.Equal(0, ends);

        grower.Play(new(.5f, 3), duration: 1, () => ends++);
        play.Wait(seconds: 1.1);
        // Only the second growth reports its end; the one that was paused and replaced never does.
        Assert.Equal((new Vector2(.5f, 3), 1), (picture.DrawnSize!.Value, ends));
        grower.Stop();
        Assert.False(picture.On);
    }

    [Fact]
    public void A_flash_blinks_until_it_is_stopped()
    {
        var flash = picture.Object.Add(new SpriteFlashAnimator(ThereAndBack));
        flash.Play(start: .2f, end: 1, duration: 1, isPingPong: true);
        // One and a half rounds lead to the peak of the curve, two rounds to its lowest point.
        // After Stop the alpha stays there, where a running flash would be back at 1.
        play.Wait(seconds: 1.5);
        Assert.Equal(1, picture.Alpha, .05f);
        play.Wait(seconds: .5);
        Assert.Equal(.2f, picture.Alpha, .05f);
        flash.Stop();
        play.Wait(seconds: .5);
        Assert.Equal(.2f, picture.Alpha, .05f);
    }

    [Fact]
    public void A_mask_shows_the_progress()
    {
        var progress = picture.Object.Add(new SpriteMaskProgresser(new(0, -2), new(0, 2), Easing.Linear));
        // A duration of 0 takes effect at once, and half way between -2 and 2 is 0.
        progress.Progress(.5f, duration: 0);
        Assert.Equal(Vector2.Zero, picture.Object.Position);
        progress.Progress(1, duration: 2);
        play.Wait(seconds: 1);
        // Half of the way from .5 to 1 is a progress of .75, which puts the mask at -2 + .75 * 4 =
        // 1. Without the deactivation it would go on to 2.
        Assert.Equal(1, picture.Object.Position.Y, .05f);
        picture.Object.Active = false;
        play.Wait(seconds: 1);
        Assert.Equal(1, picture.Object.Position.Y, .05f);
    }

    [Fact]
    public void A_pattern_scrolls_while_the_game_is_paused()
    {
        var clouds = new Image("Clouds", Square(SKColors.White)) { Components = [new ImageParallax { Speed = new(.2f, 0) }] };
        play.Show(clouds);
        play.Stage.Clocks.Hold(this);
        var before = clouds.TileOffset.X;
        play.Wait(seconds: 1);
        // The offset falls by a fifth of the sprite's width per second, although the clocks are
        // held.
        Assert.Equal(.2f * clouds.Sprite!.Extent.Width, before - clouds.TileOffset.X, .01f);
        clouds.Components[0].On = false;
        before = clouds.TileOffset.X;
        play.Wait(seconds: 1);
        Assert.Equal(before, clouds.TileOffset.X);
    }

    public void Dispose() => play.Dispose();

    private Sprite Square(SKColor color) => Painted.Square(play.Stage.SpriteCache, color, side: 1);
}
