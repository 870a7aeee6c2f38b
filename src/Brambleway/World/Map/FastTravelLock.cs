/*
 * Derives two states of a map place, interactable and next, from the ownership records, and does
 * so again whenever these report an area as owned. Taps on a place that is still off end in
 * Refuse.
 */
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Blocks a place on the map until its area is owned, and shows the level that opens it.</summary>
public sealed class FastTravelLock(WildlifeArea.Id id) : UpdatableUIView
{
    [Inject] private readonly WildlifeArea.Persistence wildlifeAreaPersistence = null!;
    [Inject] private readonly LevelContentsScriptableDictionary levelContentsDic = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly Language language = null!;

    private MapPlace Place => (MapPlace)Object;

    public override void UpdateView()
    {
        Place.IsInteractable = wildlifeAreaPersistence.IsOwn(id);
        // Takes the first row not yet owned, in catalogue order: with the first two owned, the
        // third place is marked. Once all are owned the result is null, which equals no id.
        Place.IsNext = WildlifeAreaCatalog.Rows.FirstOrDefault(row => !wildlifeAreaPersistence.IsOwn(row.Id))?.Id == id;
    }

    protected override void Created()
    {
        Place.Level = levelContentsDic.GetLevel(id);
        Place.ClickedWhileOff = Refuse;
        Own(wildlifeAreaPersistence.OwnAsObservable.Subscribe(_ => UpdateView()));
    }

    private void Refuse()
    {
        soundPlayer.PlayOneShotEffect(SoundId.Negative);
        toaster.ToastNegative(language.GetTranslatedUnlockLevel(levelContentsDic.GetLevel(id)));
    }
}
