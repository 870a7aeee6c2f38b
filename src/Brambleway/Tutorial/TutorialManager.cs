using Vesk.Event;
using Vesk.Persistence;

namespace Vesk.Tutorial;

/// <summary>
/// Tracks the running tutorial, its current step and the finished ones. What ends a step is listed in
/// <see cref="Brambleway.TutorialSteps"/>.
/// </summary>
public sealed partial class TutorialManager(
    Preferences preferences,
    TutorialManager.ChangeSubject changeSubject,
    TutorialManager.DoneSubject doneSubject)
{
    private const string Tag = nameof(TutorialManager);

    /// <summary>The last step of each sequence, in their order; each begins after the end of the one before.</summary>
    private static readonly Tutorial[] LastSteps =
    [
        Tutorial.DoneWelcome, Tutorial.DoneMoreContentDev1, Tutorial.DoneInstallMoreFurniture, Tutorial.DoneSnowingCandy,
        Tutorial.DoneBestFriendCoupon, Tutorial.DoneFurball,
    ];

    /// <summary>None while no tutorial runs.</summary>
    public Tutorial CurrentTutorial { get; private set; }

    public Sequence? CurrentSequence =>
        CurrentTutorial == Tutorial.None ? null : (Sequence)Array.FindIndex(LastSteps, last => CurrentTutorial <= last);

    /// <summary>Whether the player has had all tutorials.</summary>
    public bool IsDone => Array.TrueForAll(Enum.GetValues<Sequence>(), IsDoneTutorialSequence);

    public static string KeyOf(Sequence sequence) => $"TutorialManager{sequence}";

    public bool IsInTutorialProgress() => CurrentTutorial != Tutorial.None;

    public bool IsInSequenceProgress(Sequence sequence) => CurrentSequence == sequence;

    public bool IsCurrentLast() => LastSteps.Contains(CurrentTutorial);

    public bool IsDoneTutorialSequence(Sequence sequence) => preferences.Get(KeyOf(sequence), false);

    /// <summary>Whether this step's one-time action has been done.</summary>
    public bool IsDoneFirstTimeTutorial(Tutorial tutorial) => preferences.Get(KeyOf(tutorial), false);

    public void DoneFirstTimeTutorial(Tutorial tutorial) => preferences.Set(KeyOf(tutorial), true);

    /// <summary>A tutorial that runs is not interrupted.</summary>
    public void StartTutorialSequence(Sequence sequence)
    {
        Logger.Plain($"StartTutorialSequence {sequence}");
        if (IsInTutorialProgress())
        {
            Logger.Plain($"IsInTutorialProgress {CurrentTutorial}");
            Logger.Warning($"Tutorial {CurrentTutorial} is already in progress. Can NOT start sequence {sequence}", Tag);
        }
        else if (IsKnown(sequence))
        {
            Change(FirstStepOf(sequence));
        }
    }

    /// <summary>Jumps to another step of the tutorial that runs.</summary>
    public void Step(Tutorial tutorial)
    {
        if (CurrentSequence is { } sequence && tutorial >= FirstStepOf(sequence) && tutorial <= LastSteps[(int)sequence])
            Change(tutorial);
    }

    public void StepNext() => Step(CurrentTutorial + 1);

    /// <summary>Moves on only if the given step is the current one.</summary>
    public void StepNextFrom(Tutorial tutorial)
    {
        if (CurrentTutorial == tutorial)
            StepNext();
    }

    public void StepPrevious() => Step(CurrentTutorial - 1);

    public void DoneTutorialSequence(Sequence sequence)
    {
        if (!IsKnown(sequence))
            return;
        Change(Tutorial.None);
        preferences.Set(KeyOf(sequence), true);
        doneSubject.Publish(sequence);
    }

    private static bool IsKnown(Sequence sequence)
    {
        if (!Enum.IsDefined(sequence))
            Logger.Error("There is no sequence id", Tag);
        return Enum.IsDefined(sequence);
    }

    private static Tutorial FirstStepOf(Sequence sequence) =>
        sequence == 0 ? Tutorial.WelcomeMessage : LastSteps[(int)sequence - 1] + 1;

    private static string KeyOf(Tutorial tutorial) => $"TutorialManagerTutorial{tutorial}";

    private void Change(Tutorial tutorial)
    {
        if (CurrentTutorial == tutorial)
            return;
        CurrentTutorial = tutorial;
        changeSubject.Publish(tutorial);
    }

    /// <summary>Published with each new step; with None at the end of a tutorial.</summary>
    public sealed class ChangeSubject : Subject<Tutorial>;

    /// <summary>A tutorial is over, and that is stored.</summary>
    public sealed class DoneSubject : Subject<Sequence>;
}
