using Art;
using Engine;

namespace Brambleway;

/// <summary>One day of a calendar: waiting, glowing while it can be claimed, or sealed.</summary>
public sealed class DailyRewardDialogElement : Card
{
    private const float CardWidth = 171;
    public const float PictureHeight = 118;
    private const float ClaimedOpacity = .45f;

    private readonly Layers reward;
    private readonly Seal check = new() { Pin = new(1, 1, 8, 8), Scale = new(.72f) };
    private readonly Pulse pulse = new(.07f) { On = false };
    private readonly Glint? glint;

    public DailyRewardDialogElement(int day, Gift gift, Element picture)
        : base($"Day{day}")
    {
        Gift = gift;
        (Height, Pad, Gap) = (174, new(6, 12, 6, 2), 0);
        reward = new("Reward") { Height = PictureHeight, Children = [picture] };
        if (gift.Amount > 0)
        {
            reward.Add(new Label("Amount", $"{gift.Amount:N0}", FontSize.Body)
            {
                Pin = new(.5f, 0, 0, 2),
                Color = Theme.Paper,
                Rim = Theme.Text,
                Wraps = false,
            });
        }
        Add(new Label("Day", $"{day}", FontSize.Small) { Color = Theme.Hint, Height = 38, Wraps = false, Wide = true, Align = .1f });
        Add(reward);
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
