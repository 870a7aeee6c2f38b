using Art;

namespace Brambleway;

/// <summary>Opens a calendar. It blinks while a gift waits, and is gone when all are claimed.</summary>
public class DailyRewardButton(RewardCalendar calendar, Action<Pen> sign) : BlinkingButton(sign)
{
    private bool isBehindMenu;

    protected virtual bool IsLive => true;

    protected override bool IsRewardable => calendar.IsRewardableExist();

    public override void UpdateView()
    {
        if (calendar.IsAllRewarded() || !IsLive)
            Object.Active = false;
        else
            base.UpdateView();
    }

    protected override void Open() => calendar.Show();

    /// <summary>The menu unfolds on the same side.</summary>
    protected override bool? IsShownAfter(object happened)
    {
        var (wasBehindMenu, shown) = (isBehindMenu, base.IsShownAfter(happened));
        isBehindMenu = happened is DropDownMenu.OpenSubject.Event ? IsShowing : isBehindMenu && shown == null;
        return happened switch
        {
            DropDownMenu.OpenSubject.Event => false,
            DropDownMenu.CloseSubject.Event when wasBehindMenu => true,
            _ => shown,
        };
    }

    protected override void Created()
    {
        base.Created();
        Own(calendar.Claims.Stream.Subscribe(_ => UpdateView()));
    }

    public override void Show(Action? whenThere)
    {
        isBehindMenu = false;
        base.Show(whenThere);
    }

    protected override void Resumed() => UpdateView();
}
