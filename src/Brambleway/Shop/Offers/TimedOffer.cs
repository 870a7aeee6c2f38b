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
    private readonly Space middle = new() { Grow = 1 };
    private FactTag restockLine = null!;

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

    /// <summary>The countdown and the refresh button: on a strip, or in landscape on a sign.</summary>
    protected Layers BuildRestockBar() => new("Restock")
    {
        Tall = false,
        Children =
        [
            new Well { Wide = true, Tall = true, Components = [new ShownIn(landscape: false)] },
            restockLine = new FactTag("Row", timeLeft, middle, new RefreshButton(refreshPayment, OnWatchAdsComplete).Button)
            {
                Inset = Gaps.S,
                Pad = 0,
                IsPlain = true,
                Active = true,
            },
        ],
    };

    /// <summary>In landscape, the bar becomes a sign on the right.</summary>
    protected void FitRestockSign()
    {
        var isSign = Stage.View.IsLandscape;
        restockLine.IsPlain = !isSign;
        restockLine.Pivot = new(isSign ? 1 : .5f, .5f);
        restockLine.AnchoredPosition = new(isSign ? -Gaps.L : 0, 0);
        restockLine.Inset = isSign ? 0 : Gaps.S;
        restockLine.Wide = !isSign;
        restockLine.Pad = isSign ? new Insets(Gaps.M, Gaps.S) : 0;
        restockLine.Gap = isSign ? Gaps.M : 0;
        middle.Active = !isSign;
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
