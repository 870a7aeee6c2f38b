/*
 * Checks small helpers for scene objects: selection, following, tweens, curved flights and
 * routines. Apart from the selection test, which needs no scene, each opens the game with one
 * component and plays up to moments just before and after something should happen. Several use a
 * Follower without a target merely to get hold of its scene object.
 */
using System.Numerics;
using Engine;
using R3;
using Vesk.Event;
using Vesk.Tween;
using Vesk.Util;

namespace Brambleway.Tests;

public sealed class SceneHelperTests : IDisposable
{
    private readonly FrameworkScene game = new();

    [Fact]
    public void The_selection_keeps_its_order_until_the_last_is_deselected()
    {
        var log = new List<string>();
        var select = new SelectSubject();
        var deselect = new DeselectSubject(select);
        // The count is read inside the handler, so the expected log also shows that Selected is
        // updated before the event goes out.
        select.Stream.Subscribe(chosen => log.Add($"+{chosen.Obj.Name}:{select.Selected.Count}"));
        deselect.Stream.Subscribe(left => log.Add($"-{left.Obj.Name}:{select.Selected.Count}"));

        var (mat, bench) = (new SceneObject("Mat"), new SceneObject("Bench"));
        var finger = new Finger(0, default, 0);
        select.Select(mat, finger);
        select.Select(bench, finger);
        deselect.Deselect(mat);
        deselect.Deselect(bench);

        Assert.Equal(["+Mat:1", "+Bench:2", "-Mat:1", "-Bench:0"], log);
    }

    [Fact]
    public void A_follower_keeps_beside_its_target_until_that_is_gone()
    {
        var follower = new Follower { Delta = new(1, 2) };
        game.Open(follower);
        var target = new SceneObject("Paw") { Position = new(10, 10) };
        game.Stage.Scenes[0].Root.Add(target);
        follower.Target = target;
        game.Play(.1);
        Assert.Equal(new Vector2(11, 12), follower.Object.WorldPosition);

        target.Destroy();
        // If the follower still used the destroyed target, it would move to (1, 2).
        target.Position = default;
        game.Play(.1);
        Assert.Equal(new Vector2(11, 12), follower.Object.WorldPosition);
    }

    [Fact]
    public void A_tween_given_as_data_waits_and_runs_while_the_game_is_paused()
    {
        var place = new Follower();
        game.Open(place);
        // Holds the game's clock, so only a tween in real time can go on.
        game.Stage.Clocks.Hold(this);
        place.Object.DOScale(new TweenVectorParameter(1, new(3)) { From = new(2), Delay = 1, Ease = Easing.Linear, IsInRealTime = true });

        // Still within the delay of one second, yet the scale is already From. At 1.5 seconds the
        // linear tween is halfway at 2.5, and at 2.1 it has ended at exactly 3.
        game.Play(.9);
        Assert.Equal(2, place.Object.Scale.X);
        game.Play(.6);
        Assert.Equal(2.5f, place.Object.Scale.X, tolerance: .02f);
        game.Play(.6);
        Assert.Equal(3, place.Object.Scale.X);
    }

    [Fact]
    public void A_flight_leaves_the_straight_way_on_the_side_of_its_handles()
    {
        var place = new Follower();
        game.Open(place);
        place.Object.DOBezierPath(new(10, 0), 90, 1, -90, 1, duration: 1).By(Easing.Linear);
        game.Play(.5);
        Assert.Equal(5, place.Object.Position.X, tolerance: .1f);
        // The middle of a cubic curve lies at three quarters of the depth of two equally deep
        // handles. -3.75 therefore means handles at y = -5, half of the distance of 10.
        Assert.Equal(-3.75f, place.Object.Position.Y, tolerance: .1f);
        game.Play(.6);
        Assert.Equal(new Vector2(10, 0), place.Object.Position);
    }

    [Fact]
    public void Only_the_last_routine_of_a_slot_runs_and_none_starts_while_disabled()
    {
        var blinker = new Blinker();
        game.Open(blinker);
        blinker.Blink();
        game.Play(.5);
        blinker.Blink();
        // 1.1 seconds after the first call its routine would have counted, so 0 proves that the
        // second call stopped it. The second one counts at 1.5 seconds.
        game.Play(.6);
        Assert.Equal(0, blinker.Count);
        game.Play(.5);
        Assert.Equal(1, blinker.Count);

        blinker.Object.Active = false;
        // The call on an inactive object must be ignored, not postponed or thrown at the caller.
        blinker.Blink();
        game.Play(2);
        Assert.Equal(1, blinker.Count);
    }

    public void Dispose() => game.Dispose();

    private sealed class Blinker : Component
    {
        private Routine? blinking;

        public int Count { get; private set; }

        /// <summary>
        /// The field is the slot: it is passed by reference so that a new routine can replace the
        /// one still running in it.
        /// </summary>
        public void Blink() => StartRoutine(ref blinking, CountOne());

        private IEnumerable<Wait> CountOne()
        {
            yield return Wait.RealSeconds(1);
            Count++;
        }
    }
}
