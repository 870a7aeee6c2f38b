/*
 * Offers free rewards as errands, each a check paired with an action that taps through the hand.
 * The checks read the state of the game when they are called, and the actions rely on them: run
 * without its check, an action may find no rung or box to tap. The tip jar and the video share the
 * tip count, with a lower bar for the video.
 */
using Brambleway;
using Engine;

namespace Player;

/// <summary>Claims free rewards: tips, calendars, ladder rewards and free spins.</summary>
public sealed class Collector(ScenePlayer play, Hand hand)
{
    /// <summary>
    /// With 150 tips only the video is due, as it needs 100; from 200 on the jar is worth emptying
    /// too.
    /// </summary>
    private const int WorthwhileTips = 200;

    public Errand[] Errands =>
    [
        Calendar<DailyRewardDialog>(nameof(DailyRewardButton)),
        Calendar<ChristmasDailyRewardDialog>(nameof(ChristmasDailyRewardButton)),
        new("Ladder", play.Get<DecorLadder>().IsRewardableExist, ClaimRung),
        new("Picnic box", () => FreshHamper != null, () => hand.Tap(FreshHamper!.Find("Body")), RestSeconds: 60),
        new("Tip jar", () => Tips >= WorthwhileTips, () => hand.Tap("TipJar", "OriginCoinButton"), RestSeconds: 300),
    ];

    /// <summary>One video in eight minutes, for more tips.</summary>
    public Errand Advertisement => new("Advertisement", () => Tips >= WorthwhileTips / 2, WatchAd, RestSeconds: 480);

    private int Tips => play.Get<TipJar>().TipCoin;

    /// <summary>A picnic box with its free spin, in the area that the camera shows.</summary>
    private SceneObject? FreshHamper => Hampers
        .Where(box => box.SlotRewards.All(slot => slot.IsOpen))
        .Select(box => box.Object.FindActive("RandomBox"))
        .FirstOrDefault(hamper => hamper != null && play.Get<MainCamera>().Boundary.Contains(hamper.WorldPosition));

    /// <summary>
    /// Searched once, at the first use, and kept; whether a box is open and in view is still
    /// checked on each call.
    /// </summary>
    private WorldRandomBox[] Hampers => field ??= [.. play.Find("Play").GetBelow<WorldRandomBox>()];

    private Errand Calendar<T>(string button)
        where T : RewardCalendar => new("Calendar", play.Get<T>().IsRewardableExist, () =>
        {
            hand.Tap(button);
            hand.Tap(play.Get<T>().Object, "Claim");
        });

    private void ClaimRung()
    {
        var ladder = play.Get<DecorLadder>();
        hand.Tap(nameof(DecorPointsDialogButton));
        hand.Tap(play.Find($"Rung{ladder.Rungs.First(ladder.IsRewardable).DecorPoints}"), "Claim");
    }

    private void WatchAd()
    {
        hand.Tap("TipJar", "MoreCoinButton");
        play.WatchAd();
        play.Wait(seconds: 1);
    }
}
