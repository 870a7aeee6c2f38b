/*
 * Checks how scene objects, backgrounds, canvas elements and particles adapt when the window
 * changes shape. The constructor opens the play scene on a ScenePlayer and takes one step, so that
 * Stations can be found before a test hangs its own objects below it or shows elements on a
 * canvas. A test then resizes the view, lets frames or time pass where it needs them, and compares
 * the result with numbers that follow from the window's ratio, which starts at 9 to 16. xUnit
 * builds a new instance, and with it a new player, for every test case.
 */
using System.Numerics;
using Engine;
using Player;
using SkiaSharp;
using Vesk.Particle;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class FittingTests : IDisposable
{
    private readonly ScenePlayer play = new();
    private readonly SceneObject stations;

    public FittingTests()
    {
        PlayScene.Open(play.Application);
        play.Step();
        stations = play.Find("Stations");
    }

    [Fact]
    public void Things_before_the_interface_camera_follow_the_shape_of_the_window()
    {
        // At the start, height over width is 16/9, about 1.78, which is just under the 1.8 of the
        // first pair.
        var scaler = new GOUIScaler((1.8f, 1), (2.1f, .9f));
        stations.Add(new SceneObject("Stand")
        {
            Components = [scaler],
            Children = [new("Can") { Components = [new GOCameraAnchor(new(1, -1)) { Relation = new(-1, 1) }] }],
        });
        var can = play.Find("Can");
        // The camera sees 6.75 by 12 units, so its right edge is at 3.375 and the Relation of -1
        // puts the can at 2.375. Vertically, 995 is the camera's own 1000, less half of 12, plus
        // 1.
        Assert.Equal((1, new Vector2(2.375f, 995)), (scaler.GetScale(), can.WorldPosition));

        play.Stage.View.Resize(500, 1000);
        play.Step(2);
        Assert.Equal(.9f, stations.Find("Stand").Scale.X);
        // At 500 by 1000 the view is 6 units wide, and 3 - 1 = 2. The stand's scale of .9 does not
        // enter into the can's place.
        Assert.Equal(2, can.WorldPosition.X, .001f);

        play.Stage.View.Resize(500, 1080);
        play.Step();
        // GetScale and the scale on the object are separate readings: here the first gives 1 while
        // the stand has .9.
        Assert.Equal((1, .9f), (scaler.GetScale(), stations.Find("Stand").Scale.X));
    }

    [Fact]
    public void A_background_fills_the_screen_in_every_shape()
    {
        var sky = new Picture(Painted.Square(play.Stage.SpriteCache, SKColors.SkyBlue, side: 2));
        stations.Add(new SceneObject("Sky") { Components = [sky, new GOBackground(GOBackground.MatchType.Screen)] });
        play.Stage.SpriteCache.Request(sky.Sprite!);
        play.Stage.SpriteCache.Finish();
        play.Step(2);
        Assert.Equal((6.75f, 12f), (sky.WorldExtent.Width, sky.WorldExtent.Height));
        play.Stage.View.Resize(500, 1000);
        // No step lies between the resize and this reading, so the new width must be there at
        // once: 12 * 500 / 1000 = 6.
        Assert.Equal((6f, 12f), (sky.WorldExtent.Width, sky.WorldExtent.Height));
    }

    [Fact]
    public void An_element_stretches_from_one_corner_to_that_of_another_element()
    {
        var target = new Element("Target") { Width = 100, Height = 100, AnchoredPosition = new(300, 200) };
        var rope = new Element("Rope")
        {
            Width = 50,
            Height = 50,
            Components = [new UISizeAnchor(target, new(1, 1), new(1, 1)) { Adjust = new(11, 1), UpdateOnEnable = true }],
        };
        play.Show(target, rope);
        play.Step(3);
        // The rope's lower left corner stays at (-25, -25). The target's upper right corner is
        // (350, 250), and Adjust moves the goal to (361, 251), which gives a size of 386 by 276
        // around (168, 113).
        Assert.Equal((new(386, 276), new(168, 113)), Place());
        target.AnchoredPosition = new(-300, -200);
        play.Wait(seconds: .15);
        // The goal is now (-239, -149), on the other side of the fixed corner. The size stays
        // positive, 214 by 124, and only the middle moves across.
        Assert.Equal((new(214, 124), new(-132, -87)), Place());

        (Vector2 Size, Vector2 Middle) Place() => (Vector2.Round(rope.Size), Vector2.Round(rope.Position));
    }

    [Fact]
    public void On_a_canvas_that_keeps_its_height_things_become_narrower_with_the_screen()
    {
        using var errors = new ExpectedErrors("Image Stretcher");
        var sign = new Element("Sign") { Width = 400, Height = 200, Components = [new ImageStretcher()] };
        var rope = new Element("Rope") { Width = 400, Height = 20, AnchoredPosition = new(100, 0), Components = [new WidthStretcher()] };
        var screen = play.Show();
        screen.Add(new CanvasScalerMatcher((1.8f, 0), (3, 1)));
        screen.Add(sign);
        screen.Add(rope);
        var banner = new Element("Banner") { Width = 500, Height = 100, Components = [new ImageStretcher { Match = new(.5f, .1f) }] };
        screen.Add(banner);
        play.Step();
        Assert.Equal(1124, screen.Width, .01f);

        play.Stage.View.Resize(450, 960);
        // The height stays at 1998 while the width shrinks with the window: 1998 * 450 / 960 is
        // about 937.
        Assert.Equal((937, 1998), (MathF.Round(screen.Width), MathF.Round(screen.Height)));
        // Both numbers are shares of the canvas's width, .5 and .1 of 937; a tenth of its height
        // would be 200.
        Assert.Equal((468, 94), (MathF.Round(banner.Width), MathF.Round(banner.Height)));
        // Without a Match, the sign shrinks by the ratio of the widths, 937 / 1124 or about .833,
        // in both directions. The rope below does so in width and position but keeps its height of
        // 20.
        Assert.Equal((333, 167), (MathF.Round(sign.Width), MathF.Round(sign.Height)));
        Assert.Equal(333, MathF.Round(rope.Width));
        Assert.Equal(20, rope.Height);
        Assert.Equal(83, MathF.Round(rope.Position.X));
    }

    [Fact]
    public void Particles_that_begin_again_before_the_last_is_gone_never_vanish()
    {
        var flakes = new Particles(SignSprites.OnScreen(play.Stage.SpriteCache, Art.Icons.Star)) { Rate = 30, Lifetime = 1 };
        var player = new ParticlePlayer(flakes, ParticlePlayer.ShapeRadiusMatch.UIWidth);
        stations.Add(new SceneObject("Snow") { Components = [player], Children = [new("Flakes") { Components = [flakes] }] });
        play.Wait(seconds: 1);
        // The radius is half the width of the view: 6.75 / 2 here and 6 / 2 after the resize.
        Assert.Equal(3.375f, flakes.Radius, .001f);
        play.Stage.View.Resize(500, 1000);
        Assert.Equal(3, flakes.Radius, .001f);

        player.StopSimulation();
        play.Wait(seconds: .5);
        player.StartSimulation();
        play.Wait(seconds: 1);
        // A rate of 30 and a lifetime of 1 keep about 30 flakes in the air. This moment is 1.5
        // seconds after the first stop, so a switch-off left over from that stop would show here.
        Assert.InRange(flakes.Count, 28, 31);

        player.StopSimulation();
        play.Wait(seconds: .9);
        // The object has to stay active until the last flake has lived its second: still on after
        // .9 seconds, off after 1.1.
        Assert.True(flakes.Object.Active);
        play.Wait(seconds: .2);
        Assert.False(flakes.Object.Active);
    }

    public void Dispose() => play.Dispose();
}
