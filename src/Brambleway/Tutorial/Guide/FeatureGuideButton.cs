using Engine;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>Opens the guide's dialog, pays its rewards and steps the guide on. It blinks while a reward waits.</summary>
public sealed class FeatureGuideButton : SideButton
{
    private const float BlinkSeconds = .5f;
    private const int ShowTouchGuideWaitingMax = 240;
    private const float FirstReminderDelay = 3;

    [Inject] private readonly FeatureGuide guide = null!;
    [Inject] private readonly FeatureGuide.ChangeSubject changeSubject = null!;
    [Inject] private readonly FeatureGuide.ChangeTaskAmountSubject changeTaskAmountSubject = null!;
    [Inject] private readonly FeatureGuide.AllTaskDoneAmountSubject allTaskDoneAmountSubject = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TouchGuider touchGuider = null!;
    [Inject] private readonly FeatureGuideDialog dialog = null!;
    [Inject] private readonly GuideRewards rewards = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly ItemStores stores = null!;

    private readonly Seal doneSeal = new() { Active = false, Scale = new(.6f), Pin = new(1, 1, 8, 8) };
    private readonly Label exclamationMark = new("ExclamationMark", "!", FontSize.Heading)
    {
        Color = Theme.Paper,
        Rim = Theme.NewsPlate,
        Wraps = false,
        Pin = new(1, 0, 10, -10),
        Width = 40,
        Height = 62,
        Rotation = -12,
        Active = false,
        Components = [new Pulse()],
    };

    private Routine? blink;
    private Routine? reminder;
    private Routine? rewardAnimation;
    private int showTouchGuideWaiting = ShowTouchGuideWaitingMax;
    private bool isRewardAnimationPlaying;
    private bool isPointedAt;

    /// <summary>Several tasks are done there.</summary>
    protected override bool StaysInEditor => true;

    public static IconButton Build()
    {
        var component = new FeatureGuideButton();
        var button = IconButton.Small(nameof(FeatureGuideButton), GuideSigns.Waiting, Language.Id.LeonardsNotice, component);
        button.Add(component.doneSeal);
        button.Add(component.exclamationMark);
        return button;
    }

    public void ShowExclamationMark() => exclamationMark.Active = true;

    public void HideExclamationMark() => exclamationMark.Active = false;

    public void StepNext() => guide.StepNext();

    public override void Hide()
    {
        base.Hide();
        if (isPointedAt)
            StopFinger();
    }

    public override void UpdateView()
    {
        blink?.Stop();
        if (!guide.IsInFeatureProgress())
            return;
        Button.Sign = GuideSigns.Waiting;
        doneSeal.Active = guide.IsAllCurrentFeatureTaskDone();
        exclamationMark.Opacity = doneSeal.Active ? 0 : 1;
        if (doneSeal.Active)
            StartRoutine(ref blink, Blink());
    }

    public void OnClaim()
    {
        if (guide is not { CurrentFeature: { } feature, CurrentSequence: { } sequence } || !guide.IsAllCurrentFeatureTaskDone())
            return;

        rewards.Pay(feature, dialog.RewardPosition);
        var flight = GuideRewards.FlightOf(feature);
        dialog.IsHideLock = isRewardAnimationPlaying = flight > 0;
        if (isRewardAnimationPlaying)
            StartRoutine(ref rewardAnimation, EndRewardAnimationAfter(flight));

        if (guide.IsCurrentLast())
        {
            guide.DoneFeatureSequence(sequence);
            dialog.IsHideLock = false;
            dialog.Hide();
        }
        else
        {
            StepNext();
        }

        stores.Save();
    }

    protected override void Open()
    {
        if (!guide.IsInFeatureProgress())
            return;
        showTouchGuideWaiting = 0;
        StopFinger();
        RefreshDialog();
        dialog.Show(OnClaim);
        if (!guide.IsInSequenceProgress(FeatureGuide.Sequence.Welcome))
            HideExclamationMark();
    }

    protected override bool BelongsIn(HudState hud) => guide.IsInFeatureProgress() && base.BelongsIn(hud);

    protected override void Created()
    {
        base.Created();
        Own(changeSubject.Stream.Subscribe(OnFeatureChange));
        Own(changeTaskAmountSubject.Stream.Subscribe(_ => Refresh()));
        Own(allTaskDoneAmountSubject.Stream.Subscribe(_ => Refresh()));
        Own(startGameSubject.Stream.Subscribe(_ => StartRoutine(ref reminder, Remind(delay: 0))));
        Own(tutorialChangeSubject.Stream.Where(static step => step == TutorialManager.Tutorial.DoneWelcome).Subscribe(_ => StartGuide()));
    }

    private void StartGuide()
    {
        guide.StartFeature(FeatureGuide.Feature.Id.GetCoinFromTipJar);

        // The tutorial is already saved as done, and nothing would start the guide again after a crash.
        stores.Save();
        StartRoutine(ref reminder, Remind(FirstReminderDelay));
    }

    private void OnFeatureChange(FeatureGuide.Feature? feature)
    {
        if (feature == null)
            Hide();
        else
            Show();
        Refresh();
    }

    private void Refresh()
    {
        UpdateView();
        if (dialog.IsShowing && !isRewardAnimationPlaying)
            RefreshDialog();
    }

    private void RefreshDialog()
    {
        if (guide.CurrentFeature is not { } feature)
            return;
        dialog.SetTitle($"{Language.Id.LeonardsNotice.Text()} #{feature.TitleIndex}")
            .SetToDo(feature.Description.Text(), GuideSigns.Of(feature.Description))
            .SetTrail(guide.Neighbours.Before, guide.Neighbours.After)
            .SetAmount(guide.GetDoneCurrentFeatureTaskAmount(), feature.TaskAmount)
            .SetRewardImage(rewards.Picture(feature, FeatureGuideDialog.RewardSize))
            .SetRewardAmountText(feature.RewardAmount)
            .SetClaimButtonInteractable(guide.IsAllCurrentFeatureTaskDone());
    }

    /// <summary>Does not stop a finger that a tutorial is showing.</summary>
    private void StopFinger()
    {
        isPointedAt = false;
        if (tutorialManager.CurrentSequence == null)
            touchGuider.StopGuide();
    }

    private IEnumerable<Wait> EndRewardAnimationAfter(float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        dialog.IsHideLock = isRewardAnimationPlaying = false;
        if (!dialog.IsShowing)
            yield break;
        dialog.PlayUpdateGuideAnim();
        RefreshDialog();
    }

    private IEnumerable<Wait> Blink()
    {
        for (var isPleased = true; ; isPleased = !isPleased)
        {
            Button.Sign = isPleased ? GuideSigns.Pleased : GuideSigns.Waiting;
            yield return Wait.Seconds(BlinkSeconds);
        }
    }

    /// <summary>During the welcome list a finger points here every four minutes, as soon as the button can be seen.</summary>
    private IEnumerable<Wait> Remind(float delay)
    {
        if (delay > 0)
            yield return Wait.RealSeconds(delay);
        while (guide.IsInSequenceProgress(FeatureGuide.Sequence.Welcome))
        {
            var isInView = IsShowing && overlays.Showing.Count == 0;
            if (++showTouchGuideWaiting >= ShowTouchGuideWaitingMax && tutorialManager.CurrentSequence == null && isInView)
            {
                touchGuider.PlayTouchGuideRepeatToFeatureGuideButton();
                showTouchGuideWaiting = 0;
                isPointedAt = true;
            }

            yield return Wait.RealSeconds(1);
        }
    }
}
