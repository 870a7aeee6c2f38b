/*
 * Links the game's events to the guide. Created subscribes to every row of GuideTaskEvents, and
 * Count turns an event into progress if its row is meant for the current feature. When a feature
 * arrives, and once on the first frame, work done earlier is counted too. The end of the welcome
 * tutorial starts the welcome list, and the end of that list starts the repeat list.
 */
using Engine;
using Vesk.Persistence;
using Vesk.Tutorial;
using Id = Vesk.Tutorial.FeatureGuide.Feature.Id;

namespace Brambleway;

/// <summary>Counts the guide's current task as <see cref="GuideTaskEvents"/> says, and starts its two lists.</summary>
public sealed class FeatureGuideFeatureHandler : Component
{
    [Inject] private readonly GuideTaskEvents events = null!;
    [Inject] private readonly FeatureGuide guide = null!;
    [Inject] private readonly FeatureGuide.ChangeSubject changeSubject = null!;
    [Inject] private readonly FeatureGuide.DoneSubject doneSubject = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;
    [Inject] private readonly Furniture.PlaceSubject furniturePlaced = null!;
    [Inject] private readonly FeatureGuideButton button = null!;
    [Inject] private readonly NuggetBedSeating seating = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly ItemStores stores = null!;

    private GuideTaskEvents.Row[] rows = [];

    protected override void Created()
    {
        // Copied once, so the subscriptions and OnArrive work on the same rows.
        rows = [.. events.Rows];
        foreach (var row in rows)
            Own(row.Event.Subscribe(_ => Count(row)));
        Own(furniturePlaced.Stream.Subscribe(placed => SeatOn(placed.GameObject)));
        Own(changeSubject.Stream.Where(static feature => feature != null).Subscribe(feature => OnArrive(feature!)));
        Own(tutorialChangeSubject.Stream.Where(static step => step == TutorialManager.Tutorial.DoneWelcome).Subscribe(_ => StartGuide()));
        Own(doneSubject.Stream.Where(static list => list == FeatureGuide.Sequence.Welcome).Subscribe(_ => StartRepeat()));
    }

    /// <summary>
    /// A restored feature can be current before the subscription to changes exists. This path
    /// leaves the flags alone, so one set in an earlier session still counts as set.
    /// </summary>
    protected override void FirstFrame() => CountWorkDoneBefore();

    private void Count(GuideTaskEvents.Row row)
    {
        if (guide.CurrentFeature is not { } feature || !row.IsMeantFor(feature))
            return;
        // A row with a flag only records that its event happened; the others raise the count by
        // one, up to the task amount: 2 of 3 becomes 3 and stays there.
        if (row.Flag != null)
            preferences.Set(row.Flag, true);
        else
            guide.DoneCurrentFeatureTask(Math.Min(guide.GetDoneCurrentFeatureTaskAmount() + 1, feature.TaskAmount));
    }

    /// <summary>A task with a flag of its own asks for that event anew each time.</summary>
    private void OnArrive(FeatureGuide.Feature feature)
    {
        // Cleared before the earlier work is counted, so a flag left by a previous task of the
        // same kind is gone by then. The kind is compared because the tasks of a repeat family
        // share it.
        foreach (var row in rows.Where(row => row.Flag != null && row.Task == feature.Kind))
            preferences.Set(row.Flag!, false);
        CountWorkDoneBefore();
    }

    private void CountWorkDoneBefore()
    {
        // Only a positive amount replaces the stored count; otherwise the progress so far stays.
        if (guide.CurrentFeature is not { Kind: var task } || events.DoneBefore(task) is not (> 0 and var amount))
            return;
        guide.DoneCurrentFeatureTask(amount);
        if (task == Id.PlaceNuggetBed)
            seating.SeatSoon();
    }

    private void SeatOn(FurnitureGameObject bed)
    {
        if (bed.Id == Furniture.Id.NuggetBed && guide.CurrentFeature?.Key == Id.PlaceNuggetBed)
            seating.SeatOnNewBed(bed);
    }

    private void StartGuide()
    {
        guide.StartFeature(Id.GetCoinFromTipJar);

        // The tutorial is already saved as done, and nothing would start the guide again after a crash.
        stores.Save();
    }

    private void StartRepeat()
    {
        guide.StartFeature(Id.GetNewFurniture3Repeat1);
        button.ShowExclamationMark();
    }
}
