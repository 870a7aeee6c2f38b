using Art;
using Engine;

namespace Brambleway;

/// <summary>One day of a calendar: waiting, glowing while it can be claimed, or sealed.</summary>
public sealed class DailyRewardDialogElement : Card
{
    private const float CardWidth = 171;
    private const float CardHeight = 188;
    public const float PictureHeight = 124;
    private const float ClaimedOpacity = .55f;

    private readonly Layers reward;
    private readonly Seal check = new() { Pin = new(1, 1, -4, -4), Scale = new(.72f) };
    private readonly Pulse pulse = new(.07f) { On = false };
    private readonly Glint? glint;

    public DailyRewardDialogElement(int day, Gift gift, Element picture)
        : base($"Day{day}")
    {
        Gift = gift;
        (Height, Pad, Gap) = (CardHeight, new(6, 12, 6, 6), 0);
        var hasAmount = gift.Amount > 0;
        picture.Pin = new(.5f, .5f, hasAmount ? 6 : 0, hasAmount ? 12 : -14);
        reward = new("Reward") { Height = CardHeight - 18, Children = [picture] };
        if (hasAmount)
            reward.Add(new Label("Amount", $"{gift.Amount:N0}") { Pin = new(.5f, 0), Wraps = false });
        Add(reward);
        Add(new Label("Day", $"{day}", FontSize.Small) { Color = Theme.Hint, Wraps = false, Floats = true, Pin = new(0, 1, 14, -6) });
        if (gift.Grade != Grade.Normal)
            Add(glint = new(CardWidth) { Floats = true });
        Add(check);
        Add(pulse);
    }

    public Gift Gift { get; }

    public void UpdateView(bool isRewarded)
    {
        ShowFocus(false);
        (check.Active, reward.Opacity) = (isRewarded, isRewarded ? ClaimedOpacity : 1);
        glint?.Active = !isRewarded;
        Color = isRewarded ? Theme.Hollow : Gift.Grade == Grade.Normal ? Theme.Paper : Gift.Grade.Color.Light(.65f);
    }

    public void Focus()
    {
        ShowFocus(true);
        Color = Theme.Sunny.Light(.25f);
    }

    /// <summary>The gift fades, and the seal is stamped on it a moment later.</summary>
    public void Close(Action whenSealed)
    {
        UpdateView(isRewarded: true);
        (check.Active, check.Scale, reward.Opacity) = (false, new(.72f), 1);
        reward.FadeTo(ClaimedOpacity, .3f).InRealTime();
        check.Punch(.2f, .3f).After(.4f).InRealTime().OnStart(() =>
        {
            check.Active = true;
            whenSealed();
        });
    }

    private void ShowFocus(bool isFocused) => IsChosen = pulse.On = isFocused;
}
