using Engine;
using Vesk.Engage;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Shares an invitation, and pays clovers for the first.</summary>
public sealed class InviteFriendRewardableShare(LinkSettings settings) : RewardableShare(RewardKeys)
{
    /// <summary>The first is the key that the cloud record knows.</summary>
    public static readonly string[] RewardKeys = ["InviteFriendReward", KeyOf("inviteFriends")];

    [Inject] private readonly Language language = null!;
    [Inject] private readonly Payout payout = null!;

    public CloverTag Tag { get; } = new(settings.RewardCloverAmount);

    protected override string Text =>
        language.GetTranslated(Language.Id.InviteFriendsText) is var text && Link == "" ? text.Replace(':', '.').Replace('：', '！') : text;

    protected override string Link => settings.Invitation;

    protected override void OnReward()
    {
        Tag.Active = false;
        payout.GiveClovers(settings.RewardCloverAmount, Tag.WorldPosition);
    }
}
