/*
 * Opens the share sheet and starts a timer, which pays through RewardIfDue if the click found the
 * reward unpaid.
 */
using Brambleway;
using Engine;

namespace Vesk.Engage;

/// <summary>Opens the share sheet, and rewards 9 seconds after the first click, whatever became of the share.</summary>
public abstract class RewardableShare(string[] keys) : Rewardable(keys)
{
    private static readonly TimeSpan RewardDelay = TimeSpan.FromSeconds(9);

    [Inject] private readonly ILinks links = null!;

    protected abstract string Text { get; }

    protected abstract string Link { get; }

    public static string KeyOf(string id) => id + "RewardableShareIsRewarded";

    public override void OnClickLink()
    {
        base.OnClickLink();
        ShareLink();
    }

    protected virtual void ShareLink()
    {
        links.Share(Text, Link, static code => Logger.Debug($"Share Sheet was closed. Result code: {code}", nameof(RewardableShare)));
        // Each click starts its own timer. Two clicks within 9 seconds still pay once, because the
        // first timer to fire stores the rewarded flag.
        Own(Observable.Timer(RewardDelay, Stage.Clocks.Real).Subscribe(_ => RewardIfDue()));
    }
}
