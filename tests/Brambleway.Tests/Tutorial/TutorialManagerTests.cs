/*
 * Drives the tutorial manager directly, without a scene or a finger, and compares the steps it
 * announces on its stream with those it should have accepted.
 */
using Player;
using R3;
using Vesk.Tutorial;
using static Vesk.Tutorial.TutorialManager;

namespace Brambleway.Tests;

public sealed class TutorialManagerTests
{
    [Fact]
    public void A_tutorial_goes_step_by_step_and_is_remembered()
    {
        using var play = new ScenePlayer();
        var manager = play.Application.Get<TutorialManager>();
        var steps = new List<Tutorial>();
        play.Application.Get<ChangeSubject>().Stream.Subscribe(step => steps.Add(step));

        // Four of the calls below must change nothing: starting Welcome while another sequence
        // runs, SelectCone from outside that sequence, going back from its first step and going on
        // from its last. That leaves three steps, and None when the sequence is done.
        manager.StartTutorialSequence(Sequence.SnowingCandy);
        manager.StartTutorialSequence(Sequence.Welcome);
        manager.Step(Tutorial.SelectCone);
        manager.StepPrevious();
        manager.StepNext();
        manager.Step(Tutorial.DoneSnowingCandy);
        manager.StepNext();
        Assert.True(manager.IsInSequenceProgress(Sequence.SnowingCandy));
        Assert.True(manager.IsCurrentLast());
        manager.DoneTutorialSequence(Sequence.SnowingCandy);

        Assert.Equal([Tutorial.BossItsSnowing, Tutorial.GetCandy, Tutorial.DoneSnowingCandy, Tutorial.None], steps);
        Assert.True(manager.IsDoneTutorialSequence(Sequence.SnowingCandy));
        Assert.False(manager.IsDoneTutorialSequence(Sequence.Welcome));
    }
}
