/*
 * Tracks which feature of the welcome or repeat list is current and how far its count has come,
 * with both kept in preferences. Restore and StartFeature pick a feature by id, StepNext moves
 * along its list, and DoneFeatureSequence ends a list. They all go through SetCurrent, which
 * stores the id and then publishes the change. DoneCurrentFeatureTask likewise stores a count
 * before it publishes, so a subscriber that asks the guide back reads the new state.
 */
using Vesk.Event;
using Vesk.Persistence;

namespace Vesk.Tutorial;

/// <summary>
/// The list of small rewarded tasks: the current one and its progress. Other classes count progress and pay rewards.
/// </summary>
public sealed partial class FeatureGuide
{
    /// <summary>
    /// Holds the id as a number, with -1 for no feature.
    /// </summary>
    public const string CurrentFeatureKey = "FeatureGuideSavedCurrentFeatureId";

    private readonly Preferences preferences;
    private readonly ChangeSubject changeSubject;
    private readonly ChangeTaskAmountSubject changeTaskAmountSubject;
    private readonly AllTaskDoneAmountSubject allTaskDoneAmountSubject;
    private readonly DoneSubject doneSubject;
    /// <summary>
    /// The order counts: the constructor measures the welcome list at index 0, and BindRepeat
    /// replaces the entry at index 1, which is empty only until then.
    /// </summary>
    private readonly FeatureSequence[] sequences = [new(Sequence.Welcome, GuideTasks.BuildWelcome()), new(Sequence.Repeat, [])];
    private FeatureSequence current;

    public FeatureGuide(
        Preferences preferences,
        ChangeSubject changeSubject,
        ChangeTaskAmountSubject changeTaskAmountSubject,
        AllTaskDoneAmountSubject allTaskDoneAmountSubject,
        DoneSubject doneSubject)
    {
        this.preferences = preferences;
        this.changeSubject = changeSubject;
        this.changeTaskAmountSubject = changeTaskAmountSubject;
        this.allTaskDoneAmountSubject = allTaskDoneAmountSubject;
        this.doneSubject = doneSubject;
        // The repeat titles go on where the welcome list ends: after 10 welcome features they
        // would start at 11.
        BindRepeat(startTitleIndex: sequences[0].Features.Length + 1);
    }

    public Feature? CurrentFeature { get; private set; }

    /// <summary>
    /// Null without a feature, although the field still holds the last list.
    /// </summary>
    public Sequence? CurrentSequence => CurrentFeature == null ? null : current.Id;

    private int Position => CurrentFeature == null ? -1 : Array.IndexOf(current.Features, CurrentFeature);

    /// <summary>How many features of the list lie before and after the current one.</summary>
    public (int Before, int After) Neighbours =>
        Array.IndexOf(current.Features, CurrentFeature) is >= 0 and var index ? (index, current.Features.Length - 1 - index) : default;

    /// <summary>
    /// Welcome gives "FeatureGuideWelcome". The member's name is part of the stored key, so
    /// renaming it would lose the flag.
    /// </summary>
    public static string KeyOf(Sequence sequence) => $"FeatureGuide{sequence}";

    public static string KeyOf(Feature.Id id) => $"FeatureGuideFeatureDoneTaskAmount{GuideTasks.NameOf(id)}";

    public static int GetTaskAmount(Feature.Id id) => GuideTasks.GetTaskAmount(id);

    /// <summary>
    /// Builds new features. A repeat list in progress goes on with its old array, because the
    /// current list is a struct copy.
    /// </summary>
    public void BindRepeat(int startTitleIndex) => sequences[1] = new(Sequence.Repeat, GuideTasks.BuildRepeat(startTitleIndex));

    /// <summary>Makes the stored feature current.</summary>
    public void Restore() => StartFeature((Feature.Id)preferences.Get(CurrentFeatureKey, (int)Feature.Id.None));

