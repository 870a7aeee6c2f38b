using Brambleway;
using Player;
using Vesk.Tutorial;
using Vesk.UI;

namespace Tour;

/// <summary>Photographs every step of a tutorial with its finger, every gift, and every speech in five languages.</summary>
public abstract class SequenceStops : Stops
{
    private readonly HashSet<string> taken = [];
    private int texts;

    public override string Name => "tutorial";

    protected Novice Novice => field ??= new(Play) { SeesFinger = SeeFinger, Reads = Read };

    private string Step => $"{(int)Novice.Current:00}-{Novice.Current}";

    protected void Finish() => Novice.FollowUntil(() =>
    {
        if (Play.Get<GetItemNotifier>().IsShowing && taken.Add(Step))
        {
            Play.Wait(seconds: .5);
            Photograph(Step);
        }
        return Novice.Current == TutorialManager.Tutorial.None;
    });

    protected void Follow(TutorialManager.Sequence sequence, int level)
    {
        GameStates.SetLevel(Play.Application, level);
        Novice.CloseEverything();
        Play.Application.Get<TutorialManager>().StartTutorialSequence(sequence);
        Finish();
    }

    /// <summary>Waits until the praise and the toasts of the step before have gone, and then for the next touch.</summary>
    private void SeeFinger()
    {
        if (!taken.Add(Step))
            return;
        Play.Wait(seconds: 3);
        Play.Paint();
        Play.WaitUntil(() => !Novice.Guide.IsPressing, "the release");
        Play.WaitUntil(() => Novice.Guide is { IsPressing: true, Circle.Opacity: > .9f }, "the next touch");
        Photograph(Step);
    }

    private void Read()
    {
        var isFirst = taken.Add($"speech-{Step}");
        texts = isFirst ? 1 : texts + 1;
        Play.Wait(seconds: isFirst ? 4 : .4);
        InEveryLanguage($"speech-{Step}-{texts}", pause: .05);
        Speak(SystemLanguage.English);
    }
}
