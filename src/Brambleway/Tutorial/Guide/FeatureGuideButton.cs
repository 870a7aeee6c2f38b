/*
 * Shows the state of the guide's current task on a side button. Build creates the component
 * together with its button and hangs the seal and the exclamation mark on it. Each of the guide's
 * three events leads to UpdateView, which reads the state anew and starts or ends the blinking. A
 * click goes through Open to GuideClaim, which fills and shows the dialog.
 */
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Opens the guide's dialog, and blinks while a reward waits there.</summary>
public sealed class FeatureGuideButton : SideButton
{
    private const float BlinkSeconds = .5f;

    [Inject] private readonly FeatureGuide guide = null!;
    [Inject] private readonly FeatureGuide.ChangeSubject changeSubject = null!;
    [Inject] private readonly FeatureGuide.ChangeTaskAmountSubject changeTaskAmountSubject = null!;
    [Inject] private readonly FeatureGuide.AllTaskDoneAmountSubject allTaskDoneAmountSubject = null!;
    [Inject] private readonly GuideClaim claim = null!;

    private readonly Seal doneSeal = new() { Active = false, Scale = new(.6f), Pin = new(1, 1, 8, 8) };
    private readonly Label exclamationMark = new("ExclamationMark", "!", FontSize.Title)
    {
        Color = Theme.Paper,
        Rim = Theme.NewsPlate,
        Wraps = false,
        Pin = new(0, 1, -20, 20),
        Width = 48,
        Height = 80,
        Rotation = 12,
        Active = false,
    };

    /// <summary>
    /// Runs only while the current task is done and unclaimed.
    /// </summary>
    private Routine? blink;

    /// <summary>Several tasks are done there.</summary>
    protected override bool StaysInEditor => true;

    protected override bool ReturnsInTutorials => true;

    public static IconButton Build()
    {
        var component = new FeatureGuideButton();
        var button = IconButton.Small(nameof(FeatureGuideButton), HelperFace.Leonard, Language.Id.LeonardsNotice, component);
        button.Add(component.doneSeal);
        button.Add(component.exclamationMark);
        return button;
    }

    /// <summary>Until the player has opened the list that has just begun.</summary>
    public void ShowExclamationMark() => exclamationMark.Active = true;

    public override void UpdateView()
    {
        // Stopped first, or a blink still running would overwrite the plain face set below.
        blink?.Stop();
        if (!guide.IsInFeatureProgress())
            return;
        Button.Sign = HelperFace.Leonard;
        doneSeal.Active = guide.IsAllCurrentFeatureTaskDone();
        if (doneSeal.Active)
            StartRoutine(ref blink, Blink());
    }

    protected override void Open()
    {
        if (!guide.IsInFeatureProgress())
            return;
        claim.ShowDialog();
        // Opening the welcome list leaves the mark alone; it is raised when the repeat list
        // starts, and the first look at that list clears it.
        if (!guide.IsInSequenceProgress(FeatureGuide.Sequence.Welcome))
            exclamationMark.Active = false;
    }

    /// <summary>
    /// Without a current feature the button has no place in any HUD state.
    /// </summary>
    protected override bool BelongsIn(HudState hud) => guide.IsInFeatureProgress() && base.BelongsIn(hud);

    protected override void Created()
    {
        base.Created();
        Own(changeSubject.Stream.Subscribe(_ => UpdateView()));
        Own(changeTaskAmountSubject.Stream.Subscribe(_ => UpdateView()));
        Own(allTaskDoneAmountSubject.Stream.Subscribe(_ => UpdateView()));
    }

    private IEnumerable<Wait> Blink()
    {
        // Has no end of its own; UpdateView stops it. The pleased face comes first, and a full
        // change there and back takes two waits, one second.
        for (var isPleased = true; ; isPleased = !isPleased)
        {
            Button.Sign = isPleased ? HelperFace.PleasedLeonard : HelperFace.Leonard;
            yield return Wait.Seconds(BlinkSeconds);
        }
    }
}
