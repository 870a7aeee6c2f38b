using Engine;
using Vesk.Analysis;
using Vesk.Persistence;
using Vesk.Scheduler;
using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway;

/// <summary>An area outside the park. Once owned, it draws which of its untamed animals visit, and remembers them.</summary>
public sealed partial class WildlifeAreaGameObject(WildlifeAreaCatalog.Row row,
    IReadOnlyList<WildlifeAreaGameObject.Gen> gens) : Component
{
    private const int ReturnDelayFrames = 5;
    private const float PromoteLockSeconds = 60;

    [Inject] private readonly LevelContentsUnlockPopUp levelContentsUnlockPopUp = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly WildlifeAreaList list = null!;
    [Inject] private readonly WildlifeArea.Persistence wildlifeAreaPersistence = null!;
    [Inject] private readonly WildlifeAreaScriptableDictionary wildlifeAreaDic = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly IGuest.PromoteSubject promoteSubject = null!;
    [Inject] private readonly IGuest.HookSubject hookSubject = null!;

    private readonly string lastGenTimeStampPrefKey = $"{row.Id}lastGenTimeStamp";

    /// <summary>Null in a nomad area.</summary>
    private MemorableTimer? genTimer;

    private LevelNoticeSign? levelNoticeSign;
    private Routine? preventPromoteCancel;
    private Routine? tryToRefreshGen;
    private Routine? deferredGen;
    private bool isGenDeferred;
    private bool promoteLock;

    public WildlifeArea.Id Id => row.Id;

    public bool IsNomad => WildlifeArea.IsNomad(Id);

    public IReadOnlyList<Gen> Gens => gens;

    private IEnumerable<Wildlife> Showing => gens.Select(gen => gen.Zone.Wildlife).Where(wildlife => wildlife.IsShowing());

    public void OnStart()
    {
        levelNoticeSign?.Object.Active = !IsUnlock();
        if (!IsUnlock())
        {
            foreach (var gen in gens)
                gen.Zone.Hide();
            return;
        }
        if (IsFirstGen())
            GenWildlife(isFirstGen: true);
        else
            GenFromSave();
        genTimer?.Restart();
        StartTryToRefreshGen();
    }

    /// <summary>Takes the level sign away if the player's level has just opened this area.</summary>
    public void OnLevelContentsUnlockPopUpHide() => levelNoticeSign?.LeaveIfJustUnlocked();

    public bool IsUnlock() => wildlifeAreaPersistence.IsOwn(Id);

    public bool IsFirstGen() =>
        !tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome) || preferences.FindStamp(lastGenTimeStampPrefKey) == null;

    public bool IsTimeToRefreshGen() => preferences.HasPassed(row.GenRefreshInterval, lastGenTimeStampPrefKey, Stage.Clocks.Now);

    /// <summary>Whether an animal is busy with a flyer or an order.</summary>
    public bool IsNoneRefreshableStatusWildlifeExist() => Showing.Any(wildlife =>
        wildlife.Status is Wildlife.StatusType.ReadFlyer or Wildlife.StatusType.WaitIceCream or Wildlife.StatusType.FeedbackIceCream);

    public bool IsHungryWildlifeRemain() => Showing.Any(wildlife => wildlife.IsHungry());

    public bool IsUntamedWildlifeRemain() => gens.Any(gen => !gen.Zone.Wildlife.IsTamed());

    /// <summary>The slot of an animal, or -1.</summary>
    public int IndexOf(Wildlife wildlife) =>
        Enumerable.Range(0, gens.Count).FirstOrDefault(slot => gens[slot].Zone.Wildlife == wildlife, -1);

    public bool Contains(Wildlife wildlife) => IndexOf(wildlife) != -1;

    public bool DoLiveHere(Wildlife? wildlife) => wildlife != null && Contains(wildlife);

    public void StartTryToRefreshGen() => StartRoutine(ref tryToRefreshGen, TryToRefreshGen());

    protected override void Created()
    {
        list.All.Add(this);
        levelContentsUnlockPopUp.OnHide += OnLevelContentsUnlockPopUpHide;
        levelNoticeSign = Object.TryFind(nameof(LevelNoticeSign))?.Get<LevelNoticeSign>();
        Own(worldTransitSubject.Stream
            .Select(transit => (transit.From as Kitchen)?.Guest as Wildlife)
            .Where(DoLiveHere)
            .DelayFrame(ReturnDelayFrames)
            .Subscribe(guest => OnReturnFromKitchen(guest!)));
        Own(wildlifeAreaPersistence.OwnAsObservable.Where(id => id == Id).Subscribe(_ => OnUnlock()));
        Own(promoteSubject.Stream.Where(promotion => DoLiveHere(promotion.Guest as Wildlife)).Subscribe(_ => OnPromote()));
        Own(hookSubject.Stream.Where(hook => DoLiveHere(hook.Guest as Wildlife))
            .Subscribe(_ => StartRoutine(ref preventPromoteCancel, PreventPromoteCancel())));
        if (IsNomad)
            return;
        genTimer = Object.Get<MemorableTimer>();
        genTimer.Time = row.GenInterval;
        Own(genTimer.OnComplete.Subscribe(_ => OnGenTimerComplete()));
    }

    private void OnUnlock()
    {
        foreach (var gen in gens)
            gen.Zone.Show();
        GenWildlife(isFirstGen: false);
        analytics.LogEvent($"unlock_wildlife_area_{wildlifeAreaDic.Get(Id).Name}");
    }

    private void OnReturnFromKitchen(Wildlife guest)
    {
        if (guest.IsTamed())
            Clear(IndexOf(guest));
        if (IsHungryWildlifeRemain() || isGenDeferred || genTimer == null || genTimer.IsRunning())
            return;
        genTimer.Time = row.GenInterval;
        genTimer.ResetAndStart();
    }

    private void OnPromote()
    {
        preventPromoteCancel?.Stop();
        promoteLock = true;
    }

    private IEnumerable<Wait> PreventPromoteCancel()
    {
        promoteLock = true;
        yield return Wait.Seconds(PromoteLockSeconds);
        promoteLock = false;
    }

    private void OnGenTimerComplete()
    {
        if (promoteLock || IsNoneRefreshableStatusWildlifeExist())
            StartRoutine(ref deferredGen, GenWildlifeWhenNoHungryWildlifeRemain());
        else
            GenWildlife(isFirstGen: false);
    }

    private IEnumerable<Wait> GenWildlifeWhenNoHungryWildlifeRemain()
    {
        isGenDeferred = true;
        while (IsHungryWildlifeRemain() && (promoteLock || IsNoneRefreshableStatusWildlifeExist()))
            yield return Wait.RealSeconds(.1f);
        GenWildlife(isFirstGen: false);
        isGenDeferred = false;
    }

    private IEnumerable<Wait> TryToRefreshGen()
    {
        while (promoteLock || !IsTimeToRefreshGen() || IsNoneRefreshableStatusWildlifeExist())
            yield return Wait.Seconds(1);
        GenWildlife(isFirstGen: false);
    }
}