    public void StartFeature(Feature.Id id)
    {
        if (id == Feature.Id.None)
        {
            SetCurrent(null);
            return;
        }

        foreach (var sequence in sequences)
        {
            if (Find(sequence, id) is not { } feature)
                continue;
            // Set before SetCurrent publishes, as subscribers ask for the sequence and the
            // neighbours of the new feature.
            current = sequence;
            SetCurrent(feature);
            return;
        }

        // An unknown id leaves the current feature and the stored id as they were.
        Logger.Error($"There is no feature id {id}", nameof(FeatureGuide));
    }

    /// <summary>
    /// Does nothing on the last feature; a list ends through DoneFeatureSequence.
    /// </summary>
    public void StepNext()
    {
        if (CurrentFeature != null && !IsCurrentLast())
            SetCurrent(current.Features[Position + 1]);
    }

    public bool IsCurrentLast() => CurrentFeature != null && CurrentFeature == current.Features[^1];

    public bool IsInFeatureProgress() => CurrentFeature != null;

    public bool IsInSequenceProgress(Sequence sequence) => CurrentSequence == sequence;

    public bool IsDoneFeatureSequence(Sequence sequence) => preferences.Get(KeyOf(sequence), false);

    public void DoneFeatureSequence(Sequence sequence)
    {
        if (!Array.Exists(sequences, entry => entry.Id == sequence))
        {
            Logger.Error("There is no sequence id", nameof(FeatureGuide));
            return;
        }

        // Cleared before the publish, because a subscriber starts the repeat list in answer to it,
        // and clearing afterwards would wipe out that start.
        SetCurrent(null);
        preferences.Set(KeyOf(sequence), true);
        doneSubject.Publish(sequence);
    }

    /// <summary>Sets the count of the current feature; it doesn't add to it.</summary>
    public void DoneCurrentFeatureTask(int amount)
    {
        if (CurrentFeature is not { Key: var id } || amount == GetDoneCurrentFeatureTaskAmount())
            return;
        // Stored as given, even above the task amount.
        preferences.Set(KeyOf(id), amount);
        changeTaskAmountSubject.Publish(new(id, amount));
        if (IsAllCurrentFeatureTaskDone())
            allTaskDoneAmountSubject.Publish(new(id, amount));
    }

    /// <summary>
    /// Clamped on reading: with a task amount of 3, a stored 5 counts as 3.
    /// </summary>
    public int GetDoneCurrentFeatureTaskAmount() =>
        CurrentFeature is { } feature ? Math.Clamp(preferences.Get(KeyOf(feature.Key), 0), 0, feature.TaskAmount) : 0;

    public bool IsAllCurrentFeatureTaskDone() => CurrentFeature is { } feature && GetDoneCurrentFeatureTaskAmount() >= feature.TaskAmount;

    private static Feature? Find(FeatureSequence sequence, Feature.Id id) => Array.Find(sequence.Features, feature => feature.Key == id);

    private void SetCurrent(Feature? feature)
    {
        // Compares objects, so starting the feature that is already current publishes nothing.
        if (feature == CurrentFeature)
            return;
        CurrentFeature = feature;
        preferences.Set(CurrentFeatureKey, (int)(feature?.Key ?? Feature.Id.None));
        changeSubject.Publish(feature);
    }

    /// <summary>Another feature is current, or none.</summary>
    public sealed class ChangeSubject : Subject<Feature?>;

    /// <summary>The count of the current feature has changed.</summary>
    public sealed class ChangeTaskAmountSubject : Subject<ChangeTaskAmountSubject.Event>
    {
        public readonly record struct Event(Feature.Id Id, int Amount);
    }

    /// <summary>The count of the current feature has reached its task amount.</summary>
    public sealed class AllTaskDoneAmountSubject : Subject<AllTaskDoneAmountSubject.Event>
    {
        public readonly record struct Event(Feature.Id Id, int Amount);
    }

    /// <summary>A list has been claimed to its end.</summary>
    public sealed class DoneSubject : Subject<Sequence>;
}
