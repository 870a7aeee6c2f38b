using Player;
using R3;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

public sealed class WelcomeTests : IDisposable
{
    private readonly ScenePlayer play = new() { IsNewcomer = true };

    public void Dispose() => play.Dispose();

    [Fact]
    public void Following_the_finger_leads_through_every_step()
    {
        var steps = new List<Step>();
        using var listening = play.Application.Get<TutorialManager.ChangeSubject>().Stream.Subscribe(steps.Add);
        var novice = new Novice(play);
        novice.Pours.Enqueue(LetGo.AboveTheBand);
        play.Start();

        novice.FollowUntil(Step.BossItsSnowing);

        Assert.Equal(Enum.GetValues<Step>().Where(step => step <= Step.DoneWelcome), steps.Distinct().Order().SkipLast(1));
    }
}
