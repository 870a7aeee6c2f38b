/*
 * Plays tweeners on simulated time and reads the tweened property back from their object. Most
 * tests put the tweener into a FrameworkScene and move its clock with game.Play; the drawer needs
 * a laid-out element and uses a ScenePlayer of its own. Expected values follow from the share of
 * the duration that has passed, with a tolerance where a tween is caught halfway.
 */
using System.Numerics;
using Engine;
using Player;
using Vesk.Tween;

namespace Brambleway.Tests;

public sealed class TweenerTests : IDisposable
{
    private readonly FrameworkScene game = new();

    [Fact]
    public void It_waits_runs_and_calls_back_while_the_game_is_paused()
    {
        var log = new List<string>();
        var tweener = new Tweener(Tweened.Scale(1, 3))
        {
            Duration = .5f,
            StartDelay = .2f,
            OnStart = () => log.Add("start"),
            OnStepComplete = () => log.Add("step"),
            OnEnd = () => log.Add("end"),
        };
        game.Open(tweener);
        // The tween has to run although the clocks are held. At .45 seconds, .25 of its .5 have
        // passed after the delay of .2, so a scale from 1 to 3 stands at 2. At .75 it is over.
        game.Stage.Clocks.Hold(this);
        tweener.Play();
        game.Play(.18);
        Assert.Empty(log);
        game.Play(.27);
        Assert.Equal(2, tweener.Object.Scale.X, .1f);
        game.Play(.3);
        Assert.Equal(["start", "step", "end"], log);
        Assert.Equal((3, false), (tweener.Object.Scale.X, tweener.IsPlaying));
    }

    /// <summary>
    /// The end given to Play replaces the 1 from the constructor. PlayReverse then puts X back to 0
    /// at once, before any time passes, while a scale stays at 5 until the clock moves.
    /// </summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 5)]
    public void A_play_may_name_a_new_end_and_reversing_resets_all_but_scales(bool movesX, float afterReverse)
    {
        var tweener = new ValueTweener<float>(movesX ? Tweened.X : Tweened.Scale, from: 0, to: 1) { Duration = .1f };
        game.Open(tweener);
        tweener.Play(to: 5);
        game.Play(.2);
        Assert.Equal(5, Value());
        tweener.PlayReverse();
        Assert.Equal(afterReverse, Value());

        float Value() => movesX ? tweener.Object.Position.X : tweener.Object.Scale.X;
    }

    [Fact]
    public void One_that_loops_ends_when_it_is_stopped_and_stays_where_it_is()
    {
        var (steps, ends) = (0, 0);
        var tweener = new Tweener(Tweened.Rotation(0, 90))
        {
            Duration = .2f,
            IsLoop = true,
            PlayOnEnable = true,
            OnStepComplete = () => steps++,
            OnEnd = () => ends++,
        };
        game.Open(tweener);
        // 1.1 seconds hold five full rounds of .2. Each counts as a step, but a loop reports its
        // end only when stopped.
        game.Play(1.1);
        Assert.Equal((5, 0), (steps, ends));
        tweener.Stop();
        var left = tweener.Object.Rotation;
        game.Play(.5);
        Assert.Equal(5, steps);
        Assert.Equal(1, ends);
        Assert.Equal(left, tweener.Object.Rotation);

        // Stopping leaves the rotation where it was; deactivating the object puts it back to the
        // start.
        tweener.Object.Active = false;
        Assert.Equal(0, tweener.Object.Rotation);
    }

    /// <summary>
    /// The curve begins at .5 and ends at .25, so a scale from 0 to 8 jumps to 4 and 2. X ignores
    /// the curve and takes the plain ends, 0 and 8.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 8)]
    [InlineData(false, 4, 2)]
    public void Only_scales_follow_the_curve_when_they_jump_to_an_end(bool movesX, float start, float end)
    {
        var tweener = new Tweener(movesX ? Tweened.X(0, 8) : Tweened.Scale(0, 8)) { AnimCurve = new(new Key(0, .5f), new Key(1, .25f)) };
        game.Open(tweener);
        tweener.ToEndFrame();
        Assert.Equal(end, Value());
        tweener.ResetToBegining();
        Assert.Equal(start, Value());

        float Value() => movesX ? tweener.Object.Position.X : tweener.Object.Scale.X;
    }

