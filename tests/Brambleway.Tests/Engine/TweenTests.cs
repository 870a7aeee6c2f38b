/*
 * Moves a ball by tweens on a stage whose frames the tests run themselves, and compares its
 * position, rotation or scale at chosen times. Wait turns seconds into frames, and Places takes a
 * reading each quarter of a second. Callbacks write into the list told, which shows both that they
 * ran and in which order.
 */
using System.Numerics;
using Engine;
using Microsoft.Extensions.Time.Testing;
using Player;

namespace Brambleway.Tests;

public sealed class TweenTests : IDisposable
{
    private readonly Stage stage;
    private readonly SceneObject ball = new("Ball");
    private readonly List<string> told = [];

    public TweenTests()
    {
        var container = new Container();
        stage = new Stage(container, new MemoryWindow(), new FakeTimeProvider());
        stage.Show(container, new SceneObject("Scene") { Children = [ball] });
    }

    /// <summary>Places from the left at quarters of a second.</summary>
    public static TheoryData<string, Func<SceneObject, Tween>, string> Ways => new()
    {
        { "fast at first", ball => ball.MoveXTo(100, 1), "0 44 75 94 100 100" },
        { "by a curve that comes back", ball => ball.MoveXTo(100, 1).By(new Curve(new(0, 0), new(.5f, 2), new(1, 0))), "0 100 200 100 0 0" },
        { "delayed", ball => ball.MoveXTo(100, .5f).After(.5f).By(Easing.Linear), "0 0 0 50 100 100" },
        { "twice as fast", ball => Faster(ball.MoveXTo(100, 1).By(Easing.Linear)), "0 50 100 100 100 100" },
        { "again and again", ball => ball.MoveXTo(100, .5f).By(Easing.Linear).Loop(2), "0 50 0 50 100 100" },
        { "back and forth", ball => ball.MoveXTo(100, .5f).By(Easing.Linear).Loop(2, swings: true), "0 50 100 50 0 0" },
        { "pushed", ball => ball.PunchPosition(new(100, 0), 1), "0 100 0 -33 0 0" },
        { "hopping", ball => ball.JumpTo(new(100, 0), 30, 2, 1), "0 25 50 75 100 100" },
    };

    /// <summary>
    /// The default easing gives 1 - (1 - t)², so a quarter of the way in time is 43.75 of 100,
    /// printed as 44. A plain loop is back at its start at .5 seconds and reaches 100 only when its
    /// last round ends. Six readings cover 0 to 1.25 seconds, so the last ones also show that the
    /// ball stays where it ended.
    /// </summary>
    [Theory]
    [MemberData(nameof(Ways))]
    public void Tweens_follow_their_easing_and_end_on_their_target(string name, Func<SceneObject, Tween> move, string expected)
    {
        move(ball);
        Assert.Equal((name, expected), (name, string.Join(' ', Places(6))));
    }

    [Fact]
    public void TurnTo_takes_the_shorter_way_and_RotateTo_the_full_angle()
    {
        ball.Rotation = 350;
        ball.TurnTo(10, 1).By(Easing.Linear);
        Wait(.5);
        // From 350 the shorter way to 10 leads up by 20 degrees through 360; at its end the angle
        // is set to 10, not 370.
        Assert.Equal(360, ball.Rotation, tolerance: .1f);
        Wait(.5);
        Assert.Equal(10, ball.Rotation);
        ball.RotateTo(730, 1).By(Easing.Linear);
        Wait(.5);
        // Half of the 720 degrees from 10 to 730.
        Assert.Equal(370, ball.Rotation, tolerance: .1f);
    }

    [Fact]
    public void A_stopped_or_replaced_tween_keeps_its_value_and_runs_no_callback()
    {
        ball.MoveXTo(100, 1).By(Easing.Linear).OnStart(() => told.Add("start")).OnEnd(() => told.Add("end"));
        Wait(.5);
        ball.StopTweens();
        Wait(1);
        Assert.Equal(50, ball.Position.X, tolerance: .01f);

        ball.MoveXTo(100, 1).OnEnd(() => told.Add("replaced"));
        // Takes the x axis over from the tween before, whose callback must then never run.
        ball.MoveXTo(0, .5f).OnEnd(() => told.Add("home"));
        Wait(1);
        Assert.Equal(["start", "home"], told);
        Assert.Equal(0, ball.Position.X);
    }

