/*
 * Presents one guide task as a dialog and passes the click on its claim button to a callback.
 * GuideClaim fills it through the chained setters and then calls Show with that callback; hiding
 * it runs Reset, so it has to be filled again before the next Show. While a reward flies,
 * IsHideLock keeps the dialog open. While the item notifier shows, the dialog fades out but still
 * counts as showing.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows the guide's current task, how far it is, and its reward. <see cref="GuideClaim"/> fills it.</summary>
public sealed class FeatureGuideDialog : Dialog
{
    /// <summary>
    /// Public because GuideClaim asks for the reward's picture in this size; the picture's place
    /// and its row have the same height.
    /// </summary>
    public const float RewardSize = 150;

    private const float WideWidth = 1560;

    [Inject] private readonly GetItemNotifier notifier = null!;

    private readonly Label toDoText = new("ToDoText", size: FontSize.Heading) { Align = 0, Wide = true, Height = 152 };
    private readonly Icon taskSign = new(Icons.Task, 190);
    private readonly Progress amountBar = new(0, Theme.Pay, thick: 64) { HasInkWords = true };
    private readonly Seal seal = new() { Active = false, Pin = new(1, 0, 14, -14) };
    /// <summary>
    /// Wider than high: 150 * 1.2 gives 180 by 150.
    /// </summary>
    private readonly Layers rewardImage = new("RewardImage") { Width = RewardSize * 1.2f, Height = RewardSize };
    private readonly Label rewardAmountText = new("RewardAmountText", size: FontSize.Title) { Wraps = false };
    private readonly Layers shine = new("Shine") { Floats = true, Clips = true, Inset = 8, Children = [new Rays(Theme.Paper, 700)] };
    private readonly GuideTrail trail = new();
    private readonly Label finale = new("Finale", Language.Id.GuideLastTask.Text(), FontSize.Heading) { Color = Theme.Love.Line() };
    private readonly Button claimButton = new("GuideClaimButton", Language.Id.Claim.Text(), Theme.Pay, Icons.Gift)
    {
        Width = 480,
        Height = 128,
        Components = [new AnswersEnter()],
    };

    private Action? onClaim;

    /// <summary>While set, the dialog refuses to hide.</summary>
    public bool IsHideLock
    {
        get;
        set
        {
            field = value;
            // The close button is disabled along with the lock, so it doesn't offer a click that
            // Hide would ignore.
            Container.CloseButton.IsInteractable = !value;
        }
    }

    /// <summary>
    /// GuideClaim reads it at the moment of the claim, as the place the reward is paid from.
    /// </summary>
    public Vector2 RewardPosition => rewardImage.WorldPosition;

    public void Show(Action claim)
    {
        onClaim = claim;
        // The dialog may have been hidden while it was faded out for the notifier.
        // FadeWhileShowing then skips the fade back, and without these two lines the dialog would
        // open invisible and deaf to touch.
        Container.Opacity = 1;
        Container.IsTouchable = true;
        Show();
    }

    public override void Hide()
    {
        if (!IsHideLock)
            base.Hide();
    }

    public FeatureGuideDialog SetTitle(string text)
    {
        Container.Title = text;
        return this;
    }

    public FeatureGuideDialog SetToDo(string text, Action<Pen> sign)
    {
        toDoText.Text = text;
        taskSign.Sign = sign;
        return this;
    }

    /// <summary>How many tasks of the list lie before and after this one.</summary>
    public FeatureGuideDialog SetTrail(int before, int after)
    {
        trail.Show(before, after);
        // With nothing after it, this is the last task of its list, and the line that says so
        // appears.
        finale.Active = after == 0;
        return this;
    }

    public FeatureGuideDialog SetAmount(int done, int toDo)
    {
        amountBar.Words = $"{done}/{toDo}";
        // The cast keeps the fraction: 2 of 5 gives .4, where whole numbers would give 0.
        amountBar.Value = (float)done / toDo;
        // The seal and the shine mark a reward that is ready to claim.
        seal.Active = shine.Active = done >= toDo;
        return this;
    }

    /// <summary>Null leaves the place empty.</summary>
    public FeatureGuideDialog SetRewardImage(Element? picture)
    {
        rewardImage.ReplaceChildren(picture == null ? [] : [picture]);
        return this;
    }

    public FeatureGuideDialog SetRewardAmountText(int amount)
    {
        rewardAmountText.Text = $"{amount}";
        // A single item is shown by its picture alone; the number appears for other amounts.
        rewardAmountText.Active = amount != 1;
        return this;
    }

    public FeatureGuideDialog SetClaimButtonInteractable(bool isInteractable)
    {
        claimButton.IsInteractable = isInteractable;
        return this;
    }

    public void PlayUpdateGuideAnim()
    {
        Container.Scale = new(.9f);
        Container.ScaleTo(1, .25f).By(PopTweens.Curve).InRealTime();
    }

    public void OnClaimClick()
    {
        // Disabled before the callback runs, so a second click can't claim again. The button comes
        // back when GuideClaim describes a task that is done, or with Reset.
        claimButton.IsInteractable = false;
        onClaim?.Invoke();
    }

    protected override void Created()
    {
        base.Created();
        claimButton.Clicked = OnClaimClick;
        OnHide += Reset;

        // The notice of an item reward appears where the dialog stands.
        notifier.OnShow += () => FadeWhileShowing(0);
        // The pair of handlers belongs together: the first takes the dialog out of sight and the
        // second brings it back, if it is still showing.
        notifier.OnHide += () => FadeWhileShowing(1);
    }

    protected override DialogBody Build()
    {
        // The window is given this class's Hide, so a close through it obeys the lock.
        var body = Windows.Dialog(
            "Container", Language.Id.LeonardsNotice.Text(), Theme.Unique, Hide, Helpers.Leonard, trail, TaskPage(), claimButton)
            .Split(leftPart: 0)
            .Holding(Icons.Pencil);
        body.WideWidth = WideWidth;
        return body;
    }

    /// <summary>In a wide window the reward stands beside the task.</summary>
    private NotepadPage TaskPage() => new("Task")
    {
        Children =
        [
            finale,
            new Table("Parts", columns: 1)
            {
                ColumnWidth = 600,
                Gap = Gaps.M,
                Children =
                [
                    new Row
                    {
                        Gap = Gaps.L,
                        Height = 280,
                        Children =
                        [
                            new Well("Sign")
                            {
                                // A pad of 25 on both sides leaves 240 - 50 = 190, just the size
                                // of the task's sign.
                                Width = 240,
                                Height = 240,
                                Color = Theme.Unique.Light(.7f),
                                Pad = new(25, 25),
                                Children = [taskSign, seal],
                            },
                            new Column { Grow = 1, Tall = false, Gap = Gaps.M, Children = [toDoText, amountBar] },
                        ],
                    },
                    RewardNote(),
                ],
            },
        ],
    };

    /// <summary>
    /// As wide as the column of the table it stands in, 600; change both together.
    /// </summary>
    private Well RewardNote() => new("Reward")
    {
        Color = Theme.Sunny,
        Wide = false,
        Tall = false,
        Width = 600,
        Pad = new(Gaps.M, Gaps.S),
        Children =
        [
            shine,
            new Row
            {
                Align = .5f,
                Gap = Gaps.S,
                Height = RewardSize,
                Children = [new Label("Heading", Language.Id.Reward.Text(), FontSize.Label) { Wraps = false }, rewardImage, rewardAmountText],
            },
        ],
    };

    /// <summary>Invisible, it takes no clicks.</summary>
    private void FadeWhileShowing(float opacity)
    {
        if (!IsShowing)
            return;
        // Takes effect at once, not at the end of the fade, so a dialog that is fading out already
        // ignores touch.
        Container.IsTouchable = opacity > 0;
        Container.FadeTo(opacity, .15f).InRealTime();
    }

    private void Reset()
    {
        // Clears the texts and the picture and enables the claim button. The trail, the seal and
        // the bar's value stay until the next task is described.
        SetTitle("").SetRewardImage(null).SetClaimButtonInteractable(true);
        toDoText.Text = amountBar.Words = rewardAmountText.Text = "";
        rewardAmountText.Active = false;
    }
}
