/*
 * Checks how an Animator moves a child of its object over time, calls back at set moments and
 * reacts to being switched off. The constructor shows a box with a lid in a scene, and each test
 * lets time pass with Wait and reads the result from Height and the list of calls. The clips last
 * one second and rise evenly, so a height can be worked out from the time.
 */
using Engine;
using Player;
using SkiaSharp;
using Vesk.Animation;

namespace Brambleway.Tests;

public sealed class AnimatorTests : IDisposable
{
    private readonly List<string> calls = [];
    private readonly ScenePlayer play = new();
    private readonly Animator animator;
    private readonly SceneObject box;

    public AnimatorTests()
    {
        // The first state given is the one that plays by itself; the other has to be asked for by
        // name.
        animator = new Animator(("anim_idle", new Animation(1) { Loops = true, Tracks = [Rise(10)] }), ("anim_open", Opening()));
        box = new SceneObject("Box") { Components = [animator], Children = [new("Lid")] };
        play.Stage.Show(new Container(play.Application), new SceneObject("Scene") { Children = [box] });
    }

    private float Height => box.Find("Lid").Position.Y;

    /// <summary>
    /// After .5 seconds the lid is halfway to 10. After 1.5 the second round is halfway too,
    /// whereas a clip that did not loop would have stopped at 10.
    /// </summary>
    [Fact]
    public void The_first_state_plays_automatically_and_loops()
    {
        play.Wait(seconds: .5);
        Assert.Equal(5, Height, tolerance: .01f);
        play.Wait(seconds: 1);
        Assert.Equal(5, Height, tolerance: .01f);
    }

    [Fact]
    public void A_state_is_played_from_its_start_to_its_end_with_its_calls()
    {
        animator.Play("anim_open");
        play.Wait(seconds: .4);
        Assert.Equal(["started"], calls);
        play.Wait(seconds: 2);
        Assert.Equal(["started", "landed on Box"], calls);
        // The clip does not loop, so the lid stays at its last height and the call at .5 is not
        // repeated.
        Assert.Equal((100, false), (Height, animator.IsPlaying));
    }

    [Fact]
    public void Switching_off_freezes_it_and_reactivation_restarts_it()
    {
        animator.Play("anim_open");
        play.Wait(seconds: .5);
        animator.On = false;
        play.Wait(seconds: 1);
        Assert.Equal(50, Height, tolerance: .01f);
        animator.On = true;
        play.Wait(seconds: .25);
        // Goes on from where it was frozen: .5 and .25 seconds make 75. Only the object's
        // deactivation below leads back to the first state at height 0.
        Assert.Equal(75, Height, tolerance: .01f);
        box.Active = false;
        box.Active = true;
        Assert.Equal(("anim_idle", 0), (animator.State, Height));
    }

    [Fact]
    public void A_single_state_takes_another_clip()
    {
        animator.Replace("anim_open", new Animation(1) { Tracks = [Rise(-20)] });
        animator.Play("anim_open");
        play.Wait(seconds: 1);
        Assert.Equal(-20, Height);
    }

    [Fact]
    public void An_unpainted_frame_shows_the_previous_one()
    {
        var spriteCache = play.Stage.SpriteCache;
        var (shown, next) = (Painted.Square(spriteCache, SKColors.Red, 1), Painted.Square(spriteCache, SKColors.Blue, 1));
        // Until the sprite cache has finished painting, After hands back the earlier sprite in
        // place of the unpainted one.
        Assert.Same(shown, next.After(shown));
        spriteCache.Finish();
        Assert.Same(next, next.After(shown));
    }

    [Fact]
    public void A_player_pauses_and_restarts_and_its_clip_calls_the_object()
    {
        animator.Replace("anim_open", new Animation(1) { Tracks = [Rise(100)], Calls = [AnimationEventForwarder.At(.6f)] });
        var player = new AnimatorPlayer("anim_open");
        box.Add(new AnimationEventForwarder(() => calls.Add("rang")));
        box.Add(player);
        play.Wait(seconds: .5);
        player.Pause();
        play.Wait(seconds: 1);
        // The player has started the clip without a call to Play. The pause comes at .5, before
        // the call at .6, so nothing has rung yet.
        Assert.Equal(50, Height, tolerance: .01f);
        Assert.Empty(calls);
        player.Play();
        play.Wait(seconds: .75);
        // Play starts again from 0: .75 seconds give 75, while going on from the pause would have
        // ended at 100.
        Assert.Equal(75, Height, tolerance: .01f);
        Assert.Equal(["rang"], calls);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Finds the lid by its name below the animated object and moves it from 0 to the given height
    /// within one second.
    /// </summary>
    private static Track Rise(float height) => Track.Y("Lid", Curve.Through((0, 0), (1, height)));

    private Animation Opening() => new(1)
    {
        Tracks = [Rise(100)],
        Calls = [(0, _ => calls.Add("started")), (.5f, box => calls.Add($"landed on {box.Name}"))],
    };
}
