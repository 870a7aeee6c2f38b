using Engine;
using Vesk.Persistence;
using Vesk.Scheduler;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>
/// Offers that are replaced when a timer runs out, or at once for a video; neither before the first tutorial is done. It
/// stands on an element above its slots.
/// </summary>
public abstract class TimedOffer(MemorableTimer timer, string firstAwakeKey, Payment refreshPayment) : Component
{
    private readonly TimeLeft timeLeft = new();
    private Row restockLine = null!;
    private Button refresh = null!;

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly Random random = null!;

    protected int Level => level.Value;

    private bool IsWelcomeDone => tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome);

    public abstract void RefillContents();

    public void OnWatchAdsComplete()
    {
        if (!IsWelcomeDone)
            return;
        RefillContents();
        timer.ResetAndStart();
    }

    /// <summary>Makes the rotations and loads them.</summary>
    protected abstract void Load(bool isFirstRun);

    protected OfferRotation<TId> LoadRotation<TId>(string kind, IReadOnlyList<SlotRow<TId>> slots, bool isFirstRun)
        where TId : struct, Enum
    {
        var rotation = new OfferRotation<TId>(kind, slots, preferences, random);
        rotation.Load(isFirstRun);
        return rotation;
    }

    /// <summary>The countdown and the refresh button: on a strip, or in landscape as a heading for what they change.</summary>
    protected Layers BuildRestockBar() => new("Restock")
    {
        Tall = false,
        Children =
        [
            new Well { Wide = true, Tall = true, Components = [new ShownIn(landscape: false)] },
            restockLine = new Row
            {
                Inset = Gaps.S,
                Children =
                [
                    timeLeft,
                    new Space { Grow = 1 },
                    refresh = new RefreshButton(refreshPayment, OnWatchAdsComplete).Button,
                ],
            },
        ],
    };

    /// <summary>In landscape, the countdown and the refresh button share the lines of these headings, which saves the strip's height.</summary>
    protected void FitRestockTo(Row headingOfTime, Row headingOfButton)
    {
        var isLandscape = Stage.View.IsLandscape;
        timeLeft.MoveTo(isLandscape ? headingOfTime : restockLine);
        refresh.MoveTo(isLandscape ? headingOfButton : restockLine);
        if (!isLandscape)
            timeLeft.SiblingIndex = 0;
        restockLine.Parent!.Active = !isLandscape;
    }

    protected override void Created()
    {
        Load(preferences.Get(firstAwakeKey, true));
        preferences.Set(firstAwakeKey, false);
        timeLeft.Show((int)timer.Time);
        Own(timer.OnChangeTotalSeconds.Subscribe(timeLeft.Show));
        Own(timer.OnComplete.Where(_ => IsWelcomeDone).Subscribe(_ => RefillContents()));
        Object.KeepRunningWhileClosed(timer);
    }
}
