/*
 * Runs one area through its life: locked behind a level sign, then started, then refilled in
 * waves. OnStart hides the zones of a locked area; otherwise it draws first visitors or restores
 * the stored ones, and only then calls Resume. The overrides tell the base class Waves whether
 * hungry or busy animals are left and which guests belong here, and MakeWave draws the next
 * visitors. Ownership of the area decides all this, and its stream leads to OnUnlock when the area
 * is obtained during play.
 */
using Engine;
using Vesk.Analysis;
using Vesk.Persistence;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>An area outside the park. Once owned, it draws which of its untamed animals visit, and remembers them.</summary>
public sealed partial class WildlifeAreaGameObject(
    WildlifeAreaCatalog.Row row, IReadOnlyList<WildlifeAreaGameObject.Gen> gens, LevelNoticeSign? levelNoticeSign)
    : Waves(TimerOf(row.Id), row.GenInterval, $"{row.Id}lastGenTimeStamp", row.GenRefreshInterval)
{
    [Inject] private readonly LevelContentsUnlockPopUp levelContentsUnlockPopUp = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly WildlifeAreaList list = null!;
    [Inject] private readonly WildlifeArea.Persistence wildlifeAreaPersistence = null!;
    [Inject] private readonly WildlifeAreaScriptableDictionary wildlifeAreaDic = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Analytics analytics = null!;

    public WildlifeArea.Id Id => row.Id;

    public bool IsNomad => WildlifeArea.IsNomad(Id);

    public IReadOnlyList<Gen> Gens => gens;

    /// <summary>
    /// Hidden animals keep their stored hunger, so only those showing count.
    /// </summary>
    protected override bool IsRemaining => IsHungryWildlifeRemain();

    protected override bool IsAnyBusy => IsNoneRefreshableStatusWildlifeExist();

    /// <summary>
    /// Evaluated anew at each use, so it follows the current status of the animals.
    /// </summary>
    private IEnumerable<Wildlife> Showing => gens.Select(gen => gen.Zone.Wildlife).Where(wildlife => wildlife.IsShowing());

    /// <summary>
    /// Can run more than once, as the population controller starts the areas on two different
    /// events.
    /// </summary>
    public void OnStart()
    {
        // A nomad area has no sign, so this does nothing there.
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
        Resume();
    }

    /// <summary>Takes the level sign away if the player's level has just opened this area.</summary>
    public void OnLevelContentsUnlockPopUpHide() => levelNoticeSign?.LeaveIfJustUnlocked();

    public bool IsUnlock() => wildlifeAreaPersistence.IsOwn(Id);

    public bool IsEmpty => !Showing.Any();

    /// <summary>
    /// Until the welcome tutorial is done each start counts as the first, even with a time stamp,
    /// so the visitors are drawn anew instead of restored.
    /// </summary>
    public bool IsFirstGen() => !tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome) || !HasStamp;

    /// <summary>Whether an animal is busy with a flyer or an order.</summary>
    public bool IsNoneRefreshableStatusWildlifeExist() => Showing.Any(wildlife =>
        wildlife.Status is Wildlife.StatusType.ReadFlyer or Wildlife.StatusType.WaitIceCream or Wildlife.StatusType.FeedbackIceCream);

    public bool IsHungryWildlifeRemain() => Showing.Any(wildlife => wildlife.IsHungry());

    public bool IsUntamedWildlifeRemain() => gens.Any(gen => !gen.Zone.Wildlife.IsTamed());

    /// <summary>The slot of an animal, or -1.</summary>
    public int IndexOf(Wildlife wildlife) =>
        Enumerable.Range(0, gens.Count).FirstOrDefault(slot => gens[slot].Zone.Wildlife == wildlife, -1);

    public bool Contains(Wildlife wildlife) => IndexOf(wildlife) != -1;

    /// <summary>
    /// Accepts null so that Concerns can pass the result of its cast: a guest that is no wild
    /// animal becomes null and is not of this area.
    /// </summary>
    public bool DoLiveHere(Wildlife? wildlife) => wildlife != null && Contains(wildlife);

    public override void MakeWave() => GenWildlife(isFirstGen: false);

    protected override bool Concerns(IGuest guest) => DoLiveHere(guest as Wildlife);

    protected override void Created()
    {
        base.Created();
        list.All.Add(this);
        // The pop-up is shared by the areas, so each sign checks for itself whether it has to
        // leave.
        levelContentsUnlockPopUp.OnHide += OnLevelContentsUnlockPopUpHide;
        Own(wildlifeAreaPersistence.OwnAsObservable.Where(id => id == Id).Subscribe(_ => OnUnlock()));
    }

    protected override void OnReturnFromKitchen(IGuest guest)
    {
        // A tamed animal gives up its slot before the base class handles the return; otherwise its
        // flag would stay set. The guest has to live here, since IndexOf gives -1 for a stranger
        // and that is no valid slot.
        if (guest is Wildlife wildlife && wildlife.IsTamed())
            Clear(IndexOf(wildlife));
        base.OnReturnFromKitchen(guest);
    }

    /// <summary>Nomads come only when the refresh interval is over.</summary>
    private static string? TimerOf(WildlifeArea.Id id) => id switch
    {
        WildlifeArea.Id.WindBlowBench => "wildlifeAreaBenchGenTimer",
        _ when WildlifeArea.IsNomad(id) => null,
        _ => $"wildlifeArea{id}GenTimer",
    };

    private void OnUnlock()
    {
        // Undoes the hiding that OnStart did while the area was locked, before any visitor is
        // drawn.
        foreach (var gen in gens)
            gen.Zone.Show();
        // Not a first generation, so the amount depends on how many animals already show in all
        // areas.
        GenWildlife(isFirstGen: false);
        analytics.LogEvent($"unlock_wildlife_area_{wildlifeAreaDic.Get(Id).Name}");
    }
}