    [Fact]
    public void Quick_taps_do_not_make_a_button_grow()
    {
        for (var i = 0; i < 5; i++)
        {
            // Each punch starts while the one before is still running. If it took the scale of
            // that moment as its resting value, the ball would end larger than it began.
            ball.Punch(.2f, .4f);
            Wait(.1);
        }
        Wait(1);
        Assert.Equal(Vector2.One, ball.Scale);
    }

    [Fact]
    public void A_tween_of_the_whole_value_replaces_that_of_one_axis()
    {
        ball.MoveXTo(100, 1);
        // Were the longer tween of x still alive, it would carry the ball on to 100.
        ball.MoveTo(new(20, 20), .25f);
        Wait(2);
        Assert.Equal(new Vector2(20, 20), ball.Position);
    }

    [Fact]
    public void Only_real_time_tweens_run_while_the_game_is_paused()
    {
        // Holds the game clock, with the test itself as the holder, so the tween of x stays at its
        // start.
        stage.Clocks.Hold(this);
        ball.MoveXTo(100, .5f);
        ball.MoveYTo(100, .5f).InRealTime();
        Wait(1);
        Assert.Equal(new Vector2(0, 100), ball.Position);
    }

    [Fact]
    public void A_looping_sequence_replays_each_part()
    {
        var sequence = stage.Tweens.Sequence(ball);
        sequence
            .Pause(.25f)
            .Append(ball.MoveXTo(100, .25f))
            .Join(ball.MoveYTo(8, .25f))
            .Append(ball.MoveXTo(0, .25f))
            .CallAt(.5f, () => told.Add("there"))
            .Call(() => told.Add("back"))
            .Loop(2);
        // A round takes .75 seconds: a pause, the way out and the way back. The second begins at
        // the fourth reading, and both are over after 1.5 of the 2 seconds.
        Assert.Equal("0 0 100 0 0 100 0 0", string.Join(' ', Places(8)));
        Assert.Equal(["there", "back", "there", "back"], told);
        Assert.False(sequence.IsPlaying);
    }

    [Fact]
    public void A_part_of_a_sequence_starts_from_the_current_value()
    {
        stage.Tweens.Sequence(ball).Pause(.5f).Append(ball.MoveXTo(100, .5f).By(Easing.Linear));
        Wait(.25);
        // Set during the pause. The part reads its start only when its turn comes, so at .75
        // seconds it is halfway from 50 to 100.
        ball.Position = new(50, 0);
        Wait(.5);
        Assert.Equal(75, ball.Position.X, tolerance: .01f);
        // Replaces the part that the sequence is still playing, which would otherwise pull the
        // ball back to 100.
        ball.MoveXTo(0, .25f);
        Wait(.5);
        Assert.Equal(0, ball.Position.X);
    }

    [Fact]
    public void A_tween_keeps_its_pace_for_hours()
    {
        ball.RotateTo(60, 1).By(Easing.Linear).Loop();
        // Ten hours are a whole number of rounds, so the quarter second after them crosses no
        // restart and must add 15 degrees. A clock that loses precision as it grows would miss
        // that.
        Wait(10 * 60 * 60);
        var rotation = ball.Rotation;
        Wait(.25);
        Assert.Equal(15, ball.Rotation - rotation, tolerance: .01f);
    }

    public void Dispose() => stage.Dispose();

    private static Tween Faster(Tween tween)
    {
        tween.Speed = 2;
        return tween;
    }

    private IEnumerable<string> Places(int count)
    {
        for (var i = 0; i < count; i++)
        {
            // The third section of the format prints values that round to zero as 0 rather than
            // -0. The reading comes before the wait, so the first is at time 0.
            yield return $"{ball.Position.X:0;-0;0}";
            Wait(.25);
        }
    }

    private void Wait(double seconds)
    {
        // Rounding keeps an inexact product such as .1 * 60 from costing or adding a frame.
        for (var i = Math.Round(seconds * Clocks.FramesPerSecond); i > 0; i--)
            stage.Frame();
    }
}
