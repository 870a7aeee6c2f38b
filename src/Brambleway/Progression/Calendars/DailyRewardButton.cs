using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Opens a calendar. It blinks while a gift waits, and is gone when all are claimed.</summary>
public class DailyRewardButton(RewardCalendar calendar, Action<Pen> sign, Language.Id title) : BlinkingButton(sign, title)
{
    private const float SecondsBetweenChecks = 1;

    protected virtual bool IsLive => true;

    protected override bool LeavesForMenu => IsMenuNear;

    protected override bool IsRewardable => calendar.IsRewardableExist();

    public override void UpdateView()
    {
        if (calendar.IsAllRewarded() || !IsLive)
            Object.Active = false;
        else
            base.UpdateView();
    }

    protected override void Open() => calendar.Show();

    protected override void Created()
    {
        base.Created();
        Own(calendar.Claims.Stream.Subscribe(_ => UpdateView()));
    }

    protected override void Enabled()
    {
        base.Enabled();
        StartRoutine(FollowDays());
    }

    /// <summary>Midnight may bring a gift while the calendar is open.</summary>
    private IEnumerable<Wait> FollowDays()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SecondsBetweenChecks);
            if (IsRewardable == ShowsReward)
                continue;
            UpdateView();
            calendar.UpdateView();
        }
    }
}
