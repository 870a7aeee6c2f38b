/*
 * Holds a remembered timer back until the welcome tutorial is done. The cold start and the first
 * frame both check for that, and the tutorial's own event starts the timer within a running
 * session.
 */
using Engine;
using Vesk.Scheduler;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>The restock timer. Until the first tutorial is done it does not tick, and each launch starts its period anew.</summary>
public sealed class RandomShopFurnitureTimer : MemorableTimer
{
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.DoneSubject tutorialDoneSubject = null!;

    public RandomShopFurnitureTimer(string id, int seconds)
        : base(id)
    {
        Time = seconds;
        // Starting on enable would get round the tutorial check in the methods below.
        StartOnEnable = false;
    }

    private bool IsWelcomeDone => tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome);

    protected override void Created()
    {
        base.Created();
        // The start methods may have passed long before the tutorial ends, so its event has to set
        // the timer going.
        Own(tutorialDoneSubject.Stream.Where(sequence => sequence == TutorialManager.Sequence.Welcome).Subscribe(_ => Restart()));
    }

    protected override void HandleColdStart()
    {
        if (IsWelcomeDone)
            base.HandleColdStart();
        else
            Reset();
    }

    protected override void FirstFrame()
    {
        if (IsWelcomeDone)
            base.FirstFrame();
    }
}
