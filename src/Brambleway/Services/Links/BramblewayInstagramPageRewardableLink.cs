/*
 * Builds the menu button that opens the page, and pays clovers once, when the game resumes after
 * the click. The tag is shared: Build hangs it on the button, the menu's subjects show and hide
 * it, and OnReward takes the payout's starting position from it.
 */
using Engine;
using Vesk.Engage;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>The menu's link to our photo page.</summary>
public sealed class BramblewayInstagramPageRewardableLink(LinkSettings settings) : RewardableLink("instagram")
{
    private readonly CloverTag tag = new(settings.RewardCloverAmount);

    [Inject] private readonly Payout payout = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly DropDownMenu.OpenSubject menuOpenSubject = null!;
    [Inject] private readonly DropDownMenu.CloseSubject menuCloseSubject = null!;

    protected override string Link => settings.PageAddress;

    public RoundButton Build()
    {
        var button = new RoundButton("PhotoPageButton", LinkSigns.PhotoPage, Theme.Free)
        {
            Caption = Language.Id.PhotoPageCaption.Text(),
            Clicked = OnClickLink,
            Components = [new IgnoredInTutorials()],
        };
        tag.Pin = new(1, 1, 88, 16);
        button.Add(tag);
        return button;
    }

    public override void OnClickLink()
    {
        // In the kitchen a click neither opens the page nor makes the reward due, since the base
        // method does both.
        if (subScene.Current != SubScene.Scene.Kitchen)
            base.OnClickLink();
    }

    protected override void Created()
    {
        // Decided anew at each opening of the menu, so the tag stays away once the reward is paid.
        Own(menuOpenSubject.Stream.Subscribe(_ =>
            tag.Active = !IsRewarded && !tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome)));
        Own(menuCloseSubject.Stream.Subscribe(_ => tag.Active = false));
    }

    protected override void OnReward()
    {
        // The base class stores the rewarded flag only after this method returns, so the tag is
        // hidden here directly.
        tag.Active = false;
        payout.GiveClovers(settings.RewardCloverAmount, tag.WorldPosition);
    }
}
