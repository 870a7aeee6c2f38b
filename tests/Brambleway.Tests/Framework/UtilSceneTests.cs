/*
 * Tries the helpers that need a stage: image sizes, scrolling, rolling texts, camera measures,
 * singletons, stored values and a timer example. Each test gets its own ScenePlayer, shows its
 * objects through play.Show or Open, and moves time with play.Wait where something is animated.
 * Sprite supplies blank pictures of a chosen size, whose pivot the collider test relies on.
 */
using System.Numerics;
using Engine;
using Player;
using SkiaSharp;
using Vesk.Example;
using Vesk.Persistence;
using Vesk.Scheduler;
using Vesk.Tween;
using Vesk.UI;
using Vesk.Util;

namespace Brambleway.Tests;

public sealed class UtilSceneTests : IDisposable
{
    private readonly ScenePlayer play = new();

    /// <summary>
    /// Both ways keep the proportions. Fitting shrinks 200 by 100 to 100 by 50, but enlarges a
    /// smaller image only when forced. Covering enlarges until the shorter side reaches the limit,
    /// so 50 by 100 becomes 100 by 200.
    /// </summary>
    [Theory]
    [InlineData(true, 200, 100, 100, false, 100, 50)]
    [InlineData(true, 200, 100, 400, false, 200, 100)]
    [InlineData(true, 200, 100, 400, true, 400, 200)]
    [InlineData(false, 50, 100, 100, false, 100, 200)]
    [InlineData(false, 50, 50, 100, false, 100, 100)]
    public void Images_fit_or_cover_a_square(bool fits, float width, float height, float limit, bool isForced, float x, float y)
    {
        var image = new Image("Image", Sprite(width, height));
        if (fits)
            image.SetSizeMax(new(limit), isForced);
        else
            image.SetSizeMin(new(limit), isForced);
        Assert.Equal(new Vector2(x, y), image.SizeDelta);
    }

    [Fact]
    public void A_list_snaps_to_an_element_and_back_into_bounds()
    {
        Element[] rows = [.. Enumerable.Range(0, 5).Select(_ => new Element { Height = 190 })];
        var list = new Column("List") { Scrolls = true, Height = 300, Gap = 5, Pad = new(0, 20, 0, 10), Children = rows };
        play.Show(list);

        list.Scroller!.SnapToElementVerticalScrollViewCenter(rows[2]);
        // Row 2 begins at 10 + 2 * 195 = 400 and has its centre at 495; half the view of 300 less
        // gives 345.
        Assert.Equal(345, list.Scroller!.Offset, tolerance: .01f);
        list.Scroller.SnapToElementVerticalScrollViewTop(rows[3]);
        Assert.Equal(595, list.Scroller.Offset, tolerance: .01f);
        // Snapping does not keep to the bounds by itself. Row 3 goes to the top at 10 + 3 * 195 =
        // 595, and only this call brings the list back to 480.
        list.Scroller.SetScrollViewYInBounds();
        Assert.Equal(480, list.Scroller.Offset, tolerance: .01f);
    }

    [Fact]
    public void Texts_roll_and_type_to_their_end()
    {
        var (number, typed) = (new Label("Number", "x10"), new Label("Typed"));
        play.Show(number, typed);
        // Rolling starts from the number already in the text, so halfway from 10 to 30 it shows
        // 20. Linear easing makes half the time half the way.
        number.DORollingText(30, duration: 1, prefix: "x").By(Easing.Linear);
        typed.DOText("a<color=#FF0000>bcd", duration: 1).By(Easing.Linear);

        play.Wait(.5);
        // The colour tag is written whole and not counted: two of the four letters are out after
        // half the time.
        Assert.Equal(("x20", "a<color=#FF0000>b"), (number.Text, typed.Text));
        play.Wait(.5);
        Assert.Equal(("x30", "abcd"), (number.Text, typed.Words));
    }

