using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>The invitation's place in the HUD, from level 3 on.</summary>
public sealed class InviteFriendButton(InviteFriendRewardableShare share) : SideButton
{
    private const int FirstLevel = 3;

    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly TutorialManager tutorials = null!;
    [Inject] private readonly Closet closet = null!;

    /// <summary>At the start of play and after a visit to the closet it appears before it is due, and stays until something hides it.</summary>
    private bool isEarly;

    protected override bool LeavesForMenu => IsMenuNear;

    private bool IsDue => level.Value >= FirstLevel && tutorials.IsDoneTutorialSequence(TutorialManager.Sequence.Furball);

    public IconButton Build()
    {
        var button = IconButton.Small(nameof(InviteFriendButton), LinkSigns.Invitation, Language.Id.InviteFriends, this, share);
        share.Tag.Pin = new(.5f, 0, 0, -30);
        share.Tag.Scale = new(1);
        button.Add(share.Tag);
        return button;
    }

    public override void Show(Action? whenThere)
    {
        base.Show(whenThere);
        share.Tag.Active = !share.IsRewarded;
    }

    public override void Hide()
    {
        base.Hide();
        isEarly = false;
        share.Tag.Active = false;
    }

    protected override void Open() => share.OnClickLink();

    protected override bool BelongsIn(HudState hud) => (IsDue || isEarly) && base.BelongsIn(hud);

    protected override void Created()
    {
        base.Created();
        closet.OnHide += () => isEarly = true;
    }

    protected override void FirstFrame()
    {
        base.FirstFrame();
        isEarly = level.Value >= FirstLevel;
    }
}
