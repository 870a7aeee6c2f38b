/*
 * Draws overlapping squares into a small bitmap and tells from one pixel which of them lies in
 * front. Each test adds its squares to the world and then calls ColorAt, which shows the world on
 * its first call and draws a few frames on each. The camera sees 16 units in 160 pixels, so a unit
 * is 10 pixels and the middle of the world is pixel (45, 80).
 */
using System.Numerics;
using Engine;
using Microsoft.Extensions.Time.Testing;
using Player;
using SkiaSharp;

namespace Brambleway.Tests;

/// <summary>Squares of one colour in a window of 90 x 160: the colour of a pixel tells who lies in front.</summary>
public sealed class SortingTests : IDisposable
{
    private readonly Stage stage = new(new Container(), new MemoryWindow(), new FakeTimeProvider());
    private readonly Container container = new();
    private readonly SceneObject world = new("World");

    public SortingTests()
    {
        stage.View.Resize(90, 160);
        container.Instance(stage);
        world.Add(new SceneObject("Camera") { Components = [new Camera(Layer.World) { Size = 8 }] });
    }

    /// <summary>
    /// The order decides first, whatever the depths. With equal orders the smaller depth is nearer,
    /// even by a thousandth; with both equal the square added later, the blue one, wins.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, "blue")]
    [InlineData(1, 0, 0, 0, "red")]
    [InlineData(0, -5000, 0, 0, "red")]
    [InlineData(3, 11000, 0, 0, "blue")]
    [InlineData(0, 0, -.001f, 0, "red")]
    [InlineData(0, 0, 4, 8, "red")]
    public void The_higher_order_and_then_the_nearer_lies_in_front(
        int redOrder, int blueOrder, float redDepth, float blueDepth, string front)
    {
        world.Add(Square("red", SKColors.Red, redOrder, redDepth));
        world.Add(Square("blue", SKColors.Blue, blueOrder, blueDepth));
        Assert.Equal(front, ColorAt(new(45, 80)));
    }

    [Fact]
    public void A_sorting_group_is_drawn_as_one_whatever_orders_it_holds()
    {
        var sofa = new SceneObject("Sofa") { Components = [new SortingGroup { Order = 1 }] };
        // Inside the group this order counts only among its own parts; against blue the group's 1
        // stands against 2.
        sofa.Add(Square("red", SKColors.Red, order: 9000, depth: -50));
        world.Add(sofa);
        world.Add(Square("blue", SKColors.Blue, order: 2, depth: 0));
        Assert.Equal("blue", ColorAt(new(45, 80)));
    }

    [Fact]
    public void An_object_that_leaves_the_view_is_notified_once_and_drawn_at_its_new_position()
    {
        var red = Square("red", SKColors.Red, 0, 0);
        world.Add(red);
        Assert.Equal("red", ColorAt(new(45, 80)));
        var told = new List<bool>();
        // Listening starts after the first picture, so the first appearance is not in the list.
        using var listening = R3.ObservableSubscribeExtensions.Subscribe(red.Get<Picture>().SeenChanged, told.Add);

        red.Position = new(0, 6);
        Assert.Equal("red", ColorAt(new(45, 20)));
        // The old place has to be painted over as well, not just the new one drawn.
        Assert.Equal("nothing", ColorAt(new(45, 80)));
        red.Position = new(100, 0);
        stage.Frame();
        // A second frame out of view must not notify again.
        stage.Frame();
        red.Position = default;
        stage.Frame();
        Assert.Equal([false, true], told);
    }

    public void Dispose() => stage.Dispose();

    private SceneObject Square(string name, SKColor color, int order, float depth)
    {
        // The picture has 20 pixels at scale 1 and its pivot in the middle; with a unit of .1 it
        // is 2 world units wide.
        var sprite = stage.SpriteCache.Get(name, scale => (Fill(color, (int)(20 * scale)), new(10 * scale, 10 * scale)), unit: .1f);
        return new(name) { Depth = depth, Components = [new Picture(sprite) { Order = order }] };
    }

    private static SKImage Fill(SKColor color, int size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        surface.Canvas.Clear(color);
        return surface.Snapshot();
    }

    private string ColorAt(Vector2 pixel)
    {
        if (stage.Scenes.Count == 0)
            stage.Show(container, world);
        using var surface = SKSurface.Create(new SKImageInfo(90, 160));
        // Finish runs between the frames, so that a sprite still in the making in one frame can be
        // drawn in a later one.
        for (var i = 0; i < 3; i++)
        {
            stage.Frame(surface.Canvas);
            stage.SpriteCache.Finish();
        }
        using var pixels = surface.PeekPixels();
        var color = pixels.GetPixelColor((int)pixel.X, (int)pixel.Y);
        // The bounds leave room for slightly blended colours; anything else, such as the empty
        // background, counts as nothing.
        if (color is { Red: > 200, Blue: < 50 })
            return "red";
        return color is { Red: < 50, Blue: > 200 } ? "blue" : "nothing";
    }
}
