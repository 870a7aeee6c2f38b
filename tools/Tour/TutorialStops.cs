using Brambleway;
using Player;
using Vesk.Tutorial;
using Vesk.UI;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;

namespace Tour;

/// <summary>Every step of the six tutorials with its finger, every gift, and every speech in five languages.</summary>
public sealed class TutorialStops : Stops
{
    private readonly HashSet<string> taken = [];
    private Novice novice = null!;
    private int texts;

    protected override bool IsNewcomer => true;

    private string Step => $"{(int)novice.Current:00}-{novice.Current}";

    protected override void Visit()
    {
        novice = new(Play) { SeesFinger = () => Once(Step), Reads = Read };
        novice.Pours.Enqueue(LetGo.AboveTheBand);
        Play.Start();
        Play.WaitUntil(() => novice.Current != TutorialManager.Tutorial.None, "the first tutorial");
        Finish();
        Play.Wait(seconds: .5);
        Finish();
        GameStates.SetLevel(Play.Application, 3);
        foreach (var sequence in new[] { Sequence.InstallMoreFurniture, Sequence.BestFriendCoupon, Sequence.Furball, Sequence.MoreContentDev1 })
        {
            novice.CloseEverything();
            Play.Application.Get<TutorialManager>().StartTutorialSequence(sequence);
            Finish();
        }
    }

    private void Finish() => novice.FollowUntil(() =>
    {
        if (Play.Get<GetItemNotifier>().IsShowing && !taken.Contains(Step))
        {
            Play.Wait(seconds: .5);
            Once(Step);
        }
        return novice.Current == TutorialManager.Tutorial.None;
    });

    private void Once(string name)
    {
        if (taken.Add(name))
            Photograph(name);
    }

    private void Read()
    {
        InEveryLanguage($"speech-{Step}-{++texts:00}", pause: .05);
        Speak(SystemLanguage.English);
    }
}
