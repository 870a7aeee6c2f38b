/*
 * Connects the guide, its dialog and the rewards. ShowDialog describes the current feature and
 * hands OnClaim to the dialog as its callback. A claim pays, moves the guide on and saves. The
 * guide's events refresh an open dialog, except while a reward is flying; then EndFlightAfter
 * shows the next task on arrival.
 */
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Shows the current task in the guide's dialog. A claim there pays the reward and steps the guide on.</summary>
public sealed class GuideClaim : Component
{
    [Inject] private readonly FeatureGuide guide = null!;
    [Inject] private readonly FeatureGuide.ChangeSubject changeSubject = null!;
    [Inject] private readonly FeatureGuide.ChangeTaskAmountSubject changeTaskAmountSubject = null!;
    [Inject] private readonly FeatureGuide.AllTaskDoneAmountSubject allTaskDoneAmountSubject = null!;
    [Inject] private readonly FeatureGuideDialog dialog = null!;
    [Inject] private readonly GuideRewards rewards = null!;
    [Inject] private readonly ItemStores stores = null!;

    private Routine? flight;
    /// <summary>
    /// Holds back Refresh, so the claimed task stays in view until its reward has arrived.
    /// </summary>
    private bool isRewardFlying;

    public void ShowDialog()
    {
        // Filled before it shows, because the dialog empties itself on hiding.
        Describe();
        dialog.Show(OnClaim);
    }

    protected override void Created()
    {
        Own(changeSubject.Stream.Subscribe(_ => Refresh()));
        Own(changeTaskAmountSubject.Stream.Subscribe(_ => Refresh()));
        Own(allTaskDoneAmountSubject.Stream.Subscribe(_ => Refresh()));
    }

    private void OnClaim()
    {
        // Pays only for a current feature whose count is full, whatever state the button was in.
        if (guide is not { CurrentFeature: { } feature, CurrentSequence: { } sequence } || !guide.IsAllCurrentFeatureTaskDone())
            return;

        rewards.Pay(feature, dialog.RewardPosition);
        var flightSeconds = GuideRewards.FlightOf(feature);
        // Set before the guide steps on, since that step publishes a change which would otherwise
        // redraw the dialog at once. A flight of 0 seconds sets neither, and the next task appears
        // immediately.
        dialog.IsHideLock = isRewardFlying = flightSeconds > 0;
        if (isRewardFlying)
            StartRoutine(ref flight, EndFlightAfter(flightSeconds));

        if (guide.IsCurrentLast())
        {
            guide.DoneFeatureSequence(sequence);
            // At the end of a list the dialog closes without waiting for the flight, and Hide
            // would refuse while the lock is on.
            dialog.IsHideLock = false;
            dialog.Hide();
        }
        else
        {
            guide.StepNext();
        }

        // Comes last, after both the payment and the step.
        stores.Save();
    }

    /// <summary>The next task appears when the reward has arrived.</summary>
    private void Refresh()
    {
        if (dialog.IsShowing && !isRewardFlying)
            Describe();
    }

    private void Describe()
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

    private IEnumerable<Wait> EndFlightAfter(float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        dialog.IsHideLock = isRewardFlying = false;
        // The dialog may have closed during the flight, as it does after the last task of a list.
        if (!dialog.IsShowing)
            yield break;
        dialog.PlayUpdateGuideAnim();
        Describe();
    }
}