    /// <summary>
    /// After two and a half rounds the moved line has added up its shifts to 2.5, while the height
    /// begins each round anew and is at .5.
    /// </summary>
    [Theory]
    [InlineData(false, 2.5f)]
    [InlineData(true, .5f)]
    public void A_looping_line_drifts_on_unless_only_its_height_is_tweened(bool isHeight, float y)
    {
        var line = new Line([default, Vector2.One]);
        game.Open(line, new Tweener(isHeight ? Tweened.LinePointsY(1) : Tweened.LinePoints(Vector2.UnitY)) { IsLoop = true, PlayOnEnable = true });
        game.Play(2.5);
        Assert.Equal(y, line.Points[0].Y, .05f);
    }

    [Fact]
    public void Each_play_picks_another_random_rotation()
    {
        // The fixed seed makes the five draws the same in every run, so the test cannot fail by
        // chance.
        var tweener = new Tweener(Tweened.RandomRotation(new Random(1), (0, 0), (10, 50), (.1f, .3f)));
        game.Open(tweener);
        var ends = new HashSet<float>();
        for (var i = 0; i < 5; i++)
        {
            tweener.Play();
            // The wait is longer than .3, the upper bound of the last range, so each run is over
            // when its rotation is read.
            game.Play(.4);
            ends.Add(tweener.Object.Rotation);
        }
        Assert.Equal(5, ends.Count);
        Assert.All(ends, static end => Assert.InRange(end, 10, 50));
    }

    [Fact]
    public void A_drawer_goes_back_from_wherever_it_is()
    {
        using var play = new ScenePlayer();
        var tweener = new AnchoredXTweener(0, 100) { Duration = 1 };
        var drawer = new Element("Drawer") { AnchoredPosition = new(0, 40) };
        drawer.Add(tweener);
        play.Show(drawer);
        tweener.Play();
        play.Wait(seconds: .5);
        // The tween writes the whole position, so the drawer's Y of 40 becomes 0 as well.
        Assert.Equal((52, 0), (MathF.Round(drawer.AnchoredPosition.X), drawer.AnchoredPosition.Y));
        // The way back starts at 52, not at 100, and takes the full second again: half of it later
        // about half of 52 is left.
        tweener.PlayReverse();
        play.Wait(seconds: .5);
        Assert.Equal(25, drawer.AnchoredPosition.X, 1f);
        play.Wait(seconds: .6);
        Assert.Equal(0, drawer.AnchoredPosition.X);

        tweener.ResetToOrigin();
        tweener.Play();
        play.Wait(seconds: 1.1);
        Assert.Equal(100, drawer.AnchoredPosition.X);
    }

    [Fact]
    public void A_reactivated_object_restarts_its_tweeners()
    {
        var tweener = new Tweener(Tweened.Rotation(0, 90)) { Duration = 1, StartDelay = .5f };
        game.Open(tweener, new TweenResetter());
        // Nothing calls Play here. After the delay of .5 the other half second brings 45 of the 90
        // degrees.
        game.Play(1);
        Assert.Equal(45, tweener.Object.Rotation, 2f);
        tweener.Object.Active = false;
        game.Play(1);
        Assert.Equal(45, tweener.Object.Rotation, 2f);
        // While inactive, the object keeps its 45 degrees. Activating it starts everything over,
        // delay included, so it is at 0 after .4 seconds and at 90 after 1.6.
        tweener.Object.Active = true;
        game.Play(.4);
        Assert.Equal(0, tweener.Object.Rotation);
        game.Play(1.2);
        Assert.Equal(90, tweener.Object.Rotation);
    }

    public void Dispose() => game.Dispose();
}
