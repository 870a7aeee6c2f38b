/*
 * Plays the touch guide in a headless scene and checks its rhythm, its ring and its hold on a
 * target. Each test starts one kind of guide, lets play time pass in fixed waits or single steps,
 * then reads the guide's press state, opacity or world position. The guide sits in a layer of its
 * own under "Messages", in a game whose tutorials are done.
 */
using System.Numerics;
using Engine;
using Player;
using Vesk.Tutorial;

namespace Brambleway.Tests;

public sealed class TouchGuideTests : IDisposable
{
    private static readonly Vector2 Middle = new(0, 1000);

    private readonly ScenePlayer play = new();
    private readonly TwoFrameFingerRotateDesGoTouchGuide guide = new();

    public TouchGuideTests()
    {
        play.Begin(GameState.TutorialsDone);
        play.Find("Messages").Add(new Layers("Own") { Components = [guide] });
    }

    public void Dispose() => play.Dispose();

    [Fact]
    public void A_repeated_touch_pauses_before_every_cycle()
    {
        guide.PlayTouchGuide(GuidePlace.World(Middle), repeatInterval: .3f);
        // The waits add up to 1.15 s, so the samples fall at .35 and .75, then 1.5 and 1.9, then
        // 2.65 and 3.05. A pause that came before the first cycle only would put the later samples
        // out of phase.
        for (var cycle = 0; cycle < 3; cycle++)
        {
            play.Wait(seconds: .35);
            Assert.Equal((false, 0), (guide.IsPressing, guide.Circle.Opacity));
            play.Wait(seconds: .4);
            Assert.Equal((true, 1), (guide.IsPressing, guide.Circle.Opacity));
            play.Wait(seconds: .4);
        }
    }

    [Fact]
    public void The_ring_of_a_repeated_touch_never_jumps()
    {
        guide.PlayTouchGuide(GuidePlace.World(Middle), repeatInterval: .3f);
        for (var i = 0; i < 240; i++)
        {
            var before = guide.Circle.Opacity;
            play.Step();
            // A ring that snapped from 1 to 0 between two cycles would break the limit of .2 a
            // frame.
            Assert.InRange(guide.Circle.Opacity, before - .2f, before + .2f);
        }
    }

    [Fact]
    public void Touches_in_a_row_visit_their_points_in_time()
    {
        Vector2[] points = [.. Enumerable.Range(0, 5).Select(i => Middle + new Vector2(i / 2f, 0))];
        guide.KeyFrames = new() { InARowTouch = new(.1f, .15f) };
        guide.PlayTouchGuideInARow(points, repeatInterval: 0);
        // Samples come at .3, .75, 1.2, 1.65 and 2.1 s, one for each of X = 0, .5, 1, 1.5 and 2.
        play.Wait(seconds: .3);
        foreach (var point in points)
        {
            Assert.True(guide.IsPressing);
            Assert.Equal(point.X, guide.Circle.WorldPosition.X, 3);
            play.Wait(seconds: .45);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_guide_keeps_to_its_moving_target_until_it_is_stopped(bool beChild)
    {
        var target = new Element("Target");
        play.Find("Hud").Add(target);
        guide.PlayTouchAndHoldGuide(GuidePlace.On(target, beChild, fixPos: new(.5f, 0)));
        // The target moves after the guide has begun, so a position taken only at the start would
        // fail: X is 1 for the target plus .5 from fixPos.
        target.WorldPosition = Middle + Vector2.UnitX;
        play.Wait(seconds: 1.35);
        Assert.Equal(1.5f, guide.Circle.WorldPosition.X, 3);
        Assert.Equal(.9f, guide.Circle.Opacity, 2);

        guide.StopGuide();
        Assert.False(guide.IsShowing);
        Assert.Empty(target.Children);
    }
}
