/*
 * Checks paging by swipe, wheel and call, together with the dots, handle and snapping objects that
 * go with it. The constructor builds a strip of four cards and its dots, shows both and then
 * records each start of a snap as "to" and each end as "at", so the log gives the order of events.
 * Later tests build their own objects and only use the shared player. A snap starts at once but
 * needs time to end, which is why most checks follow a wait of .4 s.
 */
using System.Numerics;
using Engine;
using Player;
using R3;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class ScrollViewTests : IDisposable
{
    /// <summary>
    /// Two window pixels 300 apart at the same height; a drag from Right to Left leads to the next
    /// card.
    /// </summary>
    private static readonly Vector2 Left = new(120, 480);
    private static readonly Vector2 Right = new(420, 480);

    private readonly ScenePlayer play = new();
    private readonly UIXScrollView view = new();
    private readonly List<string> log = [];
    private readonly Row dots;

    public ScrollViewTests()
    {
        var strip = UIXScrollView.Build("Strip", view, gap: 40, Card("A"), Card("B"), Card("C"), Card("D"));
        dots = UIXScrollVewNavigator.Build(view);
        play.Show(strip, dots);
        play.Step();
        // Subscribed after the first step, so the log begins empty and holds only what a test sets
        // off.
        view.SnapStartAsObservable.Subscribe(target => log.Add($"to {target.Name}"));
        view.SnapCompleteAsObservable.Subscribe(target => log.Add($"at {target.Name}"));
    }

    [Fact]
    public void A_swipe_leads_to_the_neighbour_and_past_the_last_one_to_the_first()
    {
        // Four swipes from A reach B, C and D and then wrap round to A; the one in the other
        // direction wraps from A back to D.
        for (var i = 0; i < 4; i++)
        {
            play.Drag(Right, Left, seconds: .1);
            play.Wait(seconds: .4);
        }
        play.Drag(Left, Right, seconds: .1);
        play.Wait(seconds: .4);
        Assert.Equal(["to B", "at B", "to C", "at C", "to D", "at D", "to A", "at A", "to D", "at D"], log);
        Assert.Equal("D", view.Focus?.Name);
    }

    [Fact]
    public void A_short_swipe_snaps_back_a_lock_ends_the_drag_at_the_nearest_thing_and_a_finger_stops_the_glide()
    {
        // 30 pixels are too few to turn a page. The snap back is announced when the finger lifts,
        // but its end is only logged after the wait.
        play.Drag(Right, Right - new Vector2(30, 0), seconds: .1);
        Assert.Equal(["to A"], log);
        play.Wait(seconds: .4);

        play.Stage.Input.Press(Right);
        play.Stage.Input.Move(Left);
        play.Step();
        // The lock is set with the finger still down and the strip already 300 pixels along, so it
        // snaps to B. The later release must not add a second "to B".
        view.IsLock = true;
        play.Stage.Input.Release();
        view.IsLock = false;
        play.Wait(seconds: .4);
        Assert.Equal(["to A", "at A", "to B", "at B"], log);

        view.SnapToNearest();
        play.Step(4);
        // Four steps after the snap begins, a mere press must end it, without any movement or
        // release.
        play.Stage.Input.Press(Left);
        Assert.False(view.IsSnaping());
    }

    [Fact]
    public void The_wheel_turns_the_pages_and_the_dots_follow()
    {
        play.Stage.Input.Wheel(Left, turns: -1);
        Assert.Equal(["to B"], log);
        play.Wait(seconds: .4);
        view.SnapToRightElement();
        // Called again before the first snap has ended, it must count from that snap's target: B
        // to C, then C to D.
        view.SnapToRightElement();
        play.Wait(seconds: .4);
        Assert.Equal("D", view.Focus?.Name);
        Assert.Equal(3, Filled());
        view.ResetToBeginning();
        // No step lies between the reset and this check, so the dots must change together with the
        // strip.
        Assert.Equal(0, Filled());
        view.AddElement(Card("E"));
        Assert.Equal(5, dots.Children.Count(static dot => dot.Active));
        view.ClearElement();
        Assert.DoesNotContain(dots.Children, static dot => dot.Active);
        Assert.Null(view.Focus);

        // Position of the dot in focus, counted from 0, or -1 if none is.
        int Filled() => dots.Children.ToList().FindIndex(static dot => ((UIXScrollVewNavigatorDot)dot).IsInFocus);
    }

    [Fact]
    public void Stations_follow_a_finger_that_is_not_on_the_interface()
    {
        // The strip's cards would otherwise lie under the finger, and this test needs a swipe that
        // meets no interface.
        play.Stage.Close(dots.Scene!);
        PlayScene.Open(play.Application);
        play.Wait(seconds: 3);
        var stations = new FullScreenXScrollView();
        play.Find("Stations").Add(new SceneObject("Counter")
        {
            Components = [stations],
            Children =
            [
                new SceneObject("Container")
                {
                    Children = [new("Cones"), new("Machine") { Position = new(6, 0) }, new("Guest") { Position = new(12, 0) }],
                },
            ],
        });
        play.Drag(Right, Left, seconds: .1);
        play.Wait(seconds: .4);
        Assert.Equal("Machine", stations.Focus?.Name);
        // The container moves, not its children: to bring the machine from x = 6 to the middle it
        // has to stand at -6.
        Assert.Equal(-6, play.Find("Counter/Container").Position.X);
    }

    [Fact]
    public void The_handle_of_a_scroll_bar_shows_only_while_it_is_dragged()
    {
        var handle = new Element("Handle");
        play.Show(new Layers("Bar")
        {
            Components = [new HitArea(), new ScrollBarHandleFader(handle, new(.1f, 1), new(.1f, 0))],
            Children = [handle],
        });
        var before = handle.Opacity;
        play.Stage.Input.Press(Left);
        play.Stage.Input.Move(Right);
        play.Wait(seconds: .2);
        var during = handle.Opacity;
        play.Stage.Input.Release();
        play.Wait(seconds: .2);
        // Invisible before the drag, fully visible during it and invisible again after the
        // release; .2 s is enough for either fade.
        Assert.Equal((0, 1, 0), (before, during, handle.Opacity));
    }

    [Fact]
    public void A_thing_glides_to_the_nearest_place_when_the_finger_is_lifted()
    {
        PlayScene.Open(play.Application);
        var near = new SceneObject("Near") { Position = new(2, 1) };
        var far = new SceneObject("Far") { Position = new(-4, 0) };
        // The farther place is handed over first, so simply taking the first one would fail.
        var snap = new FingerUpToSnap(far, near);
        var sign = new SceneObject("Sign") { Components = [snap] };
        play.Find("Park").Add(new SceneObject("Places") { Children = [near, far, sign] });
        snap.IsLock = true;
        play.TapAt(Left);
        play.Wait(seconds: .4);
        // Under the lock a lifted finger must move nothing.
        Assert.Equal(Vector2.Zero, sign.Position);
        snap.IsLock = false;
        play.TapAt(Left);
        play.Wait(seconds: .4);
        // From x = 0 the near place is 2 away and the far one 4. Only x is taken over: the sign
        // keeps y = 0 although the place has y = 1.
        Assert.Equal(new Vector2(2, 0), sign.Position);
    }

    [Fact]
    public void A_reset_moves_the_strip_and_its_dots_without_a_snap()
    {
        play.Drag(Right, Left, seconds: .1);
        play.Wait(seconds: .4);
        view.ResetToBeginning();
        // The log still ends with the swipe, so a reset reports neither start nor end of a snap.
        Assert.Equal(["to B", "at B"], log);
        Assert.Equal(("A", true), (view.Focus?.Name, ((UIXScrollVewNavigatorDot)dots.Children[0]).IsInFocus));
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// With the gap of 40, neighbouring cards stand 840 units apart.
    /// </summary>
    private static Element Card(string name) => new(name) { Width = 800, Height = 600 };
}
