/*
 * Queues one pour let go above the band before play starts, then waits for a tutorial to begin and
 * calls Finish.
 */
using Player;
using Vesk.Tutorial;

namespace Tour;

/// <summary>The first tutorial of a new game.</summary>
public sealed class TutorialStops : SequenceStops
{
    protected override bool IsNewcomer => true;

    protected override void Visit()
    {
        Novice.Pours.Enqueue(LetGo.AboveTheBand);
        Play.Start();
        Play.WaitUntil(() => Novice.Current != TutorialManager.Tutorial.None, "the first tutorial");
        Finish();
    }
}