    [Fact]
    public void Corners_and_boundaries_are_measured_by_the_camera()
    {
        var camera = new Camera(Layer.World) { Size = 8 };
        var card = new Element { SizeDelta = new(2, 2) };
        var parent = new SceneObject("Parent") { Position = new(1, 0), Children = [new("Child") { Components = [new Picture(Sprite(4, 2))] }] };
        Open(new SceneObject("Camera") { Components = [camera], Children = [card, parent] });

        // The camera sees 4.5 to each side and 8 up and down. The margins are taken off in the
        // order top, bottom, right, left: 8 - 1, -8 + 2, 4.5 - 3 and -4.5 + 4.
        Assert.Equal(new Area(-.5f, -6, 1.5f, 7), camera.GetWorldBoundary(1, 2, 3, 4));
        Assert.True(card.IsFullyVisible(camera));
        card.Position = new(3.5f, 0);
        Assert.Equal(2, card.CountCornersVisible(camera));

        parent.FitBoxCollider2DToChildrenRenderers();
        // The shape is in the parent's own space, so its position of (1, 0) does not appear. The
        // corners run clockwise from the upper left.
        Assert.Equal([new(0, 2), new(4, 2), new(4, 0), new(0, 0)], parent.Get<HitArea>().Shape);
    }

    [Fact]
    public void Only_a_lasting_singleton_and_a_kept_object_outlive_their_scene()
    {
        var scene = Open();
        var kept = new SceneObject("Kept") { Components = [new DontDestroy()] };
        scene.Root.Add(kept);
        var (lasting, passing) = (Lasting.Instance(play.Stage), Passing.Instance(play.Stage));
        Assert.Same(passing, Passing.Instance(play.Stage));

        // Closing the scene ends the passing singleton, and the next request makes another. The
        // lasting one ends only when the application quits, after which its Instance gives null.
        play.Stage.Close(scene);
        Assert.Same(lasting, Lasting.Instance(play.Stage));
        Assert.NotSame(passing, Passing.Instance(play.Stage));
        Assert.True(kept.IsActive);

        play.Stage.Tell(ApplicationEvent.Quitting);
        Assert.Null(Lasting.Instance(play.Stage));
    }

    [Fact]
    public void A_stored_float_is_clamped_and_publishes_only_changes()
    {
        var volume = play.Application.Make<Volume>();
        List<float> changes = [];
        R3.ObservableSubscribeExtensions.Subscribe(volume.ValueChangeAsObservable, changes.Add);

        volume.AddValue(.25f);
        // .75 + 3 is clamped to 1 and published. The second time the value is already 1, so
        // nothing is published.
        volume.AddValue(3);
        volume.AddValue(3);
        Assert.Equal([.75f, 1], changes);
    }

    [Fact]
    public void The_example_shows_a_timer_in_digits_of_the_world()
    {
        PositiveIntTextAggregator[] views = [new("MinuteText", 2, () => new("Digit")), new("SecondText", 2, () => new("Digit"))];
        Open(new SceneObject("Timer") { Components = [new MemorableTimer("example") { Time = 432 }, new MemorableTimerExample()], Children = views });
        play.Wait(2.5);

        var digits = views.SelectMany(view => view.Children).Cast<Label>();
        // 432 seconds less 2 are 7:10. The leading zero of the minutes keeps its place but is
        // transparent, so it is read here as a blank.
        Assert.Equal(" 710", string.Concat(digits.Select(digit => digit.Opacity > 0 ? digit.Text : " ")));
    }

    public void Dispose() => play.Dispose();

    private Scene Open(params SceneObject[] objects) => play.Stage.Show(new(play.Application), new("Scene") { Children = objects });

    /// <summary>With its pivot in the lower left corner.</summary>
    private Sprite Sprite(float width, float height)
    {
        return play.Stage.SpriteCache.Get($"{width}x{height}", Draw, 1, Layer.Interface, expected: new(0, 0, width, height));

        (SKImage, SKPoint) Draw(float scale) =>
            (SKImage.Create(new SKImageInfo((int)(width * scale), (int)(height * scale))), new(0, height * scale));
    }

    private sealed class Lasting : Singleton<Lasting>;

    private sealed class Passing : Vesk.Pattern.Singleton<Passing>;

    private sealed class Volume() : FloatPersistence("Volume", initial: .5f, max: 1);
}
