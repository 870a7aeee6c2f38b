using System.Numerics;
using Engine;
using Player;
using Vesk.Localize;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

/// <summary>A player who does everything else first must still be led to the end.</summary>
public sealed class StrayingTests : TutorialTest
{
    private readonly List<string> deeds = [];
    private Random random = null!;

    [Theory]
    [InlineData(Sequence.Welcome, 0)]
    [InlineData(Sequence.Welcome, 1)]
    [InlineData(Sequence.Welcome, 5)]
    [InlineData(Sequence.Welcome, 206)]
    [InlineData(Sequence.MoreContentDev1, 0)]
    [InlineData(Sequence.InstallMoreFurniture, 0)]
    [InlineData(Sequence.SnowingCandy, 0)]
    [InlineData(Sequence.BestFriendCoupon, 1)]
    [InlineData(Sequence.Furball, 0)]
    [InlineData(Sequence.Furball, 1)]
    public void Stray_input_at_every_step_leads_to_no_dead_end(Sequence sequence, int seed)
    {
        random = new(seed);
        Begin(sequence);
        var visited = new HashSet<Step>();
        try
        {
            Novice.FollowUntil(() =>
            {
                if (Tutorials.IsInSequenceProgress(sequence) && visited.Add(Novice.Current))
                    Stray();
                return Tutorials.IsDoneTutorialSequence(sequence);
            });
        }
        catch (TimeoutException failure)
        {
            Assert.Fail($"{failure.Message}\n{string.Join('\n', deeds.TakeLast(10))}");
        }
    }

    private void Stray()
    {
        Play.Step(random.Next(2) * 30);
        for (var i = 0; i < 8; i++)
        {
            var step = Novice.Current;
            deeds.Add($"{step}: {Deed()}");
            Play.Step(random.Next(3) * random.Next(20));
        }
    }

    private string Deed()
    {
        var (kind, pixel) = (random.Next(40), AnyTarget());
        var met = Play.Stage.Input.AreaAt(pixel)?.Object.Path;
        switch (kind)
        {
            case < 3:
                Play.Stage.Input.PressBack();
                return "back";
            case 3:
                Play.Stage.Tell(ApplicationEvent.Paused);
                Play.Calendar.Advance(TimeSpan.FromMinutes(3));
                Play.Stage.Tell(ApplicationEvent.Resumed);
                return "minimised";
            case 4:
                Play.Stage.View.Resize(random.Next(400, 1200), 960);
                Play.Application.Get<Language>().ChangeLanguage(random.Next(2) == 0 ? SystemLanguage.Spanish : SystemLanguage.Korean);
                return "resized";
            case < 13:
                Play.Drag(pixel, random.Next(2) == 0 ? AnyTarget() : AnyPixel(), seconds: random.NextDouble() * .5);
                return $"dragged {met}";
            default:
                for (var clicks = kind < 20 ? 2 : 1; clicks > 0; clicks--)
                    Play.TapAt(pixel);
                return $"clicked {met}";
        }
    }

    private Vector2 AnyPixel() => Play.Stage.View.Corner + Play.Stage.View.Size * new Vector2(random.NextSingle(), random.NextSingle());

    /// <summary>Each thing that can be clicked now is as likely as any other, whatever its size.</summary>
    private Vector2 AnyTarget()
    {
        var targets = Enumerable.Range(0, 250).Select(_ => AnyPixel()).DistinctBy(Play.Stage.Input.AreaAt).ToArray();
        return targets[random.Next(targets.Length)];
    }
}
