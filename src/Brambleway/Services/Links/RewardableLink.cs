using Brambleway;
using Engine;

namespace Vesk.Engage;

/// <summary>Opens a link, and rewards when the game resumes after the first click.</summary>
public abstract class RewardableLink(string id) : Rewardable(id + "TravelLinkTagIsRewarded")
{
    [Inject] private readonly ILinks links = null!;

    protected abstract string Link { get; }

    public override void OnClickLink()
    {
        base.OnClickLink();
        TravelLink();
    }

    protected virtual void TravelLink()
    {
        Logger.Debug($"TravelLink {Link}", nameof(RewardableLink));
        links.Open(Link);
    }

    protected override void Resumed() => RewardIfDue();
}
