/*
 * Checks how the park's camera opens, pans, zooms, glides and adapts to the shape of the window.
 * The constructor opens the scene and waits until the opening flight is over, because gestures are
 * locked during it; tests of the opening itself start a scene of their own. Many checks compare a
 * point of the ground before and after a gesture through WindowToWorld, others compare Size, which
 * is smaller the closer the view is. ZoomOut and DoubleTap include the wait for the movement they
 * cause.
 */
using System.Numerics;
using Engine;
using Player;
using Vesk.Isometric;
using Vesk.Persistence;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class CameraTests : IDisposable
{
    /// <summary>
    /// The middle of a window of 540 by 960 pixels, the shape in which the usual size is
    /// ZoomDefault.
    /// </summary>
    private static readonly Vector2 Middle = new(270, 480);

    private readonly ScenePlayer play = new();
    private readonly MainCamera camera;

    public CameraTests()
    {
        PlayScene.Open(play.Application);
        camera = play.Get<MainCamera>();
        play.Wait(seconds: 1.5);
    }

    private Area Sight => camera.Camera.Sight;

    [Fact]
    public void The_opening_comes_down_to_the_yard_and_locks_the_gestures_until_then()
    {
        PlayScene.Open(play.Application);
        // Switches off the camera of the scene that the constructor opened, so that the lookup
        // after it is meant for the camera of the second one.
        camera.Object.Active = false;
        var opening = play.Get<MainCamera>();
        play.Step();
        Assert.InRange(opening.Size, 25, 28);
        play.Drag(Middle, new(270, 300));
        // The drag came during the flight, so the camera must still be exactly above the yard.
        Assert.Equal(play.Find("MyAreas").WorldPosition, opening.Object.WorldPosition);
        play.Wait(seconds: 1.2);
        Assert.Equal(MainCamera.ZoomDefault, opening.Size);
    }

    /// <summary>Otherwise the surround or the park below shows as a line at one edge.</summary>
    [Fact]
    public void What_fills_the_window_ends_exactly_at_its_edges_at_any_size()
    {
        var view = play.Stage.View;
        var faults = new List<string>();
        // 80 widths from 1200 and 4 heights from 700 give 320 sizes, odd and even ones, since
        // rounding to whole pixels differs from size to size.
        foreach (var (width, height) in from width in Enumerable.Range(1200, 80) from height in Enumerable.Range(700, 4) select (width, height))
        {
            view.Resize(width, height);
            // The upper left corner of the canvas: the centre of the view less half the canvas.
            // With a corner at 0, a size of 1000 and a share of .8, this is 500 - 400 = 100.
            var canvas = (view.Corner + view.Size / 2) - view.Size * view.WindowShare / 2;
            if (Vector2.Distance(canvas, new(view.Filled.Left, view.Filled.Top)) > .01f)
                faults.Add($"{width} x {height}");
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void The_ground_stays_under_the_finger()
    {
        var touched = camera.Camera.WindowToWorld(Middle);
        play.Drag(Middle, new(100, 700));
        Assert.Equal(0, Vector2.Distance(touched, camera.Camera.WindowToWorld(new(100, 700))), .001);
    }

    [Fact]
    public void Panning_stops_at_the_edge_of_the_area()
    {
        // Twenty drags of 500 pixels to the right and 640 down push the view to the upper left,
        // further than the boundary allows, so it has to rest on both edges.
        for (var i = 0; i < 20; i++)
            play.Drag(new(20, 300), new(520, 940), seconds: .1);
        Assert.Equal(MyAreas.BoundaryOf(1).Left, Sight.Left, .01);
        Assert.Equal(MyAreas.BoundaryOf(1).Top, Sight.Top, .01);
    }

    [Fact]
    public void The_wheel_zooms_softly_around_the_pointer_within_the_limits()
    {
        var pointer = new Vector2(400, 200);
        var seen = camera.Camera.WindowToWorld(pointer);
        play.Stage.Input.Wheel(pointer, turns: 3);
        var sizes = new List<float>();
        for (var i = 0; i < 40; i++)
        {
            play.Step();
            sizes.Add(camera.Size);
        }
        // Each turn divides the size by 1.1, so three turns divide it by 1.331. The forty steps
        // before leave time for the zoom to settle.
        Assert.Equal(MainCamera.ZoomDefault / MathF.Pow(1.1f, 3), sizes[^1], .01);
        // Compares each size with the next: the view may only come closer, and by less than 1 in a
        // step, which rules out a jump.
        Assert.True(sizes.Zip(sizes.Skip(1)).All(pair => pair.First - pair.Second is >= 0 and < 1));
        Assert.Equal(0, Vector2.Distance(seen, camera.Camera.WindowToWorld(pointer)), .01);

        ZoomOut();
        Assert.Equal(28, camera.Size);
        // Sixty turns would divide the size by about 300, so the lower limit has to stop it.
        play.Stage.Input.Wheel(pointer, turns: 60);
        play.Wait(seconds: 1);
        Assert.Equal(MainCamera.ZoomMin, camera.Size);
    }

    [Fact]
    public void Two_fingers_hold_the_ground_between_them()
    {
        var between = camera.Camera.WindowToWorld(Middle);
        play.Stage.Input.Press(new(240, 480), id: 1);
        play.Stage.Input.Press(new(300, 480), id: 2);
        // The camera needs a step with both fingers down, so that it knows their first distance
        // before they move.
        play.Step();
        play.Stage.Input.Move(new(220, 480), id: 1);
        play.Stage.Input.Move(new(320, 480), id: 2);
        play.Step();
        // The fingers go from 60 to 100 pixels apart, and 60 / 100 = .6. Their middle stays at
        // (270, 480), so the ground there must not move.
        Assert.Equal(MainCamera.ZoomDefault * .6f, camera.Size, .001);
        Assert.Equal(0, Vector2.Distance(between, camera.Camera.WindowToWorld(Middle)), .001);
    }

    [Fact]
    public void A_double_tap_goes_close_to_the_place_and_another_one_back()
    {
        var place = new Vector2(420, 560);
        var tapped = camera.Camera.WindowToWorld(place);
        var zoom = play.Get<Vesk.Touch.DoubleTapToZoom>();
        var calls = "";
        zoom.OnZoomStart += () => calls += "start ";
        zoom.OnZoomEnd += () => calls += "end";
        DoubleTap(place);
        Assert.Equal(MainCamera.ZoomMin, camera.Size, .06);
        // Checked before the second double tap, which would add to the text. Both events must have
        // come once and in this order.
        Assert.Equal("start end", calls);
        Assert.Equal(0, Vector2.Distance(tapped, camera.Object.WorldPosition), .1);
        DoubleTap(Middle);
        Assert.Equal(MainCamera.ZoomDefault, camera.Size, .06);
    }

    [Fact]
    public void A_double_click_just_below_a_small_button_leaves_the_view_where_it_is()
    {
        play.Wait(seconds: 1);
        var before = camera.Object.Position;
        var tray = (Element)play.Find("ButtonTray/TrayPlate");
        // The lower edge of the tray in window pixels, found with the camera of its own canvas.
        // Five pixels further down the double click misses the tray but is still close to it.
        var below = tray.GetAbove<Canvas>()!.Camera!.WorldToWindow(new(tray.WorldArea.Middle.X, tray.WorldArea.Bottom));
        DoubleTap(below + new Vector2(0, 5));
        Assert.Equal(before, camera.Object.Position);
    }

    [Fact]
    public void A_double_click_on_a_thing_that_answers_clicks_leaves_the_view_where_it_is()
    {
        play.Paint();
        AssertStays("BasketBall/Ball/Sprite");
        play.Get<Preferences>().Set("HiddenGiftDoDoRewardable", false);
        play.Travel(WildlifeArea.Id.Fountain);
        AssertStays("HiddenGiftDoDo/Body");

        void AssertStays(string path)
        {
            // Two taps with no wait between them would be a double tap on open ground and bring
            // the view close; the size must stay as it was.
            play.Tap(path);
            play.Tap(path);
            play.Wait(seconds: 1);
            Assert.Equal(MainCamera.ZoomDefault, camera.Size, .02);
        }
    }

    [Fact]
    public void A_complete_ring_widens_the_world_and_a_narrow_window_keeps_within_it()
    {
        var park = play.Application.Get<MyArea>();
        // Seven of eight yards do not complete the ring, so the limit is still 28. The eighth
        // raises it to 50 and changes the decorations.
        for (var id = 1; id <= 7; id++)
            park.Contract((MyArea.Id)id);
        ZoomOut();
        Assert.Equal(28, camera.Size);
        Assert.Equal([true, false, false, false], Decorations());

        park.Contract(MyArea.Id.BuyableArea8);
        play.Wait(seconds: 1);
        Assert.Equal(MainCamera.ZoomDefault, camera.Size, .02);
        ZoomOut();
        Assert.Equal(50, camera.Size);
        Assert.Equal([false, true, true, false], Decorations());

        play.Stage.View.Resize(400, 960);
        play.Wait(seconds: .2);
        // The sight cut down to the boundary equals the sight itself only if it lies wholly
        // inside.
        Assert.Equal(Sight, Sight.Intersect(MyAreas.BoundaryOf(2)));
    }

    [Fact]
    public void A_flight_ends_at_the_usual_size()
    {
        // Starts from the farthest view, so that the flight has a size to bring back as well as a
        // place to reach.
        ZoomOut();
        play.Get<MainCamera>().GlideTo(default);
        play.Wait(seconds: 1.5);
        Assert.Equal(MainCamera.ZoomDefault, camera.Size, .02);
    }

    [Fact]
    public void A_wide_window_shows_the_first_yard_as_large_as_fits_between_its_panels()
    {
        using var wide = new ScenePlayer();
        wide.Stage.View.Resize(1600, 900);
        PlayScene.Open(wide.Application);
        wide.Wait(seconds: 1.5);
        var home = wide.Get<MainCamera>().Object.WorldPosition;
        // The yard's height is the pixel row of its near corner less that of its far one: a front
        // at 740 and a back at 100 give 640.
        Assert.InRange(HeightOfYard(), 580, 700);
        Assert.InRange(FrontOfYard(), 700, 780);

        wide.Tap("EditButton");
        wide.Wait(seconds: 1);
        // The editor moves the front of the yard up the window, and closing the editor must bring
        // the camera back to where it was.
        Assert.InRange(FrontOfYard(), 600, 660);
        wide.Tap("DoneButton");
        wide.Wait(seconds: 1);
        Assert.Equal(0, Vector2.Distance(home, wide.Get<MainCamera>().Object.WorldPosition), .01);

        float HeightOfYard() => FrontOfYard() - PixelOf(new(.5f)).Y;

        float FrontOfYard() => PixelOf(new(-.5f)).Y;

        // An offset of half a yard in both directions leads from the centre to a corner: .5 to the
        // far one, -.5 to the near one.
        Vector2 PixelOf(Vector2 corner) => Vector2.Transform(
            Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center + corner * Yard.Size), wide.Get<MainCamera>().Camera.ToWindow);
    }

    [Fact]
    public void The_usual_view_follows_the_shape_of_the_window_and_a_chosen_one_stays()
    {
        play.Stage.View.Resize(1280, 720);
        play.Wait(seconds: 1);
        Assert.Equal((10.7f, 10.7f), (camera.UsualSize, camera.Size));
        play.Stage.View.Resize(540, 960);
        play.Wait(seconds: 1);
        Assert.Equal(MainCamera.ZoomDefault, camera.Size);

        // A size chosen with the wheel ends the adaptation: the same resize that changed the size
        // above must now leave it alone.
        play.Stage.Input.Wheel(Middle, turns: 2);
        play.Wait(seconds: 1);
        var chosen = camera.Size;
        play.Stage.View.Resize(1280, 720);
        play.Wait(seconds: 1);
        Assert.Equal(chosen, camera.Size, .01f);
    }

    /// <summary>Half the height of what the window shows of the park.</summary>
    [Theory]
    [InlineData(540, 960, 13.4)]
    [InlineData(562, 1218, 13.4)]
    [InlineData(540, 1200, 13.55)]
    [InlineData(540, 1260, 13.84)]
    [InlineData(400, 1280, 13.84)]
    [InlineData(1600, 900, 10.7)]
    public void A_window_higher_than_a_long_phone_shows_little_more_of_the_park(int width, int height, float expected)
    {
        // The heights are about 1.78, 2.17, 2.22, 2.33, 3.2 and .56 times the widths. The view
        // begins to grow between 2.17 and 2.22 and is the same at 2.33 and 3.2, so it has an upper
        // limit.
        play.Stage.View.Resize(width, height);
        play.Wait(seconds: 1);
        Assert.Equal(expected, Sight.Height / 2, .01f);
    }

    [Fact]
    public void The_view_follows_the_shape_of_the_window_after_a_double_tap_near_and_back()
    {
        // Going near and back again must count as the usual view, not as a chosen one, or the
        // resize would not lead to 10.7.
        DoubleTap(Middle);
        DoubleTap(Middle);
        play.Stage.View.Resize(1280, 720);
        play.Wait(seconds: 1);
        Assert.Equal(10.7f, camera.Size);

        DoubleTap(new(640, 360));
        play.Stage.View.Resize(540, 960);
        play.Wait(seconds: 1);
        // While the view is near, a resize leaves it near. The usual size of the new shape applies
        // only after the double tap back.
        Assert.Equal(MainCamera.ZoomMin, camera.Size);
        DoubleTap(Middle);
        play.Stage.View.Resize(1280, 720);
        play.Wait(seconds: 1);
        Assert.Equal(10.7f, camera.Size);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(.6)]
    [InlineData(1.1)]
    public void A_window_that_widens_during_the_opening_ends_at_its_own_usual_view(double seconds)
    {
        using var wide = new ScenePlayer();
        PlayScene.Open(wide.Application);
        wide.Step();
        // All three delays fall into the opening, so the target size changes at its start, in its
        // middle and near its end.
        wide.Wait(seconds);
        wide.Stage.View.Resize(1280, 720);
        wide.Wait(seconds: 2.5);
        Assert.Equal(10.7f, wide.Get<MainCamera>().Size);
    }

    [Fact]
    public void What_is_selected_in_the_editor_is_dragged_without_the_park()
    {
        var stand = play.Get<IceCreamStand>();
        play.Paint();
        play.Tap("EditButton");
        stand.ForceSelect();
        var before = camera.Object.WorldPosition;
        var pixel = play.PixelOf(stand.GetTouchCollider());
        play.Drag(pixel, pixel + new Vector2(60, 60));
        Assert.Equal(before, camera.Object.WorldPosition);
        // A drag beside the stand still moves the park, which shows that only the drag on the
        // selected thing was kept from the camera.
        play.Drag(new(100, 300), new(200, 300));
        Assert.NotEqual(before, camera.Object.WorldPosition);
    }

    [Fact]
    public void Overlays_lock_the_gestures_and_closing_restores_them()
    {
        var (one, two) = (new Note(), new Note());
        play.Find("Dialogs").Add(new SceneObject("Notes") { Components = [one, two] });
        one.Show();
        two.Show();
        two.Hide();
        // One of two overlays is still open. The lock must hold until the last one closes, and a
        // transit published meanwhile must not release it either.
        Assert.False(MovesBy(Middle, new(200, 480)));
        play.Get<World.TransitSubject>().Publish(new());
        Assert.False(MovesBy(Middle, new(200, 480)));
        one.Hide();
        Assert.True(MovesBy(Middle, new(200, 480)));

        bool MovesBy(Vector2 from, Vector2 to)
        {
            var before = camera.Object.WorldPosition;
            play.Drag(from, to);
            return camera.Object.WorldPosition != before;
        }
    }

    public void Dispose() => play.Dispose();

    private void ZoomOut()
    {
        // Far more turns than needed, so that the view ends at whatever limit applies at the time.
        play.Stage.Input.Wheel(Middle, turns: -60);
        play.Wait(seconds: 1);
    }

    /// <summary>
    /// The flags come in the order of the paths: the border of the first ring, that of the second,
    /// then the props of the yards 9 and 25. Find also returns inactive objects, so a hidden
    /// decoration gives false.
    /// </summary>
    private IEnumerable<bool> Decorations() =>
        ((string[])["Park/Border1", "Park/Border2", "BuyableArea9/Container/Props", "BuyableArea25/Container/Props"])
        .Select(path => play.Find(path).Active);

    private void DoubleTap(Vector2 pixel)
    {
        // No time passes between the two taps, so they count as one double tap; the second
        // afterwards lets the zoom finish.
        play.TapAt(pixel);
        play.TapAt(pixel);
        play.Wait(seconds: 1);
    }

    /// <summary>
    /// Adds nothing to Overlay, so the lock seen in the test comes from the base class.
    /// </summary>
    private sealed class Note : Overlay;
}
